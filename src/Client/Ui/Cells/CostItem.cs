namespace Client;

/// <summary>A price outside of a button. For items it also says how many the player has, and a tap explains what it is.</summary>
public sealed class CostItem : PriceItem
{
    /// <summary>Without a price the frame around it is hidden too.</summary>
    public override void Show(IEnumerable<GoodsEntry> parts)
    {
        var price = parts.ToList();
        base.Show(price);
        Transform.Parent!.Parent.SetActive(price.Count > 0);
    }

    protected override void WhenClicked(PointerEvent press)
    {
        if (Price is not null) RewardItem.Explain(Price.ToReward());
    }

    /// <summary>Writes "owned/needed" for items. For money only the price: how much the player has is shown at the top of the page.</summary>
    protected override string Write(GoodsEntry part) => part.MainType == (int)ERewardMainType.Item
        ? $"{UIHelper.FormatCount(ResourceRules.CountOf(PlayerManager.Instance.PlayerData, part.MainType, part.SubType) ?? 0)}/{base.Write(part)}"
        : base.Write(part);
}
