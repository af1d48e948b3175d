using SkiaSharp;

namespace Content;

/// <summary>Paints the floor of an arena: a square that repeats without a seam. Its low contrast makes figures and effects stand out.</summary>
internal sealed class FloorPainter(Land land, SceneBrush brush)
{
    public const float Side = 16;

    /// <summary>Where grass or snow covers the stones of each square: {x, z, radius}. The terrace also places loose tufts there.</summary>
    public static readonly (float X, float Z, float Radius)[] Patches =
        [(3.1f, 2.6f, 1.5f), (12.4f, 4.9f, 1.15f), (7.3f, 9.6f, 1.25f), (14.6f, 11.9f, 1.6f), (2.2f, 13.4f, 1.05f)];

    /// <summary>Size of the picture with the grass or snow around a ruin, in units.</summary>
    public const float GrowthWidth = 6, GrowthDepth = 4.6f;

    public static byte[] Paint(Land land) => SceneBrush.Paint(Side, Side, pixelsPerUnit: 128, seed: 7, brush => new FloorPainter(land, brush).Floor());

    public static byte[] PaintGrowth(Land land) => SceneBrush.Paint(
        GrowthWidth, GrowthDepth, pixelsPerUnit: 96, seed: 5,
        brush => new FloorPainter(land, brush).Patch(GrowthWidth / 2, GrowthDepth / 2, radius: 1.85f));

    /// <summary>Paints an object, and again at the opposite edge if it crosses an edge of the square. So the square repeats without a seam.</summary>
    private static void Repeat(float x, float z, float reach, Action<float, float> paint)
    {
        foreach (var (copyX, copyZ) in SceneBrush.Copies(x, z, Side))
            if (copyX > -reach && copyX < Side + reach && copyZ > -reach && copyZ < Side + reach) paint(copyX, copyZ);
    }

    /// <summary>Paints one square. Its corner is at the origin of the canvas.</summary>
    public void Floor()
    {
        using (var mortar = SceneBrush.MakePaint(land.Mortar)) brush.Canvas.DrawRect(0, 0, Side, Side, mortar);

        // Rows of stones with random sizes. The last row, and the last stone of a row, fill what is left.
        for (var z = 0f; z < Side - 0.01f;)
        {
            var depth = Side - z < 1.6f ? Side - z : brush.Random.Range(0.78f, 1.12f);
            var firstX = brush.Random.Range(0, 1.2f);
            for (var x = firstX; x < firstX + Side - 0.01f;)
            {
                var remainingWidth = firstX + Side - x;
                var width = remainingWidth < 2.2f ? remainingWidth : brush.Random.Range(0.85f, 1.75f);
                Stone(x, z, width, depth);
                x += width;
            }
            z += depth;
        }

        foreach (var (x, z, radius) in Patches) Patch(x, z, radius * land.Spread);
        Moss();
        for (var i = 0; i < 130; i++) Petal(brush.Random.Range(0, Side), brush.Random.Range(0, Side));
    }

    /// <summary>Paints a stone with a light upper left edge and a dark lower right one. About one in four has a crack.</summary>
    private void Stone(float x, float z, float width, float depth)
    {
        const float gap = 0.03f, maxShift = 0.035f;
        SKPoint Corner(float u, float v) => new(u + brush.Random.Range(-maxShift, maxShift), v + brush.Random.Range(-maxShift, maxShift));
        using var shape = SceneBrush.MakePolygon(Corner(gap, gap), Corner(width - gap, gap), Corner(width - gap, depth - gap), Corner(gap, depth - gap));
        using var roundCorners = SKPathEffect.CreateCorner(0.14f);
        var tone = brush.Random.Pick(land.Stones);
        var crack = brush.Random.Sometimes(0.25f) ? Crack(width, depth) : null;
        Repeat(x, z, 2.5f, (copyX, copyZ) =>
        {
            var canvas = brush.Canvas;
            canvas.Save();
            canvas.Translate(copyX, copyZ);
            Draw(tone, alpha: 1, stroke: 0, shift: 0);
            canvas.ClipPath(shape, antialias: true);
            Draw(land.Lit, alpha: 0.5f, stroke: 0.05f, shift: 0.014f); // up and left
            Draw(land.Dark, alpha: 0.55f, stroke: 0.06f, shift: -0.032f); // down and right
            canvas.Restore();
            if (crack is null) return;
            canvas.Save();
            canvas.Translate(copyX, copyZ);
            using var paint = SceneBrush.MakePaint(land.Dark, alpha: 0.8f);
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = 0.022f;
            canvas.DrawPath(crack, paint);
            canvas.Restore();
        });
        crack?.Dispose();

        void Draw(string colour, float alpha, float stroke, float shift)
        {
            using var paint = SceneBrush.MakePaint(colour, alpha);
            paint.PathEffect = roundCorners;
            if (stroke > 0)
            {
                paint.Style = SKPaintStyle.Stroke;
                paint.StrokeWidth = stroke;
            }
            brush.Canvas.Translate(shift, shift * 1.3f); // counted from the shape that was drawn before
            brush.Canvas.DrawPath(shape, paint);
        }
    }

