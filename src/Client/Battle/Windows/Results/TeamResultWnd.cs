namespace Client;

/// <summary>The result of a brawl. Everybody gets a reward, and the best heroes are shown.</summary>
public sealed class TeamResultWnd() : TeamBattleResultWnd(EOpCode.RequestFinishTeamLevelCmd)
{
    protected override string Title => LanguageManager.Instance.LanguageFormat("team.place", Rank);

    protected override string Note => LocalPlayerManager.Instance.LocalPlayer?.KillRecord is { Victories: var heroes }
        ? LanguageManager.Instance.LanguageFormat("team.deeds", heroes, BattleMode.PointsForHero) : "";

    protected override IEnumerable<RankInfo> Best => Ranking;

    protected override RequestMessage MakeReport() => new FinishTeamLevelRequest(
        LevelContext.StageId, Rank, Score, CollectDrops(), Protocol.ClientStamp, Power);
}
