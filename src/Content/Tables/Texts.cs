using System.Text.RegularExpressions;
using Data;

namespace Content;

/// <summary>All texts of the game in its five languages: those written in files, and those put together from patterns.</summary>
internal sealed class Texts
{
    /// <summary>Codes of the languages, in their order in the files.</summary>
    private static readonly string[] Languages = ["EN", "ZH", "HK", "KR", "JP"];

    /// <summary>Beginning of the keys of patterns, which only serve to make other texts.</summary>
    private const string PatternPrefix = "pattern.";

    private readonly SortedDictionary<string, string[]> texts = new(StringComparer.Ordinal);
    private readonly Action<string, string> fault;

    /// <param name="folder">Folder with one text file for each area of the game.</param>
    /// <param name="fault">Reports a fault: its location, and what is wrong there.</param>
    public Texts(string folder, Action<string, string> fault)
    {
        this.fault = fault;
        foreach (var file in Directory.EnumerateFiles(Path.GetFullPath(folder), "*.txt").Order(StringComparer.Ordinal)) Read(file);
    }

    public bool Has(string key) => texts.ContainsKey(key);

    /// <summary>Makes a text from a pattern and returns its key. Parts that are keys of texts are replaced by those texts, in each language.</summary>
    public string Make(string key, string pattern, params object[] parts)
    {
        if (!texts.TryGetValue(PatternPrefix + pattern, out var patterns)) fault(key, $"There is no text '{PatternPrefix}{pattern}'");
        else texts[key] = [.. patterns.Select((text, language) => string.Format(text, [.. parts.Select(part => Translate(language, part))]))];
        return key;
    }

    /// <summary>Inserts numbers into a text about a rule, so that it stays true when the rule changes.</summary>
    public void Fill(string key, params object[] numbers)
    {
        if (!texts.TryGetValue(key, out var text)) fault(key, "There is no such text");
        else texts[key] = [.. text.Select(translation => string.Format(translation, numbers))];
    }

    public IEnumerable<LanguageConfig> Rows() =>
        texts.Where(text => !text.Key.StartsWith(PatternPrefix, StringComparison.Ordinal)).Select((text, i) => new LanguageConfig
        {
            Id = i + 1,
            Key = text.Key,

            // The columns have another order than the languages in the files: English is the third.
            Text3 = text.Value[0],
            Text = text.Value[1],
            Text2 = text.Value[2],
            Text4 = text.Value[3],
            Text5 = text.Value[4],
        });

    /// <summary>Returns the numbers of the placeholders in a text, such as "0 1" for "{1} of {0}".</summary>
    private static string FindPlaceholders(string text) =>
        string.Join(' ', Regex.Matches(text, @"\{(\d+)").Select(match => match.Groups[1].Value).Distinct().Order(StringComparer.Ordinal));

    private object Translate(int language, object part) => part is string key && texts.TryGetValue(key, out var text) ? text[language] : part;

    private void Read(string file)
    {
        var lines = File.ReadAllLines(file);
        for (var i = 0; i < lines.Length; i++)
        {
            if (lines[i].Length == 0 || lines[i][0] == '#') continue;
            var location = $"{file}({i + 1})";
            var key = lines[i].Trim();
            var text = new string[Languages.Length];
            for (var language = 0; language < text.Length; language++)
            {
                var line = i + 1 < lines.Length ? lines[i + 1].Trim() : "";
                var hasText = line.StartsWith(Languages[language] + " ", StringComparison.Ordinal);
                if (hasText) i++;
                else fault(location, $"'{key}' has no {Languages[language]}");
                text[language] = hasText ? line[3..].Replace("\\n", "\n") : "";
            }
            if (!texts.TryAdd(key, text)) fault(location, $"'{key}' stands twice");
            if (text.Where(translation => translation != "").DistinctBy(FindPlaceholders).Count() > 1)
                fault(location, $"'{key}' has other placeholders in some languages than in others");
        }
    }
}
