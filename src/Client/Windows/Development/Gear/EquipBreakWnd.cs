namespace Client;

/// <summary>Lets a piece of equipment break through to the next quality. Each failure raises the chance of the next attempt.</summary>
public sealed class EquipBreakWnd : ForgeWnd
{
    /// <summary>Id of the last piece that the player has agreed to break through although he has refined it. He is not asked again at every attempt.</summary>
    private int agreed;

    protected override float WorkTime => 3;

    protected override void FillList()
    {
        var texts = LanguageManager.Instance;
        var pieces = Bag.GetEquipment().OrderByDescending(piece => piece.SortKey).ToLookup(piece => piece.EquipExt.IsEquipped);
        BagList.Show([
            (texts.GetValue("forge.worn"), BagList.Plain, [.. pieces[true]]),
            (texts.GetValue("forge.spare"), BagList.Plain, [.. pieces[false]])]);
    }

    protected override ForgeRule? RuleOf(ItemConfig? row) =>
        row is { Merge: { } price, Break: { } rule } ? new ForgeRule(price.ItemId, price.Count, rule.ResultItemId) : null;

    protected override int CountFor(PackageItemData item, ForgeRule rule) => Bag.GetItemCount(rule.Material);

    protected override void ShowChance(PackageItemData item)
    {
        var texts = LanguageManager.Instance;
        var cardBonus = DevelopmentRules.GetCardBonus(Player.RechargeRecords);
        var text = texts.LanguageFormat("forge.chance", UIHelper.FormatPercent(item.Config!.Break!.SuccessRate));
        if (cardBonus > 0) text += " " + UIHelper.InGreen($"+{cardBonus}%");
        ForgeWork.ShowChance(text, DevelopmentRules.GetBreakChance(Player, item));
        ForgeWork.ShowLuck(texts.LanguageFormat("forge.luck", UIHelper.FormatPercent(Math.Min(item.EquipExt.Luck, DevelopmentRules.MaxLuck))));
    }

    private void OnClickButtonMerge()
    {
        if (!CanWork()) return;
        var piece = Chosen!;
        if (piece.EquipExt.RefineCount == 0 || piece.Id == agreed) BreakThrough(piece);
        else Confirm("forge.break.question", () =>
        {
            agreed = piece.Id;
            BreakThrough(piece);
        });
    }

    private void BreakThrough(PackageItemData piece)
    {
        // The better piece starts at level 1, so the price of the old levels is given back.
        List<Reward> won = [new Reward((int)ERewardMainType.Item, piece.Config!.Break!.ResultItemId, 1), .. DevelopmentRules.GetPaidLevels(piece)];
        ChangePlayer<ReturnBreakItem>(
            EOpCode.RequestBreakItemCmd, new BreakItemRequest(piece.Id),
            (player, outcome) => DevelopmentRules.BreakThrough(player, piece.Id, outcome.Result),
            outcome =>
            {
                if (outcome.Result) ShowWork("snd/break-success", won);
                else ShowWork("snd/break-failure", [], "forge.break.failed");
            });
    }

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(window => window.BindRule("forge.break.rules"));
}
