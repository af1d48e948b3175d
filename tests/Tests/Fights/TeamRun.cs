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

    private TeamRun(int stage)
    {
        Level = (TeamRules)StageRun.Open(stage, () => new SceneObject("Team").Add(new TeamRules()));
        var steering = new Beginner();
        while (Level.State != ELevelState.End && Level.GetElapsedTime() < LongestBattle)
        {
            Host.Step(BattleFixture.Step);
            steering.Play(Level.GetElapsedTime());
        }
        IsWon = LevelContext.Result == ELevelResult.Win;
        var scores = TeamRules.Heroes().OrderByDescending(hero => hero.KillRecord!.Score).ToList();
        Place = scores.FindIndex(hero => hero == LocalPlayerManager.Instance.LocalPlayer) + 1;
        Crystals = (TeamRules.SumOf(ETeam.Blue, one => one.Crystals), TeamRules.SumOf(ETeam.Red, one => one.Crystals));
    }

    public TeamRules Level { get; }

    public bool IsWon { get; }

    /// <summary>Of the player in a brawl, 1 to 6.</summary>
    public int Place { get; }

    /// <summary>Carried at the end.</summary>
    public (int Blue, int Red) Crystals { get; }

    /// <summary>The clock had nothing to decide.</summary>
    public bool IsDecided => Level.GetRemainingSeconds() > 1;

    public float[] Figures =>
        [IsWon ? 100 : 0, Level.Falls, Level.FallsOfBlue, Level.GetElapsedTime(), IsDecided ? 100 : 0, Place, Crystals.Blue, Crystals.Red];

    public static TeamRun Play(int stage, int seed, bool isGrown)
    {
        var player = StageRun.Prepare(seed, () => StartingPlayer.Make(1, "", isGrown, new Rand(1)).Player);
        var (chance, heroes) = (new Rand(seed), player.DevelopmentData.PackageData.GetHeroes().Select(hero => hero.ConfigId).ToArray());
        player.UserAttributes.HeroId = heroes[seed % heroes.Length];
        LevelContext.ClearPlayerLists();
        switch (stage)
        {
            case StageIds.PeakArena:
                LevelContext.ArenaAllies = SideOf(player, chance);
                LevelContext.ArenaOpponents = SideOf(Rivals.Draw(player, 1, chance).Single(), chance);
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

    /// <summary>Three heroes of a player, steered by nobody.</summary>
    private static List<PlayerData> SideOf(PlayerData player, Rand chance)
    {
        return [.. player.DevelopmentData.PackageData.GetHeroes().OrderBy(_ => chance.Range(0, 1000)).Take(3).Select(hero =>
        {
            var one = SerializeHelper.DeepCopy(player);
            one.ResolveRows();
            (one.UserId, one.UserAttributes.HeroId) = (0, hero.ConfigId);
            return one;
        })];
    }
}
