/*
 * Takes arcs from one pool, starts them and keeps them in Live while they are shown, so that
 * Update reaches them.
 */
namespace Client;

/// <summary>Shows lightning between units.</summary>
public sealed class LightningPoolManager : ScenePool<LightningPoolManager, LightningItem>, IScenePool
{
    private const float ArcTime = 0.5f;

    private readonly PoolBase<LightningItem> pool = new("pool/lightning");

    public void Spawn(BattleEntity owner, BattleEntity target)
    {
        // Headless is tested first, so that no arc is taken from the pool in that case.
        if (Host.Headless || pool.Spawn() is not { } arc) return;
        arc.Trigger(owner, target, ArcTime);
        Live.Add(arc);
    }

    public void Update(float delta) => UpdateLive(delta);

    protected override void ReturnToPool(LightningItem arc) => pool.Despawn(arc, keepActive: false, setParent: false, park: true);

    protected override void ClearIdle() => pool.Clear(destroyRoot: false);
}
