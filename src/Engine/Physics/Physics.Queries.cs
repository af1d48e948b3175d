using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Finds colliders. Methods with several results fill the caller's buffer, and leave out what has no room there.</summary>
public static partial class Physics
{
    private const float MaxDistance = 10000, PickRadius = 0.01f;

    private static readonly List<Hit> Hits = [];
    private static readonly List<Collider> Found = [];
    private static readonly Collider[] Picked = new Collider[64];
    private static readonly DynamicTree.RayCastFilterPre RayFilter = MatchesQuery;

    // A ray that starts inside a shape hits it with a normal of zero.
    private static readonly DynamicTree.RayCastFilterPost StopAtRayHit = static hit => hit.Normal != JVector.Zero, CollectRayHits = Collect;
    private static readonly DynamicTree.SweepCastFilterPre SweepFilter = MatchesQuery;
    private static readonly DynamicTree.SweepCastFilterPost CollectSweepHits = Collect;
    private static readonly DynamicTree.FindNearestFilterPre OverlapFilter = MatchesQuery;
    private static readonly DynamicTree.FindNearestFilterPost CollectOverlaps = Collect;

    // Arguments of the query that is running. The filters above read them here, so that no query needs closures.
    private static int queryMask;
    private static bool queryTriggers;
    private static Vector3 queryFrom, queryDirection;

    /// <summary>Finds the nearest collider on a line. Those in which the line starts are ignored.</summary>
    public static bool Raycast(Vector3 from, Vector3 direction, float length, int mask, out Hit hit, bool triggers = false)
    {
        hit = default;
        if (!BeginQuery(from, direction, ref length, mask, triggers)) return false;
        if (!TreeOf(mask).RayCast(from, queryDirection, length, RayFilter, StopAtRayHit, out var proxy, out var normal, out var distance)) return false;
        hit = new Hit(from + queryDirection * distance, normal, distance, ((IPart)proxy!).Collider);
        return true;
    }

    /// <summary>Finds all colliders on a line, the nearest first.</summary>
    /// <returns>Number of hits in the buffer.</returns>
    public static int RaycastAll(Vector3 from, Vector3 direction, float length, int mask, Span<Hit> hits, bool triggers = false)
    {
        if (!BeginQuery(from, direction, ref length, mask, triggers)) return 0;
        World.DynamicTree.RayCast(from, queryDirection, length, RayFilter, CollectRayHits, out _, out _, out _);
        return CopyHits(hits);
    }

    /// <summary>Finds all colliders that a moving capsule meets, the nearest first. Those that it overlaps from the start have distance 0.</summary>
    /// <param name="end">Centre of the half sphere at one end.</param>
    /// <param name="otherEnd">Centre of the half sphere at the other end.</param>
    public static int CapsuleCastAll(
        Vector3 end, Vector3 otherEnd, float radius, Vector3 direction, float length, int mask, Span<Hit> hits, bool triggers = false)
    {
        if (!BeginQuery((end + otherEnd) / 2, direction, ref length, mask, triggers)) return 0;
        JQuaternion rotation = RotationFromUp(end - otherEnd);
        World.DynamicTree.SweepCastCapsule(radius, Vector3.Distance(end, otherEnd) / 2, rotation, queryFrom, queryDirection, length,
            SweepFilter, CollectSweepHits, out _, out _, out _, out _, out _);
        return CopyHits(hits);
    }

    /// <summary>Finds all colliders that reach into a sphere, the oldest first.</summary>
    public static int OverlapSphere(Vector3 centre, float radius, int mask, Span<Collider> colliders, bool triggers = true)
    {
        if (!(radius > 0)) return 0;
        UpdateMovedSolids();
        Found.Clear();
        queryMask = mask;
        queryTriggers = triggers;
        World.DynamicTree.FindNearestSphere(radius, centre, Num.Epsilon, OverlapFilter, CollectOverlaps, out _, out _, out _, out _, out _);
        Found.Sort(static (one, other) => one.CreationNumber.CompareTo(other.CreationNumber));
        var count = Math.Min(Found.Count, colliders.Length);
        for (var i = 0; i < count; i++) colliders[i] = Found[i];
        return count;
    }

