using System.Globalization;

namespace Engine;

/// <summary>Reads and packs colours. A colour is {red, green, blue, alpha}, each 0 to 1.</summary>
public static class Colours
{
    public static readonly Vector4 White = Vector4.One, Clear = default;

    /// <summary>Reads #RRGGBB or #RRGGBBAA.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Vector4 colour)
    {
        colour = default;
        if (text.Length is not (7 or 9) || text[0] != '#') return false;
        if (!uint.TryParse(text[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits)) return false;
        if (text.Length == 7) bits = bits << 8 | 255;
        colour = new Vector4(bits >> 24, bits >> 16 & 255, bits >> 8 & 255, bits & 255) / 255;
        return true;
    }

    /// <summary>Returns a colour that is written in the code. Throws when it is misspelt.</summary>
    public static Vector4 Hex(string text) => TryParse(text, out var colour) ? colour : throw new FormatException($"'{text}' is no colour");

    /// <summary>Packs a colour as premultiplied RGBA with red in the lowest byte, as pictures and vertices store it.</summary>
    public static uint Pack(Vector4 colour)
    {
        var c = Vector4.Clamp(colour, Vector4.Zero, Vector4.One);
        c = new Vector4(c.X * c.W, c.Y * c.W, c.Z * c.W, c.W) * 255 + new Vector4(0.5f);
        return (uint)c.X | (uint)c.Y << 8 | (uint)c.Z << 16 | (uint)c.W << 24;
    }

    /// <summary>Multiplies all parts of a packed colour by a strength from 0 to 1.</summary>
    public static uint Dim(uint packed, float strength)
    {
        // Two parts are multiplied at once: red and blue, then green and alpha.
        var factor = (uint)(strength * 256);
        return ((packed & 0xFF00FF) * factor >> 8 & 0xFF00FF) | ((packed >> 8 & 0xFF00FF) * factor & 0xFF00FF00);
    }

    /// <summary>Packs a colour as light: with alpha 0 it is added to what is behind and covers nothing.</summary>
    public static uint PackLight(Vector4 colour) => Pack(colour) & 0xFFFFFF;
}
