/*
 * Supplies the icon text for each item id, partly from a table written by hand and partly by
 * combining smaller tables. Single items have a row each, while equipment, runes and shards are
 * generated by queries that pair slots, qualities, kinds and tiers. The public property joins
 * these four sources under one address prefix, so an id must come from only one of them. In the
 * generated groups a row's position in its table becomes part of the id, so reordering rows moves
 * pictures to other items.
 */
using Client;
using Data;

namespace Content;

/// <summary>
/// Icons of items: symbols in the colour of their material, since the cell behind them shows the quality. Tokens are coins. Fragments and portraits are not
/// here: they show the picture of their hero or pet.
/// </summary>
internal static class ItemIcons
{
    /// <summary>
    /// Seven tokens get their text from Coin; the seasonal ones further down name their symbols
    /// directly.
    /// </summary>
    private static readonly (int Item, string Icon)[] Items =
    [
        (ItemIds.Gold, "two-coins:gold"),
        (ItemIds.Gem, "cut-diamond:epic"),
        (ItemIds.Experience, "round-star:blue"),
        (ItemIds.Energy, "power-lightning:lightning"),
        (ItemIds.Bomb, "unlit-bomb:steel"),
        (ItemIds.Magnet, "magnet:red"),
        (ItemIds.HealingHeart, "hearts:red"),
        (ItemIds.FlaskOfFury, "round-potion:fire"),

        (ItemIds.Iron, "metal-bar:steel"),
        (ItemIds.Fabric, "rolled-cloth:ice"),
        (ItemIds.Leather, "animal-hide:leather"),
        (ItemIds.HeroStone, "crystalize:ice"),
        (ItemIds.StarStone, "emerald:epic round-star:gold@50,50,56"),
        (ItemIds.StrengtheningStone, "stone-block:steel upgrade:gold@50,52,60"),
        (ItemIds.BreakthroughStone, "fire-gem:fire"),
        (ItemIds.RefiningDust, "powder-bag:divine"),
        (ItemIds.PetFood, "chicken-leg:leather"),
        (ItemIds.LeafOfLife, "linden-leaf:green"),
        (ItemIds.TempleShard, "broken-tablet:wind"),
        (ItemIds.CompanionTreat, "cookie:leather"),

        (ItemIds.OakKey, "key:leather"),
        (ItemIds.RoyalKey, "skeleton-key:steel"),
        (ItemIds.DragonKey, "boss-key:gold"),
        (ItemIds.HeroKey, "star-key:gold"),
        (ItemIds.PetKey, "heart-key:red"),
        (ItemIds.RuneKey, "millenium-key:ice"),
        (ItemIds.EventTicket, "ticket:red"),
        (ItemIds.LoveLetter, "love-letter:divine"),
        (ItemIds.SupplyChest, "locked-chest:leather"),
        (ItemIds.PetEgg, "easter-egg:green"),
        (ItemIds.PhoenixFeather, "feather:fire"),
        (ItemIds.Crystal, "crystal-growth:ice"),

        (ItemIds.EndlessToken, Coin("blue", "infinity:snow", 76)),
        (ItemIds.BossToken, Coin("red", "horned-skull:snow", 70)),
        (ItemIds.TowerToken, Coin("green", "white-tower:snow", 66)),
        (ItemIds.TeamToken, Coin("steel", "crossed-swords:snow", 72)),
        (ItemIds.ArenaToken, Coin("gold", "laurel-crown:snow", 76)),
        (ItemIds.VaultToken, Coin("leather", "key:snow", 66)),
        (ItemIds.MoonToken, Coin("ice", "moon:gold", 66)),
        (ItemIds.SummerToken, "scallop:divine"),
        (ItemIds.HalloweenToken, "pumpkin-lantern:fire"),
        (ItemIds.ChristmasToken, "candy-canes:red"),
        (ItemIds.NewYearToken, "firework-rocket:red"),
        (ItemIds.SpringDayToken, "spoted-flower:divine"),
        (ItemIds.AnniversaryToken, "cake-slice:divine"),
        (ItemIds.SpringFestivalToken, "envelope:red two-coins:gold@50,60,56"),
    ];

