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

    /// <summary>Lays a ground behind the window that opens just now and closes it later. Both are seen from the same frame on.</summary>
    /// <param name="choose">Shows the place of the window on it.</param>
    public static void Lay<T>(Action<T> choose) where T : BackdropWnd => Lay(typeof(T).Name, choose);

    /// <summary>The same for one that is known by its name.</summary>
    public static void Lay<T>(string name, Action<T> choose) where T : BackdropWnd => NamedWindow.OpenNow(name, ground => choose((T)ground));

    /// <summary>One of its grounds, and none of the others.</summary>
    protected void Show(UIElement chosen)
    {
        foreach (var root in Transform.Children) root.SetActive(root == chosen);
    }
}
