namespace Client;

/// <summary>The tower was stronger this time.</summary>
public sealed class FightPveTowerLoseWnd() : TowerResultWnd(false)
{
    private void OnClickButtonRestart() => BattleEntry.Start(LevelContext.StageId);
}
