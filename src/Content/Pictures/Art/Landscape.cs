using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>Paints ground that is seen a little from above, for maps and backdrops: grass, roads, water.</summary>
internal static class Landscape
{
    /// <summary>A meadow: soft light and dark patches, and tufts of grass.</summary>
    public static void Ground(SKCanvas c, float w, float h, GroundColours soil, int seed, int tufts)
    {
        var random = new Random(seed);
        c.Box(0, 0, w, h, 0, Brush.Flat(soil.Main));
        for (var i = 0; i < w * h / 42000; i++)
        {
            float x = random.NextSingle() * w, y = random.NextSingle() * h, r = 70 + random.NextSingle() * 130;
            c.Oval(x, y, r, r * 0.5f, Brush.Flat((i % 2 == 0 ? soil.Light : soil.Deep).WithAlpha(0.26f)).Blurred(18));
        }
        Tufts(c, SKRect.Create(0, 0, w, h), tufts, soil.Deep.WithAlpha(0.35f), seed + 1);
        Tufts(c, SKRect.Create(0, 0, w, h), tufts, soil.Tuft.WithAlpha(0.67f), seed + 2);
    }

    public static void Tufts(SKCanvas c, SKRect area, int count, Vector4 color, int seed)
    {
        var random = new Random(seed);
        using var blades = Easel.Read("M0 0 q-6 -22 -18 -30 q14 4 20 18 q2 -24 12 -34 q0 18 -2 32 q10 -12 20 -12 q-12 10 -14 26 Z");
        var paint = Brush.Flat(color);
        for (var i = 0; i < count; i++)
        {
            c.Save();
            c.Translate(area.Left + random.NextSingle() * area.Width, area.Top + random.NextSingle() * area.Height);
            c.Scale(0.6f + 0.6f * random.NextSingle());
            c.Path(blades, paint);
            c.Restore();
        }
    }

    /// <summary>A dirt road along a path, with pebbles.</summary>
    public static void Road(SKCanvas c, SKPath path, float width, GroundColours soil)
    {
        Trace(c, path, soil.Deep.WithAlpha(0.75f), width + 34, 8);
        Trace(c, path, soil.Light.WithAlpha(0.78f), width + 22);
        Trace(c, path, soil.RoadEdge, width);
        Trace(c, path, soil.Road, width - 16, 7);
        var random = new Random(3);
        using var measure = new SKPathMeasure(path);
        do
            for (float distance = 20; distance < measure.Length; distance += 34)
            {
                if (!measure.GetPositionAndTangent(distance, out var p, out var t)) continue;
                float offset = (random.NextSingle() - 0.5f) * (width - 60), r = 8 + random.NextSingle() * 14, x = p.X - t.Y * offset,
                    y = p.Y + t.X * offset;
                c.Oval(x, y + 3, r, r * 0.6f, Brush.Flat(soil.RoadEdge.WithAlpha(0.59f)));
                c.Oval(x, y, r, r * 0.6f, Brush.Flat(soil.Road.Mix(soil.RoadEdge, 0.28f)));
            }
        while (measure.NextContour());
    }

    /// <summary>A river along a path, with a bank and light on the water.</summary>
    public static void River(SKCanvas c, SKPath path, float width, GroundColours soil)
    {
        Trace(c, path, soil.Light, width + 44);
        Trace(c, path, Bank(soil), width + 22);
        Trace(c, path, Depth(soil), width + 6, 10);
        Trace(c, path, soil.Water, width - 14, 18);
        // Small waves, by turns left and right of the middle: a line of long ones would look like the lane markings of a road.
        using var wave = Easel.Read("M-26 0 q13 -13 26 0 q13 13 26 0");
        var light = Brush.Flat(White.WithAlpha(0.55f)).Line(8);
        using var measure = new SKPathMeasure(path);
        for (var (distance, side) = (60f, 1); distance < measure.Length; (distance, side) = (distance + 110, -side))
        {
            if (!measure.GetPositionAndTangent(distance, out var p, out var t)) continue;
            c.Save();
            c.Translate(p.X - t.Y * side * width * 0.2f, p.Y + t.X * side * width * 0.2f + 18);
            c.Path(wave, light);
            c.Restore();
        }
    }

    /// <summary>A pond: the path is its shore.</summary>
    public static void Pond(SKCanvas c, SKPath path, GroundColours soil)
    {
        Trace(c, path, soil.Light, 44, fill: true);
        Trace(c, path, Bank(soil), 22, fill: true);
        Trace(c, path, Depth(soil), 6, 10, fill: true);
        Trace(c, path, soil.Water, 0, 18, fill: true);
    }

