namespace Client;

/// <summary>One pool for each content address, created when its first item is requested.</summary>
public sealed class KeyedPools<T>(string name) where T : KeyedItem, new()
{
    private readonly Dictionary<string, Pool> pools = [];
    private SceneObject? root;
    private float lastCheck;

    /// <summary>Parent of all items that are not attached to a unit. It survives a change of scene.</summary>
    public SceneObject Root
    {
        get
        {
            if (root.OrNull() is { } existing) return existing;
            root = new SceneObject(name);
            root.Persist();
            return root;
        }
    }

    public T Spawn(string address)
    {
        if (!pools.TryGetValue(address, out var pool)) pools[address] = pool = new Pool(address, this);
        return pool.Spawn()!;
    }

    /// <summary>Takes an item back, as <see cref="PoolBase{T}.Despawn"/> does. If its pool was removed meanwhile, the item is destroyed.</summary>
    public void Despawn(T item, bool keepActive = true, bool setParent = false)
    {
        if (pools.TryGetValue(item.ResPath, out var pool)) pool.Despawn(item, keepActive, setParent, park: true);
        else AssetLoader.ReleaseInstance(item.Object);
    }

    /// <summary>Destroys items that have been idle for long, at most one of each address at a time. It may be called in every frame.</summary>
    public void Trim()
    {
        if (Clock.Unscaled <= lastCheck + GameConstants.PoolCheckInterval) return;
        lastCheck = Clock.Unscaled;
        foreach (var pool in pools.Values) pool.Peek();
    }

    public void Clear()
    {
        foreach (var pool in pools.Values) pool.Clear(destroyRoot: false);
        pools.Clear();
        lastCheck = 0;
    }

    private sealed class Pool(string address, KeyedPools<T> group) : PoolBase<T>(address)
    {
        protected override Transform ItemParent => group.Root.Transform;

        protected override T CreateItem()
        {
            var item = SceneObject.CreateWith<T>(Address, ItemParent);
            item.Load(Address);
            return item;
        }
    }
}
