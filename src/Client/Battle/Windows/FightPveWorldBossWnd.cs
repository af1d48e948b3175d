namespace Client;

/// <summary>How much time is left to bring a giant down, and the hero's part in it.</summary>
public sealed class FightPveWorldBossWnd : FightPveBossWnd
{
    protected override bool Ticks => false;
}
