namespace Client;

/// <summary>Tabs over the windows in which things are made and taken apart. Each begins anew when its tab is chosen.</summary>
public abstract class DevelopWnd : WindowComponent
{
    private readonly PageSet pages;

    /// <param name="pages">The windows, in the order of the tabs.</param>
    protected DevelopWnd(params string[] pages) => this.pages = new PageSet(this, pages);

    public override void UnInit()
    {
        pages.CloseAll();
        WindowManager.RefreshAll();
        base.UnInit();
    }

    /// <param name="page">Its tab.</param>
    /// <param name="whenOpen">Fills the page.</param>
    protected void Select(int page, Action? whenOpen = null) => pages.SelectTab(page, whenOpen);
}
