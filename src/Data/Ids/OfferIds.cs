namespace Data;

/// <summary>Offers for real money, and the free gifts among them.</summary>
public static class OfferIds
{
    public const int FirstPay = 1, MonthCard = 7, HighMonthCard = 8, PermanentMonthCard = 11, VipCard = 31;
    public const int LevelInvestII = 9, LevelInvestIII = 10, ChapterInvest = 129, MysticPackI = 56, MysticPackII = 57, LuckySpin = 95;

    /// <summary>Packs with heroes and fragments, and packs with equipment, in the order in which they are offered.</summary>
    public static readonly int[] Legends = [41, 42, 21, 80, 111, 151, 165], Equipment = [47, 48, 49, 50, 55];

    /// <summary>Gems from small to large packs; one pass for each season; one pack for each rank of the nobility.</summary>
    public static readonly int[] GemPacks = [12, 13, 14], Passes = [70, 71], Nobility = [90, 91, 92, 93];

    /// <summary>Packs that are offered once the player has cleared a certain stage of the normal or the difficult map.</summary>
    public static readonly int[] ChapterBoxes = [60, 61], DifficultBoxes = [63];

    public static readonly int[] MysticBoxes = [106, 107, 108, 109, 110];

    /// <summary>Gifts for the day, the week and the month.</summary>
    public static readonly GiftIds[] Gifts =
    [
        new(Free: 152, ForVideo: 171, ForMoney: 172),
        new(Free: 153, ForVideo: 173, ForMoney: 174),
        new(Free: 154, ForVideo: 175, ForMoney: 176),
    ];

    /// <summary>The product id of an offer in the store.</summary>
    public static string ProductOf(int offer) => $"sample.r{offer}";
}

/// <summary>The gifts of one period.</summary>
public sealed record GiftIds(int Free, int ForVideo, int ForMoney)
{
    public int[] All => [Free, ForVideo, ForMoney];
}
