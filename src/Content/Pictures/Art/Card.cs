using Engine;
using SkiaSharp;
using static Content.PictureStyle;

namespace Content;

/// <summary>A wide card in one tone with light behind its figures, for banners of offers and for buttons that lead to game modes.</summary>
/// <param name="Tone">Name of the tone.</param>
/// <param name="Foreground">The figures on the card. The light comes from behind the first one.</param>
internal sealed record Card(string Tone, PlacedFigure[] Foreground)
{
    public const float Height = 276;

    public required float Width { get; init; }

    public void Paint(SKCanvas c)
    {
        var tone = ToneOf(Tone);
        float lightX = Foreground[0].X, lightY = Height * 0.5f;
        c.Cover(Brush.Linear(new(0, 0), new(Width, 0), tone.Deep.Mix(DarkerBlue, 0.45f), tone.Deep, tone.Main));
        Scenery.Rays(c, lightX, lightY, radius: Width * 0.7f, count: 20, tone.Light.WithAlpha(0.31f));
        c.Cover(Brush.Radial(lightX, lightY, Height * 1.1f, tone.Light.WithAlpha(0.9f), tone.Main.WithAlpha(0)));
        Ground(c, lightX, tone);
        foreach (var (name, x, y, scale) in Foreground)
        {
            Figures.Shadow(c, x, y, Figures.Box(name, scale).Width * 0.6f, strength: 0.45f);
            Figures.Paint(c, name, x, y, scale);
        }
    }

    /// <summary>The top of a large hill, whose middle lies below the card.</summary>
    private void Ground(SKCanvas c, float x, Engine.Tone tone) => c.Oval(x, Height + 60, Width * 0.42f, 150, Brush.Flat(tone.Deep.WithAlpha(0.6f)));
}
