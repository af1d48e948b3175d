namespace Client;

/// <summary>
/// A row of a long list. It only remembers what it is told until it first comes into view. Lists raise the scroll's event once they are filled.
/// </summary>
public abstract class LazyRow : UIView
{
    private UIScroll? scroll;

    protected bool IsSeen { get; private set; }

    /// <summary>Once: the row is to show now what it was told.</summary>
    protected abstract void WhenSeen();

    protected override void WhenEnabled()
    {
        scroll = Object.GetInParents<UIScroll>();
        scroll?.ValueChanged += OnValueChanged;
    }

    protected override void WhenDisabled() => scroll?.ValueChanged -= OnValueChanged;

    private void OnValueChanged(Vector2 position)
    {
        if (IsSeen || !IsInView(scroll!.Viewport)) return;
        IsSeen = true;
        WhenSeen();
    }

    private bool IsInView(UIElement viewport)
    {
        Rect frame = viewport.Rect, own = UIHelper.GetLocalRect((UIElement)Transform, viewport);
        return own.Left < frame.Right && own.Right > frame.Left && own.Bottom < frame.Top && own.Top > frame.Bottom;
    }
}
