/*
 * Draws the bag from the player's package data and passes taps on to other windows or to the
 * server. OnRefresh redraws the worn slots, the hero's values and the item list, while the hero's
 * preview is spawned apart from it, in Init and OnShow. Taps on slots and on list cells both end
 * in OpenItem, which picks a window by the item's type. Auto-equip and auto-upgrade change the
 * player and hand over Celebrate to play the effect. The backdrop is shared with other windows, so
 * this one sets its variant again when it comes back.
 */
namespace Client;

/// <summary>The bag: the chosen hero with the equipment that he wears, and all other items of the player.</summary>
public sealed class PackageWnd : WindowComponent
{
    private const float ModelScale = 1.25f;

    /// <summary>Symbols for empty slots, in the order of <see cref="EItemEquipSub"/>.</summary>
    private static readonly string[] EmptySlotSymbols =
        ["pointy-hat", "mailed-fist", "leather-boot", "knapsack", "watch", "gem-pendant", "broadsword", "horseshoe"];

    public PreviewCtrl PreviewCtrl = null!;
    public EffectPlayer FxTarget = null!;
    public PackageItem ItemHat = null!, ItemGloves = null!, ItemShoes = null!, ItemBag = null!, ItemWatch = null!, ItemNecklace = null!,
        ItemMainWeapon = null!, ItemSubWeapon = null!;

    public UIText TextHealth = null!, TextDamage = null!, TextDefense = null!;
    public PowerItem PowerItem = null!;
    public UIElement Nofify_Hero = null!, Nofify_Pet = null!;
    public UIButton ButtonAutoEquip = null!, ButtonAutoUpgrade = null!;
    public PriceItem PriceAuto = null!;
    public BagList BagList = null!;

    /// <summary>Whether another window is open instead of this one.</summary>
    private bool isHidden;

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    private static PackageData Bag => Player.DevelopmentData.PackageData;

    /// <summary>The chosen hero; null if the player does not own him.</summary>
    private static PackageItemData? Hero => Bag.GetItemByConfigId(Player.UserAttributes.HeroId);

    /// <summary>
    /// The order must match EItemEquipSub and EmptySlotSymbols, because ShowWorn uses one index for
    /// all three.
    /// </summary>
    private PackageItem[] Slots => [ItemHat, ItemGloves, ItemShoes, ItemBag, ItemWatch, ItemNecklace, ItemMainWeapon, ItemSubWeapon];

    public override void Init()
    {
        BackdropWnd.OpenBackdrop<BackgroundWnd>(static background => background.SetPackageWnd());
        base.Init();
        ShowHero();
    }

    public override void UnInit()
    {
        base.UnInit();
        Window<BackgroundWnd>.Close();
    }

    public override void OnShow()
    {
        isHidden = false;
        PreviewCtrl.Show();
        // Reads the hero id again, so a choice made while the window was hidden shows up here.
        ShowHero();
        Window<BackgroundWnd>.Instance?.SetPackageWnd();
    }

    public override void OnHide()
    {
        isHidden = true;
        PreviewCtrl.Hide();
    }

    public override void OnRefresh()
    {
        ShowWorn();
        ShowValues();
        ShowItems();
        Nofify_Hero.SetActive(MenuBadges.OfHeroes(Player));
        Nofify_Pet.SetActive(MenuBadges.OfPets(Player));
    }

    /// <summary>Opens the page of the chosen hero.</summary>
    public void OpenHero() => OpenInPlace<HeroWnd>(list => list.Open(Player.UserAttributes.HeroId));

    public void OpenPets() => OpenInPlace<PetWnd>();

    /// <summary>Restores the backdrop. <see cref="RewardHeroWnd"/> covers the whole screen and leaves its own variant behind.</summary>
    protected override void WhenEnabled()
    {
        // While another window is open in this one's place, the backdrop is left to that window.
        if (!isHidden) Window<BackgroundWnd>.Instance?.SetPackageWnd();
    }

    private void ShowHero()
    {
        // Without an owned hero nothing is spawned, and the preview stays as it is.
        if (Hero is not { } hero) return;
        PreviewCtrl.ModelScale = ModelScale;
        PreviewCtrl.SpawnPreviewEntity(hero.ConfigId, Player);
        PreviewCtrl.OnUpdatePos();
    }

    private void ShowWorn()
    {
        foreach (var (index, cell) in Slots.Index())
        {
            // The enum counts slots from 1, the array from 0: ItemMainWeapon at index 6 asks for
            // slot 7 and, if that is empty, shows symbol 6, the broadsword.
            var piece = Bag.GetEquippedInSlot((EItemEquipSub)(index + 1));
            if (piece is not null) cell.Bind(piece);
            else
            {
                cell.OnReset();
                cell.Tone = "night";
                cell.ImageIcon.Picture = $"{EmptySlotSymbols[index]}:night";
            }
            cell.Equiped = false; // no mark: everything here is worn
            cell.CanUpgrade = piece is not null && DevelopmentRules.CanUpgrade(Player, piece);
        }
        // Reads the flags that the loop has just set, so it must come after it. One upgradable
        // piece is enough to show the button.
        ButtonAutoUpgrade.SetActive(Slots.Any(cell => cell.CanUpgrade));
        PriceAuto.ShowTotal(HeroAttributeCalc.GetPriceOfAll(Player, Bag.GetEquippedEquipment()));
        PreviewCtrl.SpawnQuality(Bag.GetWornQuality());
    }

