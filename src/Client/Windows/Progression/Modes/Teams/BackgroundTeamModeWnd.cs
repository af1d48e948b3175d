namespace Client;

/// <summary>The floors on which heroes stand in the windows of the brawl and the peak arena.</summary>
public sealed class BackgroundTeamModeWnd : BackdropWnd
{
    public UIElement RootTeamMode = null!, RootTeamPeakArena = null!;

    public void SetTeamModeWnd() => Show(RootTeamMode);

    public void SetTeamPeakArenaWnd() => Show(RootTeamPeakArena);
}
