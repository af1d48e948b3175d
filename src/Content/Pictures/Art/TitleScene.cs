using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>
/// The backdrop of the title screen: five heroes on a hill, with floating islands behind them. There are three, and the season decides which one is shown.
/// </summary>
internal sealed record TitleScene
{
    /// <summary>Position of the sun, behind the heroes.</summary>
    private const float SunX = Middle, SunY = 1220;

    /// <summary>Average heights of the edges of both hills. The heroes stand on the near one.</summary>
    private const float FarHill = 1640, NearHill = 1790;

    public static readonly TitleScene
        Spring = new()
        {
            Sky = [Hex("#241F74"), Hex("#4A3BB4"), Hex("#9A5FD0"), Hex("#FF9FA6"), Hex("#FFE0A6")],
            Haze = Hex("#FFC9B0"),
            Clouds = (Light: Hex("#FFF1E4"), Shade: Hex("#E89AB8")),
            Grass = (Top: Hex("#A8DC66"), Foot: Hex("#3E8F5E"), Tuft: Hex("#D9F58A")),
            Trees = (Left: "blossom", Right: "oak"),
        },
        Summer = new()
        {
            Sky = [Hex("#164A9E"), Hex("#2F86D8"), Hex("#6FC4F0"), Hex("#BFEBE8"), Hex("#FFF1B8")],
            Haze = Hex("#E2F3EA"),
            Clouds = (Light: Hex("#FFFFFF"), Shade: Hex("#A8D4EE")),
            Grass = (Top: Hex("#B4E46A"), Foot: Hex("#2F8F62"), Tuft: Hex("#E2F98A")),
            Trees = (Left: "oak", Right: "palm"),
        },
        Winter = new()
        {
            Sky = [Hex("#141E5C"), Hex("#2F4AA8"), Hex("#6F8EE0"), Hex("#C0C8F5"), Hex("#FFE3D8")],
            Haze = Hex("#DCE6FF"),
            Clouds = (Light: Hex("#FFFFFF"), Shade: Hex("#A9BCEC")),
            Grass = (Top: Hex("#F4FAFF"), Foot: Hex("#7FA2D8"), Tuft: Hex("#FFFFFF")),
            Trees = (Left: "snowpine", Right: "snowpine"),
            Snows = true,
        };

    /// <summary>Colours of the sky, from the top down.</summary>
    public required Vector4[] Sky { get; init; }

    /// <summary>Colour of the haze over distant islands.</summary>
    public required Vector4 Haze { get; init; }

    /// <summary>Colours of the clouds, in the light and in the shade.</summary>
    public required (Vector4 Light, Vector4 Shade) Clouds { get; init; }

    /// <summary>Colours of the hills at their top and at their foot, and of the tufts of grass on them.</summary>
    public required (Vector4 Top, Vector4 Foot, Vector4 Tuft) Grass { get; init; }

    /// <summary>Names of the trees on the left and on the right.</summary>
    public required (string Left, string Right) Trees { get; init; }

    public bool Snows { get; init; }

    public void Paint(SKCanvas c)
    {
        PaintSky(c);
        PaintIslands(c);
        PaintNearClouds(c);
        PaintHills(c);
        PaintHeroes(c);
        if (Snows) PaintSnow(c);
        Scenery.DarkenFoot(c, from: 1830, to: 2300, DarkestBlue.WithAlpha(0.75f), DarkestBlue.WithAlpha(0.98f));
    }

    private void PaintSky(SKCanvas c)
    {
        c.Cover(Brush.Vertical(0, 1700, Sky));
        Scenery.Sparks(c, Width, 900, count: 90, seed: 4, White, stars: true);
        Scenery.Glow(c, SunX, SunY, radius: 980, Hex("#FFF6CF").WithAlpha(0.92f), Hex("#FFD98A").WithAlpha(0.43f));
        Scenery.Rays(c, SunX, SunY, radius: 1500, count: 18, Hex("#FFF3C4").WithAlpha(0.24f));
        Content.Sky.Clouds(c, Clouds.Light, Clouds.Shade, (X: 180, Y: 900, Size: 1.2f), (1290, 820, 1), (1180, 1240, 1.3f), (120, 1330, 1.1f));
    }

    /// <summary>Islands with the town hall and the tower, and the dragon between them, in the haze.</summary>
    private void PaintIslands(SKCanvas c)
    {
        Vector4 grass = Grass.Top.Mix(Hex("#5FA070"), 0.3f), rock = Hex("#A87A8E");
        Content.Sky.Island(c, x: 1210, y: 1010, width: 360, grass, rock, Haze, hazeShare: 0.42f);
        Content.Sky.Island(c, x: 220, y: 1090, width: 300, grass, rock, Haze, hazeShare: 0.5f);
        using var layer = new SKPaint { Color = SKColors.White.WithAlpha(200) };
        c.SaveLayer(layer);
        Figures.Paint(c, "hall", x: 1206, y: 1020, scale: 74);
        Figures.Paint(c, "tower", x: 210, y: 1096, scale: 58);
        Figures.Paint(c, "drake", Middle, y: 1150, scale: 118);
        c.Restore();
    }

    /// <summary>Brighter clouds in front of the islands.</summary>
    private void PaintNearClouds(SKCanvas c) => Content.Sky.Clouds(c, Clouds.Light.Mix(White, 0.4f), Clouds.Shade.Mix(White, 0.15f),
        (X: 480, Y: 1210, Size: 1), (960, 1190, 1.2f), (1400, 1400, 1.5f), (20, 1520, 1.5f));

    private void PaintHills(SKCanvas c)
    {
        Content.Sky.Hill(c, FarHill, Grass.Top, Grass.Foot, phase: 0.6f, wave: 40);
        Landscape.Things(c,
        [
            new(Trees.Left, X: 90, FarHill + 20, Scale: 150), new(Trees.Right, 1360, FarHill + 40, 160),
            new(Trees.Right, -10, FarHill + 120, 190), new(Trees.Left, 1450, FarHill + 160, 190),
        ]);
        Content.Sky.Hill(c, NearHill, Grass.Top.Mix(White, 0.08f), Grass.Foot, phase: 2.2f, wave: 26);
        Landscape.Tufts(c, SKRect.Create(0, NearHill + 10, Width, 240), count: 46, Grass.Tuft.WithAlpha(0.67f), seed: 3);
    }

    private static void PaintHeroes(SKCanvas c)
    {
        c.Oval(Middle, NearHill + 72, 600, 74, Brush.Flat(Ink.WithAlpha(0.43f)).Blurred(24)); // their shadow
        Figures.Paint(c, "title", Middle + 2, NearHill - 24, scale: 235);
    }

    private static void PaintSnow(SKCanvas c)
    {
        var random = new Random(5);
        for (var i = 0; i < 140; i++)
            c.Disc(random.NextSingle() * Width, random.NextSingle() * 1900, 4 + random.NextSingle() * 9, Brush.Flat(White.WithAlpha(0.85f)));
    }
}
