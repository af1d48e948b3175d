using Content;
using Desktop;
using Engine;

namespace Benchmarks;

/// <summary>Compares the time that the game takes for a frame with the minimum, see <see cref="BareLoop"/>.</summary>
public static class DrawingBenchmarks
{
    private static GameWindow? window;

    /// <summary>The window of all measurements: a second one would not open.</summary>
    internal static GameWindow Window => window ??= new GameWindow("Benchmarks", isSilent: true);

    public static Benchmark[] All =>
    [
        new("Drawing-200-units-200-effects-to-bare-loop", "x", 1.3, ToBareLoop),
        new("Drawing-200-units-200-effects-allocation", "B", 0, () =>
        {
            OpenBattle();
            return Measure.Bytes(PlayFrame);
        }),
    ];

    private static double ToBareLoop()
    {
        OpenBattle();
        for (var i = 0; i < 30; i++) PlayFrame();
        return Measure.Ratio(PlayFrame, new BareLoop(Host.Frame).Draw);
    }

    /// <summary>Plays so short a frame that hardly any contains a fixed step.</summary>
    private static void PlayFrame() => Window.Step(1 / 600f);

    /// <summary>
    /// Shows 200 running units, each with an effect on it. The resolution is very low: otherwise most of the time would go into pixels,
    /// and the result would say little about the rest.
    /// </summary>
    private static void OpenBattle()
    {
        Host.Reset();
        _ = Window;
        Host.Headless = false;
        Host.Frame.RenderScale = 0.05f;
        var camera = SceneObject.CreateWith<SceneCamera>("Camera");
        camera.Leans = true;
        camera.Transform.EulerAngles = new Vector3(67, 0, 0);
        camera.Transform.Position = camera.Transform.Forward * -19;

        var template = ModelReader.MakeTemplate("Sporeling", ModelReader.Read(Models.Build(Roster.Find("Sporeling"), 0.3f)));
        for (var i = 0; i < 200; i++)
        {
            var unit = Templates.Copy(template, null);
            unit.Transform.Position = new Vector3(i % 10 - 4.5f, 0, i / 10 * 0.8f - 7);
            unit.Get<Animator>()!.Play(NameHash.Of("Run"), 0, i / 200f);
            var sparks = SceneObject.CreateWith<ParticleEmitter>("Sparks", unit.Transform);
            sparks.Rate = 20;
            sparks.Life = 0.5f;
            sparks.Speed = 2;
            sparks.Size = [0.2f];
        }
    }
}
