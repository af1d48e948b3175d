using SkiaSharp;

namespace Content;

/// <summary>Paints the floor of an arena: a square that repeats without a seam. Its low contrast makes figures and effects stand out.</summary>
internal sealed class FloorPainter(Land land, GroundBrush brush)
{
    public const float Side = 16;

    /// <summary>Where grass or snow covers the stones of each square: {x, z, radius}. The terrace also places loose tufts there.</summary>
    public static readonly (float X, float Z, float Radius)[] Patches =
        [(3.1f, 2.6f, 1.5f), (12.4f, 4.9f, 1.15f), (7.3f, 9.6f, 1.25f), (14.6f, 11.9f, 1.6f), (2.2f, 13.4f, 1.05f)];

    /// <summary>Size of the picture with the grass or snow around a ruin, in units.</summary>
    public const float GrowthWide = 6, GrowthDeep = 4.6f;

    public static byte[] Paint(Land land) => GroundBrush.Paint(Side, Side, 128, 7, brush => new FloorPainter(land, brush).Floor());

    public static byte[] PaintGrowth(Land land) =>
        GroundBrush.Paint(GrowthWide, GrowthDeep, 96, 5, brush => new FloorPainter(land, brush).Patch(GrowthWide / 2, GrowthDeep / 2, 1.85f));

    /// <summary>Paints something again at the opposite edge where it crosses an edge of the square, so that the square repeats without a seam.</summary>
    private static void Around(float x, float z, float reach, Action<float, float> paint)
    {
        for (var copy = 0; copy < 9; copy++)
        {
            float at = x + (copy % 3 - 1) * Side, deep = z + (copy / 3 - 1) * Side;
            if (at > -reach && at < Side + reach && deep > -reach && deep < Side + reach) paint(at, deep);
        }
    }

    /// <summary>Paints one square. Its corner is at the origin of the canvas.</summary>
    public void Floor()
    {
        using (var mortar = GroundBrush.Fill(land.Mortar)) brush.Canvas.DrawRect(0, 0, Side, Side, mortar);
        for (var z = 0f; z < Side - 0.01f;)
        {
            var high = Side - z < 1.6f ? Side - z : brush.Range(0.78f, 1.12f);
            var first = brush.Range(0, 1.2f);
            for (var x = first; x < first + Side - 0.01f;)
            {
                var left = first + Side - x;
                var wide = left < 2.2f ? left : brush.Range(0.85f, 1.75f);
                Stone(x, z, wide, high);
                x += wide;
            }
            z += high;
        }
        foreach (var (x, z, radius) in Patches) Patch(x, z, radius * land.Spread);
        Moss();
        for (var i = 0; i < 130; i++) Petal(brush.Range(0, Side), brush.Range(0, Side));
    }

    private void Stone(float x, float z, float wide, float high)
    {
        const float gap = 0.03f, crooked = 0.035f;
        SKPoint Corner(float u, float v) => new(u + brush.Range(-crooked, crooked), v + brush.Range(-crooked, crooked));
        using var shape = GroundBrush.Outline(Corner(gap, gap), Corner(wide - gap, gap), Corner(wide - gap, high - gap), Corner(gap, high - gap));
        using var round = SKPathEffect.CreateCorner(0.14f);
        var tone = brush.Pick(land.Stones);
        var crack = brush.Sometimes(0.25f) ? Crack(wide, high) : null;
        Around(x, z, 2.5f, (at, deep) =>
        {
            var canvas = brush.Canvas;
            canvas.Save();
            canvas.Translate(at, deep);
            Draw(tone, 1, 0, 0);
            canvas.ClipPath(shape, antialias: true);
            Draw(land.Lit, 0.5f, 0.05f, 0.014f); // up and left
            Draw(land.Dark, 0.55f, 0.06f, -0.032f); // down and right
            canvas.Restore();
            if (crack is null) return;
            canvas.Save();
            canvas.Translate(at, deep);
            using var paint = GroundBrush.Fill(land.Dark, 0.8f);
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = 0.022f;
            canvas.DrawPath(crack, paint);
            canvas.Restore();
        });
        crack?.Dispose();

        void Draw(string colour, float alpha, float stroke, float shift)
        {
            using var paint = GroundBrush.Fill(colour, alpha);
            paint.PathEffect = round;
            if (stroke > 0)
            {
                paint.Style = SKPaintStyle.Stroke;
                paint.StrokeWidth = stroke;
            }
            brush.Canvas.Translate(shift, shift * 1.3f);
            brush.Canvas.DrawPath(shape, paint);
        }
    }

    private SKPath Crack(float wide, float high)
    {
        using var line = new SKPathBuilder();
        float x = brush.Range(0.15f, wide - 0.15f), z = 0;
        line.MoveTo(x, z);
        for (var i = 0; i < 3; i++) line.LineTo(x += brush.Range(-0.14f, 0.14f), z += high * brush.Range(0.12f, 0.3f));
        return line.Detach();
    }

    /// <summary>Paints grass or snow over the stones in layers, each a little smaller. The first is the darkest and forms the rim.</summary>
    private void Patch(float x, float z, float radius)
    {
        var dots = 30 * radius;
        for (var layer = 0; layer < land.Growth.Length; layer++)
        {
            var reach = radius * (1 - layer * 0.13f);
            for (var i = 0; i < dots; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var far = reach * MathF.Sqrt(i / dots) * (1 + 0.16f * MathF.Sin(i * 2.4f * 3 + x));
                var size = brush.Range(0.20f, 0.36f) * (1 - layer * 0.12f);
                Around(x + cos * far * 1.15f, z + sin * far * 0.85f, 1, (at, deep) => brush.Dot(at, deep, size, land.Growth[layer]));
            }
        }
        for (var i = 0; i < 70 * radius; i++)
        {
            var (sin, cos) = MathF.SinCos(brush.Range(0, MathF.Tau));
            var far = radius * 1.12f * MathF.Sqrt(brush.Range(0, 1));
            var colour = brush.Pick(land.Blades);
            var size = brush.Range(0.06f, 0.13f);
            Around(x + cos * far * 1.15f, z + sin * far * 0.85f, 1, (at, deep) => brush.Tuft(at, deep, colour, size));
        }
    }

    /// <summary>Paints moss between the stones.</summary>
    private void Moss()
    {
        for (var i = 0; i < 60; i++)
        {
            float x = brush.Range(0, Side), z = brush.Range(0, Side);
            for (var k = 0; k < 5; k++)
            {
                float aside = brush.Range(-0.2f, 0.2f), deep = brush.Range(-0.12f, 0.12f), size = brush.Range(0.04f, 0.12f);
                var colour = land.Growth[k < 2 ? 1 : 2];
                Around(x + aside, z + deep, 1, (at, far) => brush.Dot(at, far, size, colour, 0.75f));
            }
        }
    }

    private void Petal(float x, float z)
    {
        var colour = brush.Pick(land.Fallen);
        var angle = brush.Range(0, 360);
        Around(x, z, 0.2f, (at, deep) =>
        {
            brush.Canvas.Save();
            brush.Canvas.Translate(at, deep);
            brush.Canvas.RotateDegrees(angle);
            brush.Oval(0, 0, 0.06f, 0.032f, colour, 0.8f);
            brush.Canvas.Restore();
        });
    }
}
