/*
 * Collects the state of the client's buttons in one flags object. Compute first brings the four
 * task lists up to date, then asks the rule classes whether a claim would be refused, or looks at
 * counters such as attempts left. Most flags report something to collect or use, while those
 * ending in Open tell whether a feature is still on offer. The small helpers below answer the
 * questions that several flags share or that need a whole table.
 */
using static Data.ActivityType;

namespace Server;

/// <summary>Finds out which buttons of the client have a red badge because something is waiting for the player.</summary>
internal static class RedPoints
{
    public static RedPointFlags Compute(Account account)
    {
        var player = account.Player;
        var bought = account.Player.RechargeRecords;
        // The four updates must precede the flags, which read the states, points and chest flags
        // of the returned lists.
        var daily = TaskProgress.UpdateDaily(account);
        var weekly = TaskProgress.UpdateWeekly(account);
        var seven = TaskProgress.UpdateSeven(account);
        var achievements = TaskProgress.UpdateAchievements(account);
        // Kept in a variable because it decides two flags: once the seven tasks have stopped
        // running, finished ones no longer cause a badge either.
        var isSevenRunning = TaskProgress.AreSevenTasksRunning(seven);
        // A finished task of the seven days counts only once its day has come: on day 3, one of
        // day 5 gives no badge. The first purchase stays open until its state is Received, so also
        // while its gift is waiting. Mails count by their mere presence, read or not. A free daily
        // gift needs a row in the table and must not have been taken in its present period. Lucky
        // spins count when bought ones are left in BuyCount.
        return new RedPointFlags
        {
            DailyTaskNotify = HasFinished(daily) || HasChest(DailyTaskChestConfigTable.Instance.GetAll(), daily.Points, daily.ChestFlags),
            WeekTaskNotify = HasFinished(weekly) || HasChest(WeekTaskChestConfigTable.Instance.GetAll(), weekly.Points, weekly.ChestFlags),
            SevenTaskNotify = isSevenRunning && (seven.Tasks.Exists(task => task.State == DailyTaskState.Finished && task.Day <= seven.DayCount)
                || HasChest(SevenTaskChestConfigTable.Instance.GetAll(), seven.Points, seven.ChestFlags)),
            SevenTaskOpen = isSevenRunning,
            AchievementNotify = achievements.Achievements.Exists(task => TaskRules.CheckClaim(achievements, task.Id) == Refusal.None)
                || TaskRules.CheckOpen(achievements) == Refusal.None,
            DailySignNotify = HasGift(DailySign, DailySignChest),
            SevenSignNotify = HasGift(SevenSign),
            NobilityNotify = Nobility.HasBadge(account.Nobility),
            FirstPayNotify = HasGift(FirstPay),
            FirstPayOpen = account[FirstPay].State != ActivityState.Received,
            // A card that has expired since midnight still has its gift of the day, but the client no longer offers it.
            MonthCardNotify = HasGift([.. new[] { MonthCard, HighMonthCard, PermanentMonthCard }.Where(card => Activities.IsCardRunning(bought, card))]),
            LevelInvestNotify = HasGift(LevelInvestI, LevelInvestII, LevelInvestIII),
            ChapterInvestNotify = HasGift(ChapterInvest),
            ChapterInvestOpen = !IsAllClaimed(account[ChapterInvest], ChapterInvestConfigTable.Instance.GetAll()),
            DailyPurchaseGiftNotify = OfferIds.Gifts.Any(gifts => RechargeConfigTable.Instance.Get(gifts.Free) is { } row && !bought.IsTaken(row))
                || HasGift(DailyPurchaseGift),
            MailBoxNotify = account.Mail.Mails.Count > 0,
            HookNotify = new[] { AnimalFox, AnimalCat }.Any(companion => CompanionRules.HasBadge(player, account[companion])),
            ShopNotify = new[] { DailyGold, DailyGem, DailyChestA, DailyChestB }.Any(offer => GiftRules.HasFreeGift(account[offer])),
            ChallengeNotify = account[Challenge].Left > 0,
            GoldModeNotify = account[GoldMode].Left > 0,
            TeamModeNotify = account[TeamMode].Left > 0,
            WorldBossModeNotify = account[WorldBossMode].Left > 0,
            TeamPeakArenaNotify = account.Arena.ChallengesLeft > 0,
            StrategyGuideNotify = HasGift(VIPCard),
            LuckySpinNotify = account[LuckySpin].BuyCount > 0,
            PassNotify = PassConfigTable.Instance.GetAll().Exists(row =>
                row.Season == account.Pass.SeasonId && PassRules.CheckClaim(player, account.Pass, row) == Refusal.None),
            PassOpen = PassSeasonConfigTable.Instance.Get(account.Pass.SeasonId) is not null,
            PassSeasonId = account.Pass.SeasonId,
            MysticPackOpen = !IsMysticDone(account[MysticPackI]) || !IsMysticDone(account[MysticPackII]),
            MysticPackINotify = HasGift(MysticPackI),
            MysticPackIINotify = HasGift(MysticPackII),
            SeasonEventNotify = GameEvents.Seasons.Any(season => EventProgress.HasBadge(account, season)),
            FestivalEventNotify = GameEvents.Festivals.Any(festival => EventProgress.HasBadge(account, festival)),
        };

        // Stops at the first activity with something to claim. Without arguments the result is
        // false, which happens for the month cards when none of them is running.
        bool HasGift(params ReadOnlySpan<ActivityType> activities)
        {
            foreach (var activity in activities)
                if (GiftRules.CanClaimAny(player, account[activity])) return true;
            return false;
        }
    }

    /// <summary>
    /// Not used for the seven tasks, since those must also pass the check of their day.
    /// </summary>
    private static bool HasFinished(TaskListData list) => list.Tasks.Exists(task => task.State == DailyTaskState.Finished);

    /// <summary>
    /// Takes points and flags separately, so that daily, weekly and seven-day lists can share it. A
    /// single chest that can be opened is enough; an empty table gives false.
    /// </summary>
    private static bool HasChest(IReadOnlyList<TaskChestConfig> chests, int points, int flags) =>
        chests.Any(chest => TaskRules.CheckOpen(chest, points, flags) == Refusal.None);

    /// <summary>
    /// A row is done only when its bit is set in both masks. If row 2 has been claimed in
    /// ClaimedMask but not in ExtraClaimedMask, the investment stays open. An empty table counts as
    /// all claimed, which closes it.
    /// </summary>
    private static bool IsAllClaimed(ActivityStateData state, List<ChapterInvestConfig> rows) =>
        rows.TrueForAll(row => RandomUtil.HasBit(state.ClaimedMask, row.Id) && RandomUtil.HasBit(state.ExtraClaimedMask, row.Id));

    /// <summary>
    /// The id of the state selects the gifts to check. One unclaimed gift keeps the pack open, and
    /// a pack without gifts counts as done.
    /// </summary>
    private static bool IsMysticDone(ActivityStateData state) => GiftRules.GiftsOf(state.Id).All(gift => GiftRules.IsClaimed(state, gift.Id));
}
