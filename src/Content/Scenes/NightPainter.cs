using Engine;
using SkiaSharp;
using static Engine.Colours;

namespace Content;

/// <summary>Paints the pictures of the mini-game of New Year's Eve: the sky over the town, and the board on which the fireworks stand.</summary>
internal static class NightPainter
{
    /// <summary>Side of the board's picture in cells: 8 x 8 cells and a rim. In mini_connect.xml a cell is 0.8 units wide, and the board 6.688.</summary>
    public const float BoardSide = 8.36f;

    public static byte[] Sky() => SceneBrush.Paint(width: 720, height: 1280, pixelsPerUnit: 1, seed: 12, brush =>
    {
        var c = brush.Canvas;
        c.Cover(Brush.Vertical(0, 480, Hex("#0E0B3A"), Hex("#1E1862"), Hex("#3E2C96"), Hex("#8A54BE"), Hex("#F29AB0")));
        c.Cover(Brush.Radial(360, 460, 430, Hex("#FFC9B8") with { W = 0.55f }, Hex("#FF9FC0") with { W = 0.2f }, Hex("#FF9FC0") with { W = 0 }));
        for (var i = 0; i < 150; i++)
        {
            float x = brush.Random.Range(0, 720), y = brush.Random.Range(0, 1) * brush.Random.Range(0, 470);
            float size = brush.Random.Range(0.6f, 1.9f), brightness = 1 - y / 520;
            if (i % 9 == 0) c.Disc(x, y, size * 6, Brush.Radial(x, y, size * 6, Hex("#CFE0FF") with { W = 0.4f * brightness }, Hex("#CFE0FF") with { W = 0 }));
            c.Disc(x, y, size, Brush.Flat(Hex("#F2F4FF") with { W = brightness }));
        }
        for (var i = 0; i < 7; i++) Cloud(brush, i * 130 + brush.Random.Range(-70, 0), 250 + i * 67 % 130, brush.Random.Range(0.7f, 1.25f));
        Ridge(brush, 402, Hex("#5F3FA6"), 15);
        Ridge(brush, 436, Hex("#4A3A9C"), 22);
        c.Box(0, 470, 720, 810, 0, Brush.Vertical(470, 1280, Hex("#8E9BEA"), Hex("#3C448F"), Hex("#1C1F5C"), Hex("#11123F")));
    });

    public static byte[] Board() => SceneBrush.Paint(BoardSide, BoardSide, pixelsPerUnit: 150, seed: 5, brush =>
    {
        var c = brush.Canvas;
        const float edge = 0.04f, side = BoardSide - 2 * edge, margin = (BoardSide - 8) / 2;
        c.Box(edge, edge + 0.05f, side, side, 0.4f, Brush.Flat(Hex("#0B0830") with { W = 0.6f }).Blurred(0.05f));
        c.Box(edge, edge, side, side, 0.4f, Brush.Vertical(0, BoardSide, Hex("#FFE59A"), Hex("#E8973A"), Hex("#A8522E")));
        c.Box(edge + 0.055f, edge + 0.055f, side - 0.11f, side - 0.11f, 0.35f, Brush.Vertical(0, BoardSide, Hex("#4A3FA8"), Hex("#2A2574")));
        c.Box(edge + 0.085f, edge + 0.085f, side - 0.17f, side - 0.17f, 0.32f, Brush.Vertical(0, BoardSide, Hex("#2C2A7C"), Hex("#1A1A54")));
        for (var row = 0; row < 8; row++)
        {
            for (var column = 0; column < 8; column++)
            {
                float x = margin + column, y = margin + row;
                var isDark = (row + column) % 2 == 0;
                c.Box(x + 0.035f, y + 0.055f, 0.93f, 0.93f, 0.24f, Brush.Flat(Hex("#6A66D8") with { W = 0.35f }));
                c.Box(x + 0.035f, y + 0.035f, 0.93f, 0.93f, 0.24f,
                    Brush.Vertical(y, y + 1, isDark ? Hex("#161545") : Hex("#1B1A50"), isDark ? Hex("#23226A") : Hex("#292874")));
            }
        }
    });

    /// <summary>The snow in front of the houses, which fades into the night towards the camera.</summary>
    public static byte[] Snow() => SceneBrush.Paint(width: 8, height: 512, pixelsPerUnit: 1, seed: 1, brush => brush.Canvas.Cover(
        Brush.Vertical(0, 512, Hex("#A9B6F800"), Hex("#8492E4"), Hex("#4E58B4"), Hex("#2A2F80"), Hex("#191B58"), Hex("#11123F"), Hex("#11123F"))));

    /// <summary>Distant woods in front of the evening sky.</summary>
    private static void Ridge(SceneBrush brush, float y, Vector4 colour, float height)
    {
        var c = brush.Canvas;
        for (var x = -10f; x < 740; x += height * brush.Random.Range(0.3f, 0.75f))
        {
            float foot = y + 14 * MathF.Sin(x / 90 + y), treeHeight = height * brush.Random.Range(0.8f, 1.7f), halfWidth = treeHeight * 0.3f;
            c.Path(
                $"M{x - halfWidth} {foot + 4} L{x} {foot - treeHeight} L{x + halfWidth} {foot + 4} L{x + halfWidth} 500 L{x - halfWidth} 500 Z",
                Brush.Flat(colour));
            c.Box(x - height, foot, height * 2, 100, 0, Brush.Flat(colour));
        }
    }

    private static void Cloud(SceneBrush brush, float x, float y, float size)
    {
        var c = brush.Canvas;
        c.Save();
        c.Translate(x, y);
        c.Scale(size);
        using var outline = new SKPathBuilder();
        outline.AddRoundRect(SKRect.Create(-95, -17, 190, 34), 17, 17);
        outline.AddCircle(-52, -22, 28);
        outline.AddCircle(-10, -38, 40);
        outline.AddCircle(38, -26, 30);
        using var cloud = outline.Detach();
        c.Path(cloud, Brush.Vertical(-78, 20, Hex("#8F7ADB") with { W = 0.75f }, Hex("#5A48B0") with { W = 0.55f }, Hex("#5A48B0") with { W = 0.15f }));
        c.Restore();
    }
}
