/*
 * Fills the item table with the rows for money, pickups, materials, tokens, shards and fragments.
 * AddTo is the way in: it calls small factory methods, each of which presets the fields that one
 * kind of item needs, and hands their rows to the book. Texts that several items share, or that
 * are put together from parts, are made through book.Texts; the others are plain keys built from
 * the item's id. Fragments copy their quality from the row of their hero or pet, so those rows
 * must be in the book before the fragments are made.
 */
using Data;
using static Content.Goods;

namespace Content;

/// <summary>The items that are neither equipment, heroes nor pets: money, pickups on the battlefield, materials, keys and tokens.</summary>
internal static class Materials
{
    /// <summary>
    /// Used in place of an access type when no button in the item's window leads to where the player gets it. Its description says where that is.
    /// </summary>
    private const int NoAccess = 0;

    /// <summary>
    /// All of these share the description "key.d". A key added here gets no access button unless
    /// the condition in AddTo names it too.
    /// </summary>
    private static readonly int[] Keys = [ItemIds.OakKey, ItemIds.RoyalKey, ItemIds.DragonKey, ItemIds.HeroKey, ItemIds.PetKey, ItemIds.RuneKey];

    /// <summary>
    /// Adding an id here is enough to give it a row: AddTo makes one for each, with the shared
    /// description "event-token.d" and no access button.
    /// </summary>
    private static readonly int[] EventTokens =
    [
        ItemIds.MoonToken, ItemIds.SummerToken, ItemIds.HalloweenToken, ItemIds.ChristmasToken,
        ItemIds.NewYearToken, ItemIds.SpringDayToken, ItemIds.AnniversaryToken, ItemIds.SpringFestivalToken,
    ];

    public static void AddTo(TableBook book)
    {
        // A single access type and a list of them lead to different overloads of Material. Goods
        // after the access types, such as Gold(50), are what the item yields when it is
        // decomposed; without them that list is empty, not null.
        book.Add(ItemConfigTable.Instance,
            Money(ItemIds.Gold, "snd/coins", AccessTypes.GoldShop, AccessTypes.Stages, AccessTypes.Modes),
            Money(ItemIds.Gem, "snd/gems", AccessTypes.GemShop),
            Money(ItemIds.Experience, "snd/experience", AccessTypes.Stages),
            Money(ItemIds.Energy, "snd/pick-up", AccessTypes.Energy),
            Pickup(ItemIds.Bomb), Pickup(ItemIds.Magnet), Pickup(ItemIds.HealingHeart), Pickup(ItemIds.FlaskOfFury),

            Material(ItemIds.Iron, EItemQuality.GREEN, AccessTypes.Mine),
            Material(ItemIds.Fabric, EItemQuality.GREEN, AccessTypes.Mill),
            Material(ItemIds.Leather, EItemQuality.GREEN, AccessTypes.Tannery),
            Material(ItemIds.HeroStone, EItemQuality.BLUE, AccessTypes.Stages),
            Material(ItemIds.StarStone, EItemQuality.PURPLE, UsualAccessTypes),
            Material(ItemIds.StrengtheningStone, EItemQuality.GREEN, [AccessTypes.Stages, AccessTypes.Bag], Gold(50)),
            Material(ItemIds.BreakthroughStone, EItemQuality.PURPLE, UsualAccessTypes, Gold(50)),
            Material(ItemIds.RefiningDust, EItemQuality.ORANGE, UsualAccessTypes),
            Material(ItemIds.PetFood, EItemQuality.BLUE, UsualAccessTypes),
            Material(ItemIds.LeafOfLife, EItemQuality.PURPLE, AccessTypes.Stages),
            Material(ItemIds.TempleShard, EItemQuality.PURPLE, UsualAccessTypes),
            Material(ItemIds.CompanionTreat, EItemQuality.BLUE, NoAccess),

            Named(book, ItemIds.EndlessToken, "market-token.d", AccessTypes.Modes),
            Named(book, ItemIds.BossToken, "market-token.d", AccessTypes.BossModes),
            Token(book, ItemIds.TowerToken, AccessTypes.Modes),
            Token(book, ItemIds.TeamToken, AccessTypes.TeamModes),
            Token(book, ItemIds.ArenaToken, AccessTypes.Modes),
            Material(ItemIds.EventTicket, EItemQuality.PURPLE, NoAccess),
            Material(ItemIds.LoveLetter, EItemQuality.PURPLE, NoAccess),
            Named(book, ItemIds.VaultToken, "vault-token.d", NoAccess),
            Material(ItemIds.PhoenixFeather, EItemQuality.PURPLE, NoAccess),
            Crystal(),
            SupplyChest(),
            new ItemConfig
            {
                Id = ItemIds.PetEgg,
                Name = $"item.{ItemIds.PetEgg}",
                Desc = $"item.{ItemIds.PetEgg}.d",
                Icon = $"icon/item/{ItemIds.PetEgg}",
                MainType = (int)EItemMain.FREE,
                Quality = (int)EItemQuality.ORANGE,
            });
        // Only the oak and the royal key point to the stages. The other four pass NoAccess, which
        // ends up as an empty list.
        book.Add(ItemConfigTable.Instance,
            Keys.Select(key => Named(book, key, "key.d", key is ItemIds.OakKey or ItemIds.RoyalKey ? AccessTypes.Stages : NoAccess)));
        book.Add(ItemConfigTable.Instance, EventTokens.Select(token => Named(book, token, "event-token.d", NoAccess)));
        // Takes four ids in a row, from Portraits to Portraits + 3, so these must stay reserved
        // for portraits. They are the only rows here that override the default kind of Named:
        // avatar frames instead of materials.
        book.Add(ItemConfigTable.Instance,
            Enumerable.Range(ItemIds.Portraits, 4).Select(id => Named(book, id, "portrait.d", NoAccess, EItemMain.AVATAR_FRAME)));
        // Shard refers to the next quality by id, so a gap in Equipment.Qualities could leave a
        // merge that leads to an item without a row.
        book.Add(ItemConfigTable.Instance, Equipment.Qualities.Select(quality => Shard(book, quality)));
        // Heroes.All holds plain ids, which serve as owners of the fragments, while Pets.All below
        // holds objects with an Id. Fragments of heroes decompose into hero stones, those of pets
        // into pet food.
        book.Add(ItemConfigTable.Instance, Heroes.All.Select(hero => Fragment(book, hero, ItemIds.HeroStone, AccessTypes.HeroShop, AccessTypes.DifficultyMap)));
        book.Add(ItemConfigTable.Instance, Pets.All.Select(pet => Fragment(book, pet.Id, ItemIds.PetFood, AccessTypes.PetShop)));
        // The egg's item row above has the kind FREE and no contents. What it gives stands in this
        // second row, which is tied to it by the same id: three pets to choose from, with a count
        // of one.
        book.Add(FreeItemConfigTable.Instance, new FreeItemConfig { Id = ItemIds.PetEgg, ItemIds = [PetIds.Chick, PetIds.Grumble, PetIds.Frog], Count = 1 });
    }

