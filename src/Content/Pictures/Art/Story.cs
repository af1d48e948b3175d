using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The three pictures of the opening story. Their lower part is dark, because the text stands there.</summary>
internal static class Story
{
    /// <summary>The town square at night, lit by the dragon's fire, with the five heroes small in front of it.</summary>
    public static void Awakening(SKCanvas c)
    {
        TownSquare.Paint(c);
        Blend(c, SKBlendMode.Multiply, Brush.Vertical(0, 2000, Hex("#3A2A7A"), Hex("#7A3A8E"), Hex("#E8703A"), Hex("#5A2A6A")));
        Blend(c, SKBlendMode.Screen,
            Brush.Radial(720, 900, 900, Hex("#FFC45A").WithAlpha(0.78f), Hex("#FF7A2E").WithAlpha(0.43f), Hex("#FF5A2E").WithAlpha(0)));
        c.Cover(Brush.Radial(720, 980, 1500, Ink.WithAlpha(0), Ink.WithAlpha(0.08f), Ink.WithAlpha(0.78f)));
        DarkenLowerPart(c);
        Scenery.Sparks(c, Width, 1700, count: 70, seed: 8, ToneOf("fire").Light);
        Figures.Paint(c, "drake", x: 720, y: 1152, scale: 234);
        Party(c, 1865, Hex("#FFB45A")); // the fire lights their upper edges
        Party(c, 1873, Hex("#24103E"));
    }

    /// <summary>The next morning: the five heroes on the square, ready to set out.</summary>
    public static void Gathering(SKCanvas c)
    {
        TownSquare.Paint(c);
        c.Cover(Brush.Radial(720, 1300, 900, Hex("#FFF6CF").WithAlpha(0.75f), Hex("#FFE7A0").WithAlpha(0.3f), Hex("#FFE7A0").WithAlpha(0)));
        Scenery.Rays(c, 720, 1300, radius: 1300, count: 18, Hex("#FFF6CF").WithAlpha(0.3f));
        DarkenLowerPart(c);
        c.Oval(720, 1720, 620, 74, Brush.Flat(Ink.WithAlpha(0.4f)).Blurred(24));
        Figures.Paint(c, "title", x: 722, y: 1624, scale: 240);
    }

    /// <summary>The heroes leave through the gate, towards the mountain where the dragon sleeps again.</summary>
    public static void Departure(SKCanvas c)
    {
        LoadingPicture.PaintCountry(c);
        using var layer = new SKPaint { Color = SKColors.White.WithAlpha(150) };
        c.SaveLayer(layer);
        Figures.Paint(c, "drake", x: 720, y: 1050, scale: 110);
        c.Restore();
        Figures.Paint(c, "gate", x: 300, y: 1500, scale: 150);
        DarkenLowerPart(c);
        Party(c, 1840, Hex("#FFE9A0"));
        Party(c, 1848, Hex("#2A3A6E"));
    }

    private static void DarkenLowerPart(SKCanvas c) => Scenery.DarkenFoot(c, from: 1500, to: 1960, Ink.WithAlpha(0.96f));

    /// <summary>Blends a brush with everything that is painted so far.</summary>
    private static void Blend(SKCanvas c, SKBlendMode mode, Brush light)
    {
        using var layer = new SKPaint { BlendMode = mode };
        c.SaveLayer(layer);
        c.Cover(light);
        c.Restore();
    }

    /// <summary>The five heroes as silhouettes in one colour.</summary>
    private static void Party(SKCanvas c, float y, Vector4 colour)
    {
        using var tint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(colour.ToSkia(), SKBlendMode.SrcIn) };
        c.SaveLayer(tint);
        foreach (var (hero, x) in new[] { ("volt", 220), ("ember", 470), ("thistle", 720), ("frost", 970), ("gale", 1220) })
            Figures.Paint(c, hero, x, y, scale: 176);
        c.Restore();
    }
}
