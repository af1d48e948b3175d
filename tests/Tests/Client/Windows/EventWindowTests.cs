/*
 * Plays the event windows against the test server: signing, tasks, draws, shops, votes and the
 * change of day. Most tests call Enter, which forces an event open, hands out tokens and tickets
 * and puts the server's record on the last day with finished tasks, then Page, which opens one of
 * its windows by name. The tests about dates clear Opened.Names and set a test clock, so that the
 * calendar decides what is open. Answers and animations take game time, so a run follows most
 * actions before results are read. Where client and server could drift apart, the tests end by
 * comparing both.
 */
using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>The windows of the events, with the game's own server.</summary>
public sealed class EventWindowTests : HubTestBase
{
    /// <summary>A bit for each of the days 1 to 7.</summary>
    private const int AllDays = 0xFE;

    public override void Dispose()
    {
        // The forced events are static state that outlives the test, so they are cleared before
        // the next one starts.
        Opened.Names = [];
        base.Dispose();
    }

    [Fact]
    public void Every_event_gives_what_its_windows_promise()
    {
        // This flag is shared by the whole game. It is set for the loop over the events and put
        // back to false after it.
        PromptFlags.SetLuckySpinSkip(true);
        foreach (var gameEvent in GameEvents.All)
        {
            Enter(gameEvent);
            var claims = new List<string>();
            // Page returns null when an event has no such window, so each block runs only for the
            // events that have it.
            if (Page<EventSignWnd>(gameEvent, "Sign") is { } days)
            {
                // Signs all seven days and then taps the first one again, which must not upset the
                // later comparison with the server.
                foreach (var day in days.SevenSignItems.Append(days.SevenSignItems[0])) Tap(day);
                // Skips the first child, the template from which the chests are made.
                foreach (var chest in days.UIDailyChestItem.Transform.Parent!.Children.Skip(1)) Tap(chest);
                claims.Add("sign");
            }
            if (Page<EventChestWnd>(gameEvent, "Chest") is { } tasks)
            {
                // Binds the window to the group of the event's first task, then claims three
                // times. After that the window must show everything as received.
                tasks.BindType(gameEvent.Tasks()[0].Group);
                for (var i = 0; i < 3; i++) Press(tasks, "ButtonReward");
                Assert.True(tasks.StateReceived.Object.Active);
                claims.Add("tasks");
            }
            if (Page<EventDrawWnd>(gameEvent, "LuckySpin") is { } draw)
            {
                // Reels draw one at a time unless this toggle is on. With it a press makes ten
                // draws, as the count 10/18 below requires.
                if (draw is ReelDrawWnd reels) Tap(reels.ToggleTenTimes);
                Press(draw, "ButtonSpin");
                Game.Run(6);
                // Ten draws are enough for two chests. After both are taken the button must be
                // disabled, with the count still at 10 of 18.
                for (var chest = 0; chest < 2; chest++) Press(draw, "ButtonRewardChest");
                Assert.Equal(("10/18", false), (draw.TextChestCount.Text, draw.ButtonRewardChest.Interactable));
                claims.Add("draw");
            }
            if (Page<EventShopWnd>(gameEvent, "Shop") is { } shop) Buy(shop);
            NamedWindow.Close(gameEvent.Window);
            Game.Run(0.2f);

            // The event is part of both tuples only so that a failure tells which event it was.
            Assert.Equal((gameEvent, GameRun.StateOf(ServerPlayer)), (gameEvent, GameRun.StateOf(Player)));
            // An event without a record of its own keeps its claims in the mask of its activity,
            // where all seven days must be set. For the others the client's record is compared
            // with the server's.
            if (gameEvent.RecordOf is null) Assert.Equal(AllDays, Account[gameEvent.Id].ClaimedMask);
            else Assert.Equal((gameEvent, Marks(gameEvent.RecordOf(Account.Events))), (gameEvent, Marks(ActivityDataManager.Instance.RecordOf(gameEvent)!)));
            // The comparison above would also pass if neither side had signed anything, so the
            // mask of signed days is checked by value.
            if (claims.Contains("sign") && gameEvent.RecordOf is not null) Assert.Equal(AllDays, gameEvent.RecordOf(Account.Events).SignMask);
        }
        PromptFlags.SetLuckySpinSkip(false);
    }

