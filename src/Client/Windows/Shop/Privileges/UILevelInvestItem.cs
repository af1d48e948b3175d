namespace Client;

/// <summary>A reward on a lane, which is locked, ready or claimed.</summary>
public sealed class UILevelInvestItem : UIView
{
    public RewardItem RewardItem = null!;
    public UIElement ImageLock = null!, ImageClear = null!, ImageNofify = null!;

    public UIEvent PointerClick = new();

    /// <summary>Number of the lane in the table of the rewards.</summary>
    public int Kind { get; private set; }

    public bool IsReady => ImageNofify.Object.Active;

    /// <summary>Whether the player has bought the lane. Otherwise its rewards cannot be claimed, and their badges are grey.</summary>
    [NotCopied]
    public bool IsBought
    {
        get;
        set
        {
            field = value;
            ImageNofify.Tone = value ? null : "steel";
        }
    } = true;

    public void Bind(int kind, GoodsEntry? reward, bool isReached, bool isClaimed)
    {
        Kind = kind;
        this.SetActive(reward is not null);
        if (reward is not null) RewardItem.Reward = new Reward(reward);
        ImageLock.SetActive(reward is not null && !isReached);
        ImageClear.SetActive(reward is not null && isReached && isClaimed);
        ImageNofify.SetActive(reward is not null && isReached && !isClaimed);
        RewardItem.ShowToolTip = !IsReady;
    }

    private void OnClickReward() => PointerClick.Raise(Object);
}
