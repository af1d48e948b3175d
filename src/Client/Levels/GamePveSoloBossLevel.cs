namespace Client;

/// <summary>The hero alone against a boss. However it ends, what he has done counts.</summary>
[LevelKind(ELevelType.PveSoloBoss)]
public sealed class GamePveSoloBossLevel : GamePveDamageLevel
{
    /// <summary>Who brings him down has all that he has hoarded.</summary>
    protected override void OnBossesGone() => Gather(ELevelResult.Win);
}
