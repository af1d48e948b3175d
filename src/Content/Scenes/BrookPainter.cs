using SkiaSharp;

namespace Content;

/// <summary>Paints a brook on a spring morning: water, banks, haze and sky. Water and banks repeat without a seam.</summary>
internal sealed class BrookPainter(SceneBrush brush)
{
    /// <summary>Size of the ground that the pictures of the water and of the banks cover, in units. It is also in mini_bounce.xml.</summary>
    public const float WaterSide = 12, BanksWidth = 44, BanksLength = 16;

    /// <summary>The colour into which everything fades in the distance.</summary>
    public const string Haze = "#EAF6E4";

    private const float Shore = 4.4f;

    private static readonly string[] Grass = ["#3F9A63", "#5DB765", "#7ECB68"], Blades = ["#4BA55F", "#A5DE78", "#BFEA88"],
        Flowers = ["#FFFFFF", "#FFE07A", "#FFB3CF", "#FFFFFF"], Petals = ["#FFD3E0", "#FFB5CC"];

    public static byte[] PaintWater() => SceneBrush.Paint(WaterSide, WaterSide, pixelsPerUnit: 64, seed: 5, brush => new BrookPainter(brush).Water());

    public static byte[] PaintBanks() => SceneBrush.Paint(BanksWidth, BanksLength, pixelsPerUnit: 44, seed: 8, brush => new BrookPainter(brush).Banks());

