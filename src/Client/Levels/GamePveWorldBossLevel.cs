namespace Client;

/// <summary>The hero and his companions must kill a world boss before the time is up.</summary>
[LevelKind(ELevelType.PveWorldBoss)]
public sealed class GamePveWorldBossLevel : GamePveDamageLevel
{
    protected override BattleCourse Course { get; } = new() { AfterTime = ELevelResult.Lose, SweepsAtEnd = false, WaitsForHero = true };

    protected override void OnStart()
    {
        base.OnStart();
        SpawnCompanions();
    }
}
