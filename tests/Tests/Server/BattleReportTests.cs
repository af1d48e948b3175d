/*
 * Sends a server the requests that a client would send after battles, purchases and visits to the
 * arena, and checks its rewards, refusals and counters. A test joins a player to a ServerFixture
 * and uses Ask where it needs the answer and Try where it needs the reason of a refusal. The
 * stored account can be read directly under id 1, and the fixture's clock is moved by hand.
 * Reconnecting between requests matters, because some reports count only once per connection. The
 * tests about rivals call the rules directly, without a server.
 */
using Client;
using Data;
using Engine;
using Server;
using Xunit;
using static Data.EOpCode;

namespace Tests;

public sealed class BattleReportTests
{
    [Fact]
    public void A_floor_of_the_tower_can_be_reported_without_a_new_login()
    {
        using var game = new ServerFixture();
        var ann = game.Join();
        // Describes a floor that took 60 seconds, the time that the ranking has to show at the
        // end.
        FinishPveTowerLevelRequest Floor(int stage) => new(stage, 60, true, 10, 0, 0, 0, Protocol.ClientStamp, 0);
        ann.Connect();
        Assert.NotEmpty(ann.Ask<List<Reward>>(RequestFinishPveTowerLevelCmd, Floor(StageIds.Tower[0])));
        // This connection has already reported a floor, so the next one gives nothing, although it
        // is the right one.
        Assert.Empty(ann.Ask<List<Reward>>(RequestFinishPveTowerLevelCmd, Floor(StageIds.Tower[1])));
        ann.Connect();
        // The player has cleared only the first floor, so a report that leaps to the sixth is
        // ignored even on a new connection.
        Assert.Empty(ann.Ask<List<Reward>>(RequestFinishPveTowerLevelCmd, Floor(StageIds.Tower[5])));
        ann.Connect();
        Assert.NotEmpty(ann.Ask<List<Reward>>(RequestFinishPveTowerLevelCmd, Floor(StageIds.Tower[1])));
        // Two of the four reports have counted, those of the first and the second floor.
        Assert.Equal(2, ann.Ask<ChallengeMagicData>(RequestTowerDataCmd, new TowerDataRequest()).MaxLayer);
        Assert.Equal(60, ann.Ask<RankDataReply>(RequestRankDataCmd, new RankDataRequest(RankType.Tower, 0)).Self!.Time);
    }

    [Fact]
    public void An_attempt_pays_for_one_battle()
    {
        using var game = new ServerFixture();
        var ann = game.Join();
        // The numbers 50, 2 and 1 are the killed monsters, elites and bosses, which the totals
        // below add up.
        var battle = new FinishPveLevelRequest(StageIds.FirstHunt, 1, 60, new() { [3] = 100 }, [], true, 50, 2, 1, 0, Protocol.ClientStamp, 0);
        for (var attempt = 0; attempt < 3; attempt++)
        {
            Assert.Equal(Refusal.None, ann.Try(RequestRewardActivityCmd, new RewardActivityRequest(ActivityType.Challenge, 0, [])));
            ann.Reconnect();
            Assert.Single(ann.Ask<List<Reward>>(RequestFinishPveLevelCmd, battle));
            ann.Reconnect();
            // The same report again, on a fresh connection but without a new attempt, gives
            // nothing.
            Assert.Empty(ann.Ask<List<Reward>>(RequestFinishPveLevelCmd, battle));
        }
        // The three attempts of the day are used up. Buying one more lifts the limit for exactly
        // the request that follows.
        Assert.Equal(Refusal.Limit, ann.Try(RequestRewardActivityCmd, new RewardActivityRequest(ActivityType.Challenge, 0, [])));
        Assert.Equal(Refusal.None, ann.Try(RequestTimeCostCmd, new TimeCostRequest(AttemptTypes.Endless)));
        Assert.Equal(Refusal.None, ann.Try(RequestRewardActivityCmd, new RewardActivityRequest(ActivityType.Challenge, 0, [])));
        // The ranking keeps the best single battle, 50, and not the sum of all three.
        Assert.Equal((50, 7), (ann.Ask<RankDataReply>(RequestRankDataCmd, new RankDataRequest(RankType.KillerCount, 0)).Self!.Score,
            ann.Ask<RankDataReply>(RequestRankDataCmd, new RankDataRequest(RankType.KillerCount, 0)).Position));

        var account = game.Server.Accounts.Get(1)!;
        // Six reports were sent, but only the three with an attempt count: 3 * 50 monsters, 3 * 2
        // elites and 3 * 1 bosses.
        Assert.Equal((150, 6, 3), (account.AllTime[TaskConditionType.TCT_Total_KillerMonster], account.AllTime[TaskConditionType.TCT_Total_KillerElite],
            account.AllTime[TaskConditionType.TCT_Total_KillerBoss]));

        // An attempt that was bought for one world boss does not count for another.
        account.PaidAttempts[ActivityType.WorldBossMode] = StageIds.WorldBoss[0];
        // Asking for boss 1 fails and leaves the attempt in place, the first request for boss 0
        // uses it, and the second finds none left.
        Assert.Equal([false, true, false], new[] { 1, 0, 0 }.Select(boss => BattleReports.TryUsePaidAttempt(account, ActivityType.WorldBossMode, StageIds.WorldBoss[boss])));
    }

