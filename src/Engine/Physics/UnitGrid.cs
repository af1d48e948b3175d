using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Finds the units near a position without testing all of them. They are returned in the order in which they were added.</summary>
public sealed class UnitGrid<T> where T : class
{
    private const float Cell = 2;
    private const int Buckets = 1024;

    /// <summary>From this radius on it is faster to test every unit than to walk through the cells.</summary>
    private const float MaxCellRadius = 32;

    private readonly List<Spot>[] buckets = [.. Enumerable.Range(0, Buckets).Select(_ => new List<Spot>(4))];
    private readonly Dictionary<T, Member> members = [];
    private readonly List<Member> moved = [];

    // Units by their index. Searches collect keys, which can be sorted without moving references: the upper half is the order of adding, the lower
    // half the index.
    private readonly List<T?> seats = [];
    private readonly Stack<int> freeSeats = [];
    private readonly List<long> near = [];
    private int added;
    private float largest;

    /// <param name="transform">Its position, which is followed from now on.</param>
    /// <param name="size">Radius of its body on the ground.</param>
    public void Add(T unit, Transform transform, float size = 0)
    {
        if (members.ContainsKey(unit)) return;
        if (!freeSeats.TryPop(out var seat))
        {
            seat = seats.Count;
            seats.Add(null);
        }
        seats[seat] = unit;
        var member = new Member(this, transform, new Spot { Key = (long)++added << 32 | (uint)seat, Size = size });
        members[unit] = member;
        largest = MathF.Max(largest, size);
        BucketOf(member.Spot).Add(member.Spot);
        transform.Moved += member.Queue;
        member.Queue(transform);
    }

    public void Remove(T unit)
    {
        if (!members.Remove(unit, out var member)) return;
        member.Transform.Moved -= member.Queue;
        moved.Remove(member);
        TakeOut(member.Spot);
        seats[(int)member.Spot.Key] = null;
        freeSeats.Push((int)member.Spot.Key);
        if (member.Spot.Size < largest) return;
        largest = 0;
        foreach (var other in members.Values) largest = MathF.Max(largest, other.Spot.Size);
    }

    /// <summary>Fills the list with all units whose bodies may reach into a circle on the ground, whatever their height.</summary>
    public void Find(Vector3 centre, float radius, List<T> found)
    {
        foreach (var member in moved) Sort(member);
        moved.Clear();
        var reach = radius + largest;
        if (reach > MaxCellRadius)
        {
            foreach (var member in members.Values)
                if (IsNear(member.Spot, centre, radius)) near.Add(member.Spot.Key);
        }
        else
        {
            var firstRow = Line(centre.Z - reach);
            var lastRow = Line(centre.Z + reach);
            var lastColumn = Line(centre.X + reach);
            for (var column = Line(centre.X - reach); column <= lastColumn; column++)
                for (var row = firstRow; row <= lastRow; row++) Gather(column, row, centre, radius);
        }
        CollectionsMarshal.AsSpan(near).Sort();
        found.Clear();
        foreach (var key in near) found.Add(seats[(int)key]!);
        near.Clear();
    }

    private static int Line(float coordinate) => (int)MathF.Floor(coordinate / Cell);

    private List<Spot> BucketOf(in Spot spot) => buckets[(spot.Column * 31 + spot.Row) & (Buckets - 1)];

    private void Gather(int column, int row, Vector3 centre, float radius)
    {
        foreach (ref var spot in CollectionsMarshal.AsSpan(buckets[(column * 31 + row) & (Buckets - 1)]))
        {
            if (IsNear(spot, centre, radius) && spot.Column == column && spot.Row == row) near.Add(spot.Key);
        }
    }

    private static bool IsNear(in Spot spot, Vector3 centre, float radius)
    {
        var x = spot.X - centre.X;
        var z = spot.Z - centre.Z;
        var reach = radius + spot.Size;
        return x * x + z * z <= reach * reach;
    }

    private void Sort(Member member)
    {
        member.IsQueued = false;
        TakeOut(member.Spot);
        var position = member.Transform.Position;
        member.Spot.X = position.X;
        member.Spot.Z = position.Z;
        member.Spot.Column = Line(position.X);
        member.Spot.Row = Line(position.Z);
        BucketOf(member.Spot).Add(member.Spot);
    }

    private void TakeOut(in Spot spot)
    {
        var bucket = BucketOf(spot);
        for (var i = 0; i < bucket.Count; i++)
        {
            if (bucket[i].Key != spot.Key) continue;
            bucket[i] = bucket[^1];
            bucket.RemoveAt(bucket.Count - 1);
            return;
        }
    }

    /// <summary>What a search has to know about a unit. The spots of a bucket lie side by side in memory, which makes searching fast.</summary>
    private struct Spot
    {
        public float X, Z, Size;
        public int Column, Row;
        public long Key;
    }

    private sealed class Member(UnitGrid<T> grid, Transform transform, Spot spot)
    {
        public readonly Transform Transform = transform;
        public Spot Spot = spot;
        public bool IsQueued;

        public void Queue(Transform _)
        {
            if (IsQueued) return;
            IsQueued = true;
            grid.moved.Add(this);
        }
    }
}
