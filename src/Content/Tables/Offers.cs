/*
 * Fills the recharge table with purchases, gifts and event packs. AddTo goes through the groups of
 * offers one by one, and calls AddEvent for Valentine's Day and each season. Most rows are made by
 * short helpers such as Once or Gift, which set an option or two and leave the rest to Row; the
 * cards and the mystic packs build theirs directly, because their rewards go into other fields.
 * Many lists of ids are matched with prices and sizes by position, so their order counts.
 */
using Data;
using static Content.Goods;

namespace Content;

/// <summary>What is sold for money or given for a video.</summary>
internal static class Offers
{
    public static void AddTo(TableBook book)
    {
        var offers = RechargeConfigTable.Instance;

        // The rewards of the first purchase are in Globals.
        book.Add(offers, Offer(OfferIds.FirstPay, "recharge.first", price: 0.99));
        // The tuples hold the id, the end of the name's key, the price, the gems in FirstRewards
        // and those in DailyRewards.
        foreach (var (id, name, price, gems, dailyGems) in new[]
        {
            (OfferIds.MonthCard, "month", 4.99, 300, 60), (OfferIds.VipCard, "vip", 4.99, 300, 60),
            (OfferIds.HighMonthCard, "high", 14.99, 900, 100), (OfferIds.PermanentMonthCard, "permanent", 49.99, 3000, 120),
        })
        {
            // Row has no parameters for first and daily rewards, so the cards are written out.
            // That includes the mail texts: a change of them in Row has to be repeated here and in
            // MysticPack. Of the four cards, only the high one has OnceOnly set to 0.
            book.Add(offers, new RechargeConfig
            {
                Id = id,
                ProductId = OfferIds.ProductOf(id),
                ProductName = $"recharge.card.{name}",
                Price = price,
                OnceOnly = id == OfferIds.HighMonthCard ? 0 : 1,
                FirstRewards = [Gems(gems)],
                DailyRewards = [Gems(dailyGems), Energy(20)],
                MailTitle = "mail.order",
                MailText = "mail.order.d",
            });
        }
        // The invest offers pass no rewards, so their Rewards are an empty list. Larger gem packs
        // are slightly better value: about 61, 64 and 65 gems for each unit of money.
        book.Add(offers,
            Once(OfferIds.LevelInvestII, "recharge.invest.2", price: 9.99), Once(OfferIds.LevelInvestIII, "recharge.invest.3", price: 19.99),
            Once(OfferIds.ChapterInvest, "recharge.invest.chapter", price: 9.99),
            GemPack(OfferIds.GemPacks[0], gems: 60, price: 0.99), GemPack(OfferIds.GemPacks[1], gems: 320, price: 4.99),
            GemPack(OfferIds.GemPacks[2], gems: 980, price: 14.99));

        // The order matters: each hero belongs to the id at the same place in OfferIds.Legends.
        // Zip stops at the end of the shorter list, so a new hero needs a new id as well to get a
        // pack.
        int[] heroes = [HeroIds.Zephyr, HeroIds.Blaze, HeroIds.Rime, HeroIds.Coil, HeroIds.Cinder, HeroIds.Basil, HeroIds.Kite];
        book.Add(offers, OfferIds.Legends.Zip(heroes, (id, hero) => (Id: id, Hero: hero)).Select(legend => Once(
            legend.Id, book.Texts.Make($"recharge.{legend.Id}", "pack", $"item.{legend.Hero}"), price: 9.99,
            Item(ItemIds.Fragment(legend.Hero), 50), Gems(300), Item(ItemIds.HeroKey, 5))));
        // The position sets both quality and price: the first pack is green for 1.99, a third one
        // would be two qualities higher for 5.99.
        book.Add(offers, OfferIds.Equipment.Select((id, i) => GearPack(book, id, EItemQuality.GREEN + i, 1.99 + 2 * i)));
        // Twice the size for about twice the price: 800 gems over three days in the first pack,
        // 1600 in the second.
        book.Add(offers, MysticPack(OfferIds.MysticPackI, price: 4.99, size: 1), MysticPack(OfferIds.MysticPackII, price: 9.99, size: 2));
        // The stage becomes the UnlockStage of the box. Size 3, for example, gives 600 gems, 9
        // royal keys and 150 hero stones.
        book.Add(offers,
            Box(OfferIds.ChapterBoxes[0], StageIds.OnMap(1, 5), price: 1.99, size: 1),
            Box(OfferIds.ChapterBoxes[1], StageIds.OnMap(1, 9), price: 4.99, size: 3),
            Box(OfferIds.DifficultBoxes[0], StageIds.OnDifficultMap(1, 3), price: 9.99, size: 6),
            Offer(OfferIds.LuckySpin, "recharge.wheel", price: 1.99, Gems(100), Item(ItemIds.OakKey, 3)));
        book.Add(offers, OfferIds.Passes.Select(id => Once(id, "recharge.pass", price: 9.99, Gems(300))));
        // The level counts from 0, hence the + 1 in the rewards. Level 0 costs 4.99 and gives 300
        // gems and 3 dragon keys; level 1 costs 9.99 and gives 600 gems and 6 keys.
        book.Add(offers, OfferIds.Nobility.Select((id, level) =>
            Once(id, "recharge.nobility", 4.99 + 5 * level, Gems(300 * (level + 1)), Item(ItemIds.DragonKey, 3 * (level + 1)))));
        // Price and contents rise together: 0.99 for 100 gems and one royal key, then 1.99 for 200
        // gems and two.
        book.Add(offers, OfferIds.MysticBoxes.Select((id, i) =>
            Once(id, "recharge.mystic-box", 0.99 + i, Gems(100 * (i + 1)), Item(ItemIds.RoyalKey, i + 1))));

        // For each of the three periods there is a free gift, one for a video and one for money.
        foreach (var (i, period) in new[] { RechargeConfig.Daily, RechargeConfig.Weekly, RechargeConfig.Monthly }.Index())
        {
            // Larger purchases give more for the same money.
            var size = i + 1;
            // Makes 1, 4 and 7, while the price goes from 0.99 over 2.99 to 4.99. The gems, 100,
            // 400 and 700, thus come to about 101, 134 and 140 for each unit of money.
            var paidSize = 1 + 3 * i;
            // Found by position, so OfferIds.Gifts has to keep the order daily, weekly, monthly.
            var gifts = OfferIds.Gifts[i];
            book.Add(offers,
                Gift(gifts.Free, period, "recharge.gift.free", price: 0, Gold(1000 * size), Gems(10 * size), Item(ItemIds.Iron, 10 * size)),
                Gift(gifts.ForVideo, period, "recharge.gift.video", price: 0, Gold(2000 * size), Gems(20 * size), Item(ItemIds.HeroStone, 5 * size)),
                Gift(gifts.ForMoney, period, "recharge.gift", price: 0.99 + 2 * i, Gems(100 * paidSize), Item(ItemIds.OakKey, 2 * paidSize),
                    Item(ItemIds.HeroStone, 20 * paidSize)));
        }
        foreach (var gameEvent in GameEvents.Seasons.Prepend(GameEvents.ValentinesDay)) AddEvent(book, gameEvent);
    }

