namespace Engine;

/// <summary>A button. It shrinks a little while it is pressed.</summary>
public sealed class UIButton : UIControl
{
    /// <summary>Scale of a pressed button, and the seconds that it takes to shrink.</summary>
    private const float Shrunk = 0.95f, ShrinkTime = 0.07f;

    private bool isHeld;

    [Copied]
    private UIEvent click = new(), release = new();

    public UIEvent Click => click;

    /// <summary>Raised when a press on the button ends, also without a click.</summary>
    public UIEvent Release => release;

    /// <summary>Does the same as a tap, but without the sound.</summary>
    public void Press()
    {
        if (IsUsable) click.Raise(Object);
    }

    protected internal override void WhenFrame(float delta)
    {
        var wanted = isHeld ? Shrunk : 1;
        if (Element.Shrinking == wanted) return;
        var step = (1 - Shrunk) * Clock.UnscaledDelta / ShrinkTime;
        Element.Shrinking = wanted < Element.Shrinking ? MathF.Max(wanted, Element.Shrinking - step) : MathF.Min(wanted, Element.Shrinking + step);
    }

    protected internal override void WhenPressed(PointerEvent press) => isHeld = IsUsable;

    protected internal override void WhenReleased(PointerEvent press)
    {
        isHeld = false;
        if (IsUsable) release.Raise(Object);
    }

    protected internal override void WhenClicked(PointerEvent press)
    {
        PlaySound(Sound);
        Press();
    }

    protected internal override void WhenDisabled()
    {
        isHeld = false;
        Element.Shrinking = 1;
    }
}
