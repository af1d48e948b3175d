using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>Paints ground that is seen a little from above, for maps and backdrops: grass, roads, water.</summary>
internal static class Landscape
{
    /// <summary>A meadow: soft light and dark patches, and tufts of grass.</summary>
    public static void Ground(SKCanvas c, float width, float height, GroundColours soil, int seed, int tufts)
    {
        const float areaPerPatch = 42000;
        var random = new Random(seed);
        c.Box(0, 0, width, height, 0, Brush.Flat(soil.Main));
        for (var i = 0; i < width * height / areaPerPatch; i++)
        {
            float x = random.NextSingle() * width, y = random.NextSingle() * height, radius = 70 + random.NextSingle() * 130;
            c.Oval(x, y, radius, radius * 0.5f, Brush.Flat((i % 2 == 0 ? soil.Light : soil.Deep).WithAlpha(0.26f)).Blurred(18));
        }
        var everywhere = SKRect.Create(0, 0, width, height);
        Tufts(c, everywhere, tufts, soil.Deep.WithAlpha(0.35f), seed + 1);
        Tufts(c, everywhere, tufts, soil.Tuft.WithAlpha(0.67f), seed + 2);
    }

    /// <summary>Tufts of five blades of grass, at random positions in an area.</summary>
    public static void Tufts(SKCanvas c, SKRect area, int count, Vector4 color, int seed)
    {
        var random = new Random(seed);
        using var blades = Easel.Read("M0 0 q-6 -22 -18 -30 q14 4 20 18 q2 -24 12 -34 q0 18 -2 32 q10 -12 20 -12 q-12 10 -14 26 Z");
        for (var i = 0; i < count; i++)
        {
            c.Save();
            c.Translate(area.Left + random.NextSingle() * area.Width, area.Top + random.NextSingle() * area.Height);
            c.Scale(0.6f + 0.6f * random.NextSingle());
            c.Path(blades, Brush.Flat(color));
            c.Restore();
        }
    }

    /// <summary>A dirt road along a path, with pebbles.</summary>
    public static void Road(SKCanvas c, SKPath path, float width, GroundColours soil)
    {
        Trace(c, path, soil.Deep.WithAlpha(0.75f), width + 34, lower: 8); // the shadow of the grass at its edges
        Trace(c, path, soil.Light.WithAlpha(0.78f), width + 22);
        Trace(c, path, soil.RoadEdge, width);
        Trace(c, path, soil.Road, width - 16, lower: 7);
        Pebbles(c, path, width - 60, soil);
    }

    private static void Pebbles(SKCanvas c, SKPath path, float width, GroundColours soil)
    {
        const float distance = 34; // from one pebble to the next
        var random = new Random(3);
        using var measure = new SKPathMeasure(path);
        do
            for (float position = 20; position < measure.Length; position += distance)
            {
                if (!measure.GetPositionAndTangent(position, out var point, out var direction)) continue;
                float offset = (random.NextSingle() - 0.5f) * width, radius = 8 + random.NextSingle() * 14;
                float x = point.X - direction.Y * offset, y = point.Y + direction.X * offset;
                c.Oval(x, y + 3, radius, radius * 0.6f, Brush.Flat(soil.RoadEdge.WithAlpha(0.59f)));
                c.Oval(x, y, radius, radius * 0.6f, Brush.Flat(soil.Road.Mix(soil.RoadEdge, 0.28f)));
            }
        while (measure.NextContour());
    }

    /// <summary>A river along a path, with a bank and light on the water.</summary>
    public static void River(SKCanvas c, SKPath path, float width, GroundColours soil)
    {
        Trace(c, path, soil.Light, width + 44);
        Trace(c, path, Bank(soil), width + 22);
        Trace(c, path, Depth(soil), width + 6, lower: 10);
        Trace(c, path, soil.Water, width - 14, lower: 18);
        Waves(c, path, width);
    }

    /// <summary>Small waves, by turns left and right of the middle: a line of long ones would look like the lane markings of a road.</summary>
    private static void Waves(SKCanvas c, SKPath path, float riverWidth)
    {
        const float distance = 110; // from one wave to the next
        using var wave = Easel.Read("M-26 0 q13 -13 26 0 q13 13 26 0");
        using var measure = new SKPathMeasure(path);
        for (var (position, side) = (60f, 1); position < measure.Length; (position, side) = (position + distance, -side))
        {
            if (!measure.GetPositionAndTangent(position, out var point, out var direction)) continue;
            c.Save();
            c.Translate(point.X - direction.Y * side * riverWidth * 0.2f, point.Y + direction.X * side * riverWidth * 0.2f + 18);
            c.Path(wave, Brush.Flat(White.WithAlpha(0.55f)).Line(8));
            c.Restore();
        }
    }

    /// <summary>A pond: the path is its shore.</summary>
    public static void Pond(SKCanvas c, SKPath path, GroundColours soil)
    {
        Trace(c, path, soil.Light, 44, fill: true);
        Trace(c, path, Bank(soil), 22, fill: true);
        Trace(c, path, Depth(soil), 6, lower: 10, fill: true);
        Trace(c, path, soil.Water, 0, lower: 18, fill: true);
    }

    private static Vector4 Bank(GroundColours soil) => soil.RoadEdge.Mix(soil.Deep, 0.4f);

