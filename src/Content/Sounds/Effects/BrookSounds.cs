namespace Content.Sounds;

/// <summary>Sounds of the mini-game at the brook. The bud leaps on every beat, so leaps are quieter than the music.</summary>
public static class BrookSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        ["bounce"] = () => new SoundBuilder(-27).Tone(260, 480, 0.09f, 1, rise: 0.006f).Noise(900, 2200, 0.06f, 0.3f, focus: 2)
            .Notes("pizzicato", "g3", level: 0.4f, length: 0.05f),
        ["splash"] = () => new SoundBuilder(-18).Tone(420, 90, 0.16f, 1).Noise(700, 3800, 0.5f, 1.2f, 0.03f, 0.05f, 0.9f)
            .Noise(3200, 1800, 0.7f, 0.4f, 0.1f, 0.1f, 2, 3)
            .Tone(300, 700, 0.07f, 0.5f, 0.32f, rise: 0.01f).Tone(380, 900, 0.07f, 0.4f, 0.45f, rise: 0.01f).Room(0.2f),
        ["spring-star"] = () => new SoundBuilder(-15).Notes("harp", "g4 b4 d5 g5 b5 d6", 0.045f).Notes("bells", "g6 d7 g7", 0.08f, 0.9f, 0.2f)
            .Notes("brass", "g4+b4+d5", at: 0.25f, length: 0.45f, level: 0.9f).Noise(2500, 9000, 0.5f, 0.3f, 0.1f, 0.3f).Room(0.4f, 0.15f),
    };
}
