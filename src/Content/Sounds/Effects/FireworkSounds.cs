namespace Content.Sounds;

/// <summary>Sounds of the mini-game of New Year's Eve. Many fireworks explode within a second, so only the last one of a row is long and has an echo.</summary>
public static class FireworkSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        ["firework-pop"] = () => new SoundBuilder(loudness: -23)
            .Tone(from: 310, to: 90, length: 0.08f, level: 1.2f) // the shot
            .Noise(from: 2600, to: 600, length: 0.07f, level: 1) // smoke
            .Noise(from: 6000, to: 4500, length: 0.12f, level: 0.3f, at: 0.03f, grain: 3), // sparks
        ["firework-rise"] = () => new SoundBuilder(loudness: -29)
            .Tone(from: 700, to: 2100, length: 0.38f, level: 0.7f, rise: 0.05f, wobble: 0.4f, rate: 24) // a whistle
            .Noise(from: 1800, to: 5200, length: 0.36f, level: 0.7f, rise: 0.08f, focus: 2, move: 0.3f), // the tail of sparks
        ["firework-burst"] = () => new SoundBuilder(loudness: -21)
            .Tone(from: 170, to: 52, length: 0.24f, level: 1.5f) // a deep boom
            .Noise(from: 1500, to: 260, length: 0.26f, level: 1.1f) // the blast
            .Noise(from: 5200, to: 3600, length: 0.7f, level: 0.45f, at: 0.1f, rise: 0.05f, grain: 3) // sparks rain down
            .Room(reverb: 0.3f),
        ["firework-grand"] = () => new SoundBuilder(loudness: -16)
            .Tone(from: 130, to: 34, length: 0.7f, level: 1.9f) // a deep boom
            .Noise(from: 1700, to: 130, length: 0.75f, level: 1.3f) // the blast
            .Noise(from: 5600, to: 3000, length: 1.5f, level: 0.6f, at: 0.16f, rise: 0.1f, grain: 3) // sparks rain down
            .Notes("timpani", "c2", level: 0.8f)
            .Notes("cymbal", "x", at: 0.02f, level: 0.5f)
            .Notes("bells", "c7 g6 e7 c7", step: 0.07f, level: 0.35f, at: 0.12f)
            .Room(reverb: 0.45f, echo: 0.15f),
        ["firework-land"] = () => new SoundBuilder(loudness: -30)
            .Notes("block", "x", strength: 0.45f)
            .Tone(from: 240, to: 150, length: 0.05f, level: 0.7f), // the ground
        ["firework-new"] = () => new SoundBuilder(loudness: -29)
            .Notes("marimba", "c5+g5", length: 0.06f, strength: 0.5f)
            .Tone(from: 420, to: 820, length: 0.07f, level: 0.4f), // a small jump
        ["clock-tick"] = () => new SoundBuilder(loudness: -25)
            .Notes("block", "x", strength: 0.6f)
            .Notes("rim", "x", at: 0.09f, level: 0.4f)
            .Tone(from: 1300, to: 1150, length: 0.03f, level: 0.3f), // the hand
        ["midnight"] = () => new SoundBuilder(loudness: -15)
            .Notes("bells", "c5+g5 c5+g5 c5+g5", step: 0.5f, level: 1.4f, length: 0.6f)
            .Notes("timpani", "c2 g2 c2", step: 0.5f, level: 0.7f)
            .Notes("choir", "c4+g4+c5+e5", at: 0.5f, length: 1.3f, level: 0.9f)
            .Notes("brass", "e5 g5 a5 d6 c6", step: 0.12f, level: 0.9f, at: 1, length: 0.14f)
            .Room(reverb: 0.5f, echo: 0.2f),
    };
}
