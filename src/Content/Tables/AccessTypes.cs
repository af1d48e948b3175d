/*
 * Gives the destinations of the window fixed numbers, written out one by one because they have
 * gaps, as after 11.
 */
namespace Content;

/// <summary>Where the "get more" window can lead.</summary>
internal static class AccessTypes
{
    public const int GoldShop = 1, GemShop = 2, Strength = 3, HeroShop = 4, PetShop = 5, RuneShop = 6, Stages = 7;
    public const int Workshop = 8, Mill = 9, Tannery = 10, Mine = 11;
    public const int Modes = 13, TeamModes = 14, BossModes = 16, DifficultyMap = 21, Growth = 24;
}
