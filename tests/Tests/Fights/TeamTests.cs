using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>Whole battles of heroes against heroes.</summary>
public sealed class TeamTests : IDisposable
{
    private readonly TestTables tables = TestTables.OfTheGame();

    public void Dispose()
    {
        StageRun.Clear();
        LevelContext.ClearPlayerLists();
        tables.Dispose();
    }

    [Theory]
    [InlineData(StageIds.Brawl)]
    [InlineData(StageIds.CrystalRush)]
    [InlineData(StageIds.PeakArena)]
    public void Heroes_fall_by_heroes(int stage)
    {
        var run = TeamRun.Play(stage, seed: 1, isGrown: false);
        Assert.InRange(run.Falls, 3, 20);
        if (stage == StageIds.CrystalRush) Assert.InRange(run.Scores.Blue + run.Scores.Red, 5, 30);
        if (stage == StageIds.PeakArena) Assert.True(run.IsDecided);
    }

    [Theory]
    [InlineData(StageIds.Brawl)]
    [InlineData(StageIds.CrystalRush)]
    public void Nobody_begins_where_another_one_stands(int stage) => Assert.Equal(6, Open(stage).Select(hero => hero.Transform.Position).Distinct().Count());

    /// <summary>It falls among those for whom it fights, and gets its blows in between those of the others.</summary>
    [Fact]
    public void A_fallen_giant_strikes_the_other_side()
    {
        var heroes = Open(StageIds.Bounty);
        var place = heroes.First(static hero => hero.GetTeam() == ETeam.Red).Transform.Position;
        var giant = CombatRules.SpawnUnit(UnitIds.FallenGiant, 0, place, 0, ETeam.Red, 1, null)!.Entity!;
        var struck = new HashSet<ETeam>();
        while (GameLevel.Instance!.GetElapsedTime() < 30)
        {
            Host.Step(BattleFixture.Step);
            struck.UnionWith(heroes.Where(hero => hero.GetLastAttacker() == giant).Select(static hero => hero.GetTeam()));
        }
        Assert.Equal([ETeam.Blue], struck);
    }

    private static BattleEntity[] Open(int stage)
    {
        StageRun.Prepare(1, () => StartingPlayer.Make(1, "", false, new Rand(1)).Player);
        return [.. ((GameTeamLevel)StageRun.Open(stage)).Heroes.Select(hero => EntityManager.Instance.GetEntity(hero.ServerIdent)!)];
    }
}
