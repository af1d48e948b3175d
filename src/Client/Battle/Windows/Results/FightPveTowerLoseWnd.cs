namespace Client;

/// <summary>The result of a lost floor of the tower, with hints on how to make the hero stronger.</summary>
public sealed class FightPveTowerLoseWnd() : TowerResultWnd(isWin: false)
{
    public UIText TextHint = null!;
    public GrowthHintItem GrowthHintItem = null!;

    public override void Init()
    {
        base.Init();
        var hasChosenCards = ActivityDataManager.Instance.ChallengeMagic.MagicCount > 0;
        TextHint.Key = hasChosenCards ? "tower.hint" : "tower.hint.first";
    }

    protected override void ShowInfo() => GrowthHintItem.Fill(GrowthHint.Find(Player), static (cell, hint) => cell.Bind(hint));

    private void OnClickButtonRestart() => BattleEntry.Start(LevelContext.StageId);
}