    [Fact]
    public void The_permanent_card_brings_more_attempts_from_its_first_day_on()
    {
        using var game = new ServerFixture();
        var ann = game.Join();
        var account = game.Server.Accounts.Get(1)!;
        Purchases.RecordPurchase(account, RechargeConfigTable.Instance.Get(OfferIds.PermanentMonthCard)!);
        // The card adds one to the three attempts that a challenge allows without it, and does so
        // at once.
        Assert.Equal((4, 4), (account[ActivityType.GoldMode].Value, account[ActivityType.Challenge].Value));
        game.Time.Now = game.Time.Now.AddDays(1);
        ann.Reconnect();
        // The new day must neither drop the additional attempt nor add it a second time.
        Assert.Equal((4, 4), (account[ActivityType.GoldMode].Value, account[ActivityType.Challenge].Value));
    }

    /// <summary>Experience that monsters drop raises the hero's level during that battle only. It is no reward.</summary>
    [Fact]
    public void Sweeping_gives_no_experience_that_fighting_does_not()
    {
        using var game = new ServerFixture();
        var ann = game.Join(isAdvanced: true);
        // Without a card the player could not sweep at all.
        game.Server.Accounts.Get(1)!.Player.RechargeRecords.Records.Add(new RechargeRecord { ProductId = RechargeConfigTable.Instance.Get(OfferIds.MonthCard)!.ProductId });
        var rewards = ann.Ask<List<Reward>>(RequestSweepCmd, new SweepRequest(StageIds.FirstHunt, BattleMode.Endless.SweepType));
        // An empty list would pass the next check without proving anything.
        Assert.NotEmpty(rewards);
        Assert.DoesNotContain(rewards, reward => reward.MainType == (int)ERewardMainType.Exp);
    }

    /// <summary>Both cost one of the day's few attempts, and only players who have paid for a card can sweep.</summary>
    [Fact]
    public void A_sweep_of_the_gold_mode_gives_about_as_many_gems_as_a_battle()
    {
        var stage = StageIds.GoldMode[0];
        float fought;
        using (TestTables.OfTheGame())
        {
            ModeRun.Play(stage, seed: 1, level: 10);
            // Read before StageRun.Clear, which removes the battle together with its record.
            fought = LocalPlayerManager.Instance.LocalPlayer!.KillRecord!.Stats[ItemIds.Gem];
            StageRun.Clear();
        }
        using var game = new ServerFixture();
        var ann = game.Join(isAdvanced: true);
        Purchases.RecordPurchase(game.Server.Accounts.Get(1)!, RechargeConfigTable.Instance.Get(OfferIds.MonthCard)!);
        var swept = ann.Ask<List<Reward>>(RequestSweepCmd, new SweepRequest(stage, BattleMode.Gold.SweepType)).Find(static reward => reward.SubType == ItemIds.Gem)!;
        // A sweep may give between half and twice as much: if the battle brought 100 gems, 50 to
        // 200 are accepted.
        Assert.InRange(swept.Number, fought / 2, fought * 2);
    }

