/*
 * Checks the tables of things that players upgrade, such as equipment, talents, temple skills and
 * buildings, and the recipes. CheckGrowth first sends five tables through CheckPrices, which
 * compares each level with the next, and then tests single columns. Most of these rules look for
 * dead ends: points that cannot be earned, goods that never show as ready, or steps that lead
 * nowhere.
 */
using Data;

namespace Content;

internal sealed partial class TableChecks
{
    /// <summary>Columns on a hall's page in the temple. A skill stands in the column of the hall level that unlocks it.</summary>
    private const int TempleColumns = 3;

    private void CheckGrowth()
    {
        // Every level but the last needs a price: otherwise windows disagree on what can be upgraded.
        CheckPrices<EquipAttribConfig>(row => row.Id, row => row.Level, row => row.UpgradeCost, first: 1);
        // A price stands in the row of the level before the upgrade. These tables start at level
        // 0, whose row holds the price of level 1.
        CheckPrices<RefineAttribConfig>(row => row.Id, row => row.Level, row => row.UpgradeCost, first: 0);
        CheckPrices<TalentTreeLifeConfig>(row => row.Id, row => row.Level, row => row.UpgradeCost, first: 0);
        CheckPrices<TampleConfig>(row => row.Id, row => row.Level, row => row.UpgradeCost, first: 0);
        CheckPrices<ShopBuildConfig>(row => row.Id, row => row.Level, row => row.UpgradeCost, first: 0);

        RequireEach<PlayerLevelConfig>("Rewards", row => row.Rewards.All(goods => goods.MainType != (int)ERewardMainType.Exp),
            "gives experience, so a level-up would start another");
        RequireEach<TalentTreeLifeConfig>("Level", row => row.Kind != TalentTreeLifeConfig.Added || row.Values.ContainsAnyExcept(0),
            "gives nothing, so its page would be empty");
        // A row that costs points must also belong to a group, because points are added up by
        // group below.
        RequireEach<TampleConfig>("PointCost", row => row.PointCost == 0 || (row.Group > 0 && book.Has<TampleConfig>(row.Id, row.Level + 1)),
            "costs points without a next level");
        RequireEach<TampleConfig>("Prerequisite", row => row.Group == 0 || row.Level > 0 || row.NeededHallLevel is >= 1 and <= TempleColumns,
            "names a level of the hall that has no column on its page");
        foreach (var group in All<TampleConfig>().Where(row => row.Group > 0).GroupBy(row => row.Group))
        {
            var needed = group.Max(row => row.NeededPoints);
            // Rows that ask for the highest number of points cannot help to reach it, so only the
            // others count. If rows ask for 0, 0 and 10 points and cost 5 each, the first two give
            // 10, which is enough; at a cost of 4 each they would give 8, and the check fails. A
            // group that asks for nothing passes with 0 >= 0.
            var reachable = group.Where(row => row.NeededPoints < needed).Sum(row => row.PointCost);
            Require<TampleConfig>(reachable >= needed, $"Group {group.Key} asks for {needed} points, but the skills before give {reachable}");
        }

        // Buildings with 0 as their product make nothing and need no store.
        RequireEach<ShopBuildConfig>("StoreLimit", row => row.ProduceItemId == 0 || row.StoreLimit >= TownRules.MinToCollect,
            "would never show that something can be collected");
        RequireEach<ShopBuildConfig>("UpgradeTime", row => row.UpgradeTime > 0 || !book.Has<ShopBuildConfig>(row.Id, row.Level + 1), "takes no time");
        RequireEach<ShopBuildConfig>("ProduceInterval", row => row.Level > 0 || row.ProduceInterval == 0, "produces before it is built");
        RequireEach<ShopBuildConfig>("UnlockStage", row => IsStageOrNone(row.UnlockStage), "is no stage");
        // An unknown item gives null here, which equals no type, so the rule catches missing items
        // as well as those of another kind.
        RequireEach<ShopGenConfig>("ResultItemId", row => book.Rows<ItemConfig>().GetValueOrDefault(row.ResultItemId)?.MainType == (int)EItemMain.EQUIP,
            "is no equipment");
        // The recipe before must have a smaller id, so recipes can never wait for each other in a
        // circle.
        RequireEach<ShopGenConfig>("Prerequisite", row => row.Prerequisite is []
            || (row.Prerequisite is [var before, > 0] && before < row.Id && book.Has<ShopGenConfig>(before)),
            "is not an earlier recipe and a number");
    }

    /// <summary>
    /// The tables have different row types, so the caller passes functions that read the group, the
    /// level and the price. The parameter first is the level at which each group has to start.
    /// </summary>
    private void CheckPrices<T>(Func<T, int> group, Func<T, int> level, Func<T, List<GoodsEntry>> price, int first)
    {
        foreach (var steps in Groups(group))
        {
            Require<T>(IsInOrder(steps.Select(level), first), $"The levels of {steps.Key} do not run from {first} without a gap");
            // Levels 1, 2 and 3 give the pairs (1, 2) and (2, 3), so the last level is never asked
            // for a price. A group with one row gives no pair. The pairs are neighbours in the
            // table, which is why the order of the levels is tested as well.
            foreach (var (step, next) in steps.Zip(steps.Skip(1)))
            {
                if (price(step) is []) Fault(typeof(T), TableBook.KeyOf(steps.Key, level(step)), "UpgradeCost", "is empty, although there is a next level");
                // Only rows that are attribute blocks can be compared like this; other types pass.
                if (step is AttributeBlock current && next is AttributeBlock following && current.Values.SequenceEqual(following.Values))
                    Fault(typeof(T), TableBook.KeyOf(steps.Key, level(step)), "UpgradeCost", "buys nothing: the next level has the same attributes");
            }
        }
    }
}
