/*
 * Fills the bag of the shared player and shows it, alone or with a further window opened from it.
 * Begin opens the hub, equips gear through Wear, and then adds spare pieces and materials. Of
 * opens the bag after a delay of one second and runs the page's own action after another, so that
 * the steps do not fall together. Some actions then tap cells or choose a reward in the window
 * they opened.
 */
using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the bag and its windows, for a player who has collected a lot.</summary>
internal static class BagGallery
{
    private const int SparePieces = 24;

    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    private static PackageData Bag => Player.DevelopmentData.PackageData;

    /// <summary>
    /// Looked up when the window is bound and not when Pages is built, because the slot must have
    /// been filled by then.
    /// </summary>
    private static PackageItemData Sword => Bag.GetEquippedInSlot(EItemEquipSub.MainWeapon)!;

    public static IEnumerable<Screenshot> Pages =>
    [
        .. Of("bag", () => { }),
        .. Of("gear-info", () => Window<EquipInfoWnd>.OpenAsync(window => window.Bind(Sword))),
        .. Of("decompose", () => Window<EquipDevelopWnd>.OpenAsync(window => window.OnClickToggleDecompose())),
        .. Of("decompose-chosen", () =>
        {
            Window<EquipDevelopWnd>.OpenAsync(window => window.OnClickToggleDecompose());
            GearGallery.WhenOpen<EquipDecomposeWnd>(window => Tap(window.BagList, 0, 3, 5, 8));
        }),
        .. Of("decompose-things", () =>
        {
            Window<ItemDevelopWnd>.OpenAsync(window => window.OnClickToggleDecompose());
            GearGallery.WhenOpen<ItemDecomposeWnd>(window => Tap(window.BagList, 1));
        }),
        .. Of("open-things", () => Window<OpenItemWnd>.OpenAsync(window => window.Bind(Bag.GetItemByConfigId(ItemIds.SupplyChest)!))),
        .. Of("choose-one", () => Window<FreeItemWnd>.OpenAsync(window =>
        {
            window.Bind(Bag.GetItemByConfigId(ItemIds.PetEgg)!);
            // The click comes half a second after Bind instead of in the same step.
            Tweens.Call(0.5f, () => UI.Send(window.RewardItem.Transform.Parent!.Child(2).Object, PointerKind.Click, default));
        })),
    ];

    private static IEnumerable<Screenshot> Of(string name, Action open) => WindowGallery.Of(name, () => Tweens.Call(1, () =>
    {
        Window<MenuWnd>.Instance!.OnClickButtonMenu(MenuWnd.Bag);
        Tweens.Call(1, open);
    }), seconds: 5, Begin);

    private static void Tap(BagList list, params int[] indexes)
    {
        // Copies the cells first, so that a click that changes the list cannot shift the later
        // indexes. Each index must be below the number of cells.
        var cells = list.Cells.ToList();
        foreach (var index in indexes) cells[index].PointerClick.Raise(cells[index].Object);
    }

    private static void Begin()
    {
        HubGallery.OpenHub();
        WindowGallery.RemoveTown();
        // Equips every slot, with better pieces than most of those in the bag.
        foreach (var (slot, quality) in new[] { 4, 3, 2, 3, 5, 2, 6, 4 }.Index()) Wear((EItemEquipSub)(slot + 1), quality, level: 8 + 3 * slot);
        var gear = ItemConfigTable.Instance.GetAll().FindAll(item => item is { MainType: (int)EItemMain.EQUIP, Quality: < 5 });
        // Steps of 11 spread the pieces over the table: with 40 rows they are 0, 11, 22, 33, 4 and
        // so on. As 11 is prime, no row repeats while there are at least 24 rows and their number
        // is not a multiple of 11.
        for (var i = 0; i < SparePieces; i++) ResourceRules.AddItem(Player, gear[i * 11 % gear.Count].Id, 1);
        foreach (var (index, piece) in Bag.GetEquipment().Index()) piece.EquipExt.IsNew = index % 7 == 0;
        var materials = ItemConfigTable.Instance.GetAll().FindAll(item => item.MainType is (int)EItemMain.MATERIAL or (int)EItemMain.FREE);
        foreach (var (index, item) in materials.Index())
        {
            // Leaves out every third row, except for the chest and the egg, which two pages look
            // up in the bag. Amounts run from 3 to 202: index 7 gives 3 + 259 % 200 = 62.
            if (index % 3 > 0 || item.Id is ItemIds.SupplyChest or ItemIds.PetEgg) ResourceRules.AddItem(Player, item.Id, 3 + 37 * index % 200);
        }
    }

    private static void Wear(EItemEquipSub slot, int quality, int level)
    {
        var gear = ItemConfigTable.Instance.GetAll().FindAll(item => item.MainType == (int)EItemMain.EQUIP);
        // The table must have a row for each pair of slot and quality that Begin passes, or the
        // next line fails on null.
        var row = gear.Find(item => item.SubType == (int)slot && item.Quality == quality)!;
        ResourceRules.AddItem(Player, row.Id, 1, isEquipped: true);
        // Begin calls Wear before it adds spare pieces, which may come from the same rows, so this
        // search by row cannot find one of those instead.
        var state = Bag.GetItemByConfigId(row.Id)!.EquipExt;
        state.Level = level;
        state.IsNew = false;
        // Whole division: quality 5 gives two runes, of kinds 0 and 1, while quality 2 or 3 gives
        // one.
        state.Runes.AddRange(Enumerable.Range(0, quality / 2).Select(kind => ItemIds.Rune(kind, 0)));
    }
}