    [Fact]
    public void Rivals_are_as_strong_as_the_player_and_his_companions()
    {
        using var tables = TestTables.OfTheGame();
        var player = PlayerFactory.Make(1, "", isAdvanced: true, new Rand(1)).Player;
        player.UserAttributes.FoxId = 10;
        player.UserAttributes.CatId = 10;
        var rival = Rivals.Make(player, Rivals.First);
        // Power depends on the hero who fights, so both need the same one before their values can
        // be equal.
        rival.UserAttributes.HeroId = player.UserAttributes.HeroId;
        Assert.Equal(HeroPower.Of(player), HeroPower.Of(rival));

        // Some rivals own other heroes than the player.
        var ownHeroes = HeroesOf(player);
        // Counts the rivals who own exactly the player's heroes, in whatever order. There must be
        // at least one, but no more than half of them.
        Assert.InRange(Enumerable.Range(Rivals.First, Rivals.Count).Count(id => ownHeroes.SetEquals(HeroesOf(Rivals.Make(player, id)))), 1, Rivals.Count / 2);

        static HashSet<int> HeroesOf(PlayerData copy) => [.. copy.DevelopmentData.PackageData.GetHeroes().Select(hero => hero.ConfigId)];
    }

    /// <summary>Most players develop a few of their heroes. Rivals who fight with any of theirs would often be weak, and much too strong for a new hero.</summary>
    [Fact]
    public void Rivals_fight_with_heroes_as_developed_as_those_of_the_player()
    {
        using var tables = TestTables.OfTheGame();
        var player = PlayerFactory.Make(1, "", isAdvanced: true, new Rand(1)).Player;
        int[] team = [HeroIds.Volt, HeroIds.Blaze, HeroIds.Rime];
        foreach (var hero in team) player.DevelopmentData.PackageData.GetItemByConfigId(hero)!.EquipExt.Level = 50;
        player.UserAttributes.HeroId = HeroIds.Volt;
        // A fixed seed makes the draws the same in every run.
        var random = new Rand(1);
        Assert.All(Rivals.Draw(player, 5, random), rival => Assert.Equal([50], LevelsOf(rival, [rival.UserAttributes.HeroId])));
        // The team is drawn at random, so a single draw could be right by luck.
        for (var i = 0; i < 5; i++)
        {
            var (rival, heroes) = Rivals.DrawTeam(player, team, random);
            Assert.Equal([50, 50, 50], LevelsOf(rival, heroes));
            // The rival owns seven heroes, three at level 50 and four at 20, just like the player.
            // Sorting the levels leaves open which heroes are the strong ones.
            Assert.Equal([20, 20, 20, 20, 50, 50, 50], rival.DevelopmentData.PackageData.GetHeroes().Select(hero => hero.EquipExt.Level).Order());
        }

        static IEnumerable<int> LevelsOf(PlayerData owner, IEnumerable<int> heroes) =>
            heroes.Select(hero => owner.DevelopmentData.PackageData.GetItemByConfigId(hero)!.EquipExt.Level);
    }