    [Fact]
    public void Buttons_of_an_event_have_a_badge_when_something_can_be_claimed()
    {
        // The two tasks differ in their ids: 11 belongs to the endless page and 21 to the
        // challenge page. A finished task must put a badge on its own page only.
        EventTaskData done = new() { Id = 11, State = AchievementState.Finished }, second = new() { Id = 21, State = AchievementState.Finished };
        (EventPage Page, GameEvent Event, EventActivityData Record, bool HasBadge)[] cases =
        [
            (EventPage.Sign, GameEvents.Christmas, new ChristmasActivityData { SignDay = 1 }, true),
            (EventPage.Sign, GameEvents.Christmas, new ChristmasActivityData { SignDay = 1, SignMask = 2 }, false),
            (EventPage.Sign, GameEvents.Christmas, new ChristmasActivityData { SignDay = 2, SignMask = 6 }, true),
            (EventPage.Sign, GameEvents.Christmas, new ChristmasActivityData { SignDay = 2, SignMask = 6, SignChestMask = 4 }, false),
            (EventPage.Endless, GameEvents.Halloween, new HalloweenActivityData { Tasks = [done] }, true),
            (EventPage.Challenge, GameEvents.Halloween, new HalloweenActivityData { Tasks = [done] }, false),
            (EventPage.Challenge, GameEvents.Halloween, new HalloweenActivityData { Tasks = [second] }, true),
            (EventPage.Draw, GameEvents.Halloween, new HalloweenActivityData(), false),
            (EventPage.Draw, GameEvents.Halloween, new HalloweenActivityData { AdDrawsLeft = 1 }, true),
            (EventPage.Draw, GameEvents.Halloween, new HalloweenActivityData { DrawCount = 5 }, true),
            (EventPage.SoloBoss, GameEvents.SpringFestival, new SpringFestivalActivityData(), false),
            (EventPage.SoloBoss, GameEvents.SpringFestival, new SpringFestivalActivityData { ChallengeTimesLeft = 1 }, true),
            (EventPage.Vote, GameEvents.ValentinesDay, new ValentinesDayActivityData { VotesLeft = 1 }, true),
            (EventPage.Skin, GameEvents.Halloween, new HalloweenActivityData { SignDay = 7, AdDrawsLeft = 5, Tasks = [done, second] }, false),
        ];
        // Bit n of a mask stands for day n: 2 is day 1, and 6 is days 1 and 2. On day 2 with
        // SignMask 6 the badge remains for the chest of that day, until SignChestMask 4 marks it
        // as taken. Comparing whole rows makes a failure show the complete case.
        foreach (var row in cases) Assert.Equal(row, row with { HasBadge = row.Page.HasBadge(row.Event, row.Record) });

        // The badge for the cards depends on the tokens the player owns and not on the record,
        // which stays the same for both checks.
        var record = new SpringFestivalActivityData();
        Assert.False(EventPage.Cards.HasBadge(GameEvents.SpringFestival, record));
        ResourceRules.AddItem(Player, ItemIds.SpringFestivalToken, 10);
        Assert.True(EventPage.Cards.HasBadge(GameEvents.SpringFestival, record));
    }

    [Fact]
    public void An_event_with_tabs_has_a_button_for_its_packs()
    {
        Enter(GameEvents.SummerJubilee);
        var window = Window<SummerJubileeWnd>.Instance!;
        // The button must lead to the packs and not to the goods of the same shop window, and must
        // hide itself once that page is shown.
        Press(window, "ButtonPacks");
        Game.Run(0.3f);
        var shop = Window<SummerJubileeShopWnd>.Instance!;
        Assert.Equal((true, false, false), (shop.RootGift.Object.Active, shop.RootInventory.Object.Active, window.ButtonPacks.Object.Active));
        Assert.False(Window<SummerJubileeChallengeWnd>.Exist);

        // An event without packs must not show the button at all.
        Enter(GameEvents.SpringDay);
        Assert.False(Window<SpringDayWnd>.Instance!.ButtonPacks.Object.Active);
    }

