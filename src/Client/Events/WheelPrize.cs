namespace Client;

/// <summary>What a sector of the lucky wheel gives, written towards its rim.</summary>
public sealed class WheelPrize : UIView
{
    public UIText TextGems = null!;
}
