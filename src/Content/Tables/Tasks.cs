/*
 * Fills the tables of daily, weekly and seven-day tasks, achievements, sign-in calendars,
 * investments and the battle pass. Tasks carry points and the chests beside them ask for points,
 * so the number of tasks, their points and the chests' thresholds have to be kept in balance.
 * AddTo builds the small tables in place and leaves the larger ones to SevenDays, AddAchievements
 * and AddPass. Nothing here reads rows of other subjects.
 */
using Data;
using static Content.Goods;
using static Data.StageIds;
using static Data.TaskConditionType;

namespace Content;

/// <summary>Tasks, achievements, sign-in, investments and the battle pass.</summary>
internal static class Tasks
{
    public static void AddTo(TableBook book)
    {
        // Six tasks of 20 points make 120, and the last chest asks for 100, so a player can leave
        // out one task. The weekly tasks add up the same way.
        book.Add(DailyTaskConfigTable.Instance,
            Task<DailyTaskConfig>(1, TCT_Total_Login, goal: 1), Task<DailyTaskConfig>(2, TCT_Total_ChallengeLevel, goal: 3),
            Task<DailyTaskConfig>(3, TCT_Total_UpgradeEquip, goal: 1), Task<DailyTaskConfig>(4, TCT_Total_KillerMonster, goal: 100),
            Task<DailyTaskConfig>(5, TCT_Total_CostGold, goal: 5000), Task<DailyTaskConfig>(6, TCT_Total_UpgradeHero, goal: 1));
        book.Add(WeekTaskConfigTable.Instance,
            Task<WeekTaskConfig>(1, TCT_Total_ChallengeLevel, goal: 20), Task<WeekTaskConfig>(2, TCT_Total_KillerMonster, goal: 1000),
            Task<WeekTaskConfig>(3, TCT_Total_KillerBoss, goal: 10), Task<WeekTaskConfig>(4, TCT_Total_DecomposeEquip, goal: 20),
            Task<WeekTaskConfig>(5, TCT_Total_QuickHookReward, goal: 5), Task<WeekTaskConfig>(6, TCT_Total_UpgradeHero, goal: 20));
        // Daily and weekly chests share these thresholds, so a change affects both.
        int[] chestPoints = [20, 50, 80, 100];
        // Counts from 1 because i is the chest's id and also multiplies its rewards.
        for (var i = 1; i <= chestPoints.Length; i++)
        {
            var points = chestPoints[i - 1];
            // The last chest gives tokens in place of gold: chest 3 holds 30 gems and 1500 gold,
            // chest 4 holds 40 gems and 10 tokens.
            book.Add(DailyTaskChestConfigTable.Instance,
                new DailyTaskChestConfig { Id = i, PointsNeeded = points, Rewards = [Gems(10 * i), i == 4 ? Item(ItemIds.VaultToken, 10) : Gold(500 * i)] });
            // Chests 1 and 2 give as many oak keys as their number, 3 and 4 a single rarer key.
            book.Add(WeekTaskChestConfigTable.Instance,
                new WeekTaskChestConfig
                {
                    Id = i,
                    PointsNeeded = points,
                    Rewards = [Gems(40 * i), i switch { 3 => Item(ItemIds.PetKey), 4 => Item(ItemIds.RuneKey), _ => Item(ItemIds.OakKey, i) }],
                });
        }

        book.Add(SevenTaskConfigTable.Instance, SevenDays());
        // The fourteen tasks give 15 points each, 210 in all, and the seventh chest asks for 7 *
        // 30 = 210. It therefore takes every task, and removing one or lowering its points would
        // put the hero out of reach.
        book.Add(SevenTaskChestConfigTable.Instance, Enumerable.Range(1, 7).Select(id => new SevenTaskChestConfig
        {
            Id = id,
            PointsNeeded = 30 * id,
            Rewards = id switch { 4 => [Item(ItemIds.PetEgg)], 7 => [Item(HeroIds.Rime)], _ => [Gems(20 * id), Item(ItemIds.HeroStone, 5 * id)] },
        }));
        AddAchievements(book);

        // The hero replaces the gems and key of day 7, so gems end with 120 on day 6.
        book.Add(SevenSignConfigTable.Instance,
            Calendar<SevenSignConfig>(day => day == 7 ? [Item(HeroIds.Thistle)] : [Gems(20 * day), Item(ItemIds.OakKey, 1)]));
        book.Add(DailySignConfigTable.Instance, Calendar<DailySignConfig>(day => [Gold(1000 * day), Gems(5 * day)]));
        book.Add(DailySignChestConfigTable.Instance,
            ChestDays<DailySignChestConfig>(day => [Gems(20 * day), Item(day == 7 ? ItemIds.PhoenixFeather : ItemIds.RoyalKey)]));
        // The four gifts fall on days 1, 3, 5 and 7. The third, for example, is on day 5 with 150
        // gems and 3 keys.
        book.Add(DailyPurchaseGiftSignConfigTable.Instance, Enumerable.Range(1, 4).Select(id =>
            new DailyPurchaseGiftSignConfig { Id = id, Day = 2 * id - 1, Rewards = [Gems(50 * id), Item(ItemIds.RoyalKey, id)] }));

        AddPass(book);
        // Ids start again at 1 in each fund, so a step is known only by kind and id together.
        // Levels run from 5 to 25, and the last step of the third fund gives 250 * 5 = 1250 gems.
        book.Add(LevelInvestConfigTable.Instance,
            from fund in new[] { (Kind: 1, Gems: 50), (Kind: 2, Gems: 100), (Kind: 3, Gems: 250) }
            from step in Enumerable.Range(1, 5)
            select new LevelInvestConfig { Kind = fund.Kind, Id = step, RequiredLevel = 5 * step, StepReward = Gems(fund.Gems * step) });
        // The five steps ask for the numbers 1, 3, 5, 7 and 9 of the first chapter.
        book.Add(ChapterInvestConfigTable.Instance, Enumerable.Range(1, 5).Select(step => new ChapterInvestConfig
        {
            Id = step,
            UnlockStage = OnMap(1, 2 * step - 1),
            FreeRewards = [Gems(20 * step)],
            PaidRewards = [Gems(100 * step), Item(ItemIds.HeroKey, step)],
        }));
    }

