namespace Client;

/// <summary>Rules by which single-player modes differ: how the battle ends, and what happens during boss fights and revivals.</summary>
public sealed record PveRules
{
    /// <summary>Result when the hero has died and is not revived.</summary>
    public ELevelResult ResultAfterDeath { get; init; } = ELevelResult.Lose;

    /// <summary>Result when the time is up; None for a battle without an end.</summary>
    public ELevelResult ResultAfterTimeUp { get; init; } = ELevelResult.Win;

    /// <summary>Whether all enemies die when the time is up, and the hero gets everything that they drop.</summary>
    public bool KillsAllAtEnd { get; init; } = true;

    /// <summary>Whether spawning, and in most modes the clock, stops while the hero is dead.</summary>
    public bool PausesWhileHeroDead { get; init; }

    /// <summary>
    /// Number of living bosses that stops all other spawning until they are dead. Each boss also removes the other monsters. Null if bosses change nothing.
    /// </summary>
    public int? BossesToPauseSpawning { get; init; }
}