    private static Vector4 Bank(GroundColours soil) => soil.RoadEdge.Mix(soil.Deep, 0.4f);
    private static Vector4 Depth(GroundColours soil) => soil.Water.Mix(Hex("#1F6FC0"), 0.45f);

    private static void Trace(SKCanvas c, SKPath path, Vector4 color, float width, float offsetY = 0, bool fill = false)
    {
        c.Save();
        c.Translate(0, offsetY);
        if (fill) c.Path(path, Brush.Flat(color));
        if (width > 0) c.Path(path, Brush.Flat(color).Line(width));
        c.Restore();
    }

    /// <summary>Planks across the water, their middle at (x, y).</summary>
    public static void Bridge(SKCanvas c, float x, float y, float width, float height, float angle)
    {
        var leather = ToneOf("leather");
        Vector4 light = Hex("#DCA56C"), dark = Hex("#B8794C");
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(angle);
        c.Box(-width / 2, -height / 2 + 22, width, height, 14, Brush.Flat(Ink.WithAlpha(0.35f)).Blurred(8));
        int planks = (int)(height / 40);
        for (var i = 0; i < planks; i++)
        {
            float top = -height / 2 + i * height / planks;
            c.Box(-width / 2 + 10, top + 6, width - 20, height / planks - 4, 8, Brush.Flat(leather.Deep));
            c.Box(-width / 2 + 10, top, width - 20, height / planks - 6, 8, Brush.Flat(light.Mix(dark, i % 3 * 0.12f)));
        }
        foreach (int side in (int[])[-1, 1])
        {
            float rail = side * (width / 2 - 6);
            c.Box(rail - 12, -height / 2 - 26, 24, height + 40, 12, Brush.Flat(leather.Deep));
            c.Box(rail - 12, -height / 2 - 34, 24, height + 34, 12, Brush.Linear(new(rail - 12, 0), new(rail + 12, 0), Hex("#F2C48A"), dark));
        }
        c.Restore();
    }

    /// <summary>A round floor of stone slabs. Seen at an angle, it is an ellipse: <paramref name="heightRatio"/> is its height divided by its width.</summary>
    public static void Plaza(SKCanvas c, float x, float y, float radius, float heightRatio)
    {
        var random = new Random(6);
        c.Save();
        c.Translate(x, y);
        c.Scale(1, heightRatio);
        c.Disc(0, radius * 0.05f, radius * 1.04f, Brush.Flat(Hex("#3E8A58").WithAlpha(0.59f)));
        c.Disc(0, radius * 0.025f, radius, Brush.Flat(Hex("#B8906E")));
        c.Disc(0, 0, radius, Brush.Vertical(-radius, radius, Hex("#FFF2D2"), Hex("#E9CB9A")));
        foreach (var (from, to, slabs) in new[] { (0.69f, 0.97f, 26), (0.42f, 0.66f, 18) })
            for (var i = 0; i < slabs; i++)
            {
                float a0 = i * MathF.Tau / slabs + 0.018f, a1 = (i + 1) * MathF.Tau / slabs - 0.018f, r0 = radius * from, r1 = radius * to;
                string At(float distance, float angle) => $"{MathF.Cos(angle) * distance:0.0} {MathF.Sin(angle) * distance:0.0}";
                c.Path($"M{At(r0, a0)} L{At(r1, a0)} A{r1} {r1} 0 0 1 {At(r1, a1)} L{At(r0, a1)} A{r0} {r0} 0 0 0 {At(r0, a0)} Z",
                    Brush.Flat(Hex("#DDBF90").Mix(Hex("#F7E2B8"), random.NextSingle()).WithAlpha(0.75f)));
            }
        c.Restore();
    }

    /// <summary>Figures such as trees and rocks, each with its shadow. Those further away come first, so that nearer ones cover them.</summary>
    public static void Things(SKCanvas c, IEnumerable<(string Name, float X, float Y, float Scale)> things)
    {
        foreach (var (name, x, y, scale) in things.OrderBy(t => t.Y))
        {
            if (name != "flowers") Figures.Shadow(c, x, y, Figures.Box(name, scale).Width * 0.75f, strength: 0.26f);
            Figures.Paint(c, name, x, y, scale);
        }
    }
}
