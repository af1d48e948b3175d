using Data;
using static Content.Goods;

namespace Content;

/// <summary>What opens the features of the game, and what the guide to them gives.</summary>
internal static class Features
{
    public static void AddTo(TableBook book)
    {
        // Features without a row are open from the start.
        book.Add(FunctionOpenConfigTable.Instance,
            AfterStage(FeatureIds.GoldMode, 7010, guide: 1, Gems(50), AccessTypes.Modes),
            AfterStage(FeatureIds.Tower, 7060, guide: 2, Gems(50), AccessTypes.Modes),
            FromLevel(FeatureIds.TreeOfLife, 5, guide: 3, Gems(50), AccessTypes.Growth),
            FromLevel(FeatureIds.Endless, 6, guide: 4, Gems(50), AccessTypes.Modes),
            FromLevel(FeatureIds.Temple, 8, guide: 5, Gems(50), AccessTypes.Growth),
            FromLevel(FeatureIds.WorldBoss, 14, guide: 6, Gems(100), AccessTypes.BossModes),
            FromLevel(FeatureIds.TimeArtifacts, 11),
            AfterStage(FeatureIds.DifficultMap, 7090, guide: 7, Gems(100), AccessTypes.DifficultyMap),
            // Its hint comes in the second stage.
            AfterStage(FeatureIds.SpeedUp, 7000),

            // The doors of the town, with the gifts behind them: a newcomer meets them a few at a time.
            AfterStage(FeatureIds.SevenTasks, 7000),
            AfterStage(FeatureIds.Hook, 7010),
            AfterStage(FeatureIds.Activities, 7010),
            AfterStage(FeatureIds.Tasks, 7020),
            AfterStage(FeatureIds.Sales, 7020),
            AfterStage(FeatureIds.Seasons, 7020),
            AfterStage(FeatureIds.Gifts, 7030),
            AfterStage(FeatureIds.FirstPay, 7030),
            AfterStage(FeatureIds.Festivals, 7030),
            AfterStage(FeatureIds.Privileges, 7040),
            AfterStage(FeatureIds.Achievements, 7040),
            AfterStage(FeatureIds.Guide, 7050),
            AfterStage(FeatureIds.Ranks, 7050),
            AfterStage(FeatureIds.WheelBanner, 7050),
            AfterStage(FeatureIds.ChapterBanner, 7050),
            AfterStage(FeatureIds.MysticBanner, 7060),
            AfterStage(FeatureIds.BoxBanner, 7060),
            AfterStage(FeatureIds.EquipBanner, 7060),
            AfterStage(FeatureIds.LegendBanner, 7060),

            // Offers that meet the player on his way home: one more for every few stages.
            AfterStage(FeatureIds.FirstPayPrompt, 7030),
            AfterStage(FeatureIds.LegendPrompt, 7060),
            AfterStage(FeatureIds.EquipPrompt, 7090),

            // The request for a review: there is no store to send players to.
            FromLevel(FeatureIds.ReviewPrompt, 999));
    }

    private static FunctionOpenConfig AfterStage(int feature, int stage, int guide = 0, GoodsEntry? reward = null, int access = 0) =>
        Feature(feature, 0, stage, guide, reward, access);

    private static FunctionOpenConfig FromLevel(int feature, int level, int guide = 0, GoodsEntry? reward = null, int access = 0) =>
        Feature(feature, level, 0, guide, reward, access);

    private static FunctionOpenConfig Feature(int id, int level, int stage, int guide, GoodsEntry? reward, int access) => new()
    {
        Id = id,
        Name = guide > 0 ? $"fn.{id}" : "",
        Desc = guide > 0 ? $"fn.{id}.d" : "",
        RequiredLevel = level,
        UnlockStage = stage,
        GuideIndex = guide,
        Reward = reward,
        AccessType = access,
    };
}
