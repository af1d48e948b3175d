namespace Content.Sounds;

/// <summary>Sounds of buttons, windows and rewards, as if fingers touched wood and glass. They only use the notes c d e g a, which fit every tune.</summary>
public static class InterfaceSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        ["tap"] = () => new SoundBuilder(loudness: -25)
            .Notes("marimba", "g5", strength: 0.6f)
            .Noise(from: 4500, to: 2500, length: 0.02f, level: 0.25f), // a fingertip
        ["back"] = () => new SoundBuilder(loudness: -25)
            .Notes("marimba", "e5 c5", step: 0.05f, strength: 0.6f)
            .Noise(from: 2500, to: 1200, length: 0.03f, level: 0.2f), // a fingertip
        ["tab"] = () => new SoundBuilder(loudness: -26)
            .Notes("marimba", "d5 a5", step: 0.03f, strength: 0.5f)
            .Noise(from: 1500, to: 4000, length: 0.05f, level: 0.2f, move: 0.4f), // paper
        ["open"] = () => new SoundBuilder(loudness: -23)
            .Noise(from: 500, to: 3200, length: 0.16f, level: 0.45f, rise: 0.05f) // a page opens
            .Notes("harp", "c4 g4 c5 e5", step: 0.035f, level: 0.8f, at: 0.03f),
        ["close"] = () => new SoundBuilder(loudness: -25)
            .Noise(from: 2600, to: 500, length: 0.14f, level: 0.45f, rise: 0.02f) // a page closes
            .Notes("harp", "e5 c5 g4", step: 0.035f, level: 0.7f),
        ["slider"] = () => new SoundBuilder(loudness: -31)
            .Tone(from: 1900, to: 1500, length: 0.025f) // a notch
            .Noise(from: 5000, to: 4000, length: 0.01f, level: 0.3f), // a fingertip
        ["toggle-on"] = () => new SoundBuilder(loudness: -25)
            .Notes("marimba", "c5 g5", step: 0.06f)
            .Tone(from: 500, to: 900, length: 0.04f, level: 0.3f), // the switch goes up
        ["toggle-off"] = () => new SoundBuilder(loudness: -26)
            .Notes("marimba", "g5 c5", step: 0.06f, strength: 0.6f)
            .Tone(from: 900, to: 500, length: 0.04f, level: 0.3f), // and down
        ["typing"] = () => new SoundBuilder(loudness: -32)
            .Tone(from: 1300, to: 1100, length: 0.02f) // a key
            .Noise(from: 3500, to: 2500, length: 0.015f, level: 0.7f), // a fingertip
        ["tip"] = () => new SoundBuilder(loudness: -23)
            .Notes("musicbox", "g5 c6", step: 0.09f)
            .Room(reverb: 0.3f, echo: 0.2f),

        // The opening story: the dragon wakes, five heroes set out, the gate opens.
        ["story-dragon"] = () => new SoundBuilder(loudness: -22)
            .Notes("musicbox", "a4 e5 d5 c5", step: 0.16f)
            .Notes("harp", "a3 e4", step: 0.3f, level: 0.6f, at: 0.1f)
            .Room(reverb: 0.45f, echo: 0.3f),
        ["story-heroes"] = () => new SoundBuilder(loudness: -22)
            .Notes("musicbox", "c5 d5 e5 g5 a5", step: 0.12f)
            .Notes("harp", "c4 g4", step: 0.3f, level: 0.6f, at: 0.1f)
            .Room(reverb: 0.4f, echo: 0.25f),
        ["story-gate"] = () => new SoundBuilder(loudness: -22)
            .Notes("musicbox", "g5 a5 c6 e6", step: 0.12f)
            .Notes("harp", "c4 g4 c5", step: 0.12f, level: 0.7f, at: 0.2f)
            .Room(reverb: 0.4f, echo: 0.25f),

        ["count"] = () => new SoundBuilder(loudness: -30)
            .Notes("marimba", "c6", length: 0.03f)
            .Tone(from: 2100, to: 2100, length: 0.02f, level: 0.3f),
        ["locked"] = () => new SoundBuilder(loudness: -23)
            .Notes("block", "x x", step: 0.08f, strength: 0.6f)
            .Tone(from: 190, to: 150, length: 0.07f, level: 0.8f) // the lock holds, twice
            .Tone(from: 190, to: 150, length: 0.07f, level: 0.8f, at: 0.08f)
            .Noise(from: 3500, to: 2800, length: 0.12f, level: 0.4f, at: 0.02f, focus: 5, grain: 3), // its bolt rattles
        ["error"] = () => new SoundBuilder(loudness: -23)
            .Tone(from: 196, to: 185, length: 0.1f, level: 0.8f, wave: Wave.Reed) // two low buzzes
            .Tone(from: 147, to: 139, length: 0.2f, wave: Wave.Reed, at: 0.11f)
            .Notes("marimba", "g3 d3", step: 0.11f),

        // Rewards. The more a reward is worth, the higher and longer its sound.
        ["claim"] = () => new SoundBuilder(loudness: -20)
            .Notes("harp", "c5 e5 g5", step: 0.04f)
            .Notes("bells", "c6 e6 g6 c7", step: 0.05f, level: 0.8f, at: 0.05f)
            .Noise(from: 3000, to: 9000, length: 0.3f, level: 0.3f, at: 0.05f, rise: 0.1f) // a shimmer
            .Room(reverb: 0.3f, echo: 0.2f),
        ["item"] = () => new SoundBuilder(loudness: -22)
            .Tone(from: 300, to: 700, length: 0.07f, level: 0.8f) // it jumps into the bag
            .Notes("musicbox", "e5 a5", step: 0.06f, level: 1, at: 0.04f)
            .Room(reverb: 0.25f),
        ["coins"] = () => new SoundBuilder(loudness: -21)
            .Clinks(["e7", "g7", "c7", "a7", "e7", "g7", "d7"], step: 0.045f)
            .Noise(from: 7000, to: 5000, length: 0.25f, level: 0.4f, focus: 3, grain: 4), // a jingle
        ["gems"] = () => new SoundBuilder(loudness: -21)
            .Notes("bells", "a6 d7 c7 g7", step: 0.06f)
            .Tone(from: 1760, to: 3520, length: 0.25f, level: 0.2f, rise: 0.05f) // a gleam
            .Noise(from: 8000, to: 11000, length: 0.35f, level: 0.35f, grain: 3) // a glitter
            .Room(reverb: 0.4f, echo: 0.35f),
        ["energy"] = () => new SoundBuilder(loudness: -21)
            .Tone(from: 220, to: 880, length: 0.2f, level: 0.5f, wave: Wave.Pulse, rise: 0.03f, bend: 2) // the charge rises
            .Notes("musicbox", "a5 e6", step: 0.07f, level: 1, at: 0.1f)
            .Room(reverb: 0.2f, echo: 0.15f),
        ["fly-in"] = () => new SoundBuilder(loudness: -27)
            .Noise(from: 2000, to: 5000, length: 0.08f, level: 0.4f, rise: 0.05f) // air
            .Notes("bells", "g6", at: 0.06f, length: 0.05f, strength: 0.5f),

        // Wheels, reels and cards.
        ["wheel"] = () => new SoundBuilder(loudness: -28)
            .Notes("rim", "x", strength: 0.5f)
            .Tone(from: 950, to: 800, length: 0.03f, level: 0.5f), // the pin springs back
        ["flip"] = () => new SoundBuilder(loudness: -25)
            .Noise(from: 1200, to: 4200, length: 0.09f, level: 0.8f, rise: 0.04f, move: -0.4f) // the card turns over
            .Notes("rim", "x", at: 0.09f, level: 0.4f),
        ["prize"] = () => new SoundBuilder(loudness: -18)
            .Notes("musicbox", "e5 g5 a5 d6", step: 0.07f)
            .Notes("keys", "c5+e5+g5+c6", at: 0.3f, length: 0.5f)
            .Notes("bells", "c7 g6 c7", step: 0.06f, level: 0.5f, at: 0.3f)
            .Notes("cymbal", "x", at: 0.28f, level: 0.25f)
            .Room(reverb: 0.35f, echo: 0.2f),
    };

    /// <summary>Adds small pieces of metal that clink, one for each note. They alternate between left, middle and right.</summary>
    public static SoundBuilder Clinks(this SoundBuilder sound, string[] notes, float step, float at = 0)
    {
        for (var i = 0; i < notes.Length; i++)
        {
            var time = at + i * step * (1 + 0.3f * (i % 3));
            sound.Notes("bells", notes[i], at: time, length: 0.04f, strength: 0.75f - 0.05f * (i % 4), side: 0.3f * (i % 3 - 1));
        }
        return sound;
    }
}
