namespace Server;

/// <summary>
/// Checks the reports of finished battles. Only the client runs the battle, so the server limits its numbers to
/// what is possible. It hardly ever refuses a report, because the player would lose the rewards.
/// </summary>
internal static class BattleReports
{
    public const int MaxKills = 1_000_000, MaxScore = 1_000_000, MaxSeconds = 7200, MaxWaves = 10_000;
    public const long MaxDamage = 1_000_000_000_000_000;

    /// <summary>Returns why a request is refused, or <see cref="Refusal.None"/>. Refuses only what no client of this version sends.</summary>
    public static string Check(int stage, int stamp, params ReadOnlySpan<(int First, int Last)> ranges) =>
        stamp == Protocol.ClientStamp ? CheckStage(stage, ranges) : Refusal.Version;

    /// <summary>The same for requests without a version: the stage has to be in one of the ranges, and to exist.</summary>
    public static string CheckStage(int stage, params ReadOnlySpan<(int First, int Last)> ranges)
    {
        foreach (var (first, last) in ranges)
        {
            if (first <= stage && stage <= last)
                return LevelStageConfigTable.Instance.Get(stage) is null || LevelGenConfigTable.Instance.Get(stage) is null ? Refusal.BadRequest : Refusal.None;
        }
        return Refusal.BadRequest;
    }

    /// <summary>Uses up the attempt that the player has paid for before this battle. False when there is none.</summary>
    public static bool TryUsePaidAttempt(Account account, ActivityType mode, int stage) =>
        account.PaidAttempts.TryGetValue(mode, out var paidFor) && (paidFor == 0 || paidFor == stage) && account.PaidAttempts.Remove(mode);

    public static int Clamp(int value, int max) => Math.Clamp(value, 0, max);

    /// <summary>Returns what the hero has picked up, limited to what the stage can give in these seconds; with 0, in its time limit.</summary>
    public static List<Reward> PickedUp(int stageId, OrderedDictionary<int, int> drops, int seconds = 0) =>
        DropRoller.BuildRewardList(LimitDrops(stageId, drops, seconds));

    /// <summary>Returns what the hero has picked up, and one roll of the stage's final rewards.</summary>
    public static List<Reward> RewardsOf(int stageId, OrderedDictionary<int, int> drops, Rand random)
    {
        var kept = LimitDrops(stageId, drops, seconds: 0);
        DropRoller.RollDrops(kept, LevelStageConfigTable.Instance.Get(stageId)!.WinDrops, random);
        return DropRoller.BuildRewardList(kept);
    }

    /// <summary>Rolls each of the drop groups once.</summary>
    public static List<Reward> Roll(List<int> groups, Rand random)
    {
        var drops = new Dictionary<int, int>();
        DropRoller.RollDrops(drops, groups, random);
        return DropRoller.BuildRewardList(drops);
    }

    public static void CountKills(Account account, int kills, int elites, int bosses)
    {
        account.Count(TaskConditionType.TCT_Total_KillerMonster, Clamp(kills, MaxKills));
        account.Count(TaskConditionType.TCT_Total_KillerElite, Clamp(elites, MaxKills));
        account.Count(TaskConditionType.TCT_Total_KillerBoss, Clamp(bosses, MaxKills));
    }

    private static Dictionary<int, int> LimitDrops(int stageId, OrderedDictionary<int, int> drops, int seconds)
    {
        if (LevelStageConfigTable.Instance.Get(stageId) is not { } stage) return [];
        var limits = LimitsOf(stage, LevelGenConfigTable.Instance.Get(stageId), seconds > 0 ? Clamp(seconds, MaxSeconds) : stage.TimeLimit);
        var kept = new Dictionary<int, int>();
        foreach (var (item, count) in drops)
        {
            if (count > 0 && limits.GetValueOrDefault(item) is > 0 and var max) kept[item] = (int)Math.Min(count, max);
        }
        return kept;
    }

    /// <summary>Returns an upper limit for each item that a battle can give. Real battles stay far below it, but nobody gets a billion of anything.</summary>
    private static Dictionary<int, long> LimitsOf(LevelStageConfig stage, LevelGenConfig? monsters, int seconds)
    {
        var mode = BattleMode.Of(stage.Id);
        var groups = stage.NormalDrops.Concat(stage.EliteDrops).Concat(stage.BossDrops).Concat(mode?.HitDrops ?? []);
        var finalGroups = stage.DropIds.Concat(stage.WinDrops).Concat(stage.LoseDrops).ToList();
        var perKill = new Dictionary<int, long>();
        foreach (var row in groups.Concat(finalGroups).Select(FirstOf).OfType<RandomDropGroupConfig>())
        {
            foreach (var item in row.Candidates) perKill[item] = Math.Max(perKill.GetValueOrDefault(item), row.MaxCount);
        }

        var killReward = monsters is null ? 0 : (long)(monsters.Units.Distinct().Select(HighestReward).Append(0).Max() * Math.Max(monsters.LevelScale, 1));
        foreach (var money in new[] { ItemIds.Gold, ItemIds.Gem }) perKill[money] = perKill.GetValueOrDefault(money) + killReward;
        if (mode is { HeroPrize: > 0 and var prize }) perKill.TryAdd(prize, 1);

        // At most 50 kills a second, with half a minute to spare.
        var limits = perKill.ToDictionary(drop => drop.Key, drop => 50L * (seconds + 30) * drop.Value);
        foreach (var row in finalGroups.Select(FirstOf).OfType<RandomDropGroupConfig>())
        {
            foreach (var item in row.Candidates) limits[item] += row.MaxCount;
        }
        return limits;
    }

    private static RandomDropGroupConfig? FirstOf(int group) => RandomDropGroupConfigTable.Instance.GetFirst(group);

    private static int HighestReward(int unit)
    {
        var highest = 0;
        foreach (var row in UnitLevelTable.Instance.GetGroup(unit)) highest = Math.Max(highest, row.RewardValue);
        return highest;
    }
}
