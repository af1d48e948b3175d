using Client;
using Data;
using Engine;
using Tests;

namespace Benchmarks;

/// <summary>Measures a battle as the player sees it: four heroes with their effects, and 45 monsters, two of which are elites.</summary>
public static class ViewBenchmarks
{
    private static readonly int[]
        Heroes = [HeroIds.Ember, HeroIds.Frost, HeroIds.Volt, HeroIds.Gale], Crowd = [UnitIds.Sporeling, UnitIds.Imp, UnitIds.Flit],
        Elites = [UnitIds.Brute, UnitIds.Brute];

    /// <summary>All measurements use the same battle, which goes on between them.</summary>
    private static readonly Lazy<Action> Battle = new(Fight);

    public static Benchmark[] All =>
    [
        new("Seen-battle-without-drawing", "ms", 4, () => Measure.Milliseconds(Battle.Value)),
        new("Seen-battle-allocation", "B", 0, () => Measure.Bytes(Battle.Value)),
        new("Seen-battle-triangles", "k", 240, CountTriangles),
        new("Seen-battle-to-bare-loop", "x", 1.3, ToBareLoop),
    ];

    /// <summary>Opens the battle. The returned action runs a frame with a fixed step in it, which is more work than most frames have.</summary>
    internal static Action Fight()
    {
        Device.ScreenSize = new Vector2(720, 1280);
        var foes = Enumerable.Range(0, 45 - Elites.Length).Select(i => Crowd[i % Crowd.Length]).Concat(Elites);
        BattleBenchmarks.OpenEndless(Heroes.Select(hero => new Contender(hero)), foes.Select(foe => new Contender(foe)), "scene/arena_a");
        CameraManager.Instance.Init();
        CameraManager.Instance.SetCameraType(ECameraType.Normal);
        LocalPlayerManager.Instance.SetLocalPlayer(EntityManager.Instance.PlayerSideEntities[0]);
        GameSettings.SetDamagePopups(true);
        for (var i = 0; i < 1500; i++) Step();
        return Step;

        static void Step() => Host.Step(Clock.FixedStep);
    }

    /// <summary>Returns the median number of triangles in a frame, in thousands.</summary>
    private static double CountTriangles()
    {
        var step = Battle.Value;
        var counts = new List<long>();
        for (var i = 0; i < 200; i++)
        {
            step();
            counts.Add(Triangles());
        }
        counts.Sort();
        return counts[counts.Count / 2] / 1000.0;
    }

    /// <summary>Returns the number of triangles in the last frame.</summary>
    internal static long Triangles()
    {
        var sum = 0L;
        foreach (ref readonly var item in Host.Frame[0].Items) sum += (item.Mesh?.Indices.Length ?? item.Count) / 3;
        return sum;
    }

    private static double ToBareLoop()
    {
        var window = DrawingBenchmarks.Window;
        _ = Battle.Value;
        Host.Frame.RenderScale = 0.25f;
        window.Step(1 / 60f);
        return Measure.Ratio(() => window.Step(1 / 60f), new BareLoop(Host.Frame).Draw);
    }
}
