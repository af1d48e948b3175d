using System.Collections;

namespace Core;

/// <summary>
/// A linked list with pooled nodes. Elements are added and removed in constant time, also during an
/// enumeration. If the list owns its elements, they go back to their own pool together with their nodes.
/// </summary>
public sealed class ZRingList<T> : IEnumerable<T>, IObjPooled
{
    private static readonly ZObjectPool<ZRingList<T>> Pool = new(static () => new ZRingList<T>());
    private static readonly ZPoolBucket<ZRingListNode<T>> Nodes = new(capacity: 64, useLock: true);
    private static readonly Func<ZRingListNode<T>> NewNode = static () => new();
    private static readonly ZRingListNode<T> Nowhere = new();

    /// <summary>Closes the ring and holds no element: its next node is the front of the list, its previous one the back.</summary>
    private readonly ZRingListNode<T> root = new();

    private ZRingList()
    {
        root.List = this;
        root.Next = root;
        root.Previous = root;
    }

    public int Count { get; private set; }

    public bool RecyclePooledObj { get; private set; }

    public ZRingListNode<T>? Front => Element(root.Next);

    public ZRingListNode<T>? Back => Element(root.Previous);

    public static ZRingList<T> Rent(bool recyclePooledObj = false)
    {
        var list = Pool.Rent();
        list.RecyclePooledObj = recyclePooledObj;
        return list;
    }

    /// <summary>Returns the list in the variable to the pool, and sets the variable to null.</summary>
    public static void Return(ref ZRingList<T>? list) => Pool.Return(ref list);

    public static ZRingListNode<T> RentNode() => Nodes.Dequeue(NewNode);

    /// <summary>Removes the node in the variable from its list, returns it to the pool and sets the variable to null.</summary>
    public static void ReturnNode(ref ZRingListNode<T>? node)
    {
        RecycleNode(node);
        node = null;
    }

    public static void RecycleNode(ZRingListNode<T>? node)
    {
        if (node is null) return;
        var owned = node.List is { RecyclePooledObj: true } ? node.Data as IObjPooled : null;
        node.Remove();
        ((IObjPooled)node).OnRecycle();
        Nodes.Enqueue(node);
        owned?.Recycle();
    }

    public void Recycle() => Pool.Recycle(this);

    void IObjPooled.OnRent() { }

    void IObjPooled.OnRecycle() => Clear();

    public ZRingListNode<T> AddHead(T data)
    {
        var node = RentNode();
        node.Data = data;
        PushFront(node);
        return node;
    }

    public ZRingListNode<T> AddTail(T data)
    {
        var node = RentNode();
        node.Data = data;
        PushBack(node);
        return node;
    }

    public void PushFront(ZRingListNode<T>? node) => Link(node, root);

    public void PushBack(ZRingListNode<T>? node) => Link(node, root.Previous!);

    /// <summary>Removes a node from the list without returning it to the pool. False when it is in no list.</summary>
    public bool Remove(ZRingListNode<T>? node)
    {
        if (node is not { Next: { } next, Previous: { } previous }) return false;
        previous.Next = next;
        next.Previous = previous;
        node.Next = null;
        node.Previous = null;
        node.List = null;
        Count--;
        return true;
    }

    /// <summary>Removes the node in the variable from its list, returns it to the pool and sets the variable to null.</summary>
    public void Delete(ref ZRingListNode<T>? node) => ReturnNode(ref node);

    public ZRingListNode<T>? Next(ZRingListNode<T>? node) => Element(node?.Next);

    public ZRingListNode<T>? Prev(ZRingListNode<T>? node) => Element(node?.Previous);

    public void Clear()
    {
        while (Front is { } front) RecycleNode(front);
    }

    public RingListEnum GetEnumerator() => new(this);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private ZRingListNode<T>? Element(ZRingListNode<T>? node) => node == root ? null : node;

    private void Link(ZRingListNode<T>? node, ZRingListNode<T> after)
    {
        if (node is null) return;
        node.List = this;
        node.Previous = after;
        node.Next = after.Next;
        after.Next!.Previous = node;
        after.Next = node;
        Count++;
    }

    /// <summary>
    /// The list may change during the enumeration: elements that are added behind the current one are visited, removed ones are
    /// not. If the current element itself is removed the enumeration ends, because its node leads no further.
    /// </summary>
    public struct RingListEnum(ZRingList<T> list) : IEnumerator<T>
    {
        private ZRingList<T>? list = list;
        private ZRingListNode<T> node = list.root;

        public readonly T Current => node.Data;

        readonly object? IEnumerator.Current => Current;

        public bool MoveNext()
        {
            if (list is null) return false;
            // A removed node may already be part of another list.
            node = node.List == list ? node.Next! : list.root;
            return node != list.root;
        }

        /// <summary>Ends the enumeration for good.</summary>
        public void Reset()
        {
            list = null;
            node = Nowhere;
        }

        public readonly void Dispose() { }
    }
}
