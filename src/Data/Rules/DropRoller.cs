using Engine;

namespace Data;

/// <summary>Rolls what killed monsters drop, and lists for the windows what a stage can drop.</summary>
public static class DropRoller
{
    private static readonly Comparison<Reward> BestFirst = (a, b) => SortKey(b).CompareTo(SortKey(a));

    /// <summary>Everything that the monsters of a stage can drop, with the highest counts added up; null for an unknown stage.</summary>
    public static Dictionary<int, int>? CollectLevelDrops(int stageId)
    {
        if (LevelStageConfigTable.Instance.Get(stageId) is null) return null;
        var drops = new Dictionary<int, int>();
        if (LevelGenConfigTable.Instance.Get(stageId) is not { } monsters) return drops;
        foreach (var entry in monsters.MonsterList) AddFixedDrops(drops, GetDropGroups(stageId, entry.UnitId));
        foreach (var entry in monsters.EliteList) AddFixedDrops(drops, GetDropGroups(stageId, entry.UnitId));
        foreach (var entry in monsters.BossList) AddFixedDrops(drops, GetDropGroups(stageId, entry.UnitId));
        return drops;
    }

    /// <summary>Adds every item of these groups with its highest count.</summary>
    public static void AddFixedDrops(Dictionary<int, int> drops, List<int>? groups)
    {
        foreach (var group in groups ?? [])
        {
            if (RandomDropGroupConfigTable.Instance.GetFirst(group) is not { } row) continue;
            foreach (var item in row.Candidates) Add(drops, item, row.MaxCount);
        }
    }

    /// <summary>Removes experience: what monsters drop of it only raises the hero's level in the battle.</summary>
    public static void LeaveOutExperience(Dictionary<int, int> drops) => drops.Remove(ItemIds.Experience);

    /// <summary>Rolls each group once. Keep the order of the random draws: a battle with the same seed must run the same way.</summary>
    public static void RollDrops(Dictionary<int, int> drops, List<int>? groups, Rand random)
    {
        if (groups is null) return;
        foreach (var group in groups)
        {
            if (RandomDropGroupConfigTable.Instance.GetFirst(group) is not { Candidates: [var first, ..] goods } row) continue;
            if (random.Range(0, 10_000) >= row.Weight) continue; // in battles, the weight is the chance in 10,000
            var count = random.Range(row.MinCount, row.MaxCount + 1);
            if (goods.Count == 1) Add(drops, first, count);
            else for (var i = 0; i < count; i++) Add(drops, random.PickAny(goods), 1);
        }
    }

    /// <summary>Rolls the drops of one killed unit.</summary>
    public static void RollUnitDrops(Dictionary<int, int> drops, int stageId, int unitId, Rand random) =>
        RollDrops(drops, GetDropGroups(stageId, unitId), random);

    public static List<Reward> BuildRewardList(Dictionary<int, int> drops)
    {
        var rewards = new List<Reward>();
        foreach (var (item, count) in drops)
        {
            // Bombs, hearts and the like take effect when the hero picks them up. They are no rewards.
            if (ItemConfigTable.Instance.Get(item) is null or { PickupBuff.Count: > 0 }) continue;
            var (mainType, subType) = ResourceRules.KindOf(item);
            rewards.Add(new Reward(mainType, subType, count));
        }
        return rewards;
    }

    /// <summary>Sorts the list itself, the best reward first.</summary>
    public static List<Reward> SortRewards(List<Reward> rewards)
    {
        rewards.Sort(BestFirst);
        return rewards;
    }

    private static List<int>? GetDropGroups(int stageId, int unitId)
    {
        if (LevelStageConfigTable.Instance.Get(stageId) is not { } stage) return null;
        return UnitConfigTable.Instance.Get(unitId)?.Grade switch
        {
            UnitConfig.Normal => stage.NormalDrops,
            UnitConfig.Elite => stage.EliteDrops,
            UnitConfig.Boss => stage.BossDrops,
            _ => null,
        };
    }

    private static int SortKey(Reward reward)
    {
        // No reward has the type of a rune. If one had, it would be sorted like other items.
        var item = (ERewardMainType)reward.MainType switch
        {
            ERewardMainType.Money or ERewardMainType.Item or (ERewardMainType)EItemMain.RUNE => reward.SubType,
            ERewardMainType.Exp => ItemIds.Experience,
            _ => 0,
        };
        return ItemConfigTable.Instance.Get(item) is { } row ? row.Id + row.Quality * 1_000_000 + row.SubType * 100_000 : 0;
    }

    private static void Add(Dictionary<int, int> drops, int item, int count) => drops[item] = drops.GetValueOrDefault(item) + count;
}
