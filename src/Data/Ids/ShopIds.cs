namespace Data;

/// <summary>Goods of the shop that the code refers to. Goods for tokens have ids from 1000 times their shop type on.</summary>
public static class ShopIds
{
    /// <summary>Chests. The id also tells what is drawn from them: see <see cref="RandomDropConfigTable"/>.</summary>
    public const int OakChest = 1, RoyalChest = 2, DragonChest = 3, HeroChest = 4, PetChest = 5, RuneChest = 6;

    /// <summary>Free gifts of the day.</summary>
    public const int FreeGold = 10, FreeGems = 20;

    /// <summary>Energy for gems, and energy for watching a video.</summary>
    public const int EnergyForGems = 3010, EnergyForVideo = 3020;
}
