using Client;
using Engine;

namespace Tests;

/// <summary>Loads the game's tables and battle definitions for one simulated fight, and cleans up after it.</summary>
internal sealed class ArenaFixture : IDisposable
{
    private readonly TestTables tables;

    public ArenaFixture()
    {
        Host.Reset();
        TestContent.Use();
        TemplateReader.Register(typeof(SceneUnit).Assembly);
        tables = TestTables.OfTheGame();
        BattleDataLoader.Instance.Init();
    }

    public void Dispose()
    {
        SceneUnitPoolManager.Instance.Clear();
        Host.Reset();
        tables.Dispose();
    }
}
