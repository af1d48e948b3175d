namespace Client;

/// <summary>Makes something else of materials.</summary>
public sealed class ItemDevelopWnd() : DevelopWnd(nameof(ItemDecomposeWnd))
{
    public void OnClickToggleDecompose() => Select(0);
}
