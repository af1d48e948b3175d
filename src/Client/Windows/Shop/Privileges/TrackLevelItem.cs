namespace Client;

/// <summary>A level of a track, and what it gives on each of its lanes.</summary>
public sealed class TrackLevelItem : UIView
{
    public UIText TextLevel = null!;
    public UIElement Line = null!, Now = null!;
    public UILevelInvestItem[] Lanes = null!;

    /// <summary>A reward of it was tapped.</summary>
    public UIEvent PointerClick = new();

    private bool isReached;

    [NotCopied] public UILevelInvestItem Pressed { get; private set; } = null!;

    /// <param name="level">Of the pass, or of the player.</param>
    /// <param name="isReached">Whether its gifts can be claimed.</param>
    /// <param name="isNow">The last one that is reached.</param>
    public void Bind(int level, bool isReached, bool isNow)
    {
        this.isReached = isReached;
        TextLevel.Text = $"{level}";
        TextLevel.Tone = isReached ? "gold" : "steel";
        Line.Tone = isReached ? "gold" : "night";
        Now.SetActive(isNow);
    }

    /// <summary>Shows the first level with something to claim, else the first that is still to be reached.</summary>
    /// <param name="track">The list of all levels; this is its template.</param>
    public void ScrollToNext(UIScroll track)
    {
        var levels = Transform.Parent!.Children.Where(child => child.Object.Active).Select(child => child.Get<TrackLevelItem>()!).ToList();
        var next = levels.Find(level => Array.Exists(level.Lanes, lane => lane is { IsReady: true, IsBought: true })) ?? levels.Find(level => !level.isReached);
        if (next is not null) UIHelper.ScrollToRow(track, next);
    }

    private void OnClickLane(UILevelInvestItem lane)
    {
        Pressed = lane;
        PointerClick.Raise(Object);
    }
}
