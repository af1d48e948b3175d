using Client;
using Core;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

public sealed class LostConnectionTests : IDisposable
{
    private const int GreenHat = 3001;

    private readonly string folder = Directory.CreateTempSubdirectory("fivefold").FullName;

    /// <summary>When the connection breaks, seen from a request.</summary>
    public enum Moment
    {
        BeforeSending,
        OnTheWay,
        Stored,
        AnswerOnTheWay,
    }

    public void Dispose() => Directory.Delete(folder, true);

    private static MemoryTransport Net => (MemoryTransport)Transport.Current;

    /// <summary>
    /// The server ends during the battle. If a new one is running afterwards, it does not know the player's login. After a battle in the tower, the game finds
    /// that out only when it reports the result.
    /// </summary>
    [Theory]
    [InlineData(BattleRun.Stage, true)]
    [InlineData(BattleRun.Stage, false)]
    [InlineData(StageIds.FirstFloor, true)]
    public void The_player_is_told_when_a_victory_could_not_be_reported(int stage, bool isBack)
    {
        using var game = new BattleRun();
        BattleEntry.Start(stage);
        game.AwaitBattle();
        LocalServer.Stop();
        if (!isBack) RealtimeClient.StartServer = static (_, _) => Transport.InvalidPort;
        GameLevel.Instance!.Win();
        game.RunUntil(() => Window<ErrorWnd>.Exist, "the reason", 60);
        Assert.Equal(LanguageManager.Instance.GetValue("battle.unheard"), Window<ErrorWnd>.Instance!.TextContent.Text);
    }

    /// <summary>The number of renames shows whether the request was lost or carried out twice.</summary>
    [Theory]
    [InlineData(Moment.BeforeSending)]
    [InlineData(Moment.OnTheWay)]
    [InlineData(Moment.Stored)]
    [InlineData(Moment.AnswerOnTheWay)]
    public void A_request_in_the_hub_counts_once_whenever_the_connection_breaks(Moment moment)
    {
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        Net.Delay = 0.3f;
        if (moment == Moment.BeforeSending)
        {
            Net.Drop();
            game.RunUntil(NetworkFacade.IsDisconnected, "the loss");
        }
        Rename(game);
        if (moment >= Moment.Stored)
        {
            game.RunUntil(() => GameRun.ServerPlayer.UserAttributes.RenameCount == 1, "the server");
            // As if the lost answer had also told the client about a purchase.
            GameRun.ServerPlayer.RechargeRecords.Records.Add(new RechargeRecord { ProductId = PassSeasonConfigTable.Instance.GetAll()[0].ProductId, PurchaseTime = 1 });
        }
        if (moment == Moment.AnswerOnTheWay) game.Run(0.2f);
        if (moment != Moment.BeforeSending) Net.Drop();

        game.RunUntil(() => Window<ReconnectionWnd>.Exist, "the reconnection");
        game.RunUntil(() => !Window<ReconnectionWnd>.Exist && NetworkFacade.IsConnectedAndReady(), "the hub");
        game.Run(1);
        Assert.IsNotType<LoginLevel>(BaseLevel.Instance);
        Assert.False(Window<ChangeNameWnd>.Exist);
        Assert.Equal(("Bea", 1), (GameRun.ServerPlayer.UserAttributes.Name, (int)GameRun.ServerPlayer.UserAttributes.RenameCount));
        GameRun.AssertAgreement();
    }

    /// <summary>A change that the server had not stored is not made later: the player was told to log in again, and can decide anew.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_a_crash_of_the_server_the_player_has_exactly_what_it_had_stored(bool isStored)
    {
        using var game = new GameRun(folder);
        game.LogIn("Ann", isNew: true);
        Net.Delay = 0.3f;
        Rename(game);
        if (isStored) game.RunUntil(() => GameRun.ServerPlayer.UserAttributes.RenameCount == 1, "the server");
        Net.Drop();
        LocalServer.Stop();

        // The new server does not know the player's login. It refuses this request at the same moment as the reconnection.
        game.RunUntil(() => Window<ReconnectionWnd>.Exist, "the reconnection");
        UIHelper.QueryServer(EOpCode.RequestRedPointCmd, new RedPointRequest(), _ => { });
        game.RunUntil(() => !Window<ReconnectionWnd>.Exist && Window<ErrorWnd>.Exist, "the refusal");
        game.Run(0.5f);
        Assert.Equal(LanguageManager.Instance.GetValue(Refusal.Login), Window<ErrorWnd>.Instance!.TextContent.Text);
        game.Click("ButtonConfirm");
        game.RunUntil(() => BaseLevel.Instance is LoginLevel, "the title page");
        game.LogIn("Ann", isNew: false);
        game.Run(1);
        Assert.False(Window<ErrorWnd>.Exist);
        Assert.Equal(isStored ? ("Bea", 1) : ("Ann", 0), (GameRun.ServerPlayer.UserAttributes.Name, (int)GameRun.ServerPlayer.UserAttributes.RenameCount));
        GameRun.AssertAgreement();
    }

