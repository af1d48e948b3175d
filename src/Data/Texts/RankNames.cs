/*
 * Maps rankings to text keys, which LanguageManager can then turn into a name in the player's
 * language.
 */
using static Data.RankType;

namespace Data;

/// <summary>The text keys for the names of the rankings.</summary>
public static class RankNames
{
    /// <summary>
    /// Two keys are built from feature ids, so these rankings share the text key of their feature
    /// and follow a change of its id.
    /// </summary>
    private static readonly Dictionary<RankType, string> Names = new()
    {
        [Power] = "rank.power", [Tower] = $"fn.{FeatureIds.Tower}", [WorldBossTotalDamage] = $"fn.{FeatureIds.WorldBoss}",
        [Fraction] = "stage.brawl", [PeakArena] = "stage.arena", [KillerCount] = "rank.kills",
        [ChristmasTotalFraction] = "stage.bounty", [ChristmasKillerCount] = "stage.crystals",
        [HalloweenTotalDamage] = "stage.bosses", [HalloweenKillerCount] = "stage.haunted",
        [SpringFestivalTotalDamage] = "stage.lion",
        [SummerJubileeKillerCount] = "task.8.count", [SummerJubileeStageLayer] = "task.waves.count",
        [AnniversaryBestFraction] = "event.page.cake", [AnniversaryBestDamage] = "event.page.blades",
    };

    /// <summary>
    /// Throws KeyNotFoundException for a ranking without an entry above, so a new ranking needs one
    /// before its name is asked for.
    /// </summary>
    public static string Of(RankType ranking) => Names[ranking];
}
