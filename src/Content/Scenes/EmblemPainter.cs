using SkiaSharp;

namespace Content;

/// <summary>
/// Paints the emblem in the middle of an arena: two rings of stones around a flower, with a petal for each of the five elements. Its colours are close to those
/// of the floor.
/// </summary>
internal sealed class EmblemPainter(Land land, SceneBrush brush)
{
    /// <summary>Width and height of the picture, in units.</summary>
    private const float Side = 6;

    /// <summary>A muted colour for each element.</summary>
    private static readonly string[] Petals = ["#A9786B", "#7EAABF", "#ACA979", "#877CAF", "#76AE9A"];

    public static byte[] Paint(Land land) => SceneBrush.Paint(Side, Side, pixelsPerUnit: 128, seed: 5, brush => new EmblemPainter(land, brush).Paint());

    private void Paint()
    {
        brush.Canvas.Translate(Side / 2, Side / 2);
        brush.Dot(0, 0, radius: 2.95f, land.Mortar);
        Ring(innerRadius: 2.30f, outerRadius: 2.88f, stones: 20);
        Ring(innerRadius: 1.30f, outerRadius: 2.24f, stones: 10);
        brush.Dot(0, 0, radius: 1.24f, land.Stones[2]);
        Flower();
        brush.Dot(0, 0, radius: 0.27f, land.Mortar);
        brush.Dot(0, 0, radius: 0.21f, land.Lit);
    }

    private void Ring(float innerRadius, float outerRadius, int stones)
    {
        using var roundCorners = SKPathEffect.CreateCorner(0.1f);
        var steps = Enumerable.Range(0, 7).Select(i => i / 6f).ToArray();
        for (var i = 0; i < stones; i++)
        {
            var outerEdge = steps.Select(part => PointAt(part, outerRadius));
            var innerEdge = steps.Select(part => PointAt(1 - part, innerRadius));
            using var stone = SceneBrush.MakePolygon([.. outerEdge, .. innerEdge]);
            using var paint = SceneBrush.MakePaint(brush.Random.Pick(land.Stones));
            paint.PathEffect = roundCorners;
            brush.Canvas.DrawPath(stone, paint);
            using var light = SceneBrush.MakePaint(land.Lit, alpha: 0.25f);
            brush.Canvas.DrawPath(stone, light);

            // From one end of the stone (0) to the other (1). Between two stones is a gap.
            SKPoint PointAt(float part, float radius)
            {
                var (sin, cos) = MathF.SinCos((i + 0.03f + 0.94f * part) * MathF.Tau / stones);
                return new SKPoint(sin * radius, cos * radius);
            }
        }
    }

    private void Flower()
    {
        using var outline = new SKPathBuilder();
        outline.MoveTo(0, -0.22f);
        outline.CubicTo(0.62f, -0.75f, 0.42f, -1.25f, 0, -1.98f);
        outline.CubicTo(-0.42f, -1.25f, -0.62f, -0.75f, 0, -0.22f);
        using var petal = outline.Detach();
        foreach (var colour in Petals)
        {
            using var rim = SceneBrush.MakePaint(land.Mortar);
            using var fill = SceneBrush.MakePaint(colour, alpha: 0.55f);
            brush.Canvas.DrawPath(petal, rim);
            brush.Canvas.Save();
            brush.Canvas.Scale(0.86f, 0.9f);
            brush.Canvas.Translate(0, -0.08f);
            brush.Canvas.DrawPath(petal, fill);
            brush.Canvas.Restore();
            brush.Canvas.RotateDegrees(360f / Petals.Length);
        }
    }
}
