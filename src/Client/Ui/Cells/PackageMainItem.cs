namespace Client;

/// <summary>An item in a long list, and its state. It creates its cell when the player first scrolls to it.</summary>
public sealed class PackageMainItem : LazyItem<PackageSubItem>
{
    /// <summary>Raised when the cell is tapped.</summary>
    public UIEvent PointerClick = new();

    public PackageItemData? Item { get; private set; }

    /// <inheritdoc cref="PackageItem.Selected"/>
    public bool Selected { get; set => Change(ref field, value); }

    /// <inheritdoc cref="PackageItem.Locked"/>
    public bool Locked { get; set => Change(ref field, value); }

    /// <inheritdoc cref="PackageItem.EquipLocked"/>
    public bool EquipLocked { get; set => Change(ref field, value); }

    /// <summary>Whether the player has not looked at the item yet.</summary>
    public bool New { get; set => Change(ref field, value); }

    /// <inheritdoc cref="PackageItem.Nofify"/>
    public bool Nofify { get; set => Change(ref field, value); }

    /// <inheritdoc cref="PackageItem.CanUpgrade"/>
    public bool CanUpgrade { get; set => Change(ref field, value); }

    public void Bind(PackageItemData item)
    {
        Item = item;
        Refresh();
        this.SetActive(true);
    }

    /// <summary>Empties the cell.</summary>
    public void OnReset()
    {
        Item = null;
        Selected = false;
        Locked = false;
        EquipLocked = false;
        New = false;
        Nofify = false;
        CanUpgrade = false;
        SubItem?.OnReset();
    }

    protected override void Show(PackageSubItem cell)
    {
        if (!cell.Object.Active) cell.SetActive(true);
        if (Item is not null) cell.Bind(Item);
        cell.Selected = Selected;
        cell.Locked = Locked;
        cell.EquipLocked = EquipLocked;
        cell.Nofify = Nofify;
        cell.CanUpgrade = CanUpgrade;
        // Only one badge at a time.
        cell.New = New && !Nofify && !CanUpgrade;
    }

    private void Change(ref bool state, bool value)
    {
        if (state == value) return;
        state = value;
        Refresh();
    }
}
