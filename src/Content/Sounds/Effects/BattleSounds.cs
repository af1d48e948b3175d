namespace Content.Sounds;

/// <summary>Sounds of battles. Hits are short and dry, because there may be fifty in a minute; only rare events have reverb.</summary>
public static class BattleSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        // Weapons.
        ["slash"] = () => new SoundBuilder(-23).Noise(900, 5200, 0.16f, 1, rise: 0.05f, focus: 1.6f, move: 0.5f)
            .Tone(2600, 1900, 0.14f, 0.3f, 0.04f, bend: 2, ratio: 1.7f),
        ["arrow"] = () => new SoundBuilder(-24).Notes("pizzicato", "a3", length: 0.05f, level: 0.7f)
            .Noise(1800, 6500, 0.18f, 0.7f, 0.02f, 0.03f, 3, move: 0.4f),
        ["orb"] = () => new SoundBuilder(-24).Tone(420, 760, 0.2f, 0.9f, rise: 0.02f, wobble: 1.5f, rate: 19)
            .Noise(1500, 2800, 0.2f, 0.25f, rise: 0.05f, focus: 2),
        ["beam"] = () => new SoundBuilder(-23).Tone(1400, 440, 0.06f, 0.6f, wave: Wave.Saw)
            .Tone(440, 430, 0.5f, 0.7f, at: 0.03f, wave: Wave.Saw, rise: 0.02f, bend: 1.5f, ratio: 2.01f, wobble: 0.3f, rate: 31)
            .Noise(3500, 2500, 0.5f, 0.35f, 0.03f, 0.03f, 2, 2),
        ["mortar"] = () => new SoundBuilder(-20).Tone(190, 55, 0.22f, 1.6f).Noise(1200, 250, 0.12f, 1).Tone(500, 1100, 0.35f, 0.25f, 0.1f, rise: 0.1f)
            .Room(0.15f),
        ["hit-light"] = () => new SoundBuilder(-24).Noise(2200, 700, 0.05f, 0.9f).Tone(330, 130, 0.06f, 1.2f),
        ["hit-heavy"] = () => new SoundBuilder(-20).Noise(1500, 300, 0.11f, 1.1f).Tone(220, 60, 0.16f, 1.8f).Noise(3800, 2000, 0.04f, 0.6f).Room(0.1f),

        // Each element has one of the five notes of the game's motif: fire e, ice g, lightning a, poison d, wind c.
        ["fire-cast"] = () => new SoundBuilder(-20).Noise(250, 2200, 0.4f, 1, rise: 0.18f).Noise(2500, 3500, 0.45f, 0.4f, 0.05f, 0.1f, 1, 3)
            .Notes("horn", "e4", length: 0.2f, level: 0.6f, at: 0.08f).Room(0.15f),
        ["fire-hit"] = () => new SoundBuilder(-19).Tone(170, 45, 0.3f, 1.6f).Noise(1400, 250, 0.35f, 1.1f, rise: 0.01f)
            .Noise(3000, 2200, 0.4f, 0.5f, 0.04f, grain: 3).Room(0.15f),
        ["ice-cast"] = () => new SoundBuilder(-21).Notes("bells", "g6 d7 g7", 0.05f).Noise(3500, 9500, 0.35f, 0.4f, rise: 0.2f, focus: 2)
            .Room(0.35f, 0.15f),
        ["ice-hit"] = () => InterfaceSounds.Clinks(new SoundBuilder(-20), ["g7", "d7", "a7", "g6", "e7"], 0.02f, 0.01f)
            .Noise(6500, 3500, 0.2f, 1, grain: 3).Tone(420, 160, 0.07f, 1.1f).Room(0.25f),
        ["lightning-cast"] = () => new SoundBuilder(-21).Tone(110, 440, 0.35f, 0.5f, wave: Wave.Saw, rise: 0.25f, bend: 4, ratio: 3.3f)
            .Noise(3000, 7500, 0.35f, 0.8f, rise: 0.2f, grain: 3).Notes("musicbox", "a6", at: 0.28f, level: 0.4f),
        ["lightning-hit"] = () => new SoundBuilder(-18).Noise(7000, 1500, 0.09f, 1.6f).Tone(3200, 110, 0.12f, 0.9f, wave: Wave.Saw, bend: 3)
            .Noise(2500, 300, 0.45f, 0.8f, 0.05f, grain: 3).Tone(110, 55, 0.3f, 1, 0.02f).Room(0.25f),
        ["poison-cast"] = () => Bubbles(new SoundBuilder(-21), 5, 0.06f).Tone(294, 150, 0.35f, 0.5f, wobble: 2, rate: 9, rise: 0.03f)
            .Noise(600, 1500, 0.3f, 0.4f, rise: 0.1f, focus: 4).Room(0.15f),
        ["poison-hit"] = () => Bubbles(new SoundBuilder(-21), 4, 0.05f, 0.08f).Noise(1600, 350, 0.16f, 1.2f, focus: 1.5f).Tone(260, 90, 0.12f, 1.2f),
        ["wind-cast"] = () => new SoundBuilder(-21).Noise(350, 2100, 0.45f, 1.1f, rise: 0.2f, focus: 2.5f, move: 0.7f)
            .Notes("flute", "c6", at: 0.12f, length: 0.12f, level: 0.45f).Room(0.25f),
        ["wind-hit"] = () => new SoundBuilder(-21).Noise(2400, 450, 0.3f, 1.2f, rise: 0.02f, focus: 2, move: -0.6f)
            .Noise(900, 1800, 0.25f, 0.6f, 0.08f, 0.08f, 4, move: 0.6f).Tone(240, 100, 0.08f, 0.9f),

        // Attacks are heard even when they hit nobody. They are shorter and softer than the hits of their element.
        ["fire-blow"] = () => new SoundBuilder(-28).Noise(320, 1500, 0.2f, 1, rise: 0.04f).Noise(2600, 1800, 0.22f, 0.4f, 0.04f, grain: 3).Tone(150, 60, 0.16f, 0.8f),
        ["ice-blow"] = () => InterfaceSounds.Clinks(new SoundBuilder(-28), ["g6", "d7"], 0.03f).Noise(5500, 2800, 0.14f, 0.8f, rise: 0.01f, grain: 2),
        ["lightning-blow"] = () => new SoundBuilder(-28).Noise(5200, 1300, 0.12f, 1, grain: 3).Tone(880, 110, 0.1f, 0.5f, wave: Wave.Saw, bend: 2),
        ["poison-blow"] = () => Bubbles(new SoundBuilder(-28), 2, 0.06f).Noise(1100, 350, 0.14f, 0.7f, focus: 2),
        ["wind-blow"] = () => new SoundBuilder(-28).Noise(500, 1900, 0.26f, 1, rise: 0.08f, focus: 2.5f, move: 0.6f),
        ["steel-blow"] = () => new SoundBuilder(-28).Notes("tom", "x x", 0.12f, strength: 0.6f).Notes("tambourine", "x", at: 0.12f, level: 0.3f),
        ["foe-blow"] = () => new SoundBuilder(-28).Noise(900, 220, 0.12f, 1, rise: 0.01f, focus: 1.2f).Tone(170, 65, 0.12f, 1),
        ["snap"] = () => new SoundBuilder(-30).Noise(1300, 3000, 0.05f, 0.8f, rise: 0.02f, focus: 2).Notes("block", "x", at: 0.045f, length: 0.03f, level: 0.7f, strength: 0.5f),

        // Heroes.
        ["shield"] = () => new SoundBuilder(-20).Tone(262, 392, 0.25f, 0.7f, bend: 2, ratio: 2.01f, rise: 0.02f)
            .Notes("keys", "c5+g5", at: 0.06f, length: 0.3f).Noise(2500, 6000, 0.25f, 0.3f, rise: 0.12f).Room(0.3f),
        ["heal"] = () => new SoundBuilder(-20).Notes("harp", "c5 e5 g5 a5", 0.07f).Notes("choir", "c5+e5", length: 0.4f, level: 0.6f)
            .Noise(3000, 7000, 0.4f, 0.25f, rise: 0.2f).Room(0.4f, 0.2f),
        ["sprint"] = () => new SoundBuilder(-23).Noise(500, 2800, 0.26f, 1, rise: 0.05f, focus: 1.5f, move: 0.7f).Tone(300, 620, 0.1f, 0.4f),
        ["step"] = () => new SoundBuilder(-34).Noise(700, 300, 0.05f, 1).Tone(140, 90, 0.04f, 0.8f),
        ["revive"] = () => new SoundBuilder(-17).Notes("taiko", "x x", 0.22f, 0.7f).Noise(500, 6000, 0.8f, 0.4f, 0.2f, 0.6f)
            .Notes("harp", "c4 e4 g4 a4 c5 e5 g5 c6", 0.07f, 1, 0.35f).Notes("choir", "c4+g4+e5", at: 0.6f, length: 0.8f, level: 1.2f)
            .Notes("bells", "c7", at: 0.95f).Room(0.5f, 0.15f),
        ["pet"] = () => new SoundBuilder(-22).Tone(900, 1700, 0.07f, 1, rise: 0.01f).Tone(1300, 2300, 0.09f, 0.9f, 0.09f, rise: 0.01f)
            .Tone(2100, 1700, 0.06f, 0.5f, 0.19f).Room(0.15f),
        ["hero-death"] = () => new SoundBuilder(-14).Tone(150, 36, 0.8f, 1.7f).Noise(1600, 150, 0.6f, 1.1f)
            .Notes("strings", "a4 f4 d4", 0.2f, 1.4f, 0.12f, 0.5f).Notes("horn", "d3", at: 0.52f, length: 0.7f, level: 1.3f)
            .Notes("timpani", "d2", at: 0.52f).Room(0.4f),

        // Monsters.
        ["death"] = () => new SoundBuilder(-22).Tone(620, 130, 0.2f, 0.8f, wave: Wave.Triangle, wobble: 1.5f, rate: 22)
            .Noise(1300, 400, 0.22f, 0.9f, 0.07f, 0.02f),
        ["elite-death"] = () => new SoundBuilder(-18).Tone(420, 60, 0.5f, 0.9f, wave: Wave.Saw, wobble: 2, rate: 14, bend: 1.5f)
            .Noise(2200, 200, 0.5f, 1.2f, 0.08f).Tone(140, 38, 0.5f, 1.6f, 0.1f).Room(0.25f),
        ["roar"] = () => new SoundBuilder(-14).Tone(78, 52, 1.5f, 0.9f, wave: Wave.Saw, rise: 0.15f, bend: 5, ratio: 0.51f, wobble: 1.2f, rate: 23)
            .Tone(155, 98, 1.4f, 0.8f, at: 0.02f, wave: Wave.Saw, rise: 0.2f, bend: 4, ratio: 0.5f, wobble: 1.8f, rate: 29)
            .Noise(950, 420, 1.5f, 1.3f, rise: 0.2f, focus: 3).Noise(2300, 1300, 1.3f, 0.6f, rise: 0.25f, focus: 3, grain: 1)
            .Tone(55, 36, 1.6f, 1.2f, rise: 0.1f).Room(0.4f),
        ["boss-death"] = () => new SoundBuilder(-14).Tone(200, 35, 0.9f, 1.8f).Noise(3000, 150, 1, 1.4f).Tone(160, 35, 0.8f, 1.5f, 0.28f)
            .Noise(2000, 150, 1.2f, 1.2f, 0.28f).Noise(4000, 2500, 1.4f, 0.5f, 0.3f, grain: 3)
            .Notes("brass", "c4+g4+c5+e5", at: 0.75f, length: 0.9f, level: 1.8f).Notes("timpani", "c2", at: 0.75f).Room(0.4f),

        // Signals.
        ["warning"] = () => new SoundBuilder(-17).Notes("brass", "a3+a4 e4+e5 a3+a4 e4+e5", 0.2f, 0.9f, length: 0.13f)
            .Tone(440, 440, 0.8f, 0.35f, wave: Wave.Pulse, rise: 0.02f, wobble: 3, rate: 5).Notes("taiko", "x . x .", 0.2f).Room(0.3f),
        ["danger"] = () => new SoundBuilder(-22).Tone(880, 880, 0.07f, wave: Wave.Triangle).Tone(880, 880, 0.07f, wave: Wave.Triangle, at: 0.11f)
            .Tone(440, 440, 0.18f, 0.3f, wave: Wave.Reed),
        ["countdown"] = () => new SoundBuilder(-19).Notes("marimba", "g4+g5", length: 0.1f).Notes("timpani", "g2", level: 0.6f).Room(0.2f),
        ["start"] = () => new SoundBuilder(-15).Notes("brass", "c4+g4+c5+e5", length: 0.55f, level: 1.3f).Notes("timpani", "c2")
            .Notes("cymbal", "x", level: 0.6f).Notes("bells", "c7", level: 0.5f).Room(0.35f),

        // The mini-game with a runner, who just misses an obstacle or crashes into one.
        ["near-miss"] = () => new SoundBuilder(-22).Noise(1300, 3600, 0.2f, 1, rise: 0.07f, focus: 9, move: 0.5f).Noise(500, 2400, 0.22f, 0.7f, rise: 0.06f, focus: 1.5f),
        ["crash"] = () => new SoundBuilder(-16).Noise(1800, 250, 0.16f, 1.2f).Tone(240, 55, 0.22f, 1.7f).Noise(3200, 1800, 0.3f, 0.5f, 0.03f, grain: 3)
            .Notes("musicbox", "a5 e6 c6", 0.03f, 0.6f, 0.03f).Notes("clarinet", "e5 d5 a4", 0.17f, 0.9f, 0.28f, 0.2f).Room(0.25f),

        // Things that the player collects.
        ["pick-up"] = () => new SoundBuilder(-23).Notes("musicbox", "e6 a6", 0.045f, length: 0.08f).Tone(600, 1300, 0.06f, 0.35f),
        ["experience"] = () => new SoundBuilder(-29).Notes("bells", "c7", length: 0.05f, strength: 0.5f).Tone(1000, 2000, 0.05f, 0.4f),
        ["card"] = () => new SoundBuilder(-18).Noise(800, 5000, 0.18f, 0.8f, rise: 0.1f, move: 0.4f).Notes("musicbox", "d5 g5 c6", 0.05f, 1, 0.12f)
            .Notes("strings", "c4+g4+d5", at: 0.15f, length: 0.6f, level: 1.3f).Notes("bells", "g6 a6 d7", 0.09f, 0.6f, 0.25f).Room(0.45f, 0.25f),
        ["chest-shake"] = () => new SoundBuilder(-21).Notes("block", "x x x x x", 0.07f, 0.7f, strength: 0.6f)
            .Tone(150, 120, 0.35f, 0.9f, wobble: 2, rate: 14).Noise(2800, 2200, 0.35f, 0.6f, focus: 4, grain: 4),
        ["chest-open"] = () => new SoundBuilder(-19).Tone(130, 260, 0.3f, 0.4f, wave: Wave.Saw, rise: 0.05f, wobble: 0.8f, rate: 27)
            .Tone(170, 90, 0.1f, 1, 0.3f).Noise(1500, 7000, 0.6f, 0.45f, 0.3f, 0.2f)
            .Notes("choir", "c4+e4+g4", at: 0.3f, length: 0.6f, level: 1.5f).Room(0.4f),
        ["chest-reward"] = () => InterfaceSounds.Clinks(new SoundBuilder(-16), ["c7", "e7", "g7", "a7", "e7", "g7"], 0.06f, 0.45f)
            .Notes("harp", "g4 c5 e5 g5", 0.04f).Notes("brass", "c4+g4+c5+e5", at: 0.16f, length: 0.6f, level: 1.2f)
            .Notes("cymbal", "x", at: 0.14f, level: 0.5f).Room(0.4f),
    };

    private static SoundBuilder Bubbles(SoundBuilder sound, int count, float step, float at = 0)
    {
        for (var i = 0; i < count; i++)
        {
            var hertz = 240 + 90 * (i * 3 % 5);
            sound.Tone(hertz, hertz * 2.4f, 0.07f, 0.7f, at + i * step, rise: 0.01f, side: 0.25f * (i % 3 - 1));
        }
        return sound;
    }
}
