/*
 * Checks what passing time does to an account: what is renewed when a day, week, month or event
 * begins, what must survive a clock that was wrong, and how badges, tasks and rankings follow.
 * Some tests load the tables, make an account with PlayerFactory and call the rules directly, with
 * Rollover.BringUpToDate as the step that applies the time gone by. Others start a ServerFixture,
 * let a client join and send requests, so that the server does the rollover on the way. There the
 * account from game.Server.Accounts is the server's state and ann.Player the client's copy. The
 * order is to set the clock, then send a request, log in or poll, and then read the state.
 */
using Data;
using Engine;
using Server;
using Xunit;
using static Data.EOpCode;

namespace Tests;

public sealed class RolloverTests : IDisposable
{
    /// <summary>
    /// The names of the opened events are static and would outlive the test that set them. xUnit
    /// makes a new instance of this class for each test case and disposes it afterwards, also after
    /// a failure, so no event stays open for the next test.
    /// </summary>
    public void Dispose() => Opened.Names = [];

    /// <summary>Players pay for all gifts of the pass, so the last one must be within reach even in February.</summary>
    [Fact]
    public void The_tasks_of_the_shortest_month_are_enough_for_the_highest_level_of_the_pass()
    {
        // The rows are reached through static Instance properties, so the tables have to be loaded
        // before the first rule or row is used.
        using var tables = TestTables.OfTheGame();
        var pass = new PassData { Level = 1 };
        // The experience of the whole month is added in one call, so AddExp has to carry it across
        // many levels. 28 days hold exactly four weeks, hence 28 sets of daily tasks and four of
        // weekly ones.
        BattlePass.AddExp(pass, 28 * PointsOf(DailyTaskConfigTable.Instance.GetAll()) + 4 * PointsOf(WeekTaskConfigTable.Instance.GetAll()));
        var maxLevel = PassConfigTable.Instance.GetAll().Max(row => row.RequiredLevel);
        Assert.Equal(maxLevel, pass.Level);
        pass = new PassData { Level = 1 };
        // The lower bound: the needs of levels 1 to maxLevel - 1 add up to the exact price of the
        // highest level. With a maxLevel of 3 that would be the needs of levels 1 and 2. One point
        // less must leave the pass one level short.
        BattlePass.AddExp(pass, Enumerable.Range(1, maxLevel - 1).Sum(level => PassConfigTable.Instance.Get(level, 0)!.NeedExp) - 1);
        Assert.Equal(maxLevel - 1, pass.Level);

        // Players may leave out two of the tasks each time.
        static int PointsOf(IEnumerable<TaskConfig> tasks) => tasks.Skip(2).Sum(task => task.Points);
    }

    /// <summary>With everything at its highest level such a task could never be finished.</summary>
    [Fact]
    public void Tasks_to_upgrade_heroes_or_gear_are_finished_when_all_have_the_highest_level()
    {
        using var tables = TestTables.OfTheGame();
        var account = PlayerFactory.Make(1, "", false, new Rand(1));
        var bag = account.Player.DevelopmentData.PackageData;
        // Pairs the items with the id of the daily task that asks to upgrade them: 6 for heroes, 3
        // for equipped gear.
        foreach (var (items, task) in new[] { (bag.GetHeroes(), 6), (bag.GetEquippedEquipment(), 3) })
        {
            foreach (var item in items)
            {
                // Asked again before each item is raised, so the task must stay open while even
                // one item is below its highest level. It may be finished only after the inner
                // loop.
                Assert.Equal(DailyTaskState.Init, StateOf(TaskProgress.UpdateDaily(account), task));
                item.EquipExt.Level = DevelopmentRules.GetMaxLevel(item);
            }
            Assert.Equal(DailyTaskState.Finished, StateOf(TaskProgress.UpdateDaily(account), task));
        }
        // The weekly task is checked after both loops, when the heroes and the gear are all at
        // their highest level.
        Assert.Equal(DailyTaskState.Finished, StateOf(TaskProgress.UpdateWeekly(account), 6));
        // Achievements do not come again, and can be finished with other gear.
        Assert.DoesNotContain(TaskProgress.UpdateAchievements(account).Achievements, deed => deed.State == AchievementState.Finished);

        // A task that is missing from the list makes Find return null, and the test then fails
        // with an exception instead of passing unnoticed.
        static DailyTaskState StateOf(TaskListData list, int task) => list.Tasks.Find(entry => entry.Id == task)!.State;
    }

    [Fact]
    public void An_achievement_for_a_piece_of_gear_stays_complete_after_the_piece_is_gone()
    {
        using var tables = TestTables.OfTheGame();
        var account = PlayerFactory.Make(1, "", false, new Rand(1));
        var bag = account.Player.DevelopmentData.PackageData;
        var shoes = ItemIds.Gear(EItemEquipSub.Shoes, EItemQuality.BLUE);
        (int, AchievementState) First() => TaskProgress.UpdateAchievements(account).Achievements.Where(deed => deed.Id == 401)
            .Select(deed => (deed.Progress, deed.State)).Single();

        // First() updates the achievements anew on each call, so the three assertions follow the
        // same achievement before, during and after the player owns the shoes.
        Assert.Equal((0, AchievementState.Init), First());
        ResourceRules.AddItem(account.Player, shoes, 1);
        Assert.Equal((1, AchievementState.Finished), First());
        // RemoveItem takes the id of the piece in the bag, not that of its kind, so the piece is
        // looked up first. Progress that was merely counted from the bag would fall back to 0
        // here.
        ResourceRules.RemoveItem(account.Player, bag.GetItemByConfigId(shoes)!.Id);
        Assert.Equal((1, AchievementState.Finished), First());
    }

    [Fact]
    public void A_task_pays_once_a_day_and_all_that_is_spent_counts()
    {
        using var game = new ServerFixture();
        var ann = game.Join(isAdvanced: true);
        // The task is found by its type, so the test goes on working when the ids in the table
        // change.
        var login = DailyTaskConfigTable.Instance.GetAll().Find(row => row.TaskType == (int)TaskConditionType.TCT_Total_Login)!.Id;
        string Claim() => ann.Try(RequestRewardDailyTaskCmd, new RewardDailyTaskRequest([login]));
        // The elements are evaluated from left to right: the first claim is paid, and the second
        // on the same day is refused.
        Assert.Equal(["", Refusal.Claimed], new[] { Claim(), Claim() });

        // A plain number is kept here, because the account is read again after the purchase.
        var gems = game.Server.Accounts.Get(1)!.Player.UserAttributes.Gem;
        Assert.Equal(Refusal.None, ann.Try(RequestBuyItemCmd, new BuyItemRequest(ShopIds.EnergyForGems, ShopRules.InMoney, 1)));
        var account = game.Server.Accounts.Get(1)!;
        Assert.True(account.Player.UserAttributes.Gem < gems);
        // The counter is compared with what has gone from the player's gems, so the test holds for
        // any price.
        Assert.Equal(gems - account.Player.UserAttributes.Gem, account.Today[TaskConditionType.TCT_Total_CostGem]);

        // A task that asks for one kind of purchase does not count others.
        var others = SevenTaskConfigTable.Instance.GetAll().FindAll(row =>
            row.TaskType == (int)TaskConditionType.TCT_Total_Shop && row.TaskParam is > 0 and not ShopIds.EnergyForGems);
        // Assert.All passes on an empty list, so without this check the next assertion could
        // succeed without looking at a single task.
        Assert.NotEmpty(others);
        Assert.All(others, row => Assert.Equal(0, TaskProgress.UpdateSeven(account).Tasks.Find(task => task.Day == row.Day && task.Index == row.TaskIndex)!.Progress));
    }

