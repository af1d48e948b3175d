namespace Client;

/// <summary>Places obstacles ahead of the runner, anywhere across the avenue and more and more often.</summary>
public sealed class Spawner : Component
{
    private float frequency, timeToNext;

    /// <summary>Obstacles a second: at first, at most, and how many more with each second.</summary>
    public float StartFrequency = 2, MaxFrequency = 10, IncreaseRate = 0.2f;

    /// <summary>Distance in units ahead of the runner at which obstacles appear, and the greatest one from the middle of the avenue.</summary>
    public float Distance = 45, Lane = 3.3f;

    public ObstacleSpawnSystem SpawnSystem = null!;

    /// <summary>How dense the obstacles have become, from 0 to 1.</summary>
    public float Density => (frequency - StartFrequency) / (MaxFrequency - StartFrequency);

    public void Begin()
    {
        frequency = StartFrequency;
        timeToNext = 1 / StartFrequency;
    }

    /// <summary>Called in fixed steps: counted in frames, there would be fewer obstacles on a slow machine.</summary>
    /// <param name="runner">Position of the runner.</param>
    /// <param name="step">Seconds since the last step.</param>
    public void OnFixedUpdate(Vector3 runner, float step)
    {
        frequency = Math.Min(frequency + IncreaseRate * step, MaxFrequency);
        if (timeToNext >= 0)
        {
            timeToNext -= step;
            return;
        }
        timeToNext = 1 / frequency;
        SpawnSystem.Spawn(new Vector3(RandomUtil.Range(-Lane, Lane), 0, runner.Z - Distance));
    }
}
