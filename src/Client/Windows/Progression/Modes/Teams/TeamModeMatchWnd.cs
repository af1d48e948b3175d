namespace Client;

/// <summary>The search for the five opponents of the brawl.</summary>
public sealed class TeamModeMatchWnd() : TeamMatchWnd(min: 4, max: 6, spread: 2)
{
    protected override string Warning => "team.wait.leave.question";

    protected override void Enter() => QueryServer(EOpCode.RequestRankSeasonPlayerData, new RankSeasonPlayerDataRequest(RankType.Fraction), reply =>
    {
        if (IsDestroyed) return;
        var players = reply.Get<List<PlayerData>>() ?? [];
        QueryServer(EOpCode.RequestIntoTeamLevelCmd, new IntoTeamLevelRequest(StageIds.Brawl), _ =>
        {
            LevelContext.TeamPlayers = players;
            // The first player in the list is the player himself.
            var rivals = players.Skip(1).Select(static rival => rival.DevelopmentData.PackageData.GetLook(rival.UserAttributes.HeroId)).ToList();
            Begin(StageIds.Brawl, LanguageManager.Instance.LanguageFormat("team.rivals", rivals.Count), rivals);
        }, Refuse);
    }, Refuse);
}
