namespace Client;

/// <summary>Clicks again and again as long as it is held: plus and minus beside an amount.</summary>
public sealed class UILongPress : Component
{
    private bool isDown;
    private float last;

    /// <summary>Seconds from one click to the next.</summary>
    public float Delay = 0.1f;

    public UIEvent PointerClick = new();

    protected override void WhenPressed(PointerEvent press) => (isDown, last) = (true, Clock.Unscaled);

    protected override void WhenReleased(PointerEvent press) => isDown = false;

    protected override void WhenLeft(PointerEvent press) => isDown = false;

    protected override void WhenDisabled() => isDown = false;

    protected override void WhenFrame(float delta)
    {
        if (!isDown || Clock.Unscaled - last <= Delay) return;
        last = Clock.Unscaled;
        PointerClick.Raise(Object);
    }
}
