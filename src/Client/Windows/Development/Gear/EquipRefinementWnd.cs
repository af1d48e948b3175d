/*
 * Lets the player tick affixes of one piece, shows the price and requests new rolls for the ticked
 * ones. Bind must come first, since the price and the request read the piece that it stores. The
 * list of chosen indices links the steps: taps change it, ShowPrice offers the button only while
 * it has entries, and the request and Reveal share a copy of it. The choice is kept after a roll.
 */
namespace Client;

/// <summary>Replaces chosen affixes of a piece of equipment by newly rolled ones. The price rises each time, however many are chosen.</summary>
public sealed class EquipRefinementWnd : WindowComponent
{
    private const float RevealPause = 0.35f;

    public PackageItem PackageItem = null!;
    public UIText TextName = null!, TextCount = null!, TextInfo = null!;
    public UIButton ButtonRefinement = null!;
    public UIQualityItem UIQualityItemAffixAttrib = null!;
    public PriceItem RewardItemStrengthen = null!;

    /// <summary>
    /// Affix indices in the order of the taps. Unticking an affix and ticking it again moves it to
    /// the end.
    /// </summary>
    private readonly List<int> chosen = [];
    private PackageItemData item = null!;

    /// <summary>
    /// Looked up by the number of refinements so far; null once the table has no price for that
    /// number, which ends refining.
    /// </summary>
    private List<GoodsEntry>? Cost => TimeCostConfigTable.Instance.Get(item.EquipExt.RefineCount)?.RefineCost;

    public void Bind(PackageItemData piece)
    {
        item = piece;
        PackageItem.Bind(piece);
        TextName.Text = EquipSheet.NameOf(piece);
        chosen.Clear();
        UIQualityItemAffixAttrib.Fill(AffixLine.AllOf(piece), static (row, affix) =>
        {
            row.Show(affix);
            row.IsChecked = false;
        });
        ShowPrice();
    }

    private void ShowPrice()
    {
        var texts = LanguageManager.Instance;
        TextCount.Text = texts.LanguageFormat("refine.count", item.EquipExt.RefineCount);
        TextInfo.Text = texts.GetValue(Cost is null ? "refine.over" : "refine.choose");
        // Null if nothing is ticked or no price is left; in both cases the info text takes the
        // place of the button.
        var price = chosen.Count > 0 ? Cost : null;
        RewardItemStrengthen.Show(price ?? []);
        ButtonRefinement.SetActive(price is not null);
        TextInfo.SetActive(price is null);
    }

    private void OnClickButtonAffix(UIQualityItem row)
    {
        // Remove tells whether the row was ticked: with [0, 2], a tap on 2 leaves [0], while a tap
        // on 1 finds nothing to remove and gives [0, 2, 1].
        var isChosen = !chosen.Remove(row.Index);
        if (isChosen) chosen.Add(row.Index);
        row.IsChecked = isChosen;
        ShowPrice();
    }

    private void OnClickButtonRefinement()
    {
        if (chosen.Count == 0 || Cost is not { } price || !UIHelper.CanPay(price)) return;
        // A copy, because the callback runs later and must reveal the affixes that were requested,
        // even if the ticks have changed.
        List<int> indices = [.. chosen];
        ChangePlayer<ReturnRefinementItem>(
            EOpCode.RequestRefinementItemCmd, new RefinementItemRequest(item.Id, indices),
            (player, drawn) => DevelopmentRules.ReplaceAffixes(player, item.Id, drawn.Result),
            _ =>
            {
                if (IsDestroyed) return;
                ShowPrice();
                Reveal(indices);
            });
    }

    /// <summary>Shows the new affixes in the order in which they were chosen. Touches are blocked, or a second tap would replace them unread.</summary>
    private void Reveal(List<int> indices)
    {
        // Three affixes block touches for 1.05 seconds, and the last one appears after 0.7.
        UIHelper.BlockTouches(indices.Count * RevealPause);
        var rows = UIQualityItemAffixAttrib.ShownCells().Where(row => indices.Contains(row.Index)).OrderBy(row => indices.IndexOf(row.Index));
        foreach (var (order, row) in rows.Index())
        {
            Tweens.Call(order * RevealPause, () =>
            {
                if (AffixLine.Of(item, row.Index) is not { } affix) return;
                row.Show(affix);
                row.Cheer();
                AudioPoolManager.Instance.PlaySound("snd/refine");
            }).On(TweenClock.Unscaled).Id(this);
        }
    }

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(window => window.BindRule("refine.rules"));
}
