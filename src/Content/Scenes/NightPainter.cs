using Engine;
using SkiaSharp;
using static Engine.Colours;

namespace Content;

/// <summary>Paints the pictures of the mini-game of New Year's Eve: the sky over the town, and the board on which the fireworks stand.</summary>
internal static class NightPainter
{
    /// <summary>Number of cells along a side of the board.</summary>
    private const int Cells = 8;

    /// <summary>Side of the board's picture in cells, with its rim. In mini_connect.xml a cell is 0.8 units wide, and the board 6.688.</summary>
    public const float BoardSide = Cells + 0.36f;

    private const float SkyWidth = 720, SkyHeight = 1280, Horizon = 470;

    /// <summary>Paints stars, clouds and distant woods in front of the last light of the evening.</summary>
    public static byte[] Sky() => SceneBrush.Paint(SkyWidth, SkyHeight, pixelsPerUnit: 1, seed: 12, brush =>
    {
        var canvas = brush.Canvas;
        canvas.Cover(Brush.Vertical(0, 480, Hex("#0E0B3A"), Hex("#1E1862"), Hex("#3E2C96"), Hex("#8A54BE"), Hex("#F29AB0")));
        canvas.Cover(Brush.Radial(360, 460, radius: 430, Hex("#FFC9B8") with { W = 0.55f }, Hex("#FF9FC0") with { W = 0.2f }, Hex("#FF9FC0") with { W = 0 }));
        for (var i = 0; i < 150; i++) Star(brush, isBright: i % 9 == 0);
        for (var i = 0; i < 7; i++) Cloud(brush, x: i * 130 + brush.Random.Range(-70, 0), y: 250 + i * 67 % 130, size: brush.Random.Range(0.7f, 1.25f));
        Wood(brush, y: 402, Hex("#5F3FA6"), treeHeight: 15);
        Wood(brush, y: 436, Hex("#4A3A9C"), treeHeight: 22);

        // The ground below the horizon.
        canvas.Box(0, Horizon, SkyWidth, SkyHeight - Horizon, radius: 0,
            Brush.Vertical(Horizon, SkyHeight, Hex("#8E9BEA"), Hex("#3C448F"), Hex("#1C1F5C"), Hex("#11123F")));
    });

    /// <summary>Paints a star at a random position. Most are near the top; those near the horizon are weaker. Bright ones have a glow around them.</summary>
    private static void Star(SceneBrush brush, bool isBright)
    {
        float x = brush.Random.Range(0, SkyWidth), y = brush.Random.Range(0, 1) * brush.Random.Range(0, Horizon);
        float radius = brush.Random.Range(0.6f, 1.9f), brightness = 1 - y / 520;
        if (isBright)
        {
            var glow = Brush.Radial(x, y, radius * 6, Hex("#CFE0FF") with { W = 0.4f * brightness }, Hex("#CFE0FF") with { W = 0 });
            brush.Canvas.Disc(x, y, radius * 6, glow);
        }
        brush.Canvas.Disc(x, y, radius, Brush.Flat(Hex("#F2F4FF") with { W = brightness }));
    }

    private static void Cloud(SceneBrush brush, float x, float y, float size)
    {
        var canvas = brush.Canvas;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        using var outline = new SKPathBuilder();
        outline.AddRoundRect(SKRect.Create(-95, -17, 190, 34), 17, 17); // the flat lower side, then three puffs
        outline.AddCircle(-52, -22, 28);
        outline.AddCircle(-10, -38, 40);
        outline.AddCircle(38, -26, 30);
        using var cloud = outline.Detach();
        canvas.Path(cloud, Brush.Vertical(-78, 20, Hex("#8F7ADB") with { W = 0.75f }, Hex("#5A48B0") with { W = 0.55f }, Hex("#5A48B0") with { W = 0.15f }));
        canvas.Restore();
    }

    /// <summary>Paints a row of distant firs across the whole picture.</summary>
    private static void Wood(SceneBrush brush, float y, Vector4 colour, float treeHeight)
    {
        for (var x = -10f; x < 740; x += treeHeight * brush.Random.Range(0.3f, 0.75f))
        {
            float foot = y + 14 * MathF.Sin(x / 90 + y), height = treeHeight * brush.Random.Range(0.8f, 1.7f), halfWidth = height * 0.3f;
            float left = x - halfWidth, right = x + halfWidth;
            brush.Canvas.Path($"M{left} {foot + 4} L{x} {foot - height} L{right} {foot + 4} L{right} 500 L{left} 500 Z", Brush.Flat(colour));
            brush.Canvas.Box(x - treeHeight, foot, treeHeight * 2, height: 100, radius: 0, Brush.Flat(colour));
        }
    }

    /// <summary>Paints a golden rim around a dark blue field with 8 x 8 cells. Dark and less dark cells alternate like on a chessboard.</summary>
    public static byte[] Board() => SceneBrush.Paint(BoardSide, BoardSide, pixelsPerUnit: 150, seed: 5, brush =>
    {
        var canvas = brush.Canvas;
        const float edge = 0.04f, side = BoardSide - 2 * edge, margin = (BoardSide - Cells) / 2;
        canvas.Box(edge, edge + 0.05f, side, side, radius: 0.4f, Brush.Flat(Hex("#0B0830") with { W = 0.6f }).Blurred(0.05f)); // shadow
        Square(inset: 0, radius: 0.4f, Hex("#FFE59A"), Hex("#E8973A"), Hex("#A8522E"));
        Square(inset: 0.055f, radius: 0.35f, Hex("#4A3FA8"), Hex("#2A2574"));
        Square(inset: 0.085f, radius: 0.32f, Hex("#2C2A7C"), Hex("#1A1A54"));
        for (var row = 0; row < Cells; row++)
            for (var column = 0; column < Cells; column++) Cell(margin + column, margin + row, isDark: (row + column) % 2 == 0);

        void Square(float inset, float radius, params Vector4[] colours) =>
            canvas.Box(edge + inset, edge + inset, side - 2 * inset, side - 2 * inset, radius, Brush.Vertical(0, BoardSide, colours));

        void Cell(float x, float y, bool isDark)
        {
            canvas.Box(x + 0.035f, y + 0.055f, 0.93f, 0.93f, radius: 0.24f, Brush.Flat(Hex("#6A66D8") with { W = 0.35f })); // light on its lower edge
            canvas.Box(x + 0.035f, y + 0.035f, 0.93f, 0.93f, radius: 0.24f,
                isDark ? Brush.Vertical(y, y + 1, Hex("#161545"), Hex("#23226A")) : Brush.Vertical(y, y + 1, Hex("#1B1A50"), Hex("#292874")));
        }
    });

    /// <summary>Paints the snow in front of the houses, which fades into the night towards the camera.</summary>
    public static byte[] Snow() => SceneBrush.Paint(width: 8, height: 512, pixelsPerUnit: 1, seed: 1, brush => brush.Canvas.Cover(
        Brush.Vertical(0, 512, Hex("#A9B6F800"), Hex("#8492E4"), Hex("#4E58B4"), Hex("#2A2F80"), Hex("#191B58"), Hex("#11123F"), Hex("#11123F"))));
}
