namespace Data;

/// <summary>Buildings of the town: four that the player upgrades, and five that open other parts of the game.</summary>
public static class BuildingIds
{
    public const int TownHall = 1000, Mine = 2000, Mill = 3000, Tannery = 4000;
    public const int CampFire = 5000, Adventure = 6000, Market = 7000, HallOfFame = 8000, Vault = 9000;
}
