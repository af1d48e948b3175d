namespace Client;

/// <summary>Shows the time that is left in an endless battle.</summary>
public sealed class FightPveEndlessWnd : FightClockWnd
{
    protected override bool CountsDown => true;
}
