using Core;

namespace Data;

// Calculations for development windows, the stars of stages and the conditions of the tower.
public static partial class HeroAttributeCalc
{
    /// <summary>Maximum number of levels that are bought at once: of an item, and of a talent.</summary>
    private const int MaxHeroLevels = 200, MaxTalentLevels = 150;

    /// <summary>How many levels of a hero, a pet or a piece of equipment the player can pay for at once, and their whole price.</summary>
    /// <param name="player">The player who pays.</param>
    /// <param name="item">The hero, the pet or the piece.</param>
    /// <param name="costs">What the player pays besides; null for nothing. The price of the levels is added to it.</param>
    public static (int Levels, List<Reward> Costs) CountAffordableHeroLevels(PlayerData player, PackageItemData item, List<Reward>? costs = null) =>
        CountAffordable(player, MaxHeroLevels, step => EquipAttribConfigTable.Instance.Get(item.ConfigId, item.EquipExt.Level + step)?.UpgradeCost, costs ?? []);

    /// <summary>The whole price of upgrading several items, each in turn as far as the player can pay.</summary>
    public static List<Reward> GetPriceOfAll(PlayerData player, IEnumerable<PackageItemData> items)
    {
        var costs = new List<Reward>();
        foreach (var item in items) CountAffordableHeroLevels(player, item, costs);
        return costs;
    }

    /// <summary>The same for a talent, up to the first level that needs a higher player level.</summary>
    public static (int Levels, List<Reward> Costs) CountAffordableTalentLevels(PlayerData player, TalentNodeData talent)
    {
        var open = Enumerable.Range(0, MaxTalentLevels).TakeWhile(step => RowOf(step)?.RequiredPlayerLevel <= player.UserAttributes.Level).Count();
        return CountAffordable(player, open, step => RowOf(step)?.UpgradeCost, costs: []);

        TalentTreeLifeConfig? RowOf(int step) => TalentTreeLifeConfigTable.Instance.Get(talent.ConfigId, talent.Level + step);
    }

    /// <summary>Updates the stars of a stage that depend on this kind of result, and so their chests.</summary>
    /// <param name="player">The player who has fought.</param>
    /// <param name="type">The kind of result.</param>
    /// <param name="stageId">The stage that was played.</param>
    /// <param name="value">Seconds that the hero held out; or 1 for a win and 0 for a loss.</param>
    public static void UpdateChapterChestProgress(PlayerData player, TaskConditionType type, int stageId, int value)
    {
        foreach (var row in ChapterChestConfigTable.Instance.GetGroup(stageId))
        {
            if (row.TaskType != (int)type) continue;
            var chests = player.PveRecords.ChapterChests;
            var chest = chests.Find(chest => chest.StageId == stageId && chest.ChestIndex == row.ChestIndex);
            if (chest is null) chests.Add(chest = new ChapterChestData { StageId = stageId, ChestIndex = row.ChestIndex });
            if (chest.State is AchievementState.Finished or AchievementState.Received) continue;

            var isReached = false;
            if (type is TaskConditionType.TCT_Total_LevelClear)
            {
                chest.Progress += value;
                isReached = chest.Progress > 0;
            }
            else if (type is TaskConditionType.TCT_Total_LevelTime)
            {
                chest.Progress = value;
                isReached = chest.Progress >= row.Target;
            }
            if (isReached) chest.State = AchievementState.Finished;
        }
    }

    /// <summary>Draws different conditions for a floor of the tower, always the same for a seed. Entries stay null when there are too few.</summary>
    public static LevelChallengeConfig?[] PickWeightedMagics(int seed, int count, int pool)
    {
        var generator = RandomUtil.CreateRandom(seed);
        var candidates = LevelChallengeConfigTable.Instance.GetAll().FindAll(row => row.Pool == pool);
        var picked = new LevelChallengeConfig?[count];
        for (var i = 0; i < count; i++)
        {
            if (RandomUtil.Pick(generator, candidates, row => row.Weight) is not { } row) break;
            picked[i] = row;
            candidates.Remove(row);
        }
        return picked;
    }

    private static (int Levels, List<Reward> Costs) CountAffordable(
        PlayerData player, int max, Func<int, List<GoodsEntry>?> priceOf, List<Reward> costs)
    {
        for (var level = 0; level < max; level++)
        {
            if (priceOf(level + 1) is null || priceOf(level) is not { } price) return (level, costs); // there is no higher level
            foreach (var part in price) Spend(costs, part, times: 1);
            // A sum that overflows becomes negative, and CheckAfford refuses negative prices too.
            if (costs.TrueForAll(cost => ResourceRules.CheckAfford(player, cost.MainType, cost.SubType, cost.Number) == Refusal.None)) continue;
            foreach (var part in price) Spend(costs, part, times: -1);
            costs.RemoveAll(cost => cost.Number == 0);
            return (level, costs);
        }
        return (max, costs);
    }

    private static void Spend(List<Reward> costs, GoodsEntry part, int times)
    {
        if (costs.Find(cost => cost.MainType == part.MainType && cost.SubType == part.SubType) is { } same) same.Number += part.Number * times;
        else costs.Add(new Reward(part, times));
    }
}
