namespace Client;

/// <summary>Hero and companions have to bring down one of the giants before the time is up.</summary>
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
