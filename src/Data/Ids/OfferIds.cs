namespace Data;

/// <summary>What is sold for money, and the gifts beside it.</summary>
public static class OfferIds
{
    public const int FirstPay = 1, MonthCard = 7, HighMonthCard = 8, PermanentMonthCard = 11, VipCard = 31;
    public const int LevelInvestII = 9, LevelInvestIII = 10, ChapterInvest = 129, MysticPackI = 56, MysticPackII = 57, LuckySpin = 95;

    /// <summary>Heroes and their fragments, and gear: in the order in which they are offered.</summary>
    public static readonly int[] Legends = [41, 42, 21, 80, 111, 151, 165], Equipment = [47, 48, 49, 50, 55];

    /// <summary>From small to large; one for each season of the battle pass, and one for each level of nobility.</summary>
    public static readonly int[] GemPacks = [12, 13, 14], Passes = [70, 71], Nobility = [90, 91, 92, 93];

    /// <summary>For those who have come so far on one of the maps.</summary>
    public static readonly int[] ChapterBoxes = [60, 61], DifficultBoxes = [63];

    public static readonly int[] MysticBoxes = [106, 107, 108, 109, 110];

    /// <summary>For the day, the week and the month: for nothing, for a video, for money.</summary>
    public static readonly int[][] Gifts = [[152, 171, 172], [153, 173, 174], [154, 175, 176]];

    /// <summary>As the store calls it.</summary>
    public static string ProductOf(int offer) => $"sample.r{offer}";
}
