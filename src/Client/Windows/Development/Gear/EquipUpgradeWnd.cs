namespace Client;

/// <summary>Upgrades a piece of equipment, puts it on or takes it off, locks it, and leads to its affixes and sockets.</summary>
public sealed class EquipUpgradeWnd : WindowComponent
{
    public EquipSheet Sheet = null!;
    public PriceItem RewardItemStrengthen = null!;
    public UIButton ButtonEquiped = null!, ButtonUnEquiped = null!, ButtonLocked = null!, ButtonUnlock = null!, ButtonRefinement = null!;

    private PackageItemData item = null!;

    private EquipAttribConfig? Level => EquipAttribConfigTable.Instance.Get(item.ConfigId, item.EquipExt.Level);

    public void Bind(PackageItemData piece)
    {
        item = piece;
        ShowPiece();
    }

    public override void ReloadData() => ShowPiece();

    private void ShowPiece()
    {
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
        if (Level is not { } level || !UIHelper.CanPay(level.UpgradeCost)) return;
        if (DevelopmentRules.GetMaxLevel(item) == item.EquipExt.Level)
        {
            Tip("gear.highest");
            return;
        }
        SendRequest(EOpCode.RequestUpgradeItemCmd, new UpgradeItemRequest([item.Id], auto), _ =>
        {
            ReloadIfRefused(DevelopmentRules.Upgrade(Player, [item.Id], auto));
            AudioPoolManager.Instance.PlaySound("snd/upgrade");
            if (IsDestroyed) return;
            ShowPiece();
            Sheet.Cheer();
        });
    }

    /// <param name="equiped">True from the button that puts the piece on, false from the one that takes it off.</param>
    private void OnClickButtonEquiped(bool equiped) => SendRequest(EOpCode.RequestItemEquipedCmd, new ItemEquipedRequest([item.Id], equiped), _ =>
    {
        ReloadIfRefused(GearChange.Wear(Player, [item.Id], equiped));
        AudioPoolManager.Instance.PlaySound(equiped ? "snd/equip" : "snd/unequip");
        OnClickButtonClose();
    });

    /// <param name="locked">True from the open padlock, which locks the piece; false from the closed one.</param>
    private void OnClickButtonLocked(bool locked) => SendRequest(EOpCode.RequestLockedItemCmd, new LockedItemRequest(item.Id, locked), _ =>
    {
        ReloadIfRefused(DevelopmentRules.Lock(Player, item.Id, locked));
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
