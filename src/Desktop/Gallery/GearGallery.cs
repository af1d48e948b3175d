/*
 * Shows the equipment and rune windows over a hub whose player has a well-filled bag. Each page
 * goes through Of, which prepares the hub and FillBag and opens the window a second later. Piece
 * makes the equipment that a window is bound to, and WhenOpen bridges the gap between pressing a
 * tab and its page being there. The forge pages also choose an item, as OfForge does for all
 * three.
 */
using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the windows for equipment and runes, for a player who has many of both.</summary>
internal static class GearGallery
{
    /// <summary>
    /// Read anew at each use, because OpenHub gives the manager a new player for each screenshot.
    /// </summary>
    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    public static IEnumerable<Screenshot> Pages =>
    [
        .. Of("gear-weapon", () => Window<EquipUpgradeWnd>.OpenAsync(window => window.Bind(Piece(EItemEquipSub.MainWeapon, EItemQuality.RED, level: 24)))),
        .. Of("gear-necklace", () => Window<EquipUpgradeWnd>.OpenAsync(window => window.Bind(Piece(EItemEquipSub.Necklace, EItemQuality.BLUE, level: 7)))),
        .. Of("gear-extras", () =>
        {
            OpenRunes(Piece(EItemEquipSub.MainWeapon, EItemQuality.RED, level: 24), host => host.OnClickToggleRefinement());
            WhenOpen<EquipRefinementWnd>(window =>
            {
                // Chooses two of the extras.
                foreach (var row in window.Object.GetAll<UIQualityItem>().Skip(2).Take(2)) Tap(row);
            });
        }),
        .. Of("gear-sockets", () => OpenRunes(Piece(EItemEquipSub.Hat, EItemQuality.ORANGE, level: 12), host => host.OnClickToggleSoket())),
        .. Of("gear-rune", () => Window<RuneTipWnd>.OpenAsync(window =>
            window.Bind(Piece(EItemEquipSub.Hat, EItemQuality.ORANGE, level: 12), Runes.First(), isFree: true))),
        .. Of("gear-no-runes", () =>
        {
            // FillBag has put runes into the bag, so they are taken out again before the window
            // opens. The runes set into a piece come from Piece and are not touched here.
            foreach (var rune in Player.DevelopmentData.PackageData.GetFreeRunes()) ResourceRules.RemoveItem(Player, rune.Id);
            OpenRunes(Piece(EItemEquipSub.Shoes, EItemQuality.BLUE, level: 8), host => host.OnClickToggleSoket());
        }),
        .. OfForge<EquipMergeWnd>("gear-merge", host => host.OnClickToggleMerge()),
        .. OfForge<EquipBreakWnd>("gear-break", host => host.OnClickToggleBreak()),
        .. OfForge<RuneMergeWnd>("gear-runes", host => host.OnClickToggleRuneMeger()),
    ];

    /// <summary>
    /// Ids of the runes in table order. The query runs again at each use, so First and Skip(1)
    /// refer to the same order.
    /// </summary>
    private static IEnumerable<int> Runes => ItemConfigTable.Instance.GetAll().Where(row => row.MainType == (int)EItemMain.RUNE).Select(row => row.Id);

    /// <summary>
    /// The delay lets the menu load first, as it would otherwise cover the window. The three
    /// seconds have to include this one.
    /// </summary>
    private static IEnumerable<Screenshot> Of(string name, Action open) => WindowGallery.Of(name, () => Tweens.Call(1, open), seconds: 3, () =>
    {
        HubGallery.OpenHub();
        FillBag();
    });

    /// <summary>Screenshots of a page of the forge, on which the first item is chosen that can be made into something better.</summary>
    private static IEnumerable<Screenshot> OfForge<T>(string name, Action<EquipDevelopWnd> chooseTab) where T : ForgeWnd, new() => Of(name, () =>
    {
        // The tab is chosen inside the forge window, but its page T opens separately, so the
        // choice of a cell has to wait for T. First throws if all cells are locked.
        Window<EquipDevelopWnd>.OpenAsync(chooseTab);
        WhenOpen<T>(window => Choose(window.BagList.Cells.First(cell => !cell.Locked)));
    });

    private static void OpenRunes(PackageItemData piece, Action<RuneDevelopWnd> chooseTab) => Window<RuneDevelopWnd>.OpenAsync(host =>
    {
        host.BindItem(piece);
        chooseTab(host);
    });

    /// <summary>Runs the action as soon as the window is open. Pages open a little later than their tabs are pressed.</summary>
    internal static void WhenOpen<T>(Action<T> whenOpen) where T : WindowComponent, new()
    {
        // A window that is already open gets the action at once. Otherwise the check repeats every
        // 0.1 seconds, and the caller goes on without waiting.
        if (Window<T>.Instance is { } window) whenOpen(window);
        else Tweens.Call(0.1f, () => WhenOpen(whenOpen));
    }

    /// <summary>
    /// Raises the cell's own click event, while Tap sends a click through the user interface.
    /// </summary>
    private static void Choose(PackageMainItem cell) => cell.PointerClick.Raise(cell.Object);

    private static void Tap(Component cell) => UI.Send(cell.Object, PointerKind.Click, default);

    private static void FillBag()
    {
        foreach (var (item, count) in new[] { (ItemIds.StrengtheningStone, 40), (ItemIds.BreakthroughStone, 4), (ItemIds.RefiningDust, 20) })
            ResourceRules.AddItem(Player, item, count);
        // Counts run from 1 to 5 and start over: the fifth rune comes five times, the sixth once.
        foreach (var (index, rune) in Runes.Index()) ResourceRules.AddItem(Player, rune, 1 + index % 5);
        // Better grades get fewer shards: grade 0 gets 8, grade 6 gets 2.
        for (var grade = 0; grade < 7; grade++) ResourceRules.AddItem(Player, ItemIds.Shard((EItemQuality)grade), 8 - grade);
        foreach (var slot in Enum.GetValues<EItemEquipSub>())
        {
            // Quality and level follow from the number of the slot, which gives a mixed bag. A
            // slot with the value 7 would get quality 1 and level 12.
            if (slot != EItemEquipSub.None) Piece(slot, (EItemQuality)((int)slot % 6), 5 + (int)slot);
        }
    }

    /// <summary>
    /// Adds a piece to the player's bag and returns the entry found there under its id. The table
    /// must have equipment of this slot and quality, or First throws.
    /// </summary>
    private static PackageItemData Piece(EItemEquipSub slot, EItemQuality quality, int level)
    {
        var gear = ItemConfigTable.Instance.GetAll().Where(item => item.MainType == (int)EItemMain.EQUIP);
        var row = gear.First(item => (item.SubType, item.Quality) == ((int)slot, (int)quality));
        ResourceRules.AddItem(Player, row.Id, 1);
        var piece = Player.DevelopmentData.PackageData.GetItemByConfigId(row.Id)!;
        piece.EquipExt.Level = level;
        piece.EquipExt.IsEquipped = true;
        // Fills one socket fewer than the piece has, starting with the second rune of the table.
        // Three sockets get the second and third rune; Max turns a piece without sockets into a
        // count of 0.
        piece.EquipExt.Runes = [.. Runes.Skip(1).Take(Math.Max(0, row.SocketCount - 1))];
        return piece;
    }
}