    /// <summary>Adds the offers of an event: a featured pack, three gift packs and its skins.</summary>
    private static void AddEvent(TableBook book, GameEvent season)
    {
        // The packs take consecutive ids from FirstOffer on, PackCount of them, so each event must
        // keep that many free. They all share the one name made below.
        var first = season.FirstOffer;
        var name = book.Texts.Make($"recharge.{first}", "pack", $"event.{season.Name}");
        for (var i = 0; i < GameEvent.PackCount; i++)
        {
            // Prices run 0.99, 2.99, 4.99, 6.99 and sizes 1, 2, 4, 6. At 100 gems per size, the
            // featured pack gives about 101 gems for each unit of money, the others 67, 80 and 86.
            var price = 0.99 + 2 * i;
            // The featured pack is a bargain. Of the others, the more expensive ones give more for the same money.
            var size = Math.Max(1, 2 * i);
            // On Valentine's Day the pack at i = 1 ignores price and size and has fixed contents.
            RechargeConfig pack;
            if (season == GameEvents.ValentinesDay)
            {
                // Its packs return every day, and the first gift pack is free. A love letter pays for a draw, so there are fewer of them than of other tokens.
                pack = i == 1
                    ? Gift(first + i, RechargeConfig.Daily, name, price: 0, Gems(20), Item(season.Token, 2), Gold(1000))
                    : Gift(first + i, RechargeConfig.Daily, name, price, Gems(100 * size), Item(season.Token, 5 * size), Item(ItemIds.OakKey, size));
            }
            else
            {
                // The last pack, with size 6, holds 600 gems, 300 tokens and 6 tickets. In this
                // branch only the featured pack is limited to one purchase.
                List<GoodsEntry> rewards = [Gems(100 * size), Item(season.Token, 50 * size), Item(Events.TicketOf(season), size)];
                pack = i == 0 ? Once(first, name, price, rewards) : Offer(first + i, name, price, rewards);
            }
            book.Add(RechargeConfigTable.Instance, pack);
        }
        // An event that is not listed gets an empty array, and the Select below then adds nothing.
        int[] skins = season.Id switch
        {
            ActivityType.Halloween => [HeroIds.SkinOf(HeroIds.Volt), HeroIds.SkinOf(HeroIds.Zephyr)],
            ActivityType.Christmas => [HeroIds.SkinOf(HeroIds.Frost), HeroIds.SkinOf(HeroIds.Blaze)],
            ActivityType.SpringFestival => [HeroIds.SkinOf(HeroIds.Gale)],
            _ => [],
        };
        // Ids are counted from FirstOutfitOffer, so changing the order of the skins changes which
        // id sells which.
        book.Add(RechargeConfigTable.Instance, skins.Select((skin, i) => Once(season.FirstOutfitOffer + i, $"item.{skin}", price: 9.99, Item(skin))));
    }

