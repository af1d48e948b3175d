using System.Diagnostics;
using Client;
using Engine;
using Raylib_cs;

namespace Benchmarks;

/// <summary>A battle flows without a graphics card too. A program of its own draws it, so that the same software does it everywhere.</summary>
public static class SoftwarePromises
{
    /// <summary>Makes this program draw the battle, and tell how long a picture took.</summary>
    public const string Draw = "--software";

    /// <summary>Makes this program draw what a battle has not shown yet, and tell how long that picture took, and later ones.</summary>
    public const string Surprise = "--surprise";

    /// <summary>As a game that has just been started shows it.</summary>
    private const float Scale = 0.45f;

    private const int Layers = 10;

    public static Promise[] All =>
    [
        new("Battle-without-card-to-plain-layers", "x", 2.2, () => Take()[0]),
        // Depends on the machine, and is told only.
        new("Battle-without-card", "ms", double.PositiveInfinity, () => Take()[1]),
        new("First-fog-and-marks-to-later-ones", "x", 3, () =>
        {
            var times = Take(Surprise);
            return times[0] / times[1];
        }),
    ];

    public static int DrawBattle()
    {
        OpenBattle();
        Console.WriteLine(Measure.Ratio(DrawPicture, DrawLayers));
        Console.WriteLine(Measure.Milliseconds(DrawPicture));
        return 0;
    }

    public static int DrawSurprise()
    {
        OpenBattle();
        for (var i = 0; i < 40; i++) DrawPicture();
        SceneObject.With<PostVolume>("Fog").Intensity = 1;
        var hero = LocalPlayerManager.Instance.LocalPlayer!.Transform;
        foreach (var shape in Enum.GetValues<Mark>()) SceneObject.With<DiscMark>("Mark", hero).Shape = shape;
        var start = Stopwatch.GetTimestamp();
        DrawPicture();
        Console.WriteLine(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        Console.WriteLine(Measure.Milliseconds(DrawPicture));
        return 0;
    }

    /// <summary>What drivers remember of earlier starts would hide how long the first picture takes.</summary>
    private static double[] Take(string word = Draw) => OwnProgram.Run(word, new() { ["LIBGL_ALWAYS_SOFTWARE"] = "1", ["MESA_SHADER_CACHE_DISABLE"] = "true" });

    private static void OpenBattle()
    {
        Log.Sink = (_, _) => { };
        _ = DrawingPromises.Window;
        Rand.Seed(1);
        ViewPromises.Fight();
        Host.Frame.RenderScale = Scale;
    }

    private static void DrawPicture() => DrawingPromises.Window.Step(0);

    /// <summary>The window is filled with plain colour, ten times over.</summary>
    private static void DrawLayers()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        for (var i = 0; i < Layers; i++) Raylib.DrawRectangle(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight(), new Color(200, 120, 40 + i, 100));
        Raylib.EndDrawing();
    }
}
