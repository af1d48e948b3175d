namespace Data;

/// <summary>Sections of the shop. For those of events see <see cref="GameEvent.ShopType"/>.</summary>
public static class ShopTypes
{
    public const int Chests = 1, Money = 2, Energy = 3, Team = 4, Vault = 6, PeakArena = 9, Tower = 12;
}
