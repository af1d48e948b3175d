using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>What falls or floats through the air of a festival's backdrop.</summary>
internal enum Weather
{
    Clear,
    Snow,
    Petals,
    Confetti,
    Lanterns,
    Hearts,
    Stars,
}

/// <summary>The backdrop of a festival: the sky, two hills, the trees and figures on them, and what is in the air.</summary>
internal sealed record Festival
{
    /// <summary>Average heights of the edges of both hills.</summary>
    private const float FarHillY = 700, NearHillY = 800;

    /// <summary>Height of the light in the middle of the sky.</summary>
    private const float LightY = 620;

    /// <summary>Canvas units from the middle within which <see cref="Stage"/> has no figures.</summary>
    private const float FreeHalfWidth = 450;

    private static readonly Vector4 Snow = Hex("#F4FAFF"), SnowShade = Hex("#9CBCE8"), Meadow = Hex("#B4E46A"), MeadowShade = Hex("#4C9F55");

    public static readonly Festival
        Halloween = new()
        {
            Sky = [Hex("#2A1660"), Hex("#5A2A9A"), Hex("#C0508E"), Hex("#FFA85A")],
            Clouds = (Light: Hex("#8A5AC0"), Shade: Hex("#4A2A80")),
            FarHill = (Top: Hex("#6A5AA8"), Foot: Hex("#33286A")),
            NearHill = (Top: Hex("#8A6ABE"), Foot: Hex("#2E2260")),
            Trees = ["autumn", "pine", "autumn"],
            Weather = Weather.Stars,
            Foreground =
            [
                new("toadstool", X: 120, Y: 930, Scale: 210), new("1021", 400, 930, 190), new("1041", 1010, 950, 190),
                new("bluecap", 1330, 930, 200), new("rock", 700, 960, 130),
            ],
        },
        Christmas = new()
        {
            Sky = [Hex("#16296E"), Hex("#2F5AB8"), Hex("#7FB4EA"), Hex("#FFE9D0")],
            Clouds = (Light: White, Shade: Hex("#A8C8F0")),
            FarHill = (Top: Snow, Foot: SnowShade),
            NearHill = (Top: White, Foot: Hex("#8FB2E2")),
            Trees = ["snowpine", "pine", "snowpine"],
            Weather = Weather.Snow,
            Foreground =
            [
                new("snowpine", X: 110, Y: 930, Scale: 230), new("1051", 420, 940, 190), new("1011", 1000, 950, 190),
                new("snowpine", 1350, 940, 250), new("chick", 700, 960, 170),
            ],
        },
        NewYear = new()
        {
            Sky = [Hex("#140E3C"), Hex("#2A2A80"), Hex("#5A4AB8"), Hex("#FF9FA6")],
            Clouds = (Light: Hex("#7A6AD0"), Shade: Hex("#3A3490")),
            FarHill = (Top: Hex("#7C8BF0"), Foot: Hex("#343B88")),
            NearHill = (Top: Hex("#9AA8FF"), Foot: Hex("#2E3480")),
            Trees = ["snowpine", "pine"],
            Weather = Weather.Confetti,
            Foreground =
            [
                new("tower", X: 170, Y: 900, Scale: 100), new("volt", 470, 950, 190), new("kite", 960, 950, 190), new("hall", 1270, 900, 80),
                new("fox", 720, 960, 170),
            ],
        },
        SpringDay = new()
        {
            Sky = [Hex("#2D7BDA"), Hex("#62BDF2"), Hex("#BDEBF5"), Hex("#FFF3CC")],
            Clouds = (Light: White, Shade: Hex("#B9D6F5")),
            FarHill = (Top: Hex("#A6D96B"), Foot: Hex("#5FAE5A")),
            NearHill = (Top: Meadow, Foot: MeadowShade),
            Trees = ["blossom", "oak", "blossom"],
            Weather = Weather.Petals,
            Foreground =
            [
                new("blossom", X: 90, Y: 920, Scale: 220), new("briar", 430, 940, 190), new("flurry", 720, 960, 190), new("gale", 1010, 940, 190),
                new("blossom", 1350, 930, 240),
            ],
        },
        SpringFestival = new()
        {
            Sky = [Hex("#7A1230"), Hex("#C62E3E"), Hex("#F2704A"), Hex("#FFD98A")],
            Clouds = (Light: Hex("#FFC98A"), Shade: Hex("#E07A5A")),
            FarHill = (Top: Hex("#E8A05A"), Foot: Hex("#A8483E")),
            NearHill = (Top: Hex("#F2B86A"), Foot: Hex("#93303E")),
            Trees = ["blossom", "pine", "blossom"],
            Weather = Weather.Lanterns,
            Foreground =
            [
                new("blossom", X: 100, Y: 930, Scale: 220), new("1091", 560, 950, 210), new("hoard", 1000, 960, 120), new("blossom", 1350, 930, 240),
            ],
        },
        Anniversary = new()
        {
            Sky = [Hex("#3A2AA8"), Hex("#7A4AD8"), Hex("#F27AB8"), Hex("#FFE0A6")],
            Clouds = (Light: Hex("#FFF1E4"), Shade: Hex("#E8A0D0")),
            FarHill = (Top: Hex("#A8DC86"), Foot: Hex("#4E9A8A")),
            NearHill = (Top: Hex("#B8E66C"), Foot: Hex("#3A8A5C")),
            Trees = ["oak", "blossom", "oak"],
            Weather = Weather.Confetti,
            Foreground =
            [
                new("1001", X: 330, Y: 940, Scale: 190), new("ember", 590, 960, 200), new("frost", 850, 960, 200), new("1071", 1110, 940, 190),
            ],
        },
        Valentines = new()
        {
            Sky = [Hex("#8E2A78"), Hex("#D8508E"), Hex("#FF9FB4"), Hex("#FFE3D0")],
            Clouds = (Light: Hex("#FFF0F4"), Shade: Hex("#F2A0BE")),
            FarHill = (Top: Hex("#E890B8"), Foot: Hex("#A84A80")),
            NearHill = (Top: Hex("#F2A8C6"), Foot: Hex("#8E3A74")),
            Trees = ["blossom", "blossom"],
            Weather = Weather.Hearts,
            Foreground =
            [
                new("blossom", X: 90, Y: 920, Scale: 230), new("zephyr", 500, 950, 190), new("gale", 910, 950, 190), new("blossom", 1350, 930, 240),
            ],
        },
        Moon = new()
        {
            Sky = [Hex("#0E1648"), Hex("#22347E"), Hex("#4A62B8"), Hex("#F2C88A")],
            Clouds = (Light: Hex("#8AA0E8"), Shade: Hex("#3E4E9A")),
            FarHill = (Top: Hex("#5A78C8"), Foot: Hex("#2A3A80")),
            NearHill = (Top: Hex("#6E8AD8"), Foot: Hex("#26347A")),
            Trees = ["pine", "blossom"],
            Weather = Weather.Lanterns,
            Foreground =
            [
                new("temple", X: 190, Y: 900, Scale: 92), new("flurry", 610, 960, 220), new("thistle", 900, 950, 190),
                new("blossom", 1330, 930, 230),
            ],
        };

