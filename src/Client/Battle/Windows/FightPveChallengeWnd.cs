namespace Client;

/// <summary>How much time is left of a run against the clock.</summary>
public sealed class FightPveChallengeWnd : FightClockWnd
{
    protected override bool CountsDown => true;
}
