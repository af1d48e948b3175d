namespace Client;

/// <summary>All that lies on the ground.</summary>
public sealed class DropItemPoolManager : Singleton<DropItemPoolManager>
{
    private const int Gold = 1, Gem = 2, Experience = 3;

    private readonly PoolBase<DropItem> things = new("pool/drop"), gold = new("pool/drop-gold"), gems = new("pool/drop-gem"),
        stars = new("pool/drop-experience");

    private readonly List<DropItem> live = [];

    public IReadOnlyList<DropItem> Items => live;

    public DropItem? Spawn(int itemIdent, float number, Vector3 position)
    {
        if (PoolOf(itemIdent).Spawn() is not { } drop) return null;
        drop.DoIdent(itemIdent, number);
        drop.DoSpawn(position);
        if (itemIdent == Experience) drop.DoScale(0.65f, 0.85f);
        else if (itemIdent is Gold or Gem) drop.DoScale(0.85f, 1.15f);
        live.Add(drop);
        return drop;
    }

    public void Despawn(DropItem drop) => drop.ShouldDespawn = true;

    public DropItem? FindDropItemByCollider(Collider collider) => collider.Get<DropItem>();

    public void OnUpdate(float seconds)
    {
        for (var i = live.Count - 1; i >= 0; i--)
        {
            var drop = live[i];
            if (!drop.ShouldDespawn)
            {
                drop.OnUpdate(seconds);
                continue;
            }
            live.RemoveAt(i);
            Park(drop);
        }
    }

    public void Clear()
    {
        foreach (var drop in live) Park(drop);
        live.Clear();
        foreach (var pool in new[] { things, gold, gems, stars }) pool.Clear(destroyRoot: false);
    }

    private PoolBase<DropItem> PoolOf(int itemIdent) => itemIdent switch
    {
        Gold => gold,
        Gem => gems,
        Experience => stars,
        _ => things,
    };

    private void Park(DropItem drop) => PoolOf(drop.ItemConfig?.Id ?? 0).Despawn(drop, keepActive: false, setParent: false, park: true);
}
