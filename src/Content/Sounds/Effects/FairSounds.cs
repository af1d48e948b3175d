namespace Content.Sounds;

/// <summary>Sounds of the mini-game in which blades are thrown. There are up to four throws a second, so only the end of a wheel is long.</summary>
public static class FairSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        ["toss"] = () => new SoundBuilder(loudness: -25).Noise(1100, 5600, length: 0.11f, level: 1, rise: 0.03f, focus: 2)
            .Tone(700, 1500, length: 0.07f, level: 0.25f, rise: 0.01f),
        ["thud"] = () => new SoundBuilder(loudness: -19).Tone(310, 150, length: 0.08f, level: 1.5f).Tone(760, 520, length: 0.04f, level: 0.7f)
            .Noise(2600, 900, length: 0.045f, level: 0.9f).Noise(3600, 2400, length: 0.12f, level: 0.35f, at: 0.02f, grain: 4)
            .Tone(118, 70, length: 0.14f, level: 0.9f),
        ["bite"] = () => new SoundBuilder(loudness: -20).Noise(3200, 1500, length: 0.09f, level: 1.1f, grain: 4)
            .Tone(420, 950, length: 0.07f, level: 0.8f, at: 0.01f).Notes("bells", "a6 d7", step: 0.05f, level: 0.6f, at: 0.03f).Room(reverb: 0.2f),
        ["clash"] = () => new SoundBuilder(loudness: -16).Tone(2380, 2340, length: 0.5f, level: 0.8f, bend: 3, ratio: 1.41f)
            .Tone(3560, 3500, length: 0.35f, level: 0.5f, bend: 2, ratio: 1.73f).Noise(6500, 2500, length: 0.1f, level: 1.3f)
            .Tone(240, 70, length: 0.15f, level: 1.2f).Notes("clarinet", "e4 d4 a3", step: 0.13f, level: 0.7f, at: 0.22f, length: 0.18f).Room(reverb: 0.3f),
        ["shatter"] = () => new SoundBuilder(loudness: -15).Noise(4200, 350, length: 0.3f, level: 1.4f).Tone(190, 45, length: 0.35f, level: 1.7f)
            .Noise(3000, 1800, length: 0.55f, level: 0.7f, at: 0.04f, grain: 3).Notes("brass", "c4+g4+c5+e5", at: 0.03f, length: 0.3f, level: 1.1f)
            .Notes("bells", "g6 c7 e7 g7", step: 0.06f, level: 0.7f, at: 0.08f).Notes("cymbal", "x", at: 0.02f, level: 0.5f).Room(reverb: 0.35f),
        ["roll-up"] = () => new SoundBuilder(loudness: -17).Notes("snare", "x x x x x x x x x x", step: 0.055f, level: 0.8f, strength: 0.5f)
            .Notes("taiko", "x . . x", step: 0.14f).Notes("brass", "g4+d5 a4+e5 c5+g5", step: 0.19f, level: 1.1f, at: 0.02f, length: 0.16f)
            .Notes("cymbal", "x", at: 0.58f, level: 0.6f).Room(reverb: 0.3f),
    };
}
