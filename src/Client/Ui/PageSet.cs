namespace Client;

/// <summary>The pages behind the tabs of a window: windows of their own, of which one is open at a time.</summary>
/// <param name="host">Has the tabs.</param>
/// <param name="pages">Their windows, in the order of the tabs.</param>
public sealed class PageSet(WindowComponent host, params string[] pages)
{
    /// <summary>The chosen one; -1 before the first choice.</summary>
    public int Current { get; private set; } = -1;

    /// <summary>Chooses a page. The last one stays until the new one is there.</summary>
    /// <param name="index">Its tab.</param>
    /// <param name="whenOpen">Runs when the page had to be opened.</param>
    public void Select(int index, Action? whenOpen = null)
    {
        Current = index;
        if (!NamedWindow.IsOpen(pages[index])) NamedWindow.Open(pages[index], _ => Arrive(index, whenOpen));
    }

    /// <summary>The same for toggles that lie over their pages: the chosen one is marked.</summary>
    /// <param name="index">Its toggle.</param>
    /// <param name="whenOpen">Runs when the page had to be opened.</param>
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

    /// <summary>One that comes too late, because the player has gone on meanwhile, leaves again.</summary>
    private void Arrive(int index, Action? whenOpen)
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
