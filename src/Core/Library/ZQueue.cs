using System.Diagnostics.CodeAnalysis;

namespace Core;

/// <summary>A queue that is rented and given back.</summary>
public sealed class ZQueue<T> : Queue<T>, IObjPooled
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

    /// <summary>Gives back what a variable holds, and empties the variable.</summary>
    public static void Return(ref ZQueue<T>? queue) => Pool.Return(ref queue);

    public void Recycle() => Pool.Recycle(this);

    void IObjPooled.OnRent() { }

    void IObjPooled.OnRecycle() => Clear();

    [DoesNotReturn]
    public new T[] ToArray() => throw new NotSupportedException("A pooled queue makes no new array.");
}
