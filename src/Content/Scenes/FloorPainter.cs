using SkiaSharp;

namespace Content;

/// <summary>
/// The floor of an arena: a square that repeats without a seam. Quiet on purpose: cool, middle grey, little contrast, so that every figure
/// and every effect stands out.
/// </summary>
internal sealed class FloorPainter(Land land, GroundBrush brush)
{
    public const float Side = 16;

    /// <summary>Where grass or snow covers the stones of each square {x, z, radius}; loose tufts stand there too.</summary>
    public static readonly (float X, float Z, float Radius)[] Patches =
        [(3.1f, 2.6f, 1.5f), (12.4f, 4.9f, 1.15f), (7.3f, 9.6f, 1.25f), (14.6f, 11.9f, 1.6f), (2.2f, 13.4f, 1.05f)];

    /// <summary>A strip of what grows along the walls, its shady side up.</summary>
    public const float StripWidth = 2;

    public static byte[] PaintFloor(Land land) => GroundBrush.Paint(Side, Side, 128, 7, brush => new FloorPainter(land, brush).Floor());

    public static byte[] PaintStrip(Land land) => GroundBrush.Paint(Side, StripWidth, 96, 9, brush => new FloorPainter(land, brush).Strip());

    /// <summary>What lies outside the walls, below the trees.</summary>
    public static byte[] PaintWilds(Land land) => GroundBrush.Paint(4, 4, 64, 3, brush => new FloorPainter(land, brush).Wilds());

    /// <summary>The ring of the five elements in the middle of the arena, nearly tone on tone.</summary>
    public static byte[] PaintEmblem(Land land) => GroundBrush.Paint(6, 6, 128, 5, brush => new FloorPainter(land, brush).Emblem());

    /// <summary>The whole ground of a round place, clear beyond its edge.</summary>
    public static byte[] PaintRound(Land land) => GroundBrush.Paint(Rotunda.Edge * 2, Rotunda.Edge * 2, 68, 6, brush => new FloorPainter(land, brush).Round());

    /// <summary>Paints something as often as it takes to reach over the edges and come in again at the other side.</summary>
    private static void Around(float x, float z, float reach, Action<float, float> paint)
    {
        for (var i = -1; i < 2; i++)
        for (var k = -1; k < 2; k++)
        {
            float at = x + i * Side, deep = z + k * Side;
            if (at > -reach && at < Side + reach && deep > -reach && deep < Side + reach) paint(at, deep);
        }
    }

    private void Floor()
    {
        using (var mortar = GroundBrush.Fill(land.Mortar)) brush.Canvas.DrawRect(0, 0, Side, Side, mortar);
        for (var z = 0f; z < Side - 0.01f;)
        {
            var high = Side - z < 1.6f ? Side - z : brush.Some(0.78f, 1.12f);
            var first = brush.Some(0, 1.2f);
            for (var x = first; x < first + Side - 0.01f;)
            {
                var left = first + Side - x;
                var wide = left < 2.2f ? left : brush.Some(0.85f, 1.75f);
                Stone(x, z, wide, high);
                x += wide;
            }
            z += high;
        }
        foreach (var (x, z, radius) in Patches) Patch(x, z, radius);
        Moss();
        for (var i = 0; i < 130; i++) Petal(brush.Some(0, Side), brush.Some(0, Side));
    }

