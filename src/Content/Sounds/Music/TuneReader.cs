namespace Content.Sounds;

/// <summary>Reads tunes from text. The README of the sounds explains the format.</summary>
public static class TuneReader
{
    public static Tune Read(string name, string text)
    {
        var tune = new Tune(name);
        string[] form = [];
        var sections = new Dictionary<string, Tune.Section>();
        Tune.Section? section = null;
        var ownParts = new HashSet<string>();

        foreach (var rawLine in text.Split('\n'))
        {
            var line = rawLine.Split("//")[0].Trim();
            if (line.Length == 0) continue;
            if (line[0] == '[')
            {
                // [B = A] starts as a copy of A. Lines below it replace those with the same name, or are added.
                var names = line.Trim('[', ']').Split('=', StringSplitOptions.TrimEntries);
                section = sections[names[0]] = new(names[0], names.Length > 1 ? new(sections[names[1]].Lines) : []);
                ownParts = [];
            }
            else if (section is not null) AddLine(section, line, ownParts);
            else if (line.StartsWith("form ")) form = line[5..].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            else tune = WithSetting(tune, line.Split(' ', 2, StringSplitOptions.TrimEntries));
        }
        return tune with { Sections = [.. form.Select(part => sections[part])] };
    }

    private static Tune WithSetting(Tune tune, string[] words) => words switch
    {
        ["key", var key] => tune with { Key = new(key) },
        ["tempo", var tempo] => tune with { Tempo = double.Parse(tempo) },
        ["meter", var meter] => tune with { Meter = int.Parse(meter) },
        ["swing", var swing] => tune with { Swing = double.Parse(swing) },
        ["once"] => tune with { Once = true },
        _ => throw new FormatException($"{tune.Name}: unknown setting {words[0]}."),
    };

    /// <summary>Adds the bars of a part, written as "flute mf | c e g | f". The loudness can be left out, and % repeats the bar before.</summary>
    /// <param name="section">The section to which they belong.</param>
    /// <param name="text">The line of the file.</param>
    /// <param name="ownParts">Parts for which the section has lines of its own. All others come from the section that it copies.</param>
    private static void AddLine(Tune.Section section, string text, HashSet<string> ownParts)
    {
        var parts = text.Split('|', StringSplitOptions.TrimEntries);
        var head = parts[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);

        // "bells p = flute": the bells play what the flute plays.
        if (head is [var name, var dynamics, "=", var other])
        {
            ownParts.Add(name);
            section.Lines[name] = section.Lines[other] with { Dynamics = dynamics };
            return;
        }

        // A second line with the same name continues the first one.
        if (ownParts.Add(head[0])) section.Lines[head[0]] = new(head.Length > 1 ? head[1] : "mf", []);
        var line = section.Lines[head[0]];
        foreach (var bar in parts[1..].Where(bar => bar.Length > 0)) line.Bars.Add(bar == "%" ? line.Bars[^1] : bar);
    }
}
