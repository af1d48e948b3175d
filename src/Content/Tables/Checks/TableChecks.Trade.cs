/*
 * Checks what is sold, given away and unlocked, and then the events. CheckTrade tests prices,
 * offers, the number of rewards that layouts can show, and the numbers that serve as bits of an
 * int, for which it calls CheckBitIndices. CheckEvents finds the tables of events by their base
 * class, so a new table is covered as soon as it derives from one of them. It then passes the
 * events declared in GameEvents to CheckEvent, which looks for their texts, rows, shops and
 * windows. LastBit is the limit that both halves share.
 */
using Client;
using Data;

namespace Content;

internal sealed partial class TableChecks
{
    /// <summary>The highest bit of an int. What a player has claimed or finished is often stored as the bits of one.</summary>
    private const int LastBit = 31;

    private void CheckTrade()
    {
        var global = All<GlobalConfig>().FirstOrDefault();
        // If the table is empty, global is null and the first comparison is false, so that is
        // reported too. The second half runs only when the first holds, and can therefore use
        // global without a test.
        Require<GlobalConfig>(global?.LuckySpinCost?.Number == 1 && global.ValentinesSpinCost?.Number == 1,
            "A spin must cost one ticket: windows send one draw for each");
        // A chest without a PropCost is reported as well, since null is not equal to 1.
        RequireEach<ShopConfig>("PropCost", row => row.ShopType != ShopTypes.Chests || row.PropCost?.Number == 1,
            "must be one key: windows send one draw for each");

        RequireEach<ActivityConfig>("ShopId", row => row.ShopId == 0 || book.Has<ShopConfig>(row.ShopId), "is nothing for sale");
        RequireEach<ActivityConfig>("RechargeId", row => row.RechargeId == 0 || book.Has<RechargeConfig>(row.RechargeId), "is no offer");
        ActivityType[] freeOffers = [ActivityType.DailyGold, ActivityType.DailyGem];
        Require<ActivityConfig>(Array.TrueForAll(freeOffers, id => book.Rows<ActivityConfig>()[(int)id].MaxCount >= GiftRules.OneFreeGift),
            "Daily gold and gems are offered only while two are left");
        RequireEach<NobilityConfig>("RechargeId", row => book.Has<RechargeConfig>(row.RechargeId), "is no offer");
        // Unlike the other references to offers, this one goes by ProductId and not by the key of
        // the row. The next rule makes sure that such an id leads to one offer only.
        RequireEach<PassSeasonConfig>("ProductId", row => All<RechargeConfig>().Any(offer => offer.ProductId == row.ProductId), "is sold nowhere");
        Require<RechargeConfig>(All<RechargeConfig>().DistinctBy(row => row.ProductId).Count() == All<RechargeConfig>().Count(),
            "Two offers share a ProductId");
        RequireEach<RechargeConfig>("UnlockStage", row => IsStageOrNone(row.UnlockStage), "is no stage");
        // Compares only offers with rewards whose OnceOnly and LimitPeriod are 0. Those with the
        // same ProductName count as sizes of one pack.
        foreach (var packs in All<RechargeConfig>().Where(row => row is { OnceOnly: 0, LimitPeriod: 0, Rewards.Count: > 0 }).GroupBy(row => row.ProductName))
        {
            // Divides the first reward by the price, from the cheapest pack up, and this value
            // must never fall. 60 for 1 and 300 for 5 give 60, 60 and pass; 280 for 5 gives 60,
            // 56, which differs from the sorted 56, 60 and is reported.
            var values = packs.OrderBy(pack => pack.Price).Select(pack => pack.Rewards[0].Number / pack.Price).ToList();
            Require<RechargeConfig>(values.SequenceEqual(values.Order()), $"Some of the packs '{packs.Key}' give less than smaller ones for the same money");
        }

        // Layouts have cells for this number of rewards.
        RequireEach<RechargeConfig>("Rewards", row => row.LimitPeriod == 0 || row.Rewards.Count >= 3, "needs three rewards in a gift");
        RequireEach<RechargeConfig>("DailyRewards", row => row.DailyRewards.Count is 0 or 2, "needs two rewards a day");
        // All three days have two rewards or none has any: (2, 2, 0) is reported.
        RequireEach<RechargeConfig>("Day1Rewards", row => (row.Day1Rewards.Count, row.Day2Rewards.Count, row.Day3Rewards.Count) is (0, 0, 0) or (2, 2, 2),
            "needs two rewards for each of three days");
        RequireEach<ChapterInvestConfig>("PaidRewards", row => row.FreeRewards.Count == 1 && row.PaidRewards.Count == 2,
            "needs one free and two paid rewards");
        // IsInOrder accepts an empty table, so the number of rows is tested separately. The ids
        // must also stand in ascending order in the table.
        Require<DailyPurchaseGiftSignConfig>(All<DailyPurchaseGiftSignConfig>().Count() >= 4
            && IsInOrder(All<DailyPurchaseGiftSignConfig>().Select(row => row.Id), 1),
            "There must be at least four chests, numbered without a gap");

        // C# takes the shift of an int modulo 32, so 1 << 33 is the same bit as 1 << 1, and reward
        // 33 could not be told from reward 1. A table whose numbers are stored as such bits needs
        // a line here.
        CheckBitIndices<DailyPurchaseGiftSignConfig>("Day", row => row.Day);
        CheckBitIndices<LevelInvestConfig>("Id", row => row.Id);
        CheckBitIndices<ChapterInvestConfig>("Id", row => row.Id);
        CheckBitIndices<NobilityConfig>("Level", row => row.Level);
        CheckBitIndices<NobilitySignConfig>("Day", row => row.Day);
        CheckBitIndices<FunctionOpenConfig>("GuideIndex", row => row.GuideIndex);

        // Rows of other kinds may have ids that differ from their level.
        RequireEach<PassConfig>("Id", row => row.Kind != PassConfig.Free || row.Id == row.RequiredLevel,
            "of a free reward must be its level, whose experience is read here");
        RequireEach<FunctionOpenConfig>("UnlockStage", row => IsStageOrNone(row.UnlockStage), "is no stage");
        // An index of 0 means no place in the guide and is left out. The rest is sorted first, so
        // the order of rows is free, but a gap or a duplicate such as 1, 2, 2 is reported.
        Require<FunctionOpenConfig>(IsInOrder(All<FunctionOpenConfig>().Select(row => row.GuideIndex).Where(index => index > 0).Order(), 1),
            "Places in the strategy guide are not 1, 2, 3 ...");
        Require<FunctionOpenConfig>(book.Has<FunctionOpenConfig>(FeatureIds.ReviewPrompt),
            "The review must stay locked, else it takes the place of the first offer");
        // The steps are not sorted here, so the rows of a guide must stand in the order of their
        // steps.
        foreach (var guide in Groups<GuideConfig>(row => row.GuideId))
            Require<GuideConfig>(IsInOrder(guide.Select(row => row.Step), 1), $"The steps of guide {guide.Key} are not 1, 2, 3 ...");
        // Guides up to 31 may name any window, while from 32 on only InBattle is accepted.
        RequireEach<GuideConfig>("WindowName", row => row.GuideId <= LastBit || row.WindowName == Guides.InBattle,
            "must be InBattle for the hints of battles: otherwise they would also start outside");
    }

