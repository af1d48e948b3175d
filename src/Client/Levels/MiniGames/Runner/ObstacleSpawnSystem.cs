namespace Client;

/// <summary>A ring of obstacles: the oldest, which is far behind by then, is the next one ahead.</summary>
public sealed class ObstacleSpawnSystem : Component
{
    private readonly List<Obstacle> pool = [];
    private int index;

    public int PoolSize = 20;

    public float MinScale = 0.75f, MaxScale = 1.25f;

    public IReadOnlyList<Obstacle> Pool => pool;

    public void Spawn(Vector3 place)
    {
        pool[index].Rise(place, RandomUtil.Range(MinScale, MaxScale));
        index = (index + 1) % pool.Count;
    }

    /// <summary>The kinds that sleep below it take turns.</summary>
    protected override void WhenCreated()
    {
        var kinds = Object.GetAll<Obstacle>();
        for (var i = 0; i < PoolSize; i++) pool.Add(Templates.Copy(kinds[i % kinds.Count].Object, null).Get<Obstacle>()!);
    }
}
