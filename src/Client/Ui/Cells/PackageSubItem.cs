namespace Client;

/// <summary>What is seen of a thing in a long bag.</summary>
public sealed class PackageSubItem : PackageItem;
