/*
 * Fills three tables: a single row of game-wide numbers, one row for each activity, and one row
 * for each feature that has to be unlocked. Activity rows are made from the enum itself, with
 * switches supplying the shop, offer and count where an activity has them. Feature rows pass
 * through AfterStage or FromLevel, which both end in Feature and differ only in the condition they
 * set.
 */
using Data;
using static Content.Goods;

namespace Content;

/// <summary>Game-wide numbers, daily offers, and what opens the features.</summary>
internal static class Switches
{
    /// <summary>
    /// Stages are given below as plain ids and must be ones that exist on the normal map, where ids
    /// go up by ten: 7010 is the second stage, 7060 the seventh and 7090 the tenth.
    /// </summary>
    public static void AddTo(TableBook book)
    {
        // The table gets only this row. Costs and rewards use the same goods entries as everywhere
        // else, so a hero is given through Item like any other thing.
        book.Add(GlobalConfigTable.Instance, new GlobalConfig
        {
            Id = 1,
            PoolCheckInterval = 10,
            PoolIdleTime = 60,
            MagicElementThresholds = [2, 4, 6],
            HeroElementThresholds = [1, 2, 3],
            AdNobilityExp = 20,
            SprintInterval = 5000,
            HeroSwitchCooldown = 8000,
            BaseMaxEnergy = 100,
            EnergyRecoverInterval = 300_000,
            BaseMakeSlots = 2,
            FirstPayRewards = [Item(HeroIds.Blaze), Gold(20000), Item(ItemIds.KeyA, 5)],
            RenameCost = Gems(100),
            MagicReselectCost = Gems(20),
            QuickIdleRewardCost = Gems(30),
            LuckySpinCost = Item(ItemIds.EventTicket),
            ValentinesSpinCost = Item(ItemIds.LoveLetter),
            ReviveTime = 5,
            ServerHost = "127.0.0.1",
            ServerPort = 21500,
            MaxReconnectCount = 3,
        });

        // The game moves the events on to their present weeks when it starts.
        ActivityConfig[] activities = [.. Enum.GetValues<ActivityType>().Where(activity => activity != ActivityType.None).Select(Activity)];
        // The rows must already be in an array here. With a lazy query, Write and the book would
        // each run it and get rows of their own, and whatever Write sets would be missing from the
        // table.
        EventCalendar.Write(activities, new DateTime(2024, 1, 1));
        book.Add(ActivityConfigTable.Instance, activities);

        // Features without a row are open from the start.
        book.Add(FunctionOpenConfigTable.Instance,
            AfterStage(FeatureIds.GoldMode, 7010, guide: 1, Gems(50), AccessTypes.Modes),
            AfterStage(FeatureIds.Tower, 7060, guide: 2, Gems(50), AccessTypes.Modes),
            FromLevel(FeatureIds.TreeOfLife, 5, guide: 3, Gems(50), AccessTypes.Growth),
            FromLevel(FeatureIds.Endless, 6, guide: 4, Gems(50), AccessTypes.TeamModes),
            FromLevel(FeatureIds.Temple, 8, guide: 5, Gems(50), AccessTypes.Growth),
            FromLevel(FeatureIds.WorldBoss, 14, guide: 6, Gems(100), AccessTypes.BossModes),
            FromLevel(FeatureIds.TimeArtifacts, 11),
            AfterStage(FeatureIds.DifficultMap, 7090, guide: 7, Gems(100), AccessTypes.DifficultyMap),
            AfterStage(FeatureIds.SpeedUp, 7010),

            // Offers that meet the player on his way home: one more for every few stages.
            AfterStage(FeatureIds.FirstPayPrompt, 7030),
            AfterStage(FeatureIds.LegendPrompt, 7060),
            AfterStage(FeatureIds.EquipPrompt, 7090),

            // The request for a review: there is no store to send players to.
            FromLevel(FeatureIds.ReviewPrompt, 999));
    }

    /// <summary>
    /// The enum value becomes the id, so renumbering the enum renumbers the rows. The three
    /// switches are independent: DailyGold has shop 10 and a count of 2 but no offer, while
    /// LuckySpin has an offer and a count of 1 but no shop. A new activity gets a row without any
    /// change here, with 0 in all three until it is added to them.
    /// </summary>
    private static ActivityConfig Activity(ActivityType activity) => new()
    {
        Id = (int)activity,
        ShopId = activity switch
        {
            ActivityType.DailyGold => 10,
            ActivityType.DailyGem => 20,
            ActivityType.DailyChestA => 1,
            ActivityType.DailyChestB => 2,
            ActivityType.DailyChestC => 3,
            ActivityType.ChestHero => 4,
            ActivityType.ChestPet => 5,
            ActivityType.ChestRune => 6,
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

            // The shop gives the free one as long as two are left.
            ActivityType.DailyGold or ActivityType.DailyGem or ActivityType.DailyChestA or ActivityType.DailyChestB => 2,
            _ => 0,
        },
    };

    /// <summary>
    /// Leaves the required level at 0, so the stage is the only condition. Without a guide the
    /// feature also goes without name and description.
    /// </summary>
    private static FunctionOpenConfig AfterStage(int feature, int stage, int guide = 0, GoodsEntry? reward = null, int access = 0) =>
        Feature(feature, 0, stage, guide, reward, access);

    /// <summary>
    /// The counterpart of AfterStage: Endless gets level 6 and 0 as its stage. Stage and level are
    /// both plain ints, so a mix-up of the two methods would still compile.
    /// </summary>
    private static FunctionOpenConfig FromLevel(int feature, int level, int guide = 0, GoodsEntry? reward = null, int access = 0) =>
        Feature(feature, level, 0, guide, reward, access);

    /// <summary>
    /// A guide number above 0 decides whether the feature has texts. GoldMode with guide 1 needs
    /// both fn texts for its id, while SpeedUp with guide 0 gets empty strings and needs none. A
    /// reward left out stays null.
    /// </summary>
    private static FunctionOpenConfig Feature(int id, int level, int stage, int guide, GoodsEntry? reward, int access) => new()
    {
        Id = id,
        Name = guide > 0 ? $"fn.{id}" : "",
        Desc = guide > 0 ? $"fn.{id}.d" : "",
        RequiredLevel = level,
        UnlockStage = stage,
        GuideIndex = guide,
        Reward = reward,
        AccessType = access,
    };
}
