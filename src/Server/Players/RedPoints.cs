using static Data.ActivityType;

namespace Server;

/// <summary>Where something waits for the player, computed anew each time.</summary>
internal static class RedPoints
{
    /// <summary>Offers that cost nothing, once a day, a week and a month.</summary>
    private static readonly int[] FreeGifts = [152, 153, 154];

    public static RedPointFlags Compute(Account account)
    {
        var (player, bought) = (account.Player, account.Player.RechargeRecords);
        var (daily, weekly, seven, achievements) =
            (TaskBook.UpdateDaily(account), TaskBook.UpdateWeekly(account), TaskBook.UpdateSeven(account), TaskBook.UpdateAchievements(account));
        var isSevenRunning = TaskBook.AreSevenTasksRunning(seven);
        return new RedPointFlags
        {
            DailyTaskNotify = HasFinished(daily) || HasChest(DailyTaskChestConfigTable.Instance.GetAll(), daily.Points, daily.ChestFlags),
            WeekTaskNotify = HasFinished(weekly) || HasChest(WeekTaskChestConfigTable.Instance.GetAll(), weekly.Points, weekly.ChestFlags),
            SevenTaskNotify = isSevenRunning && (seven.Tasks.Exists(task => task.State == DailyTaskState.Finished && task.Day <= seven.DayCount)
                || HasChest(SevenTaskChestConfigTable.Instance.GetAll(), seven.Points, seven.ChestFlags)),
            SevenTaskOpen = isSevenRunning,
            AchievementNotify = achievements.Achievements.Exists(task => TaskBook.CanClaim(achievements, task)) || HasAchievementChest(achievements),
            DailySignNotify = HasDay(account[DailySign], DailySignConfigTable.Instance.GetAll())
                || HasDay(account[DailySignChest], DailySignChestConfigTable.Instance.GetAll()),
            SevenSignNotify = HasDay(account[SevenSign], SevenSignConfigTable.Instance.GetAll()),
            NobilityNotify = Nobility.HasSomething(account.Nobility),
            FirstPayNotify = account[FirstPay].State == ActivityState.Finished,
            FirstPayOpen = account[FirstPay].State != ActivityState.Received,
            MonthCardNotify = new[] { MonthCard, HighMonthCard, PermanentMonthCard }.Any(card => account[card].State == ActivityState.Finished),
            LevelInvestNotify = HasLevelStep(account),
            ChapterInvestNotify = HasChapterStep(account),
            ChapterInvestOpen = !IsAllClaimed(account[ChapterInvest], ChapterInvestConfigTable.Instance.GetAll()),
            DailyPurchaseGiftNotify = FreeGifts.Any(gift => RechargeConfigTable.Instance.Get(gift) is { } row && !bought.IsTaken(row))
                || DailyPurchaseGiftSignConfigTable.Instance.GetAll().Exists(row => IsOpen(account[DailyPurchaseGift], row.Day)),
            MailBoxNotify = account.Mail.Mails.Count > 0,
            HookNotify = IdleRules.TierOf(player) is { } tier && IdleRules.SecondsOf(player) >= tier.MinSeconds,
            ShopNotify = new[] { DailyGold, DailyGem, DailyChestA, DailyChestB }.Any(offer => account[offer].Value >= 2),
            ChallengeNotify = account[Challenge].Value > 0,
            GoldModeNotify = account[GoldMode].Value > 0,
            TeamModeNotify = account[TeamMode].Value > 0,
            WorldBossModeNotify = account[WorldBossMode].Value > 0,
            TeamPeakArenaNotify = account.Arena.ChallengesLeft > 0,
            StrategyGuideNotify = FunctionOpenConfigTable.Instance.GetAll().Exists(row => row.GuideIndex > 0
                && !RandomUtil.HasBit(account[VIPCard].ClaimedMask, row.GuideIndex) && FeatureUnlock.IsOpen(row.Id, player)),
            LuckySpinNotify = account[LuckySpin].BuyCount > 0,
            PassNotify = PassConfigTable.Instance.GetAll().Exists(row =>
                row.Season == account.Pass.SeasonId && BattlePass.RefusalOf(account, row) == ""),
            PassOpen = PassSeasonConfigTable.Instance.Get(account.Pass.SeasonId) is not null,
            PassSeasonId = account.Pass.SeasonId,
            MysticPackOpen = !IsMysticDone(account[MysticPackI]) || !IsMysticDone(account[MysticPackII]),
            MysticPackINotify = HasMysticDay(account, MysticPackI),
            MysticPackIINotify = HasMysticDay(account, MysticPackII),
            SeasonEventNotify = GameEvents.Seasons.Any(season => EventDays.HasSomething(account, season)),
            FestivalEventNotify = GameEvents.Festivals.Any(festival => EventDays.HasSomething(account, festival)),
        };
    }

    private static bool HasFinished(TaskListData list) => list.Tasks.Exists(task => task.State == DailyTaskState.Finished);

    private static bool HasChest(IReadOnlyList<TaskChestConfig> chests, int points, int flags) =>
        chests.Any(chest => points >= chest.PointsNeeded && !RandomUtil.HasBit(flags, chest.Id));

    private static bool HasAchievementChest(AchievementData data) =>
        AchievementChestConfigTable.Instance.GetAll().Find(chest =>
            !data.ClaimedChests.Contains(chest.Id)) is { } next && data.Points >= next.PointsNeeded;

    private static bool IsOpen(ActivityStateData state, int day) => day <= state.Value && !RandomUtil.HasBit(state.ClaimedMask, day);

    private static bool HasDay(ActivityStateData state, IReadOnlyList<SignConfig> rows) => rows.Any(row => IsOpen(state, row.Day));

    private static bool HasLevelStep(Account account) => LevelInvestConfigTable.Instance.GetAll().Exists(row =>
    {
        var activity = LevelInvestI + row.Kind - 1;
        return account.Player.UserAttributes.Level >= row.RequiredLevel
            && !RandomUtil.HasBit(account[activity].ClaimedMask, row.Id)
            && row.Kind switch
            {
                1 => true,
                2 => account.Player.RechargeRecords.HasLevelInvestII,
                _ => account.Player.RechargeRecords.HasLevelInvestIII,
            };
    });

    private static bool HasChapterStep(Account account) => ChapterInvestConfigTable.Instance.GetAll().Exists(row =>
        account.Player.PveRecords.Stages.ContainsKey(row.UnlockStage)
        && (!RandomUtil.HasBit(account[ChapterInvest].ExtraClaimedMask, row.Id)
            || (account.Player.RechargeRecords.HasChapterInvest && !RandomUtil.HasBit(account[ChapterInvest].ClaimedMask, row.Id))));

    private static bool IsAllClaimed(ActivityStateData state, List<ChapterInvestConfig> rows) =>
        rows.TrueForAll(row => RandomUtil.HasBit(state.ClaimedMask, row.Id) && RandomUtil.HasBit(state.ExtraClaimedMask, row.Id));

    private static bool IsMysticDone(ActivityStateData state) => state.ClaimedMask == 0b1110;

    private static bool HasMysticDay(Account account, ActivityType pack) =>
        ActivityConfigTable.Instance.Get((int)pack) is { } activity && RechargeConfigTable.Instance.Get(activity.RechargeId) is { } offer
        && Enumerable.Range(1, 3).Any(day =>
            day <= account.Player.RechargeRecords.DayOf(offer) && !RandomUtil.HasBit(account[pack].ClaimedMask, day));
}
