namespace Client;

/// <summary>The ground behind a window and the figure that it shows. It lies below everything else of its sheet.</summary>
public abstract class BackdropWnd : WindowComponent
{
    public override EWindowOrder OrderLayer => EWindowOrder.Background;

    public override void Init()
    {
        base.Init();
        Transform.SetAsFirstSibling();
    }

    /// <summary>Lays a ground behind a window. One that comes when the window has already closed leaves again.</summary>
    /// <param name="window">Closes it later.</param>
    /// <param name="choose">Shows the place of the window on it.</param>
    public static void Lay<T>(WindowComponent window, Action<T> choose) where T : BackdropWnd => Lay(window, typeof(T).Name, choose);

    /// <summary>The same for one that is known by its name.</summary>
    public static void Lay<T>(WindowComponent window, string name, Action<T> choose) where T : BackdropWnd => NamedWindow.Open(name, ground =>
    {
        if (window.IsDestroyed) NamedWindow.Close(name);
        else choose((T)ground);
    });

    /// <summary>One of its grounds, and none of the others.</summary>
    protected void Show(UIElement chosen)
    {
        foreach (var root in Transform.Children) root.SetActive(root == chosen);
    }
}
