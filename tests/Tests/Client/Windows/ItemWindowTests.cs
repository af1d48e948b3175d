/*
 * Checks how items and rewards are explained to the player: where they come from, how many he has,
 * and what a cell or a chest looks like. Most tests bind a window or a cell to prepared data and
 * read its texts, while the first compares two tables without any window. The grids hold their
 * template as first entry, which the tests skip or subtract.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class ItemWindowTests : IDisposable
{
    private readonly GameScreen game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_the_adventure_is_said_to_give_is_found_there()
    {
        var dropped = RandomDropGroupConfigTable.Instance.GetAll().SelectMany(static group => group.Candidates).ToHashSet();
        // This holds in one direction: an item said to come from the stages must be in some drop
        // group, but a dropped item need not name the stages.
        Assert.All(ItemConfigTable.Instance.GetAll().FindAll(static item => item.AccessTypes.Contains(AccessTypes.Stages)), item => Assert.Contains(item.Id, dropped));
    }

    [Fact]
    public void A_missing_item_is_shown_with_its_number_and_its_sources()
    {
        // The player starts without gold, so 500 wanted less 120 owned leaves the 380 in the text.
        ResourceRules.AddMoney(GameScreen.Player, (int)EMoneySubType.Gold, 120);
        var window = game.Open<ItemAccessWnd>(opened => opened.Bind(RewardOf.Gold(500)));
        Assert.Contains("380", window.TextDesc.Text);
        Assert.Equal(ItemConfigTable.Instance.Get(1)!.AccessTypes.Count, window.Grid.Object.GetAll<AccessItem>().Count - 1);
    }

    [Fact]
    public void A_tap_on_a_reward_explains_it()
    {
        ResourceRules.AddItem(GameScreen.Player, ItemIds.PhoenixFeather, 3);
        // Entry 0 is the template, so the reward is at 1.
        var cell = game.Open<RewardWnd>(window => window.BindReward(RewardOf.Item(ItemIds.PhoenixFeather))).Grid.Object.GetAll<RewardItem>()[1];
        UI.Send(cell.Object, PointerKind.Click, new PointerEvent());
        game.Run(0.1f);
        var tip = Window<ItemTipWnd>.Instance!;
        // The stock is told in the text, and the cell beside it carries no number.
        Assert.Equal(("You have 3", ""), (tip.TextCount.Text, tip.RewardItem.TextCount.Text));
        Assert.NotEqual("", tip.TextDesc.Text);
    }

    [Fact]
    public void Every_kind_of_reward_has_a_name_and_an_explanation()
    {
        // Takes the kinds from the enum, so a new kind of money without a name or an explanation
        // fails here.
        var money = Enum.GetValues<EMoneySubType>().Select(static kind => new Reward((int)ERewardMainType.Money, (int)kind, 1));
        Reward[] kinds = [.. money, RewardOf.Experience(1), RewardOf.Pack(IdleRules.Pack)];
        foreach (var reward in kinds)
        {
            var tip = game.Open<ItemTipWnd>(window => window.Bind(reward));
            Assert.DoesNotContain("", new[] { tip.TextName.Text, tip.TextCount.Text, tip.TextDesc.Text });
        }
    }

    [Fact]
    public void A_reused_cell_shows_nothing_of_its_last_content()
    {
        var cell = ContentStore.Instantiate(nameof(RewardItem), WindowManager.RootUI1)!.Get<RewardItem>()!;
        cell.Reward = RewardOf.Item(ItemConfigTable.Instance.GetAll().First(row => row.SpecialQuality == 1).Id);
        Assert.True(cell.ImageSpecialQualitySR.Object.Active);
        // The same cell is filled twice, because a mark left on from the first item would show on
        // the second.
        cell.Reward = RewardOf.Pack(IdleRules.Pack);
        Assert.False(cell.ImageSpecialQualitySR.Object.Active);

        var letter = ContentStore.Instantiate(nameof(MailBoxItem), WindowManager.RootUI1)!.Get<MailBoxItem>()!;
        letter.Bind(new MailData { SendTime = TimeHelper.LocalSecond - 5 * 86_400 });
        Assert.StartsWith("5", letter.TextTime.Text);
        // A letter from one second in the future has no age, so the text must be empty and not
        // keep the 5 days from before.
        letter.Bind(new MailData { SendTime = TimeHelper.LocalSecond + 1 });
        Assert.Equal("", letter.TextTime.Text);
    }

    /// <summary>The large chest is the first that can be opened, else the first that is still to be earned, else the last.</summary>
    [Theory]
    [InlineData(3, AchievementState.Received, AchievementState.Init, AchievementState.Finished)]
    [InlineData(2, AchievementState.Received, AchievementState.Init, AchievementState.Init)]
    [InlineData(4, AchievementState.Received, AchievementState.Received, AchievementState.Received)]
    public void The_next_chest_to_open_is_shown_larger(int stage, params AchievementState[] states)
    {
        // Stages beyond the given states get no record. With three chests received, the fourth is
        // shown larger though nothing is stored about it.
        for (var i = 0; i < states.Length; i++)
            GameScreen.Player.PveRecords.ChapterChests.Add(new ChapterChestData { StageId = StageIds.Map[i], ChestIndex = 3, State = states[i] });
        var chests = game.Open<ChapterChestWnd>().Grid.Object.GetAll<UIChapterChestItem>();
        // Full size marks the large chest. Comparing the whole list also proves that there is no
        // second one.
        Assert.Equal([StageIds.OnMap(1, stage)], chests.Skip(1).Where(chest => chest.Root.LocalScale == Vector3.One).Select(chest => chest.ChapterChestConfig.StageId));
    }
}
