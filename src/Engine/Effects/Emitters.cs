namespace Engine;

/// <summary>Moves the particles that run by themselves.</summary>
public static class Emitters
{
    private static readonly List<ParticleEmitter> Awake = [];

    /// <summary>Apart from the game's own chance: what a fight looks like must not change how it goes.</summary>
    internal static Rand Chance { get; } = new(1);

    internal static void Update()
    {
        foreach (var emitter in Awake) emitter.RunByItself(Clock.Delta);
    }

    internal static void Add(ParticleEmitter emitter) => Awake.Add(emitter);

    internal static void Remove(ParticleEmitter emitter) => Awake.Remove(emitter);
}