    /// <summary>Without scrolling the windows have room for six or nine goods, and for three tasks.</summary>
    [Fact]
    public void Shops_can_be_scrolled_when_the_tables_contain_more_goods()
    {
        var goods = ShopConfigTable.Instance.GetAll();
        int[] shops = [ShopTypes.Vault, ShopTypes.Tower, GameEvents.Halloween.ShopType, GameEvents.NewYear.ShopType];
        // Doubles the goods of these four shops, so that their last row lies below the visible
        // part. The copies are collected into a new list first, because a list cannot be added to
        // while it is being read.
        goods.AddRange([.. goods.Where(row => shops.Contains(row.ShopType))]);
        // Both sides get the tokens, so that the price does not stand in the way of the purchase
        // window.
        foreach (var token in new[] { ItemIds.VaultToken, ItemIds.TowerToken }) ChangeBoth(player => ResourceRules.AddItem(player, token, 500));
        BuyLast(Game.Open<MoonlightVaultShopWnd>());
        BuyLast(Game.Open<ChallengeModeShopWnd>());
        foreach (var gameEvent in new[] { GameEvents.Halloween, GameEvents.NewYear })
        {
            Enter(gameEvent);
            ChangeBoth(player => ResourceRules.AddItem(player, gameEvent.Token, 500));
            BuyLast(Page<EventShopWnd>(gameEvent, "Shop")!);
            NamedWindow.Close(gameEvent.Window);
        }
        var packs = Window<HalloweenShopWnd>.Instance!;
        // The list is still scrolled down from the purchase. Going to the packs and back must
        // return it to the top, which is position 1.
        packs.OnClickToggleGift();
        packs.OnClickToggleInventory();
        Assert.Equal(1, packs.RootInventory.NormalizedPosition.Y);

        // Only the last task still has its reward.
        var tasks = ValentinesDayTaskConfigTable.Instance.GetAll();
        // Copies of all tasks but the last go in front, so the task with the last id stays at the
        // very end of the longer list.
        tasks.InsertRange(0, [.. tasks.SkipLast(1)]);
        Enter(GameEvents.ValentinesDay);
        // Changes the server's tasks only. The request after it brings them to the client before
        // the shop opens.
        foreach (var task in Account.Events.ValentinesDay.Tasks.Where(task => task.Id != tasks[^1].Id)) task.State = AchievementState.Received;
        ActivityDataManager.Instance.Request(GameEvents.ValentinesDay);
        var rebates = Page<ValentinesDayShopWnd>(GameEvents.ValentinesDay, "Shop")!;
        Tap(rebates.ToggleValentinesDayRebate);
        // Single also checks that exactly one thing can be touched in the finished state of the
        // task.
        TouchInList(rebates.ItemRebate.Transform.Parent!.Children.Last().Get<UIDailyTaskItem>()!.AchievementStateFinished.Children.Single());
        Assert.True(Window<RewardWnd>.Exist);

        void BuyLast(ModeShopWnd shop)
        {
            // Waits for the list to be laid out, since a cell can be touched only where it finally
            // stands.
            Game.Run(1);
            var list = shop.UITeamModeShopItem.Transform.Parent!;
            Game.Touch(list.Child(1).Get<UITeamModeShopItem>()!.RewardItem);
            Window<ItemTipWnd>.Close();
            // Turns the wheel far enough to reach the end of the list. The run after it lets the
            // scrolling settle.
            Device.ReportWheel(-20);
            Game.Run(1);
            TouchInList(list.Children.Last().Get<UITeamModeShopItem>()!.PriceItem);
            Assert.True(Window<BuyItemWnd>.Exist, shop.GetType().Name);
            Window<BuyItemWnd>.Close();
        }

        void TouchInList(Component component)
        {
            var viewport = component.Object.GetInParents<UIScroll>()!.Viewport;
            // Checks first that the middle of the target lies between the lower and upper edge of
            // the visible part. Otherwise a failure to scroll would look like a button that does
            // not react.
            Assert.InRange(UIHelper.GetLocalRect((UIElement)component.Transform, viewport).Centre.Y, viewport.Rect.Bottom, viewport.Rect.Top);
            Game.Touch(component);
        }
    }

