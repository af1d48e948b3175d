/*
 * Plays the client and its server account across midnight and checks that counters, attempts,
 * windows and purchases follow the new day. The tests share one pattern: reach the hub, bring the
 * game into some state, push the shared test clock past midnight, let the game run, then compare
 * what the player sees with what the server holds. Nothing happens at the moment the clock is set;
 * the change of day is noticed only while the game runs afterwards, so each jump must be followed
 * by a run or a wait.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>A new day begins while the player fights or has windows open.</summary>
public sealed class MidnightTests : IDisposable
{
    private const int Floor = StageIds.FirstFloor, WorldBoss = StageIds.FirstWorldBoss;

    /// <summary>
    /// Starts one minute before midnight, so adding two minutes gives 00:01 on 31 October. As a
    /// field initialiser it takes effect before the constructor creates the game, which therefore
    /// starts on this clock.
    /// </summary>
    private readonly TestTime time = new(new DateTime(2024, 10, 30, 23, 59, 0));
    private readonly BattleRun game;

    /// <summary>
    /// xUnit creates a new instance for each test and each theory case, so every one gets its own
    /// clock and game. The event names are set before the game is created, so that it starts with
    /// both events in place.
    /// </summary>
    public MidnightTests()
    {
        Opened.Names = ["halloween", "spring-festival"];
        game = new BattleRun();
        BattleRun.ChangeBoth(static player =>
        {
            player.UserAttributes.Level = 20;
            foreach (var hero in player.DevelopmentData.PackageData.GetHeroes()) hero.EquipExt.Level = 40;
            player.PveRecords.MarkWon(StageIds.Map);
        });
    }

    private static Server.Account ServerAccount => GameRun.Account;

    /// <summary>
    /// Undoes the setup in reverse: the game ends while its clock and event names are still in
    /// place, and the static list of names is emptied so that it does not leak into the next test.
    /// </summary>
    public void Dispose()
    {
        game.Dispose();
        Opened.Names = [];
        time.Dispose();
    }

    /// <summary>The battle counts once. The player returns to the window from which he came, which shows the attempts of the new day.</summary>
    [Theory]
    [InlineData(Floor)]
    [InlineData(WorldBoss)]
    [InlineData(StageIds.BossRush)]
    [InlineData(StageIds.HauntedEndless)]
    [InlineData(StageIds.SoloBoss)]
    public void A_battle_that_lasts_into_the_next_day_counts_once(int stage)
    {
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        var day = ServerAccount.Player.UserAttributes.DayCount;
        // The world boss needs a paid attempt first. The battle starts in the callback, so the
        // payment is answered before midnight.
        if (stage == WorldBoss)
            UIHelper.QueryServer(EOpCode.RequestRewardActivityCmd, new RewardActivityRequest(ActivityType.WorldBossMode, stage, []), _ => BattleEntry.Start(stage));
        else BattleEntry.Start(stage);
        game.AwaitBattle();
        time.Now = time.Now.AddMinutes(2);
        game.Run(3);
        // The win comes after the clock has moved, so the battle begins on one day and is reported
        // on the next.
        GameLevel.Instance!.Win();
        game.RunUntil(() => Find<BattleResultWnd>()?.Buttons.Object.Active == true, "the result", 30);
        // Exactly one more: a day that was missed would give the old number, and one counted twice
        // would give two more.
        Assert.Equal(day + 1, ServerAccount.Player.UserAttributes.DayCount);
        game.Click(stage == Floor ? "ButtonBack" : "ButtonContinue");
        game.RunUntil(() => BattleRun.IsHome && !LoadingHelper.IsLoading, "the hub", 40);
        game.Run(2);
        // Only the floor is entered in the list of cleared stages. The other cases must leave it
        // empty, and the client's copy must match.
        Assert.Equal(stage == Floor ? [Floor] : [], ServerAccount.Tower.ClearedStages);
        Assert.Equal(ServerAccount.Tower.ClearedStages, ActivityDataManager.Instance.ChallengeMagic.ClearedStages);

        // The world boss was paid for on the old day. The event's boss is paid for when the battle is reported, on the new day.
        Assert.Equal(3, ServerAccount[ActivityType.WorldBossMode].Value);
        if (stage == WorldBoss) Assert.StartsWith("3/3", Window<WorldBossModeWnd>.Instance!.TextCount.Text);
        // Only the solo boss uses up an attempt of the event, so that case expects one less than
        // the maximum.
        Assert.Equal(GameEvents.SpringFestival.Row!.MaxCount - (stage == StageIds.SoloBoss ? 1 : 0), ServerAccount.Events.SpringFestival.ChallengeTimesLeft);
        GameRun.AssertAgreement();
    }

    /// <summary>At midnight the server sends the whole player again, while the open window still shows an item of the old copy.</summary>
    [Fact]
    public void Equipment_in_an_open_window_can_still_be_upgraded_after_midnight()
    {
        const int greenHat = 3001;
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        BattleRun.ChangeBoth(static player =>
        {
            ResourceRules.AddItem(player, greenHat, 1);
            foreach (var material in new[] { ItemIds.Iron, ItemIds.Fabric, ItemIds.Leather }) ResourceRules.AddItem(player, material, 100);
        });
        // The window keeps the item object that it gets here, before the day changes.
        Window<EquipUpgradeWnd>.OpenAsync(static window => window.Bind(PlayerManager.Instance.GetPackage().GetItemByConfigId(greenHat)!));
        time.Now = time.Now.AddMinutes(2);
        game.Run(3);
        game.Click("ButtonUpgrade");
        game.Run(1);
        Assert.StartsWith("Level 2", Window<EquipUpgradeWnd>.Instance!.Sheet.TextLevel.Text);
        GameRun.AssertAgreement();
    }

    /// <summary>This midnight also ends a month, and with it a season.</summary>
    [Fact]
    public void A_page_that_is_open_at_midnight_shows_the_same_as_one_that_is_opened_afterwards()
    {
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        foreach (var page in typeof(ActivityPageWnd).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(ActivityPageWnd)) && !type.IsAbstract))
        {
            // Gives each page its own end of month, and the clock only moves forward. From 30
            // October this is 31 October 23:59, and two minutes later it is 1 November; the next
            // page then starts at 30 November 23:59.
            time.Now = new DateTime(time.Now.Year, time.Now.Month, 1).AddMonths(1).AddMinutes(-1);
            game.Run(1);
            NamedWindow.Open(page.Name);
            game.Run(1);
            time.Now = time.Now.AddMinutes(2);
            game.Run(1);
            // The texts are collected into a list at once, so opening the page again cannot change
            // them before the comparison.
            var texts = TextsOf(page.Name);
            NamedWindow.Open(page.Name);
            game.Run(1);
            Assert.Equal(TextsOf(page.Name), texts);
            NamedWindow.Close(page.Name);
        }

        static IEnumerable<string> TextsOf(string page) =>
            [.. WindowManager.FindWindow(page)!.Object.GetAll<UIText>().Where(static text => text.Object.ActiveInTree).Select(static text => text.Text)];
    }

    /// <summary>The open windows have asked for the new day while there was no connection.</summary>
    [Fact]
    public void A_new_day_also_begins_for_a_player_whose_connection_was_lost_before_midnight()
    {
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        // With both counters at zero the windows first show a used-up state. Only then do the
        // checks after midnight prove that they were refreshed.
        ServerAccount[ActivityType.GoldMode].Value = ServerAccount[ActivityType.DailyQuickHookReward].Value = 0;
        Window<GoldModeWnd>.OpenAsync();
        Window<QuickHookRewardWnd>.OpenAsync();
        game.Run(1);
        Assert.StartsWith("0/", Window<GoldModeWnd>.Instance!.TextCount.Text);
        Assert.False(Window<QuickHookRewardWnd>.Instance!.ButtonReward.Interactable);
        BattleRun.Net.Drop();
        // The clock may move only after the loss is noticed, otherwise midnight would pass on a
        // live connection.
        game.RunUntil(NetworkFacade.IsDisconnected, "the loss");
        var day = ServerAccount.Player.UserAttributes.DayCount;
        time.Now = time.Now.AddMinutes(2);
        game.RunUntil(() => !Window<ReconnectionWnd>.Exist && NetworkFacade.IsConnectedAndReady(), "the server");
        game.Run(1);
        Assert.Equal(day + 1, BattleRun.Player.UserAttributes.DayCount);
        Assert.DoesNotMatch("^0/", Window<GoldModeWnd>.Instance!.TextCount.Text);
        Assert.True(Window<QuickHookRewardWnd>.Instance!.ButtonReward.Interactable);
        Assert.False(Window<RequestWnd>.Instance!.IsShown);
        GameRun.AssertAgreement();
    }

    /// <summary>The server has sent the player's data in the last moment of the old day.</summary>
    [Fact]
    public void A_new_day_also_begins_if_midnight_passes_while_the_player_returns_from_a_battle()
    {
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        var day = ServerAccount.Player.UserAttributes.DayCount;
        BattleEntry.Start(Floor);
        game.AwaitBattle();
        // Must be set before the room is left. It moves the clock to 00:00:01 of the next day and
        // only then hands over the player, whose data still belong to the old day, before the hub
        // loads.
        ClientNetworkManager.ConnectedAction = () =>
        {
            time.Now = time.Now.Date.AddDays(1).AddSeconds(1);
            PlayerManager.Instance.SetPlayerData(BattleRun.Player);
            LoadingHelper.LoadLevel(ELevelID.MAIN);
        };
        ClientNetworkManager.LeaveRoom();
        game.RunUntil(() => BattleRun.IsHome && !LoadingHelper.IsLoading, "the hub", 40);
        game.Run(1);
        Assert.Equal(day + 1, BattleRun.Player.UserAttributes.DayCount);
        GameRun.AssertAgreement();
    }

    /// <summary>
    /// A pass bought in an earlier round of a season must not count as bought when the same season
    /// returns.
    /// </summary>
    [Fact]
    public void A_season_that_comes_round_again_is_for_sale_as_soon_as_it_begins()
    {
        const int season = 1;
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        time.Now = new DateTime(2024, 10, 31, 23, 59, 0);
        game.Run(2);
        // Sixty days of 86,400 seconds before 31 October, which is 1 September.
        var earlier = TimeHelper.LocalSecond - 60 * 86_400;
        BattleRun.ChangeBoth(player => player.RechargeRecords.Records.Add(
            new RechargeRecord { ProductId = PassSeasonConfigTable.Instance.Get(season)!.ProductId, PurchaseTime = earlier }));
        // An event begins at the same moment, while the game is minimised and paused.
        Opened.Names = [GameEvents.Christmas.Name];
        Device.IsMinimised = true;
        time.Now = time.Now.AddMinutes(2);
        game.Run(2);
        Assert.True(ActivityDataManager.Instance.IsActivityOpen(GameEvents.Christmas.Id));
        Assert.Equal(season, RedPointManager.Instance.Flags.PassSeasonId);
        Assert.False(PlayerManager.Instance.PlayerData.RechargeRecords.HasBoughtPass(season));
        GameRun.AssertAgreement();
    }

    /// <summary>
    /// Gives null while no such window is in the tree, so a wait can poll it before the window
    /// appears.
    /// </summary>
    private static T? Find<T>() where T : WindowComponent => WindowManager.UIRoot.GetAll<T>().FirstOrDefault();
}