    /// <summary>The button of the task leads to the shop, where the first chest of the day is free.</summary>
    [Fact]
    public void A_free_chest_counts_for_the_task_to_buy_one()
    {
        using var game = new ServerFixture();
        var ann = game.Join();
        // The chest is claimed as the gift of an activity and not through RequestBuyItemCmd, so
        // this path has to raise the count of purchases as well.
        Assert.Equal(Refusal.None, ann.Try(RequestRewardActivityCmd, new RewardActivityRequest(ActivityType.DailyChestA, 0, [])));
        Assert.Equal(DailyTaskState.Finished, ann.Ask<SevenTaskData>(RequestSevenTaskCmd, new SevenTaskRequest()).Tasks.Find(task => task is { Day: 2, Index: 2 })!.State);
    }

    [Fact]
    public void The_campfire_gathers_until_it_is_full()
    {
        using var game = new ServerFixture();
        var ann = game.Join(isAdvanced: true);
        // The tier supplies MaxSeconds, the time after which the campfire gathers nothing more.
        var tier = IdleRules.TierOf(ann.Player)!;
        // Moves the clock on and then collects, so the calls build on one another. What was
        // gathered before the last collection must not be paid again.
        int Gold(int seconds)
        {
            game.Time.Now = game.Time.Now.AddSeconds(seconds);
            return ann.Ask<List<Reward>>(RequestHookRewardCmd, new HookRewardRequest())[0].Number;
        }

        // The calls run from left to right: a full period, five periods, half a period. Five
        // periods bring no more gold than one, and the half period shows that gathering starts
        // again after the campfire was full.
        Assert.Equal((Gold(tier.MaxSeconds), true), (Gold(5 * tier.MaxSeconds), Gold(tier.MaxSeconds / 2) > 0));

        // Quick rewards also bring what the player's fox finds.
        var fox = AnimalFoxConfigTable.Instance.GetAll()[^1];
        // Changes the client's copy alone, which is enough because GatherQuick is called directly
        // on that copy.
        ann.Player.UserAttributes.FoxId = fox.Id;
        Assert.Contains(fox.IdleReward!.SubType, IdleRules.GatherQuick(ann.Player, tier).Select(reward => reward.SubType));
    }

    /// <summary>On the highest rank, signing the book and watching videos bring nothing more.</summary>
    [Fact]
    public void The_highest_rank_of_nobility_shows_no_badge_once_its_chest_is_open()
    {
        using var tables = TestTables.OfTheGame();
        var maxLevel = NobilityConfigTable.Instance.GetAll()[^1].Level;
        // The mask has the lowest maxLevel bits set. With a maxLevel of 10 it would be 1023, which
        // is bits 0 to 9, so the bit for the chest of the highest level is still clear. One level
        // below the top no chest is waiting, and the first badge must come from signing or the
        // video.
        var nobility = new NobilityData { Level = maxLevel - 1, SignDay = 1, AdSignsLeft = 1, LevelRewardMask = (1 << maxLevel) - 1 };
        Assert.True(Nobility.HasBadge(nobility));
        nobility.Level = maxLevel;
        // At the highest level signing no longer counts, so this badge must come from the chest
        // that is still closed. Opening it below has to remove the last reason.
        Assert.True(Nobility.HasBadge(nobility));
        Assert.Equal(Refusal.None, NobilityRules.DoOpen(new PlayerData(), nobility, maxLevel));
        Assert.False(Nobility.HasBadge(nobility));
    }

    [Fact]
    public void Tasks_of_tomorrow_and_a_wheel_without_turns_show_no_badge()
    {
        using var tables = TestTables.OfTheGame();
        var account = PlayerFactory.Make(1, "", false, new Rand(1));
        // The new account goes through one rollover first, as it would in the game, before its
        // tasks and activities are read.
        Rollover.BringUpToDate(account, new Rand(1));
        // The tests below change this list and expect RedPoints.Compute to see it, so UpdateSeven
        // has to return the account's own list and not a copy.
        var seven = TaskProgress.UpdateSeven(account);
        (bool, bool) Badges() => (RedPoints.Compute(account).SevenTaskNotify, RedPoints.Compute(account).LuckySpinNotify);
        // Makes the tasks of one day the only ones that wait for their reward. All others count as
        // received, so they cannot cause the badge.
        void Finish(int day) => seven.Tasks.ForEach(task => task.State = task.Day == day ? DailyTaskState.Finished : DailyTaskState.Received);
        // DayCount is the player's current day, so one more is tomorrow: these tasks are finished
        // but still locked.
        Finish(seven.DayCount + 1);
        account[ActivityType.LuckySpin].BuyCount = 0;
        Assert.Equal((false, false), Badges());
        // The counterpart: the same tasks finished today and one turn of the wheel must show both
        // badges. Otherwise badges that never appear would pass the test.
        Finish(seven.DayCount);
        account[ActivityType.LuckySpin].BuyCount = 1;
        Assert.Equal((true, true), Badges());
    }

    [Fact]
    public void The_campfire_shows_a_badge_until_the_player_has_played_with_both_companions()
    {
        using var tables = TestTables.OfTheGame();
        var account = PlayerFactory.Make(1, "", false, new Rand(1));
        Rollover.BringUpToDate(account, new Rand(1));
        foreach (var companion in new[] { ActivityType.AnimalFox, ActivityType.AnimalCat })
        {
            // Checked before each game, so after the fox the badge must still be there for the cat
            // alone.
            Assert.True(RedPoints.Compute(account).HookNotify);
            Assert.Equal(Refusal.None, CompanionRules.DoPlay(account.Player, account[companion]));
        }
        Assert.False(RedPoints.Compute(account).HookNotify);
    }

    /// <summary>The gift of the card's last day can be claimed only until the card expires, 30 days after its purchase.</summary>
    [Theory]
    [InlineData(-1, true)]
    [InlineData(1, false)]
    public void A_card_shows_a_badge_for_its_gift_only_until_it_expires(int hours, bool isShown)
    {
        using var tables = TestTables.OfTheGame();
        using var time = new TestTime(new DateTime(2026, 4, 1, 14, 0, 0));
        var account = PlayerFactory.Make(1, "", false, new Rand(1));
        Purchases.RecordPurchase(account, RechargeConfigTable.Instance.Get(OfferIds.HighMonthCard)!);
        // The card is bought on 1 April at 14:00 and expires on 1 May at 14:00. The rollover below
        // runs at 12:00 on that last day, when the gift can still be claimed.
        time.Now = time.Now.AddDays(30).AddHours(-2);
        Rollover.BringUpToDate(account, new Rand(1));
        // Leads to 13:00 for -1 and to 15:00 for 1. Both are on the same day as the rollover, so
        // no new day helps: RedPoints.Compute has to compare the expiry with the hour itself.
        time.Now = time.Now.AddHours(2 + hours);
        Assert.Equal(isShown, RedPoints.Compute(account).MonthCardNotify);
    }

