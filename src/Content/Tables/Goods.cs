/*
 * Turns short calls into new GoodsEntry objects; all helpers end in Of, where the main type
 * decides what SubType holds.
 */
using Data;

namespace Content;

/// <summary>Makes the entries of prices and rewards.</summary>
internal static class Goods
{
    public static GoodsEntry Gold(int number) => Money(EMoneySubType.Gold, number);

    public static GoodsEntry Gems(int number) => Money(EMoneySubType.Gem, number);

    public static GoodsEntry Energy(int number) => Money(EMoneySubType.Energe, number);

    /// <summary>
    /// Heroes are items too: Item(HeroIds.Blaze) grants one.
    /// </summary>
    public static GoodsEntry Item(int id, int number = 1) => Of(ERewardMainType.Item, id, number);

    public static GoodsEntry Pack(int id) => Of(ERewardMainType.Reward, id, 1);

    /// <summary>
    /// The currency fills the place of an id: Gems(50) gets SubType (int)EMoneySubType.Gem and
    /// Number 50.
    /// </summary>
    private static GoodsEntry Money(EMoneySubType kind, int number) => Of(ERewardMainType.Money, (int)kind, number);

    private static GoodsEntry Of(ERewardMainType kind, int sub, int number) => new() { MainType = (int)kind, SubType = sub, Number = number };
}