    [Fact]
    public void The_arena_provides_rivals_and_counts_points()
    {
        using var game = new ServerFixture();
        var ann = game.Join("Greta", isAdvanced: true);
        var fight = ann.Ask<IntoTeamPeakArenaLevelReply>(RequestIntoTeamPeakArenaLevelCmd, new IntoTeamPeakArenaLevelRequest(StageIds.PeakArena, [HeroIds.Ember, HeroIds.Frost]));
        // The player comes with two heroes, but his rival always answers with three here.
        Assert.Equal(3, fight.HeroIds.Count);
        Assert.All(fight.HeroIds, hero =>
            Assert.Contains(hero, fight.PlayerData!.DevelopmentData.PackageData.Items.Values.Select(item => item.ConfigId)));
        ann.Reconnect();
        var result = ann.Ask<ReturnFinishTeamPeakArenaLevel>(
            RequestFinishTeamPeakArenaLevelCmd, new FinishTeamPeakArenaLevelRequest(StageIds.PeakArena, true, Protocol.ClientStamp, 0));
        // A victory adds 25 to the 1000 points at the start, and the defeat below takes them away
        // again: 1025 - 25 = 1000.
        Assert.Equal((1025, 25), (result.Fraction, result.Add));
        ann.Ask<IntoTeamPeakArenaLevelReply>(RequestIntoTeamPeakArenaLevelCmd, new IntoTeamPeakArenaLevelRequest(StageIds.PeakArena, [HeroIds.Ember]));
        ann.Reconnect();
        result = ann.Ask<ReturnFinishTeamPeakArenaLevel>(
            RequestFinishTeamPeakArenaLevelCmd, new FinishTeamPeakArenaLevelRequest(StageIds.PeakArena, false, Protocol.ClientStamp, 0));
        Assert.Equal((1000, -25), (result.Fraction, result.Add));
        Assert.Equal(Refusal.NotOwned, ann.Try(RequestIntoTeamPeakArenaLevelCmd, new IntoTeamPeakArenaLevelRequest(StageIds.PeakArena, [HeroIds.Boreal])));

        Assert.Equal(Refusal.None, ann.Try(RequestRewardActivityCmd, new RewardActivityRequest(ActivityType.TeamMode, 0, [])));
        var fighters = ann.Ask<List<PlayerData>>(RequestRankSeasonPlayerData, new RankSeasonPlayerDataRequest(RankType.Fraction));
        // Six different fighters are expected, with the player himself in first place.
        Assert.Equal((6, 1), (fighters.Select(player => player.UserId).Distinct().Count(), fighters[0].UserId));
        Assert.Distinct(fighters.Select(player => player.UserAttributes.Name));
        Assert.Distinct(fighters.Select(player => player.UserAttributes.HeroId));
        var entries = ann.Ask<RankDataReply>(RequestRankDataCmd, new RankDataRequest(RankType.Power, 0)).Entries;
        Assert.Distinct(entries.Select(entry => entry.Name));
        Assert.Distinct(entries.Select(entry => entry.AvatarId));
        // Everybody who opens the profile of the first in the ranking, beginners included, sees him as strong as the ranking says.
        Assert.All([ann, game.Join("Ben")], client =>
            Assert.InRange(HeroPower.Of(client.Ask<PlayerData>(RequestPlayerDataCmd, new PlayerDataRequest(entries[0].UserId))), entries[0].Score, entries[0].Score * 1.02));
        Assert.Equal(Refusal.None, ann.Try(RequestIntoTeamLevelCmd, new IntoTeamLevelRequest(StageIds.Brawl)));
    }

    [Fact]
    public void Rewards_that_a_battle_cannot_give_are_ignored()
    {
        using var game = new ServerFixture();
        // The report below belongs to the Christmas event, so the clock is set to a day of that
        // season.
        game.Time.Now = new DateTime(2024, 12, 25);
        var ann = game.Join();
        ann.Reconnect();
        // The report claims 30 of item 1 and 5 tokens. Only the tokens can be won in this battle,
        // so they alone come back.
        var battle = new FinishChristmasChallengeLevelRequest(StageIds.Bounty, true, new() { [1] = 30, [ItemIds.ChristmasToken] = 5 }, 6, Protocol.ClientStamp);
        var reward = Assert.Single(ann.Ask<ReturnFinishChristmasChallengeLevel>(RequestFinishChristmasChallengeLevelCmd, battle).Rewards);
        Assert.Equal((ItemIds.ChristmasToken, 5), (reward.SubType, reward.Number));
    }