    /// <summary>A crooked line that starts at the upper edge of a stone.</summary>
    private SKPath Crack(float width, float depth)
    {
        using var line = new SKPathBuilder();
        float x = brush.Random.Range(0.15f, width - 0.15f), z = 0;
        line.MoveTo(x, z);
        for (var i = 0; i < 3; i++) line.LineTo(x += brush.Random.Range(-0.14f, 0.14f), z += depth * brush.Random.Range(0.12f, 0.3f));
        return line.Detach();
    }

    /// <summary>Paints grass or snow over the stones in layers, each a little smaller. The first is the darkest and forms the rim.</summary>
    private void Patch(float x, float z, float radius)
    {
        const float goldenAngle = 2.4f; // in radians: dots at its multiples are spread evenly
        var dots = 30 * radius;
        for (var layer = 0; layer < land.Growth.Length; layer++)
        {
            var reach = radius * (1 - layer * 0.13f);
            for (var i = 0; i < dots; i++)
            {
                var angle = i * goldenAngle;
                var (sin, cos) = MathF.SinCos(angle);
                var distance = reach * MathF.Sqrt(i / dots) * (1 + 0.16f * MathF.Sin(angle * 3 + x)); // the rim has three waves
                var size = brush.Random.Range(0.20f, 0.36f) * (1 - layer * 0.12f);
                Repeat(x + cos * distance * 1.15f, z + sin * distance * 0.85f, 1, (copyX, copyZ) => brush.Dot(copyX, copyZ, size, land.Growth[layer]));
            }
        }

        // Blades of grass, also a little beyond the rim.
        for (var i = 0; i < 70 * radius; i++)
        {
            var (sin, cos) = MathF.SinCos(brush.Random.Range(0, MathF.Tau));
            var distance = radius * 1.12f * MathF.Sqrt(brush.Random.Range(0, 1));
            var colour = brush.Random.Pick(land.Blades);
            var size = brush.Random.Range(0.06f, 0.13f);
            Repeat(x + cos * distance * 1.15f, z + sin * distance * 0.85f, 1, (copyX, copyZ) => brush.Tuft(copyX, copyZ, colour, size));
        }
    }

    /// <summary>Paints moss between the stones.</summary>
    private void Moss()
    {
        for (var i = 0; i < 60; i++)
        {
            float x = brush.Random.Range(0, Side), z = brush.Random.Range(0, Side);
            for (var k = 0; k < 5; k++)
            {
                float offsetX = brush.Random.Range(-0.2f, 0.2f), offsetZ = brush.Random.Range(-0.12f, 0.12f), size = brush.Random.Range(0.04f, 0.12f);
                var colour = land.Growth[k < 2 ? 1 : 2];
                Repeat(x + offsetX, z + offsetZ, 1, (copyX, copyZ) => brush.Dot(copyX, copyZ, size, colour, alpha: 0.75f));
            }
        }
    }

    private void Petal(float x, float z)
    {
        var colour = brush.Random.Pick(land.Fallen);
        var angle = brush.Random.Range(0, 360);
        Repeat(x, z, 0.2f, (copyX, copyZ) =>
        {
            brush.Canvas.Save();
            brush.Canvas.Translate(copyX, copyZ);
            brush.Canvas.RotateDegrees(angle);
            brush.Oval(0, 0, 0.06f, 0.032f, colour, alpha: 0.8f);
            brush.Canvas.Restore();
        });
    }
}
