using System.Diagnostics;
using Client;
using Engine;
using Raylib_cs;

namespace Benchmarks;

/// <summary>Measures a battle without a graphics card. A separate process draws it with the same software renderer on every machine.</summary>
public static class SoftwareBenchmarks
{
    /// <summary>Argument with which this program draws a battle and prints how long a frame takes.</summary>
    public const string Draw = "--software";

    /// <summary>Argument with which this program draws fog and marks for the first time, and prints how long this frame and later ones take.</summary>
    public const string Surprise = "--surprise";

    /// <summary>Resolution of the 3D picture at the lowest quality, with which a new game starts.</summary>
    private const float Scale = 0.45f;

    private const int Layers = 10;

    public static Benchmark[] All =>
    [
        new("Battle-without-card-to-plain-layers", "x", 2.2, () => RunChild()[0]),
        // Depends on the machine, so it is printed but has no limit.
        new("Battle-without-card", "ms", double.PositiveInfinity, () => RunChild()[1]),
        new("First-fog-and-marks-to-later-ones", "x", 3, () =>
        {
            var times = RunChild(Surprise);
            return times[0] / times[1];
        }),
    ];

    public static int DrawBattle()
    {
        OpenBattle();
        Console.WriteLine(Measure.Ratio(DrawFrame, DrawLayers));
        Console.WriteLine(Measure.Milliseconds(DrawFrame));
        return 0;
    }

    public static int DrawSurprise()
    {
        OpenBattle();
        for (var i = 0; i < 40; i++) DrawFrame();
        SceneObject.CreateWith<PostVolume>("Fog").Intensity = 1;
        var hero = LocalPlayerManager.Instance.LocalPlayer!.Transform;
        foreach (var shape in Enum.GetValues<Mark>()) SceneObject.CreateWith<DiscMark>("Mark", hero).Shape = shape;
        var start = Stopwatch.GetTimestamp();
        DrawFrame();
        Console.WriteLine(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        Console.WriteLine(Measure.Milliseconds(DrawFrame));
        return 0;
    }

    /// <summary>Measures in a process whose driver keeps no shaders from earlier starts: they would hide how long the first frame takes.</summary>
    private static double[] RunChild(string word = Draw) => ChildProcess.Run(word, new() { ["LIBGL_ALWAYS_SOFTWARE"] = "1", ["MESA_SHADER_CACHE_DISABLE"] = "true" });

    private static void OpenBattle()
    {
        Log.Sink = (_, _) => { };
        _ = DrawingBenchmarks.Window;
        Rand.Seed(1);
        ViewBenchmarks.Fight();
        Host.Frame.RenderScale = Scale;
    }

    private static void DrawFrame() => DrawingBenchmarks.Window.Step(0);

    /// <summary>Fills the window ten times with a plain colour, to compare the battle with how fast this machine fills pixels.</summary>
    private static void DrawLayers()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        for (var i = 0; i < Layers; i++) Raylib.DrawRectangle(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight(), new Color(200, 120, 40 + i, 100));
        Raylib.EndDrawing();
    }
}
