namespace Client;

/// <summary>The pages for the affixes and the runes of one piece of equipment.</summary>
public sealed class RuneDevelopWnd() : DevelopWnd(nameof(EquipRefinementWnd), nameof(RuneSocketWnd))
{
    private PackageItemData piece = null!;

    public void BindItem(PackageItemData item) => piece = item;

    public void OnClickToggleRefinement() => Select(nameof(EquipRefinementWnd), () => Window<EquipRefinementWnd>.Instance!.Bind(piece));

    public void OnClickToggleSoket() => Select(nameof(RuneSocketWnd), () => Window<RuneSocketWnd>.Instance!.Bind(piece));
}
