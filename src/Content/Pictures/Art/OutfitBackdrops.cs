using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>Backdrops of the pages that offer outfits during events: rooms in which heroes try them on.</summary>
internal static class OutfitBackdrops
{
    /// <summary>Height at which the back wall meets the floor.</summary>
    private const float Floor = 1000;

    /// <summary>A workshop in which Christmas presents are packed.</summary>
    public static void Workshop(SKCanvas c)
    {
        const float shelfY = 854;
        WoodenRoom(c);
        ArchedWindow(c, x: 250, sill: 800);
        ArchedWindow(c, x: 1190, sill: 800);
        Scenery.Glow(c, Middle, 640, radius: 760, Hex("#FFE9A0").WithAlpha(0.8f), Hex("#FFB05A").WithAlpha(0.35f));
        Shelf(c, left: 40, shelfY);
        Shelf(c, left: 1000, shelfY);
        for (var i = 0; i < 4; i++) Parcel(c, left: 90 + i * 98, shelfY, number: i);
        for (var i = 0; i < 4; i++) Parcel(c, left: 1050 + i * 98, shelfY, number: 4 + i);
        Garland(c);
        Landscape.Things(c, [new("gift", X: 330, Y: 1150, Scale: 130), new("gift", 1330, 1170, 190), new("gift", 1150, 1110, 110)]);
        ChristmasTree(c, x: 130, foot: 1170);
        DarkenEdges(c);
    }

    /// <summary>A striped tent, lit by pumpkins.</summary>
    public static void Tent(SKCanvas c)
    {
        var gold = Hex("#FFC64B");
        for (var i = -12; i < 12; i++) StripeOfTent(c, left: Middle + i * 130, width: 130, cloth: i % 2 == 0 ? Hex("#4A2496") : Hex("#8E3A9E"));
        c.Box(0, 532, Width, 18, 0, Brush.Flat(gold)); // the edge of the roof
        c.Box(0, Floor, Width, Height - Floor, 0, Brush.Vertical(Floor, 1600, Hex("#6A3AA8"), Hex("#2A1660")));
        c.Oval(Middle, 1330, 900, 260, Brush.Flat(gold)); // a round carpet
        c.Oval(Middle, 1330, 876, 246, Brush.Vertical(1090, 1570, Hex("#B03A6E"), Hex("#6A1E5E")));
        Scenery.Glow(c, Middle, 760, radius: 760, Hex("#FFE0A0").WithAlpha(0.7f), Hex("#FF9A5A").WithAlpha(0.3f));
        Mirror(c, x: 240, foot: 1010, angle: -4);
        Mirror(c, x: 1200, foot: 1010, angle: 4);
        FestivalPlaces.Pumpkin(c, x: 90, foot: 1130, size: 1.2f);
        FestivalPlaces.Pumpkin(c, x: 340, foot: 1110, size: 0.8f);
        FestivalPlaces.Pumpkin(c, x: 1350, foot: 1130, size: 1.2f);
        FestivalPlaces.Pumpkin(c, x: 1100, foot: 1110, size: 0.8f);
        DarkenEdges(c);
    }

    /// <summary>A stripe of cloth that hangs down from the roof, and a round flap over its upper end. All stripes meet at the top of the tent.</summary>
    private static void StripeOfTent(SKCanvas c, float left, float width, Vector4 cloth)
    {
        const float tentTop = -900, edge = 560; // the edge of the roof
        var right = left + width;
        c.Path($"M{Middle} {tentTop} L{left} {edge} L{left} {Floor} L{right} {Floor} L{right} {edge} Z",
            Brush.Vertical(0, Floor, cloth.Mix(Ink, 0.6f), cloth, cloth.Mix(Ink, 0.3f)));
        c.Path($"M{left} 540 L{right} 540 L{right} 590 C{right} 650 {left} 650 {left} 590 Z", Brush.Vertical(540, 640, cloth.Mix(White, 0.15f), cloth));
    }

    /// <summary>A wall of vertical boards, and a floor whose boards lead away from the viewer.</summary>
    private static void WoodenRoom(SKCanvas c)
    {
        Vector4 light = Hex("#B8705A"), dark = Hex("#7A3E4E");
        c.Cover(Brush.Vertical(0, Floor, dark, light));
        for (var x = 0; x < Width; x += 120) c.Box(x, 0, 5, Floor, 0, Brush.Flat(dark.WithAlpha(0.6f)));
        c.Box(0, Floor, Width, Height - Floor, 0, Brush.Vertical(Floor, 1500, light.Mix(White, 0.2f), dark));
        for (var i = -8; i <= 8; i++) c.Path($"M{Middle + i * 110} {Floor} L{Middle + i * 260} 1700", Brush.Flat(dark.WithAlpha(0.5f)).Line(6));
        c.Box(0, Floor - 30, Width, 34, 0, Brush.Flat(dark)); // the skirting board
    }

    /// <summary>A window into the snowy night.</summary>
    private static void ArchedWindow(SKCanvas c, float x, float sill)
    {
        const string outline = "M-130 0 L-130 -170 C-130 -310 130 -310 130 -170 L130 0 Z";
        Vector4 wood = Hex("#E0A070"), darkWood = Hex("#5A2A3E");
        c.Save();
        c.Translate(x, sill);
        c.Path(outline, Brush.Flat(darkWood).Line(44));
        c.Path(outline, Brush.Flat(wood).Line(30));
        c.Path(outline, Brush.Vertical(-280, 0, Hex("#101B5C"), Hex("#3F62C8"), Hex("#B8D4FF")));
        var random = new Random((int)x);
        for (var i = 0; i < 26; i++) c.Disc(random.Next(-118, 118), random.Next(-230, -10), 3 + random.Next(6), Brush.Flat(White.WithAlpha(0.9f)));
        c.Path("M0 -275 L0 0 M-130 -130 L130 -130", Brush.Flat(wood).Line(14)); // the bars
        c.Path("M-160 8 C-160 -30 -90 -34 -60 -20 C-20 -40 40 -36 70 -18 C110 -34 160 -24 160 8 Z", // snow on the sill
            Brush.Vertical(-34, 8, White, Hex("#B4CCF5")));
        c.Restore();
    }

