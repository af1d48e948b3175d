namespace Client;

/// <summary>The floors on which heroes stand before they fight each other.</summary>
public sealed class BackgroundTeamModeWnd : BackdropWnd
{
    public UIElement RootTeamMode = null!, RootTeamPeakArena = null!;

    public void SetTeamModeWnd() => Show(RootTeamMode);

    public void SetTeamPeakArenaWnd() => Show(RootTeamPeakArena);
}
