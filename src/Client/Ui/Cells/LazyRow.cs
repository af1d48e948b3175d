namespace Client;

/// <summary>
/// A row of a long list that is filled when the player first scrolls to it. After filling a list, raise the scroll's event so that rows check this.
/// </summary>
public abstract class LazyRow : UIView
{
    private UIScroll? scroll;

    protected bool IsSeen { get; private set; }

    /// <summary>Called once, when the row first comes into view.</summary>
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
