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
        NightAndFire(c);
        DarkenLowerPart(c);
        Scenery.Sparks(c, Width, 1700, count: 70, seed: 8, ToneOf("fire").Light);
        Figures.Paint(c, "drake", Middle, y: 1152, scale: 234);
        Party(c, feet: 1873, Hex("#24103E"), litEdge: Hex("#FFB45A"));
    }

    /// <summary>Turns the day into night, with red light around the dragon and darkness in the corners.</summary>
    private static void NightAndFire(SKCanvas c)
    {
        var night = Brush.Vertical(0, 2000, Hex("#3A2A7A"), Hex("#7A3A8E"), Hex("#E8703A"), Hex("#5A2A6A"));
        var fire = Brush.Radial(Middle, 900, 900, Hex("#FFC45A").WithAlpha(0.78f), Hex("#FF7A2E").WithAlpha(0.43f), Hex("#FF5A2E").WithAlpha(0));
        Blend(c, SKBlendMode.Multiply, night);
        Blend(c, SKBlendMode.Screen, fire);
        c.Cover(Brush.Radial(Middle, 980, 1500, Ink.WithAlpha(0), Ink.WithAlpha(0.08f), Ink.WithAlpha(0.78f)));
    }

    /// <summary>The next morning: the five heroes on the square, ready to set out.</summary>
    public static void Gathering(SKCanvas c)
    {
        TownSquare.Paint(c);
        const float lightY = 1300;
        Scenery.Glow(c, Middle, lightY, radius: 900, Hex("#FFF6CF").WithAlpha(0.75f), Hex("#FFE7A0").WithAlpha(0.3f));
        Scenery.Rays(c, Middle, lightY, radius: 1300, count: 18, Hex("#FFF6CF").WithAlpha(0.3f));
        DarkenLowerPart(c);
        c.Oval(Middle, 1720, 620, 74, Brush.Flat(Ink.WithAlpha(0.4f)).Blurred(24)); // the shadow of the heroes
        Figures.Paint(c, "title", Middle + 2, y: 1624, scale: 240);
    }

    /// <summary>The heroes leave through the gate, towards the mountain where the dragon sleeps again.</summary>
    public static void Departure(SKCanvas c)
    {
        LoadingPicture.PaintCountry(c);
        using var haze = new SKPaint { Color = SKColors.White.WithAlpha(150) }; // the dragon is pale, because it is far away
        c.SaveLayer(haze);
        Figures.Paint(c, "drake", Middle, y: 1050, scale: 110);
        c.Restore();
        Figures.Paint(c, "gate", x: 300, y: 1500, scale: 150);
        DarkenLowerPart(c);
        Party(c, feet: 1848, Hex("#2A3A6E"), litEdge: Hex("#FFE9A0"));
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

    /// <summary>The five heroes as dark silhouettes. The light behind them shines on their upper edges.</summary>
    private static void Party(SKCanvas c, float feet, Vector4 colour, Vector4 litEdge)
    {
        Silhouettes(c, feet - 8, litEdge);
        Silhouettes(c, feet, colour);
    }

    private static void Silhouettes(SKCanvas c, float feet, Vector4 colour)
    {
        using var tint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(colour.ToSkia(), SKBlendMode.SrcIn) };
        c.SaveLayer(tint);
        foreach (var (i, hero) in new[] { "volt", "ember", "thistle", "frost", "gale" }.Index())
            Figures.Paint(c, hero, Middle + (i - 2) * 250, feet, scale: 176);
        c.Restore();
    }
}
