namespace Client;

/// <summary>The battle's questions about the world. A list of answers holds until the next question; a nearest ray is <see cref="Physics.Raycast"/>.</summary>
public static class PhysicsQuery
{
    private const int Most = 64;

    public static Hit[] HitBuffer { get; } = new Hit[Most];

    public static Collider[] ColliderBuffer { get; } = new Collider[Most];

    /// <summary>The first thing between two places.</summary>
    public static bool LinecastNearest(Vector3 from, Vector3 to, int mask, out Hit hit) =>
        Physics.Raycast(from, to - from, Vector3.Distance(from, to), mask, out hit);

    /// <summary>What a moving capsule meets, the nearest first.</summary>
    /// <returns>How many of them are in <see cref="HitBuffer"/>.</returns>
    public static int CapsuleCastAll(Vector3 end, Vector3 otherEnd, float radius, Vector3 direction, float length, int mask) =>
        Physics.CapsuleCastAll(end, otherEnd, radius, direction, length, mask, HitBuffer);

    /// <summary>What reaches into a ball, triggers included.</summary>
    /// <returns>How many of them are in <see cref="ColliderBuffer"/>.</returns>
    public static int OverlapSphere(Vector3 centre, float radius, int mask) => Physics.OverlapSphere(centre, radius, mask, ColliderBuffer);
}
