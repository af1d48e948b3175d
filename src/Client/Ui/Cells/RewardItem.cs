namespace Client;

/// <summary>Shows a reward, an offer or a price: an item and its amount.</summary>
public sealed class RewardItem : ItemCell
{
    private Reward? reward;

    /// <summary>Whether a tap opens an explanation of the item.</summary>
    public bool ShowToolTip = true;

    public Reward? Reward
    {
        get => reward;
        set
        {
            reward = value;
            if (value is not null) Show(value);
        }
    }

    /// <summary>Shows an amount as "x5"; nothing for 0.</summary>
    public int Count
    {
        set => TextCount.Text = value < 1 ? "" : "x" + UIHelper.FormatCount(value);
    }

    /// <summary>Shows a price, in red while the player has less than that.</summary>
    public int CountReal
    {
        set
        {
            if (Owned is { } owned) TextCount.Text = RedIfMissing(owned >= value, UIHelper.FormatCount(value));
        }
    }

    /// <summary>Shows how many the player has of the number that he needs: "12/20".</summary>
    public int CountCompared
    {
        set
        {
            if (Owned is { } owned) TextCount.Text = $"{RedIfMissing(owned >= value, UIHelper.FormatCount(owned))}/{UIHelper.FormatCount(value)}";
        }
    }

    public EItemQuality Quality
    {
        set => ShowQuality(value);
    }

    private long? Owned => reward is null ? null : ResourceRules.CountOf(PlayerManager.Instance.PlayerData, reward.MainType, reward.SubType);

    /// <summary>Shows what a reward is, without its amount.</summary>
    public void ShowKind(Reward shown)
    {
        Reward = shown;
        Count = 0;
    }

    /// <summary>Shows a gift. If the player has its hero already, he gets fragments instead and is shown these, unless he has claimed it before.</summary>
    public void ShowGift(GoodsEntry gift, bool isClaimed) =>
        Reward = isClaimed ? new Reward(gift) : ResourceRules.ConvertOwned(PlayerManager.Instance.PlayerData, new Reward(gift));

    /// <summary>Shows an item of the configuration table, without an amount.</summary>
    public void ShowItem(int item) => ShowKind(new Reward((int)ERewardMainType.Item, item, 1));

    /// <summary>Shows a cell for each reward in the list of this cell, which is the template.</summary>
    public void Fill(IEnumerable<Reward> rewards) => this.Fill(rewards, static (cell, item) => cell.Reward = item);

    /// <summary>Shows a cell for each entry of a configuration table.</summary>
    public void Fill(IEnumerable<GoodsEntry> goods) => Fill(goods.Select(static part => new Reward(part)));

    public override void OnReset()
    {
        base.OnReset();
        reward = null;
    }

    protected override void WhenClicked(PointerEvent press)
    {
        if (ShowToolTip && reward is not null) Explain(reward);
        base.WhenClicked(press);
    }

    internal static void Explain(Reward shown)
    {
        if (shown.MainType == (int)ERewardMainType.Item && ItemConfigTable.Instance.Get(shown.SubType) is { MainType: (int)EItemMain.HERO } hero)
            Window<HeroInfoWnd>.OpenAsync(window => window.Bind(hero));
        else Window<ItemTipWnd>.OpenAsync(tip => tip.Bind(shown));
    }

    private static string RedIfMissing(bool isEnough, string text) => isEnough ? text : UIHelper.InRed(text);

    private void Show(Reward shown)
    {
        SpecialQuality = 0;
        if (shown.MainType == (int)ERewardMainType.Reward)
        {
            if (RewardPackConfigTable.Instance.Get(shown.SubType) is { } pack)
            {
                Icon = pack.Icon;
                Quality = (EItemQuality)pack.Quality;
            }
        }
        else if (ResourceRules.ItemOf(shown.MainType, shown.SubType) is { } item)
        {
            (Icon, Quality, SpecialQuality) = (item.Icon, (EItemQuality)item.Quality, item.SpecialQuality);
        }
        if (shown.MainType == (int)ERewardMainType.Money)
        {
            if (shown.SubType == (int)EMoneySubType.Gem) Quality = EItemQuality.PURPLE;
            if (shown.SubType == (int)EMoneySubType.NobilityExp)
            {
                Icon = "queen-crown:gold";
                Quality = EItemQuality.ORANGE;
            }
        }
        Count = shown.Number;
    }
}
