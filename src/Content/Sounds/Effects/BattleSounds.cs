namespace Content.Sounds;

/// <summary>Sounds of battles. Hits are short and dry, because there may be fifty in a minute; only rare events have reverb.</summary>
public static class BattleSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        // Weapons.
        ["slash"] = () => new SoundBuilder(loudness: -23).Noise(900, 5200, length: 0.16f, level: 1, rise: 0.05f, focus: 1.6f, move: 0.5f)
            .Tone(2600, 1900, length: 0.14f, level: 0.3f, at: 0.04f, bend: 2, ratio: 1.7f),
        ["arrow"] = () => new SoundBuilder(loudness: -24).Notes("pizzicato", "a3", length: 0.05f, level: 0.7f)
            .Noise(1800, 6500, length: 0.18f, level: 0.7f, at: 0.02f, rise: 0.03f, focus: 3, move: 0.4f),
        ["orb"] = () => new SoundBuilder(loudness: -24).Tone(420, 760, length: 0.2f, level: 0.9f, rise: 0.02f, wobble: 1.5f, rate: 19)
            .Noise(1500, 2800, length: 0.2f, level: 0.25f, rise: 0.05f, focus: 2),
        ["beam"] = () => new SoundBuilder(loudness: -23).Tone(1400, 440, length: 0.06f, level: 0.6f, wave: Wave.Saw)
            .Tone(440, 430, length: 0.5f, level: 0.7f, at: 0.03f, wave: Wave.Saw, rise: 0.02f, bend: 1.5f, ratio: 2.01f, wobble: 0.3f, rate: 31)
            .Noise(3500, 2500, length: 0.5f, level: 0.35f, at: 0.03f, rise: 0.03f, focus: 2, grain: 2),
        ["mortar"] = () => new SoundBuilder(loudness: -20).Tone(190, 55, length: 0.22f, level: 1.6f).Noise(1200, 250, length: 0.12f, level: 1)
            .Tone(500, 1100, length: 0.35f, level: 0.25f, at: 0.1f, rise: 0.1f).Room(reverb: 0.15f),
        ["hit-light"] = () => new SoundBuilder(loudness: -24).Noise(2200, 700, length: 0.05f, level: 0.9f).Tone(330, 130, length: 0.06f, level: 1.2f),
        ["hit-heavy"] = () => new SoundBuilder(loudness: -20).Noise(1500, 300, length: 0.11f, level: 1.1f).Tone(220, 60, length: 0.16f, level: 1.8f)
            .Noise(3800, 2000, length: 0.04f, level: 0.6f).Room(reverb: 0.1f),

        // Each element has one of the five notes of the game's motif: fire e, ice g, lightning a, poison d, wind c.
        ["fire-cast"] = () => new SoundBuilder(loudness: -20).Noise(250, 2200, length: 0.4f, level: 1, rise: 0.18f)
            .Noise(2500, 3500, length: 0.45f, level: 0.4f, at: 0.05f, rise: 0.1f, focus: 1, grain: 3)
            .Notes("horn", "e4", length: 0.2f, level: 0.6f, at: 0.08f).Room(reverb: 0.15f),
        ["fire-hit"] = () => new SoundBuilder(loudness: -19).Tone(170, 45, length: 0.3f, level: 1.6f).Noise(1400, 250, length: 0.35f, level: 1.1f, rise: 0.01f)
            .Noise(3000, 2200, length: 0.4f, level: 0.5f, at: 0.04f, grain: 3).Room(reverb: 0.15f),
        ["ice-cast"] = () => new SoundBuilder(loudness: -21).Notes("bells", "g6 d7 g7", step: 0.05f)
            .Noise(3500, 9500, length: 0.35f, level: 0.4f, rise: 0.2f, focus: 2).Room(reverb: 0.35f, echo: 0.15f),
        ["ice-hit"] = () => InterfaceSounds.Clinks(new SoundBuilder(loudness: -20), ["g7", "d7", "a7", "g6", "e7"], step: 0.02f, at: 0.01f)
            .Noise(6500, 3500, length: 0.2f, level: 1, grain: 3).Tone(420, 160, length: 0.07f, level: 1.1f).Room(reverb: 0.25f),
        ["lightning-cast"] = () => new SoundBuilder(loudness: -21).Tone(110, 440, length: 0.35f, level: 0.5f, wave: Wave.Saw, rise: 0.25f, bend: 4, ratio: 3.3f)
            .Noise(3000, 7500, length: 0.35f, level: 0.8f, rise: 0.2f, grain: 3).Notes("musicbox", "a6", at: 0.28f, level: 0.4f),
        ["lightning-hit"] = () => new SoundBuilder(loudness: -18).Noise(7000, 1500, length: 0.09f, level: 1.6f)
            .Tone(3200, 110, length: 0.12f, level: 0.9f, wave: Wave.Saw, bend: 3).Noise(2500, 300, length: 0.45f, level: 0.8f, at: 0.05f, grain: 3)
            .Tone(110, 55, length: 0.3f, level: 1, at: 0.02f).Room(reverb: 0.25f),
        ["poison-cast"] = () => Bubbles(new SoundBuilder(loudness: -21), count: 5, step: 0.06f)
            .Tone(294, 150, length: 0.35f, level: 0.5f, wobble: 2, rate: 9, rise: 0.03f)
            .Noise(600, 1500, length: 0.3f, level: 0.4f, rise: 0.1f, focus: 4).Room(reverb: 0.15f),
        ["poison-hit"] = () => Bubbles(new SoundBuilder(loudness: -21), count: 4, step: 0.05f, at: 0.08f)
            .Noise(1600, 350, length: 0.16f, level: 1.2f, focus: 1.5f).Tone(260, 90, length: 0.12f, level: 1.2f),
        ["wind-cast"] = () => new SoundBuilder(loudness: -21).Noise(350, 2100, length: 0.45f, level: 1.1f, rise: 0.2f, focus: 2.5f, move: 0.7f)
            .Notes("flute", "c6", at: 0.12f, length: 0.12f, level: 0.45f).Room(reverb: 0.25f),
        ["wind-hit"] = () => new SoundBuilder(loudness: -21).Noise(2400, 450, length: 0.3f, level: 1.2f, rise: 0.02f, focus: 2, move: -0.6f)
            .Noise(900, 1800, length: 0.25f, level: 0.6f, at: 0.08f, rise: 0.08f, focus: 4, move: 0.6f).Tone(240, 100, length: 0.08f, level: 0.9f),

        // Attacks are heard even when they hit nobody. They are shorter and softer than the hits of their element.
        ["fire-blow"] = () => new SoundBuilder(loudness: -28).Noise(320, 1500, length: 0.2f, level: 1, rise: 0.04f)
            .Noise(2600, 1800, length: 0.22f, level: 0.4f, at: 0.04f, grain: 3).Tone(150, 60, length: 0.16f, level: 0.8f),
        ["ice-blow"] = () => InterfaceSounds.Clinks(new SoundBuilder(loudness: -28), ["g6", "d7"], step: 0.03f)
            .Noise(5500, 2800, length: 0.14f, level: 0.8f, rise: 0.01f, grain: 2),
        ["lightning-blow"] = () => new SoundBuilder(loudness: -28).Noise(5200, 1300, length: 0.12f, level: 1, grain: 3)
            .Tone(880, 110, length: 0.1f, level: 0.5f, wave: Wave.Saw, bend: 2),
        ["poison-blow"] = () => Bubbles(new SoundBuilder(loudness: -28), count: 2, step: 0.06f).Noise(1100, 350, length: 0.14f, level: 0.7f, focus: 2),
        ["wind-blow"] = () => new SoundBuilder(loudness: -28).Noise(500, 1900, length: 0.26f, level: 1, rise: 0.08f, focus: 2.5f, move: 0.6f),
        ["steel-blow"] = () => new SoundBuilder(loudness: -28).Notes("tom", "x x", step: 0.12f, strength: 0.6f)
            .Notes("tambourine", "x", at: 0.12f, level: 0.3f),
        ["foe-blow"] = () => new SoundBuilder(loudness: -28).Noise(900, 220, length: 0.12f, level: 1, rise: 0.01f, focus: 1.2f)
            .Tone(170, 65, length: 0.12f, level: 1),
        ["snap"] = () => new SoundBuilder(loudness: -30).Noise(1300, 3000, length: 0.05f, level: 0.8f, rise: 0.02f, focus: 2)
            .Notes("block", "x", at: 0.045f, length: 0.03f, level: 0.7f, strength: 0.5f),

        // Heroes.
        ["shield"] = () => new SoundBuilder(loudness: -20).Tone(262, 392, length: 0.25f, level: 0.7f, bend: 2, ratio: 2.01f, rise: 0.02f)
            .Notes("keys", "c5+g5", at: 0.06f, length: 0.3f).Noise(2500, 6000, length: 0.25f, level: 0.3f, rise: 0.12f).Room(reverb: 0.3f),
        ["heal"] = () => new SoundBuilder(loudness: -20).Notes("harp", "c5 e5 g5 a5", step: 0.07f).Notes("choir", "c5+e5", length: 0.4f, level: 0.6f)
            .Noise(3000, 7000, length: 0.4f, level: 0.25f, rise: 0.2f).Room(reverb: 0.4f, echo: 0.2f),
        ["sprint"] = () => new SoundBuilder(loudness: -23).Noise(500, 2800, length: 0.26f, level: 1, rise: 0.05f, focus: 1.5f, move: 0.7f)
            .Tone(300, 620, length: 0.1f, level: 0.4f),
        ["step"] = () => new SoundBuilder(loudness: -34).Noise(700, 300, length: 0.05f, level: 1).Tone(140, 90, length: 0.04f, level: 0.8f),
        ["revive"] = () => new SoundBuilder(loudness: -17).Notes("taiko", "x x", step: 0.22f, level: 0.7f)
            .Noise(500, 6000, length: 0.8f, level: 0.4f, at: 0.2f, rise: 0.6f)
            .Notes("harp", "c4 e4 g4 a4 c5 e5 g5 c6", step: 0.07f, level: 1, at: 0.35f)
            .Notes("choir", "c4+g4+e5", at: 0.6f, length: 0.8f, level: 1.2f).Notes("bells", "c7", at: 0.95f).Room(reverb: 0.5f, echo: 0.15f),
        ["pet"] = () => new SoundBuilder(loudness: -22).Tone(900, 1700, length: 0.07f, level: 1, rise: 0.01f)
            .Tone(1300, 2300, length: 0.09f, level: 0.9f, at: 0.09f, rise: 0.01f).Tone(2100, 1700, length: 0.06f, level: 0.5f, at: 0.19f)
            .Room(reverb: 0.15f),
        ["hero-death"] = () => new SoundBuilder(loudness: -14).Tone(150, 36, length: 0.8f, level: 1.7f).Noise(1600, 150, length: 0.6f, level: 1.1f)
            .Notes("strings", "a4 f4 d4", step: 0.2f, level: 1.4f, at: 0.12f, length: 0.5f).Notes("horn", "d3", at: 0.52f, length: 0.7f, level: 1.3f)
            .Notes("timpani", "d2", at: 0.52f).Room(reverb: 0.4f),

        // Monsters.
        ["death"] = () => new SoundBuilder(loudness: -22).Tone(620, 130, length: 0.2f, level: 0.8f, wave: Wave.Triangle, wobble: 1.5f, rate: 22)
            .Noise(1300, 400, length: 0.22f, level: 0.9f, at: 0.07f, rise: 0.02f),
        ["elite-death"] = () => new SoundBuilder(loudness: -18).Tone(420, 60, length: 0.5f, level: 0.9f, wave: Wave.Saw, wobble: 2, rate: 14, bend: 1.5f)
            .Noise(2200, 200, length: 0.5f, level: 1.2f, at: 0.08f).Tone(140, 38, length: 0.5f, level: 1.6f, at: 0.1f).Room(reverb: 0.25f),
        ["roar"] = () => new SoundBuilder(loudness: -14)
            .Tone(78, 52, length: 1.5f, level: 0.9f, wave: Wave.Saw, rise: 0.15f, bend: 5, ratio: 0.51f, wobble: 1.2f, rate: 23)
            .Tone(155, 98, length: 1.4f, level: 0.8f, at: 0.02f, wave: Wave.Saw, rise: 0.2f, bend: 4, ratio: 0.5f, wobble: 1.8f, rate: 29)
            .Noise(950, 420, length: 1.5f, level: 1.3f, rise: 0.2f, focus: 3)
            .Noise(2300, 1300, length: 1.3f, level: 0.6f, rise: 0.25f, focus: 3, grain: 1).Tone(55, 36, length: 1.6f, level: 1.2f, rise: 0.1f)
            .Room(reverb: 0.4f),
        ["boss-death"] = () => new SoundBuilder(loudness: -14).Tone(200, 35, length: 0.9f, level: 1.8f).Noise(3000, 150, length: 1, level: 1.4f)
            .Tone(160, 35, length: 0.8f, level: 1.5f, at: 0.28f).Noise(2000, 150, length: 1.2f, level: 1.2f, at: 0.28f)
            .Noise(4000, 2500, length: 1.4f, level: 0.5f, at: 0.3f, grain: 3).Notes("brass", "c4+g4+c5+e5", at: 0.75f, length: 0.9f, level: 1.8f)
            .Notes("timpani", "c2", at: 0.75f).Room(reverb: 0.4f),

        // Signals.
        ["warning"] = () => new SoundBuilder(loudness: -17).Notes("brass", "a3+a4 e4+e5 a3+a4 e4+e5", step: 0.2f, level: 0.9f, length: 0.13f)
            .Tone(440, 440, length: 0.8f, level: 0.35f, wave: Wave.Pulse, rise: 0.02f, wobble: 3, rate: 5).Notes("taiko", "x . x .", step: 0.2f)
            .Room(reverb: 0.3f),
        ["danger"] = () => new SoundBuilder(loudness: -22).Tone(880, 880, length: 0.07f, wave: Wave.Triangle)
            .Tone(880, 880, length: 0.07f, wave: Wave.Triangle, at: 0.11f).Tone(440, 440, length: 0.18f, level: 0.3f, wave: Wave.Reed),
        ["countdown"] = () => new SoundBuilder(loudness: -19).Notes("marimba", "g4+g5", length: 0.1f).Notes("timpani", "g2", level: 0.6f).Room(reverb: 0.2f),
        ["start"] = () => new SoundBuilder(loudness: -15).Notes("brass", "c4+g4+c5+e5", length: 0.55f, level: 1.3f).Notes("timpani", "c2")
            .Notes("cymbal", "x", level: 0.6f).Notes("bells", "c7", level: 0.5f).Room(reverb: 0.35f),

        // The mini-game with a runner, who just misses an obstacle or crashes into one.
        ["near-miss"] = () => new SoundBuilder(loudness: -22).Noise(1300, 3600, length: 0.2f, level: 1, rise: 0.07f, focus: 9, move: 0.5f)
            .Noise(500, 2400, length: 0.22f, level: 0.7f, rise: 0.06f, focus: 1.5f),
        ["crash"] = () => new SoundBuilder(loudness: -16).Noise(1800, 250, length: 0.16f, level: 1.2f).Tone(240, 55, length: 0.22f, level: 1.7f)
            .Noise(3200, 1800, length: 0.3f, level: 0.5f, at: 0.03f, grain: 3).Notes("musicbox", "a5 e6 c6", step: 0.03f, level: 0.6f, at: 0.03f)
            .Notes("clarinet", "e5 d5 a4", step: 0.17f, level: 0.9f, at: 0.28f, length: 0.2f).Room(reverb: 0.25f),

        // Things that the player collects.
        ["pick-up"] = () => new SoundBuilder(loudness: -23).Notes("musicbox", "e6 a6", step: 0.045f, length: 0.08f)
            .Tone(600, 1300, length: 0.06f, level: 0.35f),
        ["experience"] = () => new SoundBuilder(loudness: -29).Notes("bells", "c7", length: 0.05f, strength: 0.5f).Tone(1000, 2000, length: 0.05f, level: 0.4f),
        ["card"] = () => new SoundBuilder(loudness: -18).Noise(800, 5000, length: 0.18f, level: 0.8f, rise: 0.1f, move: 0.4f)
            .Notes("musicbox", "d5 g5 c6", step: 0.05f, level: 1, at: 0.12f).Notes("strings", "c4+g4+d5", at: 0.15f, length: 0.6f, level: 1.3f)
            .Notes("bells", "g6 a6 d7", step: 0.09f, level: 0.6f, at: 0.25f).Room(reverb: 0.45f, echo: 0.25f),
        ["chest-shake"] = () => new SoundBuilder(loudness: -21).Notes("block", "x x x x x", step: 0.07f, level: 0.7f, strength: 0.6f)
            .Tone(150, 120, length: 0.35f, level: 0.9f, wobble: 2, rate: 14).Noise(2800, 2200, length: 0.35f, level: 0.6f, focus: 4, grain: 4),
        ["chest-open"] = () => new SoundBuilder(loudness: -19).Tone(130, 260, length: 0.3f, level: 0.4f, wave: Wave.Saw, rise: 0.05f, wobble: 0.8f, rate: 27)
            .Tone(170, 90, length: 0.1f, level: 1, at: 0.3f).Noise(1500, 7000, length: 0.6f, level: 0.45f, at: 0.3f, rise: 0.2f)
            .Notes("choir", "c4+e4+g4", at: 0.3f, length: 0.6f, level: 1.5f).Room(reverb: 0.4f),
        ["chest-reward"] = () => InterfaceSounds.Clinks(new SoundBuilder(loudness: -16), ["c7", "e7", "g7", "a7", "e7", "g7"], step: 0.06f, at: 0.45f)
            .Notes("harp", "g4 c5 e5 g5", step: 0.04f).Notes("brass", "c4+g4+c5+e5", at: 0.16f, length: 0.6f, level: 1.2f)
            .Notes("cymbal", "x", at: 0.14f, level: 0.5f).Room(reverb: 0.4f),
    };

    private static SoundBuilder Bubbles(SoundBuilder sound, int count, float step, float at = 0)
    {
        for (var i = 0; i < count; i++)
        {
            var hertz = 240 + 90 * (i * 3 % 5);
            sound.Tone(hertz, hertz * 2.4f, length: 0.07f, level: 0.7f, at + i * step, rise: 0.01f, side: 0.25f * (i % 3 - 1));
        }
        return sound;
    }
}
