/*
 * Fills the tables of the events: sign-in calendars, chests for signing in, tasks, and prizes of
 * the draws. AddTo lists which event gets what, and generic helpers make the rows, since each
 * event has row types and tables of its own with common base types. Rewards are tied together:
 * calendars give an event's token and a ticket chosen by TicketOf, tasks give gems and tickets,
 * and most draws have more of the token among their prizes. The spring festival has a card game
 * instead of the common draw, with rows made by Card.
 */
using Data;
using static Content.Goods;
using static Data.TaskConditionType;

namespace Content;

/// <summary>The calendars, tasks and draws of the events.</summary>
internal static class Events
{
    /// <summary>
    /// Adds independent sets of rows, so the blocks don't rely on each other's order. An event
    /// appears in a block only if it has that feature.
    /// </summary>
    public static void AddTo(TableBook book)
    {
        // The type argument decides the table's row type, and the GameEvents entry decides token
        // and ticket. Nothing but this pairing ties them together, so both must name the same
        // event: any other entry would compile and give foreign tokens.
        book.Add(ChristmasSignConfigTable.Instance, Days<ChristmasSignConfig>(GameEvents.Christmas));
        book.Add(HalloweenSignConfigTable.Instance, Days<HalloweenSignConfig>(GameEvents.Halloween));
        book.Add(SpringFestivalSignConfigTable.Instance, Days<SpringFestivalSignConfig>(GameEvents.SpringFestival));
        book.Add(SummerJubileeSignConfigTable.Instance, Days<SummerJubileeSignConfig>(GameEvents.SummerJubilee));
        book.Add(NewYearSignConfigTable.Instance, Days<NewYearSignConfig>(GameEvents.NewYear));
        book.Add(SpringDaySignConfigTable.Instance, Days<SpringDaySignConfig>(GameEvents.SpringDay));
        book.Add(MoonFestivalSignConfigTable.Instance, Days<MoonFestivalSignConfig>(GameEvents.MoonFestival));

        // Only four of the seven events with a calendar also have chests.
        book.Add(ChristmasSignChestConfigTable.Instance, Chests<ChristmasSignChestConfig>(GameEvents.Christmas));
        book.Add(HalloweenSignChestConfigTable.Instance, Chests<HalloweenSignChestConfig>(GameEvents.Halloween));
        book.Add(SpringFestivalSignChestConfigTable.Instance, Chests<SpringFestivalSignChestConfig>(GameEvents.SpringFestival));
        book.Add(SummerJubileeSignChestConfigTable.Instance, Chests<SummerJubileeSignChestConfig>(GameEvents.SummerJubilee));

        // Targets go from low to high in each group, because the position sets the size of the
        // reward: the third target gives 60 gems and 3 tickets, whatever its number is.
        book.Add(ChristmasTaskConfigTable.Instance, Grouped<ChristmasTaskConfig>(ItemIds.EventTicket,
            ("task.crystals", TCT_Total_Fraction, [5, 20, 50]), ("task.39", TCT_Total_Fraction, [10, 40, 100])));
        book.Add(HalloweenTaskConfigTable.Instance, Grouped<HalloweenTaskConfig>(ItemIds.EventTicket,
            ("task.8", TCT_Total_KillerMonster, [300, 1000, 3000]), ("task.38", TCT_Total_Damage, [10_000, 100_000, 1_000_000])));
        // The tasks give love letters in place of tickets, because this event's draws are paid
        // with them.
        book.Add(ValentinesDayTaskConfigTable.Instance, Grouped<ValentinesDayTaskConfig>(ItemIds.LoveLetter,
            ("task.39", TCT_Total_Fraction, [300, 1000, 3000]), ("task.packs", TCT_Total_Shop, [1, 3, 5])));
        book.Add(AnniversaryTaskConfigTable.Instance, Grouped<AnniversaryTaskConfig>(ItemIds.EventTicket,
            ("task.39", TCT_Total_Fraction, [60, 250, 800]), ("task.39", TCT_Total_Fraction, [30, 100, 300])));
        // These events have a single group 0, and their texts follow from the condition. The
        // reward goes through TicketOf, so an event without a draw gives chest keys here.
        book.Add(SpringFestivalTaskConfigTable.Instance,
            Plain<SpringFestivalTaskConfig>(GameEvents.SpringFestival, TCT_Total_Damage, 10_000, 100_000, 1_000_000));
        book.Add(NewYearTaskConfigTable.Instance, Plain<NewYearTaskConfig>(GameEvents.NewYear, TCT_Total_Fraction, 500, 2000, 5000));
        book.Add(SpringDayTaskConfigTable.Instance, Plain<SpringDayTaskConfig>(GameEvents.SpringDay, TCT_Total_Fraction, 300, 1500, 5000));

        // The window of this event only has texts for kills and waves.
        book.Add(SummerJubileeTaskConfigTable.Instance,
            Task<SummerJubileeTaskConfig>(id: 1, group: 0, "task.8", TCT_Total_KillerMonster, target: 200, size: 1),
            Task<SummerJubileeTaskConfig>(id: 2, group: 0, "task.waves", TCT_Total_StageLayer, target: 5, size: 2),
            Task<SummerJubileeTaskConfig>(id: 3, group: 0, "task.waves", TCT_Total_StageLayer, target: 10, size: 3));

        // The token passed here is not a price: it becomes two of the twelve prizes, with counts
        // of 20 and 50.
        AddDraw(book, ChristmasLuckySpinConfigTable.Instance, ChristmasLuckySpinChestConfigTable.Instance, ItemIds.ChristmasToken);
        AddDraw(book, HalloweenLuckySpinConfigTable.Instance, HalloweenLuckySpinChestConfigTable.Instance, ItemIds.HalloweenToken);
        AddDraw(book, SummerJubileeLuckySpinConfigTable.Instance, SummerJubileeLuckySpinChestConfigTable.Instance, ItemIds.SummerToken);
        AddDraw(book, AnniversaryLuckySpinConfigTable.Instance, AnniversaryLuckySpinChestConfigTable.Instance, ItemIds.AnniversaryToken);

        // Its draws are paid with love letters. With letters among the prizes, players could go on drawing for ever.
        AddDraw(book, ValentinesDayLuckySpinConfigTable.Instance, ValentinesDayLuckySpinChestConfigTable.Instance, ItemIds.HeroStone);
        // Makes rows for 0 to 8 cards already flipped. Flipping all nine costs 10 + 20 + ... + 90
        // = 450 tokens. A longer range needs other weights in Card, where that of the hero stones
        // falls by 10 per card and would reach 0 at the tenth.
        book.Add(SpringFestivalLuckySpinConfigTable.Instance, Enumerable.Range(0, 9).Select(Card));
    }

