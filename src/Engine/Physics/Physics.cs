namespace Engine;

/// <summary>Bodies and what they hit.</summary>
public static class Physics
{
    public static bool Running { get; set; } = true;

    internal static void Step(float seconds) { }

    internal static void Reset() { }
}
