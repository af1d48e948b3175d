namespace Engine;

/// <summary>Turns presses into events of the interface.</summary>
public static class Pointers
{
    internal static void Update() { }

    internal static void Reset() { }
}
