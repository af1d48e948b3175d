using System.Collections;
using System.Collections.ObjectModel;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Core;

/// <summary>A pooled list, whose array is pooled as well. If it owns its elements, each of them goes back to its own pool when it is removed.</summary>
public sealed partial class ZList<T> : IList<T>, IReadOnlyList<T>, IObjPooled
{
    private const int DefaultCapacity = 8;

    private static readonly ZObjectPool<ZList<T>> Pool = new(static () => new ZList<T>());
    private static readonly bool ElementsArePooled = typeof(IObjPooled).IsAssignableFrom(typeof(T));

    private T[] items = [];
    private int size, version;
    private bool owns;

    private ZList() { }

    public int Count => size;

    /// <summary>The array itself, for loops over its first <see cref="Count"/> elements.</summary>
    public T[] RawData => items;

    public bool IsReadOnly => false;

    /// <summary>Length of the array behind the list: a power of two, and often more than was asked for.</summary>
    public int Capacity
    {
        get => items.Length;
        set
        {
            ArgumentOutOfRangeException.ThrowIfLessThan(value, size);
            if (value == items.Length) return;
            var newItems = ZArrayPool<T>.Shared.Rent(value);
            Array.Copy(items, newItems, size);
            ZArrayPool<T>.Shared.Recycle(items, clearArray: true);
            items = newItems;
        }
    }

    public T this[int index]
    {
        get
        {
            if ((uint)index >= (uint)size) ThrowIndex();
            return items[index];
        }
        set
        {
            if ((uint)index >= (uint)size) ThrowIndex();
            items[index] = value;
            version++;
        }
    }

    /// <param name="capacity">Number of elements that fit before the list grows.</param>
    /// <param name="recyclePooledObj">Whether the list owns its elements. Each element may then be in it only once, and no other code may keep it.</param>
    public static ZList<T> Rent(int capacity = DefaultCapacity, bool recyclePooledObj = false)
    {
        if (capacity <= 0) throw new InvalidOperationException("A list needs room for one element at least.");
        var list = Pool.Rent();
        list.owns = recyclePooledObj;
        list.Capacity = capacity;
        return list;
    }

    /// <summary>Returns the list in the variable to the pool, and sets the variable to null.</summary>
    public static void Return(ref ZList<T>? list) => Pool.Return(ref list);

    public void Recycle() => Pool.Recycle(this);

    void IObjPooled.OnRent() { }

    void IObjPooled.OnRecycle()
    {
        Clear();
        ZArrayPool<T>.Shared.Recycle(items);
        items = [];
        version = 0;
    }

    public void Add(T item)
    {
        version++;
        var array = items;
        var end = size;
        if ((uint)end < (uint)array.Length)
        {
            size = end + 1;
            array[end] = item;
        }
        else
        {
            AddGrown(item);
        }
    }

    /// <summary>Appends an array. A foreach that is running does not fail, and also visits the new elements.</summary>
    public void AddRange(T[] array)
    {
        ArgumentNullException.ThrowIfNull(array);
        Append(array);
    }

    /// <summary>Appends another list. A foreach that is running does not fail, and also visits the new elements.</summary>
    public void AddRange(ZList<T> list)
    {
        ArgumentNullException.ThrowIfNull(list);
        // Must come first: when the list is appended to itself, this may replace its array.
        Reserve(list.size);
        Append(list.items.AsSpan(0, list.size));
    }

    public void AddRange(IEnumerable<T> sequence) => InsertRange(size, sequence);

