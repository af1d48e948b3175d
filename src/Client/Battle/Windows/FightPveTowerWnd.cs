namespace Client;

/// <summary>How much time is left on this floor of the tower, and its rules.</summary>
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
