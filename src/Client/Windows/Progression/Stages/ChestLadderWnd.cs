namespace Client;

/// <summary>A row of chests, with the content of the current one.</summary>
public abstract class ChestLadderWnd : WindowComponent
{
    public UIScroll ScrollRect = null!;
    public RewardItem RewardItem = null!;
    public UIText StateInit = null!, StateReceived = null!;
    public UIElement Root = null!, StateFinished = null!;

    /// <summary>The chest to which the row was last scrolled.</summary>
    private ChestLadderItem? scrolledTo;

    /// <summary>Chooses and shows the current chest: the first that can be opened, else the first that is still to be earned, else the last.</summary>
    protected T? ShowNext<T>(IReadOnlyList<T> chests) where T : ChestLadderItem
    {
        var current = chests.FirstOrDefault(chest => chest.State == AchievementState.Finished)
            ?? chests.FirstOrDefault(chest => chest.State == AchievementState.Init)
            ?? chests.LastOrDefault();
        Root.SetActive(current is not null);
        if (current is null) return null;
        foreach (var chest in chests) chest.ShowSize(isCurrent: chest == current);
        // Only to a new one: windows are also refreshed while the player looks at other chests.
        if (current != scrolledTo) UIHelper.ScrollToItem(ScrollRect, (UIElement)current.Transform, horizontal: true, vertical: true);
        scrolledTo = current;
        RewardItem.Fill(current.Rewards);
        StateInit.Text = current.Description;
        StateInit.SetActive(current.State == AchievementState.Init);
        StateFinished.SetActive(current.State == AchievementState.Finished);
        StateReceived.SetActive(current.State == AchievementState.Received);
        return current;
    }
}
