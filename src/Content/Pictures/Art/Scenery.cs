using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>What many pictures have in common: backgrounds, light, floors and confetti.</summary>
internal static class Scenery
{
    /// <summary>The background of plain pages: dark blue with a diamond pattern that fades downwards.</summary>
    public static void Page(SKCanvas c)
    {
        const int rows = 24, columns = 13, distance = 120;
        const float radius = 44; // of a diamond
        c.Cover(Brush.Vertical(0, Height, Hex("#5566D6"), Hex("#3A3F96"), DarkerBlue));
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                // Every second row is shifted by half a diamond.
                float x = column * distance + row % 2 * distance / 2, y = row * distance / 2, opacity = MathF.Max(0, 16 - row) / 255;
                c.Path($"M{x} {y - radius} L{x + radius} {y} L{x} {y + radius} L{x - radius} {y} Z", Brush.Flat(White.WithAlpha(opacity)));
            }
    }

    /// <summary>The background of pictures that celebrate or advertise: a dark tone, with a glow, rays and sparks around one point.</summary>
    /// <param name="c">The canvas.</param>
    /// <param name="width">Width of the picture.</param>
    /// <param name="height">Height of the picture.</param>
    /// <param name="tone">The tone.</param>
    /// <param name="x">Position of the light.</param>
    /// <param name="y">Position of the light.</param>
    /// <param name="reach">How far glow and rays reach: 1 is about the width of the picture.</param>
    public static void Light(SKCanvas c, float width, float height, Engine.Tone tone, float x, float y, float reach = 1)
    {
        var dark = tone.Deep.Mix(DarkestBlue, 0.55f);
        c.Box(0, 0, width, height, 0, Brush.Vertical(0, height, dark, tone.Deep.Mix(DarkestBlue, 0.25f), dark));
        Vector4[] glow = [tone.Light.WithAlpha(0.92f), tone.Main.WithAlpha(0.75f), tone.Main.WithAlpha(0.27f), tone.Main.WithAlpha(0)];
        c.Box(0, 0, width, height, 0, Brush.Radial(x, y, width * 0.85f * reach, glow));
        Rays(c, x, y, width * 1.05f * reach, count: 16, White.WithAlpha(0.2f));
        Sparks(c, width, height, count: 46, seed: 5, White);
    }

    /// <summary>Light around the sun, a lamp or a spark: the colours from the middle outwards, which fade to nothing at the radius.</summary>
    public static void Glow(SKCanvas c, float x, float y, float radius, params Vector4[] colours) =>
        c.Disc(x, y, radius, Brush.Radial(x, y, radius, [.. colours, colours[^1].WithAlpha(0)]));

    /// <summary>Colours the canvas from its upper edge down to a height, fading downwards, so that the page's header stands out.</summary>
    public static void DarkenTop(SKCanvas c, float to, params Vector4[] colours) =>
        c.Cover(Brush.Vertical(0, to, [.. colours, colours[^1].WithAlpha(0)]));

    /// <summary>Colours everything below a height, increasingly until the second height, so that texts and buttons stand out.</summary>
    public static void DarkenFoot(SKCanvas c, float from, float to, params Vector4[] colours) =>
        c.Cover(Brush.Vertical(from, to, [colours[0].WithAlpha(0), .. colours]));

    /// <summary>Rays of light round a point, fading outwards. Every second one is a little shorter.</summary>
    public static void Rays(SKCanvas c, float x, float y, float radius, int count, Vector4 color)
    {
        const float shorter = 0.86f;
        var halfWidth = MathF.PI / count * 0.5f; // in radians: the gaps are as wide as the rays
        c.Save();
        c.Translate(x, y);
        for (var i = 0; i < count; i++)
        {
            float angle = i * MathF.Tau / count, length = radius * (i % 2 == 0 ? 1 : shorter);
            c.Path($"M0 0 L{End(angle - halfWidth)} L{End(angle + halfWidth)} Z", Brush.Radial(0, 0, length, color, color.Fade(0.5f), color.WithAlpha(0)));

            string End(float edge) => $"{MathF.Cos(edge) * length} {MathF.Sin(edge) * length}";
        }
        c.Restore();
    }

    /// <summary>Small glowing points: dust in the light, embers, stars that fade towards the horizon.</summary>
    /// <param name="c">The canvas.</param>
    /// <param name="width">Width of the area from the left edge.</param>
    /// <param name="height">Height of the area from the upper edge. Stars are invisible at its foot.</param>
    /// <param name="count">Number of points.</param>
    /// <param name="seed">Seed of their positions.</param>
    /// <param name="color">Their colour.</param>
    /// <param name="stars">Whether they are stars, which are small.</param>
    public static void Sparks(SKCanvas c, float width, float height, int count, int seed, Vector4 color, bool stars = false)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            float x = random.NextSingle() * width, y = random.NextSingle() * height, size = 3 + random.NextSingle() * (stars ? 4 : 9);
            var brightness = stars ? 1 - y / height : 0.8f;
            c.Disc(x, y, size * 2.6f, Brush.Radial(x, y, size * 2.6f, color.Fade(0.7f * brightness), color.WithAlpha(0)));
            c.Disc(x, y, size * 0.5f, Brush.Flat(color.Mix(White, 0.7f).Fade(brightness)));
        }
    }

    /// <summary>
    /// A round floor on which a figure stands, its middle at (x, y). It is an ellipse: <paramref name="heightRatio"/> is its height divided by its width.
    /// </summary>
    public static void Floor(SKCanvas c, float x, float y, float radius, Engine.Tone tone, float heightRatio = 0.26f)
    {
        var dark = tone.Deep.Mix(DarkestBlue, 0.45f);
        float groove = radius * 0.89f, top = radius * 0.85f;
        c.Save();
        c.Translate(x, y);
        c.Scale(1, heightRatio);
        c.Disc(0, radius * 0.18f, radius, Brush.Flat(dark)); // its side, seen below the top
        c.Disc(0, 0, radius, Brush.Vertical(-radius, radius, tone.Light, tone.Main, tone.Deep)); // a shining rim
        c.Disc(0, 0, groove, Brush.Vertical(-radius, radius, tone.Deep, tone.Main));
        c.Disc(0, 0, top, Brush.Radial(0, 0, top, tone.Light, tone.Main, tone.Deep.Mix(tone.Main, 0.5f)));
        c.Disc(0, 0, radius * 0.42f, Brush.Flat(dark.WithAlpha(0.51f)).Blurred(18)); // the shadow of the figure
        c.Restore();
    }

    /// <summary>Paper strips and dots that fall after a victory. There are more of them at the top.</summary>
    public static void Confetti(SKCanvas c, float width, float height, int count)
    {
        var random = new Random(9);
        Engine.Tone[] tones = [ToneOf("gold"), ToneOf("red"), ToneOf("blue"), ToneOf("green"), ToneOf("epic"), ToneOf("divine")];
        for (var i = 0; i < count; i++)
        {
            var tone = tones[i % tones.Length];
            var size = 14 + random.NextSingle() * 16;
            c.Save();
            c.Translate(random.NextSingle() * width, MathF.Pow(random.NextSingle(), 1.4f) * height);
            c.RotateDegrees(random.NextSingle() * 180);
            c.Skew(random.NextSingle() * 0.8f - 0.4f, 0);
            var isDot = i % 4 == 0;
            if (isDot) c.Disc(0, 0, size * 0.5f, Brush.Flat(tone.Main));
            else c.Box(-size, -size * 0.35f, size * 2, size * 0.7f, 3, Brush.Linear(new(-size, 0), new(size, 0), tone.Light, tone.Main));
            c.Restore();
        }
    }
}
