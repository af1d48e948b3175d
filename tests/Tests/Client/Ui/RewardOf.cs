/*
 * Builds rewards for window tests by packing main type, sub type and number into one Reward.
 */
using Data;

namespace Tests;

/// <summary>Rewards for windows that show some.</summary>
internal static class RewardOf
{
    public static Reward Gold(int number) => new((int)ERewardMainType.Money, (int)EMoneySubType.Gold, number);

    /// <summary>
    /// Experience has no choice of sub type, so 1 is fixed.
    /// </summary>
    public static Reward Experience(int number) => new((int)ERewardMainType.Exp, 1, number);

    public static Reward Item(int id, int number = 1) => new((int)ERewardMainType.Item, id, number);

    public static Reward Pack(int id) => new((int)ERewardMainType.Reward, id, 1);
}
