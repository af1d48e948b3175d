namespace Content.Sounds;

/// <summary>Sounds of the mini-game in which blades are thrown. There are up to four throws a second, so only the end of a wheel is long.</summary>
public static class FairSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        ["toss"] = () => new SoundBuilder(-25).Noise(1100, 5600, 0.11f, 1, rise: 0.03f, focus: 2).Tone(700, 1500, 0.07f, 0.25f, rise: 0.01f),
        ["thud"] = () => new SoundBuilder(-19).Tone(310, 150, 0.08f, 1.5f).Tone(760, 520, 0.04f, 0.7f).Noise(2600, 900, 0.045f, 0.9f)
            .Noise(3600, 2400, 0.12f, 0.35f, 0.02f, grain: 4).Tone(118, 70, 0.14f, 0.9f),
        ["bite"] = () => new SoundBuilder(-20).Noise(3200, 1500, 0.09f, 1.1f, grain: 4).Tone(420, 950, 0.07f, 0.8f, 0.01f)
            .Notes("bells", "a6 d7", 0.05f, 0.6f, 0.03f).Room(0.2f),
        ["clash"] = () => new SoundBuilder(-16).Tone(2380, 2340, 0.5f, 0.8f, bend: 3, ratio: 1.41f).Tone(3560, 3500, 0.35f, 0.5f, bend: 2, ratio: 1.73f)
            .Noise(6500, 2500, 0.1f, 1.3f).Tone(240, 70, 0.15f, 1.2f).Notes("clarinet", "e4 d4 a3", 0.13f, 0.7f, 0.22f, 0.18f).Room(0.3f),
        ["shatter"] = () => new SoundBuilder(-15).Noise(4200, 350, 0.3f, 1.4f).Tone(190, 45, 0.35f, 1.7f).Noise(3000, 1800, 0.55f, 0.7f, 0.04f, grain: 3)
            .Notes("brass", "c4+g4+c5+e5", at: 0.03f, length: 0.3f, level: 1.1f).Notes("bells", "g6 c7 e7 g7", 0.06f, 0.7f, 0.08f)
            .Notes("cymbal", "x", at: 0.02f, level: 0.5f).Room(0.35f),
        ["roll-up"] = () => new SoundBuilder(-17).Notes("snare", "x x x x x x x x x x", 0.055f, 0.8f, strength: 0.5f).Notes("taiko", "x . . x", 0.14f)
            .Notes("brass", "g4+d5 a4+e5 c5+g5", 0.19f, 1.1f, 0.02f, 0.16f).Notes("cymbal", "x", at: 0.58f, level: 0.6f).Room(0.3f),
    };
}
