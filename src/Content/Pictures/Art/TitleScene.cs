using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>
/// The backdrop of the title screen: five heroes on a hill, with floating islands behind them. There are three, and the season decides which one is shown.
/// </summary>
/// <param name="Sky">Colours of the sky, from the top down.</param>
/// <param name="Haze">Colour of the haze over distant islands.</param>
/// <param name="Clouds">Colours of the clouds, in the light and in the shade.</param>
/// <param name="Grass">Colours of the hills at their top and at their foot, and of the tufts of grass on them.</param>
/// <param name="Trees">Names of the trees on the left and on the right.</param>
/// <param name="Snows">Whether it snows.</param>
internal sealed record TitleScene(
    Vector4[] Sky, Vector4 Haze, (Vector4 Light, Vector4 Shade) Clouds, (Vector4 Top, Vector4 Foot, Vector4 Tuft) Grass, (string Left, string Right) Trees,
    bool Snows = false)
{
    /// <summary>Position of the sun, behind the heroes.</summary>
    private const float SunX = 720, SunY = 1220;

    public static readonly TitleScene
        Spring = new([Hex("#241F74"), Hex("#4A3BB4"), Hex("#9A5FD0"), Hex("#FF9FA6"), Hex("#FFE0A6")], Hex("#FFC9B0"), (Hex("#FFF1E4"), Hex("#E89AB8")),
            (Hex("#A8DC66"), Hex("#3E8F5E"), Hex("#D9F58A")), ("blossom", "oak")),
        Summer = new([Hex("#164A9E"), Hex("#2F86D8"), Hex("#6FC4F0"), Hex("#BFEBE8"), Hex("#FFF1B8")], Hex("#E2F3EA"), (Hex("#FFFFFF"), Hex("#A8D4EE")),
            (Hex("#B4E46A"), Hex("#2F8F62"), Hex("#E2F98A")), ("oak", "palm")),
        Winter = new([Hex("#141E5C"), Hex("#2F4AA8"), Hex("#6F8EE0"), Hex("#C0C8F5"), Hex("#FFE3D8")], Hex("#DCE6FF"), (Hex("#FFFFFF"), Hex("#A9BCEC")),
            (Hex("#F4FAFF"), Hex("#7FA2D8"), Hex("#FFFFFF")), ("snowpine", "snowpine"), Snows: true);

    public void Paint(SKCanvas c)
    {
        c.Cover(Brush.Vertical(0, 1700, Sky));
        Scenery.Sparks(c, Width, 900, count: 90, seed: 4, White, stars: true);
        c.Cover(Brush.Radial(SunX, SunY, 980, Hex("#FFF6CF").WithAlpha(0.92f), Hex("#FFD98A").WithAlpha(0.43f), Hex("#FFD98A").WithAlpha(0)));
        Scenery.Rays(c, SunX, SunY, radius: 1500, count: 18, Hex("#FFF3C4").WithAlpha(0.24f));
        Content.Sky.Clouds(c, Clouds.Light, Clouds.Shade, (180, 900, 1.2f), (1290, 820, 1), (1180, 1240, 1.3f), (120, 1330, 1.1f));
        PaintFarAway(c);
        Content.Sky.Clouds(c, Clouds.Light.Mix(White, 0.4f), Clouds.Shade.Mix(White, 0.15f), (480, 1210, 1), (960, 1190, 1.2f), (1400, 1400, 1.5f),
            (20, 1520, 1.5f));
        Content.Sky.Hill(c, 1640, Grass.Top, Grass.Foot, phase: 0.6f, wave: 40);
        Landscape.Things(c, [(Trees.Left, 90, 1660, 150), (Trees.Right, 1360, 1680, 160), (Trees.Right, -10, 1760, 190), (Trees.Left, 1450, 1800, 190)]);
        Content.Sky.Hill(c, 1790, Grass.Top.Mix(White, 0.08f), Grass.Foot, phase: 2.2f, wave: 26);
        Landscape.Tufts(c, SKRect.Create(0, 1800, Width, 240), count: 46, Grass.Tuft.WithAlpha(0.67f), seed: 3);
        c.Oval(720, 1862, 600, 74, Brush.Flat(Ink.WithAlpha(0.43f)).Blurred(24));
        Figures.Paint(c, "title", x: 722, y: 1766, scale: 235);
        if (Snows) PaintSnow(c);
        Scenery.DarkenFoot(c, from: 1830, to: 2300, Night0.WithAlpha(0.75f), Night0.WithAlpha(0.98f));
    }

    /// <summary>Islands with the town hall and the tower, and the dragon between them, in the haze.</summary>
    private void PaintFarAway(SKCanvas c)
    {
        var grass = Grass.Top.Mix(Hex("#5FA070"), 0.3f);
        Content.Sky.Island(c, 1210, 1010, width: 360, grass, Hex("#A87A8E"), Haze, hazeShare: 0.42f);
        Content.Sky.Island(c, 220, 1090, width: 300, grass, Hex("#A87A8E"), Haze, hazeShare: 0.5f);
        using var layer = new SKPaint { Color = SKColors.White.WithAlpha(200) };
        c.SaveLayer(layer);
        Figures.Paint(c, "hall", x: 1206, y: 1020, scale: 74);
        Figures.Paint(c, "tower", x: 210, y: 1096, scale: 58);
        Figures.Paint(c, "drake", x: 720, y: 1150, scale: 118);
        c.Restore();
    }

    private static void PaintSnow(SKCanvas c)
    {
        var random = new Random(5);
        for (var i = 0; i < 140; i++)
            c.Disc(random.NextSingle() * Width, random.NextSingle() * 1900, 4 + random.NextSingle() * 9, Brush.Flat(White.WithAlpha(0.85f)));
    }
}