    /// <summary>Also checks that a hero never has more than full health after a fight, whatever the client reports.</summary>
    [Fact]
    public void The_idle_battle_never_has_two_days_in_a_row_without_a_fight()
    {
        using var tables = TestTables.OfTheGame();
        var player = new PlayerData();
        var idleBattle = new IdleBattleData { HeroIds = [HeroIds.Ember] };
        var random = new Rand(1);
        for (var day = 0; day < 100; day++)
        {
            // The kind of day is drawn at random. The fixed seed makes the 100 days the same in
            // every run.
            Assert.Equal(Refusal.None, IdleBattleRules.DoStartDay(idleBattle, random));
            // Called whatever kind of day was drawn. The reported health of 5000 is far above
            // FullHealth and has to be cut down to it, which the last assertion checks.
            IdleBattleRules.DoFight(player, idleBattle, isWon: true, [new(HeroIds.Ember, 5000)]);
            idleBattle.Days[^1].State = ActivityState.Finished;
        }
        // A day counts as a fight when its target has a stage, that is, a StageId above 0.
        var fights = idleBattle.Days.ConvertAll(day => IdleBattleRules.TargetOf(day)!.StageId > 0);
        // Makes sure that days without a fight occur at all. If each day had one, the next
        // assertion would prove nothing.
        Assert.Contains(false, fights);
        // Zip pairs each day with the one after it. Fight, none, fight gives (true, false) and
        // (false, true), which is allowed; two quiet days in a row would give (false, false).
        Assert.All(fights.Zip(fights.Skip(1)), days => Assert.True(days.First || days.Second));
        Assert.Equal(IdleBattleRules.FullHealth, IdleBattleRules.HealthOf(idleBattle, HeroIds.Ember));
    }

    [Fact]
    public void Days_weeks_and_months_begin_anew()
    {
        using var game = new ServerFixture();
        // The clock is set before the player joins, so that his first day is Saturday, 27 January.
        SetTime(game, "2024-01-27 12:00:00");
        var ann = game.Join(isAdvanced: true);
        (int Day, int Sign, int Tasks, int Week, int Season, RankLevelType League) State()
        {
            // Read anew for each case, because the server may have replaced its account object
            // since the last request.
            var account = game.Server.Accounts.Get(1)!;
            var today = account.Today[TaskConditionType.TCT_Total_Login];
            var week = account.ThisWeek[TaskConditionType.TCT_Total_Login];
            return (account.Player.UserAttributes.DayCount, account[ActivityType.DailySign].Value, (int)today, (int)week,
                account.Pass.SeasonId, account.League.RankLevel);
        }

        (string Now, int Day, int Sign, int Week, int Season, RankLevelType League)[] cases =
        [
            ("2024-01-27 23:59:59", 1, 1, 1, 1, 0),
            ("2024-01-28 00:00:00", 2, 2, 2, 1, 0),
            ("2024-01-28 22:59:59", 2, 2, 2, 1, 0),

            // Late on Sunday the week's rankings are settled: the player was first in one of them and rises in the league.
            ("2024-01-28 23:00:00", 2, 2, 2, 1, RankLevelType.LevelI),
            ("2024-01-29 00:00:00", 3, 3, 1, 1, RankLevelType.LevelI),

            // Setting the clock back starts no new day; days and weeks go on from the new date. A long absence counts as one day.
            ("2024-01-20 00:00:00", 3, 3, 1, 1, RankLevelType.LevelI),
            ("2024-01-21 00:00:00", 4, 4, 2, 1, RankLevelType.LevelI),
            ("2024-02-03 00:00:00", 5, 5, 1, 0, RankLevelType.LevelII),
        ];
        // The cases build on one another, so their order matters. The login count of the week
        // shows the steps: 2 on Sunday, 1 on Monday the 29th, still 1 when the clock goes back to
        // Saturday the 20th, 2 on Sunday the 21st, and 1 again on 3 February, which lies in a
        // later week.
        foreach (var (now, day, sign, week, season, league) in cases)
        {
            // Keeps the player first in the brawl's ranking, although his rivals gain on him every week.
            Rankings.SubmitScore(game.Server.Accounts.Get(1)!, RankType.Fraction, 10_000 * (int)league);
            // The score is submitted before the clock moves, so that it belongs to the week that
            // may be settled by the next request.
            SetTime(game, now);
            // The answer does not matter. Any request makes the server bring the account up to
            // date, and no login is needed for a new day.
            ann.Try(RequestRedPointCmd, new RedPointRequest());
            // The fixed 1 is the number of logins today: a new day clears it and counts the player
            // as logged in once. The date stands on both sides so that a failure shows which case
            // it was.
            Assert.Equal((now, (day, sign, 1, week, season, league)), (now, State()));
        }
        Assert.Contains(RankNames.Of(RankType.Fraction), ann.Ask<MailBox>(RequestMailBoxCmd, new MailBoxRequest()).Mails.Values.Select(mail => mail.Title));
    }

    [Fact]
    public void Attempts_and_purchases_are_renewed_every_day_or_every_week()
    {
        using var tables = TestTables.OfTheGame();
        // A Saturday: the first step of one day stays within the week, and the second leads to
        // Monday. That separates what is renewed daily from what is renewed weekly.
        using var time = new TestTime(new DateTime(2024, 1, 27, 12, 0, 0));
        var account = PlayerFactory.Make(1, "", false, new Rand(1));
        Rollover.BringUpToDate(account, new Rand(1));
        // The pack from the vault is limited by the week, while the energy for gems is limited by
        // the day.
        var vault = ShopConfigTable.Instance.GetAll().Find(row => row.ShopType == ShopTypes.Vault)!.Id;
        var sign = account[ActivityType.DailySign];
        var arena = account.Arena;
        var nobility = account.Nobility;
        // From here on all counters are set to used-up values that differ from those of a fresh
        // day, so that a renewal which is left out shows.
        account[ActivityType.LuckySpin].BuyCount = 0;
        account[ActivityType.MonthCard].State = ActivityState.Finished;
        arena.ChallengesLeft = 0;
        arena.BuyCount = 3;
        account.Tower.ResetCount = 1;
        account.IdleBattle.Health[HeroIds.Ember] = 5;
        // Both calendars stand on their last day with all bits of their masks set. The next day
        // has to lead back to day 1 with nothing claimed, not to a day beyond the table.
        sign.Value = DailySignConfigTable.Instance.GetAll()[^1].Day;
        sign.ClaimedMask = ~0;
        nobility.SignDay = NobilitySignConfigTable.Instance.GetAll()[^1].Day;
        nobility.SignMask = ~0;
        account.Bought.Add(ShopIds.EnergyForGems, 1);
        account.Bought.Add(vault, 1);
        // One call has to count for the day and for the week: tomorrow the 5 is gone from Today
        // but still in ThisWeek.
        account.Count(TaskConditionType.TCT_Total_Shop, 5);

        time.Now = time.Now.AddDays(1);
        Rollover.BringUpToDate(account, new Rand(1));
        Assert.Equal(
            (PeakArenaData.ChallengesPerDay, 0, 0, 1000),
            (arena.ChallengesLeft, arena.BuyCount, account.Tower.ResetCount, IdleBattleRules.HealthOf(account.IdleBattle, HeroIds.Ember)));
        Assert.Equal((1, 0, 1, 0), (sign.Value, sign.ClaimedMask, nobility.SignDay, nobility.SignMask));
        // The wheel gets its turn back, from 0 to 1, and the month card can give its daily gift
        // again.
        Assert.Equal((1, ActivityState.Init), (account[ActivityType.LuckySpin].BuyCount, account[ActivityType.MonthCard].State));
        // On Sunday the daily purchase is forgotten, but the weekly one still counts until Monday.
        Assert.Equal((0, 1), (account.Bought.CountOf(ShopIds.EnergyForGems), account.Bought.CountOf(vault)));
        Assert.Equal((0, 5), (account.Today[TaskConditionType.TCT_Total_Shop], account.ThisWeek[TaskConditionType.TCT_Total_Shop]));

        // Now it is Monday, and the weekly purchase and count must go as well.
        time.Now = time.Now.AddDays(1);
        Rollover.BringUpToDate(account, new Rand(1));
        Assert.Equal((0, 0), (account.Bought.CountOf(vault), account.ThisWeek[TaskConditionType.TCT_Total_Shop]));
    }

