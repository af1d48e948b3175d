/*
 * Numbers the features for lookups in the table of opening conditions. A changed number that no
 * longer matches its row would open the feature to everybody.
 */
namespace Data;

/// <summary>Features that open with the player's progress. Those without a row in <see cref="FunctionOpenConfigTable"/> are open for everybody.</summary>
public static class FeatureIds
{
    /// <summary>
    /// Constants are grouped by subject, not by value, as 19 beside 7 shows. Compare a new number
    /// with all the lines, since no value occurs twice.
    /// </summary>
    public const int Town = 1, Adventure = 2, CampFire = 3, Achievements = 4, Market = 5, Vault = 6, Seasons = 7, Festivals = 19;
    public const int Shop = 8, Bag = 9, TownPage = 10, Modes = 11, Talents = 12;
    public const int Tasks = 13, Activities = 14, SevenTasks = 15, Privileges = 16, Gifts = 17, Ranks = 18, FirstPay = 22, Guide = 40;
    public const int LevelInvest = 28, Fox = 29, Cat = 30;
    public const int EquipBanner = 20, LegendBanner = 21, BoxBanner = 23, MysticBanner = 24, WheelBanner = 26, ChapterBanner = 27;
    public const int Tower = 31, Endless = 32, WorldBoss = 33, TeamModes = 34, GoldMode = 35, PeakArena = 50;
    public const int TreeOfLife = 36, TimeArtifacts = 37, Temple = 38, DifficultMap = 39;
    public const int FirstPayPrompt = 41, LegendPrompt = 42, EquipPrompt = 43, SpeedUp = 47, ReviewPrompt = 49;
}
