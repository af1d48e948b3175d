using Data;
using static Content.Goods;

namespace Content;

/// <summary>The goods that players buy with gold, gems, keys and tokens, and the rising prices of extra attempts.</summary>
internal static class Shops
{
    public static void AddTo(TableBook book)
    {
        book.Texts.Fill("shop.rules", Limits.Keys);
        var shop = ShopConfigTable.Instance;
        book.Add(shop,
            Chest(ShopIds.OakChest, Gold(5000), ItemIds.OakKey), Chest(ShopIds.RoyalChest, Gold(10000), ItemIds.RoyalKey),
            GemChest(ShopIds.DragonChest, gems: 100, ItemIds.DragonKey), GemChest(ShopIds.HeroChest, gems: 200, ItemIds.HeroKey),
            GemChest(ShopIds.PetChest, gems: 200, ItemIds.PetKey), GemChest(ShopIds.RuneChest, gems: 150, ItemIds.RuneKey),

            Sold(ShopIds.FreeGold, ShopTypes.Money, price: null, Gold(2000)), Sold(ShopIds.FreeGems, ShopTypes.Money, price: null, Gems(20)),
            Sold(110, ShopTypes.Money, Gems(50), Gold(5000)), Sold(120, ShopTypes.Money, Gems(100), Gold(12000)),
            Sold(130, ShopTypes.Money, Gems(300), Gold(40000)),
            Sold(ShopIds.EnergyForGems, ShopTypes.Energy, Gems(50), Energy(50), count: 5),
            Sold(ShopIds.EnergyForVideo, ShopTypes.Energy, price: null, Energy(50), count: 2));

        // These skins, portraits and frames are sold only once. The shop counts them as sold while they are in the bag.
        AddMode(ShopTypes.Team, ItemIds.TeamToken, price: 500, HeroIds.SkinOf(HeroIds.Ember));
        AddMode(ShopTypes.PeakArena, ItemIds.ArenaToken, price: 500, HeroIds.SkinOf(HeroIds.Coil));
        AddMode(ShopTypes.Tower, ItemIds.TowerToken, price: 250, ItemIds.Portraits, ItemIds.Frames);

        AddEvent(GameEvents.SummerJubilee, HeroIds.Rime);
        AddTokens(ShopTypes.Vault, ItemIds.VaultToken, ItemIds.DragonKey, HeroIds.Coil);
        AddTokens(GameEvents.MoonFestival.ShopType, ItemIds.MoonToken, ItemIds.RoyalKey, HeroIds.Briar);
        AddEvent(GameEvents.Halloween, HeroIds.Thistle);
        AddEvent(GameEvents.Christmas, HeroIds.Floe);
        AddEvent(GameEvents.NewYear, HeroIds.Arc);
        AddEvent(GameEvents.SpringDay, HeroIds.Zephyr);
        AddEvent(GameEvents.Anniversary, HeroIds.Pepper);
        AddEvent(GameEvents.SpringFestival, HeroIds.Gale);

        book.Add(TimeCostConfigTable.Instance, Enumerable.Range(0, 31).Select(Attempt));
        book.Add(TownNpcConfigTable.Instance,
            Offer(1, Gold(2000), Item(ItemIds.Iron, 20)),
            Offer(2, Gold(2000), Item(ItemIds.Fabric, 20)),
            Offer(3, Gold(2000), Item(ItemIds.Leather, 20)),
            Offer(4, Gems(20), Item(ItemIds.HeroStone, 20), "-20%"), Offer(5, Gems(30), Item(ItemIds.BreakthroughStone, 5)),
            Offer(6, Gems(40), Item(ItemIds.PetFood, 30), "-30%"),
            Offer(7, Gold(8000), Item(ItemIds.Gear(EItemEquipSub.Hat, EItemQuality.BLUE))),
            Offer(8, Gems(80), Item(ItemIds.Gear(EItemEquipSub.MainWeapon, EItemQuality.PURPLE))),

            // The tokens of the endless mode and of the world boss have no shop of their own.
            Offer(9, Item(ItemIds.EndlessToken, 30), Item(ItemIds.Fragment(PetIds.Chick), 5)),
            Offer(10, Item(ItemIds.EndlessToken, 30), Item(ItemIds.Fragment(PetIds.Grumble), 5)),
            Offer(11, Item(ItemIds.EndlessToken, 60), Item(ItemIds.PetKey)), Offer(12, Item(ItemIds.BossToken, 20), Item(ItemIds.HeroKey)),

            // Paid with shards of higher quality, which players merge from many others.
            Offer(14, Item(ItemIds.Shard(EItemQuality.BLUE)), Item(ItemIds.PhoenixFeather)),
            Offer(15, Item(ItemIds.Shard(EItemQuality.PURPLE)), Item(ItemIds.RuneKey)),
            Offer(16, Item(ItemIds.Shard(EItemQuality.ORANGE)), Item(ItemIds.PetEgg)),
            Offer(17, Item(ItemIds.Shard(EItemQuality.RED)), Item(ItemIds.HeroKey, 5)),
            Offer(18, Item(ItemIds.Shard(EItemQuality.PHANTOM)), Item(ItemIds.Gear(EItemEquipSub.MainWeapon, EItemQuality.PHANTOM))),

            // For players with little time, who have energy to spare.
            Offer(13, Energy(60), Item(ItemIds.SupplyChest)));

        void AddMode(int type, int token, int price, params int[] treasures)
        {
            int[] goods = [ItemIds.HeroStone, ItemIds.StarStone, ItemIds.BreakthroughStone, ItemIds.RefiningDust, ItemIds.LeafOfLife];
            book.Add(shop, goods.Select((item, i) => Traded(type * 1000 + 100 + 10 * i, type, token, 20 + 10 * i, Item(item, 5), count: 5)));
            book.Add(shop, treasures.Select((treasure, i) => Traded(type * 1000 + 1000 + 10 * i, type, token, price, Item(treasure), count: 1)));
        }

        void AddEvent(GameEvent gameEvent, int hero) => AddTokens(gameEvent.ShopType, gameEvent.Token, Events.TicketOf(gameEvent), hero);

        void AddTokens(int type, int token, int ticket, int hero)
        {
            var first = type * 1000 + 100;
            book.Add(shop,
                Traded(first, type, token, price: 50, Item(ticket, 1), count: 5, sort: 3),
                Traded(first + 10, type, token, price: 100, Item(ItemIds.Fragment(hero), 5), count: 3, sort: 2),
                Traded(first + 20, type, token, price: 200, Gems(100), count: 1, sort: 1),
                Traded(first + 30, type, token, price: 20, Item(ItemIds.HeroStone, 5), count: 10, sort: 4),
                Traded(first + 40, type, token, price: 30, Item(ItemIds.PetFood, 5), count: 10, sort: 5),
                Traded(first + 50, type, token, price: 300, Item(ItemIds.HeroKey), count: 2, sort: 0));
        }
    }

