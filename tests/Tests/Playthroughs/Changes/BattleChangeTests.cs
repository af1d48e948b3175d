/*
 * Wins one battle or mini-game for each kind of finishing request and lets the inherited Check
 * judge the change. The table pairs a request code with a stage that leads to it, and Report turns
 * each pair into a case with a preparation and an action.
 */
using Client;
using Data;
using Xunit;
using static Data.EOpCode;

namespace Tests;

/// <summary>The reports of battles and mini-games.</summary>
public sealed class BattleChangeTests : ChangeTests, IDisposable
{
    private static readonly ChangeCase[] Cases =
    [
        Report(RequestFinishPveLevelCmd, StageIds.SecondStage),
        Report(RequestFinishPveTowerLevelCmd, StageIds.FirstFloor),
        Report(RequestFinishPveWorldBossLevelCmd, StageIds.FirstWorldBoss),
        Report(RequestFinishPveGuardLevelCmd, StageIds.Guard),
        Report(RequestFinishPveBossLevelCmd, StageIds.BossRush),
        Report(RequestFinishSpringFestivalLevelCmd, StageIds.SoloBoss),
        Report(RequestFinishTeamLevelCmd, StageIds.Brawl),
        Report(RequestFinishTeamPeakArenaLevelCmd, StageIds.PeakArena),
        Report(RequestFinishChristmasChallengeLevelCmd, StageIds.Bounty),
        Report(RequestFinishChristmasEndlessLevelCmd, StageIds.CrystalRush),
        Report(RequestFinishNewYearLevelCmd, StageIds.FireworkLines),
        Report(RequestFinishAnniversaryLevelCmd, StageIds.CakeTower),
        Report(RequestFinishSpringDayLevelCmd, StageIds.BlossomBounce),
        Report(RequestFinishValentinesDayLevelCmd, StageIds.Runner),
    ];

    /// <summary>
    /// Opened.Names is static and outlives the test, so Dispose empties it again.
    /// </summary>
    public BattleChangeTests() => Opened.Names = Opened.Choices;

    /// <summary>
    /// The theory receives names only; Check gets the table as well and finds the case by its name.
    /// </summary>
    public static TheoryData<string> Names => NamesOf(Cases);

    public void Dispose() => Opened.Names = [];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_change_counts_once_and_is_shown(string change) => Check(Cases, change);

    /// <summary>The player wins as soon as the battle has begun.</summary>
    private static ChangeCase Report(EOpCode code, int stage) => new(code, game =>
    {
        // Entered before the start, under the activity of the stage's mode, or under None if it
        // has no such activity.
        GameRun.Account.PaidAttempts[BattleMode.Of(stage)?.AttemptActivity ?? ActivityType.None] = stage;
        BattleEntry.Start(stage);
        // Preparation stops in the running battle, where mini-games also get 100 points; the win
        // is left to the action.
        game.RunUntil(static () => GameLevel.Instance is { State: ELevelState.Gameing }, "the battle", 60);
        (GameLevel.Instance as MiniGameLevel)?.AddScore(100);
    }, static _ => GameLevel.Instance!.Win());
}
