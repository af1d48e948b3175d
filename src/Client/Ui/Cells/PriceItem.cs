namespace Client;

/// <summary>Shows a price, in red while the player has less than that. It updates itself when the player's money changes.</summary>
public class PriceItem : UIView
{
    public UIText TextPrice = null!;

    protected GoodsEntry? Price { get; private set; }

    /// <summary>Shows all parts of a price side by side. Each is a copy of this cell, which itself stays hidden.</summary>
    public virtual void Show(IEnumerable<GoodsEntry> parts) => this.Fill(parts, static (cell, part) => cell.Bind(part));

    /// <summary>Shows the total price of everything that the player buys at once.</summary>
    public void ShowTotal(IEnumerable<Reward> costs) => Show(costs.Select(static cost => cost.ToGoods()));

    public void Bind(GoodsEntry part)
    {
        Price = part;
        TextPrice.Picture = ResourceRules.ItemOf(part.MainType, part.SubType)?.Icon;
        ShowAmount();
    }

    /// <summary>Shows how many of an item the player has, instead of a price.</summary>
    public void ShowOwned(int item) =>
        Bind(new GoodsEntry { MainType = (int)ERewardMainType.Item, SubType = item, Number = PlayerManager.Instance.GetPackage().GetItemCount(item) });

    /// <summary>Updates the colour: the player may have spent money while the price was hidden.</summary>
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
        var isEnough = ResourceRules.CheckAfford(PlayerManager.Instance.PlayerData, Price.MainType, Price.SubType, Price.Number) == Refusal.None;
        TextPrice.Style = isEnough ? "label" : "label dear";
    }
}
