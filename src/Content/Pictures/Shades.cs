using Engine;
using SkiaSharp;
using static Engine.Colours;

namespace Content;

/// <summary>What painters share: the canvas, the night colours of the interface and its tones.</summary>
internal static class Shades
{
    /// <summary>A full picture, in canvas units.</summary>
    public const float Width = 1440, Height = 2560;

    public static readonly Vector4 Ink = Of("#140E33"), Night0 = Of("#1B1A48"), Night1 = Of("#272A66"), Night2 = Of("#343B88");

    /// <summary>The content store serves one thread only: once this has run, many painters can work at a time.</summary>
    public static void Load()
    {
        Toned("gold");
        Symbols.Has("flame");
        TitleFace = SKTypeface.FromStream(new MemoryStream(ContentStore.LoadNow<byte[]>("font/title").Result!));
    }

    /// <summary>The letters of titles.</summary>
    public static SKTypeface TitleFace { get; private set; } = SKTypeface.Default;

    public static Engine.Tone Toned(string name) => Styles.ToneOf(name) ?? throw new ArgumentException($"There is no tone '{name}'");

    /// <summary>The colour with another strength.</summary>
    public static Vector4 Faint(this Vector4 colour, float strength) => colour with { W = strength };

    public static Vector4 Fade(this Vector4 colour, float strength) => colour with { W = colour.W * strength };

    public static Vector4 Mix(this Vector4 colour, Vector4 other, float share) => Vector4.Lerp(colour, other, share);
}
