namespace Client;

/// <summary>What something costs, red as long as the player has less. It follows his money by itself.</summary>
public sealed class PriceItem : UIView
{
    public UIText TextPrice = null!;

    private GoodsEntry? price;

    /// <summary>Shows all parts of a price side by side, each a copy of the first one, which stays hidden.</summary>
    public void Show(IEnumerable<GoodsEntry> parts) => this.Fill(parts, static (cell, part) => cell.Bind(part));

    public void Bind(GoodsEntry part)
    {
        price = part;
        TextPrice.Picture = ResourceRules.ItemOf(part.MainType, part.SubType)?.Icon;
        TextPrice.Text = UIHelper.FormatShortNumber(part.Number);
        ShowWhetherEnough();
    }

    /// <summary>How many of an item the player has.</summary>
    public void ShowOwned(int item) =>
        Bind(new GoodsEntry { MainType = (int)ERewardMainType.Item, SubType = item, Number = PlayerManager.Instance.GetPackage().GetItemCount(item) });

    protected override void WhenEnabled() => WindowManager.Refreshed += ShowWhetherEnough;

    protected override void WhenDisabled() => WindowManager.Refreshed -= ShowWhetherEnough;

    private void ShowWhetherEnough()
    {
        if (price is null) return;
        var isEnough = ResourceRules.CheckAfford(PlayerManager.Instance.PlayerData, price.MainType, price.SubType, price.Number) == "";
        TextPrice.Style = isEnough ? "label" : "label dear";
    }
}
