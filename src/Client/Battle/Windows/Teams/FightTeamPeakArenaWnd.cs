namespace Client;

/// <summary>Lies over a battle in the peak arena, which the player only watches: shows its time and lets him choose the speed.</summary>
public sealed class FightTeamPeakArenaWnd : FightClockWnd
{
    protected override bool CountsDown => true;

    protected override string Note => LanguageManager.Instance.GetValue(LevelContext.StageConfig?.Name);

    private void OnClickButtonPause() => Window<FightPauseWnd>.OpenAsync();
}
