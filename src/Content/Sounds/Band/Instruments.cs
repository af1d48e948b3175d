/*
 * Maps names to ready-made instrument records, so that a caller can look one up and let it write a
 * note into a clip. The entries hold settings only: the synthesis is in the record type that each
 * entry picks, such as Plucked for a string loop, Tones for added sine waves or Fm for one sine
 * that bends another. The table is built once, before its first use, and every caller shares the
 * same instances. Their settings can't change after that, but each instance measures its gain by
 * playing a test note when Gain is first read, and then keeps it.
 */
namespace Content.Sounds;

/// <summary>
/// All instruments, by the names that tunes and effects use. Each says first what makes its sound, then how bright it is, how its notes start and end, and
/// where it stands in the mix. Loudness is adjusted later. Values without a comment are tuned by ear.
/// </summary>
public static class Instruments
{
    /// <summary>
    /// Keys are case-sensitive, and a key written twice replaces the earlier entry without an
    /// error. A property left out keeps the default of its record: without Octave, an instrument
    /// starts at pitch 12 * 4 + 12 = 60, while "bass" with Octave 2 starts at 36. Gain evens out
    /// the loudness, so scaling all levels of an entry alike changes little; their proportions
    /// shape the sound. Decays in Waves also limit the length: at middle c, "marimba" stops after
    /// 0.9 seconds, however long it is held, whereas "flute", whose decays are 0, lasts until 0.12
    /// seconds after its release.
    /// </summary>
    public static readonly Dictionary<string, Instrument> All = new()
    {
        // Strings and voices, for long chords.
        ["strings"] = new Bowed
        {
            Players = 6, Detune = 18, Width = 0.9f,
            Bright = 2700, Vibrato = 7,
            Envelope = new(Attack: 0.16f, Decay: 0.6f, Sustain: 0.85f, Release: 0.5f),
            Middle = 1, ReverbLevel = 0.35f, ChorusLevel = 0.3f,
        },
        ["fiddles"] = new Bowed
        {
            Players = 4, Detune = 14, Width = 0.6f,
            Bright = 3800, Open = 0.6f, Vibrato = 9,
            Envelope = new(Attack: 0.05f, Decay: 0.5f, Sustain: 0.8f, Release: 0.22f),
            Pan = -0.25f, ReverbLevel = 0.3f,
        },
        ["spiccato"] = new Bowed
        {
            Players = 4, Detune = 12, Width = 0.6f, Air = 0.04f,
            Bright = 2200, Open = 1.5f, Opening = new(Attack: 0.004f, Decay: 0.07f, Sustain: 0),
            Envelope = new(Attack: 0.008f, Decay: 0.12f, Sustain: 0.15f, Release: 0.12f),
            Octave = 3, Pan = -0.15f, ReverbLevel = 0.25f,
        },
        ["choir"] = new Choir { Middle = 5, ReverbLevel = 0.45f },
        ["monks"] = new Choir { Vowel = Choir.Oh, Envelope = new(Attack: 0.12f, Release: 0.5f), Octave = 3, Middle = 8, ReverbLevel = 0.45f },

        // Wind and brass, for melodies.
        ["flute"] = new Tones
        {
            Waves = Tones.Harmonics(1, 0.45f, 0.2f, 0.09f, 0.04f, 0.02f), Air = 0.12f, Chiff = 0.35f,
            Vibrato = 11,
            Envelope = new(Attack: 0.045f, Decay: 0.3f, Sustain: 0.9f, Release: 0.12f),
            Octave = 5, Pan = 0.1f, ReverbLevel = 0.3f, EchoLevel = 0.12f,
        },
        ["whistle"] = new Tones
        {
            Waves = Tones.Harmonics(1, 0.06f, 0.1f), Air = 0.05f, Chiff = 0.5f,
            Vibrato = 14, VibratoAfter = 0.15f,
            Envelope = new(Attack: 0.025f, Decay: 0.2f, Sustain: 0.85f, Release: 0.08f),
            Octave = 5, ReverbLevel = 0.22f, EchoLevel = 0.1f,
        },
        ["ocarina"] = new Tones
        {
            Waves = Tones.Harmonics(1, 0.2f, 0.16f, 0.03f), Air = 0.05f, Chiff = 0.4f,
            Vibrato = 12, VibratoAfter = 0.2f,
            Envelope = new(Attack: 0.03f, Decay: 0.2f, Sustain: 0.9f, Release: 0.1f),
            ReverbLevel = 0.25f, EchoLevel = 0.12f,
        },
        ["clarinet"] = new Bowed
        {
            Wave = Wave.Reed, Air = 0.01f,
            Bright = 2600, Vibrato = 4,
            Envelope = new(Attack: 0.03f, Decay: 0.3f, Sustain: 0.85f, Release: 0.08f),
            Pan = -0.2f, ReverbLevel = 0.22f,
        },
        ["horn"] = new Bowed
        {
            Wave = Wave.Horn, Players = 3, Detune = 8, Width = 0.5f,
            Bright = 520, Open = 1, Opening = new(Attack: 0.06f, Decay: 0.4f, Sustain: 0.4f, Release: 0.2f), Scoop = 35, Vibrato = 5,
            Envelope = new(Attack: 0.05f, Decay: 0.4f, Sustain: 0.85f, Release: 0.2f),
            Pan = -0.2f, ReverbLevel = 0.4f,
        },
        ["brass"] = new Bowed
        {
            Wave = Wave.Horn, Players = 3, Detune = 9, Width = 0.6f, Drive = 0.3f,
            Bright = 1150, Open = 1.6f, Opening = new(Attack: 0.04f, Decay: 0.25f, Sustain: 0.45f, Release: 0.1f), Scoop = 45, Vibrato = 6,
            Envelope = new(Attack: 0.025f, Decay: 0.3f, Sustain: 0.8f, Release: 0.12f),
            Pan = 0.15f, ReverbLevel = 0.3f,
        },

        // Plucked strings, struck bars and keys.
        ["harp"] = new Plucked { Ring = 3.2f, Bright = 0.72f, PluckPosition = 0.36f, Fade = 1.2f, Spread = 0.6f, Octave = 3, ReverbLevel = 0.35f },
        ["guitar"] = new Plucked
        {
            Ring = 1.6f, PluckPosition = 0.2f, Body = 0.5f, Bright = 0.7f, Fade = 0.25f,
            Middle = 9, Strum = 0.014f, Pan = 0.3f, ReverbLevel = 0.15f,
        },
        ["pizzicato"] = new Plucked { Ring = 0.45f, PluckPosition = 0.25f, Body = 0.8f, Bright = 0.35f, Fade = 0.25f, Pan = -0.3f, ReverbLevel = 0.3f },
        ["marimba"] = new Tones
        {
            // Wooden bars are carved so that their first overtone is about two octaves higher.
            Waves = [(Ratio: 1, Level: 1, Decay: 0.9f), (3.93f, 0.22f, 0.16f), (9.2f, 0.06f, 0.06f)], Spread = 0.5f, Knock = 0.14f,
            Envelope = new(Attack: 0.001f, Release: 1.2f),
            Pan = 0.2f, ReverbLevel = 0.2f,
        },
        ["bells"] = new Tones
        {
            // The overtones of a plain metal bar.
            Waves = [(Ratio: 1, Level: 1, Decay: 2.8f), (2.76f, 0.35f, 1.2f), (5.4f, 0.14f, 0.4f), (8.93f, 0.05f, 0.15f)], Spread = 0.4f, Knock = 0.03f,
            Envelope = new(Attack: 0.001f, Release: 2),
            Octave = 6, Pan = -0.25f, ReverbLevel = 0.35f, EchoLevel = 0.15f,
        },
        ["musicbox"] = new Tones
        {
            // The last wave is slightly out of tune with the first one, so that long notes shimmer.
            Waves = [(Ratio: 1, Level: 1, Decay: 1.6f), (3, 0.14f, 0.7f), (5.2f, 0.16f, 0.25f), (1.003f, 0.4f, 1.6f)], Spread = 0.4f, Knock = 0.04f,
            Envelope = new(Attack: 0.001f, Release: 1.5f),
            Octave = 5, ReverbLevel = 0.35f, EchoLevel = 0.12f,
        },
        ["keys"] = new Fm
        {
            Ting = 0.12f,
            Envelope = new(Attack: 0.003f, Decay: 1.1f, Sustain: 0, Release: 0.3f),
            ReverbLevel = 0.2f, ChorusLevel = 0.35f,
        },

        // Basses.
        ["bass"] = new Plucked { Ring = 1.8f, Bright = 0.3f, PluckPosition = 0.3f, Fade = 0.1f, Body = 0.2f, Octave = 2, ReverbLevel = 0.03f },
        ["pulse"] = new Bowed
        {
            Players = 2, Detune = 9, Width = 0.25f, Sub = 0.5f, Drive = 0.5f,
            Bright = 650, Open = 2, Opening = new(Attack: 0.002f, Decay: 0.08f, Sustain: 0),
            Envelope = new(Attack: 0.003f, Decay: 0.25f, Sustain: 0.5f, Release: 0.05f),
            Octave = 2, ReverbLevel = 0.03f,
        },
        ["lowstrings"] = new Bowed
        {
            Players = 5, Detune = 14, Width = 0.6f,
            Bright = 650, Vibrato = 5,
            Envelope = new(Attack: 0.07f, Decay: 0.6f, Sustain: 0.85f, Release: 0.3f),
            Octave = 2, ReverbLevel = 0.25f,
        },

        // Percussion. Tunes write each stroke as x.
        ["kick"] = new Drum
        {
            From = 190, To = 52, Drop = 0.022f, Ring = 0.32f,
            Hiss = 0.25f, Low = 900, High = 4500, Fade = 0.012f,
            ReverbLevel = 0.03f,
        },
        ["snare"] = new Drum
        {
            From = 260, To = 185, Drop = 0.02f, Ring = 0.14f,
            Hiss = 0.9f, Low = 900, High = 7000, Fade = 0.19f,
            ReverbLevel = 0.14f,
        },
        ["clap"] = new Drum { Hiss = 1, Low = 800, High = 3600, Fade = 0.16f, Claps = 4, Width = 0.8f, ReverbLevel = 0.2f },
        ["rim"] = new Drum
        {
            From = 1700, To = 1250, Drop = 0.004f, Ring = 0.045f,
            Hiss = 0.3f, Low = 1500, High = 6000, Fade = 0.02f,
            Pan = -0.2f, ReverbLevel = 0.15f,
        },
        ["hat"] = new Drum { Hiss = 0.5f, Metal = 0.5f, Low = 7000, High = 10500, Fade = 0.06f, Pan = 0.3f, ReverbLevel = 0.04f },
        ["openhat"] = new Drum { Hiss = 0.5f, Metal = 0.6f, Low = 6200, High = 10500, Fade = 0.35f, Pan = 0.3f, ReverbLevel = 0.06f },
        ["shaker"] = new Drum { Hiss = 1, Low = 5000, High = 10000, Fade = 0.09f, Rise = 0.025f, Pan = -0.35f, ReverbLevel = 0.08f },
        ["tambourine"] = new Drum { Hiss = 0.5f, Metal = 0.9f, Low = 5500, High = 10000, Fade = 0.2f, Claps = 2, Pan = -0.35f, ReverbLevel = 0.12f },
        ["block"] = new Drum
        {
            From = 1150, To = 1050, Drop = 0.01f, Ring = 0.09f,
            Hiss = 0.15f, Low = 1800, High = 5000, Fade = 0.01f,
            Pan = 0.35f, ReverbLevel = 0.2f,
        },
        ["tom"] = new Drum
        {
            From = 190, To = 110, Drop = 0.06f, Ring = 0.4f,
            Hiss = 0.15f, Low = 500, High = 4000, Fade = 0.03f,
            ReverbLevel = 0.15f,
        },
        ["taiko"] = new Drum
        {
            From = 110, To = 62, Drop = 0.05f, Ring = 0.75f,
            Hiss = 0.35f, Low = 200, High = 2200, Fade = 0.06f,
            ReverbLevel = 0.3f,
        },
        ["timpani"] = new Drum
        {
            From = 69, To = 65.4f, Drop = 0.05f, Ring = 1.3f,
            Hiss = 0.2f, Low = 150, High = 1500, Fade = 0.05f,
            Octave = 2, Pan = 0.2f, ReverbLevel = 0.3f,
        },
        ["cymbal"] = new Drum { Hiss = 0.7f, Metal = 0.6f, Low = 3200, High = 9000, Fade = 1.7f, Width = 0.9f, ReverbLevel = 0.2f },
        ["swell"] = new Drum { Hiss = 0.8f, Metal = 0.4f, Low = 2500, High = 8500, Fade = 0.25f, Rise = 0, Width = 0.9f, ReverbLevel = 0.2f },
    };
}
