using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>Backdrops of the pages that offer outfits during events: rooms in which heroes try them on.</summary>
internal static class OutfitBackdrops
{
    private const float Floor = 1000;

    /// <summary>A workshop in which Christmas presents are packed.</summary>
    public static void Workshop(SKCanvas c)
    {
        Boards(c);
        foreach (var x in new[] { 250, 1190 }) Pane(c, x, 800);
        c.Disc(720, 640, 760, Brush.Radial(720, 640, 760, Hex("#FFE9A0").WithAlpha(0.8f), Hex("#FFB05A").WithAlpha(0.35f), Hex("#FFB05A").WithAlpha(0)));
        foreach (var (x, width) in new[] { (40, 400), (1000, 400) })
        {
            c.Box(x, 860, width, 26, 8, Brush.Flat(Hex("#5A2A3E")));
            c.Box(x, 854, width, 22, 8, Brush.Flat(Hex("#E0A070")));
        }
        string[] tones = ["red", "green", "gold", "blue", "divine"];
        for (var i = 0; i < 8; i++)
            Parcel(c, (i < 4 ? 90 : 1050) + i % 4 * 98, 854, 60 + i * 37 % 50, ToneOf(tones[i % tones.Length]), ToneOf(tones[(i + 2) % tones.Length]));
        Lamps(c);
        Landscape.Things(c, [("gift", 330, 1150, 130), ("gift", 1330, 1170, 190), ("gift", 1150, 1110, 110)]);
        Tree(c, 130, 1170);
        DarkenEdges(c);
    }

    /// <summary>A striped tent, lit by pumpkins.</summary>
    public static void Tent(SKCanvas c)
    {
        Vector4 night = Hex("#4A2496"), plum = Hex("#8E3A9E");
        for (var i = -12; i < 12; i++) // the stripes of the roof meet above
        {
            var cloth = i % 2 == 0 ? night : plum;
            var left = 720 + i * 130;
            var right = 850 + i * 130;
            c.Path($"M720 -900 L{left} 560 L{left} {Floor} L{right} {Floor} L{right} 560 Z",
                Brush.Vertical(0, Floor, cloth.Mix(Ink, 0.6f), cloth, cloth.Mix(Ink, 0.3f)));
            c.Path($"M{left} 540 L{right} 540 L{right} 590 C{right} 650 {left} 650 {left} 590 Z", Brush.Vertical(540, 640, cloth.Mix(White, 0.15f), cloth));
        }
        c.Box(0, 532, Width, 18, 0, Brush.Flat(Hex("#FFC64B")));
        c.Box(0, Floor, Width, Height - Floor, 0, Brush.Vertical(Floor, 1600, Hex("#6A3AA8"), Hex("#2A1660")));
        c.Oval(720, 1330, 900, 260, Brush.Flat(Hex("#FFC64B")));
        c.Oval(720, 1330, 876, 246, Brush.Vertical(1090, 1570, Hex("#B03A6E"), Hex("#6A1E5E")));
        c.Disc(720, 760, 760, Brush.Radial(720, 760, 760, Hex("#FFE0A0").WithAlpha(0.7f), Hex("#FF9A5A").WithAlpha(0.3f), Hex("#FF9A5A").WithAlpha(0)));
        foreach (var (x, angle) in new[] { (240, -4), (1200, 4) }) Mirror(c, x, 1010, angle);
        foreach (var (x, y, size) in new[] { (90, 1130, 1.2f), (340, 1110, 0.8f), (1350, 1130, 1.2f), (1100, 1110, 0.8f) })
            FestivalPlaces.Pumpkin(c, x, y, size);
        DarkenEdges(c);
    }

    private static void Boards(SKCanvas c)
    {
        Vector4 light = Hex("#B8705A"), dark = Hex("#7A3E4E");
        c.Cover(Brush.Vertical(0, Floor, dark, light));
        for (var x = 0; x < Width; x += 120) c.Box(x, 0, 5, Floor, 0, Brush.Flat(dark.WithAlpha(0.6f)));
        c.Box(0, Floor, Width, Height - Floor, 0, Brush.Vertical(Floor, 1500, light.Mix(White, 0.2f), dark));
        for (var i = -8; i <= 8; i++) c.Path($"M{720 + i * 110} {Floor} L{720 + i * 260} 1700", Brush.Flat(dark.WithAlpha(0.5f)).Line(6));
        c.Box(0, Floor - 30, Width, 34, 0, Brush.Flat(dark));
    }

