namespace Core;

// Searching and sorting.
public sealed partial class ZList<T>
{
    public bool Contains(T item) => IndexOf(item) >= 0;

    public int IndexOf(T item) => Array.IndexOf(items, item, 0, size);

    public int IndexOf(T item, int index) => IndexOf(item, index, size - index);

    public int IndexOf(T item, int index, int count)
    {
        CheckSearch(index, count);
        return Array.IndexOf(items, item, index, count);
    }

    public int LastIndexOf(T item) => LastIndexOf(item, size - 1, size);

    public int LastIndexOf(T item, int index)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, size);
        return LastIndexOf(item, index, index + 1);
    }

    /// <summary>Searches backwards through <paramref name="count"/> elements, starting at the index.</summary>
    public int LastIndexOf(T item, int index, int count)
    {
        if (size == 0) return -1;
        CheckBackwards(index, count);
        return Array.LastIndexOf(items, item, index, count);
    }

    public T? Find(Predicate<T> match) => FindIndex(match) is >= 0 and var index ? items[index] : default;

    public T? FindLast(Predicate<T> match) => FindLastIndex(match) is >= 0 and var index ? items[index] : default;

    public int FindIndex(Predicate<T> match) => FindIndex(0, size, match);

    public int FindIndex(int startIndex, Predicate<T> match) => FindIndex(startIndex, size - startIndex, match);

    public int FindIndex(int startIndex, int count, Predicate<T> match)
    {
        CheckSearch(startIndex, count);
        return Array.FindIndex(items, startIndex, count, match);
    }

    public int FindLastIndex(Predicate<T> match) => FindLastIndex(size - 1, size, match);

    public int FindLastIndex(int startIndex, Predicate<T> match) => FindLastIndex(startIndex, startIndex + 1, match);

    /// <summary>Searches backwards through <paramref name="count"/> elements, starting at the index.</summary>
    public int FindLastIndex(int startIndex, int count, Predicate<T> match)
    {
        ArgumentNullException.ThrowIfNull(match);
        CheckBackwards(startIndex, count);
        for (var i = startIndex; i > startIndex - count; i--)
        {
            if (match(items[i])) return i;
        }
        return -1;
    }

    public bool Exists(Predicate<T> match) => FindIndex(match) >= 0;

    public bool TrueForAll(Predicate<T> match)
    {
        ArgumentNullException.ThrowIfNull(match);
        return !Exists(item => !match(item));
    }

    /// <summary>Returns all matching elements in another pooled list, which the caller has to give back.</summary>
    public ZList<T> FindAll(Predicate<T> match)
    {
        ArgumentNullException.ThrowIfNull(match);
        var found = Rent();
        for (var i = 0; i < size; i++)
        {
            if (match(items[i])) found.Add(items[i]);
        }
        return found;
    }

    public int BinarySearch(T item) => BinarySearch(item, comparer: null);

    public int BinarySearch(T item, IComparer<T>? comparer) => BinarySearch(0, size, item, comparer);

    /// <summary>Returns the index of the item in a sorted range, or the bitwise complement of the index where it would have to be inserted.</summary>
    public int BinarySearch(int index, int count, T item, IComparer<T>? comparer)
    {
        CheckRange(index, count);
        return Array.BinarySearch(items, index, count, item, comparer);
    }

    public void Sort() => Sort(null as IComparer<T>);

    public void Sort(IComparer<T>? comparer) => Sort(0, size, comparer);

    public void Sort(int index, int count, IComparer<T>? comparer)
    {
        CheckRange(index, count);
        Array.Sort(items, index, count, comparer);
        version++;
    }

    /// <summary>Sorts the list. Unlike the other overloads it does not make a running foreach fail.</summary>
    public void Sort(Comparison<T> comparison) => items.AsSpan(0, size).Sort(comparison);

    public void Reverse() => Reverse(0, size);

    public void Reverse(int index, int count)
    {
        CheckRange(index, count);
        Array.Reverse(items, index, count);
        version++;
    }

    private void CheckSearch(int index, int count)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)index, (uint)size, nameof(index));
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)count, (uint)(size - index), nameof(count));
    }

    private void CheckBackwards(int index, int count)
    {
        // The search through an empty list starts at -1.
        if (size == 0 ? index != -1 : (uint)index >= (uint)size) throw new ArgumentOutOfRangeException(nameof(index));
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)count, (uint)(index + 1), nameof(count));
    }
}