    /// <summary>Checks numbers of rewards that are also the bits by which they are marked as claimed.</summary>
    private void CheckBitIndices<T>(string column, Func<T, int> bit) =>
        RequireEach<T>(column, row => bit(row) <= LastBit, $"is above {LastBit}: it would count as claimed with an earlier one");

    /// <summary>Checks the tables of events. Here, too, the ids of rewards are the bits by which they are marked as claimed.</summary>
    private void CheckEvents()
    {
        foreach (var (table, rows) in book.AllRows)
        {
            // Draw chests are numbered from 0, the other rewards from 1. The condition below uses
            // first == 0 to recognise draw chests without asking for the class again.
            var first = table.IsSubclassOf(typeof(DrawChestConfig)) ? 0 : 1;
            if (first == 0 || table.IsSubclassOf(typeof(SignConfig)) || table.IsSubclassOf(typeof(TaskChestConfig)))
                if (rows.Any(row => row.Key < first || row.Key > LastBit)) fault(table.Name, $"Ids must lie between {first} and {LastBit}");
            // The pattern tests type, weight and reward of a row together, and a table with a
            // mistake is reported once, whatever the number of wrong rows.
            if (table.IsSubclassOf(typeof(PrizeConfig))
                && (rows.Count() != 12 || !rows.All(row => row.Value is PrizeConfig { Weight: > 0, Reward: not null })))
                fault(table.Name, "There must be twelve prizes, each with a weight and a reward");
            // Tasks are recognised by the class of the row, in whichever table they stand. A
            // Condition passes only if its number is a named value of TaskConditionType.
            foreach (var (key, row) in rows)
                if (row is EventTaskConfig task && (task.Target <= 0 || !Enum.IsDefined((TaskConditionType)task.Condition)))
                    Fault(table, key, "Target", "is not above 0, or the condition is unknown");
        }
        RequireEach<SummerJubileeTaskConfig>("Condition",
            row => (TaskConditionType)row.Condition is TaskConditionType.TCT_Total_KillerMonster or TaskConditionType.TCT_Total_StageLayer,
            "has no text in its window");
        Require<SpringFestivalLuckySpinConfig>(IsInOrder(All<SpringFestivalLuckySpinConfig>().Select(row => row.Id), 0), "Cards are not 0, 1, 2 ...");
        // Reads the public fields of GameEvents and keeps those that hold an event. Going through
        // GameEvents.All instead would miss an event that was declared but not listed there, which
        // is just what CheckEvent has to report.
        foreach (var gameEvent in typeof(GameEvents).GetFields().Select(field => field.GetValue(null)).OfType<GameEvent>()) CheckEvent(gameEvent);
    }

