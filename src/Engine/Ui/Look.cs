using System.Globalization;

namespace Engine;

/// <summary>How an element looks, worked out from its styles, its state and its tone.</summary>
internal sealed class Look
{
    public Tone Tone = Tone.None;

    /// <summary>Null for an element without a surface of its own.</summary>
    public Surface? Surface;

    public string Font = "text";

    public float FontSize = 40;

    /// <summary>Colours of the text at its top and at its bottom. Pictures are multiplied with the first.</summary>
    public Vector4 Top = Colours.White, Bottom = Colours.White;

    /// <summary>Width of the outline of letters, in canvas units.</summary>
    public float Outline;

    public Vector4 OutlineColour = Tone.Ink;

    /// <summary>Canvas units by which the outline reaches further down than to the other sides.</summary>
    public float Drop;

    /// <summary>Where text and children stand in the element; null for the default position.</summary>
    public Anchor? Align;

    /// <summary>Whether text that is too long continues in the next line instead of getting smaller.</summary>
    public bool Wraps;

    /// <summary>Distance from line to line, as a multiple of the font size.</summary>
    public float Leading = 1.3f;

    /// <summary>Tone for icons that have none of their own; null for that of the element.</summary>
    public Tone? PictureTone;

    /// <summary>Size of the icon beside a text, as a multiple of the font size.</summary>
    public float PictureSize = 1.45f;
}

/// <summary>Reads looks from the attributes of styles.</summary>
internal sealed class LookReader
{
    private static readonly Dictionary<string, Func<LookReader, string, bool>> Setters = new()
    {
        ["font"] = (reader, value) => reader.Text(value, out reader.look.Font),
        ["font-size"] = (reader, value) => Number(value, ref reader.look.FontSize),
        ["colour"] = (reader, value) => reader.Ramp(value, ref reader.look.Top, ref reader.look.Bottom),
        ["outline"] = (reader, value) => Number(value, ref reader.look.Outline),
        ["outline-colour"] = (reader, value) => reader.Colour(value, ref reader.look.OutlineColour),
        ["drop"] = (reader, value) => Number(value, ref reader.look.Drop),
        ["align"] = (reader, value) => Alignment(value, ref reader.look.Align),
        ["wrap"] = (reader, value) => Switch(value, ref reader.look.Wraps),
        ["leading"] = (reader, value) => Number(value, ref reader.look.Leading),
        ["picture-tone"] = (reader, value) => (reader.look.PictureTone = Styles.ToneOf(value)) is not null,
        ["picture-size"] = (reader, value) => Number(value, ref reader.look.PictureSize),
        ["shape"] = (reader, value) => Shapes.Has(value) && reader.Text(value, out reader.Surface.Shape),
        ["face"] = (reader, value) => reader.Ramp(value, ref reader.Surface.Top, ref reader.Surface.Bottom),
        ["radius"] = (reader, value) => Number(value, ref reader.Surface.Radius),
        ["edge"] = (reader, value) => Number(value, ref reader.Surface.Edge),
        ["edge-colour"] = (reader, value) => reader.Colour(value, ref reader.Surface.EdgeColour),
        ["lip"] = (reader, value) => Number(value, ref reader.Surface.Lip),
        ["lip-colour"] = (reader, value) => reader.Colour(value, ref reader.Surface.LipColour),
        ["rim"] = (reader, value) => Number(value, ref reader.Surface.Rim),
        ["rim-colour"] = (reader, value) => reader.Ramp(value, ref reader.Surface.RimTop, ref reader.Surface.RimBottom),
        ["gloss"] = (reader, value) => Number(value, ref reader.Surface.Gloss),
        ["sunk"] = (reader, value) => Number(value, ref reader.Surface.Sunk),
        ["shadow"] = (reader, value) => Number(value, ref reader.Surface.Shadow),
    };

    private readonly Look look;

    private LookReader(Tone tone) => look = new Look { Tone = tone };

    private Surface Surface => look.Surface ??= new Surface { Tone = look.Tone };

    /// <summary>Whether an attribute is part of a look. All others are members of the element or its components.</summary>
    public static bool Knows(string attribute) => Setters.ContainsKey(attribute);

    public static bool CanRead(string attribute, string value) => Setters[attribute](new LookReader(Tone.None), value);

    public static Look Read(IEnumerable<KeyValuePair<string, string>> attributes, Tone tone)
    {
        var reader = new LookReader(tone);
        foreach (var (name, value) in attributes)
        {
            if (Setters.TryGetValue(name, out var set)) set(reader, value);
        }
        return reader.look;
    }

    private static bool Number(string text, ref float number) => float.TryParse(text, CultureInfo.InvariantCulture, out number);

    private static bool Switch(string text, ref bool value) => bool.TryParse(text, out value);

    private static bool Alignment(string text, ref Anchor? value)
    {
        value = Enum.TryParse<Anchor>(text.Replace("-", ""), ignoreCase: true, out var anchor) ? anchor : null;
        return value is not null;
    }

    private bool Text(string value, out string text)
    {
        text = value;
        return true;
    }

    private bool Colour(string text, ref Vector4 colour)
    {
        if (Styles.ColourOf(text, look.Tone) is not { } found) return false;
        colour = found;
        return true;
    }

    /// <summary>Reads one colour for top and bottom, or two that are separated by a comma.</summary>
    private bool Ramp(string text, ref Vector4 top, ref Vector4 bottom)
    {
        var comma = text.IndexOf(',');
        return Colour(comma < 0 ? text : text[..comma], ref top) && Colour(text[(comma + 1)..], ref bottom);
    }
}
