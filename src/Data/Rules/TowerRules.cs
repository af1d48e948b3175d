namespace Data;

/// <summary>Rules for climbing the tower. Client and server apply them to the player's record.</summary>
public static class TowerRules
{
    /// <summary>Number of cards that the player picks each time that he chooses his cards for the tower.</summary>
    public const int CardsPerChoice = 10;

    /// <summary>The id before that of the first floor.</summary>
    private static readonly int IdBelowFirstFloor = StageIds.OfTower.First - 1;

    /// <summary>All floors, from the bottom to the top.</summary>
    public static List<LevelStageConfig> Floors => LevelStageConfigTable.Instance.GetAll().FindAll(stage => StageIds.IsIn(stage.Id, StageIds.OfTower));

    public static int FloorOf(int stage) => stage - IdBelowFirstFloor;

    /// <summary>Whether the floor below is cleared.</summary>
    public static bool IsReached(ChallengeMagicData tower, LevelStageConfig stage) =>
        stage.PreStageId == 0 || tower.ClearedStages.Contains(stage.PreStageId);

    /// <summary>The floor that can be fought for now; null when the whole tower is cleared.</summary>
    public static LevelStageConfig? NextFloor(ChallengeMagicData tower) =>
        Floors.Find(stage => !tower.ClearedStages.Contains(stage.Id) && IsReached(tower, stage));

    /// <summary>The conditions of a floor, drawn from both pools. They stay the same during a climb.</summary>
    public static (List<LevelChallengeConfig> First, List<LevelChallengeConfig> Second) ConditionsOf(ChallengeMagicData tower, LevelStageConfig stage) =>
        (Draw(tower.Pool1Seed, stage, stage.Pool1Count, pool: 1), Draw(tower.Pool2Seed, stage, stage.Pool2Count, pool: 2));

    /// <summary>Whether the player has never cleared this floor, in any climb.</summary>
    public static bool IsNew(ChallengeMagicData tower, LevelStageConfig stage) => FloorOf(stage.Id) > tower.MaxLayer;

    /// <summary>Drop groups of a victory: a floor pays once in each climb, and more when it is cleared for the first time ever.</summary>
    public static List<int> DropsOf(ChallengeMagicData tower, LevelStageConfig stage) =>
        tower.ClearedStages.Contains(stage.Id) ? [] : IsNew(tower, stage) ? [.. stage.DropIds, .. stage.WinDrops] : stage.WinDrops;

    public static void Clear(ChallengeMagicData tower, int stage)
    {
        if (!tower.ClearedStages.Contains(stage)) tower.ClearedStages.Add(stage);
        tower.Layer = Math.Max(tower.Layer, FloorOf(stage));
        tower.MaxLayer = Math.Max(tower.MaxLayer, tower.Layer);
    }

    /// <summary>Whether the player can start again from the bottom. He can do so once a day.</summary>
    public static bool CanReset(ChallengeMagicData tower) => tower is { ResetCount: 0, Layer: > 0 };

    /// <summary>
    /// Whether the player can get the rewards of the floors cleared before a restart without fighting again: once, on the same day, and only if he has not
    /// cleared all of them again.
    /// </summary>
    public static bool CanSweep(ChallengeMagicData tower) => tower is { ResetCount: 1, SweepCount: 0 } && FloorsToSweep(tower).Count > 0;

    /// <summary>The floors whose rewards a sweep gives.</summary>
    public static List<LevelStageConfig> FloorsToSweep(ChallengeMagicData tower) => Floors.FindAll(stage =>
        FloorOf(stage.Id) >= tower.SweepFromLayer && FloorOf(stage.Id) <= tower.Layer && !tower.ClearedStages.Contains(stage.Id));

    public static void Sweep(ChallengeMagicData tower)
    {
        tower.ClearedStages.AddRange(FloorsToSweep(tower).Select(stage => stage.Id));
        tower.SweepCount++;
    }

    /// <summary>The price of the next choice of cards. It is empty for the first one, which is free, and for the second one, which costs a video.</summary>
    public static IReadOnlyCollection<GoodsEntry> PriceOfCards(ChallengeMagicData tower) =>
        tower.MagicCount >= 2 && GameConstants.MagicReselectCost is { } cost ? [cost] : [];

    /// <returns><see cref="Refusal.None"/> on success, or else the refusal.</returns>
    public static string ChooseCards(PlayerData player, ChallengeMagicData tower, List<int> cards)
    {
        if (ResourceRules.Consume(player, [.. PriceOfCards(tower)]) is not Refusal.None and var missing) return missing;
        tower.MagicIds = cards;
        tower.MagicCount++;
        return Refusal.None;
    }

    /// <summary>Draws conditions for a floor. One that only changes bosses is left out where there is none.</summary>
    private static List<LevelChallengeConfig> Draw(int seed, LevelStageConfig stage, int count, int pool) =>
    [
        .. HeroAttributeCalc.PickWeightedMagics(seed + stage.Id, count, pool).OfType<LevelChallengeConfig>()
            .Where(condition => condition.BuffId != BuffIds.Shielded || LevelGenConfigTable.Instance.Get(stage.Id) is { BossList.Count: > 0 }),
    ];
}
