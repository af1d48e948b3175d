namespace Core;

/// <summary>A set that is rented and given back.</summary>
public sealed class ZHashSet<T> : HashSet<T>, IObjPooled
{
    private static readonly ZObjectPool<ZHashSet<T>> Pool = new(static () => []);

    private ZHashSet() { }

    public static ZHashSet<T> Rent(int capacity = 8)
    {
        if (capacity <= 0) throw new InvalidOperationException("A set needs room for one element at least.");
        var set = Pool.Rent();
        set.EnsureCapacity(capacity);
        return set;
    }

    /// <summary>Gives back what a variable holds, and empties the variable.</summary>
    public static void Return(ref ZHashSet<T>? hash) => Pool.Return(ref hash);

    public void Recycle() => Pool.Recycle(this);

    void IObjPooled.OnRent() { }

    void IObjPooled.OnRecycle() => Clear();
}
