using Client;
using Data;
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
}
