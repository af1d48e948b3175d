namespace Client;

/// <summary>Lends shadows.</summary>
public sealed class ShadowPoolManager : Singleton<ShadowPoolManager>
{
    private readonly PoolBase<ShadowItem> shadows = new("pool/shadow");

    public ShadowItem? SpawnShadow() => shadows.Spawn();

    public void DespawnShadow(ShadowItem shadow) => shadows.Despawn(shadow, keepActive: false, setParent: false, park: true);

    public void Clear() => shadows.Clear(destroyRoot: false);
}
