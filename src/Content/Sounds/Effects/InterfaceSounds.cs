namespace Content.Sounds;

/// <summary>Sounds of buttons, windows and rewards, as if fingers touched wood and glass. They only use the notes c d e g a, which fit every tune.</summary>
public static class InterfaceSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        ["tap"] = () => new SoundBuilder(-25).Notes("marimba", "g5", strength: 0.6f).Noise(4500, 2500, 0.02f, 0.25f),
        ["back"] = () => new SoundBuilder(-25).Notes("marimba", "e5 c5", 0.05f, strength: 0.6f).Noise(2500, 1200, 0.03f, 0.2f),
        ["tab"] = () => new SoundBuilder(-26).Notes("marimba", "d5 a5", 0.03f, strength: 0.5f).Noise(1500, 4000, 0.05f, 0.2f, move: 0.4f),
        ["open"] = () => new SoundBuilder(-23).Noise(500, 3200, 0.16f, 0.45f, rise: 0.05f).Notes("harp", "c4 g4 c5 e5", 0.035f, 0.8f, 0.03f),
        ["close"] = () => new SoundBuilder(-25).Noise(2600, 500, 0.14f, 0.45f, rise: 0.02f).Notes("harp", "e5 c5 g4", 0.035f, 0.7f),
        ["slider"] = () => new SoundBuilder(-31).Tone(1900, 1500, 0.025f).Noise(5000, 4000, 0.01f, 0.3f),
        ["toggle-on"] = () => new SoundBuilder(-25).Notes("marimba", "c5 g5", 0.06f).Tone(500, 900, 0.04f, 0.3f),
        ["toggle-off"] = () => new SoundBuilder(-26).Notes("marimba", "g5 c5", 0.06f, strength: 0.6f).Tone(900, 500, 0.04f, 0.3f),
        ["typing"] = () => new SoundBuilder(-32).Tone(1300, 1100, 0.02f).Noise(3500, 2500, 0.015f, 0.7f),
        ["tip"] = () => new SoundBuilder(-23).Notes("musicbox", "g5 c6", 0.09f).Room(0.3f, 0.2f),

        // The opening story: the dragon wakes, five heroes set out, the gate opens.
        ["story-dragon"] = () => new SoundBuilder(-22).Notes("musicbox", "a4 e5 d5 c5", 0.16f).Notes("harp", "a3 e4", 0.3f, 0.6f, 0.1f).Room(0.45f, 0.3f),
        ["story-heroes"] = () => new SoundBuilder(-22).Notes("musicbox", "c5 d5 e5 g5 a5", 0.12f).Notes("harp", "c4 g4", 0.3f, 0.6f, 0.1f).Room(0.4f, 0.25f),
        ["story-gate"] = () => new SoundBuilder(-22).Notes("musicbox", "g5 a5 c6 e6", 0.12f).Notes("harp", "c4 g4 c5", 0.12f, 0.7f, 0.2f).Room(0.4f, 0.25f),

        ["count"] = () => new SoundBuilder(-30).Notes("marimba", "c6", length: 0.03f).Tone(2100, 2100, 0.02f, 0.3f),
        ["locked"] = () => new SoundBuilder(-23).Notes("block", "x x", 0.08f, strength: 0.6f).Tone(190, 150, 0.07f, 0.8f)
            .Tone(190, 150, 0.07f, 0.8f, 0.08f).Noise(3500, 2800, 0.12f, 0.4f, 0.02f, focus: 5, grain: 3),
        ["error"] = () => new SoundBuilder(-23).Tone(196, 185, 0.1f, 0.8f, wave: Wave.Reed).Tone(147, 139, 0.2f, wave: Wave.Reed, at: 0.11f)
            .Notes("marimba", "g3 d3", 0.11f),

        // Rewards. The more a reward is worth, the higher and longer its sound.
        ["claim"] = () => new SoundBuilder(-20).Notes("harp", "c5 e5 g5", 0.04f).Notes("bells", "c6 e6 g6 c7", 0.05f, 0.8f, 0.05f)
            .Noise(3000, 9000, 0.3f, 0.3f, 0.05f, 0.1f).Room(0.3f, 0.2f),
        ["item"] = () => new SoundBuilder(-22).Tone(300, 700, 0.07f, 0.8f).Notes("musicbox", "e5 a5", 0.06f, 1, 0.04f).Room(0.25f),
        ["coins"] = () => Clinks(new SoundBuilder(-21), ["e7", "g7", "c7", "a7", "e7", "g7", "d7"], 0.045f)
            .Noise(7000, 5000, 0.25f, 0.4f, focus: 3, grain: 4),
        ["gems"] = () => new SoundBuilder(-21).Notes("bells", "a6 d7 c7 g7", 0.06f).Tone(1760, 3520, 0.25f, 0.2f, rise: 0.05f)
            .Noise(8000, 11000, 0.35f, 0.35f, grain: 3).Room(0.4f, 0.35f),
        ["energy"] = () => new SoundBuilder(-21).Tone(220, 880, 0.2f, 0.5f, wave: Wave.Pulse, rise: 0.03f, bend: 2)
            .Notes("musicbox", "a5 e6", 0.07f, 1, 0.1f).Room(0.2f, 0.15f),
        ["fly-in"] = () => new SoundBuilder(-27).Noise(2000, 5000, 0.08f, 0.4f, rise: 0.05f).Notes("bells", "g6", at: 0.06f, length: 0.05f, strength: 0.5f),

        // Wheels, reels and cards.
        ["wheel"] = () => new SoundBuilder(-28).Notes("rim", "x", strength: 0.5f).Tone(950, 800, 0.03f, 0.5f),
        ["flip"] = () => new SoundBuilder(-25).Noise(1200, 4200, 0.09f, 0.8f, rise: 0.04f, move: -0.4f).Notes("rim", "x", at: 0.09f, level: 0.4f),
        ["prize"] = () => new SoundBuilder(-18).Notes("musicbox", "e5 g5 a5 d6", 0.07f).Notes("keys", "c5+e5+g5+c6", at: 0.3f, length: 0.5f)
            .Notes("bells", "c7 g6 c7", 0.06f, 0.5f, 0.3f).Notes("cymbal", "x", at: 0.28f, level: 0.25f).Room(0.35f, 0.2f),
    };

    /// <summary>Adds small pieces of metal that clink, one for each note. They alternate between left, middle and right.</summary>
    public static SoundBuilder Clinks(SoundBuilder sound, string[] notes, float step, float at = 0)
    {
        for (var i = 0; i < notes.Length; i++)
        {
            var time = at + i * step * (1 + 0.3f * (i % 3));
            sound.Notes("bells", notes[i], at: time, length: 0.04f, strength: 0.75f - 0.05f * (i % 4), side: 0.3f * (i % 3 - 1));
        }
        return sound;
    }
}
