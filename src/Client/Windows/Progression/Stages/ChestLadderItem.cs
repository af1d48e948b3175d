namespace Client;

/// <summary>One of a row of chests, each of which is harder to earn than the one before.</summary>
public abstract class ChestLadderItem : UIView
{
    /// <summary>Scale of all chests except the current one.</summary>
    private const float SmallScale = 0.5f;

    public UIText TextName = null!, TextDesc = null!;
    public UIElement Root = null!, ImageFinished = null!, ImageReceived = null!;

    public abstract AchievementState State { get; }

    public abstract List<GoodsEntry> Rewards { get; }

    /// <summary>What the player has to do for the chest.</summary>
    public abstract string Description { get; }

    /// <summary>Shows the chest in full size if it is the current one.</summary>
    public void ShowSize(bool isCurrent) => Root.LocalScale = new Vector3(isCurrent ? 1 : SmallScale);

    /// <summary>Shows whether the chest can be opened or is open. Derived classes call this after they have set the texts.</summary>
    protected void ShowState()
    {
        ImageFinished.SetActive(State == AchievementState.Finished);
        ImageReceived.SetActive(State == AchievementState.Received);
    }
}
