using System.Globalization;

namespace Engine;

/// <summary>How an element looks: what its styles, its state and its tone come to.</summary>
internal sealed class Look
{
    public Tone Tone = Tone.None;

    /// <summary>None for an element without a surface of its own.</summary>
    public Surface? Surface;

    public string Font = "text";

    public float FontSize = 40;

    /// <summary>The colour of text from its top to its bottom; pictures are multiplied with the first.</summary>
    public Vector4 Top = Colours.White, Bottom = Colours.White;

    public float Outline;

    public Vector4 OutlineColour = Tone.Ink;

    /// <summary>How far the outline hangs below.</summary>
    public float Drop;

    /// <summary>None leaves it to the kind of text.</summary>
    public Anchor? Align;

    /// <summary>Text that is too long goes on in the next line instead of getting smaller.</summary>
    public bool Wraps;

    /// <summary>From line to line, in font sizes.</summary>
    public float Leading = 1.3f;

    /// <summary>Of symbols that bring no tone of their own.</summary>
    public Tone? PictureTone;

    /// <summary>Of the picture beside a text, in font sizes.</summary>
    public float PictureSize = 1.45f;
}

/// <summary>Reads looks from the attributes of styles.</summary>
internal sealed class LookReader
{
    private static readonly Dictionary<string, Func<LookReader, string, bool>> Setters = new()
    {
        ["font"] = (one, value) => one.Text(value, out one.look.Font),
        ["font-size"] = (one, value) => Number(value, ref one.look.FontSize),
        ["colour"] = (one, value) => one.Ramp(value, ref one.look.Top, ref one.look.Bottom),
        ["outline"] = (one, value) => Number(value, ref one.look.Outline),
        ["outline-colour"] = (one, value) => one.Colour(value, ref one.look.OutlineColour),
        ["drop"] = (one, value) => Number(value, ref one.look.Drop),
        ["align"] = (one, value) => Word(value, ref one.look.Align),
        ["wrap"] = (one, value) => Switch(value, ref one.look.Wraps),
        ["leading"] = (one, value) => Number(value, ref one.look.Leading),
        ["picture-tone"] = (one, value) => (one.look.PictureTone = Styles.ToneOf(value)) is not null,
        ["picture-size"] = (one, value) => Number(value, ref one.look.PictureSize),
        ["shape"] = (one, value) => Shapes.Has(value) && one.Text(value, out one.Surface.Shape),
        ["face"] = (one, value) => one.Ramp(value, ref one.Surface.Top, ref one.Surface.Bottom),
        ["radius"] = (one, value) => Number(value, ref one.Surface.Radius),
        ["edge"] = (one, value) => Number(value, ref one.Surface.Edge),
        ["edge-colour"] = (one, value) => one.Colour(value, ref one.Surface.EdgeColour),
        ["lip"] = (one, value) => Number(value, ref one.Surface.Lip),
        ["lip-colour"] = (one, value) => one.Colour(value, ref one.Surface.LipColour),
        ["rim"] = (one, value) => Number(value, ref one.Surface.Rim),
        ["rim-colour"] = (one, value) => one.Ramp(value, ref one.Surface.RimTop, ref one.Surface.RimBottom),
        ["gloss"] = (one, value) => Number(value, ref one.Surface.Gloss),
        ["sunk"] = (one, value) => Number(value, ref one.Surface.Sunk),
        ["shadow"] = (one, value) => Number(value, ref one.Surface.Shadow),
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

    private static bool Word(string text, ref Anchor? value)
    {
        value = Enum.TryParse<Anchor>(text.Replace("-", ""), true, out var anchor) ? anchor : null;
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

    /// <summary>One colour, or one for the top and one for the bottom.</summary>
    private bool Ramp(string text, ref Vector4 top, ref Vector4 bottom)
    {
        var comma = text.IndexOf(',');
        return Colour(comma < 0 ? text : text[..comma], ref top) && Colour(text[(comma + 1)..], ref bottom);
    }
}
