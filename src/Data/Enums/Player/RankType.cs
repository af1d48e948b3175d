namespace Data;

/// <summary>The rankings. "Fraction" stands for a score, and so do the ends of ChristmasKillerCount and AnniversaryBestDamage.</summary>
public enum RankType
{
    None = 0,
    KillerCount = 1,
    SummerJubileeKillerCount = 2,
    Fraction = 3,
    SummerJubileeStageLayer = 4,
    Power = 5,
    HalloweenTotalDamage = 6,
    HalloweenKillerCount = 7,
    WorldBossTotalDamage = 8,
    ChristmasTotalFraction = 9,
    ChristmasKillerCount = 10,
    Tower = 11,
    PeakArena = 12,
    AnniversaryBestFraction = 13,
    AnniversaryBestDamage = 14,
    SpringFestivalTotalDamage = 15,
}
