namespace Client;

/// <summary>Upgrades a piece of equipment, puts it on or takes it off, locks it, and leads to its affixes and sockets.</summary>
public sealed class EquipUpgradeWnd : WindowComponent
{
    public EquipSheet Sheet = null!;
    public PriceItem RewardItemStrengthen = null!, PriceAuto = null!;
    public UIButton ButtonEquiped = null!, ButtonUnEquiped = null!, ButtonLocked = null!, ButtonUnlock = null!, ButtonRefinement = null!;

    private PackageItemData item = null!;

    private EquipAttribConfig? Level => EquipAttribConfigTable.Instance.Get(item.ConfigId, item.EquipExt.Level);

    public void Bind(PackageItemData piece)
    {
        item = piece;
        ShowPiece();
    }

    /// <summary>Shows the total price of all levels that the player can pay for.</summary>
    public override void OnRefresh()
    {
        if (item is not null) PriceAuto.ShowTotal(HeroAttributeCalc.CountAffordableHeroLevels(Player, item).Costs);
    }

    private void ShowPiece()
    {
        OnRefresh();
        Sheet.Bind(item);
        RewardItemStrengthen.Show(Level?.UpgradeCost ?? []);
        ButtonRefinement.SetActive(item.EquipExt.Affixes.Count > 0);
        ShowState();
    }

    private void ShowState()
    {
        var state = item.EquipExt;
        ButtonEquiped.SetActive(!state.IsEquipped);
        ButtonUnEquiped.SetActive(state.IsEquipped);
        ButtonLocked.SetActive(!state.Locked);
        ButtonUnlock.SetActive(state.Locked);
    }

    /// <param name="auto">True from the button that raises the piece as far as the player can pay, false from the one for a single level.</param>
    private void OnClickButtonStrengthen(bool auto)
    {
        if (Level is not { } level) return;
        if (DevelopmentRules.GetMaxLevel(item) == item.EquipExt.Level)
        {
            Tip("gear.highest");
            return;
        }
        Spend(
            level.UpgradeCost, EOpCode.RequestUpgradeItemCmd, new UpgradeItemRequest([item.Id], auto),
            player => DevelopmentRules.Upgrade(player, [item.Id], auto),
            () =>
            {
                AudioPoolManager.Instance.PlaySound("snd/upgrade");
                if (IsDestroyed) return;
                ShowPiece();
                Sheet.Cheer();
            });
    }

    /// <param name="equiped">True from the button that puts the piece on, false from the one that takes it off.</param>
    private void OnClickButtonEquiped(bool equiped) => GearChange.Wear([item.Id], equiped, OnClickButtonClose);

    /// <param name="locked">True from the open padlock, which locks the piece; false from the closed one.</param>
    private void OnClickButtonLocked(bool locked) => ChangePlayer(
        EOpCode.RequestLockedItemCmd, new LockedItemRequest(item.Id, locked), player => DevelopmentRules.Lock(player, item.Id, locked), () =>
        {
            Tip(locked ? "gear.locked" : "gear.unlocked");
            if (!IsDestroyed) ShowState();
        });

    private void OnClickButtonRefinement() => Develop(static host => host.OnClickToggleRefinement());

    private void OnClickButtonSoket() => Develop(static host => host.OnClickToggleSoket());

    private void Develop(Action<RuneDevelopWnd> chooseTab)
    {
        Window<RuneDevelopWnd>.OpenAsync(host =>
        {
            host.BindItem(item);
            chooseTab(host);
        });
        Window<RuneDevelopWnd>.OnClose = () =>
        {
            if (!IsDestroyed) ShowPiece();
        };
    }
}
