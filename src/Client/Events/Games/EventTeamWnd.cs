namespace Client;

/// <summary>Two teams: the server chooses who plays.</summary>
public abstract class EventTeamWnd(EventGame game) : EventGameWnd(game)
{
    protected override void Begin() => Ask(EOpCode.RequestRankSeasonPlayerData, new RankSeasonPlayerDataRequest(RankType.Fraction), reply =>
    {
        // Who has left meanwhile does not want to fight any more.
        if (IsDestroyed) return;
        LevelContext.TeamPlayers = reply.Get<List<PlayerData>>();
        base.Begin();
    });
}
