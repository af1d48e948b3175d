namespace Client;

/// <summary>The pages that belong to the tabs of a window. Each page is a window of its own, and only one is open at a time.</summary>
/// <param name="host">The window with the tabs.</param>
/// <param name="pages">Class names of the pages, in the order of the tabs.</param>
public sealed class PageSet(WindowComponent host, params string[] pages)
{
    /// <summary>Index of the chosen page; -1 before the first choice.</summary>
    public int Current { get; private set; } = -1;

    /// <summary>Opens a page. The previous one stays visible until the new one has loaded.</summary>
    /// <param name="index">Index of its tab.</param>
    /// <param name="whenOpen">Runs after the page has opened. Not called when it was open already.</param>
    public void Select(int index, Action? whenOpen = null)
    {
        Current = index;
        if (!NamedWindow.IsOpen(pages[index])) NamedWindow.Open(pages[index], _ => OnPageOpened(index, whenOpen));
    }

    /// <summary>Opens a page whose tab is drawn over the pages.</summary>
    /// <param name="page">Class name of the page.</param>
    /// <param name="whenOpen">Runs after the page has opened. Not called when it was open already.</param>
    public void SelectTab(string page, Action? whenOpen = null) => SelectTab(pages.IndexOf(page), whenOpen);

    /// <summary>Like <see cref="Select"/>, for tabs that are drawn over the pages: marks the chosen toggle and keeps all of them on top.</summary>
    /// <param name="index">Index of its toggle.</param>
    /// <param name="whenOpen">Runs after the page has opened. Not called when it was open already.</param>
    public void SelectTab(int index, Action? whenOpen = null)
    {
        foreach (var (tab, toggle) in host.Object.GetAll<UIToggle>().Index()) toggle.IsOn = tab == index;
        Select(index, () =>
        {
            host.Transform.SetAsLastSibling();
            whenOpen?.Invoke();
        });
    }

    public void CloseAll()
    {
        foreach (var page in pages) NamedWindow.Close(page);
    }

    /// <summary>Closes the other pages. If the player has chosen another tab while this page was loading, the page itself is closed again.</summary>
    private void OnPageOpened(int index, Action? whenOpen)
    {
        if (host.IsDestroyed || index != Current)
        {
            NamedWindow.Close(pages[index]);
            return;
        }
        for (var i = 0; i < pages.Length; i++)
        {
            if (i != index) NamedWindow.Close(pages[i]);
        }
        whenOpen?.Invoke();
    }
}
