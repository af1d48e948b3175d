namespace Content.Sounds;

/// <summary>Sounds of battles. Hits are short and dry, because there may be fifty in a minute; only rare events have reverb.</summary>
public static class BattleSounds
{
    public static readonly Dictionary<string, Func<SoundBuilder>> All = new()
    {
        // Weapons.
        ["slash"] = () => new SoundBuilder(loudness: -23)
            .Noise(from: 900, to: 5200, length: 0.16f, level: 1, rise: 0.05f, focus: 1.6f, move: 0.5f) // the blade cuts the air
            .Tone(from: 2600, to: 1900, length: 0.14f, level: 0.3f, at: 0.04f, bend: 2, ratio: 1.7f), // the ring of the steel
        ["arrow"] = () => new SoundBuilder(loudness: -24)
            .Notes("pizzicato", "a3", length: 0.05f, level: 0.7f) // the string
            .Noise(from: 1800, to: 6500, length: 0.18f, level: 0.7f, at: 0.02f, rise: 0.03f, focus: 3, move: 0.4f), // the arrow flies off to the right
        ["orb"] = () => new SoundBuilder(loudness: -24)
            .Tone(from: 420, to: 760, length: 0.2f, level: 0.9f, rise: 0.02f, wobble: 1.5f, rate: 19) // a wobbling hum
            .Noise(from: 1500, to: 2800, length: 0.2f, level: 0.25f, rise: 0.05f, focus: 2), // a trace of air
        ["beam"] = () => new SoundBuilder(loudness: -23)
            .Tone(from: 1400, to: 440, length: 0.06f, level: 0.6f, wave: Wave.Saw) // the beam starts
            .Tone(from: 440, to: 430, length: 0.5f, level: 0.7f, at: 0.03f, wave: Wave.Saw, rise: 0.02f, bend: 1.5f, ratio: 2.01f, wobble: 0.3f, rate: 31)
            .Noise(from: 3500, to: 2500, length: 0.5f, level: 0.35f, at: 0.03f, rise: 0.03f, focus: 2, grain: 2), // it crackles
        ["mortar"] = () => new SoundBuilder(loudness: -20)
            .Tone(from: 190, to: 55, length: 0.22f, level: 1.6f) // the shot
            .Noise(from: 1200, to: 250, length: 0.12f, level: 1) // its powder
            .Tone(from: 500, to: 1100, length: 0.35f, level: 0.25f, at: 0.1f, rise: 0.1f) // the shell rises
            .Room(reverb: 0.15f),
        ["hit-light"] = () => new SoundBuilder(loudness: -24)
            .Noise(from: 2200, to: 700, length: 0.05f, level: 0.9f) // the skin of the blow
            .Tone(from: 330, to: 130, length: 0.06f, level: 1.2f), // a small thud
        ["hit-heavy"] = () => new SoundBuilder(loudness: -20)
            .Noise(from: 1500, to: 300, length: 0.11f, level: 1.1f) // the blow
            .Tone(from: 220, to: 60, length: 0.16f, level: 1.8f) // a deep thud
            .Noise(from: 3800, to: 2000, length: 0.04f, level: 0.6f) // a short crack
            .Room(reverb: 0.1f),

        // Each element has one of the five notes of the game's motif: fire e, ice g, lightning a, poison d, wind c.
        ["fire-cast"] = () => new SoundBuilder(loudness: -20)
            .Noise(from: 250, to: 2200, length: 0.4f, level: 1, rise: 0.18f) // flames flare up
            .Noise(from: 2500, to: 3500, length: 0.45f, level: 0.4f, at: 0.05f, rise: 0.1f, focus: 1, grain: 3) // they crackle
            .Notes("horn", "e4", length: 0.2f, level: 0.6f, at: 0.08f)
            .Room(reverb: 0.15f),
        ["fire-hit"] = () => new SoundBuilder(loudness: -19)
            .Tone(from: 170, to: 45, length: 0.3f, level: 1.6f) // an explosion
            .Noise(from: 1400, to: 250, length: 0.35f, level: 1.1f, rise: 0.01f) // its flames
            .Noise(from: 3000, to: 2200, length: 0.4f, level: 0.5f, at: 0.04f, grain: 3) // embers
            .Room(reverb: 0.15f),
        ["ice-cast"] = () => new SoundBuilder(loudness: -21)
            .Notes("bells", "g6 d7 g7", step: 0.05f)
            .Noise(from: 3500, to: 9500, length: 0.35f, level: 0.4f, rise: 0.2f, focus: 2) // frost
            .Room(reverb: 0.35f, echo: 0.15f),
        ["ice-hit"] = () => new SoundBuilder(loudness: -20)
            .Clinks(["g7", "d7", "a7", "g6", "e7"], step: 0.02f, at: 0.01f) // splinters
            .Noise(from: 6500, to: 3500, length: 0.2f, level: 1, grain: 3) // breaking ice
            .Tone(from: 420, to: 160, length: 0.07f, level: 1.1f) // the blow
            .Room(reverb: 0.25f),
        ["lightning-cast"] = () => new SoundBuilder(loudness: -21)
            .Tone(from: 110, to: 440, length: 0.35f, level: 0.5f, wave: Wave.Saw, rise: 0.25f, bend: 4, ratio: 3.3f) // the charge rises
            .Noise(from: 3000, to: 7500, length: 0.35f, level: 0.8f, rise: 0.2f, grain: 3) // sparks
            .Notes("musicbox", "a6", at: 0.28f, level: 0.4f),
        ["lightning-hit"] = () => new SoundBuilder(loudness: -18)
            .Noise(from: 7000, to: 1500, length: 0.09f, level: 1.6f) // the crack
            .Tone(from: 3200, to: 110, length: 0.12f, level: 0.9f, wave: Wave.Saw, bend: 3) // the bolt strikes down
            .Noise(from: 2500, to: 300, length: 0.45f, level: 0.8f, at: 0.05f, grain: 3) // sparks
            .Tone(from: 110, to: 55, length: 0.3f, level: 1, at: 0.02f) // thunder
            .Room(reverb: 0.25f),
        ["poison-cast"] = () => new SoundBuilder(loudness: -21)
            .Bubbles(count: 5, step: 0.06f)
            .Tone(from: 294, to: 150, length: 0.35f, level: 0.5f, wobble: 2, rate: 9, rise: 0.03f) // a gurgle
            .Noise(from: 600, to: 1500, length: 0.3f, level: 0.4f, rise: 0.1f, focus: 4) // vapour
            .Room(reverb: 0.15f),
        ["poison-hit"] = () => new SoundBuilder(loudness: -21)
            .Bubbles(count: 4, step: 0.05f, at: 0.08f)
            .Noise(from: 1600, to: 350, length: 0.16f, level: 1.2f, focus: 1.5f) // a splash
            .Tone(from: 260, to: 90, length: 0.12f, level: 1.2f), // the blow
        ["wind-cast"] = () => new SoundBuilder(loudness: -21)
            .Noise(from: 350, to: 2100, length: 0.45f, level: 1.1f, rise: 0.2f, focus: 2.5f, move: 0.7f) // a gust
            .Notes("flute", "c6", at: 0.12f, length: 0.12f, level: 0.45f) // a whistle
            .Room(reverb: 0.25f),
        ["wind-hit"] = () => new SoundBuilder(loudness: -21)
            .Noise(from: 2400, to: 450, length: 0.3f, level: 1.2f, rise: 0.02f, focus: 2, move: -0.6f) // a gust to the left
            .Noise(from: 900, to: 1800, length: 0.25f, level: 0.6f, at: 0.08f, rise: 0.08f, focus: 4, move: 0.6f) // it comes back
            .Tone(from: 240, to: 100, length: 0.08f, level: 0.9f), // the blow

        // Attacks are heard even when they hit nobody. They are shorter and softer than the hits of their element.
        ["fire-blow"] = () => new SoundBuilder(loudness: -28)
            .Noise(from: 320, to: 1500, length: 0.2f, level: 1, rise: 0.04f) // a flame
            .Noise(from: 2600, to: 1800, length: 0.22f, level: 0.4f, at: 0.04f, grain: 3) // embers
            .Tone(from: 150, to: 60, length: 0.16f, level: 0.8f), // the blow
        ["ice-blow"] = () => new SoundBuilder(loudness: -28)
            .Clinks(["g6", "d7"], step: 0.03f) // splinters
            .Noise(from: 5500, to: 2800, length: 0.14f, level: 0.8f, rise: 0.01f, grain: 2), // cracking ice
        ["lightning-blow"] = () => new SoundBuilder(loudness: -28)
            .Noise(from: 5200, to: 1300, length: 0.12f, level: 1, grain: 3) // sparks
            .Tone(from: 880, to: 110, length: 0.1f, level: 0.5f, wave: Wave.Saw, bend: 2), // a short bolt
        ["poison-blow"] = () => new SoundBuilder(loudness: -28)
            .Bubbles(count: 2, step: 0.06f)
            .Noise(from: 1100, to: 350, length: 0.14f, level: 0.7f, focus: 2), // a splash
        ["wind-blow"] = () => new SoundBuilder(loudness: -28)
            .Noise(from: 500, to: 1900, length: 0.26f, level: 1, rise: 0.08f, focus: 2.5f, move: 0.6f),
        ["steel-blow"] = () => new SoundBuilder(loudness: -28)
            .Notes("tom", "x x", step: 0.12f, strength: 0.6f)
            .Notes("tambourine", "x", at: 0.12f, level: 0.3f),
        ["foe-blow"] = () => new SoundBuilder(loudness: -28)
            .Noise(from: 900, to: 220, length: 0.12f, level: 1, rise: 0.01f, focus: 1.2f) // a paw
            .Tone(from: 170, to: 65, length: 0.12f, level: 1), // its weight
        ["snap"] = () => new SoundBuilder(loudness: -30)
            .Noise(from: 1300, to: 3000, length: 0.05f, level: 0.8f, rise: 0.02f, focus: 2) // air
            .Notes("block", "x", at: 0.045f, length: 0.03f, level: 0.7f, strength: 0.5f), // teeth

        // Heroes.
        ["shield"] = () => new SoundBuilder(loudness: -20)
            .Tone(from: 262, to: 392, length: 0.25f, level: 0.7f, bend: 2, ratio: 2.01f, rise: 0.02f) // the shield opens
            .Notes("keys", "c5+g5", at: 0.06f, length: 0.3f)
            .Noise(from: 2500, to: 6000, length: 0.25f, level: 0.3f, rise: 0.12f) // a shimmer
            .Room(reverb: 0.3f),
        ["heal"] = () => new SoundBuilder(loudness: -20)
            .Notes("harp", "c5 e5 g5 a5", step: 0.07f)
            .Notes("choir", "c5+e5", length: 0.4f, level: 0.6f)
            .Noise(from: 3000, to: 7000, length: 0.4f, level: 0.25f, rise: 0.2f) // a shimmer
            .Room(reverb: 0.4f, echo: 0.2f),
        ["sprint"] = () => new SoundBuilder(loudness: -23)
            .Noise(from: 500, to: 2800, length: 0.26f, level: 1, rise: 0.05f, focus: 1.5f, move: 0.7f) // the air rushes past
            .Tone(from: 300, to: 620, length: 0.1f, level: 0.4f), // the jump off the ground
        ["step"] = () => new SoundBuilder(loudness: -34)
            .Noise(from: 700, to: 300, length: 0.05f, level: 1) // grass
            .Tone(from: 140, to: 90, length: 0.04f, level: 0.8f), // the foot
        ["revive"] = () => new SoundBuilder(loudness: -17)
            .Notes("taiko", "x x", step: 0.22f, level: 0.7f) // a heartbeat
            .Noise(from: 500, to: 6000, length: 0.8f, level: 0.4f, at: 0.2f, rise: 0.6f) // the light grows
            .Notes("harp", "c4 e4 g4 a4 c5 e5 g5 c6", step: 0.07f, level: 1, at: 0.35f)
            .Notes("choir", "c4+g4+e5", at: 0.6f, length: 0.8f, level: 1.2f)
            .Notes("bells", "c7", at: 0.95f)
            .Room(reverb: 0.5f, echo: 0.15f),
        ["pet"] = () => new SoundBuilder(loudness: -22)
            .Tone(from: 900, to: 1700, length: 0.07f, level: 1, rise: 0.01f) // three chirps
            .Tone(from: 1300, to: 2300, length: 0.09f, level: 0.9f, at: 0.09f, rise: 0.01f)
            .Tone(from: 2100, to: 1700, length: 0.06f, level: 0.5f, at: 0.19f)
            .Room(reverb: 0.15f),
        ["hero-death"] = () => new SoundBuilder(loudness: -14)
            .Tone(from: 150, to: 36, length: 0.8f, level: 1.7f) // the fall
            .Noise(from: 1600, to: 150, length: 0.6f, level: 1.1f) // dust
            .Notes("strings", "a4 f4 d4", step: 0.2f, level: 1.4f, at: 0.12f, length: 0.5f)
            .Notes("horn", "d3", at: 0.52f, length: 0.7f, level: 1.3f)
            .Notes("timpani", "d2", at: 0.52f)
            .Room(reverb: 0.4f),

        // Monsters.
        ["death"] = () => new SoundBuilder(loudness: -22)
            .Tone(from: 620, to: 130, length: 0.2f, level: 0.8f, wave: Wave.Triangle, wobble: 1.5f, rate: 22) // a short cry
            .Noise(from: 1300, to: 400, length: 0.22f, level: 0.9f, at: 0.07f, rise: 0.02f), // smoke
        ["elite-death"] = () => new SoundBuilder(loudness: -18)
            .Tone(from: 420, to: 60, length: 0.5f, level: 0.9f, wave: Wave.Saw, wobble: 2, rate: 14, bend: 1.5f) // a cry
            .Noise(from: 2200, to: 200, length: 0.5f, level: 1.2f, at: 0.08f) // dust
            .Tone(from: 140, to: 38, length: 0.5f, level: 1.6f, at: 0.1f) // the fall
            .Room(reverb: 0.25f),
        ["roar"] = () => new SoundBuilder(loudness: -14)
            .Tone(from: 78, to: 52, length: 1.5f, level: 0.9f, wave: Wave.Saw, rise: 0.15f, bend: 5, ratio: 0.51f, wobble: 1.2f, rate: 23) // the throat
            .Tone(from: 155, to: 98, length: 1.4f, level: 0.8f, at: 0.02f, wave: Wave.Saw, rise: 0.2f, bend: 4, ratio: 0.5f, wobble: 1.8f, rate: 29)
            .Noise(from: 950, to: 420, length: 1.5f, level: 1.3f, rise: 0.2f, focus: 3) // breath
            .Noise(from: 2300, to: 1300, length: 1.3f, level: 0.6f, rise: 0.25f, focus: 3, grain: 1) // a rasp
            .Tone(from: 55, to: 36, length: 1.6f, level: 1.2f, rise: 0.1f) // the ground trembles
            .Room(reverb: 0.4f),
        ["boss-death"] = () => new SoundBuilder(loudness: -14)
            .Tone(from: 200, to: 35, length: 0.9f, level: 1.8f) // the first fall
            .Noise(from: 3000, to: 150, length: 1, level: 1.4f) // dust
            .Tone(from: 160, to: 35, length: 0.8f, level: 1.5f, at: 0.28f) // the second one
            .Noise(from: 2000, to: 150, length: 1.2f, level: 1.2f, at: 0.28f) // more dust
            .Noise(from: 4000, to: 2500, length: 1.4f, level: 0.5f, at: 0.3f, grain: 3) // rubble
            .Notes("brass", "c4+g4+c5+e5", at: 0.75f, length: 0.9f, level: 1.8f)
            .Notes("timpani", "c2", at: 0.75f)
            .Room(reverb: 0.4f),

        // Signals.
        ["warning"] = () => new SoundBuilder(loudness: -17)
            .Notes("brass", "a3+a4 e4+e5 a3+a4 e4+e5", step: 0.2f, level: 0.9f, length: 0.13f)
            .Tone(from: 440, to: 440, length: 0.8f, level: 0.35f, wave: Wave.Pulse, rise: 0.02f, wobble: 3, rate: 5) // a siren
            .Notes("taiko", "x . x .", step: 0.2f)
            .Room(reverb: 0.3f),
        ["danger"] = () => new SoundBuilder(loudness: -22)
            .Tone(from: 880, to: 880, length: 0.07f, wave: Wave.Triangle) // two beeps
            .Tone(from: 880, to: 880, length: 0.07f, wave: Wave.Triangle, at: 0.11f)
            .Tone(from: 440, to: 440, length: 0.18f, level: 0.3f, wave: Wave.Reed), // a buzzer
        ["countdown"] = () => new SoundBuilder(loudness: -19)
            .Notes("marimba", "g4+g5", length: 0.1f)
            .Notes("timpani", "g2", level: 0.6f)
            .Room(reverb: 0.2f),
        ["start"] = () => new SoundBuilder(loudness: -15)
            .Notes("brass", "c4+g4+c5+e5", length: 0.55f, level: 1.3f)
            .Notes("timpani", "c2")
            .Notes("cymbal", "x", level: 0.6f)
            .Notes("bells", "c7", level: 0.5f)
            .Room(reverb: 0.35f),

        // The mini-game with a runner, who just misses an obstacle or crashes into one.
        ["near-miss"] = () => new SoundBuilder(loudness: -22)
            .Noise(from: 1300, to: 3600, length: 0.2f, level: 1, rise: 0.07f, focus: 9, move: 0.5f) // the obstacle whistles past
            .Noise(from: 500, to: 2400, length: 0.22f, level: 0.7f, rise: 0.06f, focus: 1.5f), // the air that it moves
        ["crash"] = () => new SoundBuilder(loudness: -16)
            .Noise(from: 1800, to: 250, length: 0.16f, level: 1.2f) // the collision
            .Tone(from: 240, to: 55, length: 0.22f, level: 1.7f) // a thud
            .Noise(from: 3200, to: 1800, length: 0.3f, level: 0.5f, at: 0.03f, grain: 3) // splinters
            .Notes("musicbox", "a5 e6 c6", step: 0.03f, level: 0.6f, at: 0.03f)
            .Notes("clarinet", "e5 d5 a4", step: 0.17f, level: 0.9f, at: 0.28f, length: 0.2f)
            .Room(reverb: 0.25f),

        // Things that the player collects.
        ["pick-up"] = () => new SoundBuilder(loudness: -23)
            .Notes("musicbox", "e6 a6", step: 0.045f, length: 0.08f)
            .Tone(from: 600, to: 1300, length: 0.06f, level: 0.35f), // a small jump
        ["experience"] = () => new SoundBuilder(loudness: -29)
            .Notes("bells", "c7", length: 0.05f, strength: 0.5f)
            .Tone(from: 1000, to: 2000, length: 0.05f, level: 0.4f), // a drop
        ["card"] = () => new SoundBuilder(loudness: -18)
            .Noise(from: 800, to: 5000, length: 0.18f, level: 0.8f, rise: 0.1f, move: 0.4f) // the card turns over
            .Notes("musicbox", "d5 g5 c6", step: 0.05f, level: 1, at: 0.12f)
            .Notes("strings", "c4+g4+d5", at: 0.15f, length: 0.6f, level: 1.3f)
            .Notes("bells", "g6 a6 d7", step: 0.09f, level: 0.6f, at: 0.25f)
            .Room(reverb: 0.45f, echo: 0.25f),
        ["chest-shake"] = () => new SoundBuilder(loudness: -21)
            .Notes("block", "x x x x x", step: 0.07f, level: 0.7f, strength: 0.6f)
            .Tone(from: 150, to: 120, length: 0.35f, level: 0.9f, wobble: 2, rate: 14) // the chest trembles
            .Noise(from: 2800, to: 2200, length: 0.35f, level: 0.6f, focus: 4, grain: 4), // its lock rattles
        ["chest-open"] = () => new SoundBuilder(loudness: -19)
            .Tone(from: 130, to: 260, length: 0.3f, level: 0.4f, wave: Wave.Saw, rise: 0.05f, wobble: 0.8f, rate: 27) // the lid creaks
            .Tone(from: 170, to: 90, length: 0.1f, level: 1, at: 0.3f) // it hits the back
            .Noise(from: 1500, to: 7000, length: 0.6f, level: 0.45f, at: 0.3f, rise: 0.2f) // the light comes out
            .Notes("choir", "c4+e4+g4", at: 0.3f, length: 0.6f, level: 1.5f)
            .Room(reverb: 0.4f),
        ["chest-reward"] = () => new SoundBuilder(loudness: -16)
            .Clinks(["c7", "e7", "g7", "a7", "e7", "g7"], step: 0.06f, at: 0.45f)
            .Notes("harp", "g4 c5 e5 g5", step: 0.04f)
            .Notes("brass", "c4+g4+c5+e5", at: 0.16f, length: 0.6f, level: 1.2f)
            .Notes("cymbal", "x", at: 0.14f, level: 0.5f)
            .Room(reverb: 0.4f),
    };

    /// <summary>Adds bubbles that burst one after the other, at different pitches, on the left, in the middle and on the right.</summary>
    private static SoundBuilder Bubbles(this SoundBuilder sound, int count, float step, float at = 0)
    {
        for (var i = 0; i < count; i++)
        {
            var hertz = 240 + 90 * (i * 3 % 5);
            sound.Tone(hertz, hertz * 2.4f, length: 0.07f, level: 0.7f, at + i * step, rise: 0.01f, side: 0.25f * (i % 3 - 1));
        }
        return sound;
    }
}
