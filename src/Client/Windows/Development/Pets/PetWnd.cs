namespace Client;

/// <summary>Lists all pets, shows what they add to the attributes of the heroes, and lets the player choose which of them come along into battle.</summary>
public sealed class PetWnd : WindowComponent
{
    private const float ModelScale = 2.6f;

    public PreviewCtrl PreviewCtrl = null!;
    public EffectPlayer FxTarget = null!;
    public UIText TextName = null!, TextQuality = null!, TextLv = null!, TextDesc = null!;
    public UIElement[] ImagesStar = null!;
    public UIElement Title = null!, TextGuest = null!;

    /// <summary>The damage of the pet itself, and what it adds to the attributes of the heroes.</summary>
    public AttribCard TextAttrib = null!, AttribCard = null!;
    public UIPetItem UIPetItem = null!;
    public PriceItem RewardItemStrengthen = null!;
    public UIButton ButtonEquiped = null!, ButtonUnEquiped = null!, ButtonUnlock = null!, ButtonUpgrade = null!;

    private ItemConfig? pet;
    private PackageItemData? owned;

    public override bool HasHalfScreen => true;

    private int Level => owned?.EquipExt.Level ?? 1;

    /// <summary>
    /// The level that the pet reaches when it is fed, and the price. Feeding buys all levels that the player can pay for. If there are none, this is the next one,
    /// whose row is null at the highest level.
    /// </summary>
    private (EquipAttribConfig? Row, List<GoodsEntry> Price) Next
    {
        get
        {
            var (levels, costs) = HeroAttributeCalc.CountAffordableHeroLevels(Player, owned!);
            var table = EquipAttribConfigTable.Instance;
            return levels > 0
                ? (table.Get(pet!.Id, Level + levels), costs.ConvertAll(static cost => cost.ToGoods()))
                : (table.Get(pet!.Id, Level + 1), table.Get(pet.Id, Level)!.UpgradeCost);
        }
    }

    /// <summary>Price of <see cref="Next"/> or, if the player does not own the pet, of the pet itself; empty for pets that cannot be won.</summary>
    private List<GoodsEntry> Price => owned is not null ? Next.Price : pet!.Merge is { } shards ? [shards.ToGoods()] : [];

    public override void Init()
    {
        Window<BackgroundWnd>.Instance?.SetPetWnd();
        base.Init();
    }

    public override void OnRefresh()
    {
        var first = ShowPets();
        if (pet is null) OnClickButtonPet(first);
        else ShowPet();
    }

    /// <summary>Lists the pets that the player can win now first, then those that he owns. Their order stays the same while the window is open.</summary>
    /// <returns>The first pet of the list.</returns>
    private UIPetItem ShowPets()
    {
        var pets = AnimHashes.PetIds.Select(id => ItemConfigTable.Instance.Get(id)).OfType<ItemConfig>()
            .Select(row => (Row: row, Owned: Player.DevelopmentData.PackageData.GetItemByConfigId(row.Id)))
            .OrderByDescending(pet => pet.Owned is null && DevelopmentRules.CanUnlock(Player, pet.Row.Id))
            .ThenByDescending(pet => pet.Owned is not null)
            .ThenBy(pet => DevelopmentRules.IsStoryOnly(pet.Row.Id)).ThenByDescending(pet => pet.Row.Id);
        foreach (var (row, own) in pets)
        {
            var cell = UIPetItem.CellOf($"{row.Id}");
            cell.Bind(row, own);
            cell.Nofify = MenuBadges.HasBadge(Player, row.Id);
            cell.SetActive(true);
        }
        return UIPetItem.ShownCells().First();
    }

