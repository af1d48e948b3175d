namespace Client;

/// <summary>
/// A row of a long list. It only remembers what it is told until it first comes into view; then it shows that in a cell of its own,
/// which stays. Lists raise the scroll's event once they are filled.
/// </summary>
/// <typeparam name="T">The cell, whose layout has its name.</typeparam>
public abstract class LazyItem<T> : UIView where T : UIView
{
    private UIScroll? scroll;

    /// <summary>None before the row was seen.</summary>
    public T? SubItem { get; private set; }

    protected abstract void Show(T cell);

    /// <summary>The row was told something else.</summary>
    protected void Refresh()
    {
        if (SubItem is not null) Show(SubItem);
    }

    protected override void WhenEnabled()
    {
        scroll = Object.GetInParents<UIScroll>();
        scroll?.ValueChanged += OnValueChanged;
    }

    protected override void WhenDisabled() => scroll?.ValueChanged -= OnValueChanged;

    private void OnValueChanged(Vector2 position)
    {
        if (SubItem is not null || !IsInView(scroll!.Viewport)) return;
        SubItem = ContentStore.Instantiate(typeof(T).Name, Transform)!.Get<T>()!;
        Show(SubItem);
    }

    private bool IsInView(UIElement viewport)
    {
        Rect frame = viewport.Rect, own = UIHelper.GetLocalRect((UIElement)Transform, viewport);
        return own.Left < frame.Right && own.Right > frame.Left && own.Bottom < frame.Top && own.Top > frame.Bottom;
    }
}
