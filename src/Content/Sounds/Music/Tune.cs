namespace Content.Sounds;

/// <summary>A tune as it is written: its sections in the order in which they are played.</summary>
public sealed record Tune(string Name)
{
    public Key Key { get; init; } = new("C");
    public double Tempo { get; init; } = 120;
    public int Meter { get; init; } = 4;

    /// <summary>Where the second half of a beat falls, in percent: 50 is straight, 66 a shuffle.</summary>
    public double Swing { get; init; } = 50;

    /// <summary>Jingles play once and fade; all other tunes loop.</summary>
    public bool Once { get; init; }
    public IReadOnlyList<Section> Sections { get; init; } = [];

    /// <summary>One line of a section: how loud it is, and its bars.</summary>
    public sealed record Line(string Loud, List<string> Bars);

    public sealed record Section(string Name, Dictionary<string, Line> Lines)
    {
        public List<string> Chords => Lines["chords"].Bars;
    }
}
