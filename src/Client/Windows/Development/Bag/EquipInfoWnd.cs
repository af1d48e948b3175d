namespace Client;

/// <summary>Shows a piece of equipment of any player, without buttons to change it.</summary>
public sealed class EquipInfoWnd : WindowComponent
{
    public EquipSheet EquipSheet = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public void Bind(PackageItemData piece) => EquipSheet.Bind(piece);
}
