namespace Client;

/// <summary>Idle items of one kind, the last parked first reused. New ones come from one template.</summary>
public class PoolBase<T> where T : PoolItemBase, new()
{
    /// <summary>Far outside every arena: parked items stay active there, which is cheaper than waking them up again.</summary>
    public static readonly Vector3 ParkingPlace = new(5000, 5000, 0);

    private readonly Stack<T> idle = [];
    private readonly Transform? parent;
    private SceneObject? root;

    /// <param name="address">The template of the items.</param>
    /// <param name="parent">Where new items stand; none for the pool's own root.</param>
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
            if (root.OrNone() is { } there) return there;
            root = new SceneObject(Address);
            root.Persist();
            return root;
        }
    }

    /// <summary>Where new items stand.</summary>
    protected virtual Transform Home => parent ?? Root.Transform;

    /// <summary>An item, placed by the caller; none when it could not be made.</summary>
    public T? Spawn()
    {
        if (idle.TryPop(out var item)) item.Object.Active = true;
        else item = CreateItem();
        item?.OnSpawned();
        return item;
    }

    /// <param name="item">A live item of this pool.</param>
    /// <param name="keepActive">Leaves its object awake.</param>
    /// <param name="setParent">Puts it back where new items stand.</param>
    /// <param name="park">Moves it out of sight.</param>
    public void Despawn(T item, bool keepActive, bool setParent, bool park)
    {
        item.OnDespawned();
        if (setParent) item.Transform.SetParent(Home);
        if (!keepActive) item.Object.Active = false;
        if (park)
        {
            item.SetPositionAndRotation(ParkingPlace, Quaternion.Identity);
            item.Transform.LocalScale = Vector3.One;
        }
        idle.Push(item);
    }

    /// <summary>Throws away the last parked item if its time has come.</summary>
    public void Peek()
    {
        if (!idle.TryPeek(out var item) || !item.Peek()) return;
        idle.Pop();
        AssetLoader.ReleaseInstance(item.Object);
    }

    public void Clear(bool destroyRoot)
    {
        while (idle.TryPop(out var item))
        {
            item.OnDespawned();
            AssetLoader.ReleaseInstance(item.Object);
        }
        if (!destroyRoot) return;
        root.OrNone()?.Destroy();
        root = null;
    }

    protected virtual T? CreateItem() => AssetLoader.Instance.InstantiateSync(Address, Home)?.GetOrAdd<T>();
}