    /// <summary>The player signs in on the last day and plays on past midnight before he looks into the calendar.</summary>
    [Fact]
    public void Gifts_that_are_left_in_the_calendar_come_by_mail_when_it_starts_again()
    {
        using var tables = TestTables.OfTheGame();
        using var time = new TestTime(new DateTime(2024, 1, 1, 12, 0, 0));
        var account = PlayerFactory.Make(1, "", false, new Rand(1));
        var (days, chests) = (DailySignConfigTable.Instance.GetAll(), DailySignChestConfigTable.Instance.GetAll());
        foreach (var day in days)
        {
            Rollover.BringUpToDate(account, new Rand(1));
            // The gifts of all days but the last are claimed on their own day, so exactly one is
            // left over when the calendar starts again.
            if (day != days[^1]) Assert.Equal(Refusal.None, GiftRules.DoClaim(account.Player, account[ActivityType.DailySign], [day.Day], out _));
            time.Now = time.Now.AddDays(1);
        }
        // Claimed before the next rollover although midnight has passed: the old calendar is still
        // in place, and all its chests have been earned. After the rollover it would be too late.
        Assert.Equal(Refusal.None, GiftRules.DoClaim(account.Player, account[ActivityType.DailySignChest], chests.Select(chest => chest.Day), out _));
        Rollover.BringUpToDate(account, new Rand(1));
        // There must be exactly one such mail. Gifts that were already claimed, and the chests,
        // must not be sent a second time.
        var mail = Assert.Single(account.Mail.Mails.Values, mail => mail.Content == "mail.sign.d");
        // The goods are compared by their text, so the test does not depend on how their class
        // defines equality.
        Assert.Equal(days[^1].Rewards.Select(goods => $"{goods}"), mail.Attachments.Select(goods => $"{goods}"));
        // The new calendar begins at once: its first day can be claimed on the same day on which
        // the mail arrives.
        Assert.Equal([1], GiftRules.FindClaimable(account.Player, account[ActivityType.DailySign]));
    }

    [Fact]
    public void Energy_buildings_and_days_go_on_after_a_clock_was_set_back_by_years()
    {
        using var game = new ServerFixture();
        SetTime(game, "2031-03-01 23:59:00");
        var ann = game.Join(isAdvanced: true);
        // The same value goes into the server's account and the client's copy, so that both
        // continue from 3 energy.
        ann.Player.UserAttributes.Energy = game.Server.Accounts.Get(1)!.Player.UserAttributes.Energy = 3;
        var account = game.Server.Accounts.Get(1)!;
        // The job, the purchase, the claimed gift and the wrong codes below all leave times in
        // 2031. After the correction these would lie years in the future and hold everything up
        // until then.
        TownRules.AddJob(account.Player, RecipeIds.Of(EItemEquipSub.Hat, EItemQuality.WHITE), ItemIds.Gear(EItemEquipSub.Hat, EItemQuality.WHITE), TimeHelper.ServerTime, 1);
        Purchases.RecordPurchase(account, RechargeConfigTable.Instance.Get(OfferIds.MysticPackI)!);
        Assert.Equal(Refusal.None, ann.Try(RequestRewardActivityCmd, new RewardActivityRequest(ActivityType.DailySign, 1, [])));
        // The wrong codes are entered under the later date. The last assertion of the test shows
        // that they do not block a valid code afterwards.
        for (var i = 0; i < 5; i++) Assert.Equal(Refusal.GiftUnknown, ann.Try(RequestGiftCodeCmd, new GiftCodeRequest("WRONG")));

        SetTime(game, "2024-05-01 12:00:00");
        ann.LogIn();
        var attributes = ann.Player.UserAttributes;
        var gold = ann.Player.UserAttributes.Gold;
        // The correction itself brings and takes nothing: the energy stays at 3 and the day at 1.
        // The time from which the campfire gathers is pulled back to now.
        Assert.Equal((3, 1, TimeHelper.ServerTime), (attributes.Energy, attributes.DayCount, attributes.HookTime));
        Assert.All(ann.Player.TownData.BuildTable.Items.Values, building => Assert.Equal(TimeHelper.ServerTime, building.CollectTime));
        // A job may have any start up to now, but none in the future, since it would then not be
        // finished for years.
        Assert.All(ann.Player.TownData.MakeTable.Items.Values, job => Assert.InRange(job.StartTime, 0, TimeHelper.ServerTime));
        Assert.Equal(TimeHelper.LocalSecond, Assert.Single(ann.Player.RechargeRecords.Records).PurchaseTime);

        // From the corrected date on energy, buildings and days go on as usual.
        SetTime(game, "2024-05-02 12:00:00");
        ann.LogIn();
        // One day regenerates far more than 17 energy, so a value above 20 shows that the energy
        // is counted from the corrected date.
        Assert.True(ann.Player.UserAttributes.Energy > 20);
        // The gold was noted after the first login. The day that has passed since then must not
        // pay anything without being collected.
        Assert.Equal((2, gold), (ann.Player.UserAttributes.DayCount, ann.Player.UserAttributes.Gold));
        // The calendar goes on with day 2: the gift that was claimed in 2031 still counts as day
        // 1.
        Assert.Equal(Refusal.None, ann.Try(RequestRewardActivityCmd, new RewardActivityRequest(ActivityType.DailySign, 2, [])));
        Assert.Equal(2, ann.Ask<SevenTaskData>(RequestSevenTaskCmd, new SevenTaskRequest()).DayCount);
        Assert.Equal(Refusal.None, ann.Try(RequestGiftCodeCmd, new GiftCodeRequest("WELCOME")));
    }

    /// <summary>The machine has lost its date, or somebody has set the clock back. The next day it is right again.</summary>
    [Theory]
    [InlineData("2009-01-01 00:10:00", "2009-01-02 00:10:00")]
    [InlineData("2024-04-14 12:00:00", "2024-04-15 12:00:00")]
    public void Cards_the_pass_mails_and_tasks_do_not_end_when_the_clock_was_behind_for_a_while(params string[] wrongTimes)
    {
        using var game = new ServerFixture();
        SetTime(game, "2024-05-10 12:00:00");
        var ann = game.Join();
        var account = game.Server.Accounts.Get(1)!;
        var season = account.Pass.SeasonId;
        account.Pass.Level = 5;
        // The pass is chosen by the season that is running now, because a purchase counts for its
        // own season.
        foreach (var offer in new[] { OfferIds.HighMonthCard, OfferIds.Passes[season] }) Purchases.RecordPurchase(account, RechargeConfigTable.Instance.Get(offer)!);
        PostOffice.Send(account, "mail.companion", "mail.companion.d", []);
        // The player logs in on both wrong days before the clock is right again, so the server
        // brings the account up to date under each wrong date.
        foreach (var now in wrongTimes.Append("2024-05-12 12:00:00"))
        {
            SetTime(game, now);
            ann.LogIn();
        }
        // The logins may have replaced the server's account, so the object from above must not be
        // used for the checks.
        account = game.Server.Accounts.Get(1)!;
        var bought = account.Player.RechargeRecords;
        // Two of the card's 30 days have passed between 10 and 12 May, so 28 are left: the wrong
        // days cost nothing. A pass that had begun anew would be back at level 1 instead of 5.
        Assert.Equal((28, true, 5), (bought.HighMonthCardLeft.Days, bought.HasBoughtPass(season), account.Pass.Level));
        Assert.True(TaskProgress.AreSevenTasksRunning(account.SevenTasks));
        Assert.Contains(account.Mail.Mails.Values, mail => mail.Title == "mail.companion");
    }

