using Engine;

namespace Benchmarks;

/// <summary>Measures a whole frame of a very full battle, up to the point where it would be drawn.</summary>
public static class FramePromises
{
    public static Promise[] All =>
    [
        new("Frame-of-200-units-200-effects-and-display", "ms", 3, () => Measure.Milliseconds(Battle())),
        new("Frame-of-200-units-200-effects-and-display-allocation", "B", 0, () => Measure.Bytes(Battle())),
    ];

    private static Action Battle()
    {
        var change = InterfacePromises.AddBattleDisplay(InterfacePromises.Canvas());
        var camera = SceneObject.With<SceneCamera>("Camera");
        camera.Transform.Position = new Vector3(0, 20, 0);
        camera.Transform.EulerAngles = new Vector3(90, 0, 0);
        FigurePromises.AddRunners();
        var move = EffectPromises.AddShots();
        return () =>
        {
            change();
            move();
            Host.Step(1 / 60f);
        };
    }
}
