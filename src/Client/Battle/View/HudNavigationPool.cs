namespace Client;

/// <summary>Lends the arrows at the edge of the screen, which point to units and positions outside it.</summary>
public sealed class HudNavigationPool : ScenePool<HudNavigationPool, HUDNavigation>, IScenePool
{
    private readonly Pool pool = new();

    public HUDNavigation? Spawn(BattleEntity owner)
    {
        var arrow = Spawn();
        arrow?.Init(owner);
        return arrow;
    }

    /// <summary>Shows an arrow to a position until the battle ends.</summary>
    public void Spawn(Vector3 position, string picture) => Spawn()?.Init(position, picture);

    public void Despawn(HUDNavigation arrow)
    {
        if (Live.Remove(arrow)) ReturnToPool(arrow);
    }

    public void LateUpdate() => UpdateLive(delta: 0);

    private HUDNavigation? Spawn()
    {
        if (Host.Headless || WindowManager.RootNavigation is null || pool.Spawn() is not { } arrow) return null;
        Live.Add(arrow);
        return arrow;
    }

    protected override void ReturnToPool(HUDNavigation arrow) => pool.Despawn(arrow, keepActive: true, setParent: false, park: false);

    protected override void ClearIdle() => pool.Clear(destroyRoot: false);

    private sealed class Pool() : PoolBase<HUDNavigation>("pool/edge-marker")
    {
        protected override Transform ItemParent => WindowManager.RootNavigation;
    }
}
