namespace Engine;

/// <summary>Where pooled things wait for their next use: awake, but never drawn, hit, heard or collided with.</summary>
public static class Parking
{
    public static readonly Vector3 Place = new(5000, 5000, 0);

    public static bool Holds(Vector3 place) => place is { X: > 4000, Y: > 4000 };
}
