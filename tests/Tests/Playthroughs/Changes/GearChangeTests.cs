/*
 * Tries the changes to items in the bag and the forge under the troubles of the base class. Open
 * hands the player the listed items and shows a window, either bound to one item or with a list
 * from which Choose presses it. Where a case alters the hat itself, it does so after Open, because
 * the hat must already be in the bag.
 */
using Client;
using Data;
using Xunit;
using static Data.EOpCode;
using static Tests.RichPlayer;

namespace Tests;

/// <summary>The bag and the forge.</summary>
public sealed class GearChangeTests : ChangeTests
{
    /// <summary>
    /// Config ids, not ids of single items: Choose compares them with the ConfigId of a cell, and
    /// HatOf looks the hat up by them.
    /// </summary>
    private const int Hat = 3004, Rune = 11000, Shard = 9000;

    /// <summary>
    /// RequestUpgradeItemCmd occurs twice; a variant on one of the two is enough to tell the names
    /// apart.
    /// </summary>
    private static readonly ChangeCase[] Cases =
    [
        new(RequestClickItemCmd, static _ => Open<PackageWnd>([Hat]), static game => Choose(game, Window<PackageWnd>.Instance!.BagList, Hat)),
        new(RequestLockedItemCmd, static _ => OpenHat(), static game => game.Click("ButtonLocked")),
        new(RequestItemEquipedCmd, static _ => OpenHat(), static game => game.Click("ButtonEquiped")),
        new(RequestUpgradeItemCmd, static _ => OpenHat(), static game => game.Click("ButtonUpgrade")),
        new(RequestUpgradeItemCmd, static _ =>
        {
            Open<PackageWnd>([Hat, ItemIds.StrengtheningStone]);
            // ButtonAutoUpgrade is meant for worn items, so the hat is put on first.
            GameRun.ChangeBoth(static player => HatOf(player).IsEquipped = true);
        }, static game => game.Click("ButtonAutoUpgrade"), "all that is worn"),
        new(RequestRefinementItemCmd, static _ => Open<EquipRefinementWnd>([Hat, ItemIds.RefiningDust], static window => window.Bind(Find(Hat))), static game =>
        {
            // An affix has to be chosen before the button can refine it.
            game.Press(Window<EquipRefinementWnd>.Instance!.UIQualityItemAffixAttrib.ShownCells().First());
            game.Click("ButtonRefinement");
        }),
        new(RequestRuneEquipedCmd, static _ => Open<RuneTipWnd>([Hat, Rune], static window => window.Bind(Find(Hat), Rune, isFree: true)),
            static game => game.Click("ButtonEquiped")),
        new(RequestBreakItemCmd, static _ =>
        {
            Open<EquipBreakWnd>([Hat, ItemIds.BreakthroughStone]);
            // Brings the hat to the highest luck and to level 3, the state from which this case
            // breaks it through.
            GameRun.ChangeBoth(static player => (HatOf(player).Luck, HatOf(player).Level) = (DevelopmentRules.MaxLuck, 3));
        }, static game => Choose(game, Window<EquipBreakWnd>.Instance!.BagList, Hat, "ButtonMerge")),
        new(RequestMergeItemCmd, static _ => Open<EquipMergeWnd>([Shard]),
            static game => Choose(game, Window<EquipMergeWnd>.Instance!.BagList, Shard, "ButtonMerge")),
        new(RequestRuneMergeCmd, static _ => Open<RuneMergeWnd>([Rune]),
            static game => Choose(game, Window<RuneMergeWnd>.Instance!.BagList, Rune, "ButtonMerge")),
        new(RequestDecomposeEquipItemCmd, static _ => Open<EquipDecomposeWnd>([Hat]),
            static game => Choose(game, Window<EquipDecomposeWnd>.Instance!.BagList, Hat, "ButtonDecompose")),
        new(RequestDecomposeItemCmd, static _ => Open<ItemDecomposeWnd>([ItemIds.StrengtheningStone]),
            static game => Choose(game, Window<ItemDecomposeWnd>.Instance!.BagList, ItemIds.StrengtheningStone, "ButtonDecompose")),
        new(RequestOpenItemCmd, static _ => Open<OpenItemWnd>([ItemIds.SupplyChest], static window => window.Bind(Find(ItemIds.SupplyChest))),
            static game => game.Click("ButtonOpen")),
        new(RequestFreeItemCmd, static _ => Open<FreeItemWnd>([ItemIds.PetEgg], static window => window.Bind(Find(ItemIds.PetEgg))), static game =>
        {
            // Chooses the first reward on offer; ButtonFree then sends the choice.
            game.Press(Window<FreeItemWnd>.Instance!.RewardItem.ShownCells().First());
            game.Click("ButtonFree");
        }),
    ];

    public static TheoryData<string> Names => NamesOf(Cases);

    [Theory]
    [MemberData(nameof(Names))]
    public void A_change_counts_once_and_is_shown(string change) => Check(Cases, change);

    /// <summary>
    /// Shared by the cases that lock, equip and upgrade the hat. Find stands in the callback, so
    /// the hat is looked up only when the window is bound.
    /// </summary>
    private static void OpenHat() => Open<EquipUpgradeWnd>([Hat, ItemIds.StrengtheningStone], static window => window.Bind(Find(Hat)));

    /// <summary>
    /// Looks the hat up in the player it is given, because ChangeBoth needs the change made to each
    /// player's own copy. Fails if that player has no hat.
    /// </summary>
    private static EquipExtData HatOf(PlayerData player) => player.DevelopmentData.PackageData.GetItemByConfigId(Hat)!.EquipExt;

    /// <summary>Presses an item of a list, and then the button for what is to be done with it.</summary>
    private static void Choose(GameRun game, BagList list, int item, string? button = null)
    {
        // Throws if the list does not show the item, so a window that leaves it out fails the
        // test. Without a button, pressing the item is the whole change, as for
        // RequestClickItemCmd.
        game.Press(list.Cells.First(cell => cell.Item!.ConfigId == item));
        if (button is not null) game.Click(button);
    }
}