    /// <summary>A new player has begun while the clock was ahead. When that date comes, the tasks of his third day must not be locked again.</summary>
    [Fact]
    public void Nothing_begins_anew_when_the_date_comes_that_a_wrong_clock_has_shown()
    {
        using var game = new ServerFixture();
        SetTime(game, "2024-05-12 12:00:00");
        var ann = game.Join();
        // The first login after the correction is still day 1, and each real day adds one. On 12
        // May, the date of the start, the count must go on to 3.
        foreach (var (now, day) in new[] { ("2024-05-10 13:00:00", 1), ("2024-05-11 13:00:00", 2), ("2024-05-12 13:00:00", 3) })
        {
            SetTime(game, now);
            ann.LogIn();
            Assert.Equal(day, ann.Ask<SevenTaskData>(RequestSevenTaskCmd, new SevenTaskRequest()).DayCount);
        }
    }

    /// <summary>Players may have paid for the pass, so a wrong clock must not end it early.</summary>
    [Fact]
    public void A_pass_that_began_while_the_clock_was_hours_ahead_goes_on()
    {
        using var game = new ServerFixture();
        SetTime(game, "2024-01-31 21:00:00");
        var ann = game.Join();
        (string Now, int Season, int Level)[] cases =
        [
            ("2024-02-01 02:00:00", 0, 1), ("2024-01-31 21:30:00", 0, 2), ("2024-02-01 12:00:00", 0, 3), ("2024-03-01 12:00:00", 1, 1),
        ];
        // The February pass begins at 02:00 and must stay when the clock goes back into January,
        // and also when February really comes. Only March brings the next one.
        foreach (var (now, season, level) in cases)
        {
            SetTime(game, now);
            ann.Try(RequestRedPointCmd, new RedPointRequest());
            var pass = game.Server.Accounts.Get(1)!.Pass;
            Assert.Equal((now, season, level), (now, pass.SeasonId, pass.Level));
            // The level serves as a marker: a pass that goes on shows the raised level in the next
            // case, from 1 to 2 to 3, while a new pass shows 1 again.
            pass.Level++;
        }
    }

    /// <summary>The first pass has begun while the clock was two months ahead. The player is on holiday when that date comes.</summary>
    [Fact]
    public void Every_month_has_its_pass_although_the_clock_was_months_ahead()
    {
        using var game = new ServerFixture();
        SetTime(game, "2024-07-19 12:00:00");
        var ann = game.Join();
        // The season numbers change with the months: 1 in May, 0 in June, 1 in July. The pass of
        // July must begin although the clock had already shown that month when the player joined.
        foreach (var (now, season) in new[] { ("2024-05-10 12:00:00", 1), ("2024-06-28 12:00:00", 0), ("2024-07-20 12:00:00", 1) })
        {
            SetTime(game, now);
            ann.LogIn();
            Assert.Equal((now, season), (now, game.Server.Accounts.Get(1)!.Pass.SeasonId));
        }
    }

    /// <summary>The player pays in the last minute of a month, and the game collects the order or is closed before that.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_pass_whose_season_ends_before_it_is_delivered_counts_for_the_next_one(bool isCollected)
    {
        using var game = new ServerFixture();
        SetTime(game, "2024-01-31 23:59:00");
        var ann = game.Join();
        // This is the product for the season that runs at 23:59. One minute later that season is
        // over.
        var pass = OfferIds.ProductOf(OfferIds.Passes[game.Server.Accounts.Get(1)!.Pass.SeasonId]);
        var order = ann.Ask<string>(RequestCheckOrderCmd, new CheckOrderRequest(pass, ann.Profile, Protocol.Channel));
        // Tells the profile service that the order is paid, while the game server has not
        // delivered anything yet.
        ann.AskProfiles(Engine.ProfileCode.OrderPaid, new() { [Engine.ProfileKey.Order] = order });
        // With a collected order the client asks for delivery one minute after midnight. Otherwise
        // nothing happens until the login two hours later, which has to deliver the order by
        // itself.
        SetTime(game, isCollected ? "2024-02-01 00:01:00" : "2024-02-01 02:00:00");
        if (isCollected) ann.Ask<PurchaseResult>(RequestOrderCmd, new OrderRequest(pass, ann.Profile, Protocol.Channel, order, ""));
        ann.LogIn();
        // The season is read anew here and is the one of February, so the purchase must count for
        // it although the product was that of January.
        Assert.True(ann.Player.RechargeRecords.HasBoughtPass(game.Server.Accounts.Get(1)!.Pass.SeasonId));
    }

    /// <summary>
    /// The clock was eight hours ahead when the game started, and is corrected while the player is in the hub, in a battle of the tower, or has lost the
    /// connection. From the tower the game connects without a new login.
    /// </summary>
    [Theory]
    [InlineData("hub")]
    [InlineData("tower")]
    [InlineData("lost connection")]
    public void An_order_does_not_take_hours_longer_when_the_clock_is_corrected(string place)
    {
        using var game = new ServerFixture();
        SetTime(game, "2024-05-01 20:00:00");
        var ann = game.Join(isAdvanced: true);
        game.Server.Poll();
        // The job starts at 20:00. After the correction to 12:00 its start would lie eight hours
        // ahead.
        Assert.Equal(Refusal.None, ann.Try(RequestMakeItemCmd, new MakeItemRequest(RecipeIds.Of(EItemEquipSub.Hat, EItemQuality.WHITE), 1)));
        if (place != "hub") ann.Connection!.Close();
        // Lets the server notice the closed connection before the clock changes, so the player is
        // really away at the time of the correction.
        game.Server.Poll();
        SetTime(game, "2024-05-01 12:00:00");
        game.Server.Poll();
        // The two ways back differ: from the tower the client merely connects, and after a lost
        // connection it uses Reconnect. In the hub the connection was never closed.
        if (place == "tower") ann.Connect();
        if (place == "lost connection") ann.Reconnect();
        // The server sends no notices shortly after a request, so the clock has to pass this pause
        // first.
        game.Time.Now = game.Time.Now.AddSeconds(6);
        game.RunUntil(() => ann.Received.Any(push => push.Code == (byte)PushOrderCmd), "the notice to load the player again", ann.Connection!);
        // No job may start in the future, or it would take longer by exactly the time of the
        // correction.
        Assert.All(game.Server.Accounts.Get(1)!.Player.TownData.MakeTable.Items.Values, job => Assert.True(job.StartTime <= TimeHelper.ServerTime));
    }

