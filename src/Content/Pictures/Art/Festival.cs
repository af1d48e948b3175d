using Engine;
using SkiaSharp;
using static Content.Shades;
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
/// <param name="Far">Colours of the hill behind, at its top and at its foot.</param>
/// <param name="Near">Colours of the hill in front, at its top and at its foot.</param>
/// <param name="Trees">Names of the trees on the far hill. They repeat in this order.</param>
/// <param name="Weather">What is in the air.</param>
/// <param name="Cast">The figures in front: name, position and length of a metre.</param>
internal sealed record Festival(
    Vector4[] Sky, (Vector4 Light, Vector4 Shade) Clouds, (Vector4 Top, Vector4 Foot) Far, (Vector4 Top, Vector4 Foot) Near, string[] Trees,
    Weather Weather, params (string Name, float X, float Y, float Metre)[] Cast)
{
    /// <summary>Canvas units from the middle within which <see cref="Stage"/> has no figures.</summary>
    private const float Aside = 450;

    private static readonly Vector4 Snow = Of("#F4FAFF"), SnowShade = Of("#9CBCE8"), Meadow = Of("#B4E46A"), MeadowShade = Of("#4C9F55");

    public static readonly Festival
        Halloween = new([Of("#2A1660"), Of("#5A2A9A"), Of("#C0508E"), Of("#FFA85A")], (Of("#8A5AC0"), Of("#4A2A80")),
            (Of("#6A5AA8"), Of("#33286A")), (Of("#8A6ABE"), Of("#2E2260")), ["autumn", "pine", "autumn"], Weather.Stars,
            ("toadstool", 120, 930, 210), ("1021", 400, 930, 190), ("1041", 1010, 950, 190), ("bluecap", 1330, 930, 200), ("rock", 700, 960, 130)),
        Christmas = new([Of("#16296E"), Of("#2F5AB8"), Of("#7FB4EA"), Of("#FFE9D0")], (White, Of("#A8C8F0")),
            (Snow, SnowShade), (White, Of("#8FB2E2")), ["snowpine", "pine", "snowpine"], Weather.Snow,
            ("snowpine", 110, 930, 230), ("1051", 420, 940, 190), ("1011", 1000, 950, 190), ("snowpine", 1350, 940, 250), ("chick", 700, 960, 170)),
        NewYear = new([Of("#140E3C"), Of("#2A2A80"), Of("#5A4AB8"), Of("#FF9FA6")], (Of("#7A6AD0"), Of("#3A3490")),
            (Of("#7C8BF0"), Of("#343B88")), (Of("#9AA8FF"), Of("#2E3480")), ["snowpine", "pine"], Weather.Confetti,
            ("tower", 170, 900, 100), ("volt", 470, 950, 190), ("kite", 960, 950, 190), ("hall", 1270, 900, 80), ("fox", 720, 960, 170)),
        SpringDay = new([Of("#2D7BDA"), Of("#62BDF2"), Of("#BDEBF5"), Of("#FFF3CC")], (White, Of("#B9D6F5")),
            (Of("#A6D96B"), Of("#5FAE5A")), (Meadow, MeadowShade), ["blossom", "oak", "blossom"], Weather.Petals,
            ("blossom", 90, 920, 220), ("briar", 430, 940, 190), ("flurry", 720, 960, 190), ("gale", 1010, 940, 190), ("blossom", 1350, 930, 240)),
        SpringFestival = new([Of("#7A1230"), Of("#C62E3E"), Of("#F2704A"), Of("#FFD98A")], (Of("#FFC98A"), Of("#E07A5A")),
            (Of("#E8A05A"), Of("#A8483E")), (Of("#F2B86A"), Of("#93303E")), ["blossom", "pine", "blossom"], Weather.Lanterns,
            ("blossom", 100, 930, 220), ("1091", 560, 950, 210), ("hoard", 1000, 960, 120), ("blossom", 1350, 930, 240)),
        Anniversary = new([Of("#3A2AA8"), Of("#7A4AD8"), Of("#F27AB8"), Of("#FFE0A6")], (Of("#FFF1E4"), Of("#E8A0D0")),
            (Of("#A8DC86"), Of("#4E9A8A")), (Of("#B8E66C"), Of("#3A8A5C")), ["oak", "blossom", "oak"], Weather.Confetti,
            ("1001", 330, 940, 190), ("ember", 590, 960, 200), ("frost", 850, 960, 200), ("1071", 1110, 940, 190)),
        Valentines = new([Of("#8E2A78"), Of("#D8508E"), Of("#FF9FB4"), Of("#FFE3D0")], (Of("#FFF0F4"), Of("#F2A0BE")),
            (Of("#E890B8"), Of("#A84A80")), (Of("#F2A8C6"), Of("#8E3A74")), ["blossom", "blossom"], Weather.Hearts,
            ("blossom", 90, 920, 230), ("zephyr", 500, 950, 190), ("gale", 910, 950, 190), ("blossom", 1350, 930, 240)),
        Moon = new([Of("#0E1648"), Of("#22347E"), Of("#4A62B8"), Of("#F2C88A")], (Of("#8AA0E8"), Of("#3E4E9A")),
            (Of("#5A78C8"), Of("#2A3A80")), (Of("#6E8AD8"), Of("#26347A")), ["pine", "blossom"], Weather.Lanterns,
            ("temple", 190, 900, 92), ("flurry", 610, 960, 220), ("thistle", 900, 950, 190), ("blossom", 1330, 930, 230));

    /// <summary>The camp in which companions wait for the heroes.</summary>
    public static readonly Festival Camp = new([Of("#1A1F5C"), Of("#3E3A9A"), Of("#9A5AA8"), Of("#FFB07A")], (Of("#B48AD8"), Of("#5A4AA0")),
        (Of("#4E8A78"), Of("#2A4A5E")), (Of("#6FA86A"), Of("#284A56")), ["pine", "oak", "pine"], Weather.Stars,
        ("camp", 700, 940, 230), ("fox", 330, 1010, 190), ("cat", 1120, 1010, 190), ("pine", 60, 920, 230), ("oak", 1390, 920, 220));

    /// <summary>A clearing beside the camp, where the player feeds a companion and plays with it.</summary>
    public static readonly Festival Clearing = Camp with
    {
        Cast = [("pine", 60, 920, 230), ("bluecap", 270, 1000, 170), ("rock", 1180, 960, 150), ("toadstool", 1130, 1040, 150), ("oak", 1390, 920, 220)],
    };

    /// <summary>Paints what is behind the hills.</summary>
    public Action<SKCanvas>? Beyond { get; init; }

    /// <summary>Paints what stands on the near hill, behind the figures.</summary>
    public Action<SKCanvas>? Between { get; init; }

    /// <summary>The same without figures in the middle, for windows that show one of their own there.</summary>
    public Festival Stage => this with { Cast = [.. Cast.Where(one => MathF.Abs(one.X - Width / 2) > Aside)] };

    public void Paint(SKCanvas c)
    {
        c.Cover(Brush.Down(0, 820, Sky));
        c.Cover(Brush.Glow(720, 620, 700, Sky[^1].Mix(White, 0.5f).Faint(0.9f), Sky[^1].Faint(0.4f), Sky[^1].Faint(0)));
        Scenery.Rays(c, 720, 620, 1200, 16, White.Faint(0.2f));
        if (Weather is Weather.Stars or Weather.Confetti or Weather.Lanterns) Scenery.Sparks(c, Width, 700, 60, 4, White, stars: true);
        Content.Sky.Clouds(c, Clouds.Light, Clouds.Shade, (220, 420, 1.0f), (1180, 360, 1.2f), (930, 560, 0.7f), (40, 620, 0.8f));
        Beyond?.Invoke(c);
        Content.Sky.Hill(c, 700, Far.Top, Far.Foot, 1.2f, 40);
        Country.Things(c, Enumerable.Range(0, 11).Select(i => (Trees[i % Trees.Length], i * 150f - 30, 730 + i % 3 * 14f, 74 + i % 4 * 8f)));
        Content.Sky.Hill(c, 800, Near.Top, Near.Foot, 3.1f, 18);
        Between?.Invoke(c);
        PaintAir(c);
        Country.Things(c, Cast);
        c.Box(0, 0, Width, 320, 0, Brush.Down(0, 320, Night0.Faint(0.65f), Night0.Faint(0)));
        c.Box(0, 1100, Width, Height - 1100, 0, Brush.Down(1100, 2300, Night0.Faint(0), Night0.Faint(0.75f)));
    }

    private void PaintAir(SKCanvas c)
    {
        if (Weather == Weather.Confetti) Scenery.Confetti(c, Width, 1300, 70);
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
                c.Disc(0, 0, 9, Brush.Flat(White.Faint(0.9f)));
                break;
            case Weather.Petals:
                c.Path("M0 -16 C12 -8 12 8 0 16 C-12 8 -12 -8 0 -16 Z", Brush.Down(-16, 16, Of("#FFF0F6"), Of("#FFA8C8")));
                break;
            case Weather.Hearts when number % 2 == 0:
                c.Path("M0 24 C-40 -4 -22 -34 0 -14 C22 -34 40 -4 0 24 Z", Brush.Down(-24, 24, Of("#FFC2DC"), Of("#F2407E")));
                break;
            case Weather.Lanterns when number % 5 == 0:
                Lantern(c);
                break;
        }
    }

    /// <summary>A paper lantern with a candle in it.</summary>
    public static void Lantern(SKCanvas c)
    {
        c.Disc(0, 0, 110, Brush.Glow(0, 0, 110, Of("#FFC45A").Faint(0.5f), Of("#FFC45A").Faint(0)));
        c.Box(-34, -40, 68, 80, 30, Brush.Down(-40, 40, Of("#FFE08A"), Of("#FF7A2E"), Of("#D9303E")));
        c.Box(-20, -48, 40, 12, 5, Brush.Flat(Of("#FFC64B")));
        c.Box(-20, 36, 40, 12, 5, Brush.Flat(Of("#FFC64B")));
    }
}
