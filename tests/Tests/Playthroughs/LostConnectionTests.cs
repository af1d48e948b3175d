using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

public sealed class LostConnectionTests : IDisposable
{
    private const int GreenHat = 3001, RedHat = 3005, Rune = 11000;

    private readonly string folder = Directory.CreateTempSubdirectory("fivefold").FullName;

    /// <summary>When the connection breaks, seen from a request.</summary>
    public enum Moment
    {
        BeforeSending,
        OnTheWay,
        Stored,
        AnswerOnTheWay,
    }

    public void Dispose()
    {
        Opened.Names = [];
        Directory.Delete(folder, true);
    }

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

    [Fact]
    public void Changes_that_the_server_stored_before_a_crash_are_there_when_it_is_back()
    {
        using var game = new GameRun(folder);
        game.LogIn("Ann", isNew: true);
        Net.Delay = 0.3f;
        Rename(game);
        game.RunUntil(() => GameRun.ServerPlayer.UserAttributes.RenameCount == 1, "the server");
        Net.Drop();
        LocalServer.Stop();

        // The new server does not know the player's login. It refuses this request at the same moment as the reconnection.
        game.RunUntil(() => Window<ReconnectionWnd>.Exist, "the reconnection");
        UIHelper.SendRequest(EOpCode.RequestRedPointCmd, new RedPointRequest(), _ => { });
        game.RunUntil(() => !Window<ReconnectionWnd>.Exist && Window<ErrorWnd>.Exist, "the refusal");
        game.Run(0.5f);
        Assert.Equal(LanguageManager.Instance.GetValue(Refusal.Login), Window<ErrorWnd>.Instance!.TextContent.Text);
        game.Click("ButtonConfirm");
        game.RunUntil(() => BaseLevel.Instance is LoginLevel, "the title page");
        game.LogIn("Ann", isNew: false);
        Assert.Equal(("Bea", 1), (GameRun.ServerPlayer.UserAttributes.Name, (int)GameRun.ServerPlayer.UserAttributes.RenameCount));
        GameRun.AssertAgreement();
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

    /// <summary>The second rename costs gems. The client takes them only if it has also handled the answer to the first one.</summary>
    [Fact]
    public void An_answer_to_a_request_that_was_replaced_is_not_taken_for_the_newer_one()
    {
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        Net.Delay = 0.2f;
        foreach (var name in new[] { "Bea", "Cid" })
            ClientNetworkManager.Instance.SendRequest(EOpCode.RequestRenameCmd, new RenameRequest(name), (_, _) => NameRules.Rename(PlayerManager.Instance.PlayerData, name));
        game.Run(2);
        Assert.Equal(("Cid", 2), (GameRun.ServerPlayer.UserAttributes.Name, (int)GameRun.ServerPlayer.UserAttributes.RenameCount));
        GameRun.AssertAgreement();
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

    /// <summary>The request after the first video is lost, or the server has finished the work, but its answer is lost.</summary>
    [Theory]
    [InlineData(true, Moment.Stored)]
    [InlineData(false, Moment.Stored)]
    [InlineData(false, Moment.OnTheWay)]
    public void Work_in_the_town_does_not_take_a_second_video(bool isBuilding, Moment moment)
    {
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        GameRun.ChangeBoth(player =>
        {
            player.TownData.BuildTable.Items[BuildingIds.TownHall] = new ShopBuildData { ConfigId = BuildingIds.TownHall, Level = 1, StartTime = TimeHelper.ServerTime };
            player.TownData.BuildTable.BindRows();
            foreach (var material in new[] { ItemIds.Iron, ItemIds.Fabric, ItemIds.Leather }) ResourceRules.AddItem(player, material, 100);
            TownRules.Order(player, RecipeIds.Of(EItemEquipSub.Hat, EItemQuality.WHITE), 1);
        });
        if (isBuilding) Window<ShopBuildSpeedUpWnd>.OpenAsync(static window => window.Bind(PlayerManager.Instance.GetShopBuildTable().Items.Values.Single()));
        else Window<ShopMakeSpeedUpWnd>.OpenAsync(static window => window.Bind(PlayerManager.Instance.GetShopMakeTable().Items.Values.Single()));
        game.Run(1);
        Net.Delay = 0.3f;
        game.Click("ButtonConfirm");
        var town = GameRun.ServerPlayer.TownData;
        if (moment == Moment.OnTheWay) game.RunUntil(static () => ClientNetworkManager.Instance.IsWaiting, "the request");
        else game.RunUntil(() => (isBuilding ? town.BuildTable.Items.Values.Single().StartTime : town.MakeTable.Items.Values.Single().StartTime) == 1, "the server");
        Net.Drop();
        game.RunUntil(() => Window<ReconnectionWnd>.Exist, "the reconnection");
        game.RunUntil(() => !Window<ShopBuildSpeedUpWnd>.Exist && !Window<ShopMakeSpeedUpWnd>.Exist, "the end of the work");
    }

    /// <summary>The price is paid then, and nothing else tells the player what he has won for it.</summary>
    [Theory]
    [InlineData(nameof(HalloweenWnd), nameof(HalloweenLuckySpinWnd), "ButtonSpin")]
    [InlineData(nameof(SpringFestivalWnd), nameof(SpringFestivalLuckySpinWnd), "ButtonTurn")]
    [InlineData(nameof(ValentinesDayWnd), nameof(ValentinesDayVoteWnd), nameof(ValentinesDayVoteWnd.VoteItemHero))]
    [InlineData(nameof(HalloweenWnd), nameof(LuckySpinWnd), "ButtonReward")]
    public void What_the_player_has_won_is_shown_even_if_the_answer_was_lost(string entrance, string window, string button)
    {
        var gameEvent = GameEvents.All.First(gameEvent => gameEvent.Window == entrance);
        Opened.Names = [gameEvent.Name];
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        GameRun.ChangeBoth(player =>
        {
            ResourceRules.AddItem(player, ItemIds.EventTicket, 2);
            ResourceRules.AddItem(player, gameEvent.Token, 100);
        });
        NamedWindow.Open(entrance);
        game.Run(1);
        NamedWindow.Open(window);
        game.Run(1);
        AwaitPrizeOfLostAnswer(game, () =>
            game.Press(WindowManager.FindWindow(window)!.Object.GetAll<UIElement>().First(part => part.Object.Name == button && part.Object.ActiveInTree)));
        Assert.Equal(Record(GameRun.Account.Events), Record(ActivityDataManager.Instance.Events));

        string Record(EventRecords events) => Convert.ToHexString(SerializeHelper.Serialize(gameEvent.RecordOf!(events)));
    }

    /// <summary>Whoever is only asked to try again breaks a piece through twice, or opens a second chest.</summary>
    [Theory]
    [InlineData(nameof(OpenItemWnd), "ButtonOpen")]
    [InlineData(nameof(EquipBreakWnd), "ButtonMerge")]
    [InlineData(nameof(RuneMergeWnd), "ButtonAutoMerge")]
    [InlineData(nameof(StageInfoWnd), "ButtonSweep")]
    [InlineData(nameof(ChallengeModeWnd), "ButtonSweep")]
    [InlineData(nameof(GiftCodeWnd), "ButtonConfirm")]
    [InlineData(nameof(MailBoxWnd), "ButtonAutoClaim")]
    [InlineData(nameof(MailBoxInfoWnd), "ButtonPick")]
    [InlineData(nameof(ShopWnd), "ButtonBuyMore")]
    [InlineData(nameof(ShopWnd), "ButtonFree")]
    public void What_was_made_or_found_is_shown_even_if_the_answer_was_lost(string window, string button)
    {
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        GameRun.ChangeBoth(static player =>
        {
            player.UserAttributes.Gem = 100_000;
            foreach (var (item, count) in new[] { (ItemIds.SupplyChest, 2), (ItemIds.BreakthroughStone, 1000), (Rune, 60), (RedHat, 1) })
                ResourceRules.AddItem(player, item, count);
            player.DevelopmentData.PackageData.GetItemByConfigId(RedHat)!.EquipExt.Luck = DevelopmentRules.MaxLuck;
            player.PveRecords.MarkWon(StageIds.OfMap.First);
            player.RechargeRecords.Records.Add(new RechargeRecord { ProductId = OfferIds.ProductOf(OfferIds.VipCard) });
        });
        MainScript.Instance!.OpenGuide = false;
        var chest = PlayerManager.Instance.GetPackage().GetItemByConfigId(ItemIds.SupplyChest)!;
        Window<OpenItemWnd>.OnOpen = () => Window<OpenItemWnd>.Instance!.Bind(chest);
        Window<StageInfoWnd>.OnOpen = static () => Window<StageInfoWnd>.Instance!.BindStageIndex(StageIds.OfMap.First);
        Window<GiftCodeWnd>.OnOpen = static () => Window<GiftCodeWnd>.Instance!.InputFieldName.Text = "welcome";
        GameRun.Account.Tower = new ChallengeMagicData { SweepFromLayer = 1, Layer = 5, MaxLayer = 5, ResetCount = 1 };
        PostOffice.Send(GameRun.Account, "mail.companion", "mail.companion.d", GameConstants.FirstPayRewards);
        Window<MailBoxInfoWnd>.OnOpen = static () => Window<MailBoxInfoWnd>.Instance!.Bind(GameRun.Account.Mail.Mails.Values.Single());
        NamedWindow.Open(window);
        game.Run(1);
        if (WindowManager.FindWindow(window)!.Get<ForgeWnd>() is { } forge)
        {
            var cell = forge.BagList.Cells.First(static cell => cell.Item!.ConfigId is Rune or RedHat);
            cell.PointerClick.Raise(cell.Object);
        }
        AwaitPrizeOfLostAnswer(game, () =>
        {
            WindowManager.FindWindow(window)!.Object.GetAll<UIButton>().First(part => part.Object.Name == button && part.Object.ActiveInTree).Press();
            game.Run(0.1f);
            if (Window<MessageWnd>.Exist) game.Click("ButtonConfirm");
        });
    }

    /// <summary>The player has seen the video, and the connection breaks before the server is told.</summary>
    [Theory]
    [InlineData(nameof(HookFoxWnd), "ButtonInteraction")]
    [InlineData(nameof(NobilityWnd), "StateAd")]
    [InlineData(nameof(NobilitySignWnd), "ButtonAd")]
    [InlineData(nameof(TimeCostWnd), "ButtonAd")]
    [InlineData(nameof(DailySignWnd), nameof(DailySignItem))]
    public void Nobody_watches_a_video_for_nothing(string window, string button)
    {
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        // With this card the reward comes at once, as after a video.
        GameRun.ChangeBoth(static player =>
        {
            player.UserAttributes.Level = 40;
            player.RechargeRecords.Records.Add(new RechargeRecord { ProductId = OfferIds.ProductOf(OfferIds.HighMonthCard), PurchaseTime = TimeHelper.LocalSecond });
        });
        MainScript.Instance!.OpenGuide = false;
        ActivityDataManager.Instance.RequestActivityData();
        game.Run(1);
        Window<TimeCostWnd>.OnOpen = static () =>
            Window<TimeCostWnd>.Instance!.BindTimeCostType(BattleMode.Gold.PurchaseType, ActivityPageWnd.StateOf(BattleMode.Gold.AttemptActivity));
        if (window == nameof(NobilitySignWnd)) NamedWindow.Open(nameof(NobilityWnd));
        NamedWindow.Open(window);
        game.Run(1);
        var control = WindowManager.FindWindow(window)!.Object.GetAll<UIElement>().First(part => part.Object.Name.StartsWith(button) && part.Object.ActiveInTree);
        Assert.False(Window<ErrorWnd>.Exist);
        Net.Delay = 0.3f;
        game.Press(control);
        Net.Drop();
        game.RunUntil(static () => Window<ReconnectionWnd>.Exist, "the reconnection");
        game.RunUntil(static () => GameRun.IsHome && !Window<ReconnectionWnd>.Exist, "the connection");
        game.Run(2);
        Assert.False(Window<ErrorWnd>.Exist);
        GameRun.AssertAgreement();
    }

    private static void AwaitPrizeOfLostAnswer(GameRun game, Action press)
    {
        var before = GameRun.StateOf(GameRun.ServerPlayer);
        Net.Delay = 0.3f;
        press();
        game.RunUntil(() => GameRun.StateOf(GameRun.ServerPlayer) != before, "the server");
        Net.Drop();
        game.RunUntil(static () => Window<RewardWnd>.Exist || Window<ChestWnd>.Exist, "the prize", 40);
        game.Run(1);
        GameRun.AssertAgreement();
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
