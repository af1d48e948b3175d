using Engine;
using SkiaSharp;
using static Engine.Colours;

namespace Content;

/// <summary>What all painted pictures share: the size of the canvas, the dark colours of the interface, its tones and the font of titles.</summary>
internal static class PictureStyle
{
    /// <summary>Size of a full-screen picture, in canvas units.</summary>
    public const float Width = 1440, Height = 2560;

    /// <summary>Halfway between the left and the right edge of a full-screen picture.</summary>
    public const float Middle = Width / 2;

    /// <summary>Colour of outlines and shadows.</summary>
    public static readonly Vector4 Ink = Hex("#140E33");

    /// <summary>The dark blues of the interface, from the darkest up.</summary>
    public static readonly Vector4 DarkestBlue = Hex("#1B1A48"), DarkerBlue = Hex("#272A66"), DarkBlue = Hex("#343B88");

    /// <summary>Loads tones, symbols and the title font now: the content store serves only one thread, and painting runs on many.</summary>
    public static void Load()
    {
        ToneOf("gold");
        Symbols.Has("flame");
        TitleFace = SKTypeface.FromStream(new MemoryStream(ContentStore.LoadNow<byte[]>("font/title").Result!));
    }

    /// <summary>The font of titles.</summary>
    public static SKTypeface TitleFace { get; private set; } = SKTypeface.Default;

    public static Engine.Tone ToneOf(string name) => Styles.ToneOf(name) ?? throw new ArgumentException($"There is no tone '{name}'");

    /// <summary>Returns the colour with this opacity, from 0 to 1.</summary>
    public static Vector4 WithAlpha(this Vector4 colour, float alpha) => colour with { W = alpha };

    /// <summary>Returns the colour with its opacity multiplied by a factor.</summary>
    public static Vector4 Fade(this Vector4 colour, float factor) => colour with { W = colour.W * factor };

    public static Vector4 Mix(this Vector4 colour, Vector4 other, float share) => Vector4.Lerp(colour, other, share);
}
