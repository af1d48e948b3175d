using Client;
using Engine;

namespace Tests;

/// <summary>A program with the tables and the battle of the game, ready for one fight.</summary>
internal sealed class ArenaFixture : IDisposable
{
    private readonly TestTables tables;

    public ArenaFixture()
    {
        Host.Reset();
        TestContent.Use();
        TemplateReader.Know(typeof(SceneUnit).Assembly);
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
