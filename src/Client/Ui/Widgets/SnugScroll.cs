namespace Client;

/// <summary>Shrinks a scroll to the height of its content, so that short texts make short dialogs. The height in the layout is the maximum.</summary>
public sealed class SnugScroll : Component
{
    private float greatest;

    protected override void WhenStarted() => greatest = this.Element.SizeDelta.Y;

    protected override void WhenLate(float delta)
    {
        var own = (UIElement)Transform;
        own.SizeDelta = own.SizeDelta with { Y = MathF.Min(greatest, Get<UIScroll>()!.Content!.Size.Y) };
    }
}