    /// <summary>The item that is given along with the tokens: a ticket for the event's draw, or a chest key if the event has no draw.</summary>
    public static int TicketOf(GameEvent gameEvent) => gameEvent.DrawCode == 0 ? ItemIds.OakKey : ItemIds.EventTicket;

    /// <summary>
    /// Tasks.Calendar supplies the days, and the function gives the goods of each. Tokens rise by
    /// 20 a day, from 20 on day 1 to 120 on day 6. Day 7 keeps to this line with 140 and adds five
    /// tickets, so it needs a case of its own.
    /// </summary>
    private static IEnumerable<T> Days<T>(GameEvent gameEvent) where T : SignConfig, new() =>
        Tasks.Calendar<T>(day => day == 7 ? [Item(gameEvent.Token, 140), Item(TicketOf(gameEvent), 5)] : [Item(gameEvent.Token, 20 * day)]);

    /// <summary>
    /// Gems grow with the day that Tasks.ChestDays passes in: a chest on day 7 would hold 70 gems
    /// along with the ticket.
    /// </summary>
    private static IEnumerable<T> Chests<T>(GameEvent gameEvent) where T : SignConfig, new() =>
        Tasks.ChestDays<T>(day => [Gems(10 * day), Item(TicketOf(gameEvent))]);

    /// <summary>Makes two groups of three tasks each, with the ids 11 to 13 and 21 to 23.</summary>
    private static IEnumerable<T> Grouped<T>(int ticket, params (string Text, TaskConditionType Condition, long[] Targets)[] groups)
        where T : EventTaskConfig, new() =>
        groups.SelectMany((part, group) => part.Targets.Select((target, i) =>
            Task<T>(10 * (group + 1) + i + 1, group + 1, part.Text, part.Condition, target, i + 1, ticket)));

