namespace Client;

/// <summary>Shows the time that is left to defeat a world boss, and the damage that the hero has dealt.</summary>
public sealed class FightPveWorldBossWnd : FightPveBossWnd
{
    protected override bool PlaysTickSound => false;
}
