namespace Client;

/// <summary>The hero fights a boss alone. The battle cannot be lost: the damage that he does is his score.</summary>
[LevelKind(ELevelType.PveSoloBoss)]
public sealed class GamePveSoloBossLevel : GamePveDamageLevel
{
    /// <summary>After the boss's death the hero collects everything that was dropped before the battle ends.</summary>
    protected override void OnBossesGone() => KillAllAndEnd(ELevelResult.Win);

    /// <summary>The boss survives, but the hero also gets the drops of his hits that still lie on the ground.</summary>
    protected override void OnTimeUp()
    {
        base.OnTimeUp();
        TakeAllDrops();
    }
}
