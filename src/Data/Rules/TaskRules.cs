/*
 * Turns finished tasks, achievements and stars into claimed ones, and points into opened chests. A
 * claim moves an entry from Finished to Received and, except for stars, adds its points to the
 * list that owns it. Chests compare those points with a threshold but don't spend them, so what
 * has been opened is recorded apart: as bits for task chests, as ids for achievements. The Do
 * methods run the matching check first and pass on its refusal; goods go to the player through
 * ResourceRules. Batches stop at the first refusal and keep what was done before it.
 */
using Core;

namespace Data;

/// <summary>Rules for claiming finished tasks and achievements, and for opening the chests of their points and of stars.</summary>
public static class TaskRules
{
    /// <summary>
    /// Null stands for a task that is not in the player's list, which is a bad request; a task that
    /// is there but in neither of the two named states is locked.
    /// </summary>
    public static string CheckClaim(DailyTaskState? task) => task switch
    {
        null => Refusal.BadRequest,
        DailyTaskState.Finished => Refusal.None,
        DailyTaskState.Received => Refusal.Claimed,
        _ => Refusal.Locked,
    };

    /// <summary>The same for achievements and stars, whose states have the same values.</summary>
    private static string CheckClaim(AchievementState state) => CheckClaim((DailyTaskState)state);

    /// <summary>Claims tasks of a day or a week, which give only points.</summary>
    public static string DoClaim(TaskListData list, IEnumerable<TaskConfig?> rows)
    {
        foreach (var row in rows)
        {
            // A null row matches no task, because its id compares as null, so the check below
            // refuses it before the row is read.
            var task = list.Tasks.Find(task => task.Id == row?.Id);
            if (CheckClaim(task?.State) is not Refusal.None and var refusal) return refusal;
            task!.State = DailyTaskState.Received;
            list.Points += row!.Points;
        }
        return Refusal.None;
    }

    /// <summary>Claims tasks of the player's first days, which give points and rewards.</summary>
    public static string DoClaim(PlayerData player, SevenTaskData data, int day, IEnumerable<int> tasks)
    {
        if (day > data.DayCount) return Refusal.Locked;
        foreach (var index in tasks)
        {
            var task = data.Tasks.Find(task => task.Day == day && task.Index == index);
            if (CheckClaim(task?.State) is not Refusal.None and var refusal) return refusal;
            // Looked up before anything changes, so a task without a row stays unclaimed.
            if (SevenTaskConfigTable.Instance.Get(day, index) is not { } row) return Refusal.BadRequest;
            task!.State = DailyTaskState.Received;
            data.Points += row.Points;
            ResourceRules.ApplyRewards(player, row.Rewards);
        }
        return Refusal.None;
    }

    /// <summary>Why an achievement cannot be claimed, or <see cref="Refusal.None"/>. The one before it has to be claimed first.</summary>
    public static string CheckClaim(AchievementData data, int achievement)
    {
        if (AchievementConfigTable.Instance.Get(achievement) is not { } row) return Refusal.BadRequest;
        // A PreId of 0 or less means that nothing has to come first. An achievement without an
        // entry counts as Init and is therefore locked, not a bad request.
        return row.PreId > 0 && StateOf(row.PreId) != AchievementState.Received ? Refusal.Locked : CheckClaim(StateOf(achievement));

        AchievementState StateOf(int id) => data.Achievements.Find(task => task.Id == id)?.State ?? AchievementState.Init;
    }

    public static string DoClaim(AchievementData data, int achievement)
    {
        if (CheckClaim(data, achievement) is not Refusal.None and var refusal) return refusal;
        // The entry exists here, since a missing one would have been refused as Init.
        data.Achievements.Find(task => task.Id == achievement)!.State = AchievementState.Received;
        data.Points += AchievementConfigTable.Instance.Get(achievement)!.Points;
        return Refusal.None;
    }

