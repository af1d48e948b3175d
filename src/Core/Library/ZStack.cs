using System.Diagnostics.CodeAnalysis;

namespace Core;

/// <summary>A stack that is rented and given back.</summary>
public sealed class ZStack<T> : Stack<T>, IObjPooled
{
    private static readonly ZObjectPool<ZStack<T>> Pool = new(static () => new ZStack<T>());

    private ZStack() { }

    public static ZStack<T> Rent(int capacity = 8)
    {
        if (capacity <= 0) throw new InvalidOperationException("A stack needs room for one element at least.");
        var stack = Pool.Rent();
        stack.EnsureCapacity(capacity);
        return stack;
    }

    /// <summary>Gives back what a variable holds, and empties the variable.</summary>
    public static void Return(ref ZStack<T>? stack) => Pool.Return(ref stack);

    public void Recycle() => Pool.Recycle(this);

    void IObjPooled.OnRent() { }

    void IObjPooled.OnRecycle() => Clear();

    [DoesNotReturn]
    public new T[] ToArray() => throw new NotSupportedException("A pooled stack makes no new array.");
}
