using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>Clouds, hills, distant mountains and floating islands. None have dark outlines: those mark what is alive or can be touched.</summary>
internal static class Sky
{
    public static void Clouds(SKCanvas c, Vector4 top, Vector4 bottom, params (float X, float Y, float Size)[] clouds)
    {
        using var b = new SKPathBuilder();
        b.AddRoundRect(SKRect.Create(-190, -34, 380, 68), 34, 34);
        b.AddCircle(-104, -44, 56); b.AddCircle(-20, -84, 84); b.AddCircle(74, -58, 62); b.AddCircle(132, -24, 40);
        using var cloud = b.Detach();
        foreach (var (x, y, size) in clouds)
        {
            c.Save();
            c.Translate(x, y);
            c.Scale(size);
            c.Path(cloud, Brush.Vertical(-160, 34, top, top.Mix(bottom, 0.3f), bottom));
            c.Restore();
        }
    }

    /// <summary>A hill over the whole width of the canvas: everything below a soft wave at height y.</summary>
    public static void Hill(SKCanvas c, float y, Vector4 top, Vector4 bottom, float phase, float wave = 60)
    {
        using var b = new SKPathBuilder();
        b.MoveTo(0, Height);
        for (float x = 0; x <= Width; x += 24) b.LineTo(x, y + MathF.Sin(x / 300f + phase) * wave + MathF.Sin(x / 120f + phase * 3) * wave * 0.2f);
        b.LineTo(Width, Height); b.Close();
        c.Path(b.Detach(), Brush.Vertical(y - wave, y + 500, top, bottom));
    }

    /// <summary>A row of mountains, each with one side in the sun.</summary>
    public static void Peaks(SKCanvas c, float foot, float height, int count, Vector4 shade, Vector4 sun, Vector4 haze, int seed)
    {
        var random = new Random(seed);
        float R(float a, float b) => a + (b - a) * random.NextSingle();
        float step = Width / (count - 2);
        for (var i = 0; i < count; i++)
        {
            float x = (i - 0.5f) * step + R(-40, 40), h = height * R(0.6f, 1.1f), w = step * R(0.8f, 1.1f), top = foot - h, bottom = foot + 80;
            c.Path($"M{x - w} {bottom} L{x} {top} L{x + w} {bottom} Z", Brush.Vertical(top, bottom, shade, shade.Mix(haze, 0.75f)));
            c.Path($"M{x} {top} L{x + w} {bottom} L{x + w * 0.2f} {bottom} L{x + w * 0.12f} {foot - h * 0.4f} L{x - w * 0.08f} {foot - h * 0.62f} Z",
                Brush.Vertical(top, bottom, sun, sun.Mix(haze, 0.8f)));
        }
    }

    /// <summary>
    /// A floating island. Its top is an ellipse of grass around (x, y). <paramref name="hazeShare"/> is how much the haze covers it, from 0 to 1.
    /// </summary>
    public static void Island(SKCanvas c, float x, float y, float width, Vector4 grass, Vector4 rock, Vector4 haze, float hazeShare)
    {
        Vector4 Hazed(Vector4 s) => s.Mix(haze, hazeShare);
        c.Save();
        c.Translate(x, y);
        c.Scale(width / 400);
        c.Path("""
            M-200 0 C-190 60 -150 70 -130 130 C-110 170 -80 150 -60 220 C-40 280 -10 250 6 320
            C20 260 50 270 66 200 C90 150 110 170 136 116 C156 70 192 60 200 0 Z
            """, Brush.Vertical(0, 320, Hazed(rock), Hazed(rock.Mix(Night2, 0.45f)), haze));
        c.Path("M-120 20 C-100 80 -80 90 -70 150 C-50 90 -50 60 -60 20 Z M30 20 C50 100 60 120 60 170 C90 110 90 60 80 20 Z",
            Brush.Flat(Hazed(rock.Mix(White, 0.3f)).WithAlpha(0.47f)));
        c.Oval(0, 8, 204, 44, Brush.Flat(Hazed(grass.Mix(Hex("#2F6E57"), 0.6f))));
        c.Oval(0, 0, 200, 40, Brush.Vertical(-40, 40, Hazed(grass.Mix(White, 0.2f)), Hazed(grass)));
        c.Restore();
    }
}