    public static string CheckOpen(TaskChestConfig? chest, int points, int opened)
    {
        if (chest is null) return Refusal.BadRequest;
        // Points are tested first: with 40 points, a chest that needs 50 is locked whatever its
        // bit says. With 60 points, chests for 20 and 50 can both be opened.
        return points < chest.PointsNeeded ? Refusal.Locked : RandomUtil.HasBit(opened, chest.Id) ? Refusal.Claimed : Refusal.None;
    }

    public static string DoOpen(PlayerData player, TaskListData list, IEnumerable<TaskChestConfig?> chests, out List<Reward> rewards)
    {
        var opened = list.ChestFlags;
        var refusal = DoOpen(player, chests, list.Points, ref opened, out rewards);
        // Written back even after a refusal, because chests earlier in the batch have already
        // given their rewards and must not open again.
        list.ChestFlags = opened;
        return refusal;
    }

    public static string DoOpen(PlayerData player, SevenTaskData data, IEnumerable<TaskChestConfig?> chests, out List<Reward> rewards)
    {
        var opened = data.ChestFlags;
        var refusal = DoOpen(player, chests, data.Points, ref opened, out rewards);
        data.ChestFlags = opened;
        return refusal;
    }

    /// <summary>The next chest for achievements, which open one after the other; null when all are open.</summary>
    public static AchievementChestConfig? NextChest(AchievementData data) =>
        AchievementChestConfigTable.Instance.GetAll().Find(chest => !data.ClaimedChests.Contains(chest.Id));

    public static string CheckOpen(AchievementData data) =>
        NextChest(data) is not { } next ? Refusal.Claimed : data.Points < next.PointsNeeded ? Refusal.Locked : Refusal.None;

    public static string DoOpen(PlayerData player, AchievementData data)
    {
        if (CheckOpen(data) is not Refusal.None and var refusal) return refusal;
        // Has to be read before the id is added below, which makes the following chest in the
        // table the next one.
        var next = NextChest(data)!;
        data.ClaimedChests.Add(next.Id);
        ResourceRules.ApplyRewards(player, next.Rewards);
        return Refusal.None;
    }

    /// <summary>The chests of stars that the player has won and not opened yet. Most stars have no chest.</summary>
    public static IEnumerable<ChapterChestConfig> StarsToOpen(PlayerData player) => player.PveRecords.ChapterChests
        .Where(chest => chest.State == AchievementState.Finished)
        .Select(chest => ChapterChestConfigTable.Instance.Get(chest.StageId, chest.ChestIndex))
        .OfType<ChapterChestConfig>().Where(row => row.Rewards.Count > 0);

    /// <summary>Opens the chest of a star.</summary>
    public static string DoOpenStar(PlayerData player, int stage, int star)
    {
        if (ChapterChestConfigTable.Instance.Get(stage, star) is not { } row) return Refusal.BadRequest;
        var chest = player.PveRecords.ChapterChests.Find(chest => chest.StageId == stage && chest.ChestIndex == star);
        if (CheckClaim(chest?.State ?? AchievementState.Init) is not Refusal.None and var refusal) return refusal;
        chest!.State = AchievementState.Received;
        ResourceRules.ApplyRewards(player, row.Rewards);
        return Refusal.None;
    }

    private static string DoOpen(PlayerData player, IEnumerable<TaskChestConfig?> chests, int points, ref int opened, out List<Reward> rewards)
    {
        // Filled as chests open, so after a refusal it still holds what the earlier ones gave.
        rewards = [];
        foreach (var chest in chests)
        {
            if (CheckOpen(chest, points, opened) is not Refusal.None and var refusal) return refusal;
            // Set inside the loop, so a chest that is listed twice is refused as claimed the
            // second time.
            opened = RandomUtil.SetBit(opened, chest!.Id);
            // Collects what ApplyRewards returns, not the chest's own list, since a hero that the
            // player has may have become fragments.
            rewards.AddRange(ResourceRules.ApplyRewards(player, chest.Rewards));
        }
        return Refusal.None;
    }
}
