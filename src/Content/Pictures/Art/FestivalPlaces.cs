using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>
/// Backdrops of places that players visit during festivals. Windows show a hero in front of them. Each place is the <see cref="Festival"/> backdrop of its
/// event with other colours and figures.
/// </summary>
internal static class FestivalPlaces
{
    /// <summary>A haunted graveyard. The full moon rises behind the hero whom the window shows.</summary>
    public static readonly Festival Graveyard = Festival.Halloween with
    {
        Sky = [Hex("#0C0B33"), Hex("#1F1F66"), Hex("#3F3A96"), Hex("#7A7AD0")],
        Clouds = (Light: Hex("#5A5AB0"), Shade: Hex("#24245E")),
        FarHill = (Top: Hex("#4A5A9A"), Foot: Hex("#20245A")),
        NearHill = (Top: Hex("#5A7A9E"), Foot: Hex("#1E2456")),
        Trees = ["pine", "pine", "autumn"],
        BehindHills = FullMoon,
        OnNearHill = Graves,
        Foreground =
        [
            new("autumn", X: 60, Y: 900, Scale: 230), new("autumn", 1390, 900, 240), new("lamp", 300, 960, 130), new("crystal", 1200, 1130, 130),
            new("toadstool", 110, 1180, 150),
        ],
    };

    /// <summary>A village on Christmas Eve.</summary>
    public static readonly Festival Village = Festival.Christmas with
    {
        Sky = [Hex("#0A1146"), Hex("#1C2F8A"), Hex("#4A5FCB"), Hex("#FFB8A0")],
        Clouds = (Light: Hex("#7A8FE0"), Shade: Hex("#3A4AA6")),
        FarHill = (Top: Hex("#A9C0F5"), Foot: Hex("#5A74C8")),
        NearHill = (Top: Hex("#C9DAFF"), Foot: Hex("#4A62B8")),
        BehindHills = NorthernLights,
        OnNearHill = LitWindows,
        Foreground =
        [
            new("lamp", X: 400, Y: 1010, Scale: 150), new("lamp", 1050, 1010, 150), new("icecrystal", 90, 1180, 170),
            new("icecrystal", 1350, 1170, 190), new("icerock", 1180, 1110, 120),
        ],
    };

    /// <summary>The gate of the spring festival, with a dragon beside it.</summary>
    public static readonly Festival Gate = Festival.SpringFestival with
    {
        Sky = [Hex("#3A0C3E"), Hex("#8E1C4A"), Hex("#E0503E"), Hex("#FFC46A")],
        Clouds = (Light: Hex("#F29A6A"), Shade: Hex("#A83A4E")),
        OnNearHill = LanternGate,
        Foreground =
        [
            new("blossom", X: 40, Y: 960, Scale: 190), new("blossom", 1420, 960, 190), new("drake", 1230, 1080, 86), new("hoard", 210, 1130, 84),
        ],
    };

    /// <summary>A rose garden for a couple's walk.</summary>
    public static readonly Festival Garden = Festival.Valentines with
    {
        Sky = [Hex("#4A1C7A"), Hex("#A83C9A"), Hex("#F27AA0"), Hex("#FFD0B0")],
        Clouds = (Light: Hex("#FFC0D8"), Shade: Hex("#B860A8")),
        FarHill = (Top: Hex("#8AB88E"), Foot: Hex("#5A6A8E")),
        NearHill = (Top: Hex("#8ED08A"), Foot: Hex("#3E5A7E")),
        OnNearHill = RoseArch,
        Foreground =
        [
            new("lamp", X: 210, Y: 930, Scale: 150), new("lamp", 1230, 930, 150), new("rosebush", 330, 1040, 130), new("rosebush", 1110, 1040, 130),
            new("rosebush", 90, 1130, 210), new("rosebush", 1350, 1130, 210),
        ],
    };

    /// <summary>A full moon with five spots, and bats around it.</summary>
    private static void FullMoon(SKCanvas c)
    {
        const float y = 730, radius = 320;
        Scenery.Glow(c, Middle, y, radius: 620, Hex("#FFE9B0").WithAlpha(0.75f), Hex("#B89AF0").WithAlpha(0.3f));
        c.Disc(Middle, y, radius, Brush.Vertical(y - radius, y + radius, Hex("#FFFBE0"), Hex("#FFDB96")));
        foreach (var (spotX, spotY, spotRadius) in new[] { (520, 620, 46), (900, 560, 34), (950, 700, 58), (590, 500, 24), (470, 740, 30) })
            c.Disc(spotX, spotY, spotRadius, Brush.Flat(Hex("#F2C27A").WithAlpha(0.45f)));
        Bat(c, x: 330, y: 560, size: 1.1f);
        Bat(c, x: 1090, y: 500, size: 1.3f);
        Bat(c, x: 1230, y: 660, size: 0.8f);
        Bat(c, x: 400, y: 740, size: 0.7f);
        Bat(c, x: 1020, y: 820, size: 0.7f);
    }