    private static void Shelf(SKCanvas c, float left, float top)
    {
        c.Box(left, top + 6, 400, 26, 8, Brush.Flat(Hex("#5A2A3E")));
        c.Box(left, top, 400, 22, 8, Brush.Flat(Hex("#E0A070")));
    }

    /// <summary>A parcel with a ribbon. Its number decides its height and its colours.</summary>
    private static void Parcel(SKCanvas c, float left, float foot, int number)
    {
        const float width = 76;
        string[] tones = ["red", "green", "gold", "blue", "divine"];
        Engine.Tone paper = ToneOf(tones[number % tones.Length]), ribbon = ToneOf(tones[(number + 2) % tones.Length]);
        float height = 60 + number * 37 % 50, top = foot - height, middle = left + width / 2;
        c.Box(left, top, width, height, 8, Brush.Vertical(top, foot, paper.Light, paper.Main, paper.Deep));
        c.Box(middle - 8, top, 16, height, 0, Brush.Vertical(top, foot, ribbon.Light, ribbon.Main));
        c.Path($"M{middle} {top} c-40 -34 -46 8 0 0 c40 -34 46 8 0 0", Brush.Flat(ribbon.Main).Line(9)); // the bow
    }

    /// <summary>Coloured lamps on a green garland under the ceiling.</summary>
    private static void Garland(SKCanvas c)
    {
        const int distance = 74; // from one lamp to the next
        string[] colours = ["#FF6A6A", "#FFD85A", "#6AE08A", "#6AC8FF"];
        using var garland = Easel.Read("M-20 470 Q180 600 380 480 Q720 640 1060 480 Q1260 600 1460 470");
        c.Path(garland, Brush.Flat(Hex("#1A5A4A")).Line(46));
        c.Path(garland, Brush.Flat(Hex("#3E9A62")).Line(30));
        using var measure = new SKPathMeasure(garland);
        for (var i = 0; i * distance < measure.Length && measure.GetPosition(i * distance, out var lamp); i++)
        {
            var colour = Hex(colours[i % colours.Length]);
            Scenery.Glow(c, lamp.X, lamp.Y + 16, radius: 56, colour.WithAlpha(0.7f));
            c.Oval(lamp.X, lamp.Y + 18, 13, 18, Brush.Vertical(lamp.Y, lamp.Y + 36, White, colour));
        }
    }

    /// <summary>A fir with a star and baubles.</summary>
    private static void ChristmasTree(SKCanvas c, float x, float foot)
    {
        const string star = "M0 -44 L13 -16 L43 -13 L20 7 L27 36 L0 20 L-27 36 L-20 7 L-43 -13 L-13 -16 Z";
        string[] tones = ["gold", "red", "ice"];
        (float Right, float Up)[] baubles =
            [(Right: -10, Up: 330), (36, 270), (-46, 230), (10, 200), (70, 150), (-80, 120), (-20, 110), (40, 80)];
        Landscape.Things(c, [new("pine", x, foot, Scale: 260)]);
        foreach (var (i, (right, up)) in baubles.Index())
        {
            var tone = ToneOf(tones[i % tones.Length]);
            c.Disc(x + right, foot - up, 17, Brush.Radial(x + right - 5, foot - up - 6, 20, White, tone.Main, tone.Deep));
        }
        c.Save();
        c.Translate(x, foot - 450);
        c.Path(star, Brush.Vertical(-44, 36, Hex("#FFF6B0"), Hex("#FFB21F")));
        c.Restore();
    }

    /// <summary>An oval mirror on feet, as tall as a hero.</summary>
    private static void Mirror(SKCanvas c, float x, float foot, float angle)
    {
        const float middle = -230; // of the glass, above the foot
        var gold = ToneOf("gold");
        c.Save();
        c.Translate(x, foot);
        c.Oval(10, 6, 150, 30, Brush.Flat(Ink.WithAlpha(0.45f)).Blurred(8)); // its shadow
        c.Path("M-90 0 L-40 -70 L40 -70 L90 0", Brush.Flat(gold.Deep).Line(22));
        c.RotateDegrees(angle);
        c.Oval(0, middle, 134, 196, Brush.Vertical(middle - 196, middle + 196, gold.Light, gold.Main, gold.Deep));
        c.Oval(0, middle, 108, 168, Brush.Linear(new(-90, -380), new(90, -80), Hex("#E8F4FF"), Hex("#9AA8F0"), Hex("#5A4AB8")));
        c.Path("M-70 -180 L10 -340 M-30 -150 L60 -320", Brush.Flat(White.WithAlpha(0.5f)).Line(14)); // reflections
        c.Restore();
    }

    private static void DarkenEdges(SKCanvas c)
    {
        Scenery.DarkenTop(c, to: 420, DarkestBlue.WithAlpha(0.75f));
        Scenery.DarkenFoot(c, from: 1100, to: 1900, DarkestBlue.WithAlpha(0.85f));
    }
}
