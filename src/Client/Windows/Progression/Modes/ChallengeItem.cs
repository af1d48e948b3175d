namespace Client;

/// <summary>A floor of the tower. What waits there is drawn from the player's seeds, so it is the same every time he looks.</summary>
public sealed class ChallengeItem : LazyItem<ChallengeSubItem>
{
    private int firstSeed, secondSeed;

    public LevelStageConfig? LevelStageConfig { get; private set; }

    public bool Locked { get; private set; }

    public bool Cleared { get; private set; }

    private static ChallengeMagicData Climb => ActivityDataManager.Instance.ChallengeMagic;

    /// <param name="stage">Its row.</param>
    /// <param name="mask1">Seed of its first conditions.</param>
    /// <param name="mask2">Seed of the others.</param>
    public void InitStage(LevelStageConfig stage, int mask1, int mask2)
    {
        (LevelStageConfig, firstSeed, secondSeed) = (stage, mask1, mask2);
        Cleared = Climb.ClearedStages.Contains(stage.Id);
        Locked = !Cleared && stage.PreStageId > 0 && !Climb.ClearedStages.Contains(stage.PreStageId);
        Refresh();
        this.SetActive(true);
    }

    protected override void Show(ChallengeSubItem cell)
    {
        if (LevelStageConfig is not { } stage) return;
        var floor = LevelGenConfigTable.Instance.Get(stage.Id)?.Layer ?? 0;
        cell.Bind(floor, Locked, Cleared, isCurrent: floor == Climb.Layer);
        if (!Locked) cell.ShowConditions(Draw(firstSeed, stage.Pool1Count, 1), Draw(secondSeed, stage.Pool2Count, 2));

        IEnumerable<LevelChallengeConfig> Draw(int seed, int count, int pool) =>
            HeroAttributeCalc.PickWeightedMagics(seed + stage.Id, count, pool).OfType<LevelChallengeConfig>();
    }
}
