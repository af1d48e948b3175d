/*
 * Takes each drop from one of four pools, chosen by item id, and keeps it in Live while it is in
 * play. FixedUpdate advances the live drops, and Despawn only marks one for removal. The id
 * chooses the pool again on return, so both choices must agree.
 */
namespace Client;

/// <summary>Spawns, updates and removes the drops that lie on the ground.</summary>
public sealed class DropItemPoolManager : ScenePool<DropItemPoolManager, DropItem>, IScenePool
{
    private readonly PoolBase<DropItem> items = new("pool/drop"), gold = new("pool/drop-gold"), gems = new("pool/drop-gem"),
        stars = new("pool/drop-experience");

    public IReadOnlyList<DropItem> Items => Live;

    public DropItem? Spawn(int itemIdent, float number, Vector3 position)
    {
        if (PoolOf(itemIdent).Spawn() is not { } drop) return null;
        // SetItem must precede DropAt, which reads ItemConfig to decide on scatter and glow.
        drop.SetItem(itemIdent, number);
        drop.DropAt(position);
        if (itemIdent == ItemIds.Experience) drop.SetRandomScale(min: 0.65f, max: 0.85f);
        else if (itemIdent is ItemIds.Gold or ItemIds.Gem) drop.SetRandomScale(min: 0.85f, max: 1.15f);
        Live.Add(drop);
        return drop;
    }

    /// <summary>
    /// The flag makes the drop's next OnUpdate return false; until then it stays in Live.
    /// </summary>
    public void Despawn(DropItem drop) => drop.ShouldDespawn = true;

    public DropItem? FindDropItemByCollider(Collider collider) => collider.Get<DropItem>();

    public void FixedUpdate(float step) => UpdateLive(step * BaseLevel.Pace);

    /// <summary>Returns the nearest drop that nobody has claimed yet, or null.</summary>
    public DropItem? FindNearest(Vector3 position)
    {
        DropItem? nearest = null;
        var nearestDistance = float.PositiveInfinity;
        foreach (var drop in Live)
        {
            // Drops still bouncing count too, since velocity is not checked.
            if (!drop.CanPickup(checkVelocity: false)) continue;
            var distance = Vector3.DistanceSquared(drop.Transform.Position, position);
            // Squared distances keep the same order without a root; on a tie the earlier drop in
            // Live wins.
            if (distance >= nearestDistance) continue;
            nearest = drop;
            nearestDistance = distance;
        }
        return nearest;
    }

    protected override void ClearIdle()
    {
        foreach (var pool in new[] { items, gold, gems, stars }) pool.Clear(destroyRoot: false);
    }

    private PoolBase<DropItem> PoolOf(int itemIdent) => itemIdent switch
    {
        ItemIds.Gold => gold,
        ItemIds.Gem => gems,
        ItemIds.Experience => stars,
        _ => items,
    };

    /// <summary>
    /// The id must be read before OnDespawned clears ItemConfig.
    /// </summary>
    protected override void ReturnToPool(DropItem drop) => PoolOf(drop.ItemConfig?.Id ?? 0).Despawn(drop, keepActive: false, setParent: false, park: true);
}
