namespace Client;

/// <summary>The search for a team that is as strong as the player's own.</summary>
public sealed class TeamPeakArenaMatchWnd() : TeamMatchWnd(min: 2, max: 4, spread: 1)
{
    private PeakArenaData arena = new();

    public void Bind(PeakArenaData arena)
    {
        this.arena = arena;
        ShowOwn(arena.HeroIds);
    }

    protected override void Enter()
    {
        var heroes = arena.HeroIds.ToList();
        ChangePlayer<IntoTeamPeakArenaLevelReply>(
            EOpCode.RequestIntoTeamPeakArenaLevelCmd, new IntoTeamPeakArenaLevelRequest(StageIds.PeakArena, heroes),
            (_, _) => BattleRules.DoSpendAttempt(arena), answer => Begin(heroes, answer), RefuseAndCount);
    }

    private void Begin(List<int> heroes, IntoTeamPeakArenaLevelReply answer)
    {
        if (IsDestroyed) return;
        // If the server sends no opponent with heroes, the player fights a copy of his own team under another name.
        var rival = answer.PlayerData is { } other && other.DevelopmentData.PackageData.GetHeroes().Any() ? other
            : HeroAttributeCalc.MakeMirrorBot(Player, Rand.Shared);
        var rivals = answer.HeroIds.Count > 0 ? answer.HeroIds : ArenaTeam.Draw(rival);
        LevelContext.ArenaAllies = ArenaTeam.Of(Player, heroes);
        LevelContext.ArenaOpponents = ArenaTeam.Of(rival, rivals);
        Begin(StageIds.PeakArena, rival.UserAttributes.Name, rivals.Select(rival.DevelopmentData.PackageData.GetLook));
    }

    /// <summary>Updates the attempts first: the arena's window may show some that are already gone.</summary>
    private void RefuseAndCount(string reason) => QueryServer(EOpCode.RequestPeakArenaDataCmd, new PeakArenaDataRequest(), reply =>
    {
        if (reply.Get<PeakArenaData>() is { } now) arena.ChallengesLeft = now.ChallengesLeft;
        Refuse(reason);
    }, _ => Refuse(reason));
}
