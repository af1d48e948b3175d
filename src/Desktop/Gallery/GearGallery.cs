using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Equipment and runes, for a player who has won a good deal of them.</summary>
internal static class GearGallery
{
    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    public static IEnumerable<Shot> Pages =>
    [
        .. Of("gear-weapon", () => Window<EquipUpgradeWnd>.OpenAsync(window => window.Bind(Piece(EItemEquipSub.MainWeapon, EItemQuality.RED, 24)))),
        .. Of("gear-necklace", () => Window<EquipUpgradeWnd>.OpenAsync(window => window.Bind(Piece(EItemEquipSub.Necklace, EItemQuality.BLUE, 7)))),
    ];

    private static IEnumerable<Shot> Of(string name, Action open) => WindowGallery.Of(name, () => Tweens.Call(1, open), 3, () =>
    {
        HubGallery.ComeHome();
        FillBag();
    });

    private static void FillBag()
    {
        foreach (var (item, count) in new[] { (2120, 40), (2130, 4), (2140, 20) }) ResourceRules.AddItem(Player, item, count);
        foreach (var rune in ItemConfigTable.Instance.GetAll().Where(row => row.MainType == (int)EItemMain.RUNE)) ResourceRules.AddItem(Player, rune.Id, 7 - rune.Quality);
    }

    private static PackageItemData Piece(EItemEquipSub slot, EItemQuality quality, int level)
    {
        var row = ItemConfigTable.Instance.GetAll().First(row => row.MainType == (int)EItemMain.EQUIP && (row.SubType, row.Quality) == ((int)slot, (int)quality));
        ResourceRules.AddItem(Player, row.Id, 1);
        var piece = Player.DevelopmentData.PackageData.GetItemByConfigId(row.Id)!;
        var runes = ItemConfigTable.Instance.GetAll().Where(rune => rune.MainType == (int)EItemMain.RUNE).Select(rune => rune.Id);
        (piece.EquipExt.Level, piece.EquipExt.EquipState) = (level, 1);
        piece.EquipExt.Runes = [.. runes.Skip(1).Take(row.SocketCount - 1)];
        return piece;
    }
}
