namespace Data;

/// <summary>Limits that the game tells the player and the server enforces.</summary>
public static class Limits
{
    /// <summary>With more pieces in the bag no chest with equipment opens.</summary>
    public const int Bag = 1000;

    /// <summary>Chests that keys open at once.</summary>
    public const int Keys = 30;
}
