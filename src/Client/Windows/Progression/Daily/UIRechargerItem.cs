namespace Client;

/// <summary>A chest for a rank of nobility. The player gets it for watching a video or for money.</summary>
public sealed class UIRechargerItem : UIView
{
    public UIText TextName = null!, TextPrice = null!, StateLocked = null!;
    public UIElement StateAd = null!, StateRecharger = null!, StateReceived = null!;
    public RewardItem RewardItem = null!;

    /// <summary>Raised when the player wants the chest.</summary>
    public UIEvent PointerClick = new();

    [NotCopied] public RechargeConfig? RechargeConfig { get; private set; }

    [NotCopied] public NobilityConfig? NobilityConfig { get; private set; }

    /// <summary>Shows a chest that is sold for money.</summary>
    public void Bind(RechargeConfig row)
    {
        RechargeConfig = row;
        TextPrice.Text = PurchaseManager.Instance.GetPriceText(row.ProductId);
        Show(row.Rewards);
    }

    /// <summary>Shows a chest that is given for watching a video.</summary>
    public void Bind(NobilityConfig row)
    {
        NobilityConfig = row;
        Show(row.LevelRewards);
    }

    /// <param name="level">Rank of nobility that the player needs for the chest.</param>
    /// <param name="isReached">Whether the player has reached that rank.</param>
    /// <param name="isTaken">Whether the player already has the chest, which can be had only once.</param>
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
