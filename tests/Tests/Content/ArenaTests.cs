/*
 * Loads each arena's scene and checks that units can stand and move in it. One test asks the
 * navigation map whether spawn points are free, whether the edges are closed, and whether a boss
 * can walk to the middle from wherever it is put. The other moves a physical body against the
 * columns step by step. The scene cells are replaced by empty objects during a test, through a
 * static hook that Dispose puts back.
 */
using Content;
using Engine;
using Xunit;

namespace Tests;

public sealed class ArenaTests : IDisposable
{
    /// <summary>
    /// Holds the shared cell finder from before the test, since TemplateReader.FindCell is static
    /// and would otherwise stay replaced for later tests.
    /// </summary>
    private readonly Func<string, SceneObject?> cells = TemplateReader.FindCell;

    public ArenaTests()
    {
        Host.Reset();
        // Any cell name yields an empty object, so an arena can be read without the templates it
        // refers to.
        TemplateReader.FindCell = name => TemplateReader.Read(name, "<Object/>").Template;
    }

    public void Dispose() => TemplateReader.FindCell = cells;

    [Fact]
    public void Spawn_points_of_an_arena_are_free_and_no_unit_can_leave_it()
    {
        foreach (var (name, arena) in AllScenes.Arenas([], [], []))
        {
            var (scene, faults) = TemplateReader.Read(name, arena.File.Root.ToString());
            Assert.Empty(faults);
            Scenes.Load(scene);

            foreach (var tag in new[] { "HeroSpawn", "MonsterSpawn", "BrawlSpawn", "RedSpawn", "BlueSpawn" })
            {
                foreach (var spawnPoint in Scenes.Tagged(tag)) Assert.True(IsFree(spawnPoint.Transform.Position), $"{name}: {tag}");
            }
            Assert.True(IsFree(Vector3.Zero), $"{name}: the middle");
            // Nothing within one unit of x = 27 may be walkable, so the border lies closer to the
            // middle than that.
            Assert.Null(NavigationMap.Nearest(new Vector3(27, 0, 0), 1));
            // Even a point far outside is led back to a place inside the border. The pattern also
            // fails when no place is found.
            Assert.True(NavigationMap.Nearest(new Vector3(40, 0, 40), 1000) is { X: < 24, Z: < 24 }, name);
            // Tries 45 by 45 points, one unit apart, in each arena.
            for (var x = -22; x <= 22; x++)
            {
                for (var z = -22; z <= 22; z++) AssertBossCanLeave(new Vector3(x, 0, z), name);
            }
        }
    }

    /// <summary>With the keyboard a hero walks straight at a column, and hardly ever at its exact middle: he must then slide past it.</summary>
    [Fact]
    public void A_hero_who_walks_against_a_column_beside_its_middle_slides_past()
    {
        foreach (var (name, arena) in AllScenes.Arenas([], [], []))
        {
            Scenes.Load(TemplateReader.Read(name, arena.File.Root.ToString()).Template);
            var unit = new SceneObject("Unit") { Layer = Layers.Hero };
            unit.Add(new Collider { Shape = ColliderShape.Capsule, Size = new Vector3(1, 2, 1), Centre = Vector3.UnitY });
            var body = (Engine.Body)unit.Add(new Engine.Body { Upright = true, Continuous = true });
            foreach (var column in Scenes.RootObjects.Where(sceneObject => sceneObject.Layer == Layers.Obstacle).ToArray())
            {
                // Only obstacles with a square base are tried as columns; longer ones such as
                // walls would rightly stop him.
                if (column.Get<Collider>()!.Size is var size && size.X != size.Z) continue;
                var middle = column.Transform.Position;
                var direction = Vector3.UnitZ;
                // The capsule is half a unit in radius, so 0.6 before the face leaves a gap of
                // 0.1. The 0.3 to the side keeps him off the exact middle. For a column 2 units
                // deep he starts 1.6 before its centre.
                unit.Transform.Position = middle with { Y = 0 } - direction * (size.Z / 2 + 0.6f) + Vector3.UnitX * 0.3f;
                for (var passed = 0f; passed < 1.2f; passed += Clock.FixedStep)
                {
                    // Set again before each step, like a key held down, because a collision may
                    // change the velocity. Unhindered he would cover about 6 units in 1.2 seconds.
                    body.Velocity = direction * 5;
                    Host.Step(Clock.FixedStep);
                }
                Assert.True(Vector3.Dot(unit.Transform.Position - middle, direction) > 0, $"{name}: {column.Name} at {middle} holds him at {unit.Transform.Position}.");
            }
        }
    }

    /// <summary>Bosses appear where they fit, but a few gaps between ruins have room for them in a single spot only, and no way out.</summary>
    private static void AssertBossCanLeave(Vector3 point, string arena)
    {
        const float radius = 1.5f;
        var path = new List<Vector3>();
        // The nearest place with room for a boss, which may lie some way from the point itself.
        var start = NavigationMap.Nearest(point, 1000, radius)!.Value;
        // The path must end exactly in the middle, so one that stops on the way counts as a
        // failure too.
        Assert.True(NavigationMap.Path(start, Vector3.Zero, path, radius) && path[^1] == Vector3.Zero, $"{arena}: a boss cannot leave {start}.");
    }

    /// <summary>
    /// Free means that the nearest walkable place is less than half a unit away. Without any such
    /// place the answer is false.
    /// </summary>
    private static bool IsFree(Vector3 position) => NavigationMap.Nearest(position, 1000) is { } nearest && Vector3.Distance(nearest, position) < 0.5f;
}
