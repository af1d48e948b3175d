namespace Client;

/// <summary>Base class of backdrops, which lie behind another window and the model that it shows. A new one is placed behind all others.</summary>
public abstract class BackdropWnd : WindowComponent
{
    public override EWindowOrder OrderLayer => EWindowOrder.Background;

    public override void Init()
    {
        base.Init();
        Transform.SetAsFirstSibling();
    }

    /// <summary>Opens a backdrop in the same frame as the window that calls this. That window also closes it later.</summary>
    /// <param name="choose">Called with the backdrop, to choose its variant.</param>
    public static void OpenBackdrop<T>(Action<T> choose) where T : BackdropWnd => OpenBackdrop(typeof(T).Name, choose);

    /// <summary>Like <see cref="OpenBackdrop{T}(Action{T})"/>, for a backdrop that is known by the name of its class.</summary>
    public static void OpenBackdrop<T>(string name, Action<T> choose) where T : BackdropWnd => NamedWindow.OpenNow(name, backdrop => choose((T)backdrop));

    /// <summary>Shows one of the variants and hides all others.</summary>
    protected void Show(UIElement chosen)
    {
        foreach (var root in Transform.Children) root.SetActive(root == chosen);
    }
}
