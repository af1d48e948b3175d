namespace Client;

/// <summary>The visible cell of a <see cref="PackageMainItem"/>, to which it passes on taps.</summary>
public sealed class PackageSubItem : PackageItem
{
    protected override void WhenClicked(PointerEvent press)
    {
        var row = Object.GetInParents<PackageMainItem>()!;
        row.PointerClick.Raise(row.Object);
    }
}
