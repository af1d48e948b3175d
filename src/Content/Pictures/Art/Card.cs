using Engine;
using SkiaSharp;
using static Content.PictureStyle;

namespace Content;

/// <summary>A wide card in one tone with light behind its figures, for banners of offers and for buttons that lead to game modes.</summary>
/// <param name="Tone">Name of the tone.</param>
/// <param name="Foreground">The figures on the card: name, position, and scale in canvas units per metre. The light comes from behind the first figure.</param>
internal sealed record Card(string Tone, params (string Name, float X, float Y, float Scale)[] Foreground)
{
    public const float Height = 276;

    public required float Width { get; init; }

    public void Paint(SKCanvas c)
    {
        var t = ToneOf(Tone);
        var light = Foreground[0].X;
        c.Cover(Brush.Linear(new(0, 0), new(Width, 0), t.Deep.Mix(Night1, 0.45f), t.Deep, t.Main));
        Scenery.Rays(c, light, Height * 0.5f, Width * 0.7f, count: 20, t.Light.WithAlpha(0.31f));
        c.Cover(Brush.Radial(light, Height * 0.5f, Height * 1.1f, t.Light.WithAlpha(0.9f), t.Main.WithAlpha(0)));
        c.Oval(light, Height + 60, Width * 0.42f, 150, Brush.Flat(t.Deep.WithAlpha(0.6f)));
        foreach (var (name, x, y, scale) in Foreground)
        {
            Figures.Shadow(c, x, y, Figures.Box(name, scale).Width * 0.6f, strength: 0.45f);
            Figures.Paint(c, name, x, y, scale);
        }
    }
}
