using SkiaSharp;

namespace Content;

/// <summary>Paints what is visible behind a terrace: sunlit haze and small islands above, banks of cloud, and the deep valley below.</summary>
internal sealed class SkyPainter(Land land, SceneBrush brush)
{
    private const float Width = 720, Height = 1280;

    public static byte[] Paint(Land land) => SceneBrush.Paint(Width, Height, pixelsPerUnit: 1, seed: 3, brush => new SkyPainter(land, brush).Paint());

    private void Paint()
    {
        using (var haze = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 60), new(0, 620), [.. land.Sky.Select(SKColor.Parse)], [0, 0.12f, 0.34f, 0.62f, 1],
                SKShaderTileMode.Clamp),
        }) brush.Canvas.DrawPaint(haze);

        // Nine rows of clouds. Those farther below are larger and more transparent.
        for (var row = 0; row < 9; row++)
            CloudRow(y: 120 + row * 40, size: 12 + row * 4.4f, row < 3 ? land.Clouds[0] : land.Clouds[1], alpha: 0.5f - row * 0.045f);
        Island(118, 128, size: 0.95f);
        Island(330, 96, size: 0.5f);
        Island(618, 116, size: 0.8f);

        // Far below, wide sheets of mist.
        for (var i = 0; i < 16; i++)
        {
            float x = brush.Random.Range(0, Width), radiusX = brush.Random.Range(120, 260), radiusY = brush.Random.Range(14, 34);
            brush.Oval(x, 560 + i * 46, radiusX, radiusY, land.Clouds[1], alpha: brush.Random.Range(0.05f, 0.13f), blur: 12);
        }
    }

    /// <summary>Paints four clouds at random positions. Each has seven puffs, the largest in the middle.</summary>
    private void CloudRow(float y, float size, string colour, float alpha)
    {
        for (var i = 0; i < 4; i++)
        {
            var x = brush.Random.Range(-40, Width + 40);
            for (var puff = -3; puff <= 3; puff++)
            {
                var radiusY = size * (1 - MathF.Abs(puff) * 0.2f) * 0.62f;
                brush.Oval(x + puff * size * 1.1f, y + brush.Random.Range(-3, 3), size * brush.Random.Range(0.9f, 1.5f), radiusY, colour, alpha);
            }
        }
    }

    /// <summary>Paints a floating rock with grass and three trees on top.</summary>
    private void Island(float x, float y, float size)
    {
        var canvas = brush.Canvas;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        using var rock = new SKPathBuilder();
        rock.MoveTo(-26, 0);
        rock.CubicTo(-18, 22, -6, 26, 0, 40);
        rock.CubicTo(8, 24, 20, 20, 26, 0);
        using var path = rock.Detach();
        using var stone = SceneBrush.MakePaint(Between(land.Sky[3], land.Stones[0]));
        canvas.DrawPath(path, stone);
        brush.Oval(0, 0, 27, 7, Between(land.Sky[2], land.Growth[2]));
        brush.Dot(-11, -9, radius: 9, Between(land.Sky[1], land.Fallen[1])); // a tree in blossom, and two green ones
        brush.Dot(2, -13, radius: 11, Between(land.Sky[2], land.Growth[2]));
        brush.Dot(13, -7, radius: 8, Between(land.Sky[2], land.Growth[2]));
        canvas.Restore();
    }

    /// <summary>Returns the colour halfway between two. Distant things look more like the sky.</summary>
    private static string Between(string first, string second)
    {
        SKColor a = SKColor.Parse(first), b = SKColor.Parse(second);
        return $"#{(a.Red + b.Red) / 2:X2}{(a.Green + b.Green) / 2:X2}{(a.Blue + b.Blue) / 2:X2}";
    }
}
