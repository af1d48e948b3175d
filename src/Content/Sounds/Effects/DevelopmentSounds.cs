/*
 * Maps names to recipes for synthesized sounds, where each recipe layers noises, tones and notes
 * on a SoundBuilder and ends by setting the reverb of its room. Nothing is built when the table is
 * created: a caller looks up a name and invokes the function it finds, and only then does the
 * chain run, on a new builder. Strain, Metal and Knock are extension methods that add a group of
 * layers used by several recipes or several times in one, and return the builder so that the chain
 * can go on. The layers are tied together only by their start times in seconds, so moving one
 * means checking those that follow it.
 */
namespace Content.Sounds;

/// <summary>Sounds of upgrades to heroes, equipment and buildings. Most begin with noise, as of hard work, and end with bright notes.</summary>
public static class DevelopmentSounds
{
    /// <summary>
    /// Keys are case-sensitive, and a key entered twice compiles but keeps only the later recipe.
    /// Layers start at 0 unless "at" says otherwise, so their order in a chain isn't their order in
    /// time. Strain takes no start time and fills 0 to 0.6, with its last drum beat at 4 * 0.12 =
    /// 0.48; both "break" recipes therefore place their outcome at 0.6 or later, and a new length
    /// for Strain means shifting those values too. In "build" the blows fall at 0, 0.17 and 0.34,
    /// so each nail's ring of 0.12 ends before the next blow, and the closing notes follow at 0.5.
    /// </summary>
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        ["upgrade"] = () => new SoundBuilder(loudness: -18)
            .Noise(from: 400, to: 4000, length: 0.3f, level: 0.4f, rise: 0.2f) // the power grows
            .Notes("harp", "c4 g4 c5 e5 g5", step: 0.05f)
            .Notes("brass", "c4+g4+e5", at: 0.26f, length: 0.35f, level: 1.3f)
            .Notes("bells", "c7", at: 0.28f, level: 0.6f)
            .Room(reverb: 0.35f),
        ["refine"] = () => new SoundBuilder(loudness: -18)
            .Noise(from: 1500, to: 8000, length: 0.4f, level: 0.4f, rise: 0.3f) // polishing
            .Notes("bells", "e6 g6 a6 d7 c7", step: 0.09f)
            .Notes("strings", "c4+g4+e5", at: 0.3f, length: 0.6f, level: 1.2f)
            .Room(reverb: 0.45f, echo: 0.25f),
        ["break-success"] = () => new SoundBuilder(loudness: -16)
            .Strain()
            .Noise(from: 5000, to: 900, length: 0.35f, level: 1.2f, at: 0.6f, grain: 2) // the shell bursts
            .Tone(from: 160, to: 45, length: 0.4f, level: 1.5f, at: 0.6f) // the blast
            .Notes("brass", "c4+g4+c5+e5", at: 0.66f, length: 0.7f, level: 1.3f)
            .Notes("bells", "g6 c7 e7 g7", step: 0.06f, level: 0.7f, at: 0.68f)
            .Notes("cymbal", "x", at: 0.62f, level: 0.5f)
            .Room(reverb: 0.4f),
        ["break-failure"] = () => new SoundBuilder(loudness: -19)
            .Strain()
            .Tone(from: 150, to: 50, length: 0.3f, level: 1.2f, at: 0.6f) // it gives way
            .Noise(from: 700, to: 200, length: 0.3f, level: 0.9f, at: 0.6f) // dust
            .Notes("clarinet", "e4 d4 a3", step: 0.16f, level: 0.9f, at: 0.7f, length: 0.2f)
            .Room(reverb: 0.25f),
        ["merge"] = () => new SoundBuilder(loudness: -18)
            .Noise(from: 500, to: 3500, length: 0.3f, level: 0.6f, rise: 0.2f, side: -0.7f, move: 0.6f) // one part comes from the left
            .Noise(from: 500, to: 3500, length: 0.3f, level: 0.6f, rise: 0.2f, side: 0.7f, move: -0.6f) // the other from the right
            .Tone(from: 260, to: 880, length: 0.3f, level: 0.4f, rise: 0.2f) // they attract each other
            .Tone(from: 500, to: 180, length: 0.12f, level: 0.9f, at: 0.3f) // they meet
            .Notes("musicbox", "c5+g5+e6", at: 0.32f, length: 0.5f, level: 1.3f)
            .Notes("harp", "g4 c5 e5 g5", step: 0.03f, level: 0.7f, at: 0.32f)
            .Room(reverb: 0.4f),
        ["equip"] = () => new SoundBuilder(loudness: -20)
            .Metal(at: 0.05f)
            .Noise(from: 900, to: 400, length: 0.08f, level: 0.9f) // leather
            .Tone(from: 180, to: 110, length: 0.08f) // the weight
            .Room(reverb: 0.18f),
        ["unequip"] = () => new SoundBuilder(loudness: -24)
            .Metal(at: 0)
            .Noise(from: 500, to: 1300, length: 0.1f, level: 0.7f, at: 0.03f, rise: 0.04f) // leather
            .Room(reverb: 0.12f),
        ["socket"] = () => new SoundBuilder(loudness: -20)
            .Noise(from: 3000, to: 2000, length: 0.02f) // a click
            .Tone(from: 320, to: 240, length: 0.05f) // the stone sits
            .Notes("bells", "a6+e7", at: 0.05f, length: 0.4f)
            .Tone(from: 1760, to: 1760, length: 0.5f, level: 0.2f, at: 0.05f, wobble: 0.15f, rate: 7) // it gleams
            .Room(reverb: 0.4f, echo: 0.2f),
        ["talent"] = () => new SoundBuilder(loudness: -18)
            .Notes("harp", "g3 c4 d4 e4 g4 a4 c5 d5 e5", step: 0.04f)
            .Notes("choir", "c4+g4+d5", at: 0.2f, length: 0.5f, level: 1.1f)
            .Notes("bells", "e6 g6", step: 0.1f, level: 0.6f, at: 0.38f)
            .Room(reverb: 0.5f, echo: 0.2f),
        ["temple"] = () => new SoundBuilder(loudness: -17)
            .Notes("timpani", "c2", level: 0.8f)
            .Tone(from: 131, to: 130, length: 2.2f, level: 0.8f, bend: 2.5f, ratio: 1.4f) // a gong
            .Tone(from: 392, to: 391, length: 1.6f, level: 0.3f) // its overtone
            .Notes("monks", "c3+g3+c4", at: 0.1f, length: 1, level: 1.2f)
            .Room(reverb: 0.6f),
        ["unlock"] = () => new SoundBuilder(loudness: -19)
            .Notes("rim", "x x", step: 0.07f, level: 0.7f) // the key
            .Tone(from: 240, to: 380, length: 0.06f, level: 0.9f, at: 0.12f) // the lock springs open
            .Notes("musicbox", "g5 c6 e6", step: 0.08f, level: 1, at: 0.17f)
            .Notes("strings", "c4+e4+g4", at: 0.25f, length: 0.5f, level: 1.2f)
            .Room(reverb: 0.35f),
        ["build"] = () => new SoundBuilder(loudness: -19)
            .Knock(at: 0)
            .Knock(at: 0.17f)
            .Knock(at: 0.34f)
            .Notes("brass", "g4+c5", at: 0.5f, length: 0.25f, level: 0.8f)
            .Notes("bells", "c7", at: 0.5f)
            .Room(reverb: 0.25f),
        ["order"] = () => new SoundBuilder(loudness: -21)
            .Noise(from: 1800, to: 3500, length: 0.12f, level: 0.6f, rise: 0.06f, move: 0.3f) // paper
            .Tone(from: 220, to: 120, length: 0.07f, level: 1, at: 0.13f) // a stamp
            .Notes("marimba", "c5 g5", step: 0.07f, level: 0.8f, at: 0.16f)
            .Room(reverb: 0.2f),
        ["reset"] = () => new SoundBuilder(loudness: -21)
            .Noise(from: 4000, to: 400, length: 0.5f, level: 0.5f, rise: 0.1f, move: -0.5f) // everything flows back
            .Notes("harp", "e5 d5 c5 a4 g4 e4 d4 c4", step: 0.05f)
            .Room(reverb: 0.35f, echo: 0.2f),
    };

    /// <summary>Adds the sound of something that is shaken until it breaks.</summary>
    private static SoundBuilder Strain(this SoundBuilder sound) => sound
        .Tone(from: 90, to: 260, length: 0.6f, level: 0.8f, wave: Wave.Triangle, rise: 0.5f, wobble: 1.2f, rate: 17)
        .Noise(from: 400, to: 3000, length: 0.6f, level: 0.5f, rise: 0.5f, grain: 2)
        .Notes("tom", "x x x x x", step: 0.12f, level: 0.5f);

    /// <summary>Adds the sound of a buckle or a blade: two tones that ring, and a click.</summary>
    private static SoundBuilder Metal(this SoundBuilder sound, float at) => sound
        .Tone(from: 1240, to: 1235, length: 0.22f, level: 0.7f, at, bend: 3, ratio: 1.73f)
        .Tone(from: 2870, to: 2860, length: 0.15f, level: 0.3f, at + 0.01f, bend: 2, ratio: 1.31f)
        .Noise(from: 5200, to: 4200, length: 0.06f, level: 0.6f, at, focus: 3);

    /// <summary>Adds a hammer that hits a nail: the wood, the ring of the nail, and a click.</summary>
    private static SoundBuilder Knock(this SoundBuilder sound, float at) => sound
        .Tone(from: 420, to: 300, length: 0.07f, level: 1.2f, at)
        .Tone(from: 1900, to: 1880, length: 0.12f, level: 0.45f, at, bend: 2)
        .Noise(from: 2200, to: 1200, length: 0.03f, level: 0.8f, at);
}