    private void ShowValues()
    {
        if (Hero is not { } hero) return;
        // The hero is himself an item of the bag, so his level and star come from his EquipExt.
        // The combat power below is computed from the same values as the three texts.
        var values = HeroAttributeCalc.ComputeHeroAttributes(Player, hero.ConfigId, hero.EquipExt.Level, hero.EquipExt.Star);
        TextHealth.Text = UIHelper.FormatAttribute(EPA.Health, values.Health);
        TextDamage.Text = UIHelper.FormatAttribute(EPA.Damage, values.Damage);
        TextDefense.Text = UIHelper.FormatAttribute(EPA.Defense, values.Defense);
        PowerItem.Show(AttributeMath.ComputeCombatPower(values));
    }

    private void ShowItems()
    {
        // Worn pieces are left out because the slots already show them.
        var gear = Bag.GetEquipment().Where(piece => !piece.EquipExt.IsEquipped).OrderByDescending(piece => piece.SortKey).ToList();
        // Of the items outside the gear section, those whose main type is neither MATERIAL nor
        // FREE, or that have no table row, are not listed.
        BagList.Show(
        [
            (LanguageManager.Instance.GetValue("bag.gear"), BagList.Plain, gear),
            .. BagList.InSections(Bag.Items.Values.Where(item => item.Config?.MainType is (int)EItemMain.MATERIAL or (int)EItemMain.FREE)),
        ]);
        var better = DevelopmentRules.FindBetterEquipment(Bag).ToHashSet();
        // Marks can be set only after BagList.Show, which provides the cells for the current
        // items.
        foreach (var cell in BagList.Cells)
        {
            cell.EquipLocked = cell.Item!.EquipExt.Locked;
            // IsNew counts for equipment alone here; OpenEquipment is where such a piece is marked
            // as seen.
            cell.New = cell.Item.EquipExt.IsNew && cell.Item.Config!.MainType == (int)EItemMain.EQUIP;
            cell.CanUpgrade = better.Contains(cell.Item);
            cell.Nofify = cell.Item.Config!.MainType == (int)EItemMain.FREE || CanOpen(cell.Item);
        }
        // The same set decides the arrows in the list and this button, so the button shows up when
        // at least one better piece exists.
        ButtonAutoEquip.SetActive(better.Count > 0);
    }

    /// <summary>
    /// Needs both contents in the table row and the level: with a UseLevel of 10, a player at level
    /// 9 gets false, so the cell of a material has no mark and a tap opens only ItemTipWnd.
    /// </summary>
    private static bool CanOpen(PackageItemData item) =>
        item.Config is { Contents.Count: > 0 } row && Player.UserAttributes.Level >= row.UseLevel;

    private void OnClickWorn(PackageItem cell) => OpenItem(cell.Item);

    private void OnClickPackageItem(PackageMainItem cell) => OpenItem(cell.Item);

    /// <summary>
    /// Does nothing for an empty slot or an item without a table row. The order of the cases
    /// matters: equipment and free items are sorted out first, so CanOpen decides only about the
    /// rest.
    /// </summary>
    private void OpenItem(PackageItemData? item)
    {
        if (item?.Config is not { } row) return;
        if (row.MainType == (int)EItemMain.EQUIP) OpenEquipment(item);
        else if (row.MainType == (int)EItemMain.FREE) Window<FreeItemWnd>.OpenAsync(window => window.Bind(item));
        else if (CanOpen(item)) Window<OpenItemWnd>.OpenAsync(window => window.Bind(item));
        else Window<ItemTipWnd>.OpenAsync(window => window.Bind(item));
    }

    private void OpenEquipment(PackageItemData piece)
    {
        UIHelper.MarkAsSeen(piece);
        Window<EquipUpgradeWnd>.OpenAsync(window => window.Bind(piece));
    }

    private void OnClickButtonChangeHero() => OpenInPlace<HeroWnd>();

    private void OnClickButtonPet() => OpenPets();

    private void OnClickButtonEquipDevelop() => OpenInPlace<EquipDevelopWnd>(window => window.OnClickToggleDecompose());

    private void OnClickButtonItemDevelop() => OpenInPlace<ItemDevelopWnd>(window => window.OnClickToggleDecompose());

    private void OnClickButtonInfo()
    {
        if (Hero is { } hero) Window<AttribDetailWnd>.OpenAsync(window => window.Bind(Player, hero));
    }

    private void OnClickButtonAutoEquip() => GearChange.Wear(DevelopmentRules.ChooseBestEquipment(Bag), isWorn: true, Celebrate);

    private void OnClickButtonAutoUpgrade()
    {
        // Collected once, so that the request and the change to the player name the same pieces.
        var ids = Bag.GetEquippedEquipment().ConvertAll(piece => piece.Id);
        ChangePlayer(
            EOpCode.RequestUpgradeItemCmd, new UpgradeItemRequest(ids, Auto: true), player => DevelopmentRules.Upgrade(player, ids, isAuto: true), () =>
            {
                AudioPoolManager.Instance.PlaySound("snd/upgrade");
                Celebrate();
            });
    }

    private void Celebrate()
    {
        // Runs as a callback after a change of the player, when the window may already be gone.
        if (IsDestroyed) return;
        PreviewCtrl.Cheer();
        FxTarget.Play("fx/window/upgrade");
    }
}
