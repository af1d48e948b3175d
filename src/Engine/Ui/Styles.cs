using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>The named colours, tones and styles of the interface. All of them are in one file.</summary>
public static class Styles
{
    private static readonly Dictionary<string, Vector4> NamedColours = [];
    private static readonly Dictionary<string, Tone> Tones = [];
    private static readonly Dictionary<string, Style> StylesByName = [];
    private static readonly Dictionary<(string Names, string State, string OwnLook, Tone? Tone, Tone? ParentTone), Look> Looks = [];

    /// <summary>Classes whose members a style can set, besides the look.</summary>
    private static readonly Type[] Parts =
    [
        typeof(UIElement), typeof(UIFlow), typeof(UIText), typeof(UIImage), typeof(UIToggle), typeof(UISlider), typeof(UIScroll), typeof(UIInput),
        typeof(UIGroup),
    ];

    private static bool isLoaded;

    /// <param name="Family">Names of the styles that this one builds on, followed by its own name.</param>
    /// <param name="Attributes">Attributes of the style, including those of the styles that it builds on.</param>
    private sealed record Style(string[] Family, Dictionary<string, string> Attributes);

    /// <summary>Number that changes whenever elements have to work out their looks again.</summary>
    internal static int Version { get; private set; }

    /// <summary>Loads the game's own file. Called again when an update may have replaced it.</summary>
    public static void Load()
    {
        isLoaded = true;
        if (ContentStore.LoadNow<byte[]>("styles").Result is not { } file) return;
        foreach (var fault in Load("styles.xml", System.Text.Encoding.UTF8.GetString(file))) Log.Error(fault.ToString());
    }

    /// <summary>Replaces everything that was loaded before. Returns what is wrong in the file; the rest of it can be used.</summary>
    public static IReadOnlyList<TemplateFault> Load(string file, string text)
    {
        isLoaded = true;
        NamedColours.Clear();
        Tones.Clear();
        StylesByName.Clear();
        Looks.Clear();
        Invalidate();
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

    /// <summary>Returns a tone by its name; null for an unknown one.</summary>
    public static Tone? ToneOf(string name)
    {
        LoadOnce();
        return Tones.GetValueOrDefault(name);
    }

    /// <summary>Returns a colour by its code (#RRGGBB), its name or the name of a step of the tone; null for an unknown one.</summary>
    public static Vector4? ColourOf(string text, Tone? tone = null)
    {
        if (Colours.TryParse(text, out var written)) return written;
        LoadOnce();
        return NamedColours.TryGetValue(text, out var named) ? named : tone?.Step(text);
    }

    public static bool Has(string style)
    {
        LoadOnce();
        return StylesByName.ContainsKey(style);
    }

    internal static void Invalidate() => Version++;

    /// <summary>Returns the attributes with which styles set members of the element or its components: all that do not belong to the look.</summary>
    internal static IEnumerable<KeyValuePair<string, string>> MembersOf(string names) =>
        Merge(Split(names)).Where(attribute => attribute.Key != "tone" && !LookReader.Knows(attribute.Key));

    /// <summary>Returns the look of an element. Elements with the same arguments share one.</summary>
    /// <param name="names">Names of the element's styles; later ones win.</param>
    /// <param name="state">State such as "on". A style "tab" is then followed by "tab-on", if that exists.</param>
    /// <param name="ownLook">Attributes of the element itself, each as "name=value;".</param>
    /// <param name="tone">The element's own tone. A tone that belongs to the state wins over it.</param>
    /// <param name="parentTone">Tone of the parent.</param>
    internal static Look LookOf(string names, string state, string ownLook, Tone? tone, Tone? parentTone)
    {
        var key = (names, state, ownLook, tone, parentTone);
        if (Looks.TryGetValue(key, out var look)) return look;
        var attributes = Merge(Split(names));
        foreach (var attribute in ownLook.Split(';', StringSplitOptions.RemoveEmptyEntries))
            attributes[attribute[..attribute.IndexOf('=')]] = attribute[(attribute.IndexOf('=') + 1)..];
        var stateAttributes = Merge(
            from name in Split(names).Where(Has)
            from part in Split(state)
            from style in StylesByName[name].Family
            select $"{style}-{part}");
        foreach (var (name, value) in stateAttributes) attributes[name] = value;

        var baseTone = tone ?? ToneIn(attributes) ?? parentTone ?? Tone.None;
        return Looks[key] = LookReader.Read(attributes, ToneIn(stateAttributes) ?? baseTone);
    }

    /// <summary>Returns what is wrong with an attribute of a look; null when it is right or does not belong to looks.</summary>
    internal static string? ErrorIn(string name, string value)
    {
        if (name == "tone") return ToneOf(value) is null ? $"There is no tone '{value}'" : null;
        return LookReader.Knows(name) && !LookReader.CanRead(name, value) ? $"'{value}' is no value for '{name}'" : null;
    }

    private static Tone? ToneIn(Dictionary<string, string> attributes) => attributes.TryGetValue("tone", out var name) ? ToneOf(name) : null;

    private static string[] Split(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Returns the attributes of several styles together. Later styles win, and unknown ones are skipped.</summary>
    private static Dictionary<string, string> Merge(IEnumerable<string> styles)
    {
        var merged = new Dictionary<string, string>();
        foreach (var style in styles.Where(Has))
        {
            foreach (var (name, value) in StylesByName[style].Attributes) merged[name] = value;
        }
        return merged;
    }

    /// <summary>Loads the game's own file when it is first needed, unless another one was loaded before.</summary>
    private static void LoadOnce()
    {
        if (!isLoaded) Load();
    }

    /// <summary>Reads a colour, a tone or a style. Returns what is wrong with it, or null.</summary>
    private static string? Read(XElement element)
    {
        var name = (string?)element.Attribute("name") ?? "";
        if (name == "") return $"'{element.Name.LocalName}' has no name";
        switch (element.Name.LocalName)
        {
            case "Colour":
                if (ColourOf((string?)element.Attribute("value") ?? "") is not { } colour) return $"'{name}' is no colour";
                NamedColours[name] = colour;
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
        var bases = Split((string?)element.Attribute("style") ?? "");
        if (Array.Find(bases, style => !StylesByName.ContainsKey(style)) is { } unknown) return $"There is no style '{unknown}' before '{name}'";
        var attributes = Merge(bases);
        StylesByName[name] = new Style([.. bases.SelectMany(style => StylesByName[style].Family), name], attributes);
        string? fault = null;
        foreach (var attribute in element.Attributes().Where(pair => pair.Name.LocalName is not ("name" or "style")))
        {
            var key = attribute.Name.LocalName;
            var value = attribute.Value;
            fault ??= ErrorIn(key, value);
            if (!LookReader.Knows(key) && !Parts.Any(part => TemplateMember.Find(part, key) is not null)) fault ??= $"Nothing has a '{key}'";
            attributes[key] = value;
        }
        return fault;
    }
}