    private void ShowPet()
    {
        owned = Player.DevelopmentData.PackageData.GetItemByConfigId(pet!.Id);
        var texts = LanguageManager.Instance;
        var quality = (EItemQuality)pet.Quality;
        var stars = UIPetItem.StarsOf(Level);
        Title.Tone = QualityColors.GetTone(quality);
        TextName.Text = texts.GetValue(pet.Name);
        TextQuality.Text = UIHelper.GetQualityName(quality);
        TextDesc.Text = texts.GetValue(pet.Desc);
        TextLv.Text = texts.LanguageFormat("hero.level", Level);
        for (var i = 0; i < ImagesStar.Length; i++) ImagesStar[i].SetActive(i < stars);
        TextAttrib.Value = UIHelper.FormatNumber(UnitLevelTable.Instance.Get(pet.Id, Level)?.Damage ?? 0);
        ShowBonuses();
        ShowButtons();
    }

    /// <summary>Shows what the pet adds to the attributes of all heroes, and how much more the next level would add.</summary>
    private void ShowBonuses()
    {
        if (EquipAttribConfigTable.Instance.Get(pet!.Id, Level) is not { } level) return;
        var next = owned is null ? null : Next.Row;
        AttribCard.Fill(UIHelper.ListedAttributes.Where(attribute => level[attribute] > 0), (card, attribute) =>
        {
            card.Attribute = attribute;
            card.Show(attribute, level[attribute], next is null ? 0 : next[attribute] - level[attribute]);
        });
    }

    private void ShowButtons()
    {
        var canBeWon = !DevelopmentRules.IsStoryOnly(pet!.Id);
        TextGuest.SetActive(!canBeWon);
        ButtonEquiped.SetActive(canBeWon && owned is { EquipExt.IsEquipped: false });
        ButtonUnEquiped.SetActive(canBeWon && owned is { EquipExt.IsEquipped: true });
        ButtonUpgrade.SetActive(canBeWon && owned is not null);
        ButtonUnlock.SetActive(canBeWon && owned is null && pet.Merge is not null);
        RewardItemStrengthen.Show(Price);
    }

    private void OnClickButtonPet(UIPetItem cell)
    {
        if (cell.ItemConfig is not { } row || row == pet) return;
        pet = row;
        ShowPet();
        PreviewCtrl.UnInit();
        PreviewCtrl.ModelScale = ModelScale;
        PreviewCtrl.SpawnPreviewEntity(pet.Id, player: null);
        PreviewCtrl.OnUpdatePos();
        foreach (var other in Object.GetAll<UIPetItem>()) other.Selected = other.ItemConfig == pet;
    }

    private void OnClickButtonUnlock()
    {
        var petId = pet!.Id;
        Spend(Price, EOpCode.RequestUnlockItemCmd, new UnlockItemRequest(petId), player => DevelopmentRules.Unlock(player, petId),
            () => Celebrate("snd/unlock"));
    }

    /// <param name="equiped">True from the button that takes the pet into battles, false from the one that leaves it behind.</param>
    private void OnClickButtonEquiped(bool equiped)
    {
        if (equiped && Player.DevelopmentData.PackageData.GetEquippedPets().Count >= DevelopmentRules.MaxEquippedPets)
        {
            Tip("pet.enough");
            return;
        }
        var id = owned!.Id;
        ChangePlayer(EOpCode.RequestItemEquipedPetCmd, new ItemEquipedPetRequest(id, equiped), player => DevelopmentRules.EquipPet(player, id, equiped), () =>
        {
            if (!equiped) return;
            AudioPoolManager.Instance.PlaySound("snd/equip");
            if (!IsDestroyed) PreviewCtrl.Cheer();
        });
    }

    /// <summary>Upgrades the pet by as many levels as the player can pay for.</summary>
    private void OnClickButtonUpgrade()
    {
        var item = owned!;
        if (Next.Row is null)
        {
            Tip("hero.level.top");
            return;
        }
        Spend(
            Price, EOpCode.RequestUpgradeItemCmd, new UpgradeItemRequest([item.Id], Auto: true),
            player => DevelopmentRules.Upgrade(player, [item.Id], isAuto: true),
            () => Celebrate("snd/upgrade"));
    }

    private void Celebrate(string sound)
    {
        AudioPoolManager.Instance.PlaySound(sound);
        if (IsDestroyed) return;
        FxTarget.Play("fx/window/upgrade");
        PreviewCtrl.Cheer();
    }
}