    /// <summary>A chest for gems. Ten at once cost as much as nine.</summary>
    private static ShopConfig GemChest(int id, int gems, int key) => Chest(id, Gems(gems), key, Gems(9 * gems));

    /// <summary>A chest. Without a price for ten it is only sold one by one. A key always opens one.</summary>
    private static ShopConfig Chest(int id, GoodsEntry price, int key, GoodsEntry? tenPrice = null) =>
        new() { Id = id, Name = $"shop.{id}", ShopType = ShopTypes.Chests, Price = price, TenPrice = tenPrice, PropCost = Item(key), Goods = Pack(id) };

    private static ShopConfig Sold(int id, int type, GoodsEntry? price, GoodsEntry goods, int count = 0) =>
        new() { Id = id, Name = NameOf(goods), ShopType = type, Price = price, Goods = goods, Count = count };

    private static ShopConfig Traded(int id, int type, int token, int price, GoodsEntry goods, int count, int sort = 0) => new()
    {
        Id = id,
        Name = NameOf(goods),
        ShopType = type,
        PropCost = Item(token, price),
        Goods = goods,
        Count = count,
        SortValue = sort,
    };

    /// <summary>Returns the name of the goods. Each kind of money has an item, too, for its name and icon.</summary>
    private static string NameOf(GoodsEntry goods) =>
        goods.MainType == (int)ERewardMainType.Money && goods.SubType == (int)EMoneySubType.Energe ? $"item.{ItemIds.Energy}" : $"item.{goods.SubType}";

    /// <summary>
    /// Makes the prices for doing something once more, after this number of times. The first extra attempt of a day costs a video, the next three cost gems.
    /// Feeding a companion and replacing the affixes of equipment only get more expensive.
    /// </summary>
    private static TimeCostConfig Attempt(int times)
    {
        var attempt = times is >= 1 and <= 3 ? Gems(20 * times) : null;
        return new TimeCostConfig
        {
            Times = times,
            EndlessModeCost = attempt,
            GoldModeCost = attempt,
            TeamModeCost = attempt,
            PeakArenaCost = attempt,
            FoxFeedCost = Item(ItemIds.CompanionTreat, times + 1),
            CatFeedCost = Item(ItemIds.CompanionTreat, times + 1),
            RefineCost = [Item(ItemIds.RefiningDust, times + 1), Gold(500)],
        };
    }

    private static TownNpcConfig Offer(int id, GoodsEntry price, GoodsEntry goods, string badge = "") =>
        new() { Id = id, Weight = 100, Price = price, Goods = goods, Discount = badge };
}
