/*
 * Builds rewards from a main type, an id that is read within that type, and a count, so that
 * galleries need not know the enums.
 */
using Data;

namespace Desktop;

/// <summary>Makes rewards for screenshots.</summary>
internal static class Goods
{
    public static Reward Item(int id, int count) => new((int)ERewardMainType.Item, id, count);

    public static Reward Gold(int count) => new((int)ERewardMainType.Money, (int)EMoneySubType.Gold, count);

    public static Reward Gems(int count) => new((int)ERewardMainType.Money, (int)EMoneySubType.Gem, count);

    public static Reward Experience(int count) => new((int)ERewardMainType.Exp, 1, count);
}