    public void Insert(int index, T item)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)index, (uint)size, nameof(index));
        MakeRoom(index, 1);
        items[index] = item;
        version++;
    }

    public void InsertRange(int index, IEnumerable<T> sequence)
    {
        ArgumentNullException.ThrowIfNull(sequence);
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)index, (uint)size, nameof(index));
        if (sequence is ICollection<T> collection)
        {
            // Copied before room is made: the collection may be this very list, or throw because it refuses to be copied.
            var count = collection.Count;
            var copy = ZArrayPool<T>.Shared.Rent(count);
            collection.CopyTo(copy, 0);
            MakeRoom(index, count);
            Array.Copy(copy, 0, items, index, count);
            ZArrayPool<T>.Shared.Recycle(copy, clearArray: true);
        }
        else
        {
            foreach (var item in sequence) Insert(index++, item);
        }
        version++;
    }

    public void Clear()
    {
        version++;
        if (size == 0) return;
        for (var i = size - 1; owns && i >= 0; i--) GiveBack(i);
        Array.Clear(items, 0, size);
        size = 0;
    }

    public bool Remove(T item)
    {
        var index = IndexOf(item);
        if (index < 0) return false;
        RemoveAt(index);
        return true;
    }

    public void RemoveAt(int index)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)index, (uint)size, nameof(index));
        if (owns) GiveBack(index);
        CloseGap(index, 1);
    }

    public void RemoveRange(int index, int count)
    {
        CheckRange(index, count);
        if (count == 0) return;
        for (var i = index; owns && i < index + count; i++) GiveBack(i);
        CloseGap(index, count);
    }

    /// <summary>Removes all matching elements and returns their number.</summary>
    public int RemoveAll(Predicate<T> match)
    {
        var kept = FindIndex(match);
        if (kept < 0) return 0;
        if (owns) GiveBack(kept);
        for (var i = kept + 1; i < size; i++)
        {
            if (!match(items[i])) items[kept++] = items[i];
            else if (owns) GiveBack(i);
        }
        var removed = size - kept;
        CloseGap(kept, removed);
        return removed;
    }

    public void TrimExcess()
    {
        if (size < items.Length / 2) Capacity = size;
    }

    public void CopyTo(T[] array) => CopyTo(array, 0);

    public void CopyTo(T[] array, int arrayIndex) => CopyTo(0, array, arrayIndex, size);

    public void CopyTo(int index, T[] array, int arrayIndex, int count)
    {
        CheckCopy();
        CheckRange(index, count);
        Array.Copy(items, index, array, arrayIndex, count);
    }

    /// <summary>Always throws, because a pooled list creates no arrays. Use <see cref="GetRange"/> or <see cref="RawData"/> instead.</summary>
    [DoesNotReturn]
    public T[] ToArray() => throw new NotSupportedException("A pooled list makes no new array.");

    /// <summary>Returns a part of the list as another pooled list, which the caller has to give back.</summary>
    public ZList<T> GetRange(int index, int count)
    {
        CheckRange(index, count);
        var range = Rent(Math.Max(count, 1));
        range.Append(items.AsSpan(index, count));
        return range;
    }

    /// <summary>Returns the converted elements in another pooled list, which the caller has to give back.</summary>
    public ZList<TOutput> ConvertAll<TOutput>(Converter<T, TOutput> converter)
    {
        ArgumentNullException.ThrowIfNull(converter);
        var converted = ZList<TOutput>.Rent(Math.Max(size, 1));
        for (var i = 0; i < size; i++) converted.Add(converter(items[i]));
        return converted;
    }

    public ReadOnlyCollection<T> AsReadOnly() => new(this);

    public void ForEach(Action<T> action)
    {
        ArgumentNullException.ThrowIfNull(action);
        var before = version;
        for (var i = 0; i < size; i++)
        {
            action(items[i]);
            if (version != before) ThrowChanged();
        }
    }

    public Enumerator GetEnumerator() => new(this);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private static void ThrowIndex() => throw new IndexOutOfRangeException();

    private static void ThrowChanged() => throw new InvalidOperationException("The list was changed while it was walked.");

    private void GiveBack(int index) => (items[index] as IObjPooled)?.Recycle();

    // A method of its own, so that Add is short enough to be inlined.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private void AddGrown(T item)
    {
        Grow(size + 1);
        items[size++] = item;
    }

    // The lengths of pooled arrays are powers of two, so the capacity at least doubles.
    private void Grow(int needed) => Capacity = needed;

    private void Reserve(int more)
    {
        if (size + more > items.Length) Grow(size + more);
    }

    private void Append(ReadOnlySpan<T> more)
    {
        Reserve(more.Length);
        more.CopyTo(items.AsSpan(size));
        size += more.Length;
    }

    /// <summary>Moves the elements from the index on, to make a gap that the caller fills.</summary>
    private void MakeRoom(int index, int count)
    {
        Reserve(count);
        Array.Copy(items, index, items, index + count, size - index);
        size += count;
    }

    private void CloseGap(int index, int count)
    {
        size -= count;
        Array.Copy(items, index + count, items, index, size - index);
        Array.Clear(items, size, count);
        version++;
    }

    private void CheckCopy()
    {
        if (owns && ElementsArePooled) throw new NotSupportedException("Elements that a list owns must not outlive it in a copy.");
    }

    private void CheckRange(int index, int count)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        if (size - index < count) throw new ArgumentException("The range ends behind the list.");
    }

    public struct Enumerator(ZList<T> list) : IEnumerator<T>
    {
        private readonly int version = list.version;
        private int next;
        private T? current;

        public readonly T Current => current!;

        readonly object? IEnumerator.Current =>
            next == 0 || next > list.size ? throw new InvalidOperationException("No element is current.") : current;

        public bool MoveNext()
        {
            if (version != list.version) ThrowChanged();
            if ((uint)next < (uint)list.size)
            {
                current = list.items[next++];
                return true;
            }
            next = list.size + 1;
            current = default;
            return false;
        }

        public void Reset()
        {
            if (version != list.version) ThrowChanged();
            next = 0;
            current = default;
        }

        public readonly void Dispose() { }
    }
}