    /// <summary>
    /// Numbers the tasks from 1 in the order of the targets, and that number is also the size of
    /// the reward. Inserting a target in the middle therefore shifts the ids and rewards of those
    /// after it.
    /// </summary>
    private static IEnumerable<T> Plain<T>(GameEvent gameEvent, TaskConditionType condition, params long[] targets) where T : EventTaskConfig, new() =>
        targets.Select((target, i) => Task<T>(i + 1, 0, Tasks.TextOf(condition), condition, target, i + 1, TicketOf(gameEvent)));

    /// <summary>
    /// Makes one task of any event. The size scales both rewards, so size 2 gives 40 gems and 2
    /// tickets. Callers that name no ticket, like the summer jubilee, give the ticket for draws.
    /// </summary>
    private static T Task<T>(int id, int group, string text, TaskConditionType condition, long target, int size, int ticket = ItemIds.EventTicket)
        where T : EventTaskConfig, new() =>
        new()
        {
            // Ids need to be unique only within one event, as each event has its own table. That
            // is why several events can start at 1 or 11.
            Id = id,
            Group = group,
            Text = text,
            Condition = (int)condition,
            Target = target,
            Rewards = [Gems(20 * size), Item(ticket, size)],
        };

    /// <summary>
    /// Adds twelve prizes, in the order in which wheels and reels show them, and three chests for a number of draws. Players who take part in most of an event
    /// reach all three without paying.
    /// </summary>
    private static void AddDraw<TPrize, TPrizes, TChest, TChests>(
        TableBook book, ConfigTable<TPrize, TPrizes> prizes, ConfigTable<TChest, TChests> chests, int token)
        where TPrize : PrizeConfig, new()
        where TPrizes : class, new()
        where TChest : DrawChestConfig, new()
        where TChests : class, new()
    {
        (int Weight, GoodsEntry Goods)[] cells =
        [
            (5, Gems(500)), (100, Gold(1000)), (80, Item(ItemIds.HeroStone, 5)), (60, Item(token, 20)),
            (20, Gems(50)), (100, Gold(2000)), (60, Item(ItemIds.PetFood, 5)), (30, Item(ItemIds.OakKey)),
            (10, Item(ItemIds.HeroKey)), (100, Gold(3000)), (60, Item(ItemIds.StrengtheningStone, 10)), (40, Item(token, 50)),
        ];
        // The id is the position in the list, from 0 to 11, so moving a cell moves the prize on
        // the wheel. Weights are relative and add up to 665: the 500 gems with weight 5 come up in
        // about 0.75 per cent of draws. Changing one weight changes the chances of all the others.
        book.Add(prizes, cells.Select((cell, id) => new TPrize { Id = id, Weight = cell.Weight, Reward = cell.Goods }));
        // Gives ids 0 to 2 to the chests for 5, 10 and 18 draws. Their contents grow with the id:
        // 50, 100 and 150 gems, with one, two and three royal keys.
        book.Add(chests, new[] { 5, 10, 18 }.Select((draws, id) =>
            new TChest { Id = id, Draws = draws, Rewards = [Gems(50 * (id + 1)), Item(ItemIds.RoyalKey, id + 1)] }));
    }

    /// <summary>Makes the row for the next card. With every flipped card the next one costs more and has better prizes.</summary>
    private static SpringFestivalLuckySpinConfig Card(int flipped) => new()
    {
        Id = flipped,
        Cost = Item(ItemIds.SpringFestivalToken, 10 * (flipped + 1)),
        Candidates =
        [
            Prize(90 - 10 * flipped, ItemIds.HeroStone), Prize(5 + 5 * flipped, ItemIds.OakKey), Prize(1 + 3 * flipped, ItemIds.HeroKey),
        ],
    };

    /// <summary>
    /// The weight counts against the other two candidates of the same card. With no card flipped
    /// they are 90, 5 and 1, so a hero key has a chance of 1 in 96; with eight flipped they are 10,
    /// 45 and 25, which makes it 25 in 80. The count ranges from 1 to 3 on every card, so later
    /// cards are better only through the weights.
    /// </summary>
    private static SpringFestivalCardEntry Prize(int weight, int item) =>
        new() { Weight = weight, MainType = (int)ERewardMainType.Item, SubType = item, MinCount = 1, MaxCount = 3 };
}
