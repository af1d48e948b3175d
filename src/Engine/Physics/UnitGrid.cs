namespace Engine;

/// <summary>Finds who is near a place without asking everybody. Those found come in the order in which they were added.</summary>
public sealed class UnitGrid<T> where T : class
{
    private const float Cell = 4;
    private const int Buckets = 256;

    private readonly List<Entry>[] buckets = [.. Enumerable.Range(0, Buckets).Select(_ => new List<Entry>())];
    private readonly Dictionary<T, Entry> entries = [];
    private readonly List<Entry> moved = [], near = [];
    private int added;

    public void Add(T unit, Transform transform)
    {
        if (entries.ContainsKey(unit)) return;
        var entry = new Entry(this, unit, transform, ++added);
        entries[unit] = entry;
        BucketOf(entry.Column, entry.Row).Add(entry);
        transform.Moved += entry.Queue;
        entry.Queue(transform);
    }

    public void Remove(T unit)
    {
        if (!entries.Remove(unit, out var entry)) return;
        entry.Transform.Moved -= entry.Queue;
        moved.Remove(entry);
        BucketOf(entry.Column, entry.Row).Remove(entry);
    }

    /// <summary>Fills in all that stand in a circle on the ground, whatever their height.</summary>
    public void Find(Vector3 centre, float radius, List<T> found)
    {
        found.Clear();
        foreach (var entry in moved) Sort(entry);
        moved.Clear();
        for (var column = Line(centre.X - radius); column <= Line(centre.X + radius); column++)
        {
            for (var row = Line(centre.Z - radius); row <= Line(centre.Z + radius); row++) Gather(column, row, centre, radius);
        }
        near.Sort(static (one, other) => one.Number.CompareTo(other.Number));
        foreach (var entry in near) found.Add(entry.Unit);
        near.Clear();
    }

    private static int Line(float place) => (int)MathF.Floor(place / Cell);

    private List<Entry> BucketOf(int column, int row) => buckets[(column * 31 + row) & (Buckets - 1)];

    private void Gather(int column, int row, Vector3 centre, float radius)
    {
        foreach (var entry in BucketOf(column, row))
        {
            if (entry.Column != column || entry.Row != row) continue;
            var (x, z) = (entry.Place.X - centre.X, entry.Place.Z - centre.Z);
            if (x * x + z * z <= radius * radius) near.Add(entry);
        }
    }

    private void Sort(Entry entry)
    {
        entry.IsQueued = false;
        entry.Place = entry.Transform.Position;
        var (column, row) = (Line(entry.Place.X), Line(entry.Place.Z));
        if (column == entry.Column && row == entry.Row) return;
        BucketOf(entry.Column, entry.Row).Remove(entry);
        (entry.Column, entry.Row) = (column, row);
        BucketOf(column, row).Add(entry);
    }

    private sealed class Entry(UnitGrid<T> grid, T unit, Transform transform, int number)
    {
        public readonly T Unit = unit;
        public readonly Transform Transform = transform;
        public readonly int Number = number;
        public Vector3 Place;
        public int Column, Row;
        public bool IsQueued;

        public void Queue(Transform _)
        {
            if (IsQueued) return;
            IsQueued = true;
            grid.moved.Add(this);
        }
    }
}
