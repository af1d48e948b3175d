namespace Data;

/// <summary>What is sold under a number that others know, too; for tokens everything has the numbers of its shelf.</summary>
public static class ShopIds
{
    /// <summary>What is in a chest is drawn by its number.</summary>
    public const int ChestA = 1, ChestB = 2, ChestC = 3, HeroChest = 4, PetChest = 5, RuneChest = 6;

    /// <summary>Gifts of the day.</summary>
    public const int FreeGold = 10, FreeGems = 20;

    /// <summary>The price of the second one is a video.</summary>
    public const int EnergyForGems = 3010, EnergyForVideo = 3020;
}
