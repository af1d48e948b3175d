namespace Client;

/// <summary>A chest above a bar that shows the progress towards it: closed, ready to be opened, or opened.</summary>
public sealed class UIDailyChestItem : TapCell
{
    /// <summary>The chest when it is still closed, when it can be opened, and when it was opened.</summary>
    public UIElement ChestClose = null!, ChestReceived = null!, ChestOpen = null!;
    public UIText TextExp = null!;

    /// <summary>Id of the chest, and the bit that marks it as claimed.</summary>
    [NotCopied] public int Id { get; private set; }

    [NotCopied] public List<GoodsEntry> Rewards { get; private set; } = [];

    public bool IsReady => ChestReceived.Object.Active;

    public bool IsClaimed => ChestOpen.Object.Active;

    /// <param name="id">Id of the chest, and its bit in <paramref name="claimed"/>.</param>
    /// <param name="rewards">Content of the chest.</param>
    /// <param name="need">Points or days that the chest needs.</param>
    /// <param name="have">Points or days that the player has.</param>
    /// <param name="claimed">Bits of the chests that were opened.</param>
    public void Bind(int id, List<GoodsEntry> rewards, int need, int have, int claimed)
    {
        Id = id;
        Rewards = rewards;
        TextExp.Text = $"{need}";
        var isReached = have >= need;
        var isClaimed = RandomUtil.HasBit(claimed, id);
        ChestClose.SetActive(!isReached && !isClaimed);
        ChestReceived.SetActive(isReached && !isClaimed);
        ChestOpen.SetActive(isClaimed);
    }

    /// <summary>Moves the chest above a value of the bar. The middle of the bar has to lie right below the middle of the chests' list.</summary>
    public void StandOver(UISlider bar, float value)
    {
        var element = (UIElement)Transform;
        element.At = element.At with { X = bar.Element.Size.X * (value / bar.Max - 0.5f) };
    }

    /// <summary>Shows what is in the chest.</summary>
    public void Explain()
    {
        if (Rewards.Count == 0) return;
        Window<ItemToolTipWnd>.OpenAsync(tip => tip.BindReward(Rewards.ConvertAll(goods => new Reward(goods)), Object, ItemToolTipWnd.Above));
    }
}
