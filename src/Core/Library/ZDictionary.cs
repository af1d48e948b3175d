namespace Core;

/// <summary>
/// A dictionary that is rented and given back. One that owns its values gives each of them back to its pool
/// when it leaves: by removal, by another value under its key, or with all the others.
/// </summary>
public sealed class ZDictionary<TKey, TValue> : Dictionary<TKey, TValue>, IDictionary<TKey, TValue>, IObjPooled where TKey : notnull
{
    private static readonly ZObjectPool<ZDictionary<TKey, TValue>> Pool = new(static () => new ZDictionary<TKey, TValue>(null));

    private bool owns;

    private ZDictionary(IEqualityComparer<TKey>? comparer) : base(comparer) { }

    public new TValue this[TKey key]
    {
        get => base[key];
        set
        {
            if (owns && TryGetValue(key, out var old)) (old as IObjPooled)?.Recycle();
            base[key] = value;
        }
    }

    /// <param name="capacity">How many pairs it takes before it grows.</param>
    /// <param name="recyclePooledObj">Whether it owns its values. They must then stand in it once, and be held by nobody else.</param>
    /// <param name="comparer">Of the keys; none for their own equality.</param>
    public static ZDictionary<TKey, TValue> Rent(int capacity = 8, bool recyclePooledObj = false, IEqualityComparer<TKey>? comparer = null)
    {
        if (capacity <= 0) throw new InvalidOperationException("A dictionary needs room for one pair at least.");
        if (recyclePooledObj && typeof(IObjPooled).IsAssignableFrom(typeof(TKey)))
            throw new NotSupportedException("Only values can be owned, not keys.");
        var map = Pool.Rent();
        // The comparer belongs to a dictionary for life.
        if (!map.Comparer.Equals(comparer ?? EqualityComparer<TKey>.Default)) map = new ZDictionary<TKey, TValue>(comparer);
        map.owns = recyclePooledObj;
        map.EnsureCapacity(capacity);
        return map;
    }

    /// <summary>Gives back what a variable holds, and empties the variable.</summary>
    public static void Return(ref ZDictionary<TKey, TValue>? map) => Pool.Return(ref map);

    public void Recycle() => Pool.Recycle(this);

    void IObjPooled.OnRent() { }

    void IObjPooled.OnRecycle() => Clear();

    public new bool Remove(TKey key)
    {
        if (!base.Remove(key, out var old)) return false;
        if (owns) (old as IObjPooled)?.Recycle();
        return true;
    }

    public new void Clear()
    {
        if (owns)
        {
            foreach (var value in Values) (value as IObjPooled)?.Recycle();
        }
        base.Clear();
    }

    public new Enumerator GetEnumerator() => new(this);

    /// <summary>A walk in which every pair that comes or goes is an error.</summary>
    public new struct Enumerator(ZDictionary<TKey, TValue> map)
    {
        private readonly int count = map.Count;
        private Dictionary<TKey, TValue>.Enumerator pairs = ((Dictionary<TKey, TValue>)map).GetEnumerator();

        public readonly KeyValuePair<TKey, TValue> Current => pairs.Current;

        public bool MoveNext() =>
            count == map.Count ? pairs.MoveNext() : throw new InvalidOperationException("The dictionary was changed while it was walked.");
    }
}
