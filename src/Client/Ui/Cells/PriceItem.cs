namespace Client;

/// <summary>What something costs, red as long as the player has less. It follows his money by itself.</summary>
public class PriceItem : UIView
{
    public UIText TextPrice = null!;

    protected GoodsEntry? Price { get; private set; }

    /// <summary>Shows all parts of a price side by side, each a copy of the first one, which stays hidden.</summary>
    public virtual void Show(IEnumerable<GoodsEntry> parts) => this.Fill(parts, static (cell, part) => cell.Bind(part));

    public void Bind(GoodsEntry part)
    {
        Price = part;
        TextPrice.Picture = ResourceRules.ItemOf(part.MainType, part.SubType)?.Icon;
        ShowAmount();
    }

    /// <summary>How many of an item the player has.</summary>
    public void ShowOwned(int item) =>
        Bind(new GoodsEntry { MainType = (int)ERewardMainType.Item, SubType = item, Number = PlayerManager.Instance.GetPackage().GetItemCount(item) });

    /// <summary>Money may have gone while nobody saw the price.</summary>
    protected override void WhenEnabled()
    {
        ShowAmount();
        WindowManager.Refreshed += ShowAmount;
    }

    protected override void WhenDisabled() => WindowManager.Refreshed -= ShowAmount;

    protected virtual string Write(GoodsEntry part) => UIHelper.FormatCount(part.Number);

    private void ShowAmount()
    {
        if (Price is null) return;
        TextPrice.Text = Write(Price);
        var isEnough = ResourceRules.CheckAfford(PlayerManager.Instance.PlayerData, Price.MainType, Price.SubType, Price.Number) == "";
        TextPrice.Style = isEnough ? "label" : "label dear";
    }
}
