using System.Collections;

namespace Core;

/// <summary>
/// A linked list whose nodes are rented: joining and leaving costs the same wherever it happens, also in the middle of a walk.
/// The list may own its elements, which then go back to their pool with their nodes.
/// </summary>
public sealed class ZRingList<T> : IEnumerable<T>, IObjPooled
{
    private static readonly ZObjectPool<ZRingList<T>> Pool = new(static () => new ZRingList<T>());
    private static readonly ZPoolBucket<ZRingListNode<T>> Nodes = new(64, true);
    private static readonly Func<ZRingListNode<T>> NewNode = static () => new();
    private static readonly ZRingListNode<T> Nowhere = new();

    /// <summary>Closes the ring: its next is the front, its previous the back.</summary>
    private readonly ZRingListNode<T> root = new();

    private ZRingList() => (root.List, root.Next, root.Previous) = (this, root, root);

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

    /// <summary>Gives back what a variable holds, and empties the variable.</summary>
    public static void Return(ref ZRingList<T>? list) => Pool.Return(ref list);

    public static ZRingListNode<T> RentNode() => Nodes.Dequeue(NewNode);

    /// <summary>Takes a node out of its list and back to the spare ones, and empties the variable.</summary>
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

    /// <summary>Takes a node out; it stays with its holder. False when it stands in no list.</summary>
    public bool Remove(ZRingListNode<T>? node)
    {
        if (node is not { Next: { } next, Previous: { } previous }) return false;
        (previous.Next, next.Previous) = (next, previous);
        (node.Next, node.Previous, node.List) = (null, null, null);
        Count--;
        return true;
    }

    /// <summary>Takes a node out and back to the spare ones, and empties the variable.</summary>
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
        (node.List, node.Previous, node.Next) = (this, after, after.Next);
        after.Next!.Previous = node;
        after.Next = node;
        Count++;
    }

    /// <summary>
    /// The list may change during the walk: what joins behind is met, what left is not. The walk ends where
    /// the element it stands on leaves, as no way leads on from there.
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
            // A node that left may already stand in another list.
            node = node.List == list ? node.Next! : list.root;
            return node != list.root;
        }

        /// <summary>Lets go of the list: the walk is over.</summary>
        public void Reset() => (list, node) = (null, Nowhere);

        public readonly void Dispose() { }
    }
}
