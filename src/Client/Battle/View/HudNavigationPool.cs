namespace Client;

/// <summary>Lends the arrows at the edge of the screen.</summary>
public sealed class HudNavigationPool : Singleton<HudNavigationPool>
{
    private readonly Pool pool = new();
    private readonly List<HUDNavigation> live = [];

    public HUDNavigation? Spawn(BattleEntity owner)
    {
        if (Host.Headless || WindowManager.RootNavigation is null || pool.Spawn() is not { } arrow) return null;
        arrow.Init(owner);
        live.Add(arrow);
        return arrow;
    }

    public void Despawn(HUDNavigation arrow)
    {
        if (live.Remove(arrow)) pool.Despawn(arrow, keepActive: true, setParent: false, park: false);
    }

    public void UpdateAll()
    {
        for (var i = 0; i < live.Count; i++) live[i].OnUpdate();
    }

    /// <summary>After the units, which give back what they wear.</summary>
    public void Clear() => pool.Clear(destroyRoot: false);

    private sealed class Pool() : PoolBase<HUDNavigation>("pool/edge-marker")
    {
        protected override Transform Home => WindowManager.RootNavigation;
    }
}