    /// <summary>
    /// Passes an empty buff list, which is what sets money apart from Pickup. As with all items
    /// made by Dropping, MainType and Quality are not set and keep the defaults of ItemConfig.
    /// </summary>
    private static ItemConfig Money(int id, string sound, params List<int> accessTypes) => Dropping(id, sound, accessTypes, pickupBuff: []);

    /// <summary>An item that gives a buff to the hero who picks it up. The buff has the same id.</summary>
    private static ItemConfig Pickup(int id) => Dropping(id, "snd/pick-up", accessTypes: [], pickupBuff: [id, 1]);

    /// <summary>Something that monsters drop in a small arc, and that heroes pick up.</summary>
    private static ItemConfig Dropping(int id, string sound, List<int> accessTypes, List<int> pickupBuff) => new()
    {
        Id = id,
        Name = $"item.{id}",
        Desc = $"item.{id}.d",
        Icon = $"icon/item/{id}",
        AccessTypes = accessTypes,
        PickupBuff = pickupBuff,
        DropScatter = 1,
        DropSpeedMin = 1,
        DropSpeedMax = 3,
        DropUpSpeedMin = 4,
        DropUpSpeedMax = 6,
        PickupSound = sound,
    };

    /// <summary>
    /// Wraps the one access type in a list, so that NoAccess becomes an empty list before the other
    /// overload stores it. A NoAccess passed inside a list would not be filtered out.
    /// </summary>
    private static ItemConfig Material(int id, EItemQuality quality, int accessType, params List<GoodsEntry> returns) =>
        Material(id, quality, AccessTypesOf(accessType), returns);

    /// <summary>
    /// Stores the lists as they are passed. UsualAccessTypes builds a new list at each access, so
    /// the rows that use it do not share one.
    /// </summary>
    private static ItemConfig Material(int id, EItemQuality quality, List<int> accessTypes, params List<GoodsEntry> returns) => new()
    {
        Id = id,
        Name = $"item.{id}",
        Desc = $"item.{id}.d",
        Icon = $"icon/item/{id}",
        MainType = (int)EItemMain.MATERIAL,
        Quality = (int)quality,
        AccessTypes = accessTypes,
        DecomposeReturns = returns,
    };

