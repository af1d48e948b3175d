namespace Client;

/// <summary>How much time is left of an endless run.</summary>
public sealed class FightPveEndlessWnd : FightClockWnd
{
    protected override bool CountsDown => true;
}
