namespace Client;

/// <summary>Shows the time of a battle in the peak arena, which the player only watches, with a pause button and a <see cref="SpeedToggle"/>.</summary>
public sealed class FightTeamPeakArenaWnd : FightClockWnd
{
    protected override bool CountsDown => true;

    protected override string Note => LanguageManager.Instance.GetValue(LevelContext.StageConfig?.Name);

    private void OnClickButtonPause() => Window<FightPauseWnd>.OpenAsync();
}
