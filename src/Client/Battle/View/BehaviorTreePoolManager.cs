/*
 * Lends trees from pools keyed by address, so a returned tree can serve another unit.
 */
namespace Client;

/// <summary>Lends behaviour trees by their addresses.</summary>
public sealed class BehaviorTreePoolManager : Singleton<BehaviorTreePoolManager>, IScenePool
{
    private readonly KeyedPools<BehaviorTreeItem> pools = new("Trees");

    /// <summary>
    /// Registration in the constructor precedes any Spawn, and so any tree loaded through these
    /// pools.
    /// </summary>
    public BehaviorTreePoolManager() => TreeAsset.Register(typeof(UnitAction).Assembly);

    public BehaviorTreeItem Spawn(string address) => pools.Spawn(address);

    public void Despawn(BehaviorTreeItem item) => pools.Despawn(item);

    public void Clear() => pools.Clear();
}
