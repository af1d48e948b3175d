namespace Core;

/// <summary>A node of a ring list. Code that keeps the node can remove its element without a search.</summary>
public sealed class ZRingListNode<T> : IObjPooled
{
    internal ZRingList<T>? List;
    internal ZRingListNode<T>? Next, Previous;

    internal ZRingListNode() { }

    public T Data { get; set; } = default!;

    /// <summary>Removes the node from its list. False when it is in none.</summary>
    public bool Remove() => List?.Remove(this) ?? false;

    /// <summary>Removes the node from its list and returns it to the pool.</summary>
    public void Recycle() => ZRingList<T>.RecycleNode(this);

    void IObjPooled.OnRent() { }

    void IObjPooled.OnRecycle() => Data = default!;
}
