namespace Content.Sounds;

/// <summary>Sounds of the mini-game at the brook. The bud leaps on every beat, so leaps are quieter than the music.</summary>
public static class BrookSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        ["bounce"] = () => new SoundBuilder(loudness: -27)
            .Tone(from: 260, to: 480, length: 0.09f, level: 1, rise: 0.006f) // the bud leaps
            .Noise(from: 900, to: 2200, length: 0.06f, level: 0.3f, focus: 2) // a few drops
            .Notes("pizzicato", "g3", level: 0.4f, length: 0.05f),
        ["splash"] = () => new SoundBuilder(loudness: -18)
            .Tone(from: 420, to: 90, length: 0.16f, level: 1) // the fall into the water
            .Noise(from: 700, to: 3800, length: 0.5f, level: 1.2f, at: 0.03f, rise: 0.05f, focus: 0.9f) // the splash
            .Noise(from: 3200, to: 1800, length: 0.7f, level: 0.4f, at: 0.1f, rise: 0.1f, focus: 2, grain: 3) // spray
            .Tone(from: 300, to: 700, length: 0.07f, level: 0.5f, at: 0.32f, rise: 0.01f) // two bubbles
            .Tone(from: 380, to: 900, length: 0.07f, level: 0.4f, at: 0.45f, rise: 0.01f)
            .Room(reverb: 0.2f),
        ["spring-star"] = () => new SoundBuilder(loudness: -15)
            .Notes("harp", "g4 b4 d5 g5 b5 d6", step: 0.045f)
            .Notes("bells", "g6 d7 g7", step: 0.08f, level: 0.9f, at: 0.2f)
            .Notes("brass", "g4+b4+d5", at: 0.25f, length: 0.45f, level: 0.9f)
            .Noise(from: 2500, to: 9000, length: 0.5f, level: 0.3f, at: 0.1f, rise: 0.3f)
            .Room(reverb: 0.4f, echo: 0.15f),
    };
}
