namespace Client;

/// <summary>A place for a rune in a piece of equipment.</summary>
public sealed class SocketItem : UIView
{
    public RewardItem RewardItem = null!;
    public UIElement ImageLock = null!, ImageNofify = null!;
    public UIText TextDesc = null!;

    /// <summary>A tap, wherever it is open.</summary>
    public UIEvent PointerClick = new();

    /// <summary>The item of its rune; 0 for none.</summary>
    public int Rune { get; private set; }

    /// <param name="piece">The equipment.</param>
    /// <param name="place">Of the socket, from 0. Better pieces have more.</param>
    /// <param name="isOwn">An empty one asks for a rune, and a tap is for the window; otherwise it explains the rune.</param>
    public void Bind(PackageItemData piece, int place, bool isOwn)
    {
        var isOpen = place < (piece.Config?.SocketCount ?? 0);
        Rune = isOpen ? piece.EquipExt.Runes.ElementAtOrDefault(place) : 0;
        ImageLock.SetActive(!isOpen);
        ImageNofify.SetActive(isOpen && isOwn && Rune == 0);
        RewardItem.ShowToolTip = !isOwn;
        RewardItem.SetActive(Rune > 0);
        TextDesc.Text = EquipAttribConfigTable.Instance.Get(Rune, 1) is { } values ? UIHelper.GetAttributeText(values) : "";
        if (Rune > 0) (RewardItem.Reward, RewardItem.Count) = (new Reward((int)ERewardMainType.Item, Rune, 1), 0);
    }

    protected override void WhenClicked(PointerEvent press)
    {
        if (ImageLock.Object.Active) Tip("socket.locked");
        else PointerClick.Raise(Object);
    }

    private void OnClickRewardItem() => PointerClick.Raise(Object);
}
