namespace Core;

/// <summary>Compares sets by their elements, so that sets can be keys of a dictionary.</summary>
/// <param name="comparer">Compares the elements; null for their default equality.</param>
public sealed class HashSetEqualityComparer<T>(IEqualityComparer<T>? comparer = null) : IEqualityComparer<ZHashSet<T>>
{
    private readonly IEqualityComparer<T> comparer = comparer ?? EqualityComparer<T>.Default;

    public bool Equals(ZHashSet<T>? x, ZHashSet<T>? y)
    {
        if (x is null || y is null) return x == y;
        return x.Comparer.Equals(y.Comparer) ? x.SetEquals(y) : x.ToHashSet(comparer).SetEquals(y);
    }

    public int GetHashCode(ZHashSet<T>? set)
    {
        var hash = 0;
        if (set is null) return hash;
        foreach (var item in set) hash ^= comparer.GetHashCode(item!) & int.MaxValue;
        return hash;
    }

    public override bool Equals(object? obj) => obj is HashSetEqualityComparer<T> other && other.comparer == comparer;

    public override int GetHashCode() => comparer.GetHashCode();
}
