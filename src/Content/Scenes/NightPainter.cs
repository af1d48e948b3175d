using Engine;
using SkiaSharp;
using static Engine.Colours;

namespace Content;

/// <summary>Paints the pictures of the New Year's Eve game: the sky over the town, and the board on which the fireworks stand.</summary>
internal static class NightPainter
{
    /// <summary>Side of the board's picture in units. The 8 x 8 places are in its middle.</summary>
    public const float BoardSide = 8.36f;

    public static byte[] Sky() => GroundBrush.Paint(720, 1280, 1, 12, brush =>
    {
        var c = brush.Canvas;
        c.Cover(Brush.Down(0, 480, Of("#0E0B3A"), Of("#1E1862"), Of("#3E2C96"), Of("#8A54BE"), Of("#F29AB0")));
        c.Cover(Brush.Glow(360, 460, 430, Of("#FFC9B8") with { W = 0.55f }, Of("#FF9FC0") with { W = 0.2f }, Of("#FF9FC0") with { W = 0 }));
        for (var i = 0; i < 150; i++)
        {
            float x = brush.Some(0, 720), y = brush.Some(0, 1) * brush.Some(0, 470), size = brush.Some(0.6f, 1.9f), bright = 1 - y / 520;
            if (i % 9 == 0) c.Disc(x, y, size * 6, Brush.Glow(x, y, size * 6, Of("#CFE0FF") with { W = 0.4f * bright }, Of("#CFE0FF") with { W = 0 }));
            c.Disc(x, y, size, Brush.Flat(Of("#F2F4FF") with { W = bright }));
        }
        for (var i = 0; i < 7; i++) Cloud(brush, i * 130 + brush.Some(-70, 0), 250 + i * 67 % 130, brush.Some(0.7f, 1.25f));
        Ridge(brush, 402, Of("#5F3FA6"), 15);
        Ridge(brush, 436, Of("#4A3A9C"), 22);
        c.Box(0, 470, 720, 810, 0, Brush.Down(470, 1280, Of("#8E9BEA"), Of("#3C448F"), Of("#1C1F5C"), Of("#11123F")));
    });

    public static byte[] Board() => GroundBrush.Paint(BoardSide, BoardSide, 150, 5, brush =>
    {
        var c = brush.Canvas;
        const float edge = 0.04f, side = BoardSide - 2 * edge, first = (BoardSide - 8) / 2;
        c.Box(edge, edge + 0.05f, side, side, 0.4f, Brush.Flat(Of("#0B0830") with { W = 0.6f }).Blurred(0.05f));
        c.Box(edge, edge, side, side, 0.4f, Brush.Down(0, BoardSide, Of("#FFE59A"), Of("#E8973A"), Of("#A8522E")));
        c.Box(edge + 0.055f, edge + 0.055f, side - 0.11f, side - 0.11f, 0.35f, Brush.Down(0, BoardSide, Of("#4A3FA8"), Of("#2A2574")));
        c.Box(edge + 0.085f, edge + 0.085f, side - 0.17f, side - 0.17f, 0.32f, Brush.Down(0, BoardSide, Of("#2C2A7C"), Of("#1A1A54")));
        for (var row = 0; row < 8; row++)
        {
            for (var column = 0; column < 8; column++)
            {
                float x = first + column, y = first + row;
                c.Box(x + 0.035f, y + 0.055f, 0.93f, 0.93f, 0.24f, Brush.Flat(Of("#6A66D8") with { W = 0.35f }));
                c.Box(x + 0.035f, y + 0.035f, 0.93f, 0.93f, 0.24f,
                    Brush.Down(y, y + 1, (row + column) % 2 == 0 ? Of("#161545") : Of("#1B1A50"), (row + column) % 2 == 0 ? Of("#23226A") : Of("#292874")));
            }
        }
    });

    /// <summary>The snow in front of the houses, which fades into the night towards the viewer.</summary>
    public static byte[] Snow() => GroundBrush.Paint(8, 512, 1, 1, brush => brush.Canvas.Cover(
        Brush.Down(0, 512, Of("#A9B6F800"), Of("#8492E4"), Of("#4E58B4"), Of("#2A2F80"), Of("#191B58"), Of("#11123F"), Of("#11123F"))));

    /// <summary>Distant woods in front of the evening sky.</summary>
    private static void Ridge(GroundBrush brush, float y, Vector4 colour, float high)
    {
        var c = brush.Canvas;
        for (var x = -10f; x < 740; x += high * brush.Some(0.3f, 0.75f))
        {
            float foot = y + 14 * MathF.Sin(x / 90 + y), tall = high * brush.Some(0.8f, 1.7f), wide = tall * 0.3f;
            c.Path($"M{x - wide} {foot + 4} L{x} {foot - tall} L{x + wide} {foot + 4} L{x + wide} 500 L{x - wide} 500 Z", Brush.Flat(colour));
            c.Box(x - high, foot, high * 2, 100, 0, Brush.Flat(colour));
        }
    }

    private static void Cloud(GroundBrush brush, float x, float y, float size)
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
        c.Path(cloud, Brush.Down(-78, 20, Of("#8F7ADB") with { W = 0.75f }, Of("#5A48B0") with { W = 0.55f }, Of("#5A48B0") with { W = 0.15f }));
        c.Restore();
    }
}
