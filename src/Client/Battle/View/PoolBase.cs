namespace Client;

/// <summary>Keeps idle items of one kind and lends them again, the last returned one first. New items are copies of a template.</summary>
public class PoolBase<T> where T : PoolItemBase, new()
{
    private readonly Stack<T> idle = [];
    private readonly Transform? parent;
    private SceneObject? root;

    /// <param name="address">Address of the template.</param>
    /// <param name="parent">Parent of new items; null for the pool's own root.</param>
    public PoolBase(string address, Transform? parent = null)
    {
        Address = address;
        this.parent = parent;
    }

    public string Address { get; }

    public SceneObject Root
    {
        get
        {
            if (root.OrNull() is { } existing) return existing;
            root = new SceneObject(Address);
            root.Persist();
            return root;
        }
    }

    /// <summary>Parent of new items.</summary>
    protected virtual Transform ItemParent => parent ?? Root.Transform;

    /// <summary>Returns an idle or a new item, which the caller has to move to its position; null if none could be created.</summary>
    public T? Spawn()
    {
        if (idle.TryPop(out var item)) item.Object.Active = true;
        else item = CreateItem();
        item?.OnSpawned();
        return item;
    }

    /// <param name="item">An item of this pool that is in use.</param>
    /// <param name="keepActive">Whether the object of the item stays active.</param>
    /// <param name="setParent">Whether the item becomes a child of <see cref="ItemParent"/> again.</param>
    /// <param name="park">Whether the item is moved to <see cref="Parking.Position"/>, out of sight.</param>
    public void Despawn(T item, bool keepActive, bool setParent, bool park)
    {
        item.OnDespawned();
        if (setParent) item.Transform.SetParent(ItemParent);
        if (!keepActive) item.Object.Active = false;
        if (park)
        {
            item.SetPositionAndRotation(Parking.Position, Quaternion.Identity);
            item.Transform.LocalScale = Vector3.One;
        }
        idle.Push(item);
    }

    /// <summary>Despite its name, destroys the last returned item if that has been idle for too long.</summary>
    public void Peek()
    {
        if (!idle.TryPeek(out var item) || !item.Peek()) return;
        idle.Pop();
        AssetLoader.ReleaseInstance(item.Object);
    }

    /// <summary>Destroys all idle items.</summary>
    /// <param name="destroyRoot">Whether to destroy the pool's root, too, with all items in use below it.</param>
    public void Clear(bool destroyRoot)
    {
        while (idle.TryPop(out var item))
        {
            item.OnDespawned();
            AssetLoader.ReleaseInstance(item.Object);
        }
        if (!destroyRoot) return;
        root.OrNull()?.Destroy();
        root = null;
    }

    protected virtual T? CreateItem() => AssetLoader.Instance.InstantiateSync(Address, ItemParent)?.GetOrAdd<T>();
}
