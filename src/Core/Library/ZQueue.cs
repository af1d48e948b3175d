using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Core;

/// <summary>A pooled queue.</summary>
public sealed class ZQueue<T> : Queue<T>, IEnumerable<T>, IObjPooled
{
    private static readonly ZObjectPool<ZQueue<T>> Pool = new(static () => new ZQueue<T>());

    private ZQueue() { }

    public static ZQueue<T> Rent(int capacity = 8)
    {
        if (capacity <= 0) throw new InvalidOperationException("A queue needs room for one element at least.");
        var queue = Pool.Rent();
        queue.EnsureCapacity(capacity);
        return queue;
    }

    /// <summary>Returns the queue in the variable to the pool, and sets the variable to null.</summary>
    public static void Return(ref ZQueue<T>? queue) => Pool.Return(ref queue);

    public void Recycle() => Pool.Recycle(this);

    void IObjPooled.OnRent() { }

    void IObjPooled.OnRecycle() => Clear();

    public void CopyTo(T[] array) => CopyTo(array, 0);

    [DoesNotReturn]
    public new T[] ToArray() => throw new NotSupportedException("A pooled queue makes no new array.");

    public new ZQueueEnum GetEnumerator() => new(this);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>An enumerator that starts again after its end.</summary>
    public struct ZQueueEnum(ZQueue<T> queue) : IEnumerator<T>
    {
        private ZQueue<T>? queue = queue;
        private Queue<T>.Enumerator walk = ((Queue<T>)queue).GetEnumerator();

        public readonly T Current => queue is { Count: > 0 } ? walk.Current : default!;

        readonly object? IEnumerator.Current => Current;

        public bool MoveNext()
        {
            if (queue is not { Count: > 0 }) return false;
            if (walk.MoveNext()) return true;
            walk.Restart();
            return false;
        }

        /// <summary>Ends the enumeration for good.</summary>
        public void Reset()
        {
            walk.Restart();
            queue = null;
        }

        public readonly void Dispose() { }
    }
}
