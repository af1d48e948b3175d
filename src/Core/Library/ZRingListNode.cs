namespace Core;

/// <summary>An element's place in a ring list. Who keeps it can take the element out at once.</summary>
public sealed class ZRingListNode<T> : IObjPooled
{
    internal ZRingList<T>? List;
    internal ZRingListNode<T>? Next, Previous;

    internal ZRingListNode() { }

    public T Data { get; set; } = default!;

    /// <summary>Leaves its list. False when it stands in none.</summary>
    public bool Remove() => List?.Remove(this) ?? false;

    /// <summary>Leaves its list and goes back to the spare nodes.</summary>
    public void Recycle() => ZRingList<T>.RecycleNode(this);

    void IObjPooled.OnRent() { }

    void IObjPooled.OnRecycle() => Data = default!;
}
