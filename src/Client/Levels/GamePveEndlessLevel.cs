namespace Client;

/// <summary>
/// Waves of enemies who come in pairs from the edge of the arena, also during boss fights. The battle cannot be lost: it counts as won even when the hero dies.
/// </summary>
[LevelKind(ELevelType.PveEndless)]
public sealed class GamePveEndlessLevel : GamePveWaveLevel
{
    protected override PveRules Rules { get; } = new() { ResultAfterDeath = ELevelResult.Win };

    protected override ECameraType UsualView => ECameraType.WorldBoss;

    protected override ECameraType BossView => ECameraType.WorldBoss;

    protected override void OnAwake()
    {
        base.OnAwake();
        SkipWaves();
    }

    protected override void SpawnEnemy(int unitId) => SpawnEnemyAtPoint(unitId);
}
