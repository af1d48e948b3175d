namespace Engine;

/// <summary>Advances all active emitters of particles, except those that the game advances with <see cref="ParticleEmitter.Simulate"/>.</summary>
public static class Emitters
{
    private static readonly List<ParticleEmitter> Active = [];

    /// <summary>Random numbers for effects. They are separate from those of the game, so that drawing cannot change how a fight goes.</summary>
    internal static Rand Random { get; } = new(1);

    internal static void Update()
    {
        foreach (var emitter in Active) emitter.AutoAdvance(Clock.EffectDelta);
    }

    internal static void Add(ParticleEmitter emitter) => Active.Add(emitter);

    internal static void Remove(ParticleEmitter emitter) => Active.Remove(emitter);
}
