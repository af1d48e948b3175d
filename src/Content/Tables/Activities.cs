/*
 * Makes one configuration row for each activity type except None and adds the rows to the table
 * book. AddTo creates the rows with Activity, hands them to the event calendar, and stores them
 * after that. Activity chooses the shop item, the offer and the count in three separate switches,
 * so a type can have one of them without the others.
 */
using Data;

namespace Content;

/// <summary>Daily offers, cards and events: what they sell and how often they can be used.</summary>
internal static class Activities
{
    public static void AddTo(TableBook book)
    {
        // The date does not matter: the game moves the events to their current weeks when it starts.
        ActivityConfig[] activities = [.. Enum.GetValues<ActivityType>().Where(activity => activity != ActivityType.None).Select(Activity)];
        // The rows are already in an array here, so the calendar and the table work on the same
        // ones. A lazy sequence would run Activity again for each reader, and what the calendar
        // sets would not reach the table.
        EventCalendar.Write(activities, new DateTime(2024, 1, 1));
        book.Add(ActivityConfigTable.Instance, activities);
    }

    /// <summary>
    /// A new enum value gets a row by itself, but with 0 in the columns whose switch does not list
    /// it. LuckySpin, for example, gets an offer and a count of 1, but 0 as its shop item.
    /// </summary>
    private static ActivityConfig Activity(ActivityType activity) => new()
    {
        Id = (int)activity,
        ShopId = activity switch
        {
            ActivityType.DailyGold => ShopIds.FreeGold,
            ActivityType.DailyGem => ShopIds.FreeGems,
            ActivityType.DailyChestA => ShopIds.OakChest,
            ActivityType.DailyChestB => ShopIds.RoyalChest,
            ActivityType.DailyChestC => ShopIds.DragonChest,
            ActivityType.ChestHero => ShopIds.HeroChest,
            ActivityType.ChestPet => ShopIds.PetChest,
            ActivityType.ChestRune => ShopIds.RuneChest,
            _ => 0,
        },
        RechargeId = activity switch
        {
            ActivityType.MonthCard => OfferIds.MonthCard,
            ActivityType.HighMonthCard => OfferIds.HighMonthCard,
            ActivityType.PermanentMonthCard => OfferIds.PermanentMonthCard,
            ActivityType.LevelInvestII => OfferIds.LevelInvestII,
            ActivityType.LevelInvestIII => OfferIds.LevelInvestIII,
            ActivityType.MysticPackI => OfferIds.MysticPackI,
            ActivityType.MysticPackII => OfferIds.MysticPackII,
            ActivityType.ChapterInvest => OfferIds.ChapterInvest,
            ActivityType.LuckySpin => OfferIds.LuckySpin,
            _ => 0,
        },
        MaxCount = activity switch
        {
            ActivityType.Challenge or ActivityType.GoldMode or ActivityType.WorldBossMode => 3,
            ActivityType.TeamMode => 5,
            ActivityType.DailyQuickHookReward => 3,
            ActivityType.DailyQuickHookRewardAd or ActivityType.DailyEnerge => 2,
            ActivityType.LuckySpin => 1,
            ActivityType.AnimalFox or ActivityType.AnimalCat or ActivityType.SpringFestival => 3,
            ActivityType.DailyGold or ActivityType.DailyGem or ActivityType.DailyChestA or ActivityType.DailyChestB => GiftRules.OneFreeGift,
            _ => 0,
        },
    };
}
