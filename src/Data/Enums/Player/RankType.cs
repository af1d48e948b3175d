namespace Data;

/// <summary>The rankings. "Fraction" means a score.</summary>
public enum RankType
{
    None = 0,

    /// <summary>Kills in the endless mode.</summary>
    KillerCount = 1,
    SummerJubileeKillerCount = 2,

    /// <summary>Score in the brawl.</summary>
    Fraction = 3,
    SummerJubileeStageLayer = 4,

    /// <summary>Power of the player's heroes.</summary>
    Power = 5,
    HalloweenTotalDamage = 6,
    HalloweenKillerCount = 7,
    WorldBossTotalDamage = 8,
    ChristmasTotalFraction = 9,

    /// <summary>Not kills, but the score in Crystal Rush.</summary>
    ChristmasKillerCount = 10,
    Tower = 11,
    PeakArena = 12,
    AnniversaryBestFraction = 13,

    /// <summary>Not damage, but the best score in the game with blades.</summary>
    AnniversaryBestDamage = 14,
    SpringFestivalTotalDamage = 15,
}
