namespace Client;

/// <summary>
/// Spawns the monsters of a level. Regular monsters come one after the other: each costs credit, which grows with time, and a quota limits how many are alive.
/// Elites and bosses come at fixed times. Where units appear is up to the level.
/// </summary>
/// <param name="level">The level, which knows how fast the credit grows and which wave it is.</param>
/// <param name="countLiving">Returns the number of living units that count towards the quota.</param>
/// <param name="spawnUnit">Spawns a unit by its id.</param>
public sealed class MonsterSpawner(BaseLevel level, Func<int> countLiving, Action<int> spawnUnit)
{
    /// <summary>Returns the weight of an entry in the current wave. Kept in a field, so that no delegate is created for each monster.</summary>
    private readonly Func<LevelGenWeighted, int> weightInWave = entry => entry.Wave == level.Wave ? entry.Weight : 0;

    /// <summary>Timers in the battle's own time. Pausing or stopping them pauses or stops all spawning.</summary>
    public LevelTimers Timers { get; init; } = new(TweenClock.Manual);

    /// <summary>Number of living units at which regular monsters stop spawning.</summary>
    public int Quota { get; set; }

    /// <summary>Number of regular monsters that may spawn now, as long as the quota allows it.</summary>
    public float Credit { get; set; }

    /// <summary>Whether regular monsters cost no credit, so that only the quota holds them back.</summary>
    public bool IgnoresCredit { get; set; }

    /// <summary>Unit id of the only kind of regular monster; 0 for the mix of the current wave.</summary>
    public int Kind { get; set; }

    private bool CanSpawn => Credit > 0 && countLiving() < Quota;

    /// <summary>Starts adding credit every second.</summary>
    public void StartEarningCredit() => Timers.Every(1, () => Credit += level.GetSpawnRate());

    /// <summary>Starts spawning regular monsters. After a second call they come twice as fast.</summary>
    public void Start(float interval = 0.1f) => Timers.Every(interval, SpawnNext);

    /// <summary>Chooses one kind of regular monster at random from those of the stage.</summary>
    public void ChooseKind(LevelGenConfig gen) => Kind = RandomUtil.PickAny(gen.MonsterList).UnitId;

    /// <summary>Spawns every unit of the list at its own second.</summary>
    /// <param name="spawns">Ids of the units, and their seconds.</param>
    /// <param name="spawnOther">Replaces the usual way to spawn a unit by its id.</param>
    public void Schedule(List<LevelGenSpawn> spawns, Action<int>? spawnOther = null)
    {
        foreach (var spawn in spawns) Timers.After(spawn.Time, () => (spawnOther ?? spawnUnit)(spawn.UnitId));
    }

    /// <summary>Spawns a random unit of the list again and again, with the first entry's time as the interval.</summary>
    public void ScheduleAgain(List<LevelGenSpawn> spawns, Action<int>? spawnOther = null)
    {
        if (spawns is [{ Time: > 0 and var period }, ..]) Timers.Every(period, () => (spawnOther ?? spawnUnit)(RandomUtil.PickAny(spawns).UnitId));
    }

    private void SpawnNext()
    {
        if (!CanSpawn || (Kind > 0 ? Kind : ChooseFromMix()) is not (> 0 and var unit)) return;
        if (!IgnoresCredit) Credit--;
        spawnUnit(unit);
    }

    private int ChooseFromMix() => LevelContext.GenConfig is { } gen ? RandomUtil.Pick(gen.MonsterList, weightInWave)?.UnitId ?? 0 : 0;
}