    [Fact]
    public void Midnight_brings_a_new_day_into_open_windows_and_ends_an_event_on_Sunday()
    {
        // Two seconds before midnight. The clock goes back to normal when the variable is disposed
        // at the end of the test.
        using var time = new TestTime(new DateTime(2026, 10, 29, 23, 59, 58));
        // The test may run on any day, even during the event. From here on it is Thursday, 29 October 2026.
        Account.Events.Periods.Clear();
        // Brings the account to the test date after the old periods were cleared, so that the
        // first midnight below is the only change of day the windows see.
        Rollover.BringUpToDate(Account, new Rand(1));
        // With no event forced open, the flags are worked out from the test date, on which
        // Halloween is open.
        Opened.Names = [];
        ActivityDataManager.Instance.RefreshOpenFlags();
        // Uses up the attempts of both modes before their windows open, so that a refill at
        // midnight can be told from attempts that were left over.
        Account[ActivityType.GoldMode].Value = Account.Arena.ChallengesLeft = 0;
        var gold = Game.Open<GoldModeWnd>();
        var arena = Game.Open<TeamPeakArenaWnd>();
        var market = Game.Open<ShopSellWnd>();
        NamedWindow.Open(GameEvents.Halloween.Window);
        Game.Run(0.4f);
        Assert.All([gold.TextCount, arena.TextCount], attempts => Assert.StartsWith("0/", attempts.Text));
        // A window that sells attempts is left open on purpose: midnight refills them, and the
        // window must close by itself.
        Game.Open<TimeCostWnd>(more => more.BindTimeCostType(BattleMode.Gold.PurchaseType, ActivityPageWnd.StateOf(ActivityType.GoldMode)));
        var days = Page<EventSignWnd>(GameEvents.Halloween, "Sign")!;
        var draw = Page<EventDrawWnd>(GameEvents.Halloween, "LuckySpin")!;
        // Index 4 is the fifth day, which is not due on Thursday and becomes due on Friday.
        Assert.False(days.SevenSignItems[4].IsReady);
        Tap(arena.HeroItem.ShownCells().First());
        // Remembers the team as the player has just changed it. Loading the new day must not put
        // the old team back.
        var team = arena.Arena.HeroIds.ToList();
        Assert.NotEmpty(team);

        // 23:59:58 plus three seconds is 00:00:01 on Friday. The 1.5 s of game time let the client
        // notice the new day and load it.
        time.Now = time.Now.AddSeconds(3);
        Game.Run(1.5f);
        Assert.True(days.SevenSignItems[4].IsReady);
        Assert.All([gold.TextCount, arena.TextCount], attempts => Assert.DoesNotMatch("^0/", attempts.Text));
        Assert.Equal(team, arena.Arena.HeroIds);
        Assert.False(Window<TimeCostWnd>.Exist);
        // The market must show the new day's goods in the server's order. The first child is
        // skipped as the template.
        Assert.Equal(ServerPlayer.TownData.NpcTable.Npcs.Keys, market.UITeamModeShopItem.Transform.Parent!.Children.Skip(1).Select(cell => cell.Get<UITeamModeShopItem>()!.Id));

        Window<TeamPeakArenaWnd>.Close();
        // Uses up the attempts again, so that the badge on the arena's door has to come from the
        // next change of day.
        Account.Arena.ChallengesLeft = 0;
        var battles = Game.Open<ChallengeWnd>().ModeItems[Array.IndexOf(ModeDoor.All, ModeDoor.Arena)].Nofify;
        // Monday, one second after midnight: the event has ended on Sunday while its draw window
        // is still open.
        time.Now = new DateTime(2026, 11, 2, 0, 0, 1);
        Game.Run(1.5f);
        Assert.Equal(("0 s", $"{PeakArenaData.ChallengesPerDay}"), (draw.EventHead.TextTime.Text, battles.Text));
        // The tickets make sure that the draw is refused because the event is over and not for
        // want of tickets.
        ChangeBoth(player => ResourceRules.AddItem(player, ItemIds.EventTicket, 5));
        Press(draw, "ButtonSpin");
        Assert.Equal("This is closed now", Window<ErrorWnd>.Instance!.TextContent.Text);
        // Neither side may count the refused draw, and a video must not be started for it either.
        Assert.Equal((0, 0), (Account.Events.Halloween.DrawCount, ActivityDataManager.Instance.Events.Halloween.DrawCount));
        Press(draw, "ButtonAd");
        Assert.False(AdManager.Instance.IsShowingAd);
    }

