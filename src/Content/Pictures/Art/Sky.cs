using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>Clouds, hills, distant mountains and floating islands. None have dark outlines: those mark what is alive or can be touched.</summary>
internal static class Sky
{
    /// <summary>Clouds that are flat below. A cloud of size 1 is 380 canvas units wide; its position is the middle of its foot.</summary>
    public static void Clouds(SKCanvas c, Vector4 light, Vector4 shade, params (float X, float Y, float Size)[] clouds)
    {
        using var b = new SKPathBuilder();
        b.AddRoundRect(SKRect.Create(-190, -34, 380, 68), 34, 34);
        b.AddCircle(-104, -44, 56);
        b.AddCircle(-20, -84, 84);
        b.AddCircle(74, -58, 62);
        b.AddCircle(132, -24, 40);
        using var cloud = b.Detach();
        foreach (var (x, y, size) in clouds)
        {
            c.Save();
            c.Translate(x, y);
            c.Scale(size);
            c.Path(cloud, Brush.Vertical(-160, 34, light, light.Mix(shade, 0.3f), shade));
            c.Restore();
        }
    }

    /// <summary>A hill over the whole width of the canvas: everything below a soft wave at height y.</summary>
    /// <param name="c">The canvas.</param>
    /// <param name="y">Average height of its edge.</param>
    /// <param name="top">Colour at its edge.</param>
    /// <param name="foot">Colour 500 canvas units below.</param>
    /// <param name="phase">Where the wave starts, in radians. Hills with different phases have different shapes.</param>
    /// <param name="wave">How far the edge rises and falls.</param>
    public static void Hill(SKCanvas c, float y, Vector4 top, Vector4 foot, float phase, float wave = 60)
    {
        using var b = new SKPathBuilder();
        b.MoveTo(0, Height);
        for (float x = 0; x <= Width; x += 24)
        {
            // Long waves, and small ones on them.
            b.LineTo(x, y + MathF.Sin(x / 300f + phase) * wave + MathF.Sin(x / 120f + phase * 3) * wave * 0.2f);
        }
        b.LineTo(Width, Height);
        b.Close();
        c.Path(b.Detach(), Brush.Vertical(y - wave, y + 500, top, foot));
    }

    /// <summary>A row of mountains, each with one side in the sun. Towards their feet, they fade into the haze.</summary>
    public static void Peaks(SKCanvas c, float foot, float height, int count, Vector4 shade, Vector4 sun, Vector4 haze, int seed)
    {
        var random = new Random(seed);
        var distance = Width / (count - 2); // the first and the last one stand beyond the edges
        for (var i = 0; i < count; i++)
        {
            float x = (i - 0.5f) * distance + Between(-40, 40), peakHeight = height * Between(0.6f, 1.1f), halfWidth = distance * Between(0.8f, 1.1f);
            float top = foot - peakHeight, bottom = foot + 80;
            c.Path($"M{x - halfWidth} {bottom} L{x} {top} L{x + halfWidth} {bottom} Z", Brush.Vertical(top, bottom, shade, shade.Mix(haze, 0.75f)));

            // The ridge between light and shade runs down in a zigzag.
            var ridge = $"L{x + halfWidth * 0.2f} {bottom} L{x + halfWidth * 0.12f} {foot - peakHeight * 0.4f} "
                + $"L{x - halfWidth * 0.08f} {foot - peakHeight * 0.62f}";
            c.Path($"M{x} {top} L{x + halfWidth} {bottom} {ridge} Z", Brush.Vertical(top, bottom, sun, sun.Mix(haze, 0.8f)));
        }

        float Between(float min, float max) => min + (max - min) * random.NextSingle();
    }

    /// <summary>
    /// A floating island. Its top is an ellipse of grass around (x, y). <paramref name="hazeShare"/> is how much the haze covers it, from 0 to 1.
    /// </summary>
    public static void Island(SKCanvas c, float x, float y, float width, Vector4 grass, Vector4 rock, Vector4 haze, float hazeShare)
    {
        const string rocks = """
            M-200 0 C-190 60 -150 70 -130 130 C-110 170 -80 150 -60 220 C-40 280 -10 250 6 320
            C20 260 50 270 66 200 C90 150 110 170 136 116 C156 70 192 60 200 0 Z
            """;
        const string brightRocks = "M-120 20 C-100 80 -80 90 -70 150 C-50 90 -50 60 -60 20 Z M30 20 C50 100 60 120 60 170 C90 110 90 60 80 20 Z";
        c.Save();
        c.Translate(x, y);
        c.Scale(width / 400); // the paths are 400 wide
        c.Path(rocks, Brush.Vertical(0, 320, Hazed(rock), Hazed(rock.Mix(DarkBlue, 0.45f)), haze));
        c.Path(brightRocks, Brush.Flat(Hazed(rock.Mix(White, 0.3f)).WithAlpha(0.47f)));
        c.Oval(0, 8, 204, 44, Brush.Flat(Hazed(grass.Mix(Hex("#2F6E57"), 0.6f)))); // the edge of the grass, in the shade
        c.Oval(0, 0, 200, 40, Brush.Vertical(-40, 40, Hazed(grass.Mix(White, 0.2f)), Hazed(grass)));
        c.Restore();

        Vector4 Hazed(Vector4 colour) => colour.Mix(haze, hazeShare);
    }
}
