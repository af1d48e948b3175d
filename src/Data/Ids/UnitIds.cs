namespace Data;

/// <summary>Monsters and other units of battles. Heroes and pets have the ids of their items.</summary>
public static class UnitIds
{
    public const int Sporeling = 2000, Twang = 2010, Tusker = 2020, Waxwell = 2030, Fizzle = 2040, Flit = 2050;
    public const int Huffle = 2060, Ramble = 2070, Tomtom = 2080, Prickle = 2090;
    public const int Ticker = 2110, Whizz = 2120, Poppet = 2130, Steamer = 2140, Imp = 2160;
    public const int GoldThief = 2230, GemThief = 2330;
    public const int Brute = 3000, Blubbard = 3010, Bellow = 3020;
    public const int Drake = 4000, Geode = 4010, Silka = 4020, Tock = 4030, Tempest = 4040;
    public const int Mirrored = 4150, Wick = 5000, Double = 5020, Villager = 6000, CrystalHeart = 7000, FallenGiant = 8000;
}
