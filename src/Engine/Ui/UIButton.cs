namespace Engine;

/// <summary>A button. It shrinks a little while it is pressed.</summary>
public sealed class UIButton : UIControl
{
    private const float PressedScale = 0.95f;

    /// <summary>Seconds in which a pressed button shrinks.</summary>
    private const float ShrinkTime = 0.07f;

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
        var targetScale = isHeld ? PressedScale : 1;
        if (Element.PressScale == targetScale) return;
        var step = (1 - PressedScale) * Clock.UnscaledDelta / ShrinkTime;
        Element.PressScale = targetScale < Element.PressScale
            ? MathF.Max(targetScale, Element.PressScale - step)
            : MathF.Min(targetScale, Element.PressScale + step);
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
        Element.PressScale = 1;
    }
}
