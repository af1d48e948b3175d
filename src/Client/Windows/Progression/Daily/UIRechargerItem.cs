namespace Client;

/// <summary>A chest that comes with a level of nobility: for a video, or for money.</summary>
public sealed class UIRechargerItem : UIView
{
    public UIText TextName = null!, TextPrice = null!, StateLocked = null!;
    public UIElement StateAd = null!, StateRecharger = null!, StateReceived = null!;
    public RewardItem RewardItem = null!;

    /// <summary>The player wants it.</summary>
    public UIEvent PointerClick = new();

    [NotCopied] public RechargeConfig? RechargeConfig { get; private set; }

    [NotCopied] public NobilityConfig? NobilityConfig { get; private set; }

    /// <summary>For money.</summary>
    public void Bind(RechargeConfig row)
    {
        RechargeConfig = row;
        TextPrice.Text = PurchaseManager.Instance.GetPriceText(row.ProductId);
        Show(row.Rewards);
    }

    /// <summary>For a video.</summary>
    public void Bind(NobilityConfig row)
    {
        NobilityConfig = row;
        Show(row.LevelRewards);
    }

    /// <param name="level">Of nobility, from which on it can be had.</param>
    /// <param name="isReached">Whether the player stands there.</param>
    /// <param name="isTaken">Nobody gets it twice.</param>
    public void ShowState(int level, bool isReached, bool isTaken)
    {
        var texts = LanguageManager.Instance;
        var rank = texts.GetValue($"noble.{level}");
        TextName.Text = texts.LanguageFormat(RechargeConfig is null ? "noble.free" : "noble.paid", rank);
        StateLocked.SetActive(!isReached);
        StateLocked.Text = texts.LanguageFormat("noble.locked", rank);
        StateReceived.SetActive(isReached && isTaken);
        StateAd.SetActive(isReached && !isTaken && RechargeConfig is null);
        StateRecharger.SetActive(isReached && !isTaken && RechargeConfig is not null);
    }

    private void OnClickButtonTake() => PointerClick.Raise(Object);

    private void Show(List<GoodsEntry> rewards) => RewardItem.Fill(rewards);
}
