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

    /// <summary>One of its grounds, and none of the others.</summary>
    protected void Show(UIElement chosen)
    {
        foreach (var root in Transform.Children) root.SetActive(root == chosen);
    }
}