    /// <summary>A window into the snowy night, its sill at y.</summary>
    private static void Pane(SKCanvas c, float x, float y)
    {
        c.Save();
        c.Translate(x, y);
        const string frame = "M-130 0 L-130 -170 C-130 -310 130 -310 130 -170 L130 0 Z";
        c.Path(frame, Brush.Flat(Hex("#5A2A3E")).Line(44));
        c.Path(frame, Brush.Flat(Hex("#E0A070")).Line(30));
        c.Path(frame, Brush.Vertical(-280, 0, Hex("#101B5C"), Hex("#3F62C8"), Hex("#B8D4FF")));
        var random = new Random((int)x);
        for (var i = 0; i < 26; i++) c.Disc(random.Next(-118, 118), random.Next(-230, -10), 3 + random.Next(6), Brush.Flat(White.WithAlpha(0.9f)));
        c.Path("M0 -275 L0 0 M-130 -130 L130 -130", Brush.Flat(Hex("#E0A070")).Line(14));
        c.Path("M-160 8 C-160 -30 -90 -34 -60 -20 C-20 -40 40 -36 70 -18 C110 -34 160 -24 160 8 Z", Brush.Vertical(-34, 8, White, Hex("#B4CCF5")));
        c.Restore();
    }

    private static void Parcel(SKCanvas c, float x, float foot, float height, Engine.Tone paper, Engine.Tone ribbon)
    {
        const float width = 76;
        float top = foot - height, middle = x + width / 2;
        c.Box(x, top, width, height, 8, Brush.Vertical(top, foot, paper.Light, paper.Main, paper.Deep));
        c.Box(middle - 8, top, 16, height, 0, Brush.Vertical(top, foot, ribbon.Light, ribbon.Main));
        c.Path($"M{middle} {top} c-40 -34 -46 8 0 0 c40 -34 46 8 0 0", Brush.Flat(ribbon.Main).Line(9));
    }

    /// <summary>Coloured lamps on a garland under the ceiling.</summary>
    private static void Lamps(SKCanvas c)
    {
        string[] colours = ["#FF6A6A", "#FFD85A", "#6AE08A", "#6AC8FF"];
        using var garland = Easel.Read("M-20 470 Q180 600 380 480 Q720 640 1060 480 Q1260 600 1460 470");
        c.Path(garland, Brush.Flat(Hex("#1A5A4A")).Line(46));
        c.Path(garland, Brush.Flat(Hex("#3E9A62")).Line(30));
        using var measure = new SKPathMeasure(garland);
        for (var i = 0; i * 74 < measure.Length && measure.GetPosition(i * 74, out var p); i++)
        {
            var colour = Hex(colours[i % colours.Length]);
            c.Disc(p.X, p.Y + 16, 56, Brush.Radial(p.X, p.Y + 16, 56, colour.WithAlpha(0.7f), colour.WithAlpha(0)));
            c.Oval(p.X, p.Y + 18, 13, 18, Brush.Vertical(p.Y, p.Y + 36, White, colour));
        }
    }

    /// <summary>A Christmas tree with a star and baubles.</summary>
    private static void Tree(SKCanvas c, float x, float foot)
    {
        Landscape.Things(c, [("pine", x, foot, 260)]);
        string[] tones = ["gold", "red", "ice"];
        foreach (var (i, (offsetX, height)) in new[] { (-10, 330), (36, 270), (-46, 230), (10, 200), (70, 150), (-80, 120), (-20, 110), (40, 80) }.Index())
        {
            var tone = ToneOf(tones[i % tones.Length]);
            c.Disc(x + offsetX, foot - height, 17, Brush.Radial(x + offsetX - 5, foot - height - 6, 20, White, tone.Main, tone.Deep));
        }
        c.Save();
        c.Translate(x, foot - 450);
        c.Path("M0 -44 L13 -16 L43 -13 L20 7 L27 36 L0 20 L-27 36 L-20 7 L-43 -13 L-13 -16 Z",
            Brush.Vertical(-44, 36, Hex("#FFF6B0"), Hex("#FFB21F")));
        c.Restore();
    }

    /// <summary>A mirror as tall as a hero.</summary>
    private static void Mirror(SKCanvas c, float x, float foot, float angle)
    {
        var gold = ToneOf("gold");
        c.Save();
        c.Translate(x, foot);
        c.Oval(10, 6, 150, 30, Brush.Flat(Ink.WithAlpha(0.45f)).Blurred(8));
        c.Path("M-90 0 L-40 -70 L40 -70 L90 0", Brush.Flat(gold.Deep).Line(22));
        c.RotateDegrees(angle);
        c.Oval(0, -230, 134, 196, Brush.Vertical(-426, -34, gold.Light, gold.Main, gold.Deep));
        c.Oval(0, -230, 108, 168, Brush.Linear(new(-90, -380), new(90, -80), Hex("#E8F4FF"), Hex("#9AA8F0"), Hex("#5A4AB8")));
        c.Path("M-70 -180 L10 -340 M-30 -150 L60 -320", Brush.Flat(White.WithAlpha(0.5f)).Line(14));
        c.Restore();
    }

    private static void DarkenEdges(SKCanvas c)
    {
        Scenery.DarkenTop(c, to: 420, Night0.WithAlpha(0.75f));
        Scenery.DarkenFoot(c, from: 1100, to: 1900, Night0.WithAlpha(0.85f));
    }
}
