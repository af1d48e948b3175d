/*
 * Redraws the whole dialog from one stored piece of equipment. Bind stores the piece and calls
 * UpdateInfo, which fills the sockets and the list of free runes. A tap on a rune in either place
 * opens RuneTipWnd for it, and that dialog calls UpdateInfo again after a successful change.
 */
namespace Client;

/// <summary>Shows the sockets of a piece of equipment and the runes that fit into them.</summary>
public sealed class RuneSocketWnd : WindowComponent
{
    /// <summary>The piece of equipment.</summary>
    public RewardItem MergeRewardItem = null!;
    public UIText TextName = null!;
    public SocketItem[] SocketItems = null!;
    public BagList BagList = null!;
    public UIButton ButtonGet = null!;

    private PackageItemData item = null!;

    public void Bind(PackageItemData piece)
    {
        item = piece;
        UpdateInfo();
    }

    /// <summary>
    /// Reads the piece that Bind stored, so Bind must have run before.
    /// </summary>
    public void UpdateInfo()
    {
        MergeRewardItem.ShowItem(item.ConfigId);
        TextName.Text = EquipSheet.NameOf(item);
        foreach (var (index, socket) in SocketItems.Index()) socket.Bind(item, index, isOwn: true);
        var runes = Player.DevelopmentData.PackageData.GetFreeRunes();
        BagList.ShowByQuality(runes);
        ButtonGet.SetActive(runes.Count == 0);
    }

    private void OnClickPackageItem(PackageMainItem cell)
    {
        if (cell.Item is { } rune) Open(rune.ConfigId, isFree: true);
    }

    private void OnClickSocketItem(SocketItem socket)
    {
        // Rune is 0 for both a locked and an empty socket, so only a filled one opens the tip.
        if (socket.Rune > 0) Open(socket.Rune, isFree: false);
    }

    private void Open(int rune, bool isFree) => Window<RuneTipWnd>.OpenAsync(tip => tip.Bind(item, rune, isFree));

    private void OnClickButtonGet() => UIHelper.GoToShopRune();

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(window => window.BindRule("socket.rules"));
}