    private static RechargeConfig GearPack(TableBook book, int id, EItemQuality quality, double price) =>
        Once(id, book.Texts.Make($"recharge.{id}", "gear-pack", $"grade.{(int)quality}"), price,
            Item(ItemIds.Gear(EItemEquipSub.Hat, quality)), Item(ItemIds.Gear(EItemEquipSub.Gloves, quality)),
            Item(ItemIds.Gear(EItemEquipSub.Shoes, quality)), Item(ItemIds.Gear(EItemEquipSub.MainWeapon, quality)));

    /// <summary>A pack that gives rewards on three days.</summary>
    private static RechargeConfig MysticPack(int id, double price, int size) => new()
    {
        Id = id,
        ProductId = OfferIds.ProductOf(id),
        ProductName = $"recharge.mystic.{size}",
        Price = price,
        OnceOnly = 1,
        Day1Rewards = [Gems(200 * size), Item(ItemIds.RoyalKey, 2 * size)],
        Day2Rewards = [Gems(200 * size), Item(ItemIds.HeroKey, size)],
        Day3Rewards = [Gems(400 * size), Item(ItemIds.PetKey, size)],
        MailTitle = "mail.order",
        MailText = "mail.order.d",
    };

    /// <summary>
    /// Sets neither OnceOnly nor a period. Rewards may be left out, as for the first purchase, and
    /// are then an empty list.
    /// </summary>
    private static RechargeConfig Offer(int id, string name, double price, params List<GoodsEntry> rewards) => Row(id, name, price, rewards);

    private static RechargeConfig Once(int id, string name, double price, params List<GoodsEntry> rewards) => Row(id, name, price, rewards, once: 1);

    /// <summary>
    /// Borrows the name of the gem item, and is the only helper that sets DoubleFirst.
    /// </summary>
    private static RechargeConfig GemPack(int id, int gems, double price) => Row(id, $"item.{ItemIds.Gem}", price, [Gems(gems)], doubleFirst: 1);

    private static RechargeConfig Box(int id, int stage, double price, int size) =>
        Row(id, "recharge.chapter-box", price, [Gems(200 * size), Item(ItemIds.RoyalKey, 3 * size), Item(ItemIds.HeroStone, 50 * size)], once: 1, stage: stage);

    /// <summary>
    /// A price of 0 serves both free gifts and those for a video, so the price does not tell them
    /// apart.
    /// </summary>
    private static RechargeConfig Gift(int id, int period, string name, double price, params List<GoodsEntry> rewards) =>
        Row(id, name, price, rewards, period: period);

    /// <summary>
    /// An optional parameter left at 0 means that the option is not used. Rows that differ only in
    /// such options should get them through a helper, so that ProductId and the mail texts are
    /// filled in the same way.
    /// </summary>
    private static RechargeConfig Row(
        int id, string name, double price, List<GoodsEntry> rewards, int once = 0, int doubleFirst = 0, int period = 0, int stage = 0) => new()
        {
            Id = id,
            ProductId = OfferIds.ProductOf(id),
            ProductName = name,
            LimitPeriod = period,
            Price = price,
            DoubleFirst = doubleFirst,
            OnceOnly = once,
            Rewards = rewards,
            MailTitle = "mail.order",
            MailText = "mail.order.d",
            UnlockStage = stage,
        };
}