    [Fact]
    public void An_idle_client_is_notified_when_a_new_day_begins()
    {
        using var game = new ServerFixture();
        var ann = game.Join();
        ann.Try(RequestCompletedGuideCmd, new CompletedGuideRequest(1));
        SetTime(game, "2024-05-02 00:00:01");
        // So soon after a request the server pushes nothing: the client may still be applying the answer.
        ann.Try(RequestCompletedGuideCmd, new CompletedGuideRequest(1));
        game.Time.Now = game.Time.Now.AddSeconds(2);
        // That nothing arrives cannot be awaited with RunUntil, so both ends are polled a fixed
        // number of times. A notice that was sent too early would show up here.
        for (var i = 0; i < 10; i++)
        {
            game.Server.Poll();
            ann.Connection!.Poll();
        }
        Assert.Empty(ann.Received);
        // Now seven seconds have passed since the last request, and the pause is over.
        game.Time.Now = game.Time.Now.AddSeconds(5);
        game.RunUntil(() => ann.Received.Count > 1, "the new day", ann.Connection!);
        // The order matters: first the notice to load the player again, then his attributes, which
        // already contain the second day.
        Assert.Equal([PushOrderCmd, PushUserAttribCmd], ann.Received.Select(push => (EOpCode)push.Code));
        Assert.Equal(2, SerializeHelper.Deserialize<UserAttributes>((byte[])ann.Received.Last().Values[1]).DayCount);
    }

    /// <summary>The client's clock runs ahead. It has asked at its own midnight and was still given the old day.</summary>
    [Fact]
    public void A_client_whose_clock_is_ahead_is_notified_when_the_new_day_begins()
    {
        using var game = new ServerFixture();
        var ann = game.Join();
        SetTime(game, "2024-05-01 23:59:58");
        // Two seconds before midnight the client still receives the old day. The server must not
        // take this contact as a sign that the client knows the new one.
        ann.Reconnect();
        // Seven seconds after the contact: past midnight and also past the pause in which nothing
        // is pushed.
        SetTime(game, "2024-05-02 00:00:05");
        game.RunUntil(() => ann.Received.Any(static push => (EOpCode)push.Code == PushOrderCmd), "the new day", ann.Connection!);
    }

    /// <summary>After a refusal the server reads the player as he was last stored. The energy that he has regained since then must not be lost.</summary>
    [Fact]
    public void Regenerated_energy_is_not_lost_after_a_refusal()
    {
        using var game = new ServerFixture();
        var ann = game.Join(isAdvanced: true);
        game.Server.Accounts.Get(1)!.Player.UserAttributes.Energy = 0;
        // An accepted request, so that the player is stored with no energy. Otherwise the older
        // stored value would hide the loss.
        Assert.Equal(Refusal.None, ann.Try(RequestCompletedGuideCmd, new CompletedGuideRequest(1)));
        game.Time.Now = game.Time.Now.AddHours(1);
        // Waits until the server has announced the regained energy, so the client now counts on
        // having it.
        game.RunUntil(() => ann.Received.Count > 0, "the energy", ann.Connection!);
        // Its only purpose is a refusal, after which the server goes back to the stored player.
        Assert.Equal(Refusal.NameBad, ann.Try(RequestRenameCmd, new RenameRequest("")));
        // Entering a stage costs energy. With the stored value of 0 it would be refused, so
        // success shows that the hour was counted again.
        Assert.Equal(Refusal.None, ann.Try(RequestIntoPveLevelCmd, new IntoPveLevelRequest(StageIds.SecondStage)));
    }

    /// <summary>The best place of the week counts. In the next week the first rival has a little more than 10/8 of the player's score, and at least 250.</summary>
    [Theory]
    [InlineData(210, RankLevelType.LevelIII, 263)]
    [InlineData(180, RankLevelType.LevelII, 250)]
    [InlineData(80, RankLevelType.LevelI, 250)]
    public void The_third_place_rises_in_the_league_and_the_eighth_falls(int kills, RankLevelType league, int best)
    {
        using var tables = TestTables.OfTheGame();
        using var time = new TestTime(new DateTime(2024, 5, 5, 12, 0, 0));
        var account = PlayerFactory.Make(1, "", false, new Rand(1));
        // The player starts in the middle league, so that a rise and a fall can both be seen.
        account.League.RankLevel = RankLevelType.LevelII;
        // The second, lower score must not replace the first, because the best one of the week
        // counts.
        foreach (var score in new[] { kills, 1 }) Rankings.SubmitScore(account, RankType.KillerCount, score);
        Rankings.SettleWeek(account);
        var ranking = Rankings.Compute(account, RankType.KillerCount);
        // Traced: 210 * 10 / 8 is 262.5, which gives 263. 180 leads to 225 and 80 to 100, and both
        // are raised to 250. Self is null because the player has no score yet in the new week.
        Assert.Equal((league, best, null), (account.League.RankLevel, ranking.Entries[0].Score, ranking.Self));
    }

    /// <summary>The player has climbed 20 floors in the first week, and none since.</summary>
    [Fact]
    public void Nobody_rises_in_the_league_again_for_a_score_that_he_already_had()
    {
        using var tables = TestTables.OfTheGame();
        using var time = new TestTime(new DateTime(2024, 5, 1, 12, 0, 0));
        var account = PlayerFactory.Make(1, "", false, new Rand(1));
        Rollover.BringUpToDate(account, new Rand(1));
        account.Tower.MaxLayer = 20;
        // The three dates are Sundays. The 20 floors give the first place once, then the rivals
        // catch up and the player stays in fourth place, which must not lift him again.
        foreach (var (sunday, place) in new[] { (5, 1), (12, 4), (19, 4) })
        {
            // The place that was seen in the morning is the one that is rewarded, and the rivals do not leap ahead when a new week begins.
            time.Now = new DateTime(2024, 5, sunday, 9, 0, 0);
            Rollover.BringUpToDate(account, new Rand(1));
            Assert.Equal((sunday, place), (sunday, Rankings.Compute(account, RankType.Tower).Position));
            time.Now = new DateTime(2024, 5, sunday, 23, 0, 0);
            Rollover.BringUpToDate(account, new Rand(1));
            // Each Sunday adds a mail with this title, so the last one is taken. Its first
            // parameter is the place that was rewarded.
            Assert.Equal($"{place}", account.Mail.Mails.Values.Last(mail => mail.Title == RankNames.Of(RankType.Tower)).Params[0]);
            // The settlement at 23:00 starts a new week for the rivals, but the place in the tower
            // must be the same as in the morning.
            Assert.Equal((sunday, place), (sunday, Rankings.Compute(account, RankType.Tower).Position));
            // All other scores begin anew, also those of the rivals. In the arena everybody begins with 1000 points.
            Assert.All(Rankings.Compute(account, RankType.KillerCount).Entries, rival => Assert.InRange(rival.Score, 1, 15));
            Assert.All(Rankings.Compute(account, RankType.PeakArena).Entries, rival => Assert.InRange(rival.Score, 950, 1050));
        }
        // One rise in three weeks: the first place of 5 May leads to LevelI, and the two fourth
        // places change nothing.
        Assert.Equal(RankLevelType.LevelI, account.League.RankLevel);
    }

    /// <summary>The player rises by two leagues and falls again before he looks at the rankings.</summary>
    [Fact]
    public void A_new_league_is_compared_with_the_one_that_the_player_has_seen_last()
    {
        using var tables = TestTables.OfTheGame();
        var account = PlayerFactory.Make(1, "", false, new Rand(1));
        var league = account.League;
        foreach (var (kills, isNew) in new[] { (1000, true), (2000, true), (0, true), (0, false) })
        {
            Rankings.SubmitScore(account, RankType.KillerCount, kills);
            Rankings.SettleWeek(account);
            Assert.Equal((RankLevelType.None, isNew), (league.LastRankLevel, league.ChangePoint));
        }
    }

