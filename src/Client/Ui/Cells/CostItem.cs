namespace Client;

/// <summary>A price that stands by itself, in a well: it says how much of it the player has, and a tap explains it.</summary>
public sealed class CostItem : PriceItem
{
    /// <summary>Where nothing more can be paid for, the well is gone too.</summary>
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

    /// <summary>Money stands in the head of the page.</summary>
    protected override string Write(GoodsEntry part) => part.MainType == (int)ERewardMainType.Item
        ? $"{UIHelper.FormatCount(ResourceRules.CountOf(PlayerManager.Instance.PlayerData, part.MainType, part.SubType) ?? 0)}/{base.Write(part)}"
        : base.Write(part);
}
