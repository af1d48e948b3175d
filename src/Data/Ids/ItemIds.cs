namespace Data;

/// <summary>Items that the code refers to, besides <see cref="HeroIds"/> and <see cref="PetIds"/>. Other ids are set where their rows are made.</summary>
public static class ItemIds
{
    public const int Gold = 1, Gem = 2, Experience = 3, Energy = 4;
    public const int Bomb = 100, Magnet = 130, HealingHeart = 150, FlaskOfFury = 160;
    public const int Iron = 2000, Fabric = 2010, Leather = 2020;

    /// <summary>Prices of a hero's levels and stars, and of the levels, breakthroughs and new affixes of equipment.</summary>
    public const int HeroStone = 2100, StarStone = 2110, StrengtheningStone = 2120, BreakthroughStone = 2130, RefiningDust = 2140;

    public const int PetFood = 2150, LeafOfLife = 2160, TempleShard = 2170, CompanionTreat = 2180;
    public const int EndlessToken = 2200, BossToken = 2650, TowerToken = 2660, TeamToken = 2700, ArenaToken = 2710;
    public const int OakKey = 2300, RoyalKey = 2310, DragonKey = 2320, HeroKey = 2330, PetKey = 2340, RuneKey = 2350;
    public const int EventTicket = 2360, LoveLetter = 2370, SupplyChest = 2400, PetEgg = 2410, PhoenixFeather = 2500;
    public const int VaultToken = 2620, MoonToken = 2630, SummerToken = 2800, HalloweenToken = 2820, ChristmasToken = 2830;
    public const int NewYearToken = 2840, SpringDayToken = 2860, AnniversaryToken = 2870, Crystal = 2880, SpringFestivalToken = 2890;

    /// <summary>The first of two items that unlock portraits, and the first of two that unlock frames.</summary>
    public const int Portraits = 2420, Frames = 2422;

    /// <summary>The fragments that unlock a hero or a pet. Later they pay for the hero's stars or the pet's levels.</summary>
    public static int Fragment(int heroOrPet) => 20000 + heroOrPet;

    /// <summary>The shard of a quality. Three of them can be merged into one of the next quality.</summary>
    public static int Shard(EItemQuality quality) => 9000 + (int)quality;

    /// <summary>All slots for equipment.</summary>
    public static readonly EItemEquipSub[] GearSlots = [.. Enum.GetValues<EItemEquipSub>().Where(slot => slot != EItemEquipSub.None)];

    public static int Gear(EItemEquipSub slot, EItemQuality quality) =>
        (int)quality + slot switch
        {
            EItemEquipSub.MainWeapon => 16000,
            EItemEquipSub.SubWeapon => 17000,
            _ => 2000 + 1000 * (int)slot,
        };

    /// <summary>Number of kinds of runes, each for another attribute, and of the tiers of each kind.</summary>
    public const int RuneKinds = 5, RuneTiers = 3;

    public static int Rune(int kind, int tier) => 11000 + 10 * kind + tier;
}
