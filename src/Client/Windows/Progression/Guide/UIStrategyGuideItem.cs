namespace Client;

/// <summary>A part of the game: what the player can do there, and a gift once it is unlocked.</summary>
public sealed class UIStrategyGuideItem : UIView
{
    public UIText TextName = null!, TextDesc = null!, StateInit = null!;
    public UIElement StateFinished = null!, StateReceived = null!;
    public RewardItem RewardItem = null!;

    /// <summary>Raised when the player claims the gift.</summary>
    public UIEvent PointerClick = new();

    [NotCopied] public FunctionOpenConfig Config { get; private set; } = null!;

    public void Bind(FunctionOpenConfig row, bool isOpen, bool isClaimed)
    {
        Config = row;
        TextName.Text = LanguageManager.Instance.GetValue(row.Name);
        TextDesc.Text = LanguageManager.Instance.GetValue(row.Desc);
        if (row.Reward is { } gift) RewardItem.Reward = new Reward(gift);
        StateInit.Text = FeatureUnlock.LockedText(row.Id);
        StateInit.SetActive(!isOpen);
        StateFinished.SetActive(isOpen && !isClaimed);
        StateReceived.SetActive(isOpen && isClaimed);
    }

    private void OnClickButtonReward() => PointerClick.Raise(Object);

    private void OnClickButtonGo()
    {
        UIHelper.GoTo(Config.AccessType);
        Window<StrategyGuideWnd>.Close();
    }
}
