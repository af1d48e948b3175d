using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>
/// Backdrops of places that players visit during festivals. Windows show a hero in front of them. Each place is the <see cref="Festival"/> backdrop of its
/// event with other colours and figures. A figure has a name, x and y of its feet, and its scale in canvas units per metre.
/// </summary>
internal static class FestivalPlaces
{
    /// <summary>A haunted graveyard. The full moon rises behind the hero whom the window shows.</summary>
    public static readonly Festival Graveyard = Festival.Halloween with
    {
        Sky = [Hex("#0C0B33"), Hex("#1F1F66"), Hex("#3F3A96"), Hex("#7A7AD0")],
        Clouds = (Hex("#5A5AB0"), Hex("#24245E")),
        FarHill = (Hex("#4A5A9A"), Hex("#20245A")),
        NearHill = (Hex("#5A7A9E"), Hex("#1E2456")),
        Trees = ["pine", "pine", "autumn"],
        BehindHills = FullMoon,
        OnNearHill = Graves,
        Foreground =
        [
            ("autumn", 60, 900, 230), ("autumn", 1390, 900, 240), ("lamp", 300, 960, 130), ("crystal", 1200, 1130, 130), ("toadstool", 110, 1180, 150),
        ],
    };

    /// <summary>A village on Christmas Eve.</summary>
    public static readonly Festival Village = Festival.Christmas with
    {
        Sky = [Hex("#0A1146"), Hex("#1C2F8A"), Hex("#4A5FCB"), Hex("#FFB8A0")],
        Clouds = (Hex("#7A8FE0"), Hex("#3A4AA6")),
        FarHill = (Hex("#A9C0F5"), Hex("#5A74C8")),
        NearHill = (Hex("#C9DAFF"), Hex("#4A62B8")),
        BehindHills = NorthernLights,
        OnNearHill = LitWindows,
        Foreground =
        [
            ("lamp", 400, 1010, 150), ("lamp", 1050, 1010, 150), ("icecrystal", 90, 1180, 170), ("icecrystal", 1350, 1170, 190),
            ("icerock", 1180, 1110, 120),
        ],
    };

    /// <summary>The gate of the spring festival, with a dragon beside it.</summary>
    public static readonly Festival Gate = Festival.SpringFestival with
    {
        Sky = [Hex("#3A0C3E"), Hex("#8E1C4A"), Hex("#E0503E"), Hex("#FFC46A")],
        Clouds = (Hex("#F29A6A"), Hex("#A83A4E")),
        OnNearHill = LanternGate,
        Foreground = [("blossom", 40, 960, 190), ("blossom", 1420, 960, 190), ("drake", 1230, 1080, 86), ("hoard", 210, 1130, 84)],
    };

    /// <summary>A rose garden for a couple's walk.</summary>
    public static readonly Festival Garden = Festival.Valentines with
    {
        Sky = [Hex("#4A1C7A"), Hex("#A83C9A"), Hex("#F27AA0"), Hex("#FFD0B0")],
        Clouds = (Hex("#FFC0D8"), Hex("#B860A8")),
        FarHill = (Hex("#8AB88E"), Hex("#5A6A8E")),
        NearHill = (Hex("#8ED08A"), Hex("#3E5A7E")),
        OnNearHill = RoseArch,
        Foreground =
        [
            ("lamp", 210, 930, 150), ("lamp", 1230, 930, 150), ("rosebush", 330, 1040, 130), ("rosebush", 1110, 1040, 130), ("rosebush", 90, 1130, 210),
            ("rosebush", 1350, 1130, 210),
        ],
    };