    private static void Bat(SKCanvas c, float x, float y, float size) => PaintAt(c, x, y, size, () => c.Path("""
        M0 -12 L8 -24 L14 -8 C34 -34 62 -36 90 -18 C70 -14 62 -2 60 14 C46 2 36 6 28 18 C18 8 8 12 0 26
        C-8 12 -18 8 -28 18 C-36 6 -46 2 -60 14 C-62 -2 -70 -14 -90 -18 C-62 -36 -34 -34 -14 -8 L-8 -24 Z
        """, Brush.Flat(Hex("#1B1446"))));

    /// <summary>Five crooked graves, larger the nearer they are, and two pumpkins.</summary>
    private static void Graves(SKCanvas c)
    {
        Grave(c, x: 230, foot: 930, size: 0.8f, angle: -5);
        Grave(c, x: 1120, foot: 930, size: 0.8f, angle: 6);
        Grave(c, x: 390, foot: 1040, size: 1, angle: 4);
        Grave(c, x: 1270, foot: 1040, size: 1.15f, angle: -4);
        Grave(c, x: 200, foot: 1130, size: 1.3f, angle: -7);
        Pumpkin(c, x: 330, foot: 1150, size: 0.9f);
        Pumpkin(c, x: 1130, foot: 1090, size: 0.7f);
    }

    private static void Grave(SKCanvas c, float x, float foot, float size, float angle) => PaintAt(c, x, foot, size, () =>
    {
        c.Oval(16, 4, 100, 24, Brush.Flat(Ink.WithAlpha(0.4f)).Blurred(6)); // its shadow
        c.RotateDegrees(angle);
        c.Path("M-62 6 L-62 -110 C-62 -190 62 -190 62 -110 L62 6 Z", Brush.Flat(Hex("#4A4A8E"))); // its side, which shows how thick it is
        c.Path("M-70 4 L-70 -108 C-70 -186 46 -186 46 -108 L46 4 Z", Brush.Vertical(-170, 0, Hex("#C2C8F2"), Hex("#7A82C0")));
        c.Path("M-12 -132 L-12 -62 M-38 -106 L14 -106", Brush.Flat(Hex("#5A5FA6")).Line(13)); // a cross
    });

    /// <summary>A pumpkin with a carved face and a candle in it.</summary>
    public static void Pumpkin(SKCanvas c, float x, float foot, float size) => PaintAt(c, x, foot, size, () =>
    {
        const float top = -118, bottom = 2;
        c.Disc(0, -60, 190, Brush.Radial(0, -60, 190, Hex("#FFB03A").WithAlpha(0.6f), Hex("#FF8A2E").WithAlpha(0))); // the light of the candle
        c.Oval(12, bottom, 100, 20, Brush.Flat(Ink.WithAlpha(0.45f)).Blurred(6)); // its shadow
        c.Path("M-6 -112 C-10 -140 4 -152 22 -156 L30 -140 C16 -136 12 -128 14 -110 Z", Brush.Flat(Hex("#4E9A4A"))); // its stalk
        foreach (var (ribX, radiusX) in new[] { (-56, 46), (56, 46), (-28, 48), (28, 48), (0, 44) }) // from the sides to the middle
            c.Oval(ribX, -58, radiusX, 60, Brush.Vertical(top, bottom, Hex("#FFC05A"), Hex("#FF8A2E"), Hex("#C8501E")));
        c.Path("""
            M-52 -66 L-20 -66 L-34 -92 Z M52 -66 L20 -66 L34 -92 Z
            M-58 -44 L-34 -36 L-22 -46 L-8 -34 L8 -34 L22 -46 L34 -36 L58 -44 C40 -4 -40 -4 -58 -44 Z
            """, Brush.Vertical(-92, -8, Hex("#FFF6B0"), Hex("#FFD23A"))); // eyes and mouth
    });

    private static void NorthernLights(SKCanvas c)
    {
        Ribbon("M-80 560 C240 300 420 620 760 420 C1040 260 1200 480 1520 300", Hex("#5AF2C0"));
        Ribbon("M-80 420 C300 560 520 260 820 330 C1120 400 1280 240 1520 420", Hex("#8A7AFF"));

        void Ribbon(string path, Vector4 colour)
        {
            c.Path(path, Brush.Flat(colour.WithAlpha(0.35f)).Line(130).Blurred(46));
            c.Path(path, Brush.Flat(colour.WithAlpha(0.5f)).Line(34).Blurred(18));
        }
    }

    /// <summary>Houses in the snow, with light that shines out of their windows.</summary>
    private static void LitWindows(SKCanvas c)
    {
        PlacedFigure[] nearHouses = [new("inn", X: 200, Y: 960, Scale: 104), new("workshop", 1240, 960, 104)];
        PlacedFigure[] farHouses = [new("smithy", X: 420, Y: 870, Scale: 62), new("mill", 1010, 870, 62)];
        foreach (var house in nearHouses) LightOf(house, height: 60, radius: 420);
        foreach (var house in farHouses) LightOf(house, height: 30, radius: 240);
        Landscape.Things(c, [.. farHouses, .. nearHouses]);

        void LightOf(PlacedFigure house, float height, float radius) =>
            Scenery.Glow(c, house.X, house.Y - height, radius, Hex("#FFD27A").WithAlpha(0.75f), Hex("#FFA04A").WithAlpha(0.3f));
    }

