namespace Client;

/// <summary>Shrinks a scroll to the height of its content, so that short texts make short dialogs. The height in the layout is the maximum.</summary>
public sealed class SnugScroll : Component
{
    private float maxHeight;

    protected override void WhenStarted() => maxHeight = this.Element.SizeDelta.Y;

    protected override void WhenLate(float delta)
    {
        var element = (UIElement)Transform;
        element.SizeDelta = element.SizeDelta with { Y = MathF.Min(maxHeight, Get<UIScroll>()!.Content!.Size.Y) };
    }
}