    [Fact]
    public void An_order_is_delivered_once()
    {
        using var game = new ServerFixture();
        var ann = game.Join();
        var gems = OfferIds.ProductOf(OfferIds.GemPacks[1]);
        var card = OfferIds.ProductOf(OfferIds.MonthCard);
        // Collects the goods of an order, which works only after its payment has been reported.
        PurchaseResult Ask(string order) => ann.Ask<PurchaseResult>(RequestOrderCmd, new OrderRequest(gems, ann.Profile, Protocol.Channel, order, ""));
        // Opens an order for a product and returns the text that identifies it from then on.
        string Order(string product) => ann.Ask<string>(RequestCheckOrderCmd, new CheckOrderRequest(product, ann.Profile, Protocol.Channel));

        var order = Order(gems);
        Assert.Equal(Refusal.NotPaid, ann.Try(RequestOrderCmd, new OrderRequest(gems, ann.Profile, Protocol.Channel, order, "")));
        Assert.Equal(Refusal.None, ann.AskProfiles(ProfileCode.OrderPaid, new() { [ProfileKey.Order] = order }).Text);
        // The client reports the payment again if the answer was lost.
        Assert.Equal(Refusal.None, ann.AskProfiles(ProfileCode.OrderPaid, new() { [ProfileKey.Order] = order }).Text);
        Assert.Equal(Refusal.BadRequest, ann.AskProfiles(ProfileCode.OrderPaid, new() { [ProfileKey.Order] = "unknown" }).Text);

        // A login before the client has collected its order does not send the same goods by mail as well.
        ann.LogIn();

        // The first purchase of this gem pack gives twice the gems, later ones do not.
        var first = Ask(order);
        // The same order is collected twice, as a client would do after a lost answer. It gets the
        // same rewards shown again, but no further gems.
        var again = Ask(order);
        // A pack holds 320 gems, so the doubled first one brings 640 on top of the 500 the player
        // had.
        Assert.Equal((1140, 1140), (first.PlayerData!.UserAttributes.Gem, again.PlayerData!.UserAttributes.Gem));
        Assert.Equal(first.Rewards.Count, again.Rewards.Count);
        // The order for the card is opened as well but stays unpaid, which must not disturb the
        // other one.
        var (second, _) = (Order(gems), Order(card));
        ann.AskProfiles(ProfileCode.OrderPaid, new() { [ProfileKey.Order] = second });
        Assert.Equal(1140 + 320, Ask(second).PlayerData!.UserAttributes.Gem);
        // Two orders have been collected on this day, yet the gift stays at one.
        Assert.Equal(1, game.Server.Accounts.Get(1)![ActivityType.DailyPurchaseGift].Value);
        Assert.Equal(Refusal.None, ann.Try(RequestRewardActivityCmd, new RewardActivityRequest(ActivityType.FirstPay, 0, [])));

        // An order that was paid but not collected within an hour comes by mail.
        ann.AskProfiles(ProfileCode.OrderPaid, new() { [ProfileKey.Order] = Order(card) });
        // One minute more than the hour that the client has for collecting.
        game.Time.Now = game.Time.Now.AddMinutes(61);
        ann.Reconnect();
        Assert.Equal("mail.order", ann.Ask<MailBox>(RequestMailBoxCmd, new MailBoxRequest()).Mails.Values.Single().Title);
        // The card is already in force, although the mail has not been collected.
        Assert.True(ann.Player.RechargeRecords.HasMonthOrVipCard);
        Assert.Equal(Refusal.SoldOut, ann.Try(RequestCheckOrderCmd, new CheckOrderRequest(card, ann.Profile, Protocol.Channel)));

        // Mail with a paid order is kept for ever, other mail for a month.
        PostOffice.Send(game.Server.Accounts.Get(1)!, "mail.companion", "mail.companion.d", []);
        foreach (var (days, mails) in new[] { (29, 2), (3, 1) })
        {
            // After 29 days both mails are there. Three more make 32, and only the one with the
            // order is left.
            game.Time.Now = game.Time.Now.AddDays(days);
            Assert.Equal(mails, ann.Ask<MailBox>(RequestMailBoxCmd, new MailBoxRequest()).Mails.Values.Count(mail => mail.Title is "mail.order" or "mail.companion"));
        }

        // Collecting all mail leaves out what the client has not seen yet.
        PostOffice.Send(game.Server.Accounts.Get(1)!, "mail.companion", "mail.companion.d", []);
        // The client has not asked for its mailbox since the last mail was sent, so that mail must
        // survive, while the one with the order is collected and disappears.
        Assert.Equal(Refusal.None, ann.Try(RequestPickAllMailCmd, new PickAllMailRequest()));
        Assert.Equal("mail.companion", ann.Ask<MailBox>(RequestMailBoxCmd, new MailBoxRequest()).Mails.Values.Single().Title);
    }
}
