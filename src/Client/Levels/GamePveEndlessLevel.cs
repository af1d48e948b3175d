namespace Client;

/// <summary>Enemies come in pairs from the rim of the arena, and nobody waits for a boss. The hero cannot lose: what he has done counts.</summary>
[LevelKind(ELevelType.PveEndless)]
public sealed class GamePveEndlessLevel : GamePveWaveLevel
{
    protected override BattleCourse Course { get; } = new() { AfterFall = ELevelResult.Win };

    protected override ECameraType UsualView => ECameraType.WorldBoss;

    protected override ECameraType BossView => ECameraType.WorldBoss;

    protected override void OnAwake()
    {
        base.OnAwake();
        SkipWaves();
    }

    protected override void Bring(int unitId) => SpawnEnemyAtPoint(unitId);
}
