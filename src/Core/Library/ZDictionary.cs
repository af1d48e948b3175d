using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Core;

/// <summary>A pooled dictionary. If it owns its values, each of them goes back to its own pool when it is removed or replaced.</summary>
public sealed partial class ZDictionary<TKey, TValue> : IDictionary<TKey, TValue>, IReadOnlyDictionary<TKey, TValue>, IObjPooled
    where TKey : notnull
{
    private static readonly ZObjectPool<ZDictionary<TKey, TValue>> Pool = new(static () => new ZDictionary<TKey, TValue>());
    private static readonly bool IsOfPooled = typeof(IObjPooled).IsAssignableFrom(typeof(TValue));

    private Dictionary<TKey, TValue> pairs = [];
    private bool owns;

    /// <summary>Whether removing a pair takes more work: the dictionary owns its values, or somebody may be enumerating it.</summary>
    private bool isWatched;

    /// <summary>Whether somebody has got <see cref="Keys"/>, which can be enumerated later without this class noticing it.</summary>
    private bool keysTaken;

    private ZDictionary() => Values = new ValueCollection(this);

    public int Count => pairs.Count;

    /// <summary>Number of pairs that fit before the dictionary grows.</summary>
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
            // Gives the old value back and makes running enumerations fail. The new pair then takes the old one's position.
            if (isWatched) Remove(key);
            pairs[key] = value;
        }
    }

    /// <param name="capacity">Number of pairs that fit before the dictionary grows.</param>
    /// <param name="recyclePooledObj">Whether the dictionary owns its values. Each of them may then be in it only once, and no other code may keep it.</param>
    /// <param name="comparer">Compares the keys; null for their default equality.</param>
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

    /// <summary>Returns the dictionary in the variable to the pool, and sets the variable to null.</summary>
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
        // Also when it is empty: otherwise new pairs would fill the gaps that removed ones have left, from the last gap to the first.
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

    /// <summary>Makes running enumerations fail. The base library does so only when a key is added, so the removed key is added for a moment.</summary>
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
