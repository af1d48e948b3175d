namespace Client;

/// <summary>Puts more and more in the runner's way, anywhere across it.</summary>
public sealed class Spawner : Component
{
    private float frequency, spawnInterval;

    /// <summary>Obstacles a second: at first, at most, and how many more with each second.</summary>
    public float StartFrequency = 2, MaxFrequency = 10, IncreaseRate = 0.2f;

    /// <summary>How far ahead of the runner they appear, and how far from the middle they may stand.</summary>
    public float Distance = 45, Lane = 3.3f;

    public ObstacleSpawnSystem SpawnSystem = null!;

    /// <summary>How dense they have become, 0 to 1.</summary>
    public float Density => (frequency - StartFrequency) / (MaxFrequency - StartFrequency);

    public void Begin() => (frequency, spawnInterval) = (StartFrequency, 1 / StartFrequency);

    /// <param name="runner">Whose way it is.</param>
    /// <param name="delta">Seconds.</param>
    public void OnUpdate(Vector3 runner, float delta)
    {
        frequency = Math.Min(frequency + IncreaseRate * delta, MaxFrequency);
        if (spawnInterval >= 0)
        {
            spawnInterval -= delta;
            return;
        }
        spawnInterval = 1 / frequency;
        SpawnSystem.Spawn(new Vector3(RandomUtil.Range(-Lane, Lane), 0, runner.Z - Distance));
    }
}