    /// <summary>Checks that everything exists that an event refers to.</summary>
    private void CheckEvent(GameEvent gameEvent)
    {
        foreach (var text in (string[])[gameEvent.Title, gameEvent.Subtitle, gameEvent.ShortTitle]) Need(book.Texts.Has(text), $"text '{text}'");
        Need(book.Has<ActivityConfig>((int)gameEvent.Id), "row in ActivityConfig, which says when it is open");
        Need(gameEvent.ShopType == 0 || All<ShopConfig>().Any(row => row.ShopType == gameEvent.ShopType), "goods in its shop");
        Need(GameEvents.All.Contains(gameEvent), "place among GameEvents.Seasons or Festivals");
        foreach (var stage in gameEvent.Games)
        {
            Need(EventGame.Of(stage)?.Event == gameEvent, $"row in EventGame.All for stage {stage}");
            Need(book.Has<LevelStageConfig>(stage), $"row in LevelStageConfig for stage {stage}");
            // A stage outside the battle modes shows a start text of its own; the others need the
            // rules of the event.
            var rules = BattleMode.Of(stage) is null ? $"stage.{stage}.start" : $"event.rules.{stage}";
            Need(book.Texts.Has(rules), $"text '{rules}'");
        }
        // An event with two games has the windows of both pages checked, then its own, then its
        // Backdrop. An event without games needs no Backdrop.
        var pages = EventGame.All.Where(game => game.Event == gameEvent).Select(game => game.Page.WindowOf(gameEvent));
        foreach (var window in pages.Append(gameEvent.Window).Concat(gameEvent.Games is [] ? [] : [gameEvent.Backdrop]))
            Need(NamedWindow.Exists(window), $"window {window}");

        // Reports under the id of the event instead of a table. The argument missing completes the
        // sentence "has no ...", so it must be a noun phrase.
        void Need(bool exists, string missing)
        {
            if (!exists) fault($"{gameEvent.Id}", $"has no {missing}");
        }
    }
}