    /// <summary>The page has loaded the attempts of the new day before the one for the video is added to them.</summary>
    [Fact]
    public void An_attempt_for_a_video_that_runs_past_midnight_is_shown()
    {
        using var time = new TestTime(new DateTime(2024, 5, 1, 23, 59, 58));
        // Settles the account on the test date first, so that midnight is the only change of day
        // while the video runs.
        Rollover.BringUpToDate(Account, new Rand(1));
        var gold = Game.Open<GoldModeWnd>();
        var arena = Game.Open<TeamPeakArenaWnd>();
        Game.Run(0.4f);
        WatchPastMidnight(more => more.BindTimeCostType(BattleMode.Gold.PurchaseType, ActivityPageWnd.StateOf(ActivityType.GoldMode)));
        // The count must contain the attempt earned by the video on top of the new day's refill.
        // It is read before the second call moves the clock on by another day.
        Assert.StartsWith("4/", gold.TextCount.Text);
        WatchPastMidnight(more => more.BindTimeCostType(BattleMode.Arena.PurchaseType, arena.Arena));
        Assert.StartsWith("11/", arena.TextCount.Text);

        void WatchPastMidnight(Action<TimeCostWnd> bind)
        {
            Press(Game.Open(bind), "ButtonAd");
            // Goes to one second past the next midnight whatever the time is now, so the second
            // call reaches the day after. The video has started before this and ends after it, and
            // the run in between loads the new day.
            time.Now = time.Now.Date.AddDays(1).AddSeconds(1);
            Game.Run(1);
            WatchVideo();
        }
    }

    [Fact]
    public void A_pack_is_thanked_for_at_once_and_nothing_is_sold_after_its_event()
    {
        // Noon on the day of the event. No event is forced open, so adding one day later on really
        // closes it.
        using var time = new TestTime(new DateTime(2027, 2, 14, 12, 0, 0));
        Opened.Names = [];
        ActivityDataManager.Instance.RefreshOpenFlags();
        NamedWindow.Open(GameEvents.ValentinesDay.Window);
        Game.Run(0.4f);
        var shop = Page<ValentinesDayShopWnd>(GameEvents.ValentinesDay, "Shop")!;
        Assert.False(shop.Notify.Object.Active);
        var pack = GameEvents.ValentinesDay.Packs.First();
        var order = Server.Orders.Add(Player.UserId, pack.ProductId);
        // The server must know the order as paid before the client reports success, because the
        // goods are given for a paid order.
        Server.Orders.MarkPaid(order);
        Game.Open<PaymentWnd>().Success(new OrderRequest(pack.ProductId, "", 0, order, ""));
        Game.Run(3);
        Assert.True(shop.Notify.Object.Active);

        time.Now = time.Now.AddDays(1);
        // The shop window is still open, but its event has ended, so the purchase must stop with a
        // message.
        PurchaseManager.Instance.Buy(pack.ProductId);
        Game.Run(0.3f);
        Assert.Equal("This is closed now", Window<ErrorWnd>.Instance!.TextContent.Text);
        // Closes the first message, so that the one found after the next press can only come from
        // that press.
        Window<ErrorWnd>.Close();
        Press(shop.ItemPack.ShownCells().ElementAt(1), "ButtonBuy");
        Assert.Equal((false, true), (AdManager.Instance.IsShowingAd, Window<ErrorWnd>.Exist));
    }

