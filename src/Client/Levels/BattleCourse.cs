namespace Client;

/// <summary>What a mode makes of the battle that all single-player modes share.</summary>
public sealed record BattleCourse
{
    /// <summary>How it ends when the hero has fallen for good.</summary>
    public ELevelResult AfterFall { get; init; } = ELevelResult.Lose;

    /// <summary>How it ends when the time is up; none for a battle without an end.</summary>
    public ELevelResult AfterTime { get; init; } = ELevelResult.Win;

    /// <summary>When the time is up, all enemies fall, and what they leave behind comes to the hero.</summary>
    public bool SweepsAtEnd { get; init; } = true;

    /// <summary>Clock and enemies wait while the hero lies on the ground.</summary>
    public bool WaitsForHero { get; init; }

    /// <summary>
    /// A boss drives everybody else out of the arena; from so many at a time on nobody comes until they have fallen. None: bosses change nothing.
    /// </summary>
    public int? BossesAlone { get; init; }
}