    /// <summary>
    /// The button that ends the first guide also starts a battle. The game disconnects before the server gets the change, which then has to be made before the
    /// battle is reported.
    /// </summary>
    [Fact]
    public void A_change_that_was_made_just_before_a_battle_is_not_lost()
    {
        using var game = new BattleRun();
        Net.Delay = 0.3f;
        GuideManager.Instance.CompleteGuide(GuideIds.NextStage);
        BattleEntry.Start(BattleRun.Stage);
        game.AwaitBattle();
        Assert.False(Window<RequestWnd>.Instance!.IsShown);
        GameLevel.Instance!.Win();
        game.AwaitResult(isWon: true);
        Assert.True(RandomUtil.HasBit(GameRun.ServerPlayer.GuideProgress.Flags, GuideIds.NextStage));
        GameRun.AssertAgreement();
    }

    /// <summary>The rename still waits for its answer. The campfire sends a request when it closes, for which there is no connection any more.</summary>
    [Fact]
    public void The_title_page_is_not_blocked_if_the_server_ends_again_before_the_player_gets_there()
    {
        using var game = new GameRun(folder);
        game.LogIn("Ann", isNew: true);
        Window<HookMenuWnd>.OpenAsync();
        game.Run(1);
        LocalServer.Stop();
        game.RunUntil(NetworkFacade.IsDisconnected, "the loss");
        Rename(game);
        game.RunUntil(() => Window<ErrorWnd>.Exist, "the refusal");
        LocalServer.Stop();
        game.RunUntil(NetworkFacade.IsDisconnected, "the second loss");
        game.Click("ButtonConfirm");
        game.RunUntil(() => BaseLevel.Instance is LoginLevel && !LoadingHelper.IsLoading, "the title page");
        Assert.False(Window<RequestWnd>.Instance!.IsShown);
    }

    /// <summary>While a level is loading, the game does not learn yet that the connection is gone. The hub sends its first requests in that time.</summary>
    [Fact]
    public void The_hub_connects_again_when_the_connection_broke_while_it_was_loading()
    {
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        LoadingHelper.LoadLevel(ELevelID.MAIN);
        game.RunUntil(static () => LoadingHelper.IsLoading, "the loading window");
        Net.Drop();
        game.RunUntil(static () => GameRun.IsHome && !ClientNetworkManager.Instance.IsWaiting, "the answers");
    }

    /// <summary>The server sends the bag before it learns that the player has looked at the item.</summary>
    [Fact]
    public void An_item_that_was_seen_without_a_connection_is_no_longer_new()
    {
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        GameRun.ChangeBoth(static player => ResourceRules.AddItem(player, GreenHat, 1));
        Net.Drop();
        game.RunUntil(NetworkFacade.IsDisconnected, "the loss");
        UIHelper.MarkAsSeen(FindHat());
        game.RunUntil(() => !Window<ReconnectionWnd>.Exist && NetworkFacade.IsConnectedAndReady(), "the hub");
        game.Run(1);
        Assert.False(FindHat().EquipExt.IsNew);
        GameRun.AssertAgreement();

        static PackageItemData FindHat() => PlayerManager.Instance.GetPackage().GetItemByConfigId(GreenHat)!;
    }

