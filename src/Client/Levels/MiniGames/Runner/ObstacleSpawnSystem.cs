namespace Client;

/// <summary>Places obstacles from a fixed pool. Each time the oldest one is used again, which is behind the runner by then.</summary>
public sealed class ObstacleSpawnSystem : Component
{
    private readonly List<Obstacle> pool = [];
    private int index;

    public int PoolSize = 20;

    public float MinScale = 0.75f, MaxScale = 1.25f;

    public IReadOnlyList<Obstacle> Pool => pool;

    public void Spawn(Vector3 position)
    {
        pool[index].Rise(position, RandomUtil.Range(MinScale, MaxScale));
        index = (index + 1) % pool.Count;
    }

    /// <summary>Fills the pool with copies of the inactive obstacles below this object, each kind in turn.</summary>
    protected override void WhenCreated()
    {
        var kinds = Object.GetAll<Obstacle>();
        for (var i = 0; i < PoolSize; i++) pool.Add(Templates.Copy(kinds[i % kinds.Count].Object, parent: null).Get<Obstacle>()!);
    }
}
