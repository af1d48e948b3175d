namespace Client;

/// <summary>A level of the pass or of the level investment, with its reward on each lane.</summary>
public sealed class TrackLevelItem : UIView
{
    public UIText TextLevel = null!;
    public UIElement Line = null!, Now = null!;
    public UILevelInvestItem[] Lanes = null!;

    /// <summary>Raised when a reward is tapped. <see cref="Pressed"/> says which one.</summary>
    public UIEvent PointerClick = new();

    private bool isReached;

    [NotCopied] public UILevelInvestItem Pressed { get; private set; } = null!;

    /// <param name="level">Level of the pass or of the player.</param>
    /// <param name="isReached">Whether the player has reached this level.</param>
    /// <param name="isCurrent">Whether this is the highest level that the player has reached.</param>
    public void Bind(int level, bool isReached, bool isCurrent)
    {
        this.isReached = isReached;
        TextLevel.Text = $"{level}";
        TextLevel.Tone = isReached ? "gold" : "steel";
        Line.Tone = isReached ? "gold" : "night";
        Now.SetActive(isCurrent);
    }

    /// <summary>Scrolls to the first level with something to claim or, if there is none, to the first that is not reached yet.</summary>
    /// <param name="track">Scroll with the list of all levels, whose template this cell is.</param>
    public void ScrollToNext(UIScroll track)
    {
        var levels = this.ShownCells().ToList();
        var next = levels.Find(level => Array.Exists(level.Lanes, lane => lane is { IsReady: true, IsBought: true })) ?? levels.Find(level => !level.isReached);
        if (next is not null) UIHelper.ScrollToRow(track, next);
    }

    private void OnClickLane(UILevelInvestItem lane)
    {
        Pressed = lane;
        PointerClick.Raise(Object);
    }
}
