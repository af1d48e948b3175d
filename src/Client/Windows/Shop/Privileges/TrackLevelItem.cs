namespace Client;

/// <summary>A level of a track, and what it gives on each of its lanes.</summary>
public sealed class TrackLevelItem : UIView
{
    public UIText TextLevel = null!;
    public UIElement Line = null!, Now = null!;
    public UILevelInvestItem[] Lanes = null!;

    /// <summary>A reward of it was tapped.</summary>
    public UIEvent PointerClick = new();

    [NotCopied] public UILevelInvestItem Pressed { get; private set; } = null!;

    /// <param name="level">Of the pass, or of the player.</param>
    /// <param name="isReached">Whether its gifts can be claimed.</param>
    /// <param name="isNow">The last one that is reached.</param>
    public void Bind(int level, bool isReached, bool isNow)
    {
        TextLevel.Text = $"{level}";
        TextLevel.Tone = isReached ? "gold" : "steel";
        Line.Tone = isReached ? "gold" : "night";
        Now.SetActive(isNow);
    }

    private void OnClickLane(UILevelInvestItem lane)
    {
        Pressed = lane;
        PointerClick.Raise(Object);
    }
}
