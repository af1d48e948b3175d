using Engine;

namespace Benchmarks;

/// <summary>Measures a whole frame of a very full battle, up to the point where it would be drawn.</summary>
public static class FrameBenchmarks
{
    public static Benchmark[] All =>
    [
        new("Frame-of-200-units-200-effects-and-display", "ms", 3, () => Measure.Milliseconds(Battle())),
        new("Frame-of-200-units-200-effects-and-display-allocation", "B", 0, () => Measure.Bytes(Battle())),
    ];

    private static Action Battle()
    {
        var change = InterfaceBenchmarks.AddBattleDisplay(InterfaceBenchmarks.Canvas());
        var camera = SceneObject.CreateWith<SceneCamera>("Camera");
        camera.Transform.Position = new Vector3(0, 20, 0);
        camera.Transform.EulerAngles = new Vector3(90, 0, 0);
        FigureBenchmarks.AddRunners();
        var move = EffectBenchmarks.AddShots();
        return () =>
        {
            change();
            move();
            Host.Step(1 / 60f);
        };
    }
}
