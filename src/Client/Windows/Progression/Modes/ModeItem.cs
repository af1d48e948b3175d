namespace Client;

/// <summary>A way to play, on the page of all of them.</summary>
public sealed class ModeItem : UIView
{
    public UIElement RootLock = null!;
    public UIText TextLockLv = null!;

    public UIEvent PointerClick = new();

    public bool Locked
    {
        set => RootLock.SetActive(value);
    }

    protected override void WhenClicked(PointerEvent press) => PointerClick.Raise(Object);
}
