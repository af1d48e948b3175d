namespace Client;

/// <summary>The text on a sector of the lucky wheel that shows its prize.</summary>
public sealed class WheelPrize : UIView
{
    public UIText TextGems = null!;
}
