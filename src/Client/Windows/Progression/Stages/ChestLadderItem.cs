namespace Client;

/// <summary>One of the chests that follow each other, each for more than the last one.</summary>
public abstract class ChestLadderItem : UIView
{
    /// <summary>Of all chests but the one that the window is about.</summary>
    private const float Small = 0.5f;

    public UIText TextName = null!, TextDesc = null!;
    public UIElement Root = null!, ImageFinished = null!, ImageReceived = null!;

    public abstract AchievementState State { get; }

    public abstract List<GoodsEntry> Rewards { get; }

    /// <summary>What it asks for.</summary>
    public abstract string Description { get; }

    public bool IsCurrent
    {
        set => Root.LocalScale = new Vector3(value ? 1 : Small);
    }

    protected void ShowState()
    {
        ImageFinished.SetActive(State == AchievementState.Finished);
        ImageReceived.SetActive(State == AchievementState.Received);
    }
}
