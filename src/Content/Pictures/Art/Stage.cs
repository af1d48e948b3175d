using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>Backdrops for windows that show a figure or an object: light in one tone, and a floor to stand on.</summary>
internal static class Stage
{
    /// <summary>A stage in one tone.</summary>
    /// <param name="c">The canvas.</param>
    /// <param name="toneName">Name of the tone.</param>
    /// <param name="feet">The y at which the figure stands.</param>
    /// <param name="floor">Radius of the floor; 0 for no floor.</param>
    /// <param name="light">The y of the light's middle. Null puts the light behind the figure's chest.</param>
    public static void Show(SKCanvas c, string toneName, float feet, float floor = 520, float? light = null)
    {
        const float chestHeight = 540;
        var tone = ToneOf(toneName);
        Scenery.Light(c, Width, Height, tone, Middle, light ?? feet - chestHeight, reach: 1.05f);
        if (floor > 0) Scenery.Floor(c, Middle, feet, floor, tone);
        Scenery.DarkenFoot(c, feet + 120, feet + 620, tone.Dark.WithAlpha(0.9f));
    }

    /// <summary>A quiet evening, for pages with a list. The figures stand on a hill near the lower edge.</summary>
    public static void Evening(SKCanvas c, params ReadOnlySpan<(string Name, float X, float Scale)> figures)
    {
        const float ground = 2180;
        Vector4 light = Hex("#8C9BFF"), grass = Hex("#4A55B4");
        Scenery.Page(c);
        c.Box(0, 0, Width, Height, 0, Brush.Radial(Middle, ground - 260, 1000, light.WithAlpha(0.6f), light.WithAlpha(0.2f), light.WithAlpha(0)));
        c.Oval(Middle, ground + 560, 1250, 640, Brush.Vertical(ground - 80, ground + 260, grass.Mix(light, 0.35f), DarkerBlue)); // the hill
        Scenery.Sparks(c, Width, ground, count: 30, seed: 8, White);
        foreach (var (name, x, scale) in figures)
        {
            Figures.Shadow(c, x, ground, scale * 1.3f);
            Figures.Paint(c, name, x, ground, scale);
        }
    }

    /// <summary>A hill before a bright evening sky, for the ranking of the best players.</summary>
    public static void Summit(SKCanvas c)
    {
        const float top = 920, radiusY = 640;
        var tone = ToneOf("night");
        Scenery.Light(c, Width, Height, tone, Middle, y: top / 2);
        c.Oval(Middle, top + radiusY, 1300, radiusY, Brush.Vertical(top, top + 380, tone.Light, tone.Main));
    }

    /// <summary>A figure on the right that looks over the upper edge of a list.</summary>
    /// <param name="c">The canvas.</param>
    /// <param name="tone">Name of the tone.</param>
    /// <param name="figure">Name of the figure.</param>
    /// <param name="edge">The y of the list's upper edge.</param>
    public static void Bust(SKCanvas c, string tone, string figure, float edge)
    {
        Scenery.Light(c, Width, Height, ToneOf(tone), x: 1080, edge - 280, reach: 0.9f);
        Figures.Paint(c, figure, x: 1130, edge + 170, scale: 300);
    }

    /// <summary>A building on bare ground, with woods behind it.</summary>
    public static void Plot(SKCanvas c, string building)
    {
        var soil = GroundColours.Meadow;
        Landscape.Ground(c, Width, Height, soil, seed: 4, tufts: 160);
        Scenery.DarkenTop(c, to: 560, Hex("#2A6A5A").WithAlpha(0.75f));
        Landscape.Things(c,
        [
            new("oak", X: 90, Y: 470, Scale: 230), new("pine", 330, 400, 220), new("blossom", 610, 360, 210), new("pine", 900, 380, 220),
            new("oak", 1140, 430, 230), new("autumn", 1390, 500, 240), new("pine", 1270, 640, 220), new("toadstool", 60, 800, 200),
        ]);
        BareGround(c, x: 700, y: 1080, soil);
        Figures.Paint(c, building, x: 700, y: 1120, scale: 300);
        Landscape.Things(c, [new("flowers", X: 110, Y: 1250, Scale: 220), new("flowers", 1340, 1200, 220)]);
        Scenery.DarkenTop(c, to: 330, Hex("#16296E").WithAlpha(0.78f));
        Scenery.DarkenFoot(c, from: 1300, to: 1800, DarkestBlue.WithAlpha(0.9f));
    }

    /// <summary>An ellipse without grass, and the shadow of the building on it.</summary>
    private static void BareGround(SKCanvas c, float x, float y, GroundColours soil)
    {
        const float radiusX = 640, radiusY = 300;
        c.Oval(x, y + 10, radiusX + 10, radiusY + 10, Brush.Flat(soil.Deep.WithAlpha(0.6f)));
        c.Oval(x, y, radiusX, radiusY, Brush.Flat(soil.RoadEdge));
        c.Oval(x, y + 8, radiusX - 18, radiusY - 12, Brush.Vertical(y - radiusY, y + radiusY, Hex("#FFF2CE"), soil.Road));
        c.Oval(x + 100, y + 10, 470, 190, Brush.Flat(Hex("#7A4A6A").WithAlpha(0.47f)).Blurred(30));
    }

    /// <summary>The sky round the tower of trials, in cold light. The clouds below are nearer.</summary>
    public static void Tower(SKCanvas c)
    {
        var tone = ToneOf("ice");
        Scenery.Light(c, Width, Height, tone, Middle, y: 760, reach: 1.2f);
        Sky.Clouds(c, tone.Light.Mix(White, 0.3f), tone.Main, (X: 200, Y: 620, Size: 1.3f), (1280, 520, 1.2f));
        Sky.Clouds(c, tone.Light.Mix(White, 0.5f), tone.Main, (X: 90, Y: 1500, Size: 1.7f), (1350, 1560, 1.9f), (640, 1690, 1.3f));
        Scenery.DarkenFoot(c, from: 1500, to: 2200, tone.Dark.WithAlpha(0.92f));
    }

    /// <summary>A blue and a red half for two opponents, with a bolt of lightning between them.</summary>
    public static void Versus(SKCanvas c)
    {
        Scenery.Light(c, Width, Height, ToneOf("blue"), x: 460, y: 1700, reach: 1.1f);
        c.Save();
        using var upperHalf = Easel.Read("M0 0 L1440 0 L1440 1080 L900 1240 L980 1330 L0 1560 Z");
        c.ClipPath(upperHalf, antialias: true);
        Scenery.Light(c, Width, Height, ToneOf("red"), x: 980, y: 720, reach: 1.1f);
        c.Restore();
        using var bolt = Easel.Read("M1480 1068 L900 1240 L980 1330 L-40 1570"); // along the edge between both halves
        c.Path(bolt, Brush.Flat(Hex("#FFF27A").WithAlpha(0.6f)).Line(60).Blurred(24));
        c.Path(bolt, Brush.Flat(Ink).Line(34));
        c.Path(bolt, Brush.Flat(Hex("#FFF6C8")).Line(18));
    }
}
