/*
 * Reuses stacks through one pool for each element type. Rent takes a stack out and makes sure it
 * has room; Return and Recycle hand it back, which clears it. CopyTo, ToArray and GetEnumerator
 * hide the members of Stack<T>, so a call through a Stack<T> variable still reaches the hidden
 * ones.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Core;

/// <summary>A pooled stack.</summary>
public sealed class ZStack<T> : Stack<T>, IEnumerable<T>, IObjPooled
{
    private static readonly ZObjectPool<ZStack<T>> Pool = new(static () => new ZStack<T>());

    private ZStack() { }

    public static ZStack<T> Rent(int capacity = 8)
    {
        // Checked before renting, so that a refused call takes no stack out of the pool.
        if (capacity <= 0) throw new InvalidOperationException("A stack needs room for one element at least.");
        var stack = Pool.Rent();
        stack.EnsureCapacity(capacity);
        return stack;
    }

    /// <summary>Returns the stack in the variable to the pool, and sets the variable to null.</summary>
    public static void Return(ref ZStack<T>? stack) => Pool.Return(ref stack);

    public void Recycle() => Pool.Recycle(this);

    void IObjPooled.OnRent() { }

    /// <summary>
    /// Clear drops the references, so that a waiting stack keeps no elements alive.
    /// </summary>
    void IObjPooled.OnRecycle() => Clear();

    /// <summary>Copies the elements from the top down.</summary>
    public new void CopyTo(T[] array, int arrayIndex)
    {
        ArgumentNullException.ThrowIfNull(array);
        // With 3 elements and an array of 10, index 7 still fits and 8 throws.
        ArgumentOutOfRangeException.ThrowIfGreaterThan(arrayIndex, array.Length - Count);
        base.CopyTo(array, arrayIndex);
    }

    [DoesNotReturn]
    public new T[] ToArray() => throw new NotSupportedException("A pooled stack makes no new array.");

    public new Enumerator GetEnumerator() => new(this);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Enumerates from the top down. Current throws before the first element and after the last one.</summary>
    public new struct Enumerator(ZStack<T> stack) : IEnumerator<T>
    {
        /// <summary>
        /// Not readonly, because MoveNext changes this struct in place. The cast selects the
        /// enumerator of the base class instead of this one.
        /// </summary>
        private Stack<T>.Enumerator walk = ((Stack<T>)stack).GetEnumerator();
        private bool stands;

        public readonly T Current => stands ? walk.Current : throw new InvalidOperationException("No element is current.");

        readonly object? IEnumerator.Current => Current;

        public bool MoveNext() => stands = walk.MoveNext();

        public void Reset()
        {
            walk.Restart();
            stands = false;
        }

        public void Dispose()
        {
            walk.Dispose();
            stands = false;
        }
    }
}
