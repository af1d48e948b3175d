namespace Engine;

/// <summary>Where pooled objects wait for their next use. They stay active, which is cheaper than switching them off and on, but nothing draws, hears or hits them.</summary>
public static class Parking
{
    public static readonly Vector3 Position = new(5000, 5000, 0);

    public static bool Holds(Vector3 position) => position is { X: > 4000, Y: > 4000 };
}
