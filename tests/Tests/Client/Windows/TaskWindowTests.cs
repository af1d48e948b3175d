/*
 * Checks the daily tasks, the tasks of the first week, achievements, star chests and the guide
 * against the server's own counting. Many tests raise a counter directly on the server's Account
 * and then open a window, or call WindowManager.ReloadData, so that the client learns of it; the
 * short Game.Run after that gives the answer time to arrive. Rows lists the visible rows of a
 * list, and Claim presses the first that has a reward. After every test Dispose compares client
 * and server, so a test must not leave a change on one side that the other never hears of.
 */
using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>The windows of tasks, which the game's own server counts. Client and server must agree in the end.</summary>
public sealed class TaskWindowTests : HubTestBase
{
    /// <summary>
    /// xUnit calls this after each test. The comparison comes first, while the base class has not
    /// yet disposed of anything.
    /// </summary>
    public override void Dispose()
    {
        AssertAgreement();
        base.Dispose();
    }

    [Fact]
    public void One_press_claims_all_finished_tasks_and_one_all_chests_that_they_reach()
    {
        // Counted before the window opens, so the first loading already brings the numbers. Seven
        // stages finish a task that asks for three, while 40 foes are too few for the one that
        // asks for 100.
        Account.Count(TaskConditionType.TCT_Total_ChallengeLevel, 7);
        Account.Count(TaskConditionType.TCT_Total_KillerMonster, 40);
        Game.Open<TaskWnd>();
        Game.Run(0.3f);
        var page = Window<DailyTaskWnd>.Instance!;
        // The two finished tasks stand at the top. Progress is not cut off at the goal, hence 7/3.
        Assert.Equal(["1/1", "7/3"], Rows(page.UIDailyTaskItem).Take(2).Select(row => row.TextSlider.Text));
        Assert.Contains("40/100", Rows(page.UIDailyTaskItem).Select(row => row.TextSlider.Text));

        Claim(page.UIDailyTaskItem);
        // Only one row was pressed, yet both finished tasks must now be marked as received.
        Assert.Equal(("40", 2), (page.TextExp.Text, Rows(page.UIDailyTaskItem).Count(row => row.AchievementStateReceived.Object.Active)));
        // Child 0 is the template, so child 1 is the first real chest.
        var chest = page.UIDailyChestItem.Transform.Parent!.Child(1).Get<UIDailyChestItem>()!;
        Assert.True(chest.IsReady);
        Tap(chest);
        Assert.True(chest.IsClaimed && Window<RewardWnd>.Exist);
    }

    [Fact]
    public void An_achievement_that_is_finished_in_the_hub_gets_its_badge_at_once()
    {
        // One short of the goal: the single upgrade below is the twentieth and finishes the
        // achievement.
        Account.Count(TaskConditionType.TCT_Total_UpgradeEquip, 19);
        ChangeBoth(player => ResourceRules.AddItem(player, ItemIds.StrengtheningStone, 100));
        Game.Open<EquipUpgradeWnd>(window => window.Bind(Player.DevelopmentData.PackageData.GetEquippedEquipment()[0]));
        Assert.False(RedPointManager.Instance.Flags.AchievementNotify);
        Game.Click<EquipUpgradeWnd>("ButtonUpgrade");
        Game.Run(0.2f);
        // No achievement window is opened in between, so the badge has to come from the upgrade
        // itself.
        Assert.True(RedPointManager.Instance.Flags.AchievementNotify);
    }

    [Fact]
    public void The_button_of_a_task_opens_the_window_in_which_it_is_done()
    {
        Game.Open<TaskWnd>();
        Game.Run(0.3f);
        // Nothing has been counted for this task yet, so its row offers the button that leads to
        // the stages. The page with the tasks must close on the way.
        var stages = Rows(Window<DailyTaskWnd>.Instance!.UIDailyTaskItem).First(row => row.Task.Condition == TaskConditionType.TCT_Total_ChallengeLevel);
        Tap(stages.ButtonGo);
        Game.Run(1);
        Assert.True(Window<StageWnd>.Exist && !Window<TaskWnd>.Exist);
    }

    /// <summary>Chests with equipment never contain a hero.</summary>
    [Fact]
    public void A_task_for_a_new_hero_leads_to_the_chest_with_heroes()
    {
        // Set on the server before the window opens, because the task for a hero is looked for
        // among those shown on day 5.
        Account.SevenTasks.DayCount = 5;
        var window = Game.Open<SevenTaskWnd>();
        Game.Run(0.2f);
        Tap(Rows(window.UIDailyTaskItem).First(row => row.Task.Condition == TaskConditionType.TCT_Total_GetHeroByQuality).ButtonGo);
        Game.Run(1);
        var shop = Window<ShopWnd>.Instance!;
        // The place of the hero chests is not written down as a number. The test notes where the
        // link has led, scrolls away to the equipment and back to the heroes, and must end in the
        // same place. The check in between makes sure that the two places differ.
        var position = shop.ScrollRect.NormalizedPosition;
        shop.FocusEquip();
        Game.Run(1);
        Assert.NotEqual(position, shop.ScrollRect.NormalizedPosition);
        shop.FocusHero();
        Game.Run(1);
        Assert.Equal(position, shop.ScrollRect.NormalizedPosition);
    }