    private void Stone(float x, float z, float wide, float high)
    {
        const float gap = 0.03f, crooked = 0.035f;
        SKPoint Corner(float u, float v) => new(u + brush.Some(-crooked, crooked), v + brush.Some(-crooked, crooked));
        using var shape = GroundBrush.Outline(Corner(gap, gap), Corner(wide - gap, gap), Corner(wide - gap, high - gap), Corner(gap, high - gap));
        using var round = SKPathEffect.CreateCorner(0.14f);
        var tone = brush.One(land.Stones);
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
            (paint.Style, paint.StrokeWidth) = (SKPaintStyle.Stroke, 0.022f);
            canvas.DrawPath(crack, paint);
            canvas.Restore();
        });
        crack?.Dispose();

        void Draw(string colour, float alpha, float stroke, float shift)
        {
            using var paint = GroundBrush.Fill(colour, alpha);
            paint.PathEffect = round;
            if (stroke > 0) (paint.Style, paint.StrokeWidth) = (SKPaintStyle.Stroke, stroke);
            brush.Canvas.Translate(shift, shift * 1.3f);
            brush.Canvas.DrawPath(shape, paint);
        }
    }

    private SKPath Crack(float wide, float high)
    {
        using var line = new SKPathBuilder();
        float x = brush.Some(0.15f, wide - 0.15f), z = 0;
        line.MoveTo(x, z);
        for (var i = 0; i < 3; i++) line.LineTo(x += brush.Some(-0.14f, 0.14f), z += high * brush.Some(0.12f, 0.3f));
        return line.Detach();
    }

    /// <summary>What has grown over the stones: the darkest rim first, each layer a little smaller.</summary>
    private void Patch(float x, float z, float radius)
    {
        for (var layer = 0; layer < land.Growth.Length; layer++)
        {
            var reach = radius * (1 - layer * 0.13f);
            for (var i = 0; i < 46; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var far = reach * MathF.Sqrt(i / 46f) * (1 + 0.16f * MathF.Sin(i * 2.4f * 3 + x));
                var size = brush.Some(0.20f, 0.36f) * (1 - layer * 0.12f);
                Around(x + cos * far * 1.15f, z + sin * far * 0.85f, 1, (at, deep) => brush.Dot(at, deep, size, land.Growth[layer]));
            }
        }
        for (var i = 0; i < 70 * radius; i++)
        {
            var (sin, cos) = MathF.SinCos(brush.Some(0, MathF.Tau));
            var far = radius * 1.12f * MathF.Sqrt(brush.Some(0, 1));
            var (colour, size) = (brush.One(land.Blades), brush.Some(0.06f, 0.13f));
            Around(x + cos * far * 1.15f, z + sin * far * 0.85f, 1, (at, deep) => brush.Tuft(at, deep, colour, size));
        }
    }

    /// <summary>In the joints of the stones.</summary>
    private void Moss()
    {
        for (var i = 0; i < 60; i++)
        {
            float x = brush.Some(0, Side), z = brush.Some(0, Side);
            for (var k = 0; k < 5; k++)
            {
                float aside = brush.Some(-0.2f, 0.2f), deep = brush.Some(-0.12f, 0.12f), size = brush.Some(0.04f, 0.12f);
                var colour = land.Growth[k < 2 ? 1 : 2];
                Around(x + aside, z + deep, 1, (at, far) => brush.Dot(at, far, size, colour, 0.75f));
            }
        }
    }

    private void Petal(float x, float z)
    {
        var (colour, turn) = (brush.One(land.Fallen), brush.Some(0, 360));
        Around(x, z, 0.2f, (at, deep) =>
        {
            brush.Canvas.Save();
            brush.Canvas.Translate(at, deep);
            brush.Canvas.RotateDegrees(turn);
            brush.Oval(0, 0, 0.06f, 0.032f, colour, 0.8f);
            brush.Canvas.Restore();
        });
    }

    private void Strip()
    {
        for (var layer = 0; layer < land.Growth.Length; layer++)
        {
            var reach = 1.25f - layer * 0.2f;
            for (var x = 0f; x < Side; x += 0.2f)
            {
                // Whole waves only, so that the strip goes on without a seam.
                var wave = 0.24f * MathF.Sin(x * MathF.Tau / Side * 3) + 0.14f * MathF.Sin(x * MathF.Tau / Side * 7 + 2);
                var (z, size) = (reach + wave + brush.Some(-0.08f, 0.08f) - 0.25f, brush.Some(0.20f, 0.34f));
                Along(x, at =>
                {
                    brush.Dot(at, z, size, land.Growth[layer]);
                    using var paint = GroundBrush.Fill(land.Growth[layer]);
                    brush.Canvas.DrawRect(at - 0.16f, -1, 0.34f, z + 1, paint);
                });
            }
        }
        for (var i = 0; i < 330; i++)
        {
            var (z, colour, size) = (brush.Some(0.1f, 1.5f), brush.One(land.Blades), brush.Some(0.06f, 0.13f));
            Along(brush.Some(0, Side), at => brush.Tuft(at, z, colour, size));
        }
        // The shade of the wall.
        using var shade = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 1.3f), [SKColor.Parse("#1A2342").WithAlpha(130), SKColor.Parse("#1A2342").WithAlpha(0)],
                SKShaderTileMode.Clamp),
        };
        brush.Canvas.DrawRect(0, 0, Side, 1.3f, shade);

        static void Along(float x, Action<float> paint)
        {
            paint(x);
            if (x < 1) paint(x + Side);
            if (x > Side - 1) paint(x - Side);
        }
    }

    private void Wilds()
    {
        brush.Canvas.Clear(SKColor.Parse(land.Growth[0]));
        for (var i = 0; i < 260; i++)
        {
            var (x, z, colour, size) = (brush.Some(0, 4), brush.Some(0, 4), brush.One(land.Blades), brush.Some(0.06f, 0.14f));
            for (var k = 0; k < 9; k++) brush.Tuft(x + (k % 3 - 1) * 4, z + (k / 3 - 1) * 4, colour, size);
        }
    }

    private void Round()
    {
        const float middle = Rotunda.Edge;
        var canvas = brush.Canvas;
        brush.Dot(middle, middle, middle, land.Growth[0]);
        for (var i = 0; i < 5000; i++) Scatter(Rotunda.Radius, middle - 0.3f, (x, z) => brush.Tuft(x, z, brush.One(land.Blades), brush.Some(0.06f, 0.14f)));

        canvas.Save();
        using (var builder = new SKPathBuilder())
        {
            builder.AddCircle(middle, middle, Rotunda.Radius + 0.6f);
            using var floor = builder.Detach();
            canvas.ClipPath(floor, antialias: true);
        }
        for (var tile = 0; tile < 4; tile++)
        {
            canvas.Save();
            canvas.Translate(middle - Side + tile % 2 * Side, middle - Side + tile / 2 * Side);
            canvas.ClipRect(SKRect.Create(Side, Side));
            new FloorPainter(land, new GroundBrush(canvas, 7)).Floor();
            canvas.Restore();
        }
        canvas.Restore();

        for (var layer = 0; layer < land.Growth.Length; layer++)
        {
            for (var i = 0; i < 900; i++)
                Scatter(Rotunda.Radius - 0.75f + layer * 0.22f, Rotunda.Radius + 1, (x, z) => brush.Dot(x, z, brush.Some(0.2f, 0.34f), land.Growth[layer]));
        }
        for (var i = 0; i < 700; i++)
            Scatter(Rotunda.Radius - 0.9f, Rotunda.Radius + 1, (x, z) => brush.Tuft(x, z, brush.One(land.Blades), brush.Some(0.06f, 0.13f)));

        void Scatter(float near, float far, Action<float, float> paint)
        {
            var (sin, cos) = MathF.SinCos(brush.Some(0, MathF.Tau));
            var away = brush.Some(near, far);
            paint(middle + cos * away, middle + sin * away);
        }
    }

    private void Emblem()
    {
        var canvas = brush.Canvas;
        canvas.Translate(3, 3);
        brush.Dot(0, 0, 2.95f, land.Mortar);
        using var round = SKPathEffect.CreateCorner(0.1f);
        foreach (var (inner, outer, count) in new[] { (2.30f, 2.88f, 20), (1.30f, 2.24f, 10) })
        {
            for (var i = 0; i < count; i++)
            {
                SKPoint At(float part, float radius)
                {
                    var (sin, cos) = MathF.SinCos((i + 0.03f + 0.94f * part) * MathF.Tau / count);
                    return new SKPoint(sin * radius, cos * radius);
                }
                using var stone = GroundBrush.Outline([.. Enumerable.Range(0, 7).Select(k => At(k / 6f, outer)), .. Enumerable.Range(0, 7).Select(k => At(1 - k / 6f, inner))]);
                using var paint = GroundBrush.Fill(brush.One(land.Stones));
                paint.PathEffect = round;
                canvas.DrawPath(stone, paint);
                using var light = GroundBrush.Fill(land.Lit, 0.25f);
                canvas.DrawPath(stone, light);
            }
        }
        brush.Dot(0, 0, 1.24f, land.Stones[2]);
        using var leaf = new SKPathBuilder();
        leaf.MoveTo(0, -0.22f);
        leaf.CubicTo(0.62f, -0.75f, 0.42f, -1.25f, 0, -1.98f);
        leaf.CubicTo(-0.42f, -1.25f, -0.62f, -0.75f, 0, -0.22f);
        using var petal = leaf.Detach();
        foreach (var colour in new[] { "#A9786B", "#7EAABF", "#ACA979", "#877CAF", "#76AE9A" })
        {
            using var rim = GroundBrush.Fill(land.Mortar);
            using var inside = GroundBrush.Fill(colour, 0.55f);
            canvas.DrawPath(petal, rim);
            canvas.Save();
            canvas.Scale(0.86f, 0.9f);
            canvas.Translate(0, -0.08f);
            canvas.DrawPath(petal, inside);
            canvas.Restore();
            canvas.RotateDegrees(72);
        }
        brush.Dot(0, 0, 0.27f, land.Mortar);
        brush.Dot(0, 0, 0.21f, land.Lit);
    }
}
