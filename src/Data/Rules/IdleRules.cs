namespace Data;

/// <summary>How long the campfire has been gathering, and how fast.</summary>
public static class IdleRules
{
    /// <summary>What the campfire and the companions gather.</summary>
    public const int Pack = 1000, Chest = 7000;

    /// <summary>What the companions find.</summary>
    public static GoodsEntry UsualChest { get; } = new() { MainType = (int)ERewardMainType.Reward, SubType = Chest, Number = 1 };

    /// <summary>Better with every chapter that the player knows.</summary>
    public static HookRewardConfig? TierOf(PlayerData player)
    {
        var tier = player.PveRecords.Stages.Keys.Select(stage => LevelStageConfigTable.Instance.Get(stage)?.HookRewardId ?? 0).Append(1).Max();
        return HookRewardConfigTable.Instance.Get(tier);
    }

    public static int SecondsOf(PlayerData player) =>
        (int)Math.Clamp((TimeHelper.ServerTime - player.UserAttributes.HookTime) / 1000, 0, int.MaxValue);

    /// <summary>Whether enough has gathered to be taken.</summary>
    public static bool HasGathered(PlayerData player) => TierOf(player) is { } tier && SecondsOf(player) >= tier.MinSeconds;

    /// <summary>What gathers in so many seconds, without what a card adds.</summary>
    /// <param name="player">Who gets it.</param>
    /// <param name="tier">How fast it gathers.</param>
    /// <param name="seconds">For how long.</param>
    /// <param name="chest">The kind that the companions find.</param>
    public static List<Reward> Gather(PlayerData player, HookRewardConfig tier, int seconds, GoodsEntry? chest)
    {
        var rewards = new List<Reward>();
        Add((int)ERewardMainType.Money, (int)EMoneySubType.Gold, tier.GoldSeconds);
        Add((int)ERewardMainType.Exp, 1, tier.ExpSeconds);
        Add((int)ERewardMainType.Reward, Pack, tier.PackSeconds);
        if (chest is not null && HasCompanion(player)) Add(chest.MainType, chest.SubType, tier.ChestSeconds);
        return rewards;

        void Add(int mainType, int subType, float secondsPerUnit)
        {
            if (secondsPerUnit > 0 && seconds > secondsPerUnit) rewards.Add(new Reward(mainType, subType, (int)(seconds / secondsPerUnit)));
        }
    }

    /// <summary>At once: the time of a quick reward, and the chests of the player's fox.</summary>
    public static List<Reward> GatherQuick(PlayerData player, HookRewardConfig tier) =>
        Gather(player, tier, tier.QuickSeconds, AnimalFoxConfigTable.Instance.Get(player.UserAttributes.FoxId)?.IdleReward);

    /// <summary>A quick reward of the day, for gems or for a video.</summary>
    public static string CanHurry(PlayerData player, ActivityStateData day) => day.Value < 1 ? Refusal.Limit : ResourceRules.CheckAfford(player, PriceOf(day));

    /// <summary>Uses up one of them. What it gives follows by itself.</summary>
    public static string DoHurry(PlayerData player, ActivityStateData day)
    {
        if (CanHurry(player, day) is not "" and var refusal) return refusal;
        day.Value--;
        return ResourceRules.Consume(player, PriceOf(day));
    }

    public static GoodsEntry[] PriceOf(ActivityStateData day) =>
        day.Id == ActivityType.DailyQuickHookReward && GameConstants.QuickIdleRewardCost is { } cost ? [cost] : [];

    /// <summary>The companions find chests; without them nobody does.</summary>
    public static bool HasCompanion(PlayerData player) => FeatureUnlock.IsOpen(FeatureIds.Fox, player) || FeatureUnlock.IsOpen(FeatureIds.Cat, player);
}
