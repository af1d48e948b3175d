namespace Engine;

/// <summary>Moves the particles that run by themselves.</summary>
public static class Emitters
{
    internal static void Update() { }
}
