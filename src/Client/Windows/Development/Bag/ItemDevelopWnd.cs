namespace Client;

/// <summary>The window for materials, with a single page that takes them apart.</summary>
public sealed class ItemDevelopWnd() : DevelopWnd(nameof(ItemDecomposeWnd))
{
    public void OnClickToggleDecompose() => Select(nameof(ItemDecomposeWnd));
}
