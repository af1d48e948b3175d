using Content;
using Engine;
using Xunit;

namespace Tests;

public sealed class ArenaTests : IDisposable
{
    private readonly Func<string, SceneObject?> cells = TemplateReader.FindCell;

    public ArenaTests()
    {
        Host.Reset();
        TemplateReader.FindCell = name => TemplateReader.Read(name, "<Object/>").Template;
    }

    public void Dispose() => TemplateReader.FindCell = cells;

    [Fact]
    public void Everybody_can_walk_where_a_battle_sends_him_and_nobody_gets_out()
    {
        foreach (var (name, arena) in AllScenes.Arenas([], [], []))
        {
            var (scene, faults) = TemplateReader.Read(name, arena.File.Root.ToString());
            Assert.Empty(faults);
            Scenes.Load(scene);

            foreach (var tag in new[] { "HeroSpawn", "MonsterSpawn", "BrawlSpawn", "RedSpawn", "BlueSpawn" })
            {
                foreach (var place in Scenes.Tagged(tag)) Assert.True(IsFree(place.Transform.Position), $"{name}: {tag}");
            }
            Assert.True(IsFree(Vector3.Zero), $"{name}: the middle");
            Assert.Null(NavigationMap.Nearest(new Vector3(27, 0, 0), 1));
            Assert.True(NavigationMap.Nearest(new Vector3(40, 0, 40), 1000) is { X: < 24, Z: < 24 }, name);
        }
    }

    private static bool IsFree(Vector3 place) => NavigationMap.Nearest(place, 1000) is { } found && Vector3.Distance(found, place) < 0.5f;
}
