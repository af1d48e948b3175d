using Engine;
using SkiaSharp;
using static Content.Shades;
using static Engine.Colours;

namespace Content;

/// <summary>The backdrop of the title screen: five heroes on a hill, with floating islands behind them. There is one for each season.</summary>
/// <param name="Sky">Colours of the sky, from the top down.</param>
/// <param name="Haze">Colour of the haze over distant islands.</param>
/// <param name="Clouds">Colours of the clouds, in the light and in the shade.</param>
/// <param name="Grass">Colours of the hills at their top and at their foot, and of the tufts of grass on them.</param>
/// <param name="Trees">Names of the trees on the left and on the right.</param>
/// <param name="Snows">Whether it snows.</param>
internal sealed record TitleScene(
    Vector4[] Sky, Vector4 Haze, (Vector4 Light, Vector4 Shade) Clouds, (Vector4 Top, Vector4 Foot, Vector4 Tuft) Grass,
        (string Left, string Right) Trees,
    bool Snows = false)
{
    public static readonly TitleScene
        Spring = new([Of("#241F74"), Of("#4A3BB4"), Of("#9A5FD0"), Of("#FF9FA6"), Of("#FFE0A6")], Of("#FFC9B0"), (Of("#FFF1E4"), Of("#E89AB8")),
            (Of("#A8DC66"), Of("#3E8F5E"), Of("#D9F58A")), ("blossom", "oak")),
        Summer = new([Of("#164A9E"), Of("#2F86D8"), Of("#6FC4F0"), Of("#BFEBE8"), Of("#FFF1B8")], Of("#E2F3EA"), (Of("#FFFFFF"), Of("#A8D4EE")),
            (Of("#B4E46A"), Of("#2F8F62"), Of("#E2F98A")), ("oak", "palm")),
        Winter = new([Of("#141E5C"), Of("#2F4AA8"), Of("#6F8EE0"), Of("#C0C8F5"), Of("#FFE3D8")], Of("#DCE6FF"), (Of("#FFFFFF"), Of("#A9BCEC")),
            (Of("#F4FAFF"), Of("#7FA2D8"), Of("#FFFFFF")), ("snowpine", "snowpine"), Snows: true);

    public void Paint(SKCanvas c)
    {
        c.Cover(Brush.Down(0, 1700, Sky));
        Scenery.Sparks(c, Width, 900, 90, 4, White, stars: true);
        c.Cover(Brush.Glow(720, 1220, 980, Of("#FFF6CF").Faint(0.92f), Of("#FFD98A").Faint(0.43f), Of("#FFD98A").Faint(0)));
        Scenery.Rays(c, 720, 1220, 1500, 18, Of("#FFF3C4").Faint(0.24f));
        Content.Sky.Clouds(c, Clouds.Light, Clouds.Shade, (180, 900, 1.2f), (1290, 820, 1), (1180, 1240, 1.3f), (120, 1330, 1.1f));
        PaintFarAway(c);
        Content.Sky.Clouds(c, Clouds.Light.Mix(White, 0.4f), Clouds.Shade.Mix(White, 0.15f), (480, 1210, 1), (960, 1190, 1.2f), (1400, 1400, 1.5f),
            (20, 1520, 1.5f));
        Content.Sky.Hill(c, 1640, Grass.Top, Grass.Foot, 0.6f, 40);
        Country.Things(c, [(Trees.Left, 90, 1660, 150), (Trees.Right, 1360, 1680, 160), (Trees.Right, -10, 1760, 190), (Trees.Left, 1450, 1800, 190)]);
        Content.Sky.Hill(c, 1790, Grass.Top.Mix(White, 0.08f), Grass.Foot, 2.2f, 26);
        Country.Tufts(c, SKRect.Create(0, 1800, Width, 240), 46, Grass.Tuft.Faint(0.67f), 3);
        c.Oval(720, 1862, 600, 74, Brush.Flat(Ink.Faint(0.43f)).Blurred(24));
        Figures.Paint(c, "title", 722, 1766, 235);
        if (Snows) PaintSnow(c);
        c.Box(0, 1700, Width, 860, 0, Brush.Down(1830, 2300, Night0.Faint(0), Night0.Faint(0.75f), Night0.Faint(0.98f)));
    }

    /// <summary>Islands with the town hall and the tower, and the dragon between them, in the haze.</summary>
    private void PaintFarAway(SKCanvas c)
    {
        var grass = Grass.Top.Mix(Of("#5FA070"), 0.3f);
        Content.Sky.Island(c, 1210, 1010, 360, grass, Of("#A87A8E"), Haze, 0.42f);
        Content.Sky.Island(c, 220, 1090, 300, grass, Of("#A87A8E"), Haze, 0.5f);
        using var far = new SKPaint { Color = SKColors.White.WithAlpha(200) };
        c.SaveLayer(far);
        Figures.Paint(c, "hall", 1206, 1020, 74);
        Figures.Paint(c, "tower", 210, 1096, 58);
        Figures.Paint(c, "drake", 720, 1150, 118);
        c.Restore();
    }

    private static void PaintSnow(SKCanvas c)
    {
        var random = new Random(5);
        for (var i = 0; i < 140; i++)
            c.Disc(random.NextSingle() * Width, random.NextSingle() * 1900, 4 + random.NextSingle() * 9, Brush.Flat(White.Faint(0.85f)));
    }
}
