namespace Client;

// Each ranking has a window class of its own, so that other windows can open it by its type.

public sealed class RankPowerWnd() : RankWnd(RankType.Power, static (row, entry) => row.Power(entry.Score));

public sealed class RankTowerWnd() : RankWnd(RankType.Tower, static (row, entry) => row.EndlessTime(entry.Score, entry.Time));

public sealed class RankWorldBossWnd() : RankWnd(RankType.WorldBossTotalDamage, static (row, entry) => row.WorldBossTime(entry.Score, entry.Time));

// "Fraction" is the score of the brawl.
public sealed class RankFractionWnd() : RankWnd(RankType.Fraction, static (row, entry) => row.Fraction(entry.Score));

public sealed class RankPeakArenaWnd() : RankWnd(RankType.PeakArena, static (row, entry) => row.Fraction(entry.Score));

public sealed class RankKillerCountWnd() : RankWnd(RankType.KillerCount, static (row, entry) => row.KillerCount(entry.Score));