    /// <summary>
    /// For tokens that can do with the common description "token.d"; those that need another one
    /// call Named directly.
    /// </summary>
    private static ItemConfig Token(TableBook book, int id, int accessType) => Named(book, id, "token.d", accessType);

    /// <summary>An item with a name of its own, and a description that it shares with others.</summary>
    private static ItemConfig Named(TableBook book, int id, string description, int accessType, EItemMain kind = EItemMain.MATERIAL) => new()
    {
        Id = id,
        Name = $"item.{id}",
        Desc = book.Texts.Make($"item.{id}.d", description),
        Icon = $"icon/item/{id}",
        MainType = (int)kind,
        Quality = (int)EItemQuality.PURPLE,
        AccessTypes = AccessTypesOf(accessType),
    };

    /// <summary>Access types of most materials: the player gets them at the campfire and in battle modes.</summary>
    private static List<int> UsualAccessTypes => [AccessTypes.CampFire, AccessTypes.Modes];

    /// <summary>
    /// NoAccess is a mark for this code only and must not get into a row: it gives [], while
    /// AccessTypes.Mine gives [AccessTypes.Mine].
    /// </summary>
    private static List<int> AccessTypesOf(int accessType) => accessType == NoAccess ? [] : [accessType];

    /// <summary>
    /// The crystal that heroes collect in team battles. It bursts out of the ground and out of dying heroes, and flies so far that every hero nearby
    /// has a chance to take it.
    /// </summary>
    private static ItemConfig Crystal() => new()
    {
        Id = ItemIds.Crystal,
        Name = $"item.{ItemIds.Crystal}",
        Desc = $"item.{ItemIds.Crystal}.d",
        Icon = $"icon/item/{ItemIds.Crystal}",
        MainType = (int)EItemMain.MATERIAL,
        Quality = (int)EItemQuality.PURPLE,
        DropScatter = 1,
        DropSpeedMin = 4,
        DropSpeedMax = 9,
        DropUpSpeedMin = 9,
        DropUpSpeedMax = 12,
    };

    /// <summary>
    /// The chest keeps its rewards in the Contents of its own row, unlike the pet egg, which has a
    /// second row for them.
    /// </summary>
    private static ItemConfig SupplyChest() => new()
    {
        Id = ItemIds.SupplyChest,
        Name = $"item.{ItemIds.SupplyChest}",
        Desc = $"item.{ItemIds.SupplyChest}.d",
        Icon = $"icon/item/{ItemIds.SupplyChest}",
        MainType = (int)EItemMain.MATERIAL,
        Quality = (int)EItemQuality.BLUE,
        UseLevel = 1,
        Contents = [Gold(5000), Item(ItemIds.HeroStone, 5), Pack(Drops.Surprise)],
    };

    /// <summary>A shard. Monsters drop only white ones. Three of one quality can be merged into one of the next.</summary>
    private static ItemConfig Shard(TableBook book, EItemQuality quality)
    {
        // The merge target is id + 1, so ItemIds.Shard must give consecutive ids to consecutive
        // qualities. Three green shards, for example, become the item right after the green one.
        // From PHANTOM on, Merge is null, which ends the chain.
        var id = ItemIds.Shard(quality);
        return new ItemConfig
        {
            Id = id,
            Name = book.Texts.Make($"item.{id}", "shard", $"quality.{(int)quality}"),
            Desc = book.Texts.Make($"item.{id}.d", "shard.d"),
            Icon = $"icon/item/{id}",
            MainType = (int)EItemMain.MATERIAL,
            Quality = (int)quality,
            AccessTypes = [quality == EItemQuality.WHITE ? AccessTypes.Stages : AccessTypes.AlsoBag],
            Merge = quality < EItemQuality.PHANTOM ? new() { Count = 3, ItemId = id + 1 } : null,
        };
    }

    /// <summary>
    /// Makes the fragment of a hero or pet. The quality is copied from the owner's row at this
    /// moment, so a later change to that row does not reach the fragment.
    /// </summary>
    private static ItemConfig Fragment(TableBook book, int owner, int returnedItem, params List<int> accessTypes)
    {
        // The id depends on the owner alone, so other code can find the fragment from the id of
        // its hero, as Offers does for the legend packs.
        var id = ItemIds.Fragment(owner);
        return new ItemConfig
        {
            Id = id,
            Name = book.Texts.Make($"item.{id}", "fragment", $"item.{owner}"),
            Desc = book.Texts.Make($"item.{id}.d", "fragment.d", $"item.{owner}"),
            Icon = $"icon/item/{id}",
            MainType = (int)EItemMain.MATERIAL,
            SubType = ItemConfig.Fragment,
            Quality = book.Rows<ItemConfig>()[owner].Quality,
            AccessTypes = accessTypes,
            DecomposeReturns = [Item(returnedItem)],
        };
    }
}