    /// <summary>Makes seven days of signing in. Which days are claimed is kept as the bits of one int, so there can be no more than 31.</summary>
    public static IEnumerable<T> Calendar<T>(Func<int, List<GoodsEntry>> rewards) where T : SignConfig, new() =>
        Enumerable.Range(1, 7).Select(day => new T { Day = day, Rewards = rewards(day) });

    /// <summary>Makes the chests for signing in on 2, 4 and 7 days.</summary>
    public static IEnumerable<T> ChestDays<T>(Func<int, List<GoodsEntry>> rewards) where T : SignConfig, new() =>
        new[] { 2, 4, 7 }.Select(day => new T { Day = day, Rewards = rewards(day) });

    /// <summary>
    /// Makes a daily or weekly task, always worth 20 points. The name depends on the condition
    /// alone, so tasks of both tables with the same condition share one text.
    /// </summary>
    private static T Task<T>(int id, TaskConditionType condition, int goal) where T : TaskConfig, new() =>
        new() { Id = id, Name = TextOf(condition), TaskType = (int)condition, Goal = goal, Points = 20 };

    /// <summary>
    /// The key holds the number of the condition, not its name, so renumbering the enum would point
    /// tasks at other texts.
    /// </summary>
    public static string TextOf(TaskConditionType condition) => $"task.{(int)condition}";

    /// <summary>Makes two tasks for each of the seven days: to do something a number of times, and to reach something.</summary>
    private static IEnumerable<SevenTaskConfig> SevenDays()
    {
        (TaskConditionType Type, int Target)[] counted =
        [
            (TCT_Total_KillerMonster, 100), (TCT_Total_UpgradeEquip, 5), (TCT_Total_UpgradeHero, 5),
            (TCT_Total_CostGold, 20000), (TCT_Total_ChallengeLevel, 10), (TCT_Total_MakeEquip, 3),
            (TCT_Total_KillerBoss, 10),
        ];
        (TaskConditionType Type, int Target, int Param)[] reached =
        [
            (TCT_Total_LevelClear, OnMap(1, 2), 0), (TCT_Total_Shop, 1, ShopIds.OakChest),
            (TCT_Total_GetEquipItemByQuality, (int)EItemQuality.BLUE, 0), (TCT_Total_LevelClear, OnMap(1, 4), 0),
            (TCT_Total_GetHeroByQuality, (int)EItemQuality.BLUE, 0),
            (TCT_Total_GetEquipItemByQuality, (int)EItemQuality.PURPLE, 0), (TCT_Total_LevelClear, OnMap(1, 6), 0),
        ];
        // Both lists above are read by day - 1 and must keep seven entries each, in the order of
        // the days.
        for (var day = 1; day <= 7; day++)
        {
            yield return Row(day, index: 1, counted[day - 1].Type, counted[day - 1].Target, param: 0);
            // What the target means depends on the type: a stage id for clearing, the number of a
            // quality for equipment and heroes, a count for the shop. Only the shop task uses the
            // parameter, to say which shop.
            yield return Row(day, index: 2, reached[day - 1].Type, reached[day - 1].Target, reached[day - 1].Param);
        }

        // Both tasks of a day pay the same, so day 7 gives 70 gems and 7000 gold twice.
        static SevenTaskConfig Row(int day, int index, TaskConditionType type, int target, int param) => new()
        {
            Day = day,
            TaskIndex = index,
            Name = TextOf(type),
            TaskType = (int)type,
            Target = target,
            TaskParam = param,
            Points = 15,
            Rewards = [Gems(10 * day), Gold(1000 * day)],
        };
    }

