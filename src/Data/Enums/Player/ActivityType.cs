namespace Data;

/// <summary>Daily offers, cards, attempts and events. The values are the ids in <see cref="ActivityConfigTable"/>.</summary>
public enum ActivityType
{
    None = 0,
    /// <summary>The gift for the first purchase with real money.</summary>
    FirstPay = 1,
    FirstPayDouble = 2,
    DailySign = 3,
    DailySignChest = 4,
    /// <summary>Sign-in rewards of a player's first seven days.</summary>
    SevenSign = 5,
    /// <summary>What the shop gives for free every day: gold, gems, an oak chest (A) and a royal chest (B). The dragon chest (C) is never free.</summary>
    DailyGold = 6,
    DailyGem = 7,
    DailyChestA = 8,
    DailyChestB = 9,
    DailyChestC = 10,
    /// <summary>Attempts in the endless mode.</summary>
    Challenge = 11,
    MonthCard = 12,
    HighMonthCard = 13,
    /// <summary>Quick idle rewards for gems.</summary>
    DailyQuickHookReward = 14,
    /// <summary>Funds whose gifts are unlocked by the player's level. The first is free.</summary>
    LevelInvestI = 15,
    LevelInvestII = 16,
    LevelInvestIII = 17,
    DailyPurchaseGiftDayI = 18,
    DailyPurchaseGiftDayII = 19,
    DailyPurchaseGiftDayIII = 20,
    DailyPurchaseGiftWeekI = 21,
    DailyPurchaseGiftWeekII = 22,
    DailyPurchaseGiftWeekIII = 23,
    DailyPurchaseGiftMonthI = 24,
    DailyPurchaseGiftMonthII = 25,
    DailyPurchaseGiftMonthIII = 26,
    /// <summary>Quick idle rewards for a video.</summary>
    DailyQuickHookRewardAd = 27,
    DailyEnerge = 28,
    GoldMode = 29,
    /// <summary>Attempts in the brawl.</summary>
    TeamMode = 30,
    ChestHero = 31,
    ChestPet = 32,
    DailyPurchaseGiftDayIV = 33,
    DailyPurchaseGiftDayV = 34,
    DailyPurchaseGiftDayVI = 35,
    DailyPurchaseGiftWeekIV = 36,
    DailyPurchaseGiftWeekV = 37,
    DailyPurchaseGiftWeekVI = 38,
    DailyPurchaseGiftMonthIV = 39,
    DailyPurchaseGiftMonthV = 40,
    DailyPurchaseGiftMonthVI = 41,
    /// <summary>The gifts of the strategy guide. Those of the VIP card belong to <see cref="MonthCard"/>.</summary>
    VIPCard = 42,
    LuckySpin = 43,
    DailyPurchaseGiftDayVII = 44,
    DailyPurchaseGiftWeekVII = 45,
    DailyPurchaseGiftMonthVII = 46,
    DailyPurchaseGiftDayVIII = 47,
    DailyPurchaseGiftWeekVIII = 48,
    DailyPurchaseGiftMonthVIII = 49,
    /// <summary>The fox at the campfire, which the player can play with and feed a number of times a day.</summary>
    AnimalFox = 50,
    /// <summary>Packs for real money whose rewards are spread over three days.</summary>
    MysticPackI = 51,
    MysticPackII = 52,
    DailyPurchaseGiftDayIX = 53,
    DailyPurchaseGiftWeekIX = 54,
    DailyPurchaseGiftMonthIX = 55,
    DailyPurchaseGiftDayX = 56,
    DailyPurchaseGiftDayXI = 57,
    DailyPurchaseGiftWeekX = 58,
    DailyPurchaseGiftWeekXI = 59,
    DailyPurchaseGiftMonthX = 60,
    DailyPurchaseGiftMonthXI = 61,
    PermanentMonthCard = 62,
    MoonFestival = 63,
    WorldBossMode = 64,
    /// <summary>A fund whose gifts are unlocked by the stages of the map.</summary>
    ChapterInvest = 65,
    AnimalCat = 66,
    ChestRune = 67,
    NewYear = 68,
    ValentinesDay = 69,
    SummerJubilee = 70,
    Halloween = 71,
    Christmas = 72,
    SpringDay = 73,
    /// <summary>Gifts for the number of days on which the player has bought something with real money.</summary>
    DailyPurchaseGift = 74,
    Anniversary = 75,
    SpringFestival = 76,
}
