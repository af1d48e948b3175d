/*
 * Checks the tables of items, drops and chests, as one of the steps that Run calls. Rules for a
 * single row go through RequireEach and rules for a whole group through Require. Both only report
 * to fault, so checking goes on after a mistake. FindOnMap and FindTraded gather their sets once,
 * before the rules that look ids up in them. IsDropGroup and DropsOf link this part with the
 * checks of stages.
 */
using Data;

namespace Content;

internal sealed partial class TableChecks
{
    private void CheckItems()
    {
        RequireEach<ItemConfig>("Merge", row => row.Merge is not { } merge || IsItem(merge.ItemId), "becomes or costs an item that does not exist");
        RequireEach<ItemConfig>("Break", row => row.Break is not { } step || IsItem(step.ResultItemId), "breaks through to an item that does not exist");
        // The list must be empty or have exactly two entries: [7, 2] needs a BuffConfig row for id
        // 7 and level 2, while [7] alone is reported.
        RequireEach<ItemConfig>("PickupBuff", row => row.PickupBuff is [] || (row.PickupBuff is [var buff, var level] && book.Has<BuffConfig>(buff, level)),
            "is not the id and level of a buff");
        RequireEach<ItemConfig>("SocketCount", row => row.SocketCount <= 4, "is more than windows have places for: a rune would vanish there");
        RequireEach<ItemConfig>("AccessTypes", row => row.AccessTypes.All(type => book.Texts.Has($"access.{type}")), "leads nowhere");
        var onMap = FindOnMap();
        RequireEach<ItemConfig>("AccessTypes", row => !row.AccessTypes.Contains(AccessTypes.Stages) || onMap.Contains(row.Id),
            "leads to the map, which never gives it");
        var traded = FindTraded();
        // Only items of the main type MATERIAL with a DropScatter of 0 or less have to turn up in
        // a price, reward, drop or merge.
        RequireEach<ItemConfig>("Id", row => row.MainType != (int)EItemMain.MATERIAL || row.DropScatter > 0 || traded.Contains(row.Id),
            "is given and asked for nowhere");
        RequireEach<FreeItemConfig>("ItemIds", row => IsItem(row.Id) && row.ItemIds.Count > 0 && row.ItemIds.All(IsItem),
            "offers an item that does not exist");
        RequireEach<AvatarConfig>("UnlockItemId", row => row.UnlockItemId == 0 || IsItem(row.UnlockItemId), "is no item");
        RequireEach<AvatarFrameConfig>("UnlockItemId", row => row.UnlockItemId == 0 || IsItem(row.UnlockItemId), "is no item");

        // Windows show a title and a saying for every hero.
        foreach (var ending in new[] { ".t", ".says" })
            RequireEach<UnitConfig>("Name", row => row.HeroNumber == 0 || book.Texts.Has(row.Name + ending), $"has no text with the ending '{ending}'");

        // Battles read only the first entry of a drop group, and take its weight as a chance in 10,000.
        RequireEach<RandomDropGroupConfig>("Candidates",
            row => row.Candidates.Count > 0 && row.Candidates.All(goods => ResourceRules.KindOf(goods).MainType != (int)ERewardMainType.Item || IsItem(goods)),
            "has no goods, or an item that does not exist");
        foreach (var group in Groups<RandomDropGroupConfig>(row => row.Id))
        {
            // IsInOrder compares the entries as they stand in the table, so 2, 1 is reported
            // although no number is missing.
            Require<RandomDropGroupConfig>(IsInOrder(group.Select(row => row.EntryIndex), 1), $"The entries of group {group.Key} are not 1, 2, 3 ...");
            var isOfBattle = group.Key is >= Drops.FirstOfBattles or BattleMode.BossHitDrops;
            // Asking for EntryIndex 1 in all rows also limits the group to one row, since a second
            // one would break either this rule or the order above.
            Require<RandomDropGroupConfig>(!isOfBattle
                || group.All(row => row.EntryIndex == 1 && row.MinCount == row.MaxCount && row.Weight <= Drops.Always),
                $"Battles read group {group.Key}, so it needs one entry with one number and a chance of at most {Drops.Always}");
        }
        RequireEach<RewardPackConfig>("DropGroupIds", row => AreRolled(row.DropGroupIds, row.RollCounts),
            "does not have one number of rolls for each existing group");
        RequireEach<RandomDropConfig>("DropGroupIds", row => AreRolled(row.DropGroupIds, row.RollCounts),
            "does not have one number of rolls for each existing group");
        // The rows must count up from 0 in table order. FaultOf depends on row 0, by which it
        // recognises a chest as an existing pack.
        foreach (var chest in Groups<RandomDropConfig>(row => row.Id))
            Require<RandomDropConfig>(chest.Count() == RandomDropConfig.DrawsPerRound && IsInOrder(chest.Select(row => row.Count), first: 0),
                $"Chest {chest.Key} does not have ten rows, one for each last digit of the number of draws");
    }

    /// <summary>Returns the items that stages of the map drop, and those that they can be merged into.</summary>
    private HashSet<int> FindOnMap()
    {
        // A lookup gives an empty sequence for an unknown group, so a stage that names one does
        // not stop the search here. CheckStages reports it.
        var groups = book.Rows<RandomDropGroupConfig>().Values.ToLookup(row => row.Id);
        var onMap = All<LevelStageConfig>().Where(row => row.ChapterId > 0).SelectMany(DropsOf).SelectMany(drop => groups[drop])
            .SelectMany(group => group.Candidates).ToHashSet();
        // The order by id lets chains of merges be followed in one pass: if 10 drops and becomes
        // 11, then 11 is in the set by the time its own merge into 12 is read. This works as long
        // as items merge into higher ids.
        foreach (var item in All<ItemConfig>().OrderBy(item => item.Id))
            if (item.Merge is { } merge && onMap.Contains(item.Id)) onMap.Add(merge.ItemId);
        return onMap;
    }

    /// <summary>Returns the items that are part of any price, reward or drop.</summary>
    private HashSet<int> FindTraded() =>
    [
        .. from table in book.AllRows
           from column in table.Row.GetProperties().Where(IsGoods)
           from row in table.Rows
           from goods in GoodsOf(column.GetValue(row.Value))
           where goods.MainType == (int)ERewardMainType.Item
           select goods.SubType,
        .. All<RandomDropGroupConfig>().SelectMany(row => row.Candidates), .. All<ItemConfig>().Select(row => row.Merge?.ItemId ?? 0),
    ];

    /// <summary>
    /// The two lists are read side by side: groups [3, 5] with rolls [1, 2] fit together, but with
    /// rolls [1] they do not.
    /// </summary>
    private bool AreRolled(List<int> groups, List<int> rolls) => groups.Count > 0 && groups.Count == rolls.Count && groups.All(IsDropGroup);

    /// <summary>
    /// Looks only for entry 1. That is enough because CheckItems demands that the entries of a
    /// group start there.
    /// </summary>
    private bool IsDropGroup(int id) => book.Has<RandomDropGroupConfig>(id, 1);
}
