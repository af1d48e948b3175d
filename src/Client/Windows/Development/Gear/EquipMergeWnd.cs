namespace Client;

/// <summary>Merges materials into fewer, better ones.</summary>
public sealed class EquipMergeWnd : ForgeWnd
{
    private static readonly int FirstShard = ItemIds.Shard(EItemQuality.WHITE), LastShard = ItemIds.Shard(EItemQuality.PHANTOM);

    protected override void FillList() =>
        BagList.Show([(LanguageManager.Instance.GetValue("forge.materials"), BagList.Plain,
            [.. Bag.Items.Values.Where(item => item.Config?.Id >= FirstShard && item.Config.Id <= LastShard).OrderByDescending(item => item.SortKey)])]);

    protected override ForgeRule? RuleOf(ItemConfig? row) => row is { Merge: { } rule } ? new ForgeRule(row.Id, rule.Count, rule.ItemId) : null;

    /// <param name="auto">True from the button that merges the whole stack, false from the one that merges once.</param>
    private void OnClickButtonMerge(bool auto)
    {
        if (!CanWork()) return;
        var stack = Chosen!;
        var merges = DevelopmentRules.CountMerges(stack, auto);
        if (merges == 0)
        {
            // An automatic merge counts only the chosen stack, CanWork all stacks of the material.
            Tip(ResourceRules.NoItem);
            return;
        }
        var result = new Reward((int)ERewardMainType.Item, stack.Config!.Merge!.ItemId, merges);
        ChangePlayer(
            EOpCode.RequestMergeItemCmd, new MergeItemRequest(stack.Id, auto), player => DevelopmentRules.Merge(player, stack.Id, auto),
            () => ShowWork("snd/merge", [result]));
    }
}
