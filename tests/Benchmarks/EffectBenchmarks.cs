using Engine;

namespace Benchmarks;

/// <summary>Measures how long the effects of a full battle take in each frame.</summary>
public static class EffectBenchmarks
{
    public static Benchmark[] All =>
    [
        new("Moving-200-effects", "ms", 1, () => Measure.Milliseconds(Shots())),
    ];

    /// <summary>Shows 200 shots with trail, glow and sparks. The returned action runs a frame in which all of them move.</summary>
    private static Action Shots()
    {
        Host.Reset();
        Host.Headless = false;
        var camera = SceneObject.CreateWith<SceneCamera>("Camera");
        camera.Transform.Position = new Vector3(0, 20, 0);
        camera.Transform.EulerAngles = new Vector3(90, 0, 0);
        var move = AddShots();
        return () =>
        {
            move();
            Host.Step(1 / 60f);
        };
    }

    /// <summary>Adds 200 shots. The returned action moves them on.</summary>
    internal static Action AddShots()
    {
        var (template, _) = TemplateReader.Read("shot.xml", """
            <Object>
              <Trail width="0.42" life="0.2"/>
              <ParticleEmitter mark="glow" local="true" burst="1" life="0" size="0.6"/>
              <ParticleEmitter mark="star" rate="30" life="0.35" vary="0.5" ring="0.1" depth="1" turn="90" size="0.12,0.1,0" colour="#FFFFFF,#FF8800"/>
            </Object>
            """);
        var shots = Enumerable.Range(0, 200).Select(_ => Templates.Copy(template!, null)).ToArray();
        var frame = 0;
        return () =>
        {
            frame++;
            for (var i = 0; i < shots.Length; i++) shots[i].Transform.Position = new Vector3(i % 20 - 10, 0, (frame + i) % 80 * 0.2f - 8);
        };
    }
}
