namespace Client;

/// <summary>A chest over the bar that leads to it: shut, ready, or open and empty.</summary>
public sealed class UIDailyChestItem : TapCell
{
    public UIElement ChestClose = null!, ChestReceived = null!, ChestOpen = null!;
    public UIText TextExp = null!;

    /// <summary>Also the bit that marks it as claimed.</summary>
    [NotCopied] public int Id { get; private set; }

    [NotCopied] public List<GoodsEntry> Rewards { get; private set; } = [];

    public bool IsReady => ChestReceived.Object.Active;

    public bool IsClaimed => ChestOpen.Object.Active;

    /// <param name="id">Its bit.</param>
    /// <param name="rewards">What is in it.</param>
    /// <param name="need">Points or days that it asks for.</param>
    /// <param name="have">How many there are.</param>
    /// <param name="claimed">The bits of the chests that were opened.</param>
    public void Bind(int id, List<GoodsEntry> rewards, int need, int have, int claimed)
    {
        (Id, Rewards) = (id, rewards);
        TextExp.Text = $"{need}";
        var (isReached, isClaimed) = (have >= need, RandomUtil.HasBit(claimed, id));
        ChestClose.SetActive(!isReached && !isClaimed);
        ChestReceived.SetActive(isReached && !isClaimed);
        ChestOpen.SetActive(isClaimed);
    }

    /// <summary>Takes its place on a bar that lies under the middle of its list.</summary>
    public void StandOver(UISlider bar, float value)
    {
        var place = (UIElement)Transform;
        place.At = place.At with { X = bar.Element.Size.X * (value / bar.Max - 0.5f) };
    }

    /// <summary>Shows what will be in it.</summary>
    public void Explain()
    {
        if (Rewards.Count > 0) Window<ItemToolTipWnd>.OpenAsync(tip => tip.BindReward([.. Rewards.Select(goods => new Reward(goods))], Object, 0));
    }
}
