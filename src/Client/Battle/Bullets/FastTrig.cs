namespace Client;

/// <summary>Angles and overlaps for the many hit tests of a fight.</summary>
public static class FastTrig
{
    /// <param name="center">Of the sphere.</param>
    /// <param name="radius">Of the sphere.</param>
    /// <param name="box">Middle of the box.</param>
    /// <param name="rotation">Of the box.</param>
    /// <param name="half">Half of the box's size.</param>
    public static bool SphereOverlapsBox(Vector3 center, float radius, Vector3 box, Quaternion rotation, Vector3 half)
    {
        var local = Vector3.Transform(center - box, Quaternion.Inverse(rotation));
        return Vector3.DistanceSquared(local, Vector3.Clamp(local, -half, half)) <= radius * radius;
    }
}
