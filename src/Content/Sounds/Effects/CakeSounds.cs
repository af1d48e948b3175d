namespace Content.Sounds;

/// <summary>Sounds of the mini-game in which a birthday cake is stacked. All of them are soft.</summary>
public static class CakeSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        ["cake-drop"] = () => new SoundBuilder(loudness: -25)
            .Notes("block", "x", strength: 0.5f) // the catch opens
            .Noise(from: 2600, to: 700, length: 0.22f, level: 0.7f, at: 0.02f, rise: 0.04f, focus: 1.5f) // the layer falls through the air
            .Tone(from: 760, to: 300, length: 0.2f, level: 0.35f, at: 0.02f), // it sinks
        ["cake-land"] = () => new SoundBuilder(loudness: -20)
            .Tone(from: 190, to: 62, length: 0.16f, level: 1.7f) // the layer lands
            .Noise(from: 900, to: 220, length: 0.14f, level: 1.1f) // on soft dough
            .Noise(from: 2600, to: 1400, length: 0.06f, level: 0.4f, at: 0.02f, grain: 2) // crumbs
            .Tone(from: 300, to: 420, length: 0.12f, level: 0.3f, at: 0.08f, wobble: 1.5f, rate: 16) // the cake wobbles
            .Room(reverb: 0.1f),
        ["cake-bump"] = () => new SoundBuilder(loudness: -24)
            .Tone(from: 150, to: 55, length: 0.14f, level: 1.6f) // the layer hits the edge
            .Noise(from: 700, to: 200, length: 0.16f, level: 1.1f) // dough
            .Noise(from: 3000, to: 1800, length: 0.12f, level: 0.3f, at: 0.02f, grain: 3), // crumbs
        ["cake-miss"] = () => new SoundBuilder(loudness: -19)
            .Noise(from: 1300, to: 260, length: 0.16f, level: 1.1f) // the layer slips
            .Tone(from: 210, to: 70, length: 0.16f, level: 1.4f) // a thud
            .Tone(from: 900, to: 240, length: 0.6f, level: 0.5f, at: 0.08f, rise: 0.03f, wobble: 0.8f, rate: 7) // it falls past
            .Notes("clarinet", "e4 d4 a3", step: 0.13f, level: 0.8f, at: 0.1f, length: 0.13f)
            .Room(reverb: 0.2f),
        // The notes wait half a second, until the last layer has fallen.
        ["cake-over"] = () => new SoundBuilder(loudness: -19)
            .Notes("musicbox", "g5 e5 d5", step: 0.13f, at: 0.5f)
            .Notes("musicbox", "c5 a4", step: 0.19f, at: 0.9f)
            .Notes("musicbox", "g4", at: 1.3f)
            .Notes("harp", "g3+d4", at: 1.3f, level: 0.7f)
            .Room(reverb: 0.3f),
        ["cheer"] = () => new SoundBuilder(loudness: -16)
            .Noise(from: 900, to: 1500, length: 1.2f, level: 0.7f, rise: 0.15f, focus: 1.2f, side: -0.5f) // the crowd on the left
            .Noise(from: 1300, to: 2100, length: 1.2f, level: 0.6f, at: 0.05f, rise: 0.2f, focus: 1.2f, side: 0.5f) // the crowd on the right
            .Noise(from: 2600, to: 3400, length: 1.3f, level: 0.8f, at: 0.1f, rise: 0.1f, focus: 1, grain: 4) // applause
            .Notes("choir", "c5+e5+g5", at: 0.05f, length: 0.8f, level: 0.9f)
            .Notes("brass", "g4+c5 c5+e5 e5+g5", step: 0.1f, level: 1, at: 0, length: 0.25f)
            .Notes("bells", "c7 e7 g7 c7", step: 0.08f, level: 0.6f, at: 0.28f)
            .Notes("cymbal", "x", at: 0.2f, level: 0.4f)
            .Room(reverb: 0.35f),
    };
}
