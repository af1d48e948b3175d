using SkiaSharp;

namespace Content;

/// <summary>Paints the plants at the edges of an arena's floor and beyond them.</summary>
internal sealed class EdgePainter(Land land, SceneBrush brush)
{
    /// <summary>Width of the strip of plants along the walls, in units. The upper edge of its picture lies at the wall, in the shadow.</summary>
    public const float StripWidth = 2;

    /// <summary>Width and height of the picture of the ground outside the walls, in units.</summary>
    public const float WildsSide = 4;

    private const float Side = FloorPainter.Side;

    public static byte[] PaintStrip(Land land) => SceneBrush.Paint(Side, StripWidth, pixelsPerUnit: 96, seed: 9, brush => new EdgePainter(land, brush).Strip());

    /// <summary>Paints the ground outside the walls, below the trees.</summary>
    public static byte[] PaintWilds(Land land) =>
        SceneBrush.Paint(WildsSide, WildsSide, pixelsPerUnit: 64, seed: 3, brush => new EdgePainter(land, brush).Wilds());

    /// <summary>Paints the whole ground of the round arena, transparent beyond its edge.</summary>
    public static byte[] PaintRound(Land land) =>
        SceneBrush.Paint(Rotunda.OuterRadius * 2, Rotunda.OuterRadius * 2, pixelsPerUnit: 68, seed: 6, brush => new EdgePainter(land, brush).Round());

    /// <summary>Paints grass or snow that is widest at the wall and ends in waves, with the shade of the wall on it.</summary>
    private void Strip()
    {
        for (var layer = 0; layer < land.Growth.Length; layer++)
        {
            var reach = 1.25f - layer * 0.2f;
            for (var x = 0f; x < Side; x += 0.2f)
            {
                // Whole waves only, so that the strip goes on without a seam.
                var wave = 0.24f * MathF.Sin(x * MathF.Tau / Side * 3) + 0.14f * MathF.Sin(x * MathF.Tau / Side * 7 + 2);
                var z = reach + wave + brush.Random.Range(-0.08f, 0.08f) - 0.25f;
                var size = brush.Random.Range(0.20f, 0.34f);
                Repeat(x, copyX =>
                {
                    brush.Dot(copyX, z, size, land.Growth[layer]);
                    using var paint = SceneBrush.MakePaint(land.Growth[layer]);
                    brush.Canvas.DrawRect(copyX - 0.16f, -1, 0.34f, z + 1, paint);
                });
            }
        }
        for (var i = 0; i < 330; i++)
        {
            var z = brush.Random.Range(0.1f, 1.5f);
            var colour = brush.Random.Pick(land.Blades);
            var size = brush.Random.Range(0.06f, 0.13f);
            Repeat(brush.Random.Range(0, Side), copyX => brush.Tuft(copyX, z, colour, size));
        }
        // The shade of the wall.
        var dark = SKColor.Parse("#1A2342");
        using var shade = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 1.3f), [dark.WithAlpha(130), dark.WithAlpha(0)], SKShaderTileMode.Clamp),
        };
        brush.Canvas.DrawRect(0, 0, Side, 1.3f, shade);

        // Paints an object, and again at the other end if it crosses an end of the strip.
        static void Repeat(float x, Action<float> paint)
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
            var x = brush.Random.Range(0, WildsSide);
            var z = brush.Random.Range(0, WildsSide);
            var colour = brush.Random.Pick(land.Blades);
            var size = brush.Random.Range(0.06f, 0.14f);
            foreach (var (copyX, copyZ) in SceneBrush.Copies(x, z, WildsSide)) brush.Tuft(copyX, copyZ, colour, size);
        }
    }

    private void Round()
    {
        const float middle = Rotunda.OuterRadius;
        var canvas = brush.Canvas;
        brush.Dot(middle, middle, radius: middle, land.Growth[0]);
        for (var i = 0; i < 5000; i++) Scatter(Rotunda.Radius, middle - 0.3f, Tuft);

        // The floor: four squares, cut to a circle.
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
            new FloorPainter(land, new SceneBrush(canvas, 7)).Floor();
            canvas.Restore();
        }
        canvas.Restore();

        // Grass over the edge of the floor.
        for (var layer = 0; layer < land.Growth.Length; layer++)
        {
            var innerRadius = Rotunda.Radius - 0.75f + layer * 0.22f;
            for (var i = 0; i < 900; i++)
                Scatter(innerRadius, Rotunda.Radius + 1, (x, z) => brush.Dot(x, z, brush.Random.Range(0.2f, 0.34f), land.Growth[layer]));
        }
        for (var i = 0; i < 700; i++) Scatter(Rotunda.Radius - 0.9f, Rotunda.Radius + 1, Tuft);

        void Tuft(float x, float z) => brush.Tuft(x, z, brush.Random.Pick(land.Blades), brush.Random.Range(0.06f, 0.14f));

        void Scatter(float innerRadius, float outerRadius, Action<float, float> paint)
        {
            var (sin, cos) = MathF.SinCos(brush.Random.Range(0, MathF.Tau));
            var radius = brush.Random.Range(innerRadius, outerRadius);
            paint(middle + cos * radius, middle + sin * radius);
        }
    }
}
