namespace Client;

/// <summary>A floor is cleared. Whoever does not stop finds himself on the next one.</summary>
public sealed class FightPveTowerWinWnd() : TowerResultWnd(true)
{
    private const int Pause = 5;

    public UIElement ButtonContinue = null!;
    public UIText TextContinue = null!;

    private static int NextFloor => LevelContext.StageId + 1;

    protected override void OnComplete()
    {
        base.OnComplete();
        var hasNext = StageIds.IsIn(NextFloor, StageIds.OfTower) && LevelStageConfigTable.Instance.Get(NextFloor) is not null;
        ButtonContinue.SetActive(hasNext);
        if (!hasNext) return;
        Tweens.Value(Pause, 0, Pause, left => TextContinue.Text = LanguageManager.Instance.LanguageFormat("ui.auto", left))
            .On(TweenClock.Unscaled).Id(this).OnDone(OnClickButtonContinue);
    }

    protected override void OnClickButtonBack()
    {
        Tweens.Kill(this);
        base.OnClickButtonBack();
    }

    private void OnClickButtonContinue()
    {
        Tweens.Kill(this);
        // A second tap would lead past that floor.
        Buttons.SetActive(false);
        BattleEntry.Start(NextFloor);
    }
}