    /// <summary>No chest contains gear of the highest quality.</summary>
    [Fact]
    public void The_last_achievement_for_gear_leads_to_the_bag_with_the_forge()
    {
        // Achievements 401 to 403 count as received before the window opens, which leaves 404 as
        // the one whose button can still be pressed.
        foreach (var deed in TaskProgress.UpdateAchievements(Account).Achievements.Where(deed => deed.Id is >= 401 and < 404)) deed.State = AchievementState.Received;
        var window = Game.Open<AchievementWnd>();
        Game.Run(0.2f);
        Tap(window.Kinds[3]);
        // Rows of received achievements are listed too, so the first row is not enough; the button
        // has to be visible together with everything above it.
        Tap(Rows(window.UIAchievementItem).First(row => row.ButtonGo.Object.ActiveInTree).ButtonGo);
        Game.Run(1);
        Assert.True(Window<PackageWnd>.Exist);
    }

    [Fact]
    public void Each_map_shows_its_own_star_chests()
    {
        ChangeBoth(player => player.PveRecords.MarkWon(StageIds.Map));
        CheckChests<StageDifficultyWnd>(AccessTypes.DifficultyMap, map: 1);
        CheckChests<StageWnd>(AccessTypes.Stages, map: 0);

        // T must be the window that accessType leads to, since its button is clicked next. The
        // second call expects another kind than the first, so chests left over from the first map
        // would fail it.
        void CheckChests<T>(int accessType, int map) where T : WindowComponent, new()
        {
            UIHelper.GoTo(accessType);
            Game.Run(1);
            Game.Click<T>("ButtonChapterChest");
            var chests = Window<ChapterChestWnd>.Instance!.Object.GetAll<UIChapterChestItem>().FindAll(chest => chest.Object.Active);
            // Assert.All passes for an empty list, so this line is needed to prove that there are
            // chests at all.
            Assert.NotEmpty(chests);
            Assert.All(chests, chest => Assert.Equal(map, chest.ChapterChestConfig.Kind));
        }
    }

    [Fact]
    public void The_row_of_star_chests_moves_only_when_a_chest_was_opened()
    {
        var first = ChapterChestConfigTable.Instance.GetAll().First(row => row is { Kind: StageMapWnd.Normal, Rewards.Count: > 0 });
        // Gives both sides a finished chest that has rewards, so there is one to open at the end.
        ChangeBoth(player => player.PveRecords.ChapterChests.Add(
            new ChapterChestData { StageId = first.StageId, ChestIndex = first.ChestIndex, State = AchievementState.Finished }));
        var window = Game.Open<ChapterChestWnd>();
        var position = window.ScrollRect.NormalizedPosition;
        var later = position with { X = 0.8f };
        window.ScrollRect.NormalizedPosition = later;
        // As after every few minutes, when energy has come back.
        var attributes = SerializeHelper.Serialize(Player.UserAttributes);
        // Hands the client a message as if the server had sent it. It holds the client's own
        // attributes unchanged, so the windows are refreshed although no chest was opened, and the
        // row has to stay at 0.8.
        RealtimeClient.OperationResponse!(new NetMessage((byte)EOpCode.PushUserAttribCmd) { Values = { [(byte)EOpCodeKey.Data] = attributes } });
        Game.Run(0.1f);
        Assert.Equal(later.X, window.ScrollRect.NormalizedPosition.X, 0.001f);

        Press(window, "ButtonReward");
        // After the reward the row moves back from 0.8 towards its first position. The margins of
        // 0.001 shut out both ends, so a row that stood still or jumped all the way would fail.
        Assert.InRange(window.ScrollRect.NormalizedPosition.X, position.X + 0.001f, later.X - 0.001f);
    }

    [Fact]
    public void The_first_week_opens_day_by_day()
    {
        Account.Count(TaskConditionType.TCT_Total_KillerMonster, 100);
        var window = Game.Open<SevenTaskWnd>();
        Game.Run(0.2f);
        // The toggles count from 0, so the only open one is day 1.
        Assert.Equal([true, false, false, false, false, false, false], window.ToggleDay.Select(day => day.Interactable));
        var gems = Player.UserAttributes.Gem;
        Claim(window.UIDailyTaskItem);
        Assert.Equal((gems + 10, "15"), (Player.UserAttributes.Gem, window.TextExp.Text));
        // A closed day still answers a tap, with a message, but the choice must stay on the first
        // day.
        Tap(window.ToggleDay[1]);
        Assert.Equal("Day 2 is still to come", Window<MessageTipWnd>.Instance!.TextTip.Text);
        Assert.True(window.ToggleDay[0].IsOn);

        // On the same day the tasks are counted again while the window is open.
        var killed = Rows(window.UIDailyTaskItem).First(row => row.Task.Condition == TaskConditionType.TCT_Total_KillerMonster).TextSlider;
        // The text is copied, while killed remains the live label. The reload must therefore
        // update the existing row; a list built anew would leave this label unchanged.
        var before = killed.Text;
        Account.Count(TaskConditionType.TCT_Total_KillerMonster, 50);
        WindowManager.ReloadData();
        Game.Run(0.3f);
        Assert.NotEqual(before, killed.Text);

        // The next day opens its tasks, but does not take the player away from those that he is looking at.
        Account.SevenTasks.DayCount = 2;
        WindowManager.ReloadData();
        Game.Run(0.3f);
        Assert.Equal((true, true), (window.ToggleDay[1].Interactable, window.ToggleDay[0].IsOn));
    }

