namespace Core;

/// <summary>A queue of unused objects, which is thread-safe if it uses a lock.</summary>
public sealed class ZPoolBucket<T>(int capacity, bool useLock)
{
    private readonly Queue<T> items = new(capacity);
    private readonly Lock? gate = useLock ? new Lock() : null;

    public int Count => items.Count;

    public T Peek()
    {
        using var _ = Hold();
        return items.Peek();
    }

    public void Enqueue(T item)
    {
        using var _ = Hold();
        items.Enqueue(item);
    }

    /// <summary>Takes the oldest object. When there is none, a new one is created; without a creator that is an error.</summary>
    public T Dequeue(Func<T>? creatorOnEmpty = null)
    {
        using var _ = Hold();
        return items.Count == 0 && creatorOnEmpty is not null ? creatorOnEmpty() : items.Dequeue();
    }

    private Lock.Scope Hold() => gate is null ? default : gate.EnterScope();
}