    /// <summary>The camp in which companions wait for the heroes.</summary>
    public static readonly Festival Camp = new()
    {
        Sky = [Hex("#1A1F5C"), Hex("#3E3A9A"), Hex("#9A5AA8"), Hex("#FFB07A")],
        Clouds = (Light: Hex("#B48AD8"), Shade: Hex("#5A4AA0")),
        FarHill = (Top: Hex("#4E8A78"), Foot: Hex("#2A4A5E")),
        NearHill = (Top: Hex("#6FA86A"), Foot: Hex("#284A56")),
        Trees = ["pine", "oak", "pine"],
        Weather = Weather.Stars,
        Foreground =
        [
            new("camp", X: 700, Y: 940, Scale: 230), new("fox", 330, 1010, 190), new("cat", 1120, 1010, 190), new("pine", 60, 920, 230),
            new("oak", 1390, 920, 220),
        ],
    };

    /// <summary>A clearing beside the camp, where the player feeds a companion and plays with it.</summary>
    public static readonly Festival Clearing = Camp with
    {
        Foreground =
        [
            new("pine", X: 60, Y: 920, Scale: 230), new("bluecap", 270, 1000, 170), new("rock", 1180, 960, 150), new("toadstool", 1130, 1040, 150),
            new("oak", 1390, 920, 220),
        ],
    };

    /// <summary>Colours of the sky, from the top down.</summary>
    public required Vector4[] Sky { get; init; }

    /// <summary>Colours of the clouds, in the light and in the shade.</summary>
    public required (Vector4 Light, Vector4 Shade) Clouds { get; init; }

    /// <summary>Colours of the hill behind, at its top and at its foot.</summary>
    public required (Vector4 Top, Vector4 Foot) FarHill { get; init; }

    /// <summary>Colours of the hill in front, at its top and at its foot.</summary>
    public required (Vector4 Top, Vector4 Foot) NearHill { get; init; }

    /// <summary>Names of the trees on the far hill. They repeat in this order.</summary>
    public required string[] Trees { get; init; }

    /// <summary>What is in the air.</summary>
    public required Weather Weather { get; init; }

    /// <summary>The figures in front.</summary>
    public required PlacedFigure[] Foreground { get; init; }

    /// <summary>Paints what is behind both hills, if there is something.</summary>
    public Action<SKCanvas>? BehindHills { get; init; }

