namespace Client;

/// <summary>A row that creates its visible cell only when the player first scrolls to it. Until then it just remembers what to show.</summary>
/// <typeparam name="T">Class of the cell. Its layout has the same name.</typeparam>
public abstract class LazyItem<T> : LazyRow where T : UIView
{
    /// <summary>The visible cell; null until the row has been in view.</summary>
    public T? SubItem { get; private set; }

    protected abstract void Show(T cell);

    /// <summary>Updates the cell, if there is one. Call this after every change of the row's data.</summary>
    protected void Refresh()
    {
        if (SubItem is not null) Show(SubItem);
    }

    protected sealed override void WhenSeen()
    {
        SubItem = ContentStore.Instantiate(typeof(T).Name, Transform)!.Get<T>()!;
        Show(SubItem);
    }

    /// <summary>Gives the cell back. The content store would otherwise keep it in memory until the next level is loaded.</summary>
    protected override void WhenDestroyed()
    {
        if (SubItem is not null) ContentStore.ReleaseInstance(SubItem.Object);
    }
}
