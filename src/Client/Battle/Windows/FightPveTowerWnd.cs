namespace Client;

/// <summary>Shows the time that is left on a floor of the tower, and the special rules of that floor.</summary>
public sealed class FightPveTowerWnd : FightClockWnd
{
    public UIEndlessChallengesItem UIEndlessChallengesItem = null!;

    protected override bool CountsDown => true;

    protected override string Note => LanguageManager.Instance.LanguageFormat("tower.floor", TowerRules.FloorOf(LevelContext.StageId));

    public override void Init()
    {
        base.Init();
        UIEndlessChallengesItem.Fill(GamePveTowerLevel.Instance?.Conditions ?? [], static (cell, condition) => cell.Bind(condition));
    }
}
