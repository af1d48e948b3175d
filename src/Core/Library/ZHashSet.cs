using System.Collections;
using System.Runtime.Serialization;

namespace Core;

/// <summary>A pooled set.</summary>
public sealed class ZHashSet<T> : HashSet<T>, ISet<T>, IObjPooled
{
    private static readonly ZObjectPool<ZHashSet<T>> Pool = new(static () => []);

    private int clears;

    /// <summary>For deserialisation: the set is empty until <see cref="HashSet{T}.OnDeserialization"/> is called.</summary>
    public ZHashSet(SerializationInfo info, StreamingContext context) : base(info, context) { }

    private ZHashSet() { }

    public static ZHashSet<T> Rent(int capacity = 8)
    {
        if (capacity <= 0) throw new InvalidOperationException("A set needs room for one element at least.");
        var set = Pool.Rent();
        set.EnsureCapacity(capacity);
        return set;
    }

    /// <summary>Returns the set in the variable to the pool, and sets the variable to null.</summary>
    public static void Return(ref ZHashSet<T>? hash) => Pool.Return(ref hash);

    public static new HashSetEqualityComparer<T> CreateSetComparer() => new();

    public void Recycle() => Pool.Recycle(this);

    void IObjPooled.OnRent() { }

    void IObjPooled.OnRecycle() => Clear();

    public new void Clear()
    {
        base.Clear();
        clears++;
    }

    public new Enumerator GetEnumerator() => new(this);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>An enumerator that throws after every change. That of the base class does not notice removed elements.</summary>
    public new struct Enumerator(ZHashSet<T> set) : IEnumerator<T>
    {
        private readonly (int Count, int Clears) before = (set.Count, set.clears);
        private HashSet<T>.Enumerator walk = ((HashSet<T>)set).GetEnumerator();

        public readonly T Current => walk.Current;

        readonly object? IEnumerator.Current => ((IEnumerator)walk).Current;

        public bool MoveNext()
        {
            CheckChanges();
            return walk.MoveNext();
        }

        public void Reset()
        {
            CheckChanges();
            walk.Restart();
        }

        public readonly void Dispose() { }

        private readonly void CheckChanges()
        {
            if (before != (set.Count, set.clears)) throw new InvalidOperationException("The set was changed while it was walked.");
        }
    }
}
