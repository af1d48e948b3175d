namespace Client;

/// <summary>The arcs between units.</summary>
public sealed class LightningPoolManager : Singleton<LightningPoolManager>
{
    private const float ArcTime = 0.5f;

    private readonly PoolBase<LightningItem> pool = new("pool/lightning");
    private readonly List<LightningItem> live = [];

    public void Spawn(BattleEntity owner, BattleEntity target)
    {
        if (Host.Headless || pool.Spawn() is not { } arc) return;
        arc.Trigger(owner, target, ArcTime);
        live.Add(arc);
    }

    public void OnUpdate(float delta)
    {
        for (var i = live.Count - 1; i >= 0; i--)
        {
            var arc = live[i];
            if (arc.OnUpdate(delta)) continue;
            live.RemoveAt(i);
            pool.Despawn(arc, keepActive: false, setParent: false, park: false);
        }
    }

    public void Clear()
    {
        foreach (var arc in live) pool.Despawn(arc, keepActive: false, setParent: false, park: true);
        live.Clear();
        pool.Clear(destroyRoot: false);
    }
}
