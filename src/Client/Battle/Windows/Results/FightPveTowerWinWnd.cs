namespace Client;

/// <summary>A floor is cleared. Whoever does not stop finds himself on the next one.</summary>
public sealed class FightPveTowerWinWnd() : TowerResultWnd(true)
{
    public UIElement ButtonContinue = null!;

    private static int NextFloor => LevelContext.StageId + 1;

    protected override void OnComplete()
    {
        ButtonContinue.SetActive(StageIds.IsIn(NextFloor, StageIds.OfTower) && LevelStageConfigTable.Instance.Get(NextFloor) is not null);
        base.OnComplete();
    }

    // Whoever has chosen is not led elsewhere, neither by a second tap nor because the time is up.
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
