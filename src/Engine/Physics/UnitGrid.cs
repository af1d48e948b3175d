using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Finds the units near a position without testing all of them. They are returned in the order in which they were added.</summary>
public sealed class UnitGrid<T> where T : class
{
    private const float CellSize = 2;
    private const int BucketCount = 1024;

    /// <summary>From this radius on it is faster to test every unit than to walk through the cells.</summary>
    private const float MaxCellRadius = 32;

    private readonly List<Spot>[] buckets = [.. Enumerable.Range(0, BucketCount).Select(_ => new List<Spot>(4))];
    private readonly Dictionary<T, Member> members = [];
    private readonly List<Member> moved = [];

    // All units. Searches collect their keys, which can be sorted without moving references: the upper half of a key is the order of adding, the lower
    // half the index in this list.
    private readonly List<T?> units = [];
    private readonly Stack<int> freeIndices = [];
    private readonly List<long> near = [];
    private int addedCount;

    /// <summary>Radius of the largest unit.</summary>
    private float maxSize;

    /// <param name="unit">The unit.</param>
    /// <param name="transform">Transform of the unit, whose position the grid follows from now on.</param>
    /// <param name="size">Radius of the unit's body on the ground.</param>
    public void Add(T unit, Transform transform, float size = 0)
    {
        if (members.ContainsKey(unit)) return;
        if (!freeIndices.TryPop(out var index))
        {
            index = units.Count;
            units.Add(null);
        }
        units[index] = unit;
        var member = new Member(this, transform, new Spot { Key = (long)++addedCount << 32 | (uint)index, Size = size });
        members[unit] = member;
        maxSize = MathF.Max(maxSize, size);
        BucketOf(member.Spot.Column, member.Spot.Row).Add(member.Spot);
        transform.Moved += member.Queue;
        member.Queue(transform);
    }

    public void Remove(T unit)
    {
        if (!members.Remove(unit, out var member)) return;
        member.Transform.Moved -= member.Queue;
        moved.Remove(member);
        RemoveFromBucket(member.Spot);
        units[(int)member.Spot.Key] = null;
        freeIndices.Push((int)member.Spot.Key);
        if (member.Spot.Size < maxSize) return;
        maxSize = 0;
        foreach (var other in members.Values) maxSize = MathF.Max(maxSize, other.Spot.Size);
    }

    /// <summary>Fills the list with all units whose bodies may reach into a circle on the ground, whatever their height.</summary>
    public void Find(Vector3 centre, float radius, List<T> found)
    {
        foreach (var member in moved) UpdateCell(member);
        moved.Clear();
        var reach = radius + maxSize;
        if (reach > MaxCellRadius)
        {
            foreach (var member in members.Values)
                if (IsNear(member.Spot, centre, radius)) near.Add(member.Spot.Key);
        }
        else
        {
            var firstRow = CellIndex(centre.Z - reach);
            var lastRow = CellIndex(centre.Z + reach);
            var lastColumn = CellIndex(centre.X + reach);
            for (var column = CellIndex(centre.X - reach); column <= lastColumn; column++)
                for (var row = firstRow; row <= lastRow; row++) Gather(column, row, centre, radius);
        }
        CollectionsMarshal.AsSpan(near).Sort();
        found.Clear();
        foreach (var key in near) found.Add(units[(int)key]!);
        near.Clear();
    }

    private static int CellIndex(float coordinate) => (int)MathF.Floor(coordinate / CellSize);

    /// <summary>Returns the units of a cell, and of others that share its bucket.</summary>
    private List<Spot> BucketOf(int column, int row) => buckets[(column * 31 + row) & (BucketCount - 1)];

    private void Gather(int column, int row, Vector3 centre, float radius)
    {
        foreach (ref var spot in CollectionsMarshal.AsSpan(BucketOf(column, row)))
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

    private void UpdateCell(Member member)
    {
        member.IsQueued = false;
        RemoveFromBucket(member.Spot);
        var position = member.Transform.Position;
        member.Spot.X = position.X;
        member.Spot.Z = position.Z;
        member.Spot.Column = CellIndex(position.X);
        member.Spot.Row = CellIndex(position.Z);
        BucketOf(member.Spot.Column, member.Spot.Row).Add(member.Spot);
    }

    private void RemoveFromBucket(in Spot spot)
    {
        var bucket = BucketOf(spot.Column, spot.Row);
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
