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
        ForgeWork.ShowChance(LanguageManager.Instance.LanguageFormat("forge.chance", UIHelper.FormatPercent(rate)), rate * 0.001f);
    }

    private void OnClickButtonMerge(bool auto)
    {
        var stack = Chosen!;
        Work(EOpCode.RequestRuneMergeCmd, new RuneMergeRequest(stack.Id, auto), reply =>
        {
            if (reply.Get<ReturnBreakItem>() is not { } outcome) return null;
            if (!reply.IsRepeated) ReloadIfRefused(DevelopmentRules.MergeRunes(Player, stack.ConfigId, outcome));
            return new ForgeOutcome("snd/merge", outcome.RewardItems, outcome.Result || auto ? "" : "forge.rune.failed");
        });
    }
}
