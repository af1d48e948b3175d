namespace Client;

/// <summary>The page of a battle between two teams. The server chooses the other players.</summary>
public abstract class EventTeamWnd(EventGame game) : EventGameWnd(game)
{
    protected override void Begin() => QueryServer(EOpCode.RequestRankSeasonPlayerData, new RankSeasonPlayerDataRequest(RankType.Fraction), reply =>
    {
        // The player has closed this window meanwhile, so he does not want to fight any more.
        if (IsDestroyed) return;
        LevelContext.TeamPlayers = reply.Get<List<PlayerData>>();
        base.Begin();
    });
}
