namespace Content.Sounds;

/// <summary>Sounds of upgrades to heroes, equipment and buildings. Most begin with noise, as of hard work, and end with bright notes.</summary>
public static class DevelopmentSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        ["upgrade"] = () => new SoundBuilder(loudness: -18).Noise(400, 4000, length: 0.3f, level: 0.4f, rise: 0.2f).Notes("harp", "c4 g4 c5 e5 g5", step: 0.05f)
            .Notes("brass", "c4+g4+e5", at: 0.26f, length: 0.35f, level: 1.3f).Notes("bells", "c7", at: 0.28f, level: 0.6f).Room(reverb: 0.35f),
        ["refine"] = () => new SoundBuilder(loudness: -18).Noise(1500, 8000, length: 0.4f, level: 0.4f, rise: 0.3f)
            .Notes("bells", "e6 g6 a6 d7 c7", step: 0.09f).Notes("strings", "c4+g4+e5", at: 0.3f, length: 0.6f, level: 1.2f)
            .Room(reverb: 0.45f, echo: 0.25f),
        ["break-success"] = () => Strain(new SoundBuilder(loudness: -16)).Noise(5000, 900, length: 0.35f, level: 1.2f, at: 0.6f, grain: 2)
            .Tone(160, 45, length: 0.4f, level: 1.5f, at: 0.6f).Notes("brass", "c4+g4+c5+e5", at: 0.66f, length: 0.7f, level: 1.3f)
            .Notes("bells", "g6 c7 e7 g7", step: 0.06f, level: 0.7f, at: 0.68f).Notes("cymbal", "x", at: 0.62f, level: 0.5f).Room(reverb: 0.4f),
        ["break-failure"] = () => Strain(new SoundBuilder(loudness: -19)).Tone(150, 50, length: 0.3f, level: 1.2f, at: 0.6f)
            .Noise(700, 200, length: 0.3f, level: 0.9f, at: 0.6f).Notes("clarinet", "e4 d4 a3", step: 0.16f, level: 0.9f, at: 0.7f, length: 0.2f)
            .Room(reverb: 0.25f),
        ["merge"] = () => new SoundBuilder(loudness: -18).Noise(500, 3500, length: 0.3f, level: 0.6f, rise: 0.2f, side: -0.7f, move: 0.6f)
            .Noise(500, 3500, length: 0.3f, level: 0.6f, rise: 0.2f, side: 0.7f, move: -0.6f).Tone(260, 880, length: 0.3f, level: 0.4f, rise: 0.2f)
            .Tone(500, 180, length: 0.12f, level: 0.9f, at: 0.3f).Notes("musicbox", "c5+g5+e6", at: 0.32f, length: 0.5f, level: 1.3f)
            .Notes("harp", "g4 c5 e5 g5", step: 0.03f, level: 0.7f, at: 0.32f).Room(reverb: 0.4f),
        ["equip"] = () => Metal(new SoundBuilder(loudness: -20), 0.05f).Noise(900, 400, length: 0.08f, level: 0.9f).Tone(180, 110, length: 0.08f)
            .Room(reverb: 0.18f),
        ["unequip"] = () => Metal(new SoundBuilder(loudness: -24), 0).Noise(500, 1300, length: 0.1f, level: 0.7f, at: 0.03f, rise: 0.04f).Room(reverb: 0.12f),
        ["socket"] = () => new SoundBuilder(loudness: -20).Noise(3000, 2000, length: 0.02f).Tone(320, 240, length: 0.05f)
            .Notes("bells", "a6+e7", at: 0.05f, length: 0.4f).Tone(1760, 1760, length: 0.5f, level: 0.2f, at: 0.05f, wobble: 0.15f, rate: 7)
            .Room(reverb: 0.4f, echo: 0.2f),
        ["talent"] = () => new SoundBuilder(loudness: -18).Notes("harp", "g3 c4 d4 e4 g4 a4 c5 d5 e5", step: 0.04f)
            .Notes("choir", "c4+g4+d5", at: 0.2f, length: 0.5f, level: 1.1f).Notes("bells", "e6 g6", step: 0.1f, level: 0.6f, at: 0.38f)
            .Room(reverb: 0.5f, echo: 0.2f),
        ["temple"] = () => new SoundBuilder(loudness: -17).Notes("timpani", "c2", level: 0.8f)
            .Tone(131, 130, length: 2.2f, level: 0.8f, bend: 2.5f, ratio: 1.4f).Tone(392, 391, length: 1.6f, level: 0.3f)
            .Notes("monks", "c3+g3+c4", at: 0.1f, length: 1, level: 1.2f).Room(reverb: 0.6f),
        ["unlock"] = () => new SoundBuilder(loudness: -19).Notes("rim", "x x", step: 0.07f, level: 0.7f)
            .Tone(240, 380, length: 0.06f, level: 0.9f, at: 0.12f).Notes("musicbox", "g5 c6 e6", step: 0.08f, level: 1, at: 0.17f)
            .Notes("strings", "c4+e4+g4", at: 0.25f, length: 0.5f, level: 1.2f).Room(reverb: 0.35f),
        ["build"] = () => Knock(Knock(Knock(new SoundBuilder(loudness: -19), 0), 0.17f), 0.34f).Notes("brass", "g4+c5", at: 0.5f, length: 0.25f, level: 0.8f)
            .Notes("bells", "c7", at: 0.5f).Room(reverb: 0.25f),
        ["order"] = () => new SoundBuilder(loudness: -21).Noise(1800, 3500, length: 0.12f, level: 0.6f, rise: 0.06f, move: 0.3f)
            .Tone(220, 120, length: 0.07f, level: 1, at: 0.13f).Notes("marimba", "c5 g5", step: 0.07f, level: 0.8f, at: 0.16f).Room(reverb: 0.2f),
        ["reset"] = () => new SoundBuilder(loudness: -21).Noise(4000, 400, length: 0.5f, level: 0.5f, rise: 0.1f, move: -0.5f)
            .Notes("harp", "e5 d5 c5 a4 g4 e4 d4 c4", step: 0.05f).Room(reverb: 0.35f, echo: 0.2f),
    };

    /// <summary>Adds the sound of something that is shaken until it breaks.</summary>
    private static SoundBuilder Strain(SoundBuilder sound) =>
        sound.Tone(90, 260, length: 0.6f, level: 0.8f, wave: Wave.Triangle, rise: 0.5f, wobble: 1.2f, rate: 17)
            .Noise(400, 3000, length: 0.6f, level: 0.5f, rise: 0.5f, grain: 2).Notes("tom", "x x x x x", step: 0.12f, level: 0.5f);

    private static SoundBuilder Metal(SoundBuilder sound, float at) =>
        sound.Tone(1240, 1235, length: 0.22f, level: 0.7f, at, bend: 3, ratio: 1.73f)
            .Tone(2870, 2860, length: 0.15f, level: 0.3f, at + 0.01f, bend: 2, ratio: 1.31f).Noise(5200, 4200, length: 0.06f, level: 0.6f, at, focus: 3);

    private static SoundBuilder Knock(SoundBuilder sound, float at) =>
        sound.Tone(420, 300, length: 0.07f, level: 1.2f, at).Tone(1900, 1880, length: 0.12f, level: 0.45f, at, bend: 2)
            .Noise(2200, 1200, length: 0.03f, level: 0.8f, at);
}
