using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Core;

/// <summary>
/// A dictionary that is rented and given back. One that owns its values gives each of them back to its pool
/// when it leaves: by removal, by another value under its key, or with all the others.
/// </summary>
public sealed partial class ZDictionary<TKey, TValue> : IDictionary<TKey, TValue>, IReadOnlyDictionary<TKey, TValue>, IObjPooled
    where TKey : notnull
{
    private static readonly ZObjectPool<ZDictionary<TKey, TValue>> Pool = new(static () => new ZDictionary<TKey, TValue>());
    private static readonly bool IsOfPooled = typeof(IObjPooled).IsAssignableFrom(typeof(TValue));

    private Dictionary<TKey, TValue> pairs = [];
    private bool owns;

    /// <summary>Whether it matters to anybody what leaves: it owns its values, or a walk may be under way.</summary>
    private bool isWatched;

    /// <summary>Somebody has the keys, over which a walk may begin unseen.</summary>
    private bool keysTaken;

    private ZDictionary() => Values = new ValueCollection(this);

    public int Count => pairs.Count;

    /// <summary>How many pairs it takes before it grows.</summary>
    public int Capacity => pairs.Capacity;

    public IEqualityComparer<TKey> Comparer => pairs.Comparer;

    public Dictionary<TKey, TValue>.KeyCollection Keys
    {
        get
        {
            keysTaken = true;
            return BeginWalk().Keys;
        }
    }

    public ValueCollection Values { get; }

    ICollection<TKey> IDictionary<TKey, TValue>.Keys => Keys;

    IEnumerable<TKey> IReadOnlyDictionary<TKey, TValue>.Keys => Keys;

    ICollection<TValue> IDictionary<TKey, TValue>.Values => Values;

    IEnumerable<TValue> IReadOnlyDictionary<TKey, TValue>.Values => Values;

    bool ICollection<KeyValuePair<TKey, TValue>>.IsReadOnly => false;

    public TValue this[TKey key]
    {
        get => pairs[key];
        set
        {
            // The new value then takes the place of the old one.
            if (isWatched) Remove(key);
            pairs[key] = value;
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
        if (!map.Comparer.Equals(comparer ?? EqualityComparer<TKey>.Default)) map.pairs = new Dictionary<TKey, TValue>(comparer);
        map.isWatched = map.owns = recyclePooledObj;
        map.pairs.EnsureCapacity(capacity);
        return map;
    }

    /// <summary>Gives back what a variable holds, and empties the variable.</summary>
    public static void Return(ref ZDictionary<TKey, TValue>? map) => Pool.Return(ref map);

    public void Recycle() => Pool.Recycle(this);

    void IObjPooled.OnRent() { }

    void IObjPooled.OnRecycle() => Clear();

    public void Add(TKey key, TValue value) => pairs.Add(key, value);

    void ICollection<KeyValuePair<TKey, TValue>>.Add(KeyValuePair<TKey, TValue> pair) => Add(pair.Key, pair.Value);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => pairs.TryGetValue(key, out value);

    public bool ContainsKey(TKey key) => pairs.ContainsKey(key);

    public bool ContainsValue(TValue value) => pairs.ContainsValue(value);

    bool ICollection<KeyValuePair<TKey, TValue>>.Contains(KeyValuePair<TKey, TValue> pair) => pairs.Contains(pair);

    public bool Remove(TKey key)
    {
        if (!isWatched) return pairs.Remove(key);
        if (!pairs.Remove(key, out var old)) return false;
        EndWalks(key);
        if (owns) GiveBack(old);
        return true;
    }

    bool ICollection<KeyValuePair<TKey, TValue>>.Remove(KeyValuePair<TKey, TValue> pair) => pairs.Contains(pair) && Remove(pair.Key);

    public void Clear()
    {
        if (owns)
        {
            foreach (var value in pairs.Values) GiveBack(value);
        }
        var keys = pairs.Keys.GetEnumerator();
        var endsWalks = isWatched && keys.MoveNext();
        // Even an empty one: new pairs would else take the places of those that were removed, the last one first.
        pairs.Clear();
        if (endsWalks) EndWalks(keys.Current);
    }

    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int index)
    {
        CheckCopy();
        ((ICollection<KeyValuePair<TKey, TValue>>)pairs).CopyTo(array, index);
    }

    public Dictionary<TKey, TValue>.Enumerator GetEnumerator() => BeginWalk().GetEnumerator();

    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private static void GiveBack(TValue? value) => (value as IObjPooled)?.Recycle();

    private Dictionary<TKey, TValue> BeginWalk()
    {
        isWatched = true;
        return pairs;
    }

    /// <summary>Makes every walk under way fail. The base library does so for a key that comes, not for one that leaves: so it comes once more.</summary>
    private void EndWalks(TKey key)
    {
        pairs.Add(key, default!);
        pairs.Remove(key);
        isWatched = owns || keysTaken;
    }

    private void CheckCopy()
    {
        if (owns && IsOfPooled) throw new NotSupportedException("Values that a dictionary owns must not outlive it in a copy.");
    }
}
