namespace Client;

/// <summary>A price on a button: red as long as the player has less.</summary>
public sealed class CostItem : UIView
{
    public UIImage ImageIcon = null!;
    public UIText TextCount = null!;

    /// <param name="cost">None for what is free.</param>
    public void Bind(GoodsEntry? cost)
    {
        this.SetActive(cost is not null);
        if (cost is null) return;
        ImageIcon.Load(ResourceRules.ItemOf(cost.MainType, cost.SubType)?.Icon ?? "");
        var isEnough = ResourceRules.CheckAfford(PlayerManager.Instance.PlayerData, [cost]) == "";
        ((UIElement)TextCount.Transform).Style = isEnough ? "label" : "label dear";
        TextCount.Text = UIHelper.FormatShortNumber(cost.Number);
    }
}