    [Fact]
    public void The_light_of_the_lucky_draw_stops_at_each_prize_that_was_drawn()
    {
        Enter(GameEvents.Halloween, tickets: 2);
        var draw = (LampDrawWnd)Page<EventDrawWnd>(GameEvents.Halloween, "LuckySpin")!;
        Press(draw, "ButtonSpin");
        Press(draw, "ButtonSpin");
        var prizeIndices = new HashSet<int>();
        // Looks every 0.1 s for at most 6 s and stops as soon as the rewards are shown, since the
        // light has finished by then.
        for (var i = 0; i < 60 && !Window<RewardWnd>.Exist; i++)
        {
            Game.Run(0.1f);
            // The lit cell is the one at exactly the light's position. The light must therefore
            // stand on a cell at each step, or the index would be -1.
            var litIndex = Array.FindIndex(draw.RewardItemList, cell => cell.Element.At == draw.Image_Selected.At);
            // A cell grows when the light stops at it and not when the light only passes, so a
            // scale above 1.05 marks a drawn prize.
            if (draw.RewardItemList[litIndex].Transform.LocalScale.X > 1.05f) prizeIndices.Add(litIndex);
        }
        // Two cells may hold the same kind of item, and the reward window shows that kind once.
        // Distinct removes such repeats, and sorting takes the order of drawing out of the
        // comparison.
        var prizes = prizeIndices.Select(index => GameEvents.Halloween.Prizes()[index].Reward!.SubType).Distinct().Order();
        Assert.Equal(prizes, Won.Select(reward => reward.SubType).Order());
        AssertAgreement();
    }

    [Fact]
    public void The_lucky_draw_skips_a_prize_that_is_missing_in_the_clients_table()
    {
        Enter(GameEvents.Halloween, tickets: 2);
        var draw = Page<EventDrawWnd>(GameEvents.Halloween, "LuckySpin")!;
        // From here the test hands the client an answer of its own making in place of the
        // server's.
        Host.BeforeMessages = null;
        Press(draw, "ButtonSpin");
        // Id 999 is not in the table and must be passed over, while id 1 leads to the entry at
        // index 1. Single then fails if the unknown prize left anything in the window.
        var drawn = SerializeHelper.Serialize(new ReturnHalloweenLuckySpine { IDs = [999, 1] });
        RealtimeClient.OperationResponse!(new NetMessage((byte)GameEvents.Halloween.DrawCode) { Values = { [(byte)EOpCodeKey.Data] = drawn } });
        Game.Run(3);
        Assert.Equal(Name(new Reward(GameEvents.Halloween.Prizes()[1].Reward!)), Name(Won.Single()));
    }

    /// <summary>
    /// The event's record is still being loaded when the player draws. Its answer comes before that of the draw, and must not let him draw again.
    /// </summary>
    [Fact]
    public void Several_taps_on_a_slow_connection_draw_once()
    {
        Enter(GameEvents.Halloween, tickets: 30);
        var draw = Page<EventDrawWnd>(GameEvents.Halloween, "LuckySpin")!;
        ((MemoryTransport)Transport.Current).Delay = 0.5f;
        // With half a second of delay this answer is still on its way or just arriving when the
        // taps come, which is the order the test needs.
        ActivityDataManager.Instance.Request(GameEvents.Halloween);
        Game.Run(0.5f);
        var button = draw.Object.GetAll<UIButton>().Find(static candidate => candidate.Object.Name == "ButtonSpin")!;
        // Uses real touches and not Press, as a player would tap, with no game time set aside
        // between them.
        for (var tap = 0; tap < 4; tap++) Game.Touch(button);
        Game.Run(6);
        // One draw takes ten tickets. The other twenty would pay for two more, so a count of 10
        // shows that the extra taps were ignored and not merely too expensive.
        Assert.Equal((10, 10), (Account.Events.Halloween.DrawCount, ActivityDataManager.Instance.Events.Halloween.DrawCount));
        AssertAgreement();
    }

    [Fact]
    public void The_prizes_in_the_middle_of_the_reels_are_given_for_every_ticket()
    {
        // Only four tickets for a draw of up to ten: each prize must be given four times and not
        // ten times.
        Enter(GameEvents.Anniversary, tickets: 4);
        var draw = (ReelDrawWnd)Page<EventDrawWnd>(GameEvents.Anniversary, "LuckySpin")!;
        Tap(draw.ToggleTenTimes);
        Press(draw, "ButtonSpin");
        // The window must refuse to close while the reels are turning.
        Game.Click<AnniversaryLuckySpinWnd>("ButtonClose");
        Assert.False(draw.IsDestroyed);
        // With long frames, as on a busy machine.
        for (var i = 0; i < 60 && !Window<RewardWnd>.Exist; i++) Host.Step(0.1f);

        // The prize of a reel is the active cell within one unit of the middle. Single fails if a
        // reel has stopped between two cells.
        var middle = draw.ScollToDraw.Select(reel => reel.Object.GetAll<RewardItem>().Single(cell => cell.Object.Active && MathF.Abs(cell.Element.At.Y) < 1).Reward!);
        var expected = new List<Reward>();
        // The same prize on several reels is added up, as in the reward window. Two reels showing
        // 5 of an item give one entry of 2 × 4 × 5 = 40.
        foreach (var prize in middle) ResourceRules.MergeInto(expected, prize.MainType, prize.SubType, 4 * prize.Number);
        Assert.Equal(expected.Select(Name).Order(), Won.Select(Name).Order());
        AssertAgreement();
    }

