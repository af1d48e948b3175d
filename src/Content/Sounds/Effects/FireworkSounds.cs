namespace Content.Sounds;

/// <summary>Sounds of the mini-game of New Year's Eve. Many fireworks explode within a second, so only the last one of a row is long and has an echo.</summary>
public static class FireworkSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        ["firework-pop"] = () => new SoundBuilder(-23).Tone(310, 90, 0.08f, 1.2f).Noise(2600, 600, 0.07f, 1).Noise(6000, 4500, 0.12f, 0.3f, 0.03f, grain: 3),
        ["firework-rise"] = () => new SoundBuilder(-29).Tone(700, 2100, 0.38f, 0.7f, rise: 0.05f, wobble: 0.4f, rate: 24)
            .Noise(1800, 5200, 0.36f, 0.7f, rise: 0.08f, focus: 2, move: 0.3f),
        ["firework-burst"] = () => new SoundBuilder(-21).Tone(170, 52, 0.24f, 1.5f).Noise(1500, 260, 0.26f, 1.1f)
            .Noise(5200, 3600, 0.7f, 0.45f, 0.1f, 0.05f, grain: 3).Room(0.3f),
        ["firework-grand"] = () => new SoundBuilder(-16).Tone(130, 34, 0.7f, 1.9f).Noise(1700, 130, 0.75f, 1.3f)
            .Noise(5600, 3000, 1.5f, 0.6f, 0.16f, 0.1f, grain: 3).Notes("timpani", "c2", level: 0.8f).Notes("cymbal", "x", at: 0.02f, level: 0.5f)
            .Notes("bells", "c7 g6 e7 c7", 0.07f, 0.35f, 0.12f).Room(0.45f, 0.15f),
        ["firework-land"] = () => new SoundBuilder(-30).Notes("block", "x", strength: 0.45f).Tone(240, 150, 0.05f, 0.7f),
        ["firework-new"] = () => new SoundBuilder(-29).Notes("marimba", "c5+g5", length: 0.06f, strength: 0.5f).Tone(420, 820, 0.07f, 0.4f),
        ["clock-tick"] = () => new SoundBuilder(-25).Notes("block", "x", strength: 0.6f).Notes("rim", "x", at: 0.09f, level: 0.4f).Tone(1300, 1150, 0.03f, 0.3f),
        ["midnight"] = () => new SoundBuilder(-15).Notes("bells", "c5+g5 c5+g5 c5+g5", 0.5f, 1.4f, length: 0.6f).Notes("timpani", "c2 g2 c2", 0.5f, 0.7f)
            .Notes("choir", "c4+g4+c5+e5", at: 0.5f, length: 1.3f, level: 0.9f).Notes("brass", "e5 g5 a5 d6 c6", 0.12f, 0.9f, 1, 0.14f).Room(0.5f, 0.2f),
    };
}
