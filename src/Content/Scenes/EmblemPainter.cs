using SkiaSharp;

namespace Content;

/// <summary>Paints the emblem of the five elements in the middle of an arena. Its colours are close to those of the floor.</summary>
internal static class EmblemPainter
{
    private static readonly string[] Elements = ["#A9786B", "#7EAABF", "#ACA979", "#877CAF", "#76AE9A"];

    public static byte[] Paint(Land land) => SceneBrush.Paint(width: 6, height: 6, pixelsPerUnit: 128, seed: 5, brush => Paint(land, brush));

    private static void Paint(Land land, SceneBrush brush)
    {
        var canvas = brush.Canvas;
        canvas.Translate(3, 3);
        brush.Dot(0, 0, 2.95f, land.Mortar);
        using var roundCorners = SKPathEffect.CreateCorner(0.1f);
        foreach (var (innerRadius, outerRadius, count) in new[] { (2.30f, 2.88f, 20), (1.30f, 2.24f, 10) })
        {
            for (var i = 0; i < count; i++)
            {
                SKPoint At(float part, float radius)
                {
                    var (sin, cos) = MathF.SinCos((i + 0.03f + 0.94f * part) * MathF.Tau / count);
                    return new SKPoint(sin * radius, cos * radius);
                }
                var steps = Enumerable.Range(0, 7).Select(k => k / 6f).ToArray();
                using var stone = SceneBrush.MakePolygon([.. steps.Select(part => At(part, outerRadius)), .. steps.Select(part => At(1 - part, innerRadius))]);
                using var paint = SceneBrush.MakePaint(brush.Random.Pick(land.Stones));
                paint.PathEffect = roundCorners;
                canvas.DrawPath(stone, paint);
                using var light = SceneBrush.MakePaint(land.Lit, alpha: 0.25f);
                canvas.DrawPath(stone, light);
            }
        }
        brush.Dot(0, 0, 1.24f, land.Stones[2]);
        using var leaf = new SKPathBuilder();
        leaf.MoveTo(0, -0.22f);
        leaf.CubicTo(0.62f, -0.75f, 0.42f, -1.25f, 0, -1.98f);
        leaf.CubicTo(-0.42f, -1.25f, -0.62f, -0.75f, 0, -0.22f);
        using var petal = leaf.Detach();
        foreach (var colour in Elements)
        {
            using var rim = SceneBrush.MakePaint(land.Mortar);
            using var fill = SceneBrush.MakePaint(colour, alpha: 0.55f);
            canvas.DrawPath(petal, rim);
            canvas.Save();
            canvas.Scale(0.86f, 0.9f);
            canvas.Translate(0, -0.08f);
            canvas.DrawPath(petal, fill);
            canvas.Restore();
            canvas.RotateDegrees(72);
        }
        brush.Dot(0, 0, 0.27f, land.Mortar);
        brush.Dot(0, 0, 0.21f, land.Lit);
    }
}