    [Fact]
    public void Cards_of_the_spring_festival_stay_turned_until_they_are_dealt_again()
    {
        Enter(GameEvents.SpringFestival);
        var cards = Page<SpringFestivalLuckySpinWnd>(GameEvents.SpringFestival, "LuckySpin")!;
        // Card 4 is pressed twice. The second press must neither turn it back nor turn another
        // one, so only cards 0 and 4 are face up.
        foreach (var card in new[] { 4, 4, 0 }) Press(cards.UISpringFestivalItems[card], "ButtonTurn");
        Assert.Equal([0, 4], cards.UISpringFestivalItems.Index().Where(card => card.Item.Fade).Select(card => card.Index));
        var price = cards.UISpringFestivalItems[1].PropItem.TextPrice;
        Assert.Equal("30", price.Text);
        // Marks so many cards as turned that the table has no price for a further one.
        for (var other = 10; other < 17; other++) ActivityDataManager.Instance.Events.SpringFestival.FlippedCards[other] = new Reward();
        // The two turned cards and the seven marked here make nine, on the client only. The window
        // draws itself again from that record and must hide the price.
        cards.OnRefresh();
        Assert.False(price.Object.Active);
        // Dealing again clears the turned cards, including those marked by hand, and the hidden
        // price must come back.
        Press(cards, "ButtonRefresh");
        Assert.DoesNotContain(cards.UISpringFestivalItems, card => card.Fade);
        Assert.True(price.Object.Active);

        Enter(GameEvents.ValentinesDay);
        var votes = Page<ValentinesDayVoteWnd>(GameEvents.ValentinesDay, "Vote")!;
        // Child 0 is the template, so this is the second hero in the list.
        var hero = votes.VoteItemHero.Transform.Parent!.Child(2).Get<VoteHeroItem>()!;
        var letters = hero.TextCount.Text;
        for (var i = 0; i < 4; i++) Tap(hero);
        // Four taps but only three votes for the day: the fourth changes nothing. The text with
        // the letters must stay as it was before voting.
        Assert.Equal(("3", letters, "Letters left today: 0"), (hero.TextVote.Text, hero.TextCount.Text, votes.TextLeft.Text));
        AssertAgreement();
    }

    [Fact]
    public void The_wheel_stops_at_what_the_server_has_drawn_and_cannot_be_left_before()
    {
        Account[ActivityType.LuckySpin].BuyCount = 1;
        var window = Game.Open<LuckySpinWnd>();
        // Where the last turn has ended.
        window.WheelCircle.LocalEulerAngles = new Vector3(0, 0, 250);
        // Remembered before the turn, because the prize is recognised only by how many gems were
        // added.
        var gems = Player.UserAttributes.Gem;
        Game.Run(0.3f);
        window.ButtonReward.Press();
        Game.Run(1);
        // After one second the wheel is still turning, so the click must leave the window open.
        // The next eight seconds let it come to rest.
        Game.Click<LuckySpinWnd>("ButtonClose");
        Assert.False(window.IsDestroyed);
        Game.Run(8);

        var won = Player.UserAttributes.Gem - gems;
        // Finds the sector by its gems, so the expected angle follows from what the player really
        // received and not from what the window says.
        var sector = Array.FindIndex(LuckyWheel.Sectors, prize => prize.Gems == won);
        // The wheel turns against the direction in which the sectors are counted. A rotation of
        // 270 gives 90, which is the middle of sector 2 at 45 degrees each.
        var angle = (360 - window.WheelCircle.LocalEulerAngles.Z) % 360;
        // A sector reaches 22.5 degrees to either side of its middle, so 17 keeps the pointer
        // clear of the borders. AngleBetween also handles sector 0, where 359 and 0 are close
        // together.
        Assert.True(MathF.Abs(Num.AngleBetween(angle, 45 * sector)) < 17, $"{won} gems at {angle} degrees");
        AssertAgreement();
    }

