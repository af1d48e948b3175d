namespace Client;

/// <summary>A floor of the tower. Its conditions are drawn from seeds of the player, so that they stay the same until the tower is reset.</summary>
public sealed class ChallengeItem : LazyItem<ChallengeSubItem>
{
    public LevelStageConfig? LevelStageConfig { get; private set; }

    public bool Locked { get; private set; }

    public bool Cleared { get; private set; }

    private static ChallengeMagicData Tower => ActivityDataManager.Instance.ChallengeMagic;

    public void InitStage(LevelStageConfig stage)
    {
        LevelStageConfig = stage;
        Cleared = Tower.ClearedStages.Contains(stage.Id);
        Locked = !Cleared && !TowerRules.IsReached(Tower, stage);
        Refresh();
        this.SetActive(true);
    }

    protected override void Show(ChallengeSubItem cell)
    {
        if (LevelStageConfig is not { } stage) return;
        cell.Bind(stage, Locked, Cleared, isHighest: TowerRules.FloorOf(stage.Id) == Tower.Layer);
        if (Locked) return;
        var (first, second) = TowerRules.ConditionsOf(Tower, stage);
        cell.ShowConditions(first, second);
    }
}
