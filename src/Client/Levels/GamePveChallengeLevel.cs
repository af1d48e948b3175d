namespace Client;

/// <summary>A boss has the arena for himself, and the clock waits until he has fallen. The hero cannot lose: what he has done counts.</summary>
[LevelKind(ELevelType.PveChallenge)]
public sealed class GamePveChallengeLevel : GamePveWaveLevel
{
    protected override BattleCourse Course { get; } = new() { AfterFall = ELevelResult.Win, BossesAlone = 1 };
}
