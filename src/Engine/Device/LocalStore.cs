namespace Engine;

/// <summary>Small values that survive the program.</summary>
public static class LocalStore
{
    internal static void WriteChanges() { }
}
