namespace Client;

/// <summary>The tower was stronger this time: what would help the hero.</summary>
public sealed class FightPveTowerLoseWnd() : TowerResultWnd(false)
{
    public GrowthHintItem GrowthHintItem = null!;

    protected override void ShowInfo()
    {
        base.ShowInfo();
        GrowthHintItem.Fill(GrowthHint.Find(Player), static (cell, hint) => cell.Bind(hint));
    }

    private void OnClickButtonRestart() => BattleEntry.Start(LevelContext.StageId);
}
