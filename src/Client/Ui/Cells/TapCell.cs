namespace Client;

/// <summary>Base class of cells that are buttons as a whole.</summary>
public abstract class TapCell : UIView
{
    public UIEvent PointerClick = new();

    protected override void WhenClicked(PointerEvent press) => PointerClick.Raise(Object);
}
