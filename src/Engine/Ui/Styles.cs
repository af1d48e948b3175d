using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>The named colours, tones and styles of the interface. They all stand in one file.</summary>
public static class Styles
{
    private static readonly Dictionary<string, Vector4> Colours = [];
    private static readonly Dictionary<string, Tone> Tones = [];
    private static readonly Dictionary<string, Dictionary<string, string>> Named = [];
    private static readonly Dictionary<(string Words, string State, string Own, Tone? Tone, Tone? Above), Look> Looks = [];

    private static bool isLoaded;

    /// <summary>Another number whenever elements have to look up their looks again.</summary>
    internal static int State { get; private set; }

    /// <summary>Takes the place of what was loaded before. What is wrong in the file is told, the rest is there.</summary>
    public static IReadOnlyList<TemplateFault> Load(string file, string text)
    {
        isLoaded = true;
        Colours.Clear();
        Tones.Clear();
        Named.Clear();
        Looks.Clear();
        Change();
        var faults = new List<TemplateFault>();
        try
        {
            foreach (var element in XDocument.Parse(text, LoadOptions.SetLineInfo).Root!.Elements())
            {
                if (Read(element) is { } fault) faults.Add(new TemplateFault(file, ((IXmlLineInfo)element).LineNumber, fault));
            }
        }
        catch (XmlException exception)
        {
            faults.Add(new TemplateFault(file, exception.LineNumber, exception.Message));
        }
        return faults;
    }

    /// <summary>A tone by its name; none for an unknown one.</summary>
    public static Tone? ToneOf(string name)
    {
        LoadOnce();
        return Tones.GetValueOrDefault(name);
    }

    /// <summary>A colour that is written out, named or a step of a tone; none for an unknown one.</summary>
    public static Vector4? ColourOf(string text, Tone? tone = null)
    {
        if (Engine.Colours.TryParse(text, out var written)) return written;
        LoadOnce();
        return Colours.TryGetValue(text, out var named) ? named : tone?.Step(text);
    }

    public static bool Has(string style)
    {
        LoadOnce();
        return Named.ContainsKey(style);
    }

    internal static void Change() => State++;

    /// <summary>The attributes of an element's styles that are members of it and of its components: all but those of its look.</summary>
    internal static IEnumerable<(string Name, string Value)> MembersOf(string words) =>
        words.Split(' ', StringSplitOptions.RemoveEmptyEntries).Where(Has).SelectMany(word => Named[word]).Where(one => one.Key != "tone" && !LookReader.Knows(one.Key))
            .GroupBy(one => one.Key).Select(same => (same.Key, same.Last().Value));

    /// <param name="words">The element's styles; later ones win.</param>
    /// <param name="state">Such as "on": each style has another one for it where its name goes on with that.</param>
    /// <param name="own">Attributes of the element itself, each as "name=value;".</param>
    /// <param name="tone">The element's own tone. What a state says wins over it.</param>
    /// <param name="above">The tone of what it lies in.</param>
    internal static Look LookOf(string words, string state, string own, Tone? tone, Tone? above)
    {
        var key = (words, state, own, tone, above);
        if (Looks.TryGetValue(key, out var known)) return known;
        var attributes = new Dictionary<string, string>();
        foreach (var word in words.Split(' ')) Take(word);
        foreach (var one in own.Split(';', StringSplitOptions.RemoveEmptyEntries)) attributes[one[..one.IndexOf('=')]] = one[(one.IndexOf('=') + 1)..];
        var plain = attributes.GetValueOrDefault("tone");
        attributes.Remove("tone");
        foreach (var word in words.Split(' '))
        {
            foreach (var part in state.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Take($"{word}-{part}");
        }
        var found = attributes.TryGetValue("tone", out var ofState) ? ToneOf(ofState) : tone ?? (plain is null ? above : ToneOf(plain));
        return Looks[key] = LookReader.Read(attributes, found ?? Tone.None);

        void Take(string word)
        {
            if (word == "" || !Has(word)) return;
            foreach (var (name, value) in Named[word]) attributes[name] = value;
        }
    }

    /// <summary>The game's own file, unless another one was loaded before anybody asked.</summary>
    private static void LoadOnce()
    {
        if (isLoaded) return;
        isLoaded = true;
        if (ContentStore.LoadNow<byte[]>("styles").Result is not { } file) return;
        foreach (var fault in Load("styles.xml", System.Text.Encoding.UTF8.GetString(file))) Log.Error(fault.ToString());
    }

    /// <summary>Returns what is wrong with the element.</summary>
    private static string? Read(XElement element)
    {
        var name = (string?)element.Attribute("name") ?? "";
        if (name == "") return $"'{element.Name.LocalName}' has no name";
        switch (element.Name.LocalName)
        {
            case "Colour":
                if (ColourOf((string?)element.Attribute("value") ?? "") is not { } colour) return $"'{name}' is no colour";
                Colours[name] = colour;
                return null;
            case "Tone":
                var steps = ((string?)element.Attribute("value") ?? "").Split(',').Select(step => ColourOf(step)).ToArray();
                if (steps is not [{ } light, { } main, { } deep]) return $"'{name}' needs three colours: light, main, deep";
                Tones[name] = new Tone(light, main, deep) { Gems = (int?)element.Attribute("gems") ?? 0 };
                return null;
            case "Style":
                return ReadStyle(element, name);
            default:
                return $"Unknown element '{element.Name.LocalName}'";
        }
    }

    private static string? ReadStyle(XElement element, string name)
    {
        var attributes = Named[name] = [];
        string? fault = null;
        foreach (var word in ((string?)element.Attribute("style") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (!Named.TryGetValue(word, out var more)) fault = $"There is no style '{word}' before '{name}'";
            else foreach (var (key, value) in more) attributes[key] = value;
        }
        foreach (var attribute in element.Attributes().Where(one => one.Name.LocalName is not ("name" or "style")))
        {
            fault = Wrong(attribute.Name.LocalName, attribute.Value) ?? fault;
            attributes[attribute.Name.LocalName] = attribute.Value;
        }
        return fault;
    }

    /// <summary>What is wrong with an attribute of a style or an element; none when it is right or somebody else's.</summary>
    internal static string? Wrong(string name, string value)
    {
        if (name == "tone") return ToneOf(value) is null ? $"There is no tone '{value}'" : null;
        return LookReader.Knows(name) && !LookReader.CanRead(name, value) ? $"'{value}' is no value for '{name}'" : null;
    }
}
