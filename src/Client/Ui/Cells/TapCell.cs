namespace Client;

/// <summary>A cell that is tapped as a whole.</summary>
public abstract class TapCell : UIView
{
    public UIEvent PointerClick = new();

    protected override void WhenClicked(PointerEvent press) => PointerClick.Raise(Object);
}
