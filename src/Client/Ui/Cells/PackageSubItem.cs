namespace Client;

/// <summary>What is seen of a thing in a long bag. Its row answers for it.</summary>
public sealed class PackageSubItem : PackageItem
{
    protected override void WhenClicked(PointerEvent press)
    {
        var row = Object.GetInParents<PackageMainItem>()!;
        row.PointerClick.Raise(row.Object);
    }
}
