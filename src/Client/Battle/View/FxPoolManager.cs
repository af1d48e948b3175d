namespace Client;

/// <summary>Shows effects by their addresses. Each stays until <see cref="Despawn"/> is called or the scene changes.</summary>
public sealed class FxPoolManager : ScenePool<FxPoolManager, FxItem>, IScenePool
{
    private readonly KeyedPools<FxItem> pools = new("Effects"), shots = new("Shots");

    /// <summary>Whether effects are visible: players can switch them off. Shots always stay visible, because the player has to dodge them.</summary>
    public bool IsShown
    {
        get => pools.Root.Active;
        set
        {
            if (IsShown == value) return;
            // The pools are emptied first: when their root is switched on, all effects below it start to play, also idle ones.
            pools.Clear();
            pools.Root.Active = value;
        }
    }

    /// <summary>Shows an effect that stays in its place.</summary>
    public FxItem Spawn(string address, Vector3 position, Quaternion rotation) => Spawn(address, owner: null, position, rotation);

    public FxItem Spawn(string address, BattleEntity? owner, Vector3 position, Quaternion rotation, bool isShot = false)
    {
        var item = Take(address, owner, isShot);
        item.SetPositionAndRotation(position, rotation);
        return item;
    }

    /// <summary>Shows an effect that follows a target.</summary>
    public FxItem Spawn(string address, Transform target, EEffectFollowType follow, Vector3? offset = null, Quaternion? rotation = null) =>
        Spawn(address, owner: null, target, follow, offset, rotation);

    public FxItem Spawn(
        string address, BattleEntity? owner, Transform target, EEffectFollowType follow, Vector3? offset = null, Quaternion? rotation = null,
        bool isShot = false)
    {
        var item = Take(address, owner, isShot);
        item.SetFollowTarget(target, follow, offset, rotation);
        return item;
    }

    /// <param name="item">The effect to end.</param>
    /// <param name="delay">Seconds until the effect disappears; 0 keeps a delay that was set before.</param>
    public void Despawn(FxItem item, float delay = 0)
    {
        if (delay > 0) item.SetReturnDelay(delay);
        item.Despawn();
    }

    public void Update(float delta)
    {
        pools.Trim();
        shots.Trim();
        UpdateLive(delta);
    }

    protected override void ReturnToPool(FxItem item) => (item.IsShot ? shots : pools).Despawn(item);

    protected override void ClearIdle()
    {
        pools.Clear();
        shots.Clear();
    }

    private FxItem Take(string address, BattleEntity? owner, bool isShot)
    {
        var item = (isShot ? shots : pools).Spawn(address);
        item.IsShot = isShot;
        item.SetOwner(owner);
        Live.Add(item);
        return item;
    }
}
