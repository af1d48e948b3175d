namespace Client;

/// <summary>Physics queries of the battle. The next query overwrites the results in the buffers. For a single ray see <see cref="Physics.Raycast"/>.</summary>
public static class PhysicsQuery
{
    private const int BufferSize = 64;

    public static Hit[] HitBuffer { get; } = new Hit[BufferSize];

    public static Collider[] ColliderBuffer { get; } = new Collider[BufferSize];

    /// <summary>Finds the first collider between two points.</summary>
    public static bool LinecastNearest(Vector3 from, Vector3 to, int mask, out Hit hit) =>
        Physics.Raycast(from, to - from, Vector3.Distance(from, to), mask, out hit);

    /// <summary>Finds the colliders in the path of a moving capsule, the nearest first.</summary>
    /// <returns>Number of hits in <see cref="HitBuffer"/>.</returns>
    public static int CapsuleCastAll(Vector3 end, Vector3 otherEnd, float radius, Vector3 direction, float length, int mask) =>
        Physics.CapsuleCastAll(end, otherEnd, radius, direction, length, mask, HitBuffer);

    /// <summary>Finds the colliders that reach into a sphere, triggers included.</summary>
    /// <returns>Number of colliders in <see cref="ColliderBuffer"/>.</returns>
    public static int OverlapSphere(Vector3 centre, float radius, int mask) => Physics.OverlapSphere(centre, radius, mask, ColliderBuffer);
}