    private static void FullMoon(SKCanvas c)
    {
        c.Disc(720, 730, 620, Brush.Radial(720, 730, 620, Hex("#FFE9B0").WithAlpha(0.75f), Hex("#B89AF0").WithAlpha(0.3f), Hex("#B89AF0").WithAlpha(0)));
        c.Disc(720, 730, 320, Brush.Vertical(410, 1050, Hex("#FFFBE0"), Hex("#FFDB96")));
        foreach (var (x, y, r) in new[] { (520, 620, 46), (900, 560, 34), (950, 700, 58), (590, 500, 24), (470, 740, 30) })
            c.Disc(x, y, r, Brush.Flat(Hex("#F2C27A").WithAlpha(0.45f)));
        foreach (var (x, y, size) in new[] { (330, 560, 1.1f), (1090, 500, 1.3f), (1230, 660, 0.8f), (400, 740, 0.7f), (1020, 820, 0.7f) }) // bats
        {
            c.Save();
            c.Translate(x, y);
            c.Scale(size);
            c.Path("""
                M0 -12 L8 -24 L14 -8 C34 -34 62 -36 90 -18 C70 -14 62 -2 60 14 C46 2 36 6 28 18 C18 8 8 12 0 26
                C-8 12 -18 8 -28 18 C-36 6 -46 2 -60 14 C-62 -2 -70 -14 -90 -18 C-62 -36 -34 -34 -14 -8 L-8 -24 Z
                """, Brush.Flat(Hex("#1B1446")));
            c.Restore();
        }
    }

    private static void Graves(SKCanvas c)
    {
        foreach (var (x, y, size, angle) in new[]
            { (230, 930, 0.8f, -5), (1120, 930, 0.8f, 6), (390, 1040, 1, 4), (1270, 1040, 1.15f, -4), (200, 1130, 1.3f, -7) })
        {
            c.Save();
            c.Translate(x, y);
            c.Scale(size);
            c.Oval(16, 4, 100, 24, Brush.Flat(Ink.WithAlpha(0.4f)).Blurred(6));
            c.RotateDegrees(angle);
            c.Path("M-62 6 L-62 -110 C-62 -190 62 -190 62 -110 L62 6 Z", Brush.Flat(Hex("#4A4A8E")));
            c.Path("M-70 4 L-70 -108 C-70 -186 46 -186 46 -108 L46 4 Z", Brush.Vertical(-170, 0, Hex("#C2C8F2"), Hex("#7A82C0")));
            c.Path("M-12 -132 L-12 -62 M-38 -106 L14 -106", Brush.Flat(Hex("#5A5FA6")).Line(13));
            c.Restore();
        }
        Pumpkin(c, 330, 1150, 0.9f);
        Pumpkin(c, 1130, 1090, 0.7f);
    }

    /// <summary>A pumpkin with a carved face and a candle in it.</summary>
    public static void Pumpkin(SKCanvas c, float x, float foot, float size)
    {
        c.Save();
        c.Translate(x, foot);
        c.Scale(size);
        c.Disc(0, -60, 190, Brush.Radial(0, -60, 190, Hex("#FFB03A").WithAlpha(0.6f), Hex("#FF8A2E").WithAlpha(0)));
        c.Oval(12, 2, 100, 20, Brush.Flat(Ink.WithAlpha(0.45f)).Blurred(6));
        c.Path("M-6 -112 C-10 -140 4 -152 22 -156 L30 -140 C16 -136 12 -128 14 -110 Z", Brush.Flat(Hex("#4E9A4A")));
        foreach (var (ribX, radiusX) in new[] { (-56, 46), (56, 46), (-28, 48), (28, 48), (0, 44) })
            c.Oval(ribX, -58, radiusX, 60, Brush.Vertical(-118, 2, Hex("#FFC05A"), Hex("#FF8A2E"), Hex("#C8501E")));
        c.Path("""
            M-52 -66 L-20 -66 L-34 -92 Z M52 -66 L20 -66 L34 -92 Z
            M-58 -44 L-34 -36 L-22 -46 L-8 -34 L8 -34 L22 -46 L34 -36 L58 -44 C40 -4 -40 -4 -58 -44 Z
            """, Brush.Vertical(-92, -8, Hex("#FFF6B0"), Hex("#FFD23A")));
        c.Restore();
    }

    private static void NorthernLights(SKCanvas c)
    {
        foreach (var (path, tone) in new[]
        {
            ("M-80 560 C240 300 420 620 760 420 C1040 260 1200 480 1520 300", "#5AF2C0"),
            ("M-80 420 C300 560 520 260 820 330 C1120 400 1280 240 1520 420", "#8A7AFF"),
        })
        {
            c.Path(path, Brush.Flat(Hex(tone).WithAlpha(0.35f)).Line(130).Blurred(46));
            c.Path(path, Brush.Flat(Hex(tone).WithAlpha(0.5f)).Line(34).Blurred(18));
        }
    }

