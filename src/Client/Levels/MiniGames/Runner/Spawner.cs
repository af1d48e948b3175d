namespace Client;

/// <summary>Puts more and more in the runner's way. One way through is always left, and it winds.</summary>
public sealed class Spawner : Component
{
    private float frequency, spawnInterval, gap, nextGap;

    /// <summary>Obstacles a second: at first, at most, and how many more with each second.</summary>
    public float StartFrequency = 1, MaxFrequency = 10, IncreaseRate = 0.2f;

    /// <summary>How far ahead of the runner they appear, and how far from the middle they may stand.</summary>
    public float Distance = 46, Lane = 3.2f;

    /// <summary>Half the width of the way that stays free, at first and where it is densest, and how fast it moves aside.</summary>
    public float StartGap = 1.2f, MaxGap = 2, GapSpeed = 3;

    public ObstacleSpawnSystem SpawnSystem = null!;

    /// <summary>How dense they have become, 0 to 1.</summary>
    public float Density => (frequency - StartFrequency) / (MaxFrequency - StartFrequency);

    /// <summary>The first one stands there at once.</summary>
    public void Begin() => (frequency, spawnInterval) = (StartFrequency, 0);

    /// <param name="runner">Whose way it is.</param>
    /// <param name="delta">Seconds.</param>
    public void OnUpdate(Vector3 runner, float delta)
    {
        Transform.Position = new Vector3(0, 0, runner.Z - Distance);
        frequency = Math.Min(frequency + IncreaseRate * delta, MaxFrequency);
        MoveGap(GapSpeed * delta);
        spawnInterval -= delta;
        if (spawnInterval > 0) return;
        spawnInterval += 1 / frequency;
        SpawnSystem.Spawn(GetSpawnPosition());
    }

    private void MoveGap(float step)
    {
        gap += Math.Clamp(nextGap - gap, -step, step);
        if (gap == nextGap) nextGap = RandomUtil.Range(-Lane, Lane);
    }

    /// <summary>Anywhere beside the gap.</summary>
    private Vector3 GetSpawnPosition()
    {
        var free = float.Lerp(StartGap, MaxGap, Density);
        float left = Math.Max(0, gap - free + Lane), right = Math.Max(0, Lane - gap - free);
        var x = RandomUtil.Range(0, left + right);
        return Transform.Position with { X = x < left ? x - Lane : Lane - (x - left) };
    }
}
