namespace Client;

/// <summary>The blessings and the runes of one piece of equipment.</summary>
public sealed class RuneDevelopWnd() : DevelopWnd(Refinement, Socket)
{
    private const string Refinement = "EquipRefinementWnd", Socket = "RuneSocketWnd";

    private PackageItemData? piece;

    public void BindItem(PackageItemData item) => piece = item;

    public void OnClickToggleRefinement() => Select(0, () => NamedWindow.Call(Refinement, "Bind", piece!));

    public void OnClickToggleSoket() => Select(1, () => NamedWindow.Call(Socket, "Bind", piece!));

    private void OnClickButtonClose() => Window<RuneDevelopWnd>.Close(true);
}
