namespace Client;

/// <summary>Raises clicks repeatedly while its element is held, and a single one when it is tapped. For plus and minus buttons beside an amount.</summary>
public sealed class UILongPress : Component
{
    private bool isDown, hasClicked;
    private float lastClick;

    /// <summary>Seconds between two clicks.</summary>
    public float Delay = 0.1f;

    public UIEvent PointerClick = new();

    protected override void WhenPressed(PointerEvent press)
    {
        isDown = true;
        hasClicked = false;
        lastClick = Clock.Unscaled;
    }

    protected override void WhenReleased(PointerEvent press) => isDown = false;

    protected override void WhenPointerLeft(PointerEvent press) => isDown = false;

    protected override void WhenClicked(PointerEvent press)
    {
        if (!hasClicked) Click();
    }

    protected override void WhenDisabled() => isDown = false;

    protected override void WhenFrame(float delta)
    {
        if (isDown && Clock.Unscaled - lastClick > Delay) Click();
    }

    private void Click()
    {
        hasClicked = true;
        lastClick = Clock.Unscaled;
        UI.PlaySound?.Invoke("tap");
        PointerClick.Raise(Object);
    }
}
