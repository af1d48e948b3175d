using Client;
using Core;
using Data;
using Engine;
using Server;

namespace Tests;

/// <summary>One battle of heroes against heroes in its real place: the player's own, steered like a beginner's, and five bots of his strength.</summary>
internal sealed class TeamRun
{
    private const float LongestBattle = 300;

    private readonly HashSet<RankInfo> fallen = [];

    private TeamRun(int stage)
    {
        // There is no window that lets him wait.
        BattleScreens.AwaitRevive = static () => Tweens.Call(GameConstants.ReviveTime, static () =>
        {
            if (LocalPlayerManager.Instance.LocalPlayer is { } hero) CombatRules.ReviveUnit(hero.ServerIdent);
        });
        Level = (GameTeamLevel)StageRun.Open(stage);
        var steering = new Beginner();
        while (Level.State != ELevelState.End && Level.GetElapsedTime() < LongestBattle)
        {
            Host.Step(BattleFixture.Step);
            steering.Play(Level.GetElapsedTime());
            foreach (var hero in Level.Heroes) Watch(hero);
        }
        IsWon = LevelContext.Result == ELevelResult.Win;
        Place = Level.Ranking.ToList().FindIndex(static hero => hero.IsOwn) + 1;
        Scores = (Level.SumOf(ETeam.Blue), Level.SumOf(ETeam.Red));
    }

    public GameTeamLevel Level { get; }

    /// <summary>Heroes that fell.</summary>
    public int Falls { get; private set; }

    public int FallsOfBlue { get; private set; }

    public bool IsWon { get; }

    /// <summary>Of the player in a brawl, 1 to 6.</summary>
    public int Place { get; }

    /// <summary>At the end.</summary>
    public (int Blue, int Red) Scores { get; }

    /// <summary>The clock had nothing to decide.</summary>
    public bool IsDecided => Level.GetRemainingSeconds() > 0;

    public float[] Figures =>
        [IsWon ? 100 : 0, Falls, FallsOfBlue, Level.GetElapsedTime(), IsDecided ? 100 : 0, Place, Scores.Blue, Scores.Red];

    public static TeamRun Play(int stage, int seed, bool isGrown)
    {
        var player = StageRun.Prepare(seed, () => StartingPlayer.Make(1, "", isGrown, new Rand(1)).Player);
        var (chance, heroes) = (new Rand(seed), player.DevelopmentData.PackageData.GetHeroes().Select(hero => hero.ConfigId).ToArray());
        player.UserAttributes.HeroId = heroes[seed % heroes.Length];
        LevelContext.ClearPlayerLists();
        switch (stage)
        {
            case StageIds.PeakArena:
                var rival = Rivals.Draw(player, 1, chance).Single();
                LevelContext.ArenaAllies = ArenaTeam.Of(player, ArenaTeam.Draw(player));
                LevelContext.ArenaOpponents = ArenaTeam.Of(rival, ArenaTeam.Draw(rival));
                break;
            case StageIds.Brawl:
                LevelContext.TeamPlayers = [player, .. Rivals.Draw(player, 5, chance)];
                break;
            default:
                LevelContext.TeamPlayers = [player, .. Enumerable.Range(0, 5).Select(_ => HeroAttributeCalc.MakeMirrorBot(player, chance))];
                break;
        }
        return new TeamRun(stage);
    }

    private void Watch(RankInfo hero)
    {
        if (EntityManager.Instance.GetEntity(hero.ServerIdent) is { IsDead: false }) fallen.Remove(hero);
        else if (fallen.Add(hero))
        {
            Falls++;
            if (hero.Team == ETeam.Blue) FallsOfBlue++;
        }
    }
}
