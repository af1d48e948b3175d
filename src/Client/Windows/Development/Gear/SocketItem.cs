namespace Client;

/// <summary>A socket for a rune in a piece of equipment.</summary>
public sealed class SocketItem : UIView
{
    public RewardItem RewardItem = null!;
    public UIElement ImageLock = null!, ImageNofify = null!;
    public UIText TextDesc = null!;

    /// <summary>Raised when the socket is tapped, unless it is locked.</summary>
    public UIEvent PointerClick = new();

    /// <summary>Id of the rune's item; 0 for none.</summary>
    public int Rune { get; private set; }

    /// <param name="piece">The equipment.</param>
    /// <param name="index">Index of the socket, from 0. Better pieces have more open sockets.</param>
    /// <param name="isOwn">Whether the player can change the runes: an empty socket is then marked, and a tap does not explain the rune.</param>
    public void Bind(PackageItemData piece, int index, bool isOwn)
    {
        var isOpen = index < (piece.Config?.SocketCount ?? 0);
        Rune = isOpen ? piece.EquipExt.Runes.ElementAtOrDefault(index) : 0;
        ImageLock.SetActive(!isOpen);
        ImageNofify.SetActive(isOpen && isOwn && Rune == 0);
        RewardItem.ShowToolTip = !isOwn;
        RewardItem.SetActive(Rune > 0);
        TextDesc.Text = EquipAttribConfigTable.Instance.GetFirst(Rune) is { } values ? UIHelper.GetAttributeText(values) : "";
        if (Rune > 0) RewardItem.ShowItem(Rune);
    }

    protected override void WhenClicked(PointerEvent press)
    {
        if (ImageLock.Object.Active) Tip("socket.locked");
        else PointerClick.Raise(Object);
    }

    private void OnClickRewardItem() => PointerClick.Raise(Object);
}
