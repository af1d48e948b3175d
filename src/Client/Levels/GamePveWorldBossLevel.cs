namespace Client;

/// <summary>The hero and his companions must kill a world boss before the time is up.</summary>
[LevelKind(ELevelType.PveWorldBoss)]
public sealed class GamePveWorldBossLevel : GamePveDamageLevel
{
    protected override PveRules Rules { get; } = new() { ResultAfterTimeUp = ELevelResult.Lose, KillsAllAtEnd = false, PausesWhileHeroDead = true };

    protected override void OnStart()
    {
        base.OnStart();
        SpawnCompanions();
    }
}
