/*
 * Checks rows and cells of lists, mostly by instantiating one from ContentStore under RootUI1,
 * binding data to it and measuring the result. Layout tests convert rectangles into the
 * coordinates of a shared parent before they compare them. Tests of texts run once per language
 * and switch the LanguageManager before they create the row, so that its texts are made in that
 * language.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class ModeRowTests : IDisposable
{
    /// <summary>
    /// MemberData needs a public static member. A language that is added to the game is tested for
    /// fitting texts only when it is listed here.
    /// </summary>
    public static readonly TheoryData<EnLanguageType> Languages = [EnLanguageType.EN, EnLanguageType.ZH, EnLanguageType.HK, EnLanguageType.KR, EnLanguageType.JP];

    private readonly GameScreen game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_row_of_a_long_list_is_created_when_it_comes_into_view_and_then_shows_its_state()
    {
        var view = UIElement.New("View", WindowManager.RootUI1);
        var scroll = Templates.Copy(TemplateReader.Read("list", """
            <Scroll size="400,400"><Column><Use cell="PackageMainItem"/><Use cell="PackageMainItem"/><Use cell="PackageMainItem"/><Use cell="PackageMainItem"/></Column></Scroll>
            """).Template!, view).Get<UIScroll>()!;
        game.Run(0.1f);
        var rows = scroll.Content!.Children.Select(row => row.Get<PackageMainItem>()!).ToArray();
        // The row has no SubItem yet, so the selection must be remembered and applied when the row
        // is created.
        rows[3].Selected = true;
        // Raises the scroll event without moving the list. Rows out of view must stay empty even
        // then.
        scroll.ValueChanged!(default);
        Assert.Equal([true, true, false, false], rows.Select(row => row.SubItem is not null));

        // The default position is zero, which is the end of the list, so the fourth row comes into
        // view.
        scroll.NormalizedPosition = default;
        game.Run(0.1f);
        Assert.True(rows[3].SubItem!.ImageSelect.Object.Active);
        // A row that has left the view keeps what was created for it.
        Assert.NotNull(rows[0].SubItem);
    }

    /// <summary>
    /// The floors 7, 8 and 9 have three different tones, so the tone of a floor can't be told from
    /// that of its neighbour.
    /// </summary>
    [Theory]
    [InlineData(20, "mythic")]
    [InlineData(15, "legendary")]
    [InlineData(8, "epic")]
    [InlineData(9, "wind")]
    [InlineData(14, "rare")]
    [InlineData(7, "blue")]
    public void The_number_of_a_floor_decides_its_colour(int floor, string tone) => Assert.Equal(tone, ChallengeSubItem.ToneOf(floor));

    [Fact]
    public void A_mode_opens_to_heroes_who_have_more_power_than_it_requires()
    {
        var stage = LevelStageConfigTable.Instance.GetAll().First(row => row.RequiredPower > 0);
        var cell = ContentStore.Instantiate(nameof(UIGoldModeItem), WindowManager.RootUI1)!.Get<UIGoldModeItem>()!;
        cell.Object.Name = $"{stage.Id}";
        // Power equal to the requirement is not enough. A stage that requires 1000 stays locked at
        // 1000 and opens at 1001.
        cell.LockPower = stage.RequiredPower;
        Assert.True(cell.Locked);
        cell.LockPower = stage.RequiredPower + 1;
        Assert.True(!cell.Locked && cell.ButtonChallenge.Object.Active);

        // This mode gives no experience, so none is promised.
        cell.InitDrop();
        Assert.DoesNotContain(cell.Object.GetAll<RewardItem>(), item => item.Object.Active && item.Reward?.MainType == (int)ERewardMainType.Exp);
    }

    /// <summary>A sweep rolls the same groups as the page shows.</summary>
    [Fact]
    public void The_gold_mode_promises_all_that_its_thieves_carry() =>
        Assert.All(StageIds.GoldMode, stage => Assert.Equal([ItemIds.Gold, ItemIds.Gem], DropRoller.CollectLevelDrops(stage)!.Keys.Order()));

    [Theory]
    [MemberData(nameof(Languages))]
    public void The_text_of_a_task_fits_beside_its_rewards(EnLanguageType language)
    {
        LanguageManager.Instance.ChangeLanguage(language);
        var row = ContentStore.Instantiate(nameof(UIDailyTaskItem), WindowManager.RootUI1)!.Get<UIDailyTaskItem>()!;
        var rewards = (UIElement)row.RewardItem.Transform.Parent!;
        // Both sources of tasks are wrapped as TaskRow, so one row can be bound to them in turn.
        foreach (var task in SevenTaskConfigTable.Instance.GetAll().Select(row => new TaskRow(row)).Concat(GameEvents.ValentinesDay.Tasks().Select(row => new TaskRow(row))))
        {
            row.Bind(task, DailyTaskState.Init, 0);
            var text = row.TextDesc;
            // An empty text is never cut, so the character count keeps a missing translation from
            // passing.
            Assert.True(text.CharacterCount > 0 && !text.IsCut, text.Text);
            Assert.True(UIHelper.GetLocalRect(text.Element, row.Element).Right < UIHelper.GetLocalRect(rewards, row.Element).Left, text.Text);
        }
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void The_hints_after_a_defeat_fit_into_their_rows(EnLanguageType language)
    {
        LanguageManager.Instance.ChangeLanguage(language);
        var row = ContentStore.Instantiate(nameof(GrowthHintItem), WindowManager.RootUI1)!.Get<GrowthHintItem>()!;
        // These names are a fixed list. A new hint has to be added here to have its texts
        // measured.
        foreach (var hint in new[] { "hero", "star", "wear", "gear", "rune", "pet", "talent", "temple", "chest", "earn" })
        {
            row.Bind(new GrowthHint(hint, Icon: "", Go: static () => { }, Gain: 0));
            foreach (var text in new[] { row.TextName, row.TextDesc }) Assert.True(text.CharacterCount > 0 && !text.IsCut, text.Text);
        }
    }

    [Fact]
    public void The_gift_for_a_first_win_covers_no_boss_on_the_map()
    {
        // Wins add up on the same player, and the map is opened again after each. The last stage
        // is never won, so a first win is still ahead each time.
        for (var wins = 1; wins < StageIds.Map.Length; wins++)
        {
            GameScreen.Player.PveRecords.MarkWon(StageIds.Map[wins - 1]);
            var map = game.Open<StageWnd>();
            var gift = UIHelper.GetLocalRect(map.ToolTip, map.Grid.Element);
            // Without a visible gift the comparison below would prove nothing.
            Assert.True(map.ToolTip.Object.ActiveInTree);
            // Only the centres of the boss's picture and name must stay free, so the gift may
            // overlap their edges.
            foreach (var part in map.Grid.StageItems.Where(stage => stage.Boss.Object.ActiveInTree).SelectMany(stage => new[] { stage.ImageBoss.Element, stage.TextName.Element }))
                Assert.False(gift.Contains(UIHelper.GetLocalRect(part, map.Grid.Element).Centre), $"after {wins} wins");
        }
    }
}
