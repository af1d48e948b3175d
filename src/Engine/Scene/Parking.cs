namespace Engine;

/// <summary>Where pooled objects wait for their next use. They stay active, but no camera sees them, and nothing hits or touches them.</summary>
public static class Parking
{
    public static readonly Vector3 Position = new(5000, 5000, 0);

    /// <summary>Objects count as parked when both x and y are beyond this coordinate. No scene is that large.</summary>
    internal const float Border = 4000;

    public static bool Holds(Vector3 position) => position is { X: > Border, Y: > Border };
}
