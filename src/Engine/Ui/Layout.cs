namespace Engine;

/// <summary>Lays out what has changed.</summary>
public static class Layout
{
    internal static void Update() { }
}
