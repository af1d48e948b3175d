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
    public void Nobody_begins_where_another_one_stands(int stage)
    {
        StageRun.Prepare(1, () => StartingPlayer.Make(1, "", false, new Rand(1)).Player);
        var level = (GameTeamLevel)StageRun.Open(stage);
        Assert.Equal(6, level.Heroes.Select(hero => EntityManager.Instance.GetEntity(hero.ServerIdent)!.Transform.Position).Distinct().Count());
    }
}