    /// <summary>Rewards in the open window.</summary>
    private static IEnumerable<Reward> Won => Window<RewardWnd>.Instance!.Grid.Object.GetAll<RewardItem>().Where(cell => cell.Object.Active).Select(cell => cell.Reward!);

    /// <summary>
    /// Turns type, subtype and number into one text, so that rewards can be sorted and compared by
    /// content.
    /// </summary>
    private static string Name(Reward reward) => $"{reward.MainType}-{reward.SubType} x{reward.Number}";

    /// <summary>
    /// Joins the signed days, chests, draws and task states of a record into one text. The order of
    /// the tasks counts, so both sides must list them alike.
    /// </summary>
    private static string Marks(EventActivityData record) =>
        $"{record.SignMask} {record.SignChestMask} {record.DrawCount} {record.DrawChestMask} {string.Join(' ', record.Tasks.Select(task => task.State))}";

    /// <summary>Opens an event on its last day, with all tasks done.</summary>
    private void Enter(GameEvent gameEvent, int tickets = 100)
    {
        // Forces the event open whatever today's date is. The flags must be refreshed afterwards,
        // or its window would not open.
        Opened.Names = [gameEvent.Name];
        ActivityDataManager.Instance.RefreshOpenFlags();
        NamedWindow.Open(gameEvent.Window);
        Game.Run(0.4f);
        Assert.True(NamedWindow.IsOpen(gameEvent.Window), gameEvent.Name);
        // Tokens and tickets go to both sides, so that later comparisons of the two players still
        // hold.
        ChangeBoth(player =>
        {
            ResourceRules.AddItem(player, gameEvent.Token, 100);
            // An event without a draw has the code 0 and is not asked for a price.
            if (gameEvent.DrawCode != 0) ResourceRules.AddItem(player, gameEvent.DrawCost()!.SubType, tickets);
        });
        if (gameEvent.RecordOf?.Invoke(Account.Events) is not { } record)
        {
            /// <summary>
            /// Without a record of its own the event keeps its day in the activity's value, so
            /// there are no tasks to finish and nothing more to request.
            /// </summary>
            Account[gameEvent.Id].Value = 7;
            return;
        }
        record.SignDay = 7;
        foreach (var task in record.Tasks) task.State = AchievementState.Finished;
        // The day and the tasks were changed on the server only. This loads them into the client,
        // and the run after it gives the answer time to arrive.
        ActivityDataManager.Instance.Request(gameEvent);
        Game.Run(0.2f);
    }

    /// <summary>Opens a page of an event. Returns null if the event has no such page.</summary>
    private T? Page<T>(GameEvent gameEvent, string page) where T : WindowComponent
    {
        // Builds the window's name from the event and the page: Halloween and LuckySpin give
        // HalloweenLuckySpinWnd.
        var name = $"{gameEvent.Id}{page}Wnd";
        if (!NamedWindow.Exists(name)) return null;
        NamedWindow.Open(name);
        Game.Run(0.4f);
        Assert.True(NamedWindow.IsOpen(name), name);
        // Several open windows can share the base type T, so the exact type name decides, and the
        // last match is taken.
        return WindowManager.OpenWindows.OfType<T>().LastOrDefault(window => window.GetType().Name == name);
    }

    private void Buy(EventShopWnd shop)
    {
        // Child 0 is the template, so child 1 is the first item for sale.
        var cell = shop.UITeamModeShopItem.Transform.Parent!.Child(1).Get<UITeamModeShopItem>()!;
        cell.ButtonBuy.Press();
        Game.Run(0.3f);
        Game.Click<BuyItemWnd>("ButtonBuy");
        Game.Run(0.4f);
        // One of five purchases is used up. The cell must show this without the shop being opened
        // again.
        Assert.Equal("4/5", cell.TextCount.Text);
    }
}
