namespace Client;

/// <summary>A reward on a track: still to be reached, ready, or claimed.</summary>
public sealed class UILevelInvestItem : UIView
{
    public RewardItem RewardItem = null!;
    public UIElement ImageLock = null!, ImageClear = null!, ImageNofify = null!;

    public UIEvent PointerClick = new();

    /// <summary>Its row of the table, and the track that it belongs to.</summary>
    public int Id { get; private set; }

    public int Kind { get; private set; }

    public bool IsReady => ImageNofify.Object.Active;

    /// <summary>Nothing on a lane that is still for sale can be taken.</summary>
    public bool IsBought
    {
        get => ImageNofify.Tone is null;
        set => ImageNofify.Tone = value ? null : "steel";
    }

    public void Bind(int id, int kind, GoodsEntry? reward, bool isReached, bool isClaimed)
    {
        (Id, Kind) = (id, kind);
        this.SetActive(reward is not null);
        if (reward is not null) RewardItem.Reward = new Reward(reward);
        ImageLock.SetActive(reward is not null && !isReached);
        ImageClear.SetActive(reward is not null && isReached && isClaimed);
        ImageNofify.SetActive(reward is not null && isReached && !isClaimed);
        RewardItem.ShowToolTip = !IsReady;
    }

    private void OnClickReward() => PointerClick.Raise(Object);
}
