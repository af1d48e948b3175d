namespace Client;

/// <summary>Shows the time that is left in a battle against the clock.</summary>
public sealed class FightPveChallengeWnd : FightClockWnd
{
    protected override bool CountsDown => true;
}