    /// <summary>The water in the shadow of the bank.</summary>
    private static Vector4 Depth(GroundColours soil) => soil.Water.Mix(Hex("#1F6FC0"), 0.45f);

    /// <summary>Paints one layer of a road or of water. A layer that is moved down shows the edge of the one under it, as if it lay deeper.</summary>
    /// <param name="c">The canvas.</param>
    /// <param name="path">The path.</param>
    /// <param name="color">The colour of the layer.</param>
    /// <param name="width">Width of the line along the path; 0 for no line.</param>
    /// <param name="lower">Canvas units by which the layer is moved down.</param>
    /// <param name="fill">Whether the area inside the path is painted, too.</param>
    private static void Trace(SKCanvas c, SKPath path, Vector4 color, float width, float lower = 0, bool fill = false)
    {
        c.Save();
        c.Translate(0, lower);
        if (fill) c.Path(path, Brush.Flat(color));
        if (width > 0) c.Path(path, Brush.Flat(color).Line(width));
        c.Restore();
    }

    /// <summary>A wooden bridge with its middle at (x, y). At an angle of 0 it leads up the canvas: its length is the height.</summary>
    public static void Bridge(SKCanvas c, float x, float y, float width, float height, float angle)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(angle);
        float left = -width / 2, top = -height / 2;
        c.Box(left, top + 22, width, height, 14, Brush.Flat(Ink.WithAlpha(0.35f)).Blurred(8)); // its shadow on the water
        Planks(c, left + 10, top, width - 20, height);
        Rail(c, left + 6, top, height);
        Rail(c, -left - 6, top, height);
        c.Restore();
    }

    /// <summary>Planks side by side, in three shades by turns.</summary>
    private static void Planks(SKCanvas c, float left, float top, float width, float height)
    {
        var count = (int)(height / 40);
        for (var i = 0; i < count; i++)
        {
            var plankTop = top + i * height / count;
            c.Box(left, plankTop + 6, width, height / count - 4, 8, Brush.Flat(ToneOf("leather").Deep));
            c.Box(left, plankTop, width, height / count - 6, 8, Brush.Flat(Hex("#DCA56C").Mix(Hex("#B8794C"), i % 3 * 0.12f)));
        }
    }

    /// <summary>A round beam that reaches beyond both ends of the bridge.</summary>
    private static void Rail(SKCanvas c, float x, float top, float height)
    {
        const float radius = 12;
        c.Box(x - radius, top - 26, 2 * radius, height + 40, radius, Brush.Flat(ToneOf("leather").Deep));
        c.Box(x - radius, top - 34, 2 * radius, height + 34, radius, Brush.Linear(new(x - radius, 0), new(x + radius, 0), Hex("#F2C48A"), Hex("#B8794C")));
    }

    /// <summary>A round floor of stone slabs. Seen at an angle, it is an ellipse: <paramref name="heightRatio"/> is its height divided by its width.</summary>
    public static void Plaza(SKCanvas c, float x, float y, float radius, float heightRatio)
    {
        var random = new Random(6);
        c.Save();
        c.Translate(x, y);
        c.Scale(1, heightRatio);
        c.Disc(0, radius * 0.05f, radius * 1.04f, Brush.Flat(Hex("#3E8A58").WithAlpha(0.59f))); // trodden grass
        c.Disc(0, radius * 0.025f, radius, Brush.Flat(Hex("#B8906E"))); // the edge of the floor
        c.Disc(0, 0, radius, Brush.Vertical(-radius, radius, Hex("#FFF2D2"), Hex("#E9CB9A")));
        RingOfSlabs(c, radius * 0.69f, radius * 0.97f, count: 26, random);
        RingOfSlabs(c, radius * 0.42f, radius * 0.66f, count: 18, random);
        c.Restore();
    }

    private static void RingOfSlabs(SKCanvas c, float innerRadius, float outerRadius, int count, Random random)
    {
        const float halfGap = 0.018f; // between two slabs, in radians
        for (var i = 0; i < count; i++)
        {
            float from = i * MathF.Tau / count + halfGap, to = (i + 1) * MathF.Tau / count - halfGap;
            var outline = $"M{At(innerRadius, from)} L{At(outerRadius, from)} A{outerRadius} {outerRadius} 0 0 1 {At(outerRadius, to)} "
                + $"L{At(innerRadius, to)} A{innerRadius} {innerRadius} 0 0 0 {At(innerRadius, from)} Z";
            c.Path(outline, Brush.Flat(Hex("#DDBF90").Mix(Hex("#F7E2B8"), random.NextSingle()).WithAlpha(0.75f)));
        }

        static string At(float radius, float angle) => $"{MathF.Cos(angle) * radius:0.0} {MathF.Sin(angle) * radius:0.0}";
    }

    /// <summary>Figures such as trees and rocks, each with its shadow. Those further away come first, so that nearer ones cover them.</summary>
    public static void Things(SKCanvas c, IEnumerable<PlacedFigure> figures)
    {
        foreach (var (name, x, y, scale) in figures.OrderBy(figure => figure.Y))
        {
            var isFlat = name == "flowers";
            if (!isFlat) Figures.Shadow(c, x, y, Figures.Box(name, scale).Width * 0.75f, strength: 0.26f);
            Figures.Paint(c, name, x, y, scale);
        }
    }
}
