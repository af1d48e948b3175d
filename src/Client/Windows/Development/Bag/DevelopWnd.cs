namespace Client;

/// <summary>Base class of windows whose tabs open pages where items are improved, merged or taken apart. Each change of the tab opens a new page.</summary>
public abstract class DevelopWnd : WindowComponent
{
    private readonly PageSet pages;

    /// <param name="pages">Class names of the pages, in the order of the tabs.</param>
    protected DevelopWnd(params string[] pages) => this.pages = new PageSet(this, pages);

    public override void UnInit()
    {
        pages.CloseAll();
        WindowManager.RefreshAll();
        base.UnInit();
    }

    /// <param name="page">Class name of the page.</param>
    /// <param name="whenOpen">Called when the page has opened, to fill it.</param>
    protected void Select(string page, Action? whenOpen = null) => pages.SelectTab(page, whenOpen);
}
