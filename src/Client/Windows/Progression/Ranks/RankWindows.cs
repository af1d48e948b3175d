namespace Client;

// Each ranking has a window of its own, by which others open it.

public sealed class RankPowerWnd() : RankWnd(RankType.Power, "rank.power", static (row, entry) => row.Power(entry.Score));

public sealed class RankTowerWnd() : RankWnd(RankType.Tower, "fn.31", static (row, entry) => row.EndlessTime(entry.Score, entry.Time));

public sealed class RankWorldBossWnd() : RankWnd(RankType.WorldBossTotalDamage, "fn.33", static (row, entry) => row.WorldBossTime(entry.Score, entry.Time));

public sealed class RankFractionWnd() : RankWnd(RankType.Fraction, "stage.brawl", static (row, entry) => row.Fraction(entry.Score));

public sealed class RankPeakArenaWnd() : RankWnd(RankType.PeakArena, "stage.arena", static (row, entry) => row.Fraction(entry.Score));

public sealed class RankKillerCountWnd() : RankWnd(RankType.KillerCount, "rank.kills", static (row, entry) => row.KillerCount(entry.Score));