    /// <summary>Paints haze that is transparent near the camera and dense in the distance.</summary>
    public static byte[] PaintHaze() => SceneBrush.Paint(width: 1, height: 1, pixelsPerUnit: 128, seed: 1, brush =>
    {
        var colour = SKColor.Parse(Haze);
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 1), [colour, colour, colour.WithAlpha(120), colour.WithAlpha(0)],
                [0, 0.35f, 0.7f, 1], SKShaderTileMode.Clamp),
        };
        brush.Canvas.DrawPaint(paint);
    });

    public static byte[] PaintSky() => SceneBrush.Paint(width: 720, height: 1280, pixelsPerUnit: 1, seed: 4, brush => new BrookPainter(brush).Sky());

    private void Water()
    {
        brush.Canvas.Clear(SKColor.Parse("#45BFD0"));
        for (var i = 0; i < 46; i++)
            WaterPatch(brush.Random.Range(0, WaterSide), brush.Random.Range(0, WaterSide), i % 2 == 0 ? "#2FA5C2" : "#63D2D6");

        // Bright ripples.
        for (var i = 0; i < 150; i++)
        {
            float x = brush.Random.Range(0, WaterSide), z = brush.Random.Range(0, WaterSide);
            float halfWidth = brush.Random.Range(0.25f, 0.85f), thickness = brush.Random.Range(0.03f, 0.075f);
            using var line = Ripple(halfWidth, brush.Random.Range(0.08f, 0.2f));
            using var paint = SceneBrush.MakePaint(brush.Random.Sometimes(0.7f) ? "#B4F1EA" : "#FFFFFF", brush.Random.Range(0.25f, 0.6f));
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = thickness;
            paint.StrokeCap = SKStrokeCap.Round;
            foreach (var (copyX, copyZ) in SceneBrush.Copies(x, z, WaterSide))
            {
                brush.Canvas.Save();
                brush.Canvas.Translate(copyX, copyZ);
                brush.Canvas.DrawPath(line, paint);
                brush.Canvas.Restore();
            }
        }
    }

    private static SKPath Ripple(float halfWidth, float height)
    {
        using var line = new SKPathBuilder();
        line.MoveTo(-halfWidth, 0);
        line.QuadTo(-halfWidth / 2, -height, 0, 0);
        line.QuadTo(halfWidth / 2, height, halfWidth, 0);
        return line.Detach();
    }

    private void WaterPatch(float x, float z, string colour)
    {
        float radiusX = brush.Random.Range(0.5f, 1.4f), radiusZ = brush.Random.Range(1.2f, 3);
        foreach (var (copyX, copyZ) in SceneBrush.Copies(x, z, WaterSide)) brush.Oval(copyX, copyZ, radiusX, radiusZ, colour, alpha: 0.35f, blur: 0.35f);
    }

    private void Banks()
    {
        foreach (var side in new[] { -1, 1 })
        {
            // From the middle outwards: darker water, foam, wet and dry sand, then grass in three tones.
            Bank(side, -0.5f, "#1F86A8", alpha: 0.35f);
            Bank(side, -0.16f, "#FFFFFF", alpha: 0.75f);
            Bank(side, 0, "#C9A877", alpha: 1);
            Bank(side, 0.16f, "#F0D9A4", alpha: 1);
            for (var layer = 0; layer < Grass.Length; layer++)
            {
                Bank(side, 0.5f + layer * 0.4f, Grass[layer], alpha: 1);
                for (var z = 0f; z < BanksLength; z += 0.22f)
                {
                    var distance = 0.52f + layer * 0.4f + brush.Random.Range(0, 0.12f);
                    var size = brush.Random.Range(0.14f, 0.26f);
                    Repeat(z, copyZ => brush.Dot(ToX(side, ShoreDistance(side, copyZ) + distance), copyZ, size, Grass[layer]));
                }
            }
            for (var i = 0; i < 1500; i++) // blades of grass, most of them near the shore
            {
                var distance = 0.6f + 16 * MathF.Pow(brush.Random.Range(0, 1), 1.5f);
                var colour = brush.Random.Pick(Blades);
                var size = brush.Random.Range(0.09f, 0.2f);
                Repeat(brush.Random.Range(0, BanksLength), copyZ => brush.Tuft(ToX(side, ShoreDistance(side, copyZ) + distance), copyZ, colour, size));
            }
            for (var i = 0; i < 230; i++) // flowers
            {
                var distance = 0.9f + brush.Random.Range(0, 15);
                var colour = brush.Random.Pick(Flowers);
                var size = brush.Random.Range(0.05f, 0.1f);
                Repeat(brush.Random.Range(0, BanksLength), copyZ => brush.Dot(ToX(side, ShoreDistance(side, copyZ) + distance), copyZ, size, colour));
            }
            for (var i = 0; i < 200; i++) // fallen petals
            {
                var distance = brush.Random.Range(0.2f, 12);
                var colour = brush.Random.Pick(Petals);
                Repeat(
                    brush.Random.Range(0, BanksLength),
                    copyZ => brush.Oval(ToX(side, ShoreDistance(side, copyZ) + distance), copyZ, 0.1f, 0.055f, colour, alpha: 0.9f));
            }
        }
    }

    /// <summary>Fills one side of the picture, from this distance behind the shore outwards. Below 0, the colour begins in the water.</summary>
    private void Bank(int side, float distance, string colour, float alpha)
    {
        using var shape = new SKPathBuilder();
        var outerX = side < 0 ? -1f : BanksWidth + 1;
        shape.MoveTo(outerX, -0.1f);
        for (var z = -0.1f; z < BanksLength + 0.2f; z += 0.1f) shape.LineTo(ToX(side, ShoreDistance(side, z) + distance), z);
        shape.LineTo(outerX, BanksLength + 0.1f);
        using var path = shape.Detach();
        using var paint = SceneBrush.MakePaint(colour, alpha);
        brush.Canvas.DrawPath(path, paint);
    }

    /// <summary>Returns the distance from the middle to the shore. It is made of whole waves, so that the banks repeat without a seam.</summary>
    private static float ShoreDistance(int side, float z)
    {
        var angle = z / BanksLength * MathF.Tau;
        return Shore + 0.34f * MathF.Sin(angle + side) + 0.2f * MathF.Sin(angle * 3 + side * 2) + 0.06f * MathF.Sin(angle * 8);
    }

    /// <summary>Converts a distance from the middle of the water to a position in the picture. Side is -1 or 1.</summary>
    private static float ToX(int side, float distance) => BanksWidth / 2 + side * distance;

    /// <summary>Paints an object, and again at the other end if it crosses an end of the banks. So the banks repeat without a seam.</summary>
    private static void Repeat(float z, Action<float> paint)
    {
        paint(z);
        if (z < 1) paint(z + BanksLength);
        if (z > BanksLength - 1) paint(z - BanksLength);
    }

    private void Sky()
    {
        using (var air = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 330),
                [SKColor.Parse("#4FB2F2"), SKColor.Parse("#9ADCF6"), SKColor.Parse("#FFF3D2"), SKColor.Parse(Haze)],
                [0, 0.4f, 0.82f, 1], SKShaderTileMode.Clamp),
        }) brush.Canvas.DrawPaint(air);
        brush.Dot(500, 190, radius: 150, "#FFF6D0", alpha: 0.8f, blur: 60); // the light of the sun
        Rainbow(330, 330, radius: 262);
        Hill(250, radiusX: 150, radiusY: 52, "#C3E4E6");
        Hill(430, radiusX: 170, radiusY: 40, "#CFEADF");
        Hill(330, radiusX: 120, radiusY: 26, "#BFE5CB");

        // Wide windows show more of the lower part of the picture, which is only haze.
        var haze = SKColor.Parse(Haze);
        using var veil = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 222), new(0, 262), [haze.WithAlpha(0), haze], SKShaderTileMode.Clamp),
        };
        brush.Canvas.DrawPaint(veil);
        (float X, float Y, float Size)[] clouds =
            [(120, 120, 1), (420, 70, 0.7f), (640, 140, 1.1f), (280, 190, 0.6f), (20, 210, 0.7f), (560, 215, 0.5f)];
        foreach (var (x, y, size) in clouds) Cloud(x, y, size);

        void Hill(float x, float radiusX, float radiusY, string colour) => brush.Oval(x, 258, radiusX, radiusY, colour, alpha: 0.9f, blur: 1.5f);
    }

    /// <summary>Paints one stripe inside the other, from the outermost radius inwards.</summary>
    private void Rainbow(float x, float y, float radius)
    {
        foreach (var colour in new[] { "#FF8FA3", "#FFC07A", "#FFF08A", "#A6EE9A", "#8AD0FF", "#C3A6FF" })
        {
            using var paint = SceneBrush.MakePaint(colour, alpha: 0.42f, blur: 2);
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = 9;
            brush.Canvas.DrawCircle(x, y, radius -= 8, paint);
        }
    }

    private void Cloud(float x, float y, float size)
    {
        (float X, float Y, float Radius)[] puffs = [(-62, 4, 24), (-30, -14, 36), (10, -26, 44), (50, -8, 34), (80, 6, 20)];
        brush.Canvas.Save();
        brush.Canvas.Translate(x, y);
        brush.Canvas.Scale(size);
        brush.Canvas.ClipRect(new SKRect(-200, -200, 200, 16), antialias: true); // its lower side is flat
        foreach (var puff in puffs) brush.Dot(puff.X, puff.Y, puff.Radius, "#CFE9F8", alpha: 0.95f);
        foreach (var puff in puffs) brush.Dot(puff.X - 4, puff.Y - 7, puff.Radius * 0.88f, "#FFFFFF", alpha: 0.95f);
        brush.Canvas.Restore();
    }
}