    /// <summary>The scores of the rivals follow that of the player, but the tower ends at its highest floor.</summary>
    [Fact]
    public void Nobody_is_above_the_player_who_has_cleared_the_whole_tower()
    {
        using var tables = TestTables.OfTheGame();
        var account = PlayerFactory.Make(1, "", false, new Rand(1));
        account.Tower.MaxLayer = StageIds.Tower.Length;
        // After a settlement the rivals' scores are based on the player's. A little more than his
        // score would be above the highest floor, so they have to be capped there.
        Rankings.SettleWeek(account);
        var ranking = Rankings.Compute(account, RankType.Tower);
        // The player has to be first although a rival may reach the same floor: with equal scores
        // he is placed above.
        Assert.Equal((1, StageIds.Tower.Length), (ranking.Position, ranking.Entries.Max(entry => entry.Score)));
    }

    [Theory]
    [InlineData(RankType.Tower, StageIds.FirstFloor)]
    [InlineData(RankType.WorldBossTotalDamage, StageIds.FirstWorldBoss)]
    public void Rivals_have_fought_no_longer_than_a_battle_can_last(RankType ranking, int stage)
    {
        using var tables = TestTables.OfTheGame();
        var account = PlayerFactory.Make(1, "", false, new Rand(1));
        // The lower bound of 1 rules out a time of zero, and the upper bound is the time limit of
        // the stage that belongs to the ranking.
        Assert.All(Rankings.Compute(account, ranking).Entries, rival => Assert.InRange(rival.Time, 1, LevelStageConfigTable.Instance.Get(stage)!.TimeLimit));
    }

    /// <summary>The client's copy of the player is changed by the same rules, and must be equal to the server's in the end.</summary>
    [Fact]
    public void Every_event_gives_what_it_promises_and_ends()
    {
        foreach (var gameEvent in GameEvents.All.Where(gameEvent => gameEvent.RecordOf is not null))
        {
            // Each event gets a server and a player of its own, so that nothing from the event
            // before it remains in the comparison at the end.
            using var game = new ServerFixture();
            Open(game, gameEvent);
            var ann = game.Join(isAdvanced: true);
            // The events have records of different types. The type of the answer is looked up by
            // its code, and the cast leads to the base class that the rules work with.
            EventActivityData Record() => (EventActivityData)SerializeHelper.Deserialize(
                Protocol.Operations[gameEvent.DataCode].Reply!, (byte[])ann.Send(gameEvent.DataCode, Protocol.Request(gameEvent.DataCode)).Values[1]);
            string Claim(EventClaim claim, int id) => ann.Try(gameEvent.Claims[claim], Protocol.Request(gameEvent.Claims[claim], id));

            // This is the client's copy of the record. Below, each step that the server accepts is
            // repeated on it and on ann.Player, in the same order.
            var record = Record();
            if (gameEvent.Claims.ContainsKey(EventClaim.Sign))
            {
                // The claims run from left to right: day 1 is granted, the same day again is
                // refused, and day 4 has not been reached yet.
                Assert.Equal(("", Refusal.Claimed, Refusal.Locked), (Claim(EventClaim.Sign, 1), Claim(EventClaim.Sign, 1), Claim(EventClaim.Sign, 4)));
                Assert.Equal(Refusal.None, EventRules.DoClaim(ann.Player, gameEvent, record, EventClaim.Sign, 1));
            }
            Assert.Equal(Refusal.Locked, Claim(EventClaim.Task, gameEvent.Tasks()[0].Id));
            if (gameEvent.DrawCode != 0)
            {
                var drawn = ann.Ask<ReturnHalloweenLuckySpine>(gameEvent.DrawCode, Protocol.Request(gameEvent.DrawCode, 0, 10)).IDs;
                // Reels return the three symbols on which they stop, while other draws return one
                // id for each of the ten turns.
                Assert.Equal(gameEvent.HasReels ? 3 : 10, drawn.Count);
                // The client applies the ids that the server has drawn. With a draw of its own the
                // two copies would differ.
                EventRules.DoDraw(ann.Player, gameEvent, record, isForVideo: false, 10, drawn);
                // Ten turns are the most that one request may ask for. The refused request must
                // not change the count, which is still 10 below.
                Assert.Equal(Refusal.BadRequest, ann.Try(gameEvent.DrawCode, Protocol.Request(gameEvent.DrawCode, 0, 11)));
                Assert.Equal(Refusal.None, Claim(EventClaim.DrawChest, 0));
                Assert.Equal(Refusal.None, EventRules.DoClaim(ann.Player, gameEvent, record, EventClaim.DrawChest, 0));
                // Ten draws have opened the first chest, but they are not enough for the one with
                // id 2.
                Assert.Equal((10, Refusal.Locked), (Record().DrawCount, Claim(EventClaim.DrawChest, 2)));
            }
            // Compares the complete players in serialized form, so a difference in any stored
            // value is found, not just in the rewards.
            Assert.Equal(SerializeHelper.Serialize(game.Server.Accounts.Get(1)!.Player), SerializeHelper.Serialize(ann.Player));

            // A week later the event is closed, and nothing more can be drawn.
            Opened.Names = [];
            game.Time.Now = game.Time.Now.AddDays(7);
            if (gameEvent.DrawCode != 0) Assert.Equal(Refusal.Closed, ann.Try(gameEvent.DrawCode, Protocol.Request(gameEvent.DrawCode, 0, 1)));
        }
    }

    [Fact]
    public void An_event_can_be_used_as_soon_as_it_opens_and_its_ranking_is_rewarded_after_its_end()
    {
        using var game = new ServerFixture();
        var ann = game.Join();
        // The event opens after the player has joined, so his record has to be prepared by the
        // next request, without a new login.
        Open(game, GameEvents.SpringFestival);
        Assert.Equal(Refusal.None, ann.Try(RequestRewardSpringFestivalSignCmd, new RewardSpringFestivalSignRequest(1)));
        var record = game.Server.Accounts.Get(1)!.Events.SpringFestival;
        Assert.Equal((3, 3), (record.SignDay, record.ChallengeTimesLeft));
        // The event has only just opened, so the rivals' scores are still low.
        Assert.InRange(ann.Ask<RankDataReply>(RequestRankDataCmd, new RankDataRequest(RankType.SpringFestivalTotalDamage, 0)).Entries[0].Score, 1, 60_000);
        // Far above the scores that the rivals have at the start, so that the player has a result
        // to be rewarded for.
        record.TotalDamage = 1_000_000;

        Opened.Names = [];
        game.Time.Now = game.Time.Now.AddDays(20);
        // Asking for the mailbox is also what makes the server bring the account up to date, so
        // each count includes the mails that are due by then.
        int RankMails() => ann.Ask<MailBox>(RequestMailBoxCmd, new MailBoxRequest()).Mails.Values.Count(mail => mail.Content == "mail.rank.d");

        // One for the event's ranking and one for the weekly ranking of power.
        Assert.Equal(2, RankMails());
        // The next day must not bring the reward for the same event a second time.
        game.Time.Now = game.Time.Now.AddDays(1);
        Assert.Equal(2, RankMails());

        // When an event returns, everything in its shop can be bought again.
        var bought = game.Server.Accounts.Get(1)!.Bought;
        var pack = ShopConfigTable.Instance.GetAll().Find(row => row.ShopType == GameEvents.Halloween.ShopType)!.Id;
        bought.Add(pack, 1);
        // Set by hand and not with Open, which would also turn the clock back to 1 May.
        Opened.Names = [GameEvents.Halloween.Name];
        EventCalendar.Update();
        // The order inside the tuple matters: RankMails sends the request during which the server
        // notices the opened event, and after that the purchase must be forgotten.
        Assert.Equal((2, 0), (RankMails(), bought.CountOf(pack)));
    }

