using Content;
using Engine;

namespace Benchmarks;

/// <summary>Measures how long the animation of many figures takes in each frame.</summary>
public static class FigureBenchmarks
{
    public static Benchmark[] All =>
    [
        new("Posing-200-figures", "ms", 0.5, () => Measure.Milliseconds(RunningCrowd())),
        new("Posing-200-figures-allocation", "B", 0, () => Measure.Bytes(RunningCrowd())),
    ];

    /// <summary>Shows 200 running heroes. The returned action runs a frame, in which each of them gets a new pose.</summary>
    private static Action RunningCrowd()
    {
        Host.Reset();
        AddRunners();
        return () => Host.Step(1 / 600f); // so short that hardly any frame contains a fixed step
    }

    internal static void AddRunners()
    {
        var template = ModelReader.MakeTemplate("Ember", ModelReader.Read(Models.Build(Roster.Find("Ember"), 0.3f)));
        for (var i = 0; i < 200; i++)
        {
            var figure = Templates.Copy(template, null);
            figure.Get<Animator>()!.Play(NameHash.Of("Run"), 0, i / 400f);
            // From now on this object follows the pose.
            figure.Get<ModelRenderer>()!.FindNode("Tool");
        }
    }
}
