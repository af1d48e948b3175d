namespace Client;

/// <summary>Waves of one kind each; a boss has the arena for himself, and the clock waits until he has fallen.</summary>
[LevelKind(ELevelType.PveChallenge)]
public sealed class GamePveChallengeLevel : GamePveWaveLevel
{
    protected override BattleCourse Course { get; } = new() { AfterFall = ELevelResult.Win, BossesAlone = 1 };
}