    /// <summary>Paints what stands on the near hill behind the figures, if there is something.</summary>
    public Action<SKCanvas>? OnNearHill { get; init; }

    /// <summary>This backdrop without figures in the middle, for windows that show a figure of their own there.</summary>
    public Festival Stage => this with { Foreground = [.. Foreground.Where(figure => MathF.Abs(figure.X - Width / 2) > FreeHalfWidth)] };

    public void Paint(SKCanvas c)
    {
        PaintSky(c);
        BehindHills?.Invoke(c);
        Content.Sky.Hill(c, FarHillY, FarHill.Top, FarHill.Foot, phase: 1.2f, wave: 40);
        PaintTrees(c);
        Content.Sky.Hill(c, NearHillY, NearHill.Top, NearHill.Foot, phase: 3.1f, wave: 18);
        OnNearHill?.Invoke(c);
        PaintAir(c);
        Landscape.Things(c, Foreground);
        Scenery.DarkenTop(c, to: 320, DarkestBlue.WithAlpha(0.65f));
        Scenery.DarkenFoot(c, from: 1100, to: 2300, DarkestBlue.WithAlpha(0.75f));
    }

    private void PaintSky(SKCanvas c)
    {
        c.Cover(Brush.Vertical(0, 820, Sky));
        Scenery.Glow(c, Middle, LightY, radius: 700, Sky[^1].Mix(White, 0.5f).WithAlpha(0.9f), Sky[^1].WithAlpha(0.4f));
        Scenery.Rays(c, Middle, LightY, radius: 1200, count: 16, White.WithAlpha(0.2f));
        var hasStars = Weather is Weather.Stars or Weather.Confetti or Weather.Lanterns;
        if (hasStars) Scenery.Sparks(c, Width, 700, count: 60, seed: 4, White, stars: true);
        Content.Sky.Clouds(c, Clouds.Light, Clouds.Shade, (X: 220, Y: 420, Size: 1.0f), (1180, 360, 1.2f), (930, 560, 0.7f), (40, 620, 0.8f));
    }

    /// <summary>A row of trees on the far hill. Their heights and sizes repeat in different steps, so that the row looks irregular.</summary>
    private void PaintTrees(SKCanvas c)
    {
        var trees = Enumerable.Range(0, 11).Select(i => new PlacedFigure(
            Trees[i % Trees.Length], X: i * 150 - 30, Y: FarHillY + 30 + i % 3 * 14, Scale: 74 + i % 4 * 8));
        Landscape.Things(c, trees);
    }

    /// <summary>Paints what falls or floats through the air, at random positions.</summary>
    private void PaintAir(SKCanvas c)
    {
        if (Weather == Weather.Confetti) Scenery.Confetti(c, Width, 1300, count: 70);
        var random = new Random(7);
        for (var i = 0; i < 70; i++)
        {
            float x = random.NextSingle() * Width, y = random.NextSingle() * 1500, size = 0.5f + random.NextSingle();
            c.Save();
            c.Translate(x, y);
            c.Scale(size);
            c.RotateDegrees(random.Next(-40, 40));
            PaintFlake(c, i);
            c.Restore();
        }
    }

    /// <summary>Paints one of the things in the air. Some are rare: hearts are half as many as snowflakes, and lanterns a fifth.</summary>
    private void PaintFlake(SKCanvas c, int number)
    {
        switch (Weather)
        {
            case Weather.Snow:
                c.Disc(0, 0, 9, Brush.Flat(White.WithAlpha(0.9f)));
                break;
            case Weather.Petals:
                c.Path("M0 -16 C12 -8 12 8 0 16 C-12 8 -12 -8 0 -16 Z", Brush.Vertical(-16, 16, Hex("#FFF0F6"), Hex("#FFA8C8")));
                break;
            case Weather.Hearts when number % 2 == 0:
                c.Path("M0 24 C-40 -4 -22 -34 0 -14 C22 -34 40 -4 0 24 Z", Brush.Vertical(-24, 24, Hex("#FFC2DC"), Hex("#F2407E")));
                break;
            case Weather.Lanterns when number % 5 == 0:
                Lantern(c);
                break;
        }
    }

    /// <summary>A paper lantern with a candle in it.</summary>
    public static void Lantern(SKCanvas c)
    {
        const float height = 80;
        var gold = Hex("#FFC64B");
        Scenery.Glow(c, 0, 0, radius: 110, Hex("#FFC45A").WithAlpha(0.5f));
        c.Box(-34, -height / 2, 68, height, 30, Brush.Vertical(-height / 2, height / 2, Hex("#FFE08A"), Hex("#FF7A2E"), Hex("#D9303E")));
        c.Box(-20, -height / 2 - 8, 40, 12, 5, Brush.Flat(gold)); // the rings at both ends
        c.Box(-20, height / 2 - 4, 40, 12, 5, Brush.Flat(gold));
    }
}
