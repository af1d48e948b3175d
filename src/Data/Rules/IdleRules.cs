namespace Data;

/// <summary>How long the campfire has been gathering, and how fast.</summary>
public static class IdleRules
{
    public const int FoxFeature = 29, CatFeature = 30;

    /// <summary>Better with every chapter that the player knows.</summary>
    public static HookRewardConfig? TierOf(PlayerData player)
    {
        var tier = player.PveRecords.Stages.Keys.Select(stage => LevelStageConfigTable.Instance.Get(stage)?.HookRewardId ?? 0).Append(1).Max();
        return HookRewardConfigTable.Instance.Get(tier);
    }

    public static int SecondsOf(PlayerData player) =>
        (int)Math.Clamp((TimeHelper.ServerTime - player.UserAttributes.HookTime) / 1000, 0, int.MaxValue);

    /// <summary>The companions find chests; without them nobody does.</summary>
    public static bool HasCompanion(PlayerData player) => FeatureUnlock.IsOpen(FoxFeature, player) || FeatureUnlock.IsOpen(CatFeature, player);
}
