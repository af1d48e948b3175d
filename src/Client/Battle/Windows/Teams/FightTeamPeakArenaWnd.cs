namespace Client;

/// <summary>Over a battle that the player only watches: the time, and how fast it goes.</summary>
public sealed class FightTeamPeakArenaWnd : FightClockWnd
{
    protected override bool CountsDown => true;

    protected override string Note => LanguageManager.Instance.GetValue(LevelContext.StageConfig?.Name);

    private void OnClickButtonPause() => Window<FightPauseWnd>.OpenAsync();
}
