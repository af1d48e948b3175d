using Data;
using static Content.Goods;
using static Data.StageIds;

namespace Content;

/// <summary>When each feature of the game is unlocked, and the gift for it in the strategy guide.</summary>
internal static class Features
{
    public static void AddTo(TableBook book)
    {
        // Features without a row are open from the start.
        book.Add(FunctionOpenConfigTable.Instance,
            AfterStage(FeatureIds.GoldMode, OnMap(1, 2), guide: 1, Gems(50), AccessTypes.Modes),
            AfterStage(FeatureIds.Tower, OnMap(1, 7), guide: 2, Gems(50), AccessTypes.Modes),
            FromLevel(FeatureIds.TreeOfLife, level: 5, guide: 3, Gems(50), AccessTypes.Growth),
            FromLevel(FeatureIds.Endless, level: 6, guide: 4, Gems(50), AccessTypes.Modes),
            FromLevel(FeatureIds.Temple, level: 8, guide: 5, Gems(50), AccessTypes.Growth),
            FromLevel(FeatureIds.WorldBoss, level: 14, guide: 6, Gems(100), AccessTypes.BossModes),
            FromLevel(FeatureIds.TimeArtifacts, level: 11),
            AfterStage(FeatureIds.DifficultMap, OnMap(1, 10), guide: 7, Gems(100), AccessTypes.DifficultyMap),
            // Unlocked before the second stage, in which a hint explains it.
            AfterStage(FeatureIds.SpeedUp, OnMap(1, 1)),

            // Buttons of the town, most of which lead to gifts. They appear a few at a time, so that new players are not overwhelmed.
            AfterStage(FeatureIds.SevenTasks, OnMap(1, 1)),
            AfterStage(FeatureIds.CampFire, OnMap(1, 2)),
            AfterStage(FeatureIds.Activities, OnMap(1, 2)),
            AfterStage(FeatureIds.Tasks, OnMap(1, 3)),
            AfterStage(FeatureIds.Market, OnMap(1, 3)),
            AfterStage(FeatureIds.Seasons, OnMap(1, 3)),
            AfterStage(FeatureIds.Gifts, OnMap(1, 4)),
            AfterStage(FeatureIds.FirstPay, OnMap(1, 4)),
            AfterStage(FeatureIds.Festivals, OnMap(1, 4)),
            AfterStage(FeatureIds.Privileges, OnMap(1, 5)),
            AfterStage(FeatureIds.Achievements, OnMap(1, 5)),
            AfterStage(FeatureIds.Guide, OnMap(1, 6)),
            AfterStage(FeatureIds.Ranks, OnMap(1, 6)),
            AfterStage(FeatureIds.WheelBanner, OnMap(1, 6)),
            AfterStage(FeatureIds.ChapterBanner, OnMap(1, 6)),
            AfterStage(FeatureIds.MysticBanner, OnMap(1, 7)),
            AfterStage(FeatureIds.BoxBanner, OnMap(1, 7)),
            AfterStage(FeatureIds.EquipBanner, OnMap(1, 7)),
            AfterStage(FeatureIds.LegendBanner, OnMap(1, 7)),

            // Offers that open by themselves when the player comes back to the town. Another one is added every few stages.
            AfterStage(FeatureIds.FirstPayPrompt, OnMap(1, 4)),
            AfterStage(FeatureIds.LegendPrompt, OnMap(1, 7)),
            AfterStage(FeatureIds.EquipPrompt, OnMap(1, 10)),

            // The request for a review is never unlocked: there is no store to send players to.
            FromLevel(FeatureIds.ReviewPrompt, level: 999));
    }

    private static FunctionOpenConfig AfterStage(int feature, int stage, int guide = 0, GoodsEntry? reward = null, int access = 0) =>
        Feature(feature, level: 0, stage, guide, reward, access);

    private static FunctionOpenConfig FromLevel(int feature, int level, int guide = 0, GoodsEntry? reward = null, int access = 0) =>
        Feature(feature, level, stage: 0, guide, reward, access);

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
