namespace Client;

/// <summary>The result of a battle of blue against red. Each team has its own column.</summary>
public abstract class TeamSidesResultWnd(EOpCode code) : TeamBattleResultWnd(code)
{
    protected override IEnumerable<RankInfo> ListedHeroes =>
        Best.Zip(Ranking.Where(static hero => hero.Team == ETeam.Red)).SelectMany(static row => new[] { row.First, row.Second });

    protected static OrderedDictionary<int, int> Drops =>
        CollectDrops(IsWon ? LevelContext.StageConfig?.WinDrops : LevelContext.StageConfig?.LoseDrops);
}
