using Client;
using Content;
using Data;
using Engine;
using Server;

namespace Tests;

/// <summary>One battle of heroes against heroes: the player's own, steered like a beginner's, and bots of the same strength.</summary>
internal sealed class TeamRun
{
    private const float MaxBattleTime = 300;

    private readonly HashSet<RankInfo> fallen = [];

    private TeamRun(int stage)
    {
        // The window that counts down to the revival does not exist here, so a timer does it.
        BattleUI.ShowReviveCountdown = static () => Tweens.Call(GameConstants.ReviveTime, static () =>
        {
            if (LocalPlayerManager.Instance.LocalPlayer is { } hero) CombatRules.ReviveUnit(hero.ServerIdent);
        });
        Level = (GameTeamLevel)StageRun.Open(stage);
        var steering = new Beginner();
        while (Level.State != ELevelState.End && Level.GetElapsedTime() < MaxBattleTime)
        {
            Host.Step(BattleFixture.Step);
            steering.Play(Level.GetElapsedTime());
            foreach (var hero in Level.Heroes) CountFalls(hero);
        }
        IsWon = LevelContext.Result == ELevelResult.Win;
        Rank = Level.Ranking.ToList().FindIndex(static hero => hero.IsOwn) + 1;
        Lead = HealthOf(ETeam.Blue) - HealthOf(ETeam.Red);
        Scores = (Level.SumOf(ETeam.Blue), Level.SumOf(ETeam.Red));
    }

    public GameTeamLevel Level { get; }

    /// <summary>Number of times that heroes fell, on both sides together.</summary>
    public int Falls { get; private set; }

    public int FallsOfBlue { get; private set; }

    public bool IsWon { get; }

    /// <summary>Remaining health of the player's side minus that of the other side, in percent of one hero's health.</summary>
    public float Lead { get; }

    /// <summary>Rank of the player in a brawl, 1 to 6.</summary>
    public int Rank { get; }

    public (int Blue, int Red) Scores { get; }

    /// <summary>Whether the battle was decided before its time was up.</summary>
    public bool IsDecided => Level.GetRemainingSeconds() > 0;

    public float[] Figures =>
        [IsWon ? 100 : 0, Falls, FallsOfBlue, Level.GetElapsedTime(), IsDecided ? 100 : 0, Rank, Scores.Blue, Scores.Red];

    public static TeamRun Play(int stage, int seed, bool isGrown)
    {
        var player = StageRun.Prepare(seed, () => PlayerFactory.Make(1, "", isGrown, new Rand(1)).Player);
        var random = new Rand(seed);
        var heroes = player.DevelopmentData.PackageData.GetHeroes().Select(hero => hero.ConfigId).ToArray();
        player.UserAttributes.HeroId = heroes[seed % heroes.Length];
        LevelContext.ClearPlayerLists();
        if (stage == StageIds.PeakArena)
        {
            var team = ArenaTeam.Draw(player);
            var (rival, rivalHeroes) = Rivals.DrawTeam(player, team, random);
            LevelContext.ArenaAllies = ArenaTeam.Of(player, team);
            LevelContext.ArenaOpponents = ArenaTeam.Of(rival, rivalHeroes);
        }
        else LevelContext.TeamPlayers = [player, .. Rivals.Draw(player, 5, random)];
        return new TeamRun(stage);
    }

    /// <summary>Lets a hero fight against another one of the same strength, one against one. Nobody steers them.</summary>
    public static TeamRun Duel(int hero, int seed, bool isGrown)
    {
        var player = StageRun.Prepare(seed, () => PlayerFactory.Make(1, "", isGrown, new Rand(1)).Player);
        var others = Heroes.All.Where(other => other != hero && !DevelopmentRules.IsStoryOnly(other)).ToArray();
        var other = others[seed % others.Length];
        foreach (var id in new[] { hero, other }) Choices.GiveHero(player, id);
        LevelContext.ClearPlayerLists();
        LevelContext.ArenaAllies = ArenaTeam.Of(player, [hero]);
        LevelContext.ArenaOpponents = ArenaTeam.Of(player, [other]);
        return new TeamRun(StageIds.PeakArena);
    }

    private static float HealthOf(ETeam team) => EntityManager.Instance.Entities.Where(unit => unit is { IsPlayerUnit: true, IsDead: false } && unit.GetTeam() == team)
        .Sum(hero => 100f * hero.GetAttribute(EPA.CurrentHealth) / hero.GetAttribute(EPA.Health));

    private void CountFalls(RankInfo hero)
    {
        if (EntityManager.Instance.GetEntity(hero.ServerIdent) is { IsDead: false }) fallen.Remove(hero);
        else if (fallen.Add(hero))
        {
            Falls++;
            if (hero.Team == ETeam.Blue) FallsOfBlue++;
        }
    }
}
