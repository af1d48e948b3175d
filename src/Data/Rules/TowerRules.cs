namespace Data;

/// <summary>The climb up the tower: what both sides may do to a player's record, and do.</summary>
public static class TowerRules
{
    /// <summary>Cards that a choice takes.</summary>
    public const int Picks = 10;

    /// <summary>The id before that of the first floor.</summary>
    private static readonly int Ground = StageIds.OfTower.First - 1;

    /// <summary>From the bottom to the top.</summary>
    public static List<LevelStageConfig> Floors => LevelStageConfigTable.Instance.GetAll().FindAll(stage => StageIds.IsIn(stage.Id, StageIds.OfTower));

    public static int FloorOf(int stage) => stage - Ground;

    /// <summary>The floor before it is cleared.</summary>
    public static bool IsReached(ChallengeMagicData tower, LevelStageConfig stage) =>
        stage.PreStageId == 0 || tower.ClearedStages.Contains(stage.PreStageId);

    /// <summary>The one that can be fought for now; none on top of the tower.</summary>
    public static LevelStageConfig? NextFloor(ChallengeMagicData tower) =>
        Floors.Find(stage => !tower.ClearedStages.Contains(stage.Id) && IsReached(tower, stage));

    /// <summary>The rules of a floor: the same for as long as the climb lasts.</summary>
    public static (List<LevelChallengeConfig> First, List<LevelChallengeConfig> Second) ConditionsOf(ChallengeMagicData tower, LevelStageConfig stage) =>
        (Draw(tower.Pool1Seed + stage.Id, stage.Pool1Count, 1), Draw(tower.Pool2Seed + stage.Id, stage.Pool2Count, 2));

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

    /// <summary>The player can start again from the bottom once in each climb.</summary>
    public static bool CanReset(ChallengeMagicData tower) => tower is { ResetCount: 0, Layer: > 0 };

    /// <summary>After a restart the player can collect the rewards of the floors that he had cleared, without fighting.</summary>
    public static bool CanSweep(ChallengeMagicData tower) => tower is { ResetCount: 1, SweepCount: 0, Layer: > 0 };

    /// <summary>Those whose chests a sweep opens.</summary>
    public static List<LevelStageConfig> FloorsToSweep(ChallengeMagicData tower) => Floors.FindAll(stage =>
        FloorOf(stage.Id) >= tower.SweepFromLayer && FloorOf(stage.Id) <= tower.Layer && !tower.ClearedStages.Contains(stage.Id));

    public static void Sweep(ChallengeMagicData tower)
    {
        tower.ClearedStages.AddRange(FloorsToSweep(tower).Select(stage => stage.Id));
        tower.SweepCount++;
    }

    /// <summary>Of a further choice of cards: the first is free, the second costs a video.</summary>
    public static IReadOnlyCollection<GoodsEntry> PriceOfCards(ChallengeMagicData tower) =>
        tower.MagicCount >= 2 && GameConstants.MagicReselectCost is { } cost ? [cost] : [];

    /// <returns>Why it cannot be; empty when it is done.</returns>
    public static string ChooseCards(PlayerData player, ChallengeMagicData tower, List<int> cards)
    {
        if (ResourceRules.Consume(player, [.. PriceOfCards(tower)]) is not "" and var missing) return missing;
        tower.MagicIds = cards;
        tower.MagicCount++;
        return "";
    }

    private static List<LevelChallengeConfig> Draw(int seed, int count, int pool) =>
        [.. HeroAttributeCalc.PickWeightedMagics(seed, count, pool).OfType<LevelChallengeConfig>()];
}
