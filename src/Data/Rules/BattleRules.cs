namespace Data;

/// <summary>What a battle costs: one of today's attempts, or a price that is paid at its end with the feathers that brought the hero back.</summary>
public static class BattleRules
{
    public static string CanPay(PlayerData player, int stageId) =>
        PriceOf(stageId) is { } price ? ResourceRules.CheckAfford(player, [price]) : "";

    /// <summary>Takes the feathers that were used, and the price of the battle. The feathers are taken even when the player cannot pay the price.</summary>
    public static string DoPay(PlayerData player, int stageId, int revives = 0)
    {
        var feathers = Math.Clamp(revives, 0, player.DevelopmentData.PackageData.GetItemCount(ItemIds.PhoenixFeather));
        if (feathers > 0) ResourceRules.ConsumeItem(player, ItemIds.PhoenixFeather, feathers);
        return PriceOf(stageId) is { } price ? ResourceRules.Consume(player, [price]) : "";
    }

    /// <summary>What a battle on a map, in the endless or the gold mode does to the player, besides its rewards.</summary>
    /// <param name="player">Who has fought.</param>
    /// <param name="stageId">Where.</param>
    /// <param name="seconds">How long he held out.</param>
    /// <param name="isWin">Whether he has won.</param>
    /// <param name="revives">The feathers that brought his hero back.</param>
    public static void DoFinish(PlayerData player, int stageId, int seconds, bool isWin, int revives)
    {
        DoPay(player, stageId, revives);
        if (isWin) player.PveRecords.MarkWon(stageId);
        HeroAttributeCalc.UpdateChapterChestProgress(player, TaskConditionType.TCT_Total_LevelTime, stageId, seconds);
        HeroAttributeCalc.UpdateChapterChestProgress(player, TaskConditionType.TCT_Total_LevelClear, stageId, isWin ? 1 : 0);
    }

    /// <summary>How many battles that these attempts count a player may begin every day. The permanent card brings one more in two modes.</summary>
    public static int AttemptsPerDay(ActivityType attempts, RechargeRecords bought) =>
        (ActivityConfigTable.Instance.Get((int)attempts)?.MaxCount ?? 0)
        + (attempts is ActivityType.Challenge or ActivityType.GoldMode && bought.HasPermanentMonthCard ? 1 : 0);

    public static string DoSpendAttempt(ActivityStateData attempts)
    {
        if (attempts.Value < 1) return Refusal.Limit;
        attempts.Value--;
        return "";
    }

    public static string DoSpendAttempt(PeakArenaData arena)
    {
        if (arena.ChallengesLeft < 1) return Refusal.Limit;
        arena.ChallengesLeft--;
        return "";
    }

    /// <summary>Pays for a stage that need not be fought again; only a card allows that.</summary>
    /// <param name="player">Who has been there, or is strong enough.</param>
    /// <param name="stageId">What he sweeps.</param>
    /// <param name="attempts">Of its mode; none where the stage has a price.</param>
    public static string DoSweep(PlayerData player, int stageId, ActivityStateData? attempts)
    {
        if (!player.RechargeRecords.CanSweep || LevelStageConfigTable.Instance.Get(stageId) is not { } stage) return Refusal.Locked;
        if (attempts is null) return player.PveRecords.Stages.ContainsKey(stageId) ? DoPay(player, stageId) : Refusal.Locked;
        return HeroPower.Of(player) > stage.RequiredPower ? DoSpendAttempt(attempts) : Refusal.Locked;
    }

    private static GoodsEntry? PriceOf(int stageId) => LevelStageConfigTable.Instance.Get(stageId)?.Cost;
}
