/*
 * Checks dialogs, short messages, the waiting mask, rewards and the money bar on a GameScreen,
 * which has no server. A test opens a window, lets game time pass with game.Run, and reads the
 * result from the window's instance. Time matters because windows open, fade and unblock over
 * several frames, so the lengths of the runs are part of what is tested.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class DialogTests : IDisposable
{
    private readonly GameScreen game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_question_is_answered_once()
    {
        var answers = 0;
        game.Open<VIPCardWnd>();
        UIHelper.Confirm("Really?", () => answers++);
        game.Run(0.1f);
        // The question covers the window below, which cannot be closed before it is answered.
        Assert.False(WindowManager.CloseUppermost());
        Assert.Equal("Really?", Window<MessageWnd>.Instance!.TextContent.Text);
        game.Click<MessageWnd>("ButtonConfirm");
        Assert.Equal((1, false), (answers, Window<MessageWnd>.Exist));

        // The OK style has no cancel button and shows a default title. Confirming it must not call
        // the callback of the earlier question, so answers stays 1.
        UIHelper.ShowMessageBox("So it is", EMessageStyle.OK);
        game.Run(0.1f);
        Assert.Equal((false, "Please Note"), (Window<MessageWnd>.Instance!.ButtonCancel.Object.Active, Window<MessageWnd>.Instance.TextTitle.Text));
        game.Click<MessageWnd>("ButtonConfirm");
        Assert.Equal(1, answers);
    }

    [Fact]
    public void Every_short_message_is_shown_for_its_full_time()
    {
        UIHelper.ShowMessageTip("one");
        game.Run(1);
        UIHelper.ShowMessageTip("two");
        // By now 5.5 seconds have passed since "one" but 4.5 since "two", so the second message
        // must have its own full time.
        game.Run(4.5f);
        Assert.Equal(("two", 1f), (Window<MessageTipWnd>.Instance!.TextTip.Text, Window<MessageTipWnd>.Instance.Get<UIGroup>()?.Alpha ?? 1));
        // Closing everything interrupts a message that is still shown. The next one must start
        // afresh: fully visible after 2 seconds and gone after 5.5.
        WindowManager.CloseAll(0);
        UIHelper.ShowMessageTip("three");
        game.Run(2);
        Assert.Equal(1, Window<MessageTipWnd>.Instance!.Root.Alpha);
        game.Run(3.5f);
        Assert.Equal(0, Window<MessageTipWnd>.Instance!.Get<UIGroup>()!.Alpha);
    }

    [Fact]
    public void The_waiting_mask_disappears_by_itself_and_on_an_error()
    {
        game.Open<RequestWnd>();
        // Opened and hidden first, so that the window has an instance whose alpha can be read.
        Window<RequestWnd>.Hide();
        UIHelper.ShowRequestIndicator(2);
        game.Run(1.5f);
        // Half a second of the first call is left. The mask is gone 0.6 seconds later, so a
        // repeated call does not prolong it.
        UIHelper.ShowRequestIndicator(2);
        Assert.Equal(1, Alpha());
        game.Run(0.6f);
        Assert.Equal(0, Alpha());

        // The mask could stay for 15 seconds, so its end after 0.1 must come from the error.
        UIHelper.ShowRequestIndicator(15);
        UIHelper.ShowError("srv.locked");
        game.Run(0.1f);
        Assert.Equal(0, Alpha());

        static float Alpha() => Window<RequestWnd>.Instance!.Get<UIGroup>()!.Alpha;
    }

    /// <summary>A player who opens the next chest at once sends a request while the last reward still blocks his taps.</summary>
    [Fact]
    public void Touches_are_blocked_until_both_the_reward_and_the_request_are_over()
    {
        var mask = game.Open<RequestWnd>();
        Window<RequestWnd>.Hide();
        UIHelper.BlockTouches(0.4f);
        game.Run(0.2f);
        UIHelper.ShowRequestIndicator();
        // The pause of 0.4 seconds ended at 0.4, and this looks at 0.7, so the request alone must
        // hold the mask.
        Expect(true, 0.5f);
        // The pause of another reward ends before the request does.
        UIHelper.BlockTouches(0.4f);
        Expect(true, 0.5f);
        UIHelper.HideRequestIndicator();
        // Running for 0 seconds steps no frame: the mask has to go within the call that hides it.
        Expect(false, 0);

        // An answer that comes within the pause does not end it.
        UIHelper.ShowRequestIndicator();
        UIHelper.BlockTouches(0.4f);
        UIHelper.HideRequestIndicator();
        // Of the 0.4 seconds, 0.3 have passed here and 0.5 at the next check.
        Expect(true, 0.3f);
        Expect(false, 0.2f);

        // Lets the time pass first, then checks that being visible and catching touches agree.
        void Expect(bool isBlocked, float after)
        {
            game.Run(after);
            Assert.Equal((isBlocked, isBlocked), (mask.IsShown, mask.Get<UIGroup>()!.BlocksHits));
        }
    }

    [Fact]
    public void Rewards_are_unpacked_and_the_best_comes_first()
    {
        var pack = RewardPackConfigTable.Instance.GetAll()[0];
        // Rolled with the player's current seed before the window opens, so the test knows what
        // the window will unpack.
        var inside = ResourceRules.RollRewardPack(GameScreen.Player.UserAttributes.RollSeed, pack.Id, 1)!;
        var window = game.Open<RewardWnd>(opened => opened.BindReward([RewardOf.Pack(pack.Id), RewardOf.Gold(9999), RewardOf.Gold(12_345), new Reward(5, 1, 1)]));
        // The grid can also contain cells without a reward, which do not count.
        var cells = window.Grid.Object.GetAll<RewardItem>().Where(cell => cell.Reward is not null).ToList();
        // Rewards of one kind share a cell: expected are the distinct kinds in the pack plus gold,
        // which is (1, 1).
        Assert.Equal(inside.Select(reward => (reward.MainType, reward.SubType)).Append((1, 1)).Distinct().Count(), cells.Count);
        // Sorting the shown rewards again must change nothing.
        Assert.Equal(cells.Select(cell => cell.Reward), DropRoller.SortRewards([.. cells.Select(cell => cell.Reward!)]));
        // 9,999 and 12,345 add up to 22,344, shortened to 22.3K.
        Assert.Equal("x22.3K", cells.Find(cell => cell.Reward is { MainType: 1, SubType: 1 })!.TextCount.Text);
        game.Click<RewardWnd>("ButtonClose");
        Assert.False(Window<RewardWnd>.Exist);
    }

    [Fact]
    public void The_button_stays_on_the_screen_when_there_are_many_rewards()
    {
        // All equipment in the table serves as a long list that could push the button off the
        // screen.
        var gear = ItemConfigTable.Instance.GetAll().Where(row => row.MainType == (int)EItemMain.EQUIP);
        var window = game.Open<RewardWnd>(opened => opened.BindReward(gear.Select(row => RewardOf.Item(row.Id))));
        var button = window.Object.GetAll<UIButton>().Find(button => button.Object.Name == "ButtonClose")!;
        Assert.InRange(WindowManager.UICamera.WorldToScreen(button.Transform.Position).Y, 0, Device.ScreenSize.Y);
    }

    [Fact]
    public void The_window_of_rules_lists_cards_that_need_others_of_their_element()
    {
        var window = game.Open<RuleWnd>(opened => opened.BindMagic());
        Assert.True(window.RootMagic.Object.Active);
        Assert.False(window.RootRule.Object.Active || window.RootTeamPeakArena.Object.Active);
        var listed = window.RootMagic.Object.GetAll<UIMagicItem>().Select(card => card.Config).OfType<MagicConfig>();
        // Compares whole sequences, so the window must also keep the order of the table.
        Assert.Equal(MagicConfigTable.Instance.GetAll().Where(card => card is { Kind: 1, Level: 1, RequiredElementCount: > 0, Element: >= 1 and <= 5 }), listed);
        Assert.True(window.GridFire.Object.ActiveInTree);
    }

    [Fact]
    public void Claimed_gold_and_gems_fly_to_their_counters()
    {
        game.Open<ResourcesWnd>();
        game.Open<RewardWnd>(window => window.BindReward([RewardOf.Gold(6), RewardOf.Experience(500), RewardOf.Item(ItemIds.HeroStone, 4)]));
        game.Click<RewardWnd>("ButtonClose");
        // The coins hang under RootLoading and not in the reward window, so they outlive its
        // closing.
        Assert.Equal(16, WindowManager.RootLoading.Object.GetAll<CoinsItem>().Count);
    }

    [Fact]
    public void Points_of_tasks_fly_as_icons()
    {
        game.Open<ResourcesWnd>();
        CoinsPoolManager.Instance.SpawnMission(default, Vector3.One, 3);
        Assert.All(WindowManager.RootLoading.Object.GetAll<CoinsItem>(), coin => Assert.NotNull(coin.ImageIcon.Sprite));
    }

    [Fact]
    public void A_dialog_dims_the_money_as_well()
    {
        var bar = game.Open<ResourcesWnd>().Bar;
        game.Open<VIPCardWnd>();
        game.Run(0.1f);
        // While the dialog is open the bar is dimmed and also takes no input; both must be undone
        // when it closes.
        Assert.Equal((true, false), (bar.Alpha < 0.5f, bar.Interactable));
        Window<VIPCardWnd>.Close(triggerAction: false);
        game.Run(0.1f);
        Assert.Equal((1, true), (bar.Alpha, bar.Interactable));
    }

    [Fact]
    public void A_cell_can_show_how_much_of_a_price_the_player_has()
    {
        ResourceRules.AddMoney(GameScreen.Player, (int)EMoneySubType.Gold, 1500);
        var cell = game.Open<RewardWnd>(window => window.BindReward(RewardOf.Gold(2000))).Grid.Object.GetAll<RewardItem>()[1];
        // Setting the price shows owned and needed amounts, with the owned one coloured because
        // 1,500 is less than 2,000.
        cell.CountCompared = 2000;
        Assert.Equal("<color=#FF8F75>1,500</color>/2,000", cell.TextCount.Text);
        // This replaces the comparison by the bare amount, without the price and without an "x".
        cell.CountReal = 1500;
        Assert.Equal("1,500", cell.TextCount.Text);
        cell.Reward = RewardOf.Experience(30);
        // Experience shows the reward's own 30: neither this 99 nor the earlier 1,500 may appear.
        cell.CountReal = 99;
        Assert.Equal("x30", cell.TextCount.Text);
    }
}
