using Engine;
using Raylib_cs;

namespace Benchmarks;

/// <summary>A battle flows without a graphics card too. A program of its own draws it, so that the same software does it everywhere.</summary>
public static class SoftwarePromises
{
    /// <summary>Makes this program draw the battle, and tell how long a picture took.</summary>
    public const string Draw = "--software";

    /// <summary>As a game that has just been started shows it.</summary>
    private const float Scale = 0.45f;

    private const int Layers = 10;

    public static Promise[] All =>
    [
        new("Battle-without-card-to-plain-layers", "x", 2.2, () => Take()[0]),
        // Depends on the machine, and is told only.
        new("Battle-without-card", "ms", double.PositiveInfinity, () => Take()[1]),
    ];

    public static int DrawBattle()
    {
        Log.Sink = (_, _) => { };
        var window = DrawingPromises.Window;
        Rand.Seed(1);
        ViewPromises.Fight();
        Host.Frame.RenderScale = Scale;
        Console.WriteLine(Measure.Ratio(DrawPicture, DrawLayers));
        Console.WriteLine(Measure.Milliseconds(DrawPicture));
        return 0;

        void DrawPicture() => window.Step(0);
    }

    private static double[] Take() => OwnProgram.Run(Draw, new() { ["LIBGL_ALWAYS_SOFTWARE"] = "1" });

    /// <summary>The window is filled with plain colour, ten times over.</summary>
    private static void DrawLayers()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        for (var i = 0; i < Layers; i++) Raylib.DrawRectangle(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight(), new Color(200, 120, 40 + i, 100));
        Raylib.EndDrawing();
    }
}
