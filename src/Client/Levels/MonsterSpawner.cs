namespace Client;

/// <summary>
/// Brings monsters into a level: one after the other, as a credit that grows with time and the room that is left allow, and others at seconds of
/// their own. How they come is up to the level.
/// </summary>
/// <param name="level">Says how fast the credit grows.</param>
/// <param name="count">How many are there that take up room.</param>
/// <param name="bring">Lets a unit appear.</param>
public sealed class MonsterSpawner(BaseLevel level, Func<int> count, Action<int> bring)
{
    private Func<LevelGenWeighted, int>? weightNow;

    /// <summary>In the time of the battle; all that brings monsters waits and ends with them.</summary>
    public LevelTimers Timers { get; init; } = new(TweenClock.Manual);

    /// <summary>Never more than this come by themselves.</summary>
    public int Quota { get; set; }

    /// <summary>How many may come now.</summary>
    public float Credit { get; set; }

    /// <summary>They come as fast as there is room for them.</summary>
    public bool IsFree { get; set; }

    /// <summary>The one kind that comes, or a mix if it is 0: that of the current wave.</summary>
    public int Kind { get; set; }

    private bool HasRoom => Credit > 0 && count() < Quota;

    /// <summary>From now on credit is earned for every second.</summary>
    public void EarnCredit() => Timers.Every(1, () => Credit += level.GetSpawnRate());

    /// <summary>Twice started, they come twice as fast.</summary>
    public void Start(float interval = 0.1f) => Timers.Every(interval, BringNext);

    /// <summary>One kind out of all that the stage has.</summary>
    public void DrawKind(LevelGenConfig gen) => Kind = RandomUtil.Any(gen.MonsterList).UnitId;

    /// <summary>Each at its own second.</summary>
    public void Schedule(List<LevelGenSpawn> spawns, Action<int>? way = null)
    {
        foreach (var one in spawns) Timers.After(one.Time, () => (way ?? bring)(one.UnitId));
    }

    /// <summary>Again and again after the first one's seconds, any of them.</summary>
    public void ScheduleAgain(List<LevelGenSpawn> spawns, Action<int>? way = null)
    {
        if (spawns is [{ Time: > 0 and var period }, ..]) Timers.Every(period, () => (way ?? bring)(RandomUtil.Any(spawns).UnitId));
    }

    private void BringNext()
    {
        if (!HasRoom || (Kind > 0 ? Kind : DrawFromMix()) is not (> 0 and var unit)) return;
        if (!IsFree) Credit--;
        bring(unit);
    }

    private int DrawFromMix() =>
        LevelContext.GenConfig is { } gen
            ? RandomUtil.Pick(gen.MonsterList, weightNow ??= one => one.Wave == level.Wave ? one.Weight : 0)?.UnitId ?? 0
            : 0;
}