    /// <summary>Houses in the snow, with light that shines out of their windows.</summary>
    private static void LitWindows(SKCanvas c)
    {
        foreach (var (x, y, r) in new[] { (200, 900, 420), (1240, 900, 420), (420, 840, 240), (1010, 840, 240) })
            c.Disc(x, y, r, Brush.Radial(x, y, r, Hex("#FFD27A").WithAlpha(0.75f), Hex("#FFA04A").WithAlpha(0.3f), Hex("#FFA04A").WithAlpha(0)));
        Landscape.Things(c, [("smithy", 420, 870, 62), ("mill", 1010, 870, 62), ("inn", 200, 960, 104), ("workshop", 1240, 960, 104)]);
    }

    private static void LanternGate(SKCanvas c)
    {
        Vector4 gold = Hex("#FFD25A"), red = Hex("#E8404A"), dark = Hex("#8E1430"), tile = Hex("#2F9A8E");
        foreach (var x in new[] { 270, 1170 })
        {
            c.Oval(x + 20, 1022, 120, 28, Brush.Flat(Ink.WithAlpha(0.4f)).Blurred(8));
            c.Box(x - 40, 620, 80, 400, 12, Brush.Linear(new(x - 40, 0), new(x + 40, 0), red.Mix(White, 0.25f), red, dark));
            c.Box(x - 46, 760, 92, 22, 6, Brush.Flat(gold));
            c.Box(x - 60, 956, 120, 66, 14, Brush.Vertical(956, 1022, Hex("#FFE9C8"), Hex("#C28A7A")));
        }
        c.Box(150, 684, 1140, 50, 12, Brush.Vertical(684, 734, red, dark));
        c.Box(150, 684, 1140, 10, 5, Brush.Flat(gold));
        foreach (var (y, halfWidth) in new[] { (650, 640), (550, 470) }) // two roofs, the upper one smaller
        {
            var beamHalfWidth = halfWidth - 130; // the eaves reach beyond the beam below them
            c.Save();
            c.Translate(Width / 2, y);
            c.Box(-beamHalfWidth, -10, 2 * beamHalfWidth, 60, 0, Brush.Flat(dark));
            var roof = $"""
                M{-halfWidth} -60 q80 10 150 -56 L{halfWidth - 150} -116 q70 66 150 56 q-50 60 -130 60 L{-beamHalfWidth} 0 q-80 0 -130 -60 Z
                """;
            c.Path(roof, Brush.Flat(gold).Line(16));
            c.Path(roof, Brush.Vertical(-116, 0, tile.Mix(White, 0.4f), tile, tile.Mix(Ink, 0.45f)));
            c.Restore();
        }
        foreach (var x in new[] { 200, 370, 1070, 1240 })
        {
            c.Box(x - 3, 730, 6, 80, 0, Brush.Flat(gold));
            c.Save();
            c.Translate(x, 850);
            c.Scale(1.2f);
            Festival.Lantern(c);
            c.Restore();
        }
    }

    private static void RoseArch(SKCanvas c)
    {
        using var arch = Easel.Read("M330 1010 L330 760 C330 350 1110 350 1110 760 L1110 1010");
        c.Path(arch, Brush.Flat(Hex("#1F5A5E")).Line(84));
        c.Path(arch, Brush.Flat(Hex("#3E9A6E")).Line(62));
        using var measure = new SKPathMeasure(arch);
        var random = new Random(4);
        for (float distance = 0; distance < measure.Length && measure.GetPosition(distance, out var p); distance += 9) // leaves, and a rose at every fifth step
        {
            float x = p.X + random.Next(-44, 44), y = p.Y + random.Next(-40, 40), r = 15 + random.Next(13);
            if (distance % 45 > 0)
            {
                c.Oval(x, y, 17, 11, Brush.Vertical(y - 11, y + 11, Hex("#8ADB7A"), Hex("#2F8A62")));
                continue;
            }
            c.Disc(x, y + 4, r + 3, Brush.Flat(Hex("#8E1C4E")));
            c.Disc(x, y, r, Brush.Vertical(y - r, y + r, Hex("#FF9AB4"), Hex("#E8386A")));
            c.Disc(x, y - 2, r * 0.55f, Brush.Flat(Hex("#C8245A")));
            c.Disc(x - 1, y - 4, r * 0.36f, Brush.Flat(Hex("#FF86A4")));
        }
    }
}