    /// <summary>Returns the collider at a point of a 2D scene; of several, the one that is drawn on top.</summary>
    public static Collider? Pick(Vector3 point, int mask = LayerMasks.Everything)
    {
        Collider? top = null;
        foreach (var collider in Picked.AsSpan(0, OverlapSphere(point, PickRadius, mask, Picked)))
        {
            if (top is null || Order(collider) > Order(top)) top = collider;
        }
        return top;

        static int Order(Collider collider) => collider.Get<Renderer>()?.SortingOrder ?? int.MinValue;
    }

    private static DynamicTree TreeOf(int mask) => (mask & LayerMasks.Units) == 0 ? NonUnitPart.Tree : World.DynamicTree;

    private static bool BeginQuery(Vector3 from, Vector3 direction, ref float length, int mask, bool triggers)
    {
        var size = direction.Length();
        if (!(length >= Num.Epsilon) || !(size >= Num.Epsilon)) return false;
        UpdateMovedSolids();
        Hits.Clear();
        length = Math.Min(length, MaxDistance);
        queryFrom = from;
        queryDirection = direction / size;
        queryMask = mask;
        queryTriggers = triggers;
        return true;
    }

    private static bool MatchesQuery(IDynamicTreeProxy proxy)
    {
        var collider = ((IPart)proxy).Collider;
        return (queryMask & 1 << collider.Object.Layer) != 0 && (queryTriggers || !collider.Trigger) && collider.IsRunning;
    }

    // These methods store each hit and return false: the search then goes on and finds all of them.

    private static bool Collect(DynamicTree.RayCastResult hit)
    {
        if (hit.Normal != JVector.Zero) Collect(hit.Entity!, queryFrom + queryDirection * hit.Lambda, hit.Normal, hit.Lambda);
        return false;
    }

    private static bool Collect(DynamicTree.SweepCastResult hit)
    {
        if (hit.Lambda > 0) Collect(hit.Entity!, hit.PointB, hit.Normal, hit.Lambda);
        else Collect(hit.Entity!, queryFrom, -queryDirection, distance: 0);
        return false;
    }

    private static bool Collect(DynamicTree.FindNearestResult hit)
    {
        var collider = ((IPart)hit.Entity!).Collider;
        if (hit.Distance <= 0 && !Found.Contains(collider)) Found.Add(collider);
        return false;
    }

    private static void Collect(IDynamicTreeProxy proxy, Vector3 point, Vector3 normal, float distance) =>
        Hits.Add(new Hit(point, normal, distance, ((IPart)proxy).Collider));

    private static int CopyHits(Span<Hit> hits)
    {
        Hits.Sort(static (one, other) => one.Distance != other.Distance
            ? one.Distance.CompareTo(other.Distance)
            : one.Collider.CreationNumber.CompareTo(other.Collider.CreationNumber));
        var count = 0;
        for (var i = 0; i < Hits.Count && count < hits.Length; i++)
        {
            if (!Contains(hits[..count], Hits[i].Collider)) hits[count++] = Hits[i];
        }
        return count;
    }

    /// <summary>Whether the collider is already among the hits. A mesh counts once, however many of its triangles are hit.</summary>
    private static bool Contains(ReadOnlySpan<Hit> hits, Collider collider)
    {
        foreach (var hit in hits)
        {
            if (hit.Collider == collider) return true;
        }
        return false;
    }

    /// <summary>Returns the rotation that turns the y axis to this direction; none for straight down, as capsules look the same upside down.</summary>
    private static Quaternion RotationFromUp(Vector3 offset)
    {
        var length = offset.Length();
        if (length < Num.Epsilon || offset.Y <= -length * 0.9999f) return Quaternion.Identity;
        offset /= length;
        return Quaternion.Normalize(new Quaternion(Vector3.Cross(Vector3.UnitY, offset), 1 + offset.Y));
    }
}
