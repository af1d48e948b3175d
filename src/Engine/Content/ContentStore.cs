namespace Engine;

/// <summary>Loads what the packer made.</summary>
public static class ContentStore
{
    internal static void Deliver() { }

    internal static void Reset() { }
}
