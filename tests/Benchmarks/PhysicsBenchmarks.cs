using Engine;

namespace Benchmarks;

/// <summary>Measures how long the physics of a full battle takes in each step.</summary>
public static class PhysicsBenchmarks
{
    private const float Step = 0.04f;

    public static Benchmark[] All => [new("Crowd-of-200-and-400-parked", "ms", 4, () => Measure.Milliseconds(Crowd()))];

    /// <summary>Adds 200 units that push towards the middle, and 400 that are parked like unused ones. The returned action runs a step.</summary>
    private static Action Crowd()
    {
        Host.Reset();
        var ground = new SceneObject("Ground") { Layer = Layers.Ground };
        ground.Transform.Position = new Vector3(0, -1, 0);
        ground.Add(new Collider { Size = new Vector3(100, 2, 100) });
        var random = new Rand(3);
        var crowd = Enumerable.Range(0, 200).Select(_ => Unit(new Vector3(random.Range(-9f, 9f), 0, random.Range(-3.4f, 3.4f)))).ToArray();
        for (var i = 0; i < 400; i++) Unit(Parking.Position);
        return () =>
        {
            foreach (var unit in crowd)
            {
                var offset = -unit.Transform.Position with { Y = 0 };
                unit.Velocity = offset.Length() > 0.1f ? Vector3.Normalize(offset) * 3 : default;
            }
            Host.Step(Step);
        };
    }

    private static Body Unit(Vector3 position)
    {
        var unit = new SceneObject("Unit") { Layer = Layers.Monster };
        unit.Transform.Position = position;
        unit.Add(new Collider { Shape = ColliderShape.Capsule, Size = new Vector3(1, 2, 1), Centre = Vector3.UnitY });
        return (Body)unit.Add(new Body { Upright = true });
    }
}
