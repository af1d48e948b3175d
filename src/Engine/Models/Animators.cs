namespace Engine;

/// <summary>Poses all models of a frame.</summary>
public static class Animators
{
    internal static void Update() { }
}
