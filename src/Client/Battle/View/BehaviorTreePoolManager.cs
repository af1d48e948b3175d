namespace Client;

/// <summary>Lends behaviour trees by their addresses.</summary>
public sealed class BehaviorTreePoolManager : Singleton<BehaviorTreePoolManager>
{
    private readonly Dictionary<string, Pool> pools = [];

    public BehaviorTreePoolManager() => TreeAsset.Know(typeof(UnitAction).Assembly);

    public BehaviorTreeItem Spawn(string address) => PoolOf(address).Spawn()!;

    public void Despawn(BehaviorTreeItem item) => PoolOf(item.ResPath).Despawn(item, keepActive: true, setParent: false, park: false);

    public void Clear()
    {
        foreach (var pool in pools.Values) pool.Clear(destroyRoot: true);
        pools.Clear();
    }

    private Pool PoolOf(string address)
    {
        if (!pools.TryGetValue(address, out var pool)) pools[address] = pool = new Pool(address);
        return pool;
    }

    private sealed class Pool(string address) : PoolBase<BehaviorTreeItem>(address)
    {
        protected override BehaviorTreeItem CreateItem()
        {
            var item = SceneObject.With<BehaviorTreeItem>(Address);
            item.Transform.SetParent(Root.Transform);
            item.Load(Address);
            return item;
        }
    }
}
