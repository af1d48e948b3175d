namespace Content.Sounds;

/// <summary>Sounds of the mini-game in which a birthday cake is stacked. All of them are soft.</summary>
public static class CakeSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        ["cake-drop"] = () => new SoundBuilder(-25).Notes("block", "x", strength: 0.5f).Noise(2600, 700, 0.22f, 0.7f, 0.02f, 0.04f, 1.5f)
            .Tone(760, 300, 0.2f, 0.35f, 0.02f),
        ["cake-land"] = () => new SoundBuilder(-20).Tone(190, 62, 0.16f, 1.7f).Noise(900, 220, 0.14f, 1.1f).Noise(2600, 1400, 0.06f, 0.4f, 0.02f, grain: 2)
            .Tone(300, 420, 0.12f, 0.3f, 0.08f, wobble: 1.5f, rate: 16).Room(0.1f),
        ["cake-bump"] = () => new SoundBuilder(-24).Tone(150, 55, 0.14f, 1.6f).Noise(700, 200, 0.16f, 1.1f).Noise(3000, 1800, 0.12f, 0.3f, 0.02f, grain: 3),
        ["cake-miss"] = () => new SoundBuilder(-19).Noise(1300, 260, 0.16f, 1.1f).Tone(210, 70, 0.16f, 1.4f)
            .Tone(900, 240, 0.6f, 0.5f, 0.08f, rise: 0.03f, wobble: 0.8f, rate: 7).Notes("clarinet", "e4 d4 a3", 0.13f, 0.8f, 0.1f, 0.13f).Room(0.2f),
        // The notes wait half a second, until the last layer has fallen.
        ["cake-over"] = () => new SoundBuilder(-19).Notes("musicbox", "g5 e5 d5", 0.13f, at: 0.5f).Notes("musicbox", "c5 a4", 0.19f, at: 0.9f)
            .Notes("musicbox", "g4", at: 1.3f).Notes("harp", "g3+d4", at: 1.3f, level: 0.7f).Room(0.3f),
        ["cheer"] = () => new SoundBuilder(-16).Noise(900, 1500, 1.2f, 0.7f, rise: 0.15f, focus: 1.2f, side: -0.5f)
            .Noise(1300, 2100, 1.2f, 0.6f, 0.05f, 0.2f, 1.2f, side: 0.5f).Noise(2600, 3400, 1.3f, 0.8f, 0.1f, 0.1f, 1, 4)
            .Notes("choir", "c5+e5+g5", at: 0.05f, length: 0.8f, level: 0.9f).Notes("brass", "g4+c5 c5+e5 e5+g5", 0.1f, 1, 0, 0.25f)
            .Notes("bells", "c7 e7 g7 c7", 0.08f, 0.6f, 0.28f).Notes("cymbal", "x", at: 0.2f, level: 0.4f).Room(0.35f),
    };
}
