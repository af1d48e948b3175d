/*
 * Checks the daily, weekly and seven-day tasks, the achievements and the chapter chests. For the
 * lists, opening the window is the tested move, so only the counters are prepared. For rewards the
 * window is already open and the move is a press on the claim button or a chest. FinishTasks,
 * Finish and Open build on each other: counters first, then the window, then a moment for it to
 * appear.
 */
using Client;
using Data;
using Server;
using Xunit;
using static Data.EOpCode;

namespace Tests;

/// <summary>Tasks, achievements, and the chests for points and stars.</summary>
public sealed class TaskChangeTests : ChangeTests
{
    private static readonly ChangeCase[] Cases =
    [
        new(RequestDailyTaskCmd, FinishTasks, static game => Open<DailyTaskWnd>(game)),
        new(RequestRewardDailyTaskCmd, Finish<DailyTaskWnd>, static game => game.Click("ButtonClaim")),
        new(RequestRewardDailyChestCmd, static game =>
        {
            // Points are set directly on the account, since the chests depend on them and not on
            // particular tasks. This must come before the window opens.
            GameRun.Account.DailyTasks.Points = 100;
            Open<DailyTaskWnd>(game);
        }, static game => game.Press(Window<DailyTaskWnd>.Instance!.UIDailyChestItem.ShownCells().First())),
        new(RequestWeekTaskCmd, FinishTasks, static game => Open<WeekTaskWnd>(game)),
        new(RequestRewardWeekTaskCmd, Finish<WeekTaskWnd>, static game => game.Click("ButtonClaim")),
        new(RequestRewardWeekChestCmd, static game =>
        {
            GameRun.Account.WeekTasks.Points = 100;
            Open<WeekTaskWnd>(game);
        }, static game => game.Press(Window<WeekTaskWnd>.Instance!.UIDailyChestItem.ShownCells().First())),
        new(RequestSevenTaskCmd, FinishTasks, static game => Open<SevenTaskWnd>(game)),
        new(RequestRewardSevenTaskCmd, Finish<SevenTaskWnd>, static game => game.Click("ButtonClaim")),
        new(RequestRewardSevenChestCmd, static game =>
        {
            GameRun.Account.SevenTasks.Points = 1000;
            Open<SevenTaskWnd>(game);
        }, static game => game.Press(Window<SevenTaskWnd>.Instance!.UISevenTaskChestItems[0])),
        new(RequestAchievementCmd, FinishTasks, static game => Open<AchievementWnd>(game)),
        new(RequestRewardAchievementCmd, static game =>
        {
            Finish<AchievementWnd>(game);
            // The claim button belongs to a kind of achievement, so the first kind is opened
            // before the action looks for it.
            game.Press(Window<AchievementWnd>.Instance!.Kinds[0]);
        }, static game => game.Click("ButtonClaim")),
        new(RequestRewardAchievementChestCmd, static game =>
        {
            GameRun.Account.Achievements.Points = 20;
            Open<AchievementWnd>(game);
        }, static game => game.Click("ButtonChest")),
        new(RequestRewardChapterChest, static game =>
        {
            // The row must have rewards, or claiming the chest would give nothing that could be
            // compared.
            var chest = ChapterChestConfigTable.Instance.GetAll().First(static row => row is { Kind: 0, Rewards.Count: > 0 });
            // The chest is entered as finished but not yet claimed, with the stage and index of
            // the chosen row, so no chapter has to be played.
            GameRun.ChangeBoth(player => player.PveRecords.ChapterChests.Add(
                new ChapterChestData { StageId = chest.StageId, ChestIndex = chest.ChestIndex, State = AchievementState.Finished }));
            Open<ChapterChestWnd>(game);
        }, static game => game.Click("ButtonReward")),
    ];

    public static TheoryData<string> Names => NamesOf(Cases);

    [Theory]
    [MemberData(nameof(Names))]
    public void A_change_counts_once_and_is_shown(string change) => Check(Cases, change);

    /// <summary>
    /// Raises two counters far enough to finish tasks without playing: 100 levels and 5000 defeated
    /// monsters. The lists only take this over through the call to Compute at the end, so the
    /// counting has to come first.
    /// </summary>
    private static void FinishTasks(GameRun game)
    {
        GameRun.Account.Count(TaskConditionType.TCT_Total_ChallengeLevel, 100);
        GameRun.Account.Count(TaskConditionType.TCT_Total_KillerMonster, 5000);
        // This updates all lists. It also happens with the badges, which the game requests again after a lost connection.
        RedPoints.Compute(GameRun.Account);
    }

    /// <summary>
    /// Prepares the claim cases. The tasks are finished before the window opens, so that its list
    /// already offers a reward.
    /// </summary>
    private static void Finish<T>(GameRun game) where T : WindowComponent, new()
    {
        FinishTasks(game);
        Open<T>(game);
    }

    private static void Open<T>(GameRun game) where T : WindowComponent, new()
    {
        Window<T>.OpenAsync();
        // OpenAsync returns before the window is ready, and the steps that follow read its
        // Instance.
        game.Run(1);
    }
}
