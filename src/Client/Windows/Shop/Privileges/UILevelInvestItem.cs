namespace Client;

/// <summary>A reward on a lane, which is locked, ready or claimed.</summary>
public sealed class UILevelInvestItem : UIView
{
    public RewardItem RewardItem = null!;
    public UIElement ImageLock = null!, ImageClear = null!, ImageNofify = null!;

    public UIEvent PointerClick = new();

    /// <summary>Id of the reward's row in the table. <see cref="Kind"/> is its lane.</summary>
    public int Id { get; private set; }

    public int Kind { get; private set; }

    public bool IsReady => ImageNofify.Object.Active;

    /// <summary>Whether the player has bought the lane. Otherwise its rewards cannot be claimed.</summary>
    public bool IsBought
    {
        get => ImageNofify.Tone is null;
        set => ImageNofify.Tone = value ? null : "steel";
    }

    public void Bind(int id, int kind, GoodsEntry? reward, bool isReached, bool isClaimed)
    {
        Id = id;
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
