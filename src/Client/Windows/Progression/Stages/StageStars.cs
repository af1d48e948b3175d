namespace Client;

/// <summary>The three stars of each stage: their conditions, and which of them the player has.</summary>
public static class StageStars
{
    private static PveRecords Records => PlayerManager.Instance.PlayerData.PveRecords;

    public static bool IsCleared(int stageId) => Records.Stages.ContainsKey(stageId);

    public static bool IsUnlocked(LevelStageConfig stage) => stage.PreStageId == 0 || IsCleared(stage.PreStageId);

    /// <summary>Returns what unlocks a stage; empty when it is unlocked.</summary>
    public static string LockedText(LevelStageConfig stage)
    {
        if (IsUnlocked(stage)) return "";
        var texts = LanguageManager.Instance;
        return texts.LanguageFormat("unlock.stage", texts.GetValue(LevelStageConfigTable.Instance.Get(stage.PreStageId)?.Name));
    }

    /// <summary>Returns the player's record of a star, or null if he has not played the stage.</summary>
    public static ChapterChestData? Find(int stageId, int star) =>
        Records.ChapterChests.Find(record => record.StageId == stageId && record.ChestIndex == star);

    public static bool IsWon(int stageId, int star) => Find(stageId, star) is { State: not AchievementState.Init };

    public static string Describe(ChapterChestConfig star)
    {
        var texts = LanguageManager.Instance;
        var stage = texts.GetValue(LevelStageConfigTable.Instance.Get(star.StageId)?.Name);
        return (TaskConditionType)star.TaskType switch
        {
            TaskConditionType.TCT_Total_LevelClear => texts.LanguageFormat(star.Name, stage),
            TaskConditionType.TCT_Total_LevelTime => texts.LanguageFormat(
                star.Name, stage, TimeHelper.ConvertSecondsToHMS(star.Target, isAutoHiddenHour: true, isAutoHiddenMinute: false)),
            _ => texts.LanguageFormat(star.Name, star.Target),
        };
    }
}