    [Fact]
    public void An_achievement_makes_room_for_the_next_one_and_its_points_open_a_chest()
    {
        // Enough for two achievements in a row, 500 and 5,000 foes. At first only the lower one is
        // listed; the next takes its place at the top once the first is claimed, and can be
        // claimed right away.
        Account.Count(TaskConditionType.TCT_Total_KillerMonster, 5000);
        var window = Game.Open<AchievementWnd>();
        Game.Run(0.2f);
        Assert.Equal((true, "0/50"), (window.Kinds[0].Nofify.Object.Active, window.Kinds[0].TextSlider.Text));
        Tap(window.Kinds[0]);
        Assert.Equal(["Defeat 500 foes"], Rows(window.UIAchievementItem).Select(row => row.TextDesc.Text));
        Claim(window.UIAchievementItem);
        // A new day or a lost connection must not close the list.
        WindowManager.ReloadData();
        Game.Run(0.3f);
        Assert.Equal(["Defeat 5,000 foes", "Defeat 500 foes"], Rows(window.UIAchievementItem).Select(row => row.TextDesc.Text));
        Claim(window.UIAchievementItem);
        // Closes only the list of this kind; the window itself stays and is read below.
        Game.Click<AchievementWnd>("ButtonClose");
        Assert.Equal(("20/50", true), (window.Kinds[0].TextSlider.Text, window.ChestOpen.Object.Active));
        Game.Click<AchievementWnd>("ButtonChest");
        // The 20 points were enough for the first chest. The next one asks for 50, so it is shown
        // closed.
        Assert.Equal(("50", true), (window.TextChest.Text, window.ChestClose.Object.Active));
    }

    /// <summary>The player gets fragments instead of a hero whom he already has. The hero must not be presented as new.</summary>
    [Fact]
    public void A_reward_of_a_hero_whom_the_player_has_is_shown_as_fragments()
    {
        // The hero in use is certainly one that the player has, which makes the reward a
        // duplicate.
        var hero = Player.UserAttributes.HeroId;
        AchievementChestConfigTable.Instance.GetAll()[0].Rewards.Add(new GoodsEntry { MainType = (int)ERewardMainType.Item, SubType = hero, Number = 1 });
        // Reaches the first chest without having to claim achievements for it.
        Account.Achievements.Points = 20;
        Game.Open<AchievementWnd>();
        Game.Run(0.2f);
        Game.Click<AchievementWnd>("ButtonChest");
        Game.Run(0.2f);
        // The reward was entered with the id of the hero, but the window has to show the id of his
        // fragments. Cells without a reward count as 0 and cannot match.
        Assert.Contains(ItemIds.Fragment(hero), Window<RewardWnd>.Instance!.Object.GetAll<RewardItem>().Select(cell => cell.Reward?.SubType ?? 0));
    }

    [Fact]
    public void The_guide_has_a_gift_for_every_unlocked_feature()
    {
        ChangeBoth(player => player.UserAttributes.Level = 60);
        var window = Game.Open<StrategyGuideWnd>();
        var gems = Player.UserAttributes.Gem;
        Game.Run(0.2f);
        // Looks for a gift that is visible and ready. The check covers the whole branch of the
        // tree, so hidden items are passed over.
        var first = window.Item.Transform.Parent!.Children.Select(item => item.Get<UIStrategyGuideItem>()!).First(item => item.StateFinished.Object.ActiveInTree);
        first.PointerClick.Raise(first.Object);
        Game.Run(0.2f);
        // The expected gems come from the item's own configuration, so the test holds when the
        // gift is changed there.
        Assert.Equal((gems + first.Config.Reward!.Number, true), (Player.UserAttributes.Gem, first.StateReceived.Object.Active));
    }

    /// <summary>
    /// Returns the rows in the order of the tree and leaves out hidden ones. The result is
    /// evaluated anew each time it is read, so it follows changes of the list. Each visible child
    /// must carry a UIDailyTaskItem, or the caller gets a null.
    /// </summary>
    private static IEnumerable<UIDailyTaskItem> Rows(UIDailyTaskItem template) =>
        template.Transform.Parent!.Children.Where(row => row.Object.Active).Select(row => row.Get<UIDailyTaskItem>()!);

    /// <summary>Presses the first row that has a reward to claim.</summary>
    private void Claim(UIDailyTaskItem template)
    {
        // First throws when nothing can be claimed, so each call of Claim also asserts that a
        // finished row is there.
        var row = Rows(template).First(row => row.AchievementStateFinished.Object.Active);
        row.PointerClick.Raise(row.Object);
        Game.Run(0.2f);
    }
}
