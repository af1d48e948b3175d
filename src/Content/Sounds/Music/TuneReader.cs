namespace Content.Sounds;

/// <summary>Reads tunes from text. The README of the sounds explains the format.</summary>
public static class TuneReader
{
    public static Tune Read(string name, string text)
    {
        var tune = new Tune(name);
        string[] form = [];
        var sections = new Dictionary<string, Tune.Section>();
        var section = (Tune.Section?)null;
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
            else if (section is not null) Add(section, line, ownParts);
            else if (line.StartsWith("form ")) form = line[5..].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            else tune = Set(tune, line.Split(' ', 2, StringSplitOptions.TrimEntries));
        }
        return tune with { Sections = [.. form.Select(part => sections[part])] };
    }

    private static Tune Set(Tune tune, string[] words) => words switch
    {
        ["key", var key] => tune with { Key = new(key) },
        ["tempo", var tempo] => tune with { Tempo = double.Parse(tempo) },
        ["meter", var meter] => tune with { Meter = int.Parse(meter) },
        ["swing", var swing] => tune with { Swing = double.Parse(swing) },
        ["once"] => tune with { Once = true },
        _ => throw new FormatException($"{tune.Name}: unknown setting {words[0]}."),
    };

    private static void Add(Tune.Section section, string text, HashSet<string> ownParts)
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