    [Fact]
    public void A_place_in_an_events_ranking_is_rewarded_as_the_player_has_seen_it_last()
    {
        using var game = new ServerFixture();
        SetTime(game, "2024-10-28 12:00:00");
        var ann = game.Join();
        // Places the player in the middle of the ranking, so that a place which is calculated anew
        // later could differ from the one he has seen.
        game.Server.Accounts.Get(1)!.Events.Halloween.TotalDamage = 15_000;
        Assert.Equal(3, ann.Ask<RankDataReply>(RequestRankDataCmd, new RankDataRequest(RankType.HalloweenTotalDamage, 0)).Position);
        // By now the event is over. The place was fixed when the player looked at it the day
        // before.
        SetTime(game, "2024-10-29 20:00:00");
        var mail = ann.Ask<MailBox>(RequestMailBoxCmd, new MailBoxRequest()).Mails.Values.Single(mail => mail.Title == RankNames.Of(RankType.HalloweenTotalDamage));
        Assert.Equal(["3"], mail.Params);
    }

    [Theory]
    [InlineData(12, true)]
    [InlineData(36, false)]
    public void A_battle_that_was_paused_overnight_still_counts_for_an_event_that_has_ended(int hours, bool counts)
    {
        using var game = new ServerFixture();
        SetTime(game, "2024-07-14 12:00:00");
        // Goes forward day by day until the calendar itself opens the event. Opening it by name
        // would not do, since the test needs the real end from its row.
        while (!GameEvents.SummerJubilee.IsOpen)
        {
            game.Time.Now = game.Time.Now.AddDays(1);
            EventCalendar.Update();
        }
        var ann = game.Join();
        // The battle is reported 12 or 36 hours after the end. The first report still counts, the
        // second does not, so the time allowed lies between the two.
        game.Time.Now = GameEvents.SummerJubilee.Row!.End!.Value.AddHours(hours);
        ann.Reconnect();
        ann.Ask<List<Reward>>(RequestFinishPveGuardLevelCmd, new FinishPveGuardLevelRequest(StageIds.Guard, 7, [], 1, 0, Protocol.ClientStamp));
        Assert.Equal(counts ? 7 : 0, game.Server.Accounts.Get(1)!.Events.SummerJubilee.EndlessWave);
    }

    [Fact]
    public void Events_reward_results_and_some_of_them_only_up_to_a_limit_a_day()
    {
        using var game = new ServerFixture();
        var ann = game.Join();
        // Sends the report of a battle over a new connection and returns the sum of all rewards,
        // whatever they are.
        int Finish(EOpCode code, RequestMessage report)
        {
            ann.Reconnect();
            return ann.Ask<List<Reward>>(code, report).Sum(reward => reward.Number);
        }

        Open(game, GameEvents.Halloween);
        // The reward grows more slowly than the kills: 300 bring 11, but 900 bring 20. The run
        // with 300 kills reaches wave 7 and the later one only wave 3, so the record must keep the
        // best wave.
        Assert.Equal([0, 1, 11, 20], new[] { 0, 1, 300, 900 }.Select(kills => Finish(RequestFinishPveBossLevelCmd,
            new FinishPveBossLevelRequest(StageIds.HauntedEndless, kills == 300 ? 7 : 3, [], kills, 0, 0, Protocol.ClientStamp))));
        // The next run may begin at the highest wave that was reached.
        Assert.Equal(7, game.Server.Accounts.Get(1)!.Events.Halloween.EndlessWave);

        Open(game, GameEvents.SummerJubilee);
        // The weaker run comes second, so a record that took the latest wave would show 3.
        foreach (var wave in new[] { 7, 3 }) Finish(RequestFinishPveGuardLevelCmd, new FinishPveGuardLevelRequest(StageIds.Guard, wave, [], 1, 0, Protocol.ClientStamp));
        Assert.Equal(7, game.Server.Accounts.Get(1)!.Events.SummerJubilee.EndlessWave);

        // The event's boss counts three times a day. A card can be turned once, for ten tokens.
        Open(game, GameEvents.SpringFestival);
        for (var i = 0; i < 4; i++)
            Finish(RequestFinishSpringFestivalLevelCmd, new FinishSpringFestivalLevelRequest(StageIds.SoloBoss, 1, [], 100, 0, Protocol.ClientStamp));
        var account = game.Server.Accounts.Get(1)!;
        // Four runs of 100 damage each, of which three count.
        Assert.Equal(300, account.Events.SpringFestival.TotalDamage);
        // The tokens go straight into the bag, so that the player can pay for one turn in any
        // case. A second turn has to be refused because the card is open.
        ResourceRules.AddItem(account.Player, ItemIds.SpringFestivalToken, 10);
        int Tokens() => game.Server.Accounts.Get(1)!.Player.DevelopmentData.PackageData.GetItemCount(ItemIds.SpringFestivalToken);
        string Turn() => ann.Try(RequestRewardSpringFestivalLuckySpinCmd, new RewardSpringFestivalLuckySpinRequest(7));
        var tokens = Tokens();
        Assert.Equal(["", Refusal.Claimed], new[] { Turn(), Turn() });
        // Ten tokens less and not twenty: the refused turn costs nothing.
        Assert.Equal(tokens - 10, Tokens());

        Open(game, GameEvents.ValentinesDay);
        string Write() => ann.Try(RequestExpressLoveCmd, new ExpressLoveRequest(HeroIds.Frost));
        // Three letters a day are accepted and the fourth is refused.
        Assert.Equal(["", "", "", Refusal.Limit], Enumerable.Range(0, 4).Select(_ => Write()));
        int Run() => Finish(RequestFinishValentinesDayLevelCmd, new FinishValentinesDayLevelRequest(StageIds.Runner, 300, Protocol.ClientStamp));
        // The same result brings 3 until the day's limit of 10 is near: after 3 + 3 + 3 there is 1
        // left, and then nothing. Such a run is still accepted, but unpaid.
        Assert.Equal([3, 3, 3, 1, 0], Enumerable.Range(0, 5).Select(_ => Run()));
        game.Time.Now = game.Time.Now.AddDays(1);
        Assert.Equal(3, Run());
    }

    /// <summary>Opens an event in the middle of a day and of a week.</summary>
    private static void Open(ServerFixture game, GameEvent gameEvent)
    {
        // The names and the clock are set first, because EventCalendar.Update works out from them
        // which events are open. The clock goes to the same moment in each call, so a second event
        // in one test opens at that time again.
        Opened.Names = [gameEvent.Name];
        game.Time.Now = new DateTime(2024, 5, 1, 12, 0, 0);
        EventCalendar.Update();
    }

    /// <summary>
    /// Only moves the clock, forwards or backwards. The server reacts at the next request, login or
    /// poll. The invariant culture makes the dates read the same on any machine.
    /// </summary>
    private static void SetTime(ServerFixture game, string time) => game.Time.Now = DateTime.Parse(time, System.Globalization.CultureInfo.InvariantCulture);
}
