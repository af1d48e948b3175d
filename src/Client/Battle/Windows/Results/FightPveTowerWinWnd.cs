namespace Client;

/// <summary>The result of a cleared floor of the tower. If the player does not choose, the next floor starts after some seconds.</summary>
public sealed class FightPveTowerWinWnd() : TowerResultWnd(isWin: true)
{
    public UIElement ButtonContinue = null!;

    private static int NextFloor => LevelContext.StageId + 1;

    protected override void OnComplete()
    {
        ButtonContinue.SetActive(StageIds.IsIn(NextFloor, StageIds.OfTower) && LevelStageConfigTable.Instance.Get(NextFloor) is not null);
        base.OnComplete();
    }

    // Hides the buttons: neither a second tap nor the end of the countdown may start something else now.
    protected override void OnClickButtonBack()
    {
        Buttons.SetActive(false);
        base.OnClickButtonBack();
    }

    private void OnClickButtonContinue()
    {
        Buttons.SetActive(false);
        BattleEntry.Start(NextFloor);
    }
}
