namespace Client;

/// <summary>Shows effects by their addresses, and takes them back. One that nobody ends stays until the scene changes.</summary>
public sealed class FxPoolManager : ScenePool<FxPoolManager, FxItem>, IScenePool
{
    private readonly KeyedPools<FxItem> pools = new("Effects"), shots = new("Shots");

    /// <summary>The player may do without effects; they then go on unseen. Shots stay: nobody steps aside from what he does not see.</summary>
    public bool IsShown
    {
        get => pools.Root.Active;
        set
        {
            if (IsShown == value) return;
            // Whatever wakes up begins to play, also what waits in a pool.
            pools.Clear();
            pools.Root.Active = value;
        }
    }

    /// <summary>Stays where it begins.</summary>
    public FxItem Spawn(string address, Vector3 position, Quaternion rotation) => Spawn(address, null, position, rotation);

    public FxItem Spawn(string address, BattleEntity? owner, Vector3 position, Quaternion rotation, bool isShot = false)
    {
        var item = Take(address, owner, isShot);
        item.SetPositionAndRotation(position, rotation);
        return item;
    }

    /// <summary>Follows something.</summary>
    public FxItem Spawn(string address, Transform target, EEffectFollowType follow, Vector3? offset = null, Quaternion? turn = null) =>
        Spawn(address, null, target, follow, offset, turn);

    public FxItem Spawn(
        string address, BattleEntity? owner, Transform target, EEffectFollowType follow, Vector3? offset = null, Quaternion? turn = null,
        bool isShot = false)
    {
        var item = Take(address, owner, isShot);
        item.SetFollowTarget(target, follow, offset, turn);
        return item;
    }

    /// <param name="item">The effect to end.</param>
    /// <param name="delay">Seconds that it still has; 0 leaves it those that it was given before.</param>
    public void Despawn(FxItem item, float delay = 0)
    {
        if (delay > 0) item.DoDelay(delay);
        item.Despawn();
    }

    public void Update(float delta)
    {
        pools.Trim();
        shots.Trim();
        UpdateLive(delta);
    }

    protected override void Park(FxItem item) => (item.IsShot ? shots : pools).Despawn(item);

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
