namespace Client;

/// <summary>A section of a <see cref="BagList"/>: a title and the items below it.</summary>
public sealed class BagSection : UIView
{
    public UIText TextTitle = null!, TextCount = null!;
    public UIToggle ToggleAll = null!;
    public PackageMainItem PackageMainItem = null!;

    /// <summary>PointerClick is raised when an item is tapped, Change when the tick for all of them is tapped.</summary>
    public UIEvent PointerClick = new(), Change = new();

    public IEnumerable<PackageMainItem> Cells => PackageMainItem.ShownCells();

    public void Bind(string title, string tone, IReadOnlyCollection<PackageItemData> items)
    {
        this.Tone = tone;
        TextTitle.Text = title;
        TextCount.Text = $"{items.Count}";
        ToggleAll.IsOn = false;
        PackageMainItem.Fill(items, static (cell, item) => cell.Bind(item));
    }

    private void OnClickPackageMainItem(PackageMainItem cell) => PointerClick.Raise(cell.Object);

    private void OnClickToggleAll() => Change.Raise(Object);
}
