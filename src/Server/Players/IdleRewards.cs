/*
 * Turns a span of idle seconds into a list of rewards. Gather divides the seconds by the time that
 * the tier needs for one unit of gold, experience, packs and, with a companion, chests. It only
 * builds the list and leaves the player unchanged, so the caller has to hand the rewards out.
 */
namespace Server;

/// <summary>What the campfire gathers while nobody plays.</summary>
internal static class IdleRewards
{
    private const int Pack = 1000, Chest = 7000;

    /// <param name="player">Who gets them.</param>
    /// <param name="tier">How fast they gather.</param>
    /// <param name="seconds">For how long.</param>
    /// <param name="chest">What the companions find.</param>
    public static List<Reward> Gather(PlayerData player, HookRewardConfig tier, int seconds, (int MainType, int SubType) chest)
    {
        var hasBonus = player.RechargeRecords.IsHighMonthCardActive;
        var rewards = new List<Reward>();
        Add((int)ERewardMainType.Money, (int)EMoneySubType.Gold, tier.GoldSeconds);
        Add((int)ERewardMainType.Exp, 1, tier.ExpSeconds);
        Add((int)ERewardMainType.Reward, Pack, tier.PackSeconds);
        if (IdleRules.HasCompanion(player)) Add(chest.MainType, chest.SubType, tier.ChestSeconds);
        return rewards;

        void Add(int mainType, int subType, float secondsPerUnit)
        {
            // A time of zero or less means that the tier does not give this reward, and keeps the
            // division below from failing.
            if (secondsPerUnit <= 0 || seconds <= secondsPerUnit) return;
            // Drops the fraction of a unit: 250 seconds at 100 a unit give 2.
            var number = (int)(seconds / secondsPerUnit);
            // The bonus is half as much again, rounded down: 7 become 7 + 3 = 10, but 1 stays 1.
            rewards.Add(new Reward(mainType, subType, hasBonus ? number + number / 2 : number));
        }
    }

    public static (int MainType, int SubType) UsualChest => ((int)ERewardMainType.Reward, Chest);
}
