namespace Content.Sounds;

/// <summary>A tune as its file describes it, with its sections in the order in which they are played.</summary>
public sealed record Tune(string Name)
{
    public Key Key { get; init; } = new("C");

    /// <summary>Beats per minute.</summary>
    public double Tempo { get; init; } = 120;

    /// <summary>Beats per bar.</summary>
    public int Meter { get; init; } = 4;

    /// <summary>Where the second half of a beat starts, in percent of the beat: 50 is even, 66 is a shuffle.</summary>
    public double Swing { get; init; } = 50;

    /// <summary>Whether the tune plays once and fades out, as jingles do. All others loop.</summary>
    public bool Once { get; init; }

    public IReadOnlyList<Section> Sections { get; init; } = [];

    /// <summary>A line of a section: its loudness marks and its bars.</summary>
    public sealed record Line(string Dynamics, List<string> Bars);

    public sealed record Section(string Name, Dictionary<string, Line> Lines)
    {
        public List<string> Chords => Lines["chords"].Bars;
    }
}
