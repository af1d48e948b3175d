namespace Engine;

/// <summary>Values that change over time.</summary>
public static class Tweens
{
    internal static void Update(float delta, float unscaledDelta) { }

    internal static void Reset() { }
}
