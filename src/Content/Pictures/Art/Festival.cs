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
/// <param name="Sky">Colours of the sky, from the top down.</param>
/// <param name="Clouds">Colours of the clouds, in the light and in the shade.</param>
/// <param name="FarHill">Colours of the hill behind, at its top and at its foot.</param>
/// <param name="NearHill">Colours of the hill in front, at its top and at its foot.</param>
/// <param name="Trees">Names of the trees on the far hill. They repeat in this order.</param>
/// <param name="Weather">What is in the air.</param>
/// <param name="Foreground">The figures in front: name, position, and scale in canvas units per metre.</param>
internal sealed record Festival(
    Vector4[] Sky, (Vector4 Light, Vector4 Shade) Clouds, (Vector4 Top, Vector4 Foot) FarHill, (Vector4 Top, Vector4 Foot) NearHill, string[] Trees,
    Weather Weather, params (string Name, float X, float Y, float Scale)[] Foreground)
{
    /// <summary>Canvas units from the middle within which <see cref="Stage"/> has no figures.</summary>
    private const float FreeHalfWidth = 450;

    private static readonly Vector4 Snow = Hex("#F4FAFF"), SnowShade = Hex("#9CBCE8"), Meadow = Hex("#B4E46A"), MeadowShade = Hex("#4C9F55");

    public static readonly Festival
        Halloween = new([Hex("#2A1660"), Hex("#5A2A9A"), Hex("#C0508E"), Hex("#FFA85A")], (Hex("#8A5AC0"), Hex("#4A2A80")),
            (Hex("#6A5AA8"), Hex("#33286A")), (Hex("#8A6ABE"), Hex("#2E2260")), ["autumn", "pine", "autumn"], Weather.Stars,
            ("toadstool", 120, 930, 210), ("1021", 400, 930, 190), ("1041", 1010, 950, 190), ("bluecap", 1330, 930, 200), ("rock", 700, 960, 130)),
        Christmas = new([Hex("#16296E"), Hex("#2F5AB8"), Hex("#7FB4EA"), Hex("#FFE9D0")], (White, Hex("#A8C8F0")),
            (Snow, SnowShade), (White, Hex("#8FB2E2")), ["snowpine", "pine", "snowpine"], Weather.Snow,
            ("snowpine", 110, 930, 230), ("1051", 420, 940, 190), ("1011", 1000, 950, 190), ("snowpine", 1350, 940, 250), ("chick", 700, 960, 170)),
        NewYear = new([Hex("#140E3C"), Hex("#2A2A80"), Hex("#5A4AB8"), Hex("#FF9FA6")], (Hex("#7A6AD0"), Hex("#3A3490")),
            (Hex("#7C8BF0"), Hex("#343B88")), (Hex("#9AA8FF"), Hex("#2E3480")), ["snowpine", "pine"], Weather.Confetti,
            ("tower", 170, 900, 100), ("volt", 470, 950, 190), ("kite", 960, 950, 190), ("hall", 1270, 900, 80), ("fox", 720, 960, 170)),
        SpringDay = new([Hex("#2D7BDA"), Hex("#62BDF2"), Hex("#BDEBF5"), Hex("#FFF3CC")], (White, Hex("#B9D6F5")),
            (Hex("#A6D96B"), Hex("#5FAE5A")), (Meadow, MeadowShade), ["blossom", "oak", "blossom"], Weather.Petals,
            ("blossom", 90, 920, 220), ("briar", 430, 940, 190), ("flurry", 720, 960, 190), ("gale", 1010, 940, 190), ("blossom", 1350, 930, 240)),
        SpringFestival = new([Hex("#7A1230"), Hex("#C62E3E"), Hex("#F2704A"), Hex("#FFD98A")], (Hex("#FFC98A"), Hex("#E07A5A")),
            (Hex("#E8A05A"), Hex("#A8483E")), (Hex("#F2B86A"), Hex("#93303E")), ["blossom", "pine", "blossom"], Weather.Lanterns,
            ("blossom", 100, 930, 220), ("1091", 560, 950, 210), ("hoard", 1000, 960, 120), ("blossom", 1350, 930, 240)),
        Anniversary = new([Hex("#3A2AA8"), Hex("#7A4AD8"), Hex("#F27AB8"), Hex("#FFE0A6")], (Hex("#FFF1E4"), Hex("#E8A0D0")),
            (Hex("#A8DC86"), Hex("#4E9A8A")), (Hex("#B8E66C"), Hex("#3A8A5C")), ["oak", "blossom", "oak"], Weather.Confetti,
            ("1001", 330, 940, 190), ("ember", 590, 960, 200), ("frost", 850, 960, 200), ("1071", 1110, 940, 190)),
        Valentines = new([Hex("#8E2A78"), Hex("#D8508E"), Hex("#FF9FB4"), Hex("#FFE3D0")], (Hex("#FFF0F4"), Hex("#F2A0BE")),
            (Hex("#E890B8"), Hex("#A84A80")), (Hex("#F2A8C6"), Hex("#8E3A74")), ["blossom", "blossom"], Weather.Hearts,
            ("blossom", 90, 920, 230), ("zephyr", 500, 950, 190), ("gale", 910, 950, 190), ("blossom", 1350, 930, 240)),
        Moon = new([Hex("#0E1648"), Hex("#22347E"), Hex("#4A62B8"), Hex("#F2C88A")], (Hex("#8AA0E8"), Hex("#3E4E9A")),
            (Hex("#5A78C8"), Hex("#2A3A80")), (Hex("#6E8AD8"), Hex("#26347A")), ["pine", "blossom"], Weather.Lanterns,
            ("temple", 190, 900, 92), ("flurry", 610, 960, 220), ("thistle", 900, 950, 190), ("blossom", 1330, 930, 230));

    /// <summary>The camp in which companions wait for the heroes.</summary>
    public static readonly Festival Camp = new([Hex("#1A1F5C"), Hex("#3E3A9A"), Hex("#9A5AA8"), Hex("#FFB07A")], (Hex("#B48AD8"), Hex("#5A4AA0")),
        (Hex("#4E8A78"), Hex("#2A4A5E")), (Hex("#6FA86A"), Hex("#284A56")), ["pine", "oak", "pine"], Weather.Stars,
        ("camp", 700, 940, 230), ("fox", 330, 1010, 190), ("cat", 1120, 1010, 190), ("pine", 60, 920, 230), ("oak", 1390, 920, 220));

    /// <summary>A clearing beside the camp, where the player feeds a companion and plays with it.</summary>
    public static readonly Festival Clearing = Camp with
    {
        Foreground = [("pine", 60, 920, 230), ("bluecap", 270, 1000, 170), ("rock", 1180, 960, 150), ("toadstool", 1130, 1040, 150), ("oak", 1390, 920, 220)],
    };

    /// <summary>Paints what is behind both hills, if there is something.</summary>
    public Action<SKCanvas>? BehindHills { get; init; }

    /// <summary>Paints what stands on the near hill behind the figures, if there is something.</summary>
    public Action<SKCanvas>? OnNearHill { get; init; }

    /// <summary>This backdrop without figures in the middle, for windows that show a figure of their own there.</summary>
    public Festival Stage => this with { Foreground = [.. Foreground.Where(figure => MathF.Abs(figure.X - Width / 2) > FreeHalfWidth)] };

    public void Paint(SKCanvas c)
    {
        c.Cover(Brush.Vertical(0, 820, Sky));
        c.Cover(Brush.Radial(720, 620, 700, Sky[^1].Mix(White, 0.5f).WithAlpha(0.9f), Sky[^1].WithAlpha(0.4f), Sky[^1].WithAlpha(0)));
        Scenery.Rays(c, 720, 620, radius: 1200, count: 16, White.WithAlpha(0.2f));
        if (Weather is Weather.Stars or Weather.Confetti or Weather.Lanterns) Scenery.Sparks(c, Width, 700, count: 60, seed: 4, White, stars: true);
        Content.Sky.Clouds(c, Clouds.Light, Clouds.Shade, (220, 420, 1.0f), (1180, 360, 1.2f), (930, 560, 0.7f), (40, 620, 0.8f));
        BehindHills?.Invoke(c);
        Content.Sky.Hill(c, 700, FarHill.Top, FarHill.Foot, phase: 1.2f, wave: 40);
        Landscape.Things(c, Enumerable.Range(0, 11).Select(i => (Trees[i % Trees.Length], i * 150f - 30, 730 + i % 3 * 14f, 74 + i % 4 * 8f)));
        Content.Sky.Hill(c, 800, NearHill.Top, NearHill.Foot, phase: 3.1f, wave: 18);
        OnNearHill?.Invoke(c);
        PaintAir(c);
        Landscape.Things(c, Foreground);
        Scenery.DarkenTop(c, to: 320, Night0.WithAlpha(0.65f));
        Scenery.DarkenFoot(c, from: 1100, to: 2300, Night0.WithAlpha(0.75f));
    }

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
        c.Disc(0, 0, 110, Brush.Radial(0, 0, 110, Hex("#FFC45A").WithAlpha(0.5f), Hex("#FFC45A").WithAlpha(0)));
        c.Box(-34, -40, 68, 80, 30, Brush.Vertical(-40, 40, Hex("#FFE08A"), Hex("#FF7A2E"), Hex("#D9303E")));
        c.Box(-20, -48, 40, 12, 5, Brush.Flat(Hex("#FFC64B")));
        c.Box(-20, 36, 40, 12, 5, Brush.Flat(Hex("#FFC64B")));
    }
}