    /// <summary>A gate of red pillars with two green roofs, from which lanterns hang.</summary>
    private static void LanternGate(SKCanvas c)
    {
        Vector4 gold = Hex("#FFD25A"), red = Hex("#E8404A"), dark = Hex("#8E1430"), tile = Hex("#2F9A8E");
        Pillar(x: 270);
        Pillar(x: 1170);
        c.Box(150, 684, 1140, 50, 12, Brush.Vertical(684, 734, red, dark)); // the beam between the pillars
        c.Box(150, 684, 1140, 10, 5, Brush.Flat(gold));
        Roof(foot: 650, halfWidth: 640);
        Roof(foot: 550, halfWidth: 470);
        foreach (var x in new[] { 200, 370, 1070, 1240 }) HangingLantern(x);

        void Pillar(float x)
        {
            const float top = 620, foot = 1020;
            c.Oval(x + 20, foot + 2, 120, 28, Brush.Flat(Ink.WithAlpha(0.4f)).Blurred(8)); // its shadow
            c.Box(x - 40, top, 80, foot - top, 12, Brush.Linear(new(x - 40, 0), new(x + 40, 0), red.Mix(White, 0.25f), red, dark));
            c.Box(x - 46, 760, 92, 22, 6, Brush.Flat(gold)); // a golden ring
            c.Box(x - 60, foot - 64, 120, 66, 14, Brush.Vertical(foot - 64, foot + 2, Hex("#FFE9C8"), Hex("#C28A7A"))); // a foot of stone
        }

        void Roof(float foot, float halfWidth)
        {
            var beamHalfWidth = halfWidth - 130; // the eaves reach beyond the beam below them
            c.Save();
            c.Translate(Middle, foot);
            c.Box(-beamHalfWidth, -10, 2 * beamHalfWidth, 60, 0, Brush.Flat(dark));
            var outline = $"""
                M{-halfWidth} -60 q80 10 150 -56 L{halfWidth - 150} -116 q70 66 150 56 q-50 60 -130 60 L{-beamHalfWidth} 0 q-80 0 -130 -60 Z
                """;
            c.Path(outline, Brush.Flat(gold).Line(16));
            c.Path(outline, Brush.Vertical(-116, 0, tile.Mix(White, 0.4f), tile, tile.Mix(Ink, 0.45f)));
            c.Restore();
        }

        void HangingLantern(float x)
        {
            c.Box(x - 3, 730, 6, 80, 0, Brush.Flat(gold)); // its cord
            PaintAt(c, x, 850, size: 1.2f, () => Festival.Lantern(c));
        }
    }

    /// <summary>An arch of leaves, with a rose at every fifth step.</summary>
    private static void RoseArch(SKCanvas c)
    {
        const int step = 9; // along the arch, from one leaf to the next
        using var arch = Easel.Read("M330 1010 L330 760 C330 350 1110 350 1110 760 L1110 1010");
        c.Path(arch, Brush.Flat(Hex("#1F5A5E")).Line(84));
        c.Path(arch, Brush.Flat(Hex("#3E9A6E")).Line(62));
        using var measure = new SKPathMeasure(arch);
        var random = new Random(4);
        for (var i = 0; i * step < measure.Length && measure.GetPosition(i * step, out var point); i++)
        {
            float x = point.X + random.Next(-44, 44), y = point.Y + random.Next(-40, 40), roseRadius = 15 + random.Next(13);
            if (i % 5 == 0) Rose(c, x, y, roseRadius);
            else c.Oval(x, y, 17, 11, Brush.Vertical(y - 11, y + 11, Hex("#8ADB7A"), Hex("#2F8A62")));
        }
    }

    private static void Rose(SKCanvas c, float x, float y, float radius)
    {
        c.Disc(x, y + 4, radius + 3, Brush.Flat(Hex("#8E1C4E"))); // its shaded edge
        c.Disc(x, y, radius, Brush.Vertical(y - radius, y + radius, Hex("#FF9AB4"), Hex("#E8386A")));
        c.Disc(x, y - 2, radius * 0.55f, Brush.Flat(Hex("#C8245A"))); // the hollow between outer and inner petals
        c.Disc(x - 1, y - 4, radius * 0.36f, Brush.Flat(Hex("#FF86A4")));
    }

    /// <summary>Moves the canvas to a point and enlarges it while something is painted around (0, 0).</summary>
    private static void PaintAt(SKCanvas c, float x, float y, float size, Action paint)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(size);
        paint();
        c.Restore();
    }
}
