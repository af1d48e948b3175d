namespace Data;

/// <summary>Rules for the idle rewards, which gather at the campfire as time passes.</summary>
public static class IdleRules
{
    /// <summary>Ids of the reward packs that the campfire gives, and of the chests that the companions find.</summary>
    public const int Pack = 1000, Chest = 7000;

    /// <summary>The chest that the companions usually find.</summary>
    public static GoodsEntry UsualChest { get; } = new() { MainType = (int)ERewardMainType.Reward, SubType = Chest, Number = 1 };

    /// <summary>How fast rewards gather: the best row among those of the stages that the player has cleared.</summary>
    public static HookRewardConfig? TierOf(PlayerData player)
    {
        var tier = player.PveRecords.Stages.Keys.Select(stage => LevelStageConfigTable.Instance.Get(stage)?.HookRewardId ?? 0).Append(1).Max();
        return HookRewardConfigTable.Instance.Get(tier);
    }

    /// <summary>Seconds for which the player's idle rewards have gathered.</summary>
    public static int SecondsOf(PlayerData player) =>
        (int)Math.Clamp((TimeHelper.ServerTime - player.UserAttributes.HookTime) / 1000, 0, int.MaxValue);

    /// <summary>Whether rewards have gathered long enough to be collected.</summary>
    public static bool HasGathered(PlayerData player) => TierOf(player) is { } tier && SecondsOf(player) >= tier.MinSeconds;

    /// <summary>The rewards that gather in a time, without the bonus of the high monthly card.</summary>
    /// <param name="player">The player who gets them.</param>
    /// <param name="tier">How fast they gather.</param>
    /// <param name="seconds">The time in seconds.</param>
    /// <param name="chest">The chest that companions find; null for none.</param>
    public static List<Reward> Gather(PlayerData player, HookRewardConfig tier, int seconds, GoodsEntry? chest)
    {
        var rewards = new List<Reward>();
        Add((int)ERewardMainType.Money, (int)EMoneySubType.Gold, tier.GoldSeconds);
        Add((int)ERewardMainType.Exp, ResourceRules.PlayerExp, tier.ExpSeconds);
        Add((int)ERewardMainType.Reward, Pack, tier.PackSeconds);
        if (chest is not null && HasCompanion(player)) Add(chest.MainType, chest.SubType, tier.ChestSeconds);
        return rewards;

        void Add(int mainType, int subType, float secondsPerUnit)
        {
            if (secondsPerUnit > 0 && seconds > secondsPerUnit) rewards.Add(new Reward(mainType, subType, (int)(seconds / secondsPerUnit)));
        }
    }

    /// <summary>The rewards of a quick collection: what gathers in its fixed time, with the kind of chest that the player's fox finds.</summary>
    public static List<Reward> GatherQuick(PlayerData player, HookRewardConfig tier) =>
        Gather(player, tier, tier.QuickSeconds, AnimalFoxConfigTable.Instance.Get(player.UserAttributes.FoxId)?.IdleReward);

    /// <summary>Why the player cannot buy a quick collection now, for gems or for a video, or <see cref="Refusal.None"/>.</summary>
    public static string CheckBuyQuickRewards(PlayerData player, ActivityStateData today) =>
        today.Left < 1 ? Refusal.Limit : ResourceRules.CheckAfford(player, PriceOf(today));

    /// <summary>Pays for a quick collection. Its rewards come with a request of their own.</summary>
    /// <param name="player">The player who pays.</param>
    /// <param name="today">The state that counts how often the player can still pay in this way today.</param>
    /// <param name="quick">The state that remembers the payment until the player gets the rewards.</param>
    public static string DoBuyQuickRewards(PlayerData player, ActivityStateData today, ActivityStateData quick)
    {
        if (CheckBuyQuickRewards(player, today) is not Refusal.None and var refusal) return refusal;
        today.Left--;
        quick.State = ActivityState.Finished;
        return ResourceRules.Consume(player, PriceOf(today));
    }

    /// <summary>Gives the rewards of a quick collection.</summary>
    public static string DoTakeQuickRewards(PlayerData player, ActivityStateData quick, HookRewardReply found)
    {
        quick.State = ActivityState.Init;
        return Give(player, found);
    }

    /// <summary>Whether a quick collection was paid for, and its rewards were not given yet.</summary>
    public static bool IsQuickPaid(ActivityStateData quick) => quick.State == ActivityState.Finished;

    /// <summary>Gives the rewards that have gathered. From now on, new ones gather.</summary>
    public static string DoTake(PlayerData player, HookRewardReply found)
    {
        player.UserAttributes.HookTime = TimeHelper.ServerTime;
        return Give(player, found);
    }

    public static GoodsEntry[] PriceOf(ActivityStateData today) =>
        today.Id == ActivityType.DailyQuickHookReward && GameConstants.QuickIdleRewardCost is { } cost ? [cost] : [];

    /// <summary>Whether the player has a companion. Without one no chests are found.</summary>
    public static bool HasCompanion(PlayerData player) => FeatureUnlock.IsOpen(FeatureIds.Fox, player) || FeatureUnlock.IsOpen(FeatureIds.Cat, player);

    /// <summary>Stores the new seed first, because packs among the rewards are rolled with it.</summary>
    private static string Give(PlayerData player, HookRewardReply found)
    {
        player.UserAttributes.RollSeed = found.RollSeed;
        return ResourceRules.ApplyRewards(player, found.Rewards);
    }
}