    /// <summary>The connection breaks while one page claims a reward and others wait for their first answer.</summary>
    [Fact]
    public void Open_pages_whose_answers_were_lost_show_what_the_server_has_kept()
    {
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        GameRun.Account.Count(TaskConditionType.TCT_Total_ChallengeLevel, 7);
        Rankings.SubmitScore(GameRun.Account, RankType.Fraction, 42);
        Window<TaskWnd>.OpenAsync();
        game.RunUntil(() => Window<DailyTaskWnd>.Exist, "the tasks");
        game.Run(1);
        Net.Delay = 0.3f;
        var tasks = Window<DailyTaskWnd>.Instance!;
        tasks.Object.GetAll<UIButton>().Find(static button => button.Object is { Name: "ButtonClaim", ActiveInTree: true })!.Press();
        Window<MailBoxWnd>.OpenAsync();
        Window<DailySignWnd>.OpenAsync();
        Window<TeamModeWnd>.OpenAsync();
        Window<RankPowerWnd>.OpenAsync(static window => window.InitRank(RankLevelType.None));
        game.RunUntil(() => GameRun.Account.DailyTasks.Points > 0 && Window<RankPowerWnd>.Exist, "the server");
        Net.Drop();
        game.RunUntil(() => Window<ReconnectionWnd>.Exist, "the reconnection");
        game.RunUntil(() => !Window<ReconnectionWnd>.Exist && NetworkFacade.IsConnectedAndReady(), "the hub");
        game.Run(3);
        Assert.Equal(($"{GameRun.Account.DailyTasks.Points}", "42"), (tasks.TextExp.Text, Window<TeamModeWnd>.Instance!.TextFraction.Text));
        Assert.All(
            [Window<MailBoxWnd>.Instance!.Root, Window<DailySignWnd>.Instance!.Root, Window<RankPowerWnd>.Instance!.RankIItem.Element],
            static page => Assert.True(page is { Object.Active: true } && page.Get<UIGroup>() is not { Alpha: 0 }));
        GameRun.AssertAgreement();
    }

    /// <summary>
    /// One request pays and the next one collects. The connection breaks before the payment arrives, after it, or after the server has given the reward.
    /// </summary>
    [Theory]
    [InlineData(Moment.OnTheWay)]
    [InlineData(Moment.Stored)]
    [InlineData(Moment.AnswerOnTheWay)]
    public void A_payment_at_the_campfire_gives_its_rewards_despite_a_lost_connection(Moment moment)
    {
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        GameRun.ChangeBoth(static player => player.UserAttributes.Gem = 100);
        Window<HookMenuWnd>.OpenAsync();
        game.Run(1);
        Window<QuickHookRewardWnd>.OpenAsync();
        game.Run(1);
        var quickRewardsLeft = HookMenuWnd.Quick.Value;
        var gold = GameRun.ServerPlayer.UserAttributes.Gold;
        Net.Delay = 0.3f;
        game.Click("ButtonReward");
        if (moment == Moment.Stored) game.RunUntil(static () => IdleRules.IsQuickPaid(GameRun.Account[ActivityType.DailyQuickHookReward]), "the payment");
        if (moment == Moment.AnswerOnTheWay) game.RunUntil(() => GameRun.ServerPlayer.UserAttributes.Gold > gold, "the goods");
        Net.Drop();
        game.RunUntil(static () => Window<RewardWnd>.Exist, "the rewards");
        game.Run(1);
        Assert.Equal((quickRewardsLeft - 1, true, false), (HookMenuWnd.Quick.Value, GameRun.ServerPlayer.UserAttributes.Gold > gold, IdleRules.IsQuickPaid(HookMenuWnd.Quick)));
        GameRun.AssertAgreement();
    }

    /// <summary>Both requests have the same content.</summary>
    [Fact]
    public void The_second_claim_at_the_campfire_is_not_taken_for_the_first_when_it_is_lost_on_its_way()
    {
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        Window<HookMenuWnd>.OpenAsync();
        game.Run(1);
        for (var claim = 0; claim < 2; claim++)
        {
            GameRun.ChangeBoth(static player => player.UserAttributes.HookTime = TimeHelper.ServerTime - 7_200_000);
            game.Run(1.5f);
            var gold = GameRun.ServerPlayer.UserAttributes.Gold;
            Net.Delay = 0.3f;
            game.Click("ButtonReward");
            if (claim == 1) Net.Drop();
            game.RunUntil(static () => Window<RewardWnd>.Exist, "the rewards");
            game.Run(1);
            Assert.Equal((true, GameRun.ServerPlayer.UserAttributes.Gold), (GameRun.ServerPlayer.UserAttributes.Gold > gold, PlayerManager.Instance.GetUserAttributes().Gold));
            Window<RewardWnd>.Close();
            game.Run(1);
            Window<LevelUpWnd>.Close();
        }
    }

    private static void Rename(GameRun game)
    {
        Window<ChangeNameWnd>.OpenAsync();
        game.RunUntil(() => Window<ChangeNameWnd>.Exist, "the names");
        game.Run(0.5f);
        Window<ChangeNameWnd>.Instance!.InputFieldName.Text = "Bea";
        game.Click("ButtonFree");
    }
}
