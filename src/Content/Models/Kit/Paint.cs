namespace Content;

/// <summary>
/// The paint of a part: the colours of its top and its bottom, how shiny it is and how much it glows (0 to 1).
/// With a glow above 0.3, <see cref="AmbientOcclusion"/> bakes no soft shadows into the part.
/// With <paramref name="RunsToTip"/>, the colour of a tube or shell changes from its root (bottom colour) to its tip (top colour) instead.
/// </summary>
public readonly record struct Paint(Vector3 Top, Vector3 Bottom, float Shine = 0, float Glow = 0, bool RunsToTip = false)
{
    public static implicit operator Paint(string hex) => new(Rgb(hex), Rgb(hex));

    public static Paint Fade(string top, string bottom, float shine = 0, float glow = 0) => new(Rgb(top), Rgb(bottom), shine, glow);

    /// <summary>For tubes and shells: the colour changes from root to tip instead of from bottom to top.</summary>
    public static Paint Grow(string root, string tip) => new(Rgb(tip), Rgb(root), RunsToTip: true);

    public static Paint Metal(string hex, float shine = 1) => new(Rgb(hex), Rgb(hex), Shine: shine);

    /// <summary>Glows by itself. With a glow of 1 no shadow darkens it.</summary>
    public static Paint Light(string hex, float glow = 1) => new(Rgb(hex), Rgb(hex), Glow: glow);

    public static Vector3 Rgb(string hex)
    {
        var value = int.Parse(hex.AsSpan(1), System.Globalization.NumberStyles.HexNumber); // after the #
        return new Vector3(value >> 16 & 255, value >> 8 & 255, value & 255) / 255f;
    }
}
