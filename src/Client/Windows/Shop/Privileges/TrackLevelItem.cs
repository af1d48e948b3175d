namespace Client;

/// <summary>A level of a track, and what it gives on each of its lanes.</summary>
public sealed class TrackLevelItem : UIView
{
    public UIText TextLevel = null!;
    public UILevelInvestItem[] Lanes = null!;

    /// <summary>A reward of it was tapped.</summary>
    public UIEvent PointerClick = new();

    [NotCopied] public UILevelInvestItem Pressed { get; private set; } = null!;

    public void Bind(int level, bool isReached)
    {
        TextLevel.Text = $"{level}";
        TextLevel.Tone = isReached ? "gold" : "steel";
    }

    private void OnClickLane(UILevelInvestItem lane)
    {
        Pressed = lane;
        PointerClick.Raise(Object);
    }
}
