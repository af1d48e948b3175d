namespace Data;

/// <summary>Whether a feature of the game is open for a player, and what is still missing.</summary>
public static class FeatureUnlock
{
    /// <summary>Where a feature needs a cleared stage, the player's level does not matter.</summary>
    public static bool IsOpen(int featureId, PlayerData player)
    {
        if (FunctionOpenConfigTable.Instance.Get(featureId) is not { } feature) return true;
        if (feature.UnlockValue > 0 && player.UserAttributes.AccumulatedAmount < feature.UnlockValue) return false;
        if (feature.UnlockStage > 0) return player.PveRecords.Stages.ContainsKey(feature.UnlockStage);
        return player.UserAttributes.Level >= feature.RequiredLevel;
    }

    public static string LockedText(int featureId)
    {
        if (FunctionOpenConfigTable.Instance.Get(featureId) is not { } feature) return "";
        var texts = LanguageManager.Instance;
        if (feature.RequiredLevel > 0) return texts.LanguageFormat("unlock.level", feature.RequiredLevel);
        return LevelStageConfigTable.Instance.Get(feature.UnlockStage) is { } stage
            ? texts.LanguageFormat("unlock.stage", texts.GetValue(stage.Name))
            : "";
    }
}
