namespace Content.Sounds;

/// <summary>Sounds of the mini-game in which blades are thrown. There are up to four throws a second, so only the end of a wheel is long.</summary>
public static class FairSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        ["toss"] = () => new SoundBuilder(loudness: -25)
            .Noise(from: 1100, to: 5600, length: 0.11f, level: 1, rise: 0.03f, focus: 2) // the blade cuts the air
            .Tone(from: 700, to: 1500, length: 0.07f, level: 0.25f, rise: 0.01f), // it leaves the hand
        ["thud"] = () => new SoundBuilder(loudness: -19)
            .Tone(from: 310, to: 150, length: 0.08f, level: 1.5f) // the blade hits the wood
            .Tone(from: 760, to: 520, length: 0.04f, level: 0.7f) // its surface
            .Noise(from: 2600, to: 900, length: 0.045f, level: 0.9f) // the impact
            .Noise(from: 3600, to: 2400, length: 0.12f, level: 0.35f, at: 0.02f, grain: 4) // splinters
            .Tone(from: 118, to: 70, length: 0.14f, level: 0.9f), // the wheel trembles
        ["bite"] = () => new SoundBuilder(loudness: -20)
            .Noise(from: 3200, to: 1500, length: 0.09f, level: 1.1f, grain: 4) // the fruit is cut
            .Tone(from: 420, to: 950, length: 0.07f, level: 0.8f, at: 0.01f) // juice
            .Notes("bells", "a6 d7", step: 0.05f, level: 0.6f, at: 0.03f)
            .Room(reverb: 0.2f),
        ["clash"] = () => new SoundBuilder(loudness: -16)
            .Tone(from: 2380, to: 2340, length: 0.5f, level: 0.8f, bend: 3, ratio: 1.41f) // steel on steel
            .Tone(from: 3560, to: 3500, length: 0.35f, level: 0.5f, bend: 2, ratio: 1.73f) // its second tone
            .Noise(from: 6500, to: 2500, length: 0.1f, level: 1.3f) // sparks
            .Tone(from: 240, to: 70, length: 0.15f, level: 1.2f) // the blow
            .Notes("clarinet", "e4 d4 a3", step: 0.13f, level: 0.7f, at: 0.22f, length: 0.18f)
            .Room(reverb: 0.3f),
        ["shatter"] = () => new SoundBuilder(loudness: -15)
            .Noise(from: 4200, to: 350, length: 0.3f, level: 1.4f) // the wheel breaks
            .Tone(from: 190, to: 45, length: 0.35f, level: 1.7f) // the blast
            .Noise(from: 3000, to: 1800, length: 0.55f, level: 0.7f, at: 0.04f, grain: 3) // splinters
            .Notes("brass", "c4+g4+c5+e5", at: 0.03f, length: 0.3f, level: 1.1f)
            .Notes("bells", "g6 c7 e7 g7", step: 0.06f, level: 0.7f, at: 0.08f)
            .Notes("cymbal", "x", at: 0.02f, level: 0.5f)
            .Room(reverb: 0.35f),
        ["roll-up"] = () => new SoundBuilder(loudness: -17)
            .Notes("snare", "x x x x x x x x x x", step: 0.055f, level: 0.8f, strength: 0.5f)
            .Notes("taiko", "x . . x", step: 0.14f)
            .Notes("brass", "g4+d5 a4+e5 c5+g5", step: 0.19f, level: 1.1f, at: 0.02f, length: 0.16f)
            .Notes("cymbal", "x", at: 0.58f, level: 0.6f)
            .Room(reverb: 0.3f),
    };
}
