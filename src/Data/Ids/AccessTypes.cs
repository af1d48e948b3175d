namespace Data;

/// <summary>Places in the game where items can be found. Items and features refer to them, and <c>UIHelper.GoTo</c> opens them.</summary>
public static class AccessTypes
{
    public const int GoldShop = 1, GemShop = 2, Energy = 3, HeroShop = 4, PetShop = 5, RuneShop = 6, Stages = 7;
    public const int CampFire = 8, Mill = 9, Tannery = 10, Mine = 11;
    public const int Modes = 13, TeamModes = 14, BossModes = 16, DifficultyMap = 21, Growth = 24;
    public const int Gifts = 18, MysticBox = 19, MysticPack = 20;

    /// <summary>Both open the bag, but their buttons have different texts.</summary>
    public const int Bag = 22, AlsoBag = 23;
}
