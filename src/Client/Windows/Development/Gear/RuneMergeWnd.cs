namespace Client;

/// <summary>Merges three equal runes into a better one, which can fail.</summary>
public sealed class RuneMergeWnd : ForgeWnd
{
    protected override void FillList() => BagList.ShowByQuality(Bag.GetFreeRunes());

    protected override ForgeRule? RuleOf(ItemConfig? row) =>
        row is { Break: { } rule } ? new ForgeRule(row.Id, DevelopmentRules.RunesPerMerge, rule.ResultItemId) : null;

    protected override void ShowChance(PackageItemData item)
    {
        var rate = item.Config!.Break!.SuccessRate;
        ForgeWork.ShowChance(LanguageManager.Instance.LanguageFormat("forge.chance", UIHelper.FormatPercent(rate)), rate);
    }

    /// <param name="auto">True from the button that merges the whole stack, false from the one that merges once.</param>
    private void OnClickButtonMerge(bool auto)
    {
        if (!CanWork()) return;
        var stack = Chosen!;
        ChangePlayer<ReturnBreakItem>(
            EOpCode.RequestRuneMergeCmd, new RuneMergeRequest(stack.Id, auto),
            (player, outcome) => DevelopmentRules.MergeRunes(player, stack.ConfigId, outcome),
            outcome => ShowWork("snd/merge", outcome.RewardItems, outcome.Result ? "" : "forge.rune.failed"));
    }
}
