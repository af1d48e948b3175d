namespace Content.Sounds;

/// <summary>Sounds for a hero who defeats several others in a row: each adds a note, then instruments. Mini-games and prize draws go up a scale.</summary>
public static class StreakSounds
{
    /// <summary>The notes for the first five opponents, and the chords under them.</summary>
    private static readonly string[]
        Motif = ["e5", "g5", "a5", "d6", "c6"],
        Chords = ["c4+g4", "c4+e4+g4", "c4+a4", "d4+g4+d5", "c4+g4+c5+e5"];

    /// <summary>The scale of mini-games and prize draws.</summary>
    private static readonly string[] Scale = ["c5", "d5", "e5", "g5", "a5", "c6", "d6", "e6", "g6", "a6", "c7", "d7"];

    public static readonly Dictionary<string, Func<SoundBuilder>> All = new(
        Enumerable.Range(1, 9).Select(n => KeyValuePair.Create($"streak-{n}", () => Streak(n)))
            .Concat(Scale.Select((note, i) => KeyValuePair.Create($"note-{i + 1}", () => ScaleNote(note)))));

    private static SoundBuilder ScaleNote(string note) =>
        new SoundBuilder(loudness: -21).Notes("marimba", note).Notes("bells", note, level: 0.3f).Room(reverb: 0.25f);

    /// <summary>Plays the motif up to the note of the last opponent, and a chord with it.</summary>
    private static SoundBuilder Streak(int count)
    {
        const float step = 0.085f; // seconds from one note to the next
        var notes = Math.Min(count, Motif.Length);
        var last = (notes - 1) * step;
        var sound = new SoundBuilder(loudness: -18 + count * 0.4).Room(reverb: 0.35f); // louder with each opponent
        for (var i = 0; i < notes; i++)
        {
            var isLast = i == notes - 1;
            sound.Notes("brass", Motif[i], at: i * step, length: isLast ? 0.4f : 0.07f).Notes("marimba", Motif[i], at: i * step, level: 0.5f);
        }
        sound.Notes("brass", Chords[notes - 1], at: last, length: 0.4f, level: 0.9f)
            .Notes("timpani", count % 2 == 0 ? "g2" : "c2", at: last, level: 0.8f);

        // Longer streaks bring in more instruments, which also get louder.
        if (count > 3) sound.Notes("cymbal", "x", at: last, level: 0.1f * count);
        if (count > 5) sound.Notes("choir", "c5+e5+g5", at: last, length: 0.5f, level: 0.2f * count - 0.6f);
        if (count > 6) sound.Notes("bells", "c7 g6 c7 e7 g7", step: 0.07f, level: 0.6f, at: last);
        if (count > 7) sound.Notes("taiko", "x x x x", step, level: 1, at: last);
        return sound;
    }
}
