namespace Client;

/// <summary>Explains a rune, and puts it into a piece of equipment or takes it out.</summary>
public sealed class RuneTipWnd : WindowComponent
{
    public RewardItem RewardItem = null!;
    public UIText TextName = null!, TextDesc = null!;
    public UIButton ButtonEquiped = null!, ButtonUnEquiped = null!;

    private PackageItemData piece = null!;
    private int rune;

    /// <param name="equipItem">The piece of equipment.</param>
    /// <param name="runeItem">Id of the rune's item.</param>
    /// <param name="isFree">Whether the rune is in the bag and can be put into the piece; otherwise it can be taken out.</param>
    public void Bind(PackageItemData equipItem, int runeItem, bool isFree)
    {
        piece = equipItem;
        rune = runeItem;
        RewardItem.ShowItem(rune);
        TextName.Key = ItemConfigTable.Instance.Get(rune)?.Name;
        if (EquipAttribConfigTable.Instance.GetFirst(rune) is { } values) TextDesc.Text = UIHelper.GetAttributeText(values);
        ButtonEquiped.SetActive(isFree);
        ButtonUnEquiped.SetActive(!isFree);
    }

    /// <param name="equiped">True from the button that puts the rune in, false from the one that takes it out.</param>
    private void OnClickButtonEquiped(bool equiped)
    {
        if (equiped && piece.EquipExt.Runes.Count >= (piece.Config?.SocketCount ?? 0))
        {
            Tip("socket.full");
            return;
        }
        ChangePlayer(
            EOpCode.RequestRuneEquipedCmd, new RuneEquipedRequest(piece.Id, rune, equiped),
            player => DevelopmentRules.Socket(player, piece.Id, rune, equiped),
            () =>
            {
                if (equiped) AudioPoolManager.Instance.PlaySound("snd/socket");
                Window<RuneSocketWnd>.Instance?.UpdateInfo();
                OnClickButtonClose();
            });
    }
}
