using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>What many pictures have in common: backgrounds, light, floors and confetti.</summary>
internal static class Scenery
{
    /// <summary>The background of plain pages: dark blue with a faint diamond pattern.</summary>
    public static void Page(SKCanvas c)
    {
        c.Cover(Brush.Vertical(0, 2560, Hex("#5566D6"), Hex("#3A3F96"), Night1));
        for (var j = 0; j < 24; j++)
            for (var i = 0; i < 13; i++)
            {
                float x = i * 120 + (j & 1) * 60, y = j * 60;
                c.Path($"M{x} {y - 44} L{x + 44} {y} L{x} {y + 44} L{x - 44} {y} Z", Brush.Flat(White.WithAlpha(MathF.Max(0, 16 - j) / 255)));
            }
    }

    /// <summary>The background of pictures that celebrate or advertise: a dark tone, with a glow, rays and sparks around one point.</summary>
    public static void Light(SKCanvas c, float w, float h, Engine.Tone t, float x, float y, float reach = 1)
    {
        Vector4 dark = t.Deep.Mix(Night0, 0.55f);
        c.Box(0, 0, w, h, 0, Brush.Vertical(0, h, dark, t.Deep.Mix(Night0, 0.25f), dark));
        Vector4[] glow = [t.Light.WithAlpha(0.92f), t.Main.WithAlpha(0.75f), t.Main.WithAlpha(0.27f), t.Main.WithAlpha(0)];
        c.Box(0, 0, w, h, 0, Brush.Radial(x, y, w * 0.85f * reach, glow));
        Rays(c, x, y, w * 1.05f * reach, count: 16, White.WithAlpha(0.2f));
        Sparks(c, w, h, count: 46, seed: 5, White);
    }

    /// <summary>Colours the canvas from its upper edge down to a height, fading downwards, so that the page's header stands out.</summary>
    public static void DarkenTop(SKCanvas c, float to, params Vector4[] colours) =>
        c.Cover(Brush.Vertical(0, to, [.. colours, colours[^1].WithAlpha(0)]));

    /// <summary>Colours everything below a height, increasingly until the second height, so that texts and buttons stand out.</summary>
    public static void DarkenFoot(SKCanvas c, float from, float to, params Vector4[] colours) =>
        c.Cover(Brush.Vertical(from, to, [colours[0].WithAlpha(0), .. colours]));

    /// <summary>Rays of light round a point, fading outwards.</summary>
    public static void Rays(SKCanvas c, float x, float y, float radius, int count, Vector4 color)
    {
        c.Save();
        c.Translate(x, y);
        float halfAngle = MathF.PI / count * 0.5f;
        for (var i = 0; i < count; i++)
        {
            float a = i * MathF.Tau / count, r = radius * (i % 2 == 0 ? 1 : 0.86f);
            c.Path($"M0 0 L{MathF.Cos(a - halfAngle) * r} {MathF.Sin(a - halfAngle) * r} L{MathF.Cos(a + halfAngle) * r} {MathF.Sin(a + halfAngle) * r} Z",
                Brush.Radial(0, 0, r, color, color.Fade(0.5f), color.WithAlpha(0)));
        }
        c.Restore();
    }

    /// <summary>Small glowing points: dust in the light, embers, stars that fade towards the horizon.</summary>
    public static void Sparks(SKCanvas c, float w, float h, int count, int seed, Vector4 color, bool stars = false)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            float x = random.NextSingle() * w, y = random.NextSingle() * h, r = 3 + random.NextSingle() * (stars ? 4 : 9),
                brightness = stars ? 1 - y / h : 0.8f;
            c.Disc(x, y, r * 2.6f, Brush.Radial(x, y, r * 2.6f, color.Fade(0.7f * brightness), color.WithAlpha(0)));
            c.Disc(x, y, r * 0.5f, Brush.Flat(color.Mix(White, 0.7f).Fade(brightness)));
        }
    }

    /// <summary>
    /// A round floor on which a figure stands, its middle at (x, y). It is an ellipse: <paramref name="heightRatio"/> is its height divided by its width.
    /// </summary>
    public static void Floor(SKCanvas c, float x, float y, float radius, Engine.Tone t, float heightRatio = 0.26f)
    {
        Vector4 dark = t.Deep.Mix(Night0, 0.45f);
        c.Save();
        c.Translate(x, y);
        c.Scale(1, heightRatio);
        c.Disc(0, radius * 0.18f, radius, Brush.Flat(dark));
        c.Disc(0, 0, radius, Brush.Vertical(-radius, radius, t.Light, t.Main, t.Deep));
        c.Disc(0, 0, radius * 0.89f, Brush.Vertical(-radius, radius, t.Deep, t.Main));
        c.Disc(0, 0, radius * 0.85f, Brush.Radial(0, 0, radius * 0.85f, t.Light, t.Main, t.Deep.Mix(t.Main, 0.5f)));
        c.Disc(0, 0, radius * 0.42f, Brush.Flat(dark.WithAlpha(0.51f)).Blurred(18));
        c.Restore();
    }

    /// <summary>Paper strips and dots that fall after a victory.</summary>
    public static void Confetti(SKCanvas c, float w, float h, int count)
    {
        var random = new Random(9);
        Engine.Tone[] tones = [ToneOf("gold"), ToneOf("red"), ToneOf("blue"), ToneOf("green"), ToneOf("epic"), ToneOf("divine")];
        for (var i = 0; i < count; i++)
        {
            var t = tones[i % tones.Length];
            float size = 14 + random.NextSingle() * 16;
            c.Save();
            c.Translate(random.NextSingle() * w, MathF.Pow(random.NextSingle(), 1.4f) * h);
            c.RotateDegrees(random.NextSingle() * 180);
            c.Skew(random.NextSingle() * 0.8f - 0.4f, 0);
            if (i % 4 == 0) c.Disc(0, 0, size * 0.5f, Brush.Flat(t.Main));
            else c.Box(-size, -size * 0.35f, size * 2, size * 0.7f, 3, Brush.Linear(new(-size, 0), new(size, 0), t.Light, t.Main));
            c.Restore();
        }
    }
}