    /// <summary>Adds achievements of five kinds. The next one of a kind appears when the player has claimed the one before.</summary>
    private static void AddAchievements(TableBook book)
    {
        (TaskConditionType Type, int Param, int[] Targets)[] kinds =
        [
            (TCT_Total_KillerMonster, 0, [500, 5000, 20_000, 50_000, 100_000]),
            (TCT_Total_LevelClear, 0, [OnMap(1, 3), OnMap(1, 7), OnMap(1, 10), OnMap(2, 5), OnMap(2, 10)]),
            (TCT_Total_Shop, ShopIds.OakChest, [5, 50, 100, 200]),
            (TCT_Total_GetEquipItemByQuality, 0, [(int)EItemQuality.BLUE, (int)EItemQuality.ORANGE, (int)EItemQuality.RED, (int)EItemQuality.PHANTOM]),
            (TCT_Total_UpgradeEquip, 0, [20, 200, 500, 1000, 2000]),
        ];
        foreach (var (i, (type, param, targets)) in kinds.Index())
        {
            // Each kind has a block of a hundred ids: the first starts at 101, the second at 201.
            // More than 100 targets in one kind would run into the next block.
            var id = 100 * (i + 1) + 1;
            // The first step has 0 as its predecessor and each later one the id before it, so the
            // third step of the first kind is 103 and follows 102.
            book.Add(AchievementConfigTable.Instance, targets.Select((target, step) => Row(id + step, target, step > 0 ? id + step - 1 : 0)));

            AchievementConfig Row(int row, int target, int before) => new()
            {
                Id = row,
                PreId = before,
                Kind = i + 1,
                Name = TextOf(type),
                TaskType = (int)type,
                Target = target,
                TaskParam = param,
                Points = 10,
            };
        }
        // The 23 achievements give 10 points each, 230 in all, so the last chest at 210 leaves two
        // to spare. Count again when targets are added or removed.
        book.Add(AchievementChestConfigTable.Instance, new[] { 20, 50, 90, 130, 170, 210 }.Select((points, i) => new AchievementChestConfig
        {
            Id = i + 1,
            Name = "achievement.chest",
            PointsNeeded = points,
            Rewards = [Gems(100 * (i + 1)), Item(ItemIds.HeroKey, i + 1)],
        }));
    }

    /// <summary>Adds the two seasons of the battle pass, which take turns. The free row of a level also holds the experience that the level takes.</summary>
    private static void AddPass(TableBook book)
    {
        // The season is the position in the list of passes, counted from 0. Rewards below tell
        // only season 0 from the rest.
        for (var season = 0; season < OfferIds.Passes.Length; season++)
        {
            book.Add(PassSeasonConfigTable.Instance, new PassSeasonConfig { Season = season, ProductId = OfferIds.ProductOf(OfferIds.Passes[season]) });
            // A level takes from 40 to 230 experience, 2700 for all twenty.
            for (var level = 1; level <= 20; level++)
            {
                // Players who do most of their tasks reach the highest level before the month is over.
                var exp = 30 + 10 * level;
                var isGreat = level % 5 == 0;
                // Both seasons use the same ids, so rows differ by season and id together. Every
                // fifth level gives keys instead: level 7 has 3500 gold free and 70 gems premium,
                // level 10 an oak key and two hero or pet keys.
                book.Add(PassConfigTable.Instance,
                    new PassConfig
                    {
                        Id = level,
                        Season = season,
                        Kind = PassConfig.Free,
                        RequiredLevel = level,
                        NeedExp = exp,
                        Reward = isGreat ? Item(ItemIds.OakKey) : Gold(500 * level),
                    },
                    new PassConfig
                    {
                        Id = 100 + level, // after those of the free rewards
                        Season = season,
                        Kind = PassConfig.Premium,
                        RequiredLevel = level,
                        Reward = isGreat ? Item(season == 0 ? ItemIds.HeroKey : ItemIds.PetKey, 2) : Gems(10 * level),
                    });
            }
        }
    }
}
