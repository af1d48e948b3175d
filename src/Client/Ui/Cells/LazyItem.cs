namespace Client;

/// <summary>A row that shows what it was told in a cell of its own, which is made when the row is first seen, and stays.</summary>
/// <typeparam name="T">The cell, whose layout has its name.</typeparam>
public abstract class LazyItem<T> : LazyRow where T : UIView
{
    /// <summary>None before the row was seen.</summary>
    public T? SubItem { get; private set; }

    protected abstract void Show(T cell);

    /// <summary>The row was told something else.</summary>
    protected void Refresh()
    {
        if (SubItem is not null) Show(SubItem);
    }

    protected sealed override void WhenSeen()
    {
        SubItem = ContentStore.Instantiate(typeof(T).Name, Transform)!.Get<T>()!;
        Show(SubItem);
    }
}
