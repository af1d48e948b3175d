namespace Data;

/// <summary>What a battle costs: one of the day's attempts, or a price. The price is paid at the end, with the feathers that revived the hero.</summary>
public static class BattleRules
{
    public static string CheckPay(PlayerData player, int stageId) =>
        PriceOf(stageId) is { } price ? ResourceRules.CheckAfford(player, [price]) : Refusal.None;

    /// <summary>Takes the feathers that were used, and the price of the battle. The feathers are taken even when the player cannot pay the price.</summary>
    public static string DoPay(PlayerData player, int stageId, int revives = 0)
    {
        var feathers = Math.Clamp(revives, 0, player.DevelopmentData.PackageData.GetItemCount(ItemIds.PhoenixFeather));
        if (feathers > 0) ResourceRules.ConsumeItem(player, ItemIds.PhoenixFeather, feathers);
        return PriceOf(stageId) is { } price ? ResourceRules.Consume(player, [price]) : Refusal.None;
    }

    /// <summary>Applies the end of a battle on a map or in the endless or gold mode: price, cleared stage and stars. Rewards are given separately.</summary>
    /// <param name="player">The player who has fought.</param>
    /// <param name="stageId">The stage that was played.</param>
    /// <param name="seconds">Seconds that the hero held out.</param>
    /// <param name="isWin">Whether the player has won.</param>
    /// <param name="revives">Number of phoenix feathers that revived the hero.</param>
    public static void DoFinish(PlayerData player, int stageId, int seconds, bool isWin, int revives)
    {
        DoPay(player, stageId, revives);
        if (isWin) player.PveRecords.MarkWon(stageId);
        HeroAttributeCalc.UpdateChapterChestProgress(player, TaskConditionType.TCT_Total_LevelTime, stageId, seconds);
        HeroAttributeCalc.UpdateChapterChestProgress(player, TaskConditionType.TCT_Total_LevelClear, stageId, isWin ? 1 : 0);
    }

    /// <summary>Number of attempts that a player gets every day. The permanent card adds one in the endless mode and in the gold mode.</summary>
    public static int AttemptsPerDay(ActivityType attempts, RechargeRecords bought) =>
        (ActivityConfigTable.Instance.Get((int)attempts)?.MaxCount ?? 0)
        + (attempts is ActivityType.Challenge or ActivityType.GoldMode && bought.HasPermanentMonthCard ? 1 : 0);

    public static string DoSpendAttempt(ActivityStateData attempts)
    {
        if (attempts.Left < 1) return Refusal.Limit;
        attempts.Left--;
        return Refusal.None;
    }

    public static string DoSpendAttempt(PeakArenaData arena)
    {
        if (arena.ChallengesLeft < 1) return Refusal.Limit;
        arena.ChallengesLeft--;
        return Refusal.None;
    }

    /// <summary>Pays for a sweep, which gives the rewards of a stage without a battle. It needs a monthly or VIP card.</summary>
    /// <param name="player">The player. He must have cleared the stage or, where attempts are counted, be strong enough for it.</param>
    /// <param name="stageId">The stage to sweep.</param>
    /// <param name="attempts">Attempts of its mode; null where the stage has a price instead.</param>
    public static string DoSweep(PlayerData player, int stageId, ActivityStateData? attempts)
    {
        if (!player.RechargeRecords.CanSweep || LevelStageConfigTable.Instance.Get(stageId) is not { } stage) return Refusal.Locked;
        if (attempts is null)
            return player.PveRecords.Stages.ContainsKey(stageId) ? ResourceRules.Consume(player, PriceOfSweep(stage)) : Refusal.Locked;
        return HeroPower.Of(player) > stage.RequiredPower ? DoSpendAttempt(attempts) : Refusal.Locked;
    }

    /// <summary>
    /// The price of a sweep on the maps. The battle of the first stage is free, but a sweep costs as much as in the next stage: otherwise the player would get
    /// its rewards without end.
    /// </summary>
    public static GoodsEntry[] PriceOfSweep(LevelStageConfig stage) =>
        (stage.Cost ?? LevelStageConfigTable.Instance.GetAll().Find(next => next.PreStageId == stage.Id)?.Cost) is { } price ? [price] : [];

    private static GoodsEntry? PriceOf(int stageId) => LevelStageConfigTable.Instance.Get(stageId)?.Cost;
}