    /// <summary>The symbol of each slot, and the position and size of its gem, in percent.</summary>
    private static readonly (EItemEquipSub Slot, string Symbol, string Gem)[] Gear =
    [
        (EItemEquipSub.Hat, "pointy-hat", "50,74,34"),
        (EItemEquipSub.Gloves, "mailed-fist", "42,70,38"),
        (EItemEquipSub.Shoes, "leather-boot", "50,20,34"),
        (EItemEquipSub.Bag, "knapsack", "50,62,40"),
        (EItemEquipSub.Watch, "watch", "50,50,40"),
        (EItemEquipSub.Necklace, "gem-pendant", "50,66,50"),
        (EItemEquipSub.MainWeapon, "broadsword", "33,67,36"),
        (EItemEquipSub.SubWeapon, "horseshoe", "50,52,46"),
    ];

    /// <summary>Material, gem and sparkles of equipment, by quality. All stand out from the colour that the cell has for that quality.</summary>
    private static readonly (string Tone, string Gem, string Sparks)[] GearLooks =
    [
        ("leather", "", ""),
        ("steel", "", ""),
        ("steel", "red", ""),
        ("gold", "ice", ""),
        ("ice", "gold", ""),
        ("gold", "green", "polar-star:snow@14,16,34"),
        ("snow", "red", "polar-star:gold@14,16,38 polar-star:gold@88,88,28"),
    ];

    /// <summary>
    /// The index is the kind given to ItemIds.Rune, so new signs belong at the end. An entry must
    /// not have a position, because AllRunes appends one.
    /// </summary>
    private static readonly string[] RuneSigns = ["hearts:red", "broadsword:snow", "shield:blue", "bullseye:fire", "polar-star:lightning"];

    /// <summary>
    /// The index is the tier. Unlike the signs, these texts are used as they stand, so they may
    /// have several parts with positions.
    /// </summary>
    private static readonly string[] RuneStones = ["rock:steel", "rock:ice", "polar-star:snow@14,18,36 rock:gold"];

    /// <summary>
    /// The queries are lazy and run again each time the result is enumerated.
    /// </summary>
    public static IEnumerable<(string Address, string Icon)> All =>
        Items.Concat(AllGear()).Concat(AllRunes()).Concat(AllShards())
            .Select(item => ($"icon/item/{item.Item}", item.Icon));

    /// <summary>
    /// The position is appended to the sign, so the sign must be a single symbol with its tone:
    /// "infinity:snow" on blue with size 76 gives "plain-circle:blue infinity:snow@50,51,76".
    /// </summary>
    private static string Coin(string tone, string sign, int size) => $"plain-circle:{tone} {sign}@50,51,{size}";

    /// <summary>
    /// Pairs each slot with each look, and the index of the look is cast to the quality, so the
    /// rows of GearLooks must follow the numbers of EItemQuality. The look gives the gem's tone and
    /// the slot its place: a hat with look 2 becomes "pointy-hat:steel rupee:red@50,74,34". Empty
    /// gems and sparkles leave spaces at the end, which TrimEnd removes; a look with sparkles but
    /// no gem would keep a double space in the middle.
    /// </summary>
    private static IEnumerable<(int Item, string Icon)> AllGear() =>
        from piece in Gear
        from quality in Enumerable.Range(0, GearLooks.Length)
        let look = GearLooks[quality]
        let gem = look.Gem == "" ? "" : $"rupee:{look.Gem}@{piece.Gem}"
        select (ItemIds.Gear(piece.Slot, (EItemQuality)quality), $"{piece.Symbol}:{look.Tone} {gem} {look.Sparks}".TrimEnd());

    /// <summary>
    /// Takes only the number of qualities from GearLooks; the tone comes from QualityColors.
    /// Another row there therefore adds a shard as well as equipment.
    /// </summary>
    private static IEnumerable<(int Item, string Icon)> AllShards() =>
        from quality in Enumerable.Range(0, GearLooks.Length).Select(number => (EItemQuality)number)
        select (ItemIds.Shard(quality), $"floating-crystal:{QualityColors.GetTone(quality)}");

    /// <summary>
    /// The stone comes first and the sign after it, at a fixed place: kind 1 in tier 0 gives
    /// "rock:steel broadsword:snow@52,56,58". Five signs and three stones make 15 runes.
    /// </summary>
    private static IEnumerable<(int Item, string Icon)> AllRunes() =>
        from kind in Enumerable.Range(0, RuneSigns.Length)
        from tier in Enumerable.Range(0, RuneStones.Length)
        select (ItemIds.Rune(kind, tier), $"{RuneStones[tier]} {RuneSigns[kind]}@52,56,58");
}
