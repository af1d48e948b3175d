namespace Client;

/// <summary>
/// Waves of enemies, which stop together with the clock while a boss is there. The battle cannot be lost: it counts as won even when the hero dies.
/// </summary>
[LevelKind(ELevelType.PveChallenge)]
public sealed class GamePveChallengeLevel : GamePveWaveLevel
{
    protected override PveRules Rules { get; } = new() { ResultAfterDeath = ELevelResult.Win, BossesToPauseSpawning = 1 };
}
