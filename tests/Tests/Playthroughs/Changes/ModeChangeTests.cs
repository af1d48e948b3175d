/*
 * Tries attempts, the tower and the idle battle under the troubles of the base class. Many cases
 * write the progress they need straight into the server's account and only then open a window or
 * load the camp, from where the client fetches it. Prepare goes as far as the last step before the
 * request, often up to a confirmation, and Press does the rest. The constructor opens the idle
 * battle through static state, which Dispose empties after each test.
 */
using Client;
using Data;
using Server;
using Xunit;
using static Data.EOpCode;

namespace Tests;

/// <summary>What the player does in the modes besides the reports of battles: attempts, the tower and the idle battle.</summary>
public sealed class ModeChangeTests : ChangeTests, IDisposable
{
    private static readonly ChangeCase[] Cases =
    [
        new(RequestRewardActivityCmd, static game => Open<GoldModeWnd>(game), static game => game.Click("ButtonChallenge"), "attempt"),
        new(RequestRewardActivityCmd, static game => Open<WorldBossModeWnd>(game), static game => game.Click("ButtonChallenge"), "world boss"),
        new(RequestIntoTeamPeakArenaLevelCmd, static game => Open<TeamPeakArenaWnd>(game), static game => game.Click("ButtonChallenge")),

        new(RequestMagicTowerDataCmd, static game =>
        {
            Open<ChallengeModeWnd>(game);
            Open<ChallengeMagicDetailWnd>(game);
            game.Click("ButtonUnlock");
            game.RunUntil(static () => Window<ChallengeMagicWnd>.Exist, "the cards");
            // Picks all cards but one, since the request is sent with the last. With three cards
            // per choice, two would be picked here and the third by Press.
            for (var pick = 1; pick < TowerRules.CardsPerChoice; pick++) PickCard<ChallengeMagicWnd>(game);
        }, PickCard<ChallengeMagicWnd>),
        new(RequestResetTowerDataCmd, static game =>
        {
            // Gives the tower some progress to reset, before the window opens and shows it.
            GameRun.Account.Tower = new ChallengeMagicData { Layer = 5, MaxLayer = 5 };
            Open<ChallengeModeWnd>(game);
            // Only asks for the confirmation; the click that confirms is left to Press.
            game.Click("ButtonReset");
        }, static game => game.Click("ButtonConfirm")),
        new(RequestSweepTowerDataCmd, static game =>
        {
            GameRun.ChangeBoth(static player => player.RechargeRecords.Records.Add(new RechargeRecord { ProductId = OfferIds.ProductOf(OfferIds.VipCard) }));
            // Sweeping needs layers that were reached before: here the tower has been reset once
            // and can be swept from layer 1, with 5 as the highest. The card above is given for
            // the same purpose.
            GameRun.Account.Tower = new ChallengeMagicData { SweepFromLayer = 1, Layer = 5, MaxLayer = 5, ResetCount = 1 };
            Open<ChallengeModeWnd>(game);
            game.Click("ButtonSweep");
        }, static game => game.Click("ButtonConfirm")),

        new(RequestIdleBattleUpdateIndexsCmd, static game =>
        {
            EnterCamp(game, IdleBattleTargetConfig.Battle);
            game.Click("ButtonTeam");
            game.Run(0.5f);
            // Changes the choice of heroes by pressing the last one shown, so that ButtonConfirm
            // has a new team to send.
            game.Press(Window<FightIdleBattleWnd>.Instance!.HeroItem.ShownCells().Last());
        }, static game => game.Click("ButtonConfirm")),
        new(RequestIdleBattleFinishCmd, static game =>
        {
            EnterCamp(game, IdleBattleTargetConfig.Battle);
            game.Click("ButtonBattle");
            // Press wins the battle directly through GameLevel.Instance, so the fight has to be
            // under way by then.
            game.RunUntil(static () => GamePveIdleBattlerLevel.Instance!.IsFighting, "the battle");
        }, static _ => GameLevel.Instance!.Win()),
        new(RequestIdleBattleRewardCmd, static game => EnterCamp(game, IdleBattleTargetConfig.Gift), static game => game.Click("ButtonReward")),
        new(RequestIdleBattleMagicCmd, static game => EnterCamp(game, IdleBattleTargetConfig.CardChoice), PickCard<FightIdleBattleMagicWnd>),
        new(RequestIdleBattleNextDayCmd, static game =>
        {
            EnterCamp(game, IdleBattleTargetConfig.CardChoice);
            // The card of the day is picked first, and that request is finished with before
            // ButtonNextDay is tested.
            PickCard<FightIdleBattleMagicWnd>(game);
        }, static game => game.Click("ButtonNextDay")),
    ];

    public ModeChangeTests() => Opened.Names = [Opened.IdleBattle];

    public static TheoryData<string> Names => NamesOf(Cases);

    public void Dispose() => Opened.Names = [];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_change_counts_once_and_is_shown(string change) => Check(Cases, change);

    private static void Open<T>(GameRun game) where T : WindowComponent, new()
    {
        Window<T>.OpenAsync();
        // Waits for pending answers as well as for the window, so that no earlier request is still
        // on its way when the trouble is armed.
        game.RunUntil(static () => Window<T>.Exist && !ClientNetworkManager.Instance.IsWaiting, typeof(T).Name);
        game.Run(0.5f);
    }

    /// <summary>Opens the camp of the idle battle on a day that brings a battle, a gift or a choice of cards.</summary>
    private static void EnterCamp(GameRun game, int kind)
    {
        // Takes the first row of the wanted kind; a kind without a row makes the preparation fail.
        var target = IdleBattleTargetConfigTable.Instance.GetAll().Find(target => target.Kind == kind)!;
        // Replaces the whole record by a single first day with the player's current hero. A gift
        // day starts as Received, the state in which ButtonReward can be tested, while battles and
        // card choices start as Init.
        GameRun.Account.IdleBattle = new IdleBattleData
        {
            HeroIds = [GameRun.ServerPlayer.UserAttributes.HeroId],
            Days =
            [
                new IdleBattleDayRecord
                {
                    Day = 1,
                    TargetGroup = target.GroupId,
                    TargetIndex = target.TargetIndex,
                    State = kind == IdleBattleTargetConfig.Gift ? ActivityState.Received : ActivityState.Init,
                },
            ],
        };
        // Loaded only after the record is set, since the client takes the days from the server on
        // entering.
        LoadingHelper.LoadLevel(StageIds.IdleBattle);
        // A finished loading screen is not enough: the client must also have at least one day.
        game.RunUntil(static () => ActivityDataManager.Instance.IdleBattle.Days.Count > 0 && !LoadingHelper.IsLoading, "the camp", 40);
    }

    private static void PickCard<T>(GameRun game) where T : CardChoiceWnd, new()
    {
        // Gives the window time to show the next cards, as several picks may follow each other.
        // Serves the tower and the idle battle alike, whose windows both derive from
        // CardChoiceWnd.
        game.Run(0.5f);
        game.Press(Window<T>.Instance!.MagicItems[0]);
    }
}
