using SkiaSharp;

namespace Engine;

/// <summary>
/// Surfaces that are not boxes. They are painted for the size of their element, in the colours of its tone. Their measures are canvas units and were
/// tuned by eye.
/// </summary>
internal static class Shapes
{
    /// <summary>Dark blue into which the tones are shaded.</summary>
    private static readonly Vector4 Night = Colours.Hex("#1B1A48");

    private static readonly Dictionary<string, (float Bleed, Action<SKCanvas, float, float, Tone> Paint)> Painters = new()
    {
        ["medal"] = (12, PaintMedal),
        ["cell"] = (16, PaintCell),
        ["chosen"] = (24, PaintChosen),
        ["done"] = (8, PaintDone),
        ["knob"] = (12, PaintKnob),
        ["plate"] = (160, PaintPlate),
        ["dot"] = (0, PaintDot),
        ["stick"] = (0, PaintStick),
        ["ribbon"] = (6, PaintRibbon),
        ["flag"] = (8, PaintFlag),
        ["bubble"] = (16, PaintBubble),
        ["band"] = (0, PaintBand),
        ["halo"] = (0, PaintHalo),
        ["rays"] = (0, PaintRays),
        ["beam"] = (0, PaintBeam),
        ["glow"] = (32, PaintGlow),
        ["breath"] = (120, PaintBreath),
        ["night"] = (0, PaintNight),
    };

    public static bool Has(string name) => Painters.ContainsKey(name);

    /// <summary>Whether a shape is only light round something else. Presses go through it.</summary>
    public static bool IsLight(string? name) => name is "halo" or "rays" or "beam" or "glow" or "breath";

    /// <summary>
    /// Returns the scale at which a shape is painted before it is stretched to its full size. Large lights and backgrounds have no sharp edges, and
    /// painting all their pixels would delay a frame by a tenth of a second.
    /// </summary>
    /// <param name="name">Name of the shape; null for a box.</param>
    /// <param name="size">Longer side in pixels.</param>
    public static float PaintScaleOf(string? name, int size) => name switch
    {
        "halo" when size > 256 => 256f / size,
        "rays" or "night" when size > 1024 => 0.5f,
        _ => 1,
    };

    public static float BleedOf(string name) => Painters[name].Bleed;

    public static void Paint(string name, SKCanvas canvas, float width, float height, Tone tone) => Painters[name].Paint(canvas, width, height, tone);

    /// <summary>A round frame, for skills, talents and ranks.</summary>
    private static void PaintMedal(SKCanvas canvas, float width, float height, Tone tone)
    {
        var r = width / 2;
        canvas.Disc(r, r + 6, r - 2, Brush.Flat(Tone.Ink, strength: 0.43f).Blurred(4));
        canvas.Disc(r, r, r, Brush.Flat(Tone.Ink));
        canvas.Disc(r, r, r - 6, Brush.Vertical(0, width, tone.Light, tone.Main, tone.Deep));
        canvas.Disc(r, r, r - 16, Brush.Flat(tone.Dark));
        canvas.Disc(r, r, r - 20, Brush.Radial(r, r * 0.8f, r, tone.Main, tone.Deep, Vector4.Lerp(tone.Deep, Night, 0.4f)));
    }

    /// <summary>The frame of an item, in the tone of its quality. The best ones have gems on the upper edge, and the two highest also glow.</summary>
    private static void PaintCell(SKCanvas canvas, float width, float height, Tone tone)
    {
        var r = width * 0.17f;
        canvas.Box(2, 6, width - 4, height, r, Brush.Flat(Tone.Ink, strength: 0.47f).Blurred(5));
        if (tone.Gems > 1) canvas.Box(-2, -2, width + 4, height + 4, r, Brush.Flat(tone.Main).Blurred(7));
        Inset(inset: 0, Brush.Flat(Tone.Ink));
        Inset(inset: 5, Brush.Vertical(0, height, tone.Light, tone.Main, Vector4.Lerp(tone.Deep, tone.Main, 0.4f)));
        Inset(inset: 13, Brush.Flat(tone.Dark));
        canvas.Save();
        canvas.ClipBox(16, 16, width - 32, height - 32, r - 16);
        var shade = Brush.Vertical(0, height, Vector4.Lerp(tone.Deep, Night, 0.35f), tone.Deep, Vector4.Lerp(tone.Main, tone.Deep, 0.35f));
        canvas.Box(0, 0, width, height, radius: 0, shade);
        canvas.Box(0, 0, width, height, radius: 0, Brush.Radial(width / 2, height / 2, width / 2, tone.Light with { W = 0.51f }, tone.Main with { W = 0 }));
        canvas.Path($"M0 0 L{width * 0.62f} 0 L0 {width * 0.62f} Z", Brush.Flat(Colours.White, strength: 0.086f));
        canvas.Restore();
        for (var i = 0; i < tone.Gems; i++) PaintGem(canvas, width / 2 + (i - (tone.Gems - 1) / 2f) * width * 0.14f, width, tone);

        void Inset(float inset, Brush brush) => canvas.Box(inset, inset, width - 2 * inset, height - 2 * inset, MathF.Max(4, r - inset), brush);
    }

    private static void PaintGem(SKCanvas canvas, float x, float cell, Tone tone)
    {
        canvas.Save();
        canvas.Translate(x, 9);
        canvas.RotateDegrees(45);
        canvas.Scale(MathF.Min(1.1f, cell / 200));
        canvas.Box(-14, -14, 28, 28, radius: 7, Brush.Flat(Tone.Ink));
        canvas.Box(-9, -9, 18, 18, radius: 4, Brush.Linear(new Vector2(-9), new Vector2(9), Colours.White, tone.Light, tone.Main));
        canvas.Restore();
    }

    /// <summary>A light frame round the one cell whose details are shown.</summary>
    private static void PaintChosen(SKCanvas canvas, float width, float height, Tone tone)
    {
        var r = width * 0.17f + 9;
        canvas.Box(-9, -9, width + 18, height + 18, r, Brush.Flat(Colours.Hex("#BCC7FF")).Line(18).Blurred(5));
        canvas.Box(-9, -9, width + 18, height + 18, r, Brush.Flat(Tone.Ink).Line(16));
        canvas.Box(-9, -9, width + 18, height + 18, r, Brush.Flat(Colours.White).Line(8));
    }

    /// <summary>The disc behind a check mark, for what is done, taken or chosen.</summary>
    private static void PaintDone(SKCanvas canvas, float width, float height, Tone tone)
    {
        var r = width / 2;
        canvas.Disc(r, r + 5, r - 2, Brush.Flat(Tone.Ink, strength: 0.43f).Blurred(4));
        canvas.Disc(r, r, r, Brush.Flat(Tone.Ink));
        canvas.Disc(r, r, r - 5, Brush.Vertical(0, width, tone.Light, tone.Main, tone.Deep));
    }

    private static void PaintKnob(SKCanvas canvas, float width, float height, Tone tone)
    {
        var r = width / 2;
        canvas.Disc(r, r + 6, r - 4, Brush.Flat(Tone.Ink, strength: 0.47f).Blurred(4));
        canvas.Disc(r, r, r, Brush.Flat(Tone.Ink));
        canvas.Disc(r, r, r - 6, Brush.Vertical(width * 0.1f, width * 0.98f, Colours.White, tone.Main, Vector4.Lerp(tone.Deep, tone.Main, 0.5f)));
    }

    /// <summary>A round plate on the ground, on which a unit or an object stands.</summary>
    private static void PaintPlate(SKCanvas canvas, float width, float height, Tone tone)
    {
        var lip = width * 0.12f;
        Lay(inset: -4, lip + 14, Brush.Flat(Tone.Ink, strength: 0.43f).Blurred(9));
        Slab(inset: 0, lip, Brush.Flat(Tone.Ink));
        Slab(inset: 6, lip - 1, Brush.Flat(tone.Deep));
        Lay(inset: 6, offsetY: 0, Brush.Vertical(0, height, tone.Light, tone.Main));
        Lay(width * 0.11f, offsetY: 2, Brush.Flat(tone.Deep, strength: 0.59f));
        Lay(width * 0.11f, offsetY: 7, Brush.Vertical(0, height, tone.Main, Vector4.Lerp(tone.Main, tone.Light, 0.35f)));

        void Slab(float inset, float depth, Brush brush)
        {
            Lay(inset, depth, brush);
            canvas.Box(inset, height / 2, width - 2 * inset, depth, radius: 0, brush);
            Lay(inset, offsetY: 0, brush);
        }

        void Lay(float inset, float offsetY, Brush brush) =>
            canvas.Oval(width / 2, height / 2 + offsetY, width / 2 - inset, height / 2 - inset * 0.8f, brush);
    }

    /// <summary>A dot that stands for one of several pages.</summary>
    private static void PaintDot(SKCanvas canvas, float width, float height, Tone tone)
    {
        canvas.Disc(width / 2, width / 2, width * 0.46f, Brush.Flat(Tone.Ink));
        canvas.Disc(width / 2, width / 2, width * 0.3f, Brush.Flat(tone.Main));
    }

    /// <summary>The base of the thumb stick, with a mark for each direction.</summary>
    private static void PaintStick(SKCanvas canvas, float width, float height, Tone tone)
    {
        var r = width / 2;
        canvas.Disc(r, r, r - 8, Brush.Flat(Tone.Ink, strength: 0.35f));
        canvas.Disc(r, r, r - 10, Brush.Flat(Colours.White, strength: 0.35f).Line(6));
        for (var i = 0; i < 4; i++)
        {
            canvas.Path($"M{r - 16} 46 L{r} 30 L{r + 16} 46", Brush.Flat(Colours.White, strength: 0.59f).Line(8));
            canvas.RotateDegrees(90, r, r);
        }
    }

    /// <summary>A ribbon with folded ends, for titles.</summary>
    private static void PaintRibbon(SKCanvas canvas, float width, float height, Tone tone)
    {
        canvas.Translate(0, 16);
        var h = height - 32;
        var top = h * 0.24f;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            float x = side < 0 ? 6 : width - 6, innerX = x - side * 144, notch = x - side * 46, fold = x - side * 90;
            var end = $"M{x} {top} L{innerX} {top} L{innerX} {h} L{x} {h} L{notch} {h * 0.62f} Z";
            canvas.Path(end, Brush.Flat(Tone.Ink).Line(12));
            canvas.Path(end, Brush.Vertical(top, h, Vector4.Lerp(tone.Deep, tone.Main, 0.5f), tone.Deep));
            canvas.Path($"M{fold} {h * 0.78f} L{innerX} {h * 0.78f} L{innerX} {h} Z", Brush.Flat(tone.Dark));
        }
        using var front = Easel.Read($"M96 10 Q{width / 2} -14 {width - 96} 10 L{width - 96} {h * 0.8f} Q{width / 2} {h * 0.8f - 24} 96 {h * 0.8f} Z");
        canvas.Path(front, Brush.Flat(Tone.Ink).Line(12));
        canvas.Path(front, Brush.Vertical(0, h * 0.8f, tone.Light, tone.Main, Vector4.Lerp(tone.Main, tone.Deep, 0.35f)));
        canvas.Save();
        canvas.ClipPath(front, antialias: true);
        var seam = $"M90 24 Q{width / 2} 0 {width - 90} 24 M90 {h * 0.8f - 14} Q{width / 2} {h * 0.8f - 38} {width - 90} {h * 0.8f - 14}";
        canvas.Path(seam, Brush.Flat(Colours.White, strength: 0.51f).Line(4));
        canvas.Restore();
    }

    /// <summary>A flag with a notched end, for the corner of a card.</summary>
    private static void PaintFlag(SKCanvas canvas, float width, float height, Tone tone)
    {
        float w = width, h = height - 6, middle = (h + 6) / 2;
        var shape = $"M6 12 Q6 6 12 6 L{w - 6} 6 L{w - 24} {middle} L{w - 6} {h} L12 {h} Q6 {h} 6 {h - 6} Z";
        canvas.Path(shape, Brush.Flat(Tone.Ink, strength: 0.43f).Blurred(5));
        canvas.Path(shape, Brush.Flat(Tone.Ink).Line(11));
        canvas.Path(shape, Brush.Vertical(6, h, Vector4.Lerp(tone.Light, tone.Main, 0.4f), tone.Main));
    }

    /// <summary>A bubble that points at something to collect.</summary>
    private static void PaintBubble(SKCanvas canvas, float width, float height, Tone tone)
    {
        canvas.Scale(width / 176, height / 200);
        const string drop = "M88 184 L64 154 C26 146 8 116 8 84 A80 76 0 0 1 168 84 C168 116 150 146 112 154 Z";
        canvas.Save();
        canvas.Translate(0, 8);
        canvas.Path(drop, Brush.Flat(Tone.Ink, strength: 0.43f).Blurred(5));
        canvas.Restore();
        canvas.Path(drop, Brush.Flat(Tone.Ink).Line(12));
        canvas.Path(drop, Brush.Vertical(8, 184, tone.Light, tone.Main));
    }

    /// <summary>A band across the whole screen, for important news.</summary>
    private static void PaintBand(SKCanvas canvas, float width, float height, Tone tone)
    {
        Vector4 none = Tone.Ink with { W = 0 }, dark = Tone.Ink with { W = 0.88f };
        Vector2 left = default, right = new(width, 0);
        var line = Brush.Linear(left, right, tone.Main with { W = 0 }, tone.Main, tone.Light, tone.Main, tone.Main with { W = 0 });
        canvas.Box(0, 0, width, height, radius: 0, Brush.Linear(left, right, none, dark, dark, none));
        canvas.Box(0, 0, width, 6, radius: 0, line);
        canvas.Box(0, height - 6, width, 6, radius: 0, line);
    }

    /// <summary>A soft round light behind the main thing in a window. It becomes an oval where the element is less high than wide.</summary>
    private static void PaintHalo(SKCanvas canvas, float width, float height, Tone tone)
    {
        var r = width / 2;
        canvas.Scale(1, height / width);
        canvas.Disc(r, r, r, Brush.Radial(r, r, r, tone.Light with { W = 0.59f }, tone.Main with { W = 0.27f }, tone.Main with { W = 0 }));
    }

    /// <summary>Rays of light behind something special.</summary>
    private static void PaintRays(SKCanvas canvas, float width, float height, Tone tone)
    {
        const int count = 18;
        const float halfAngle = MathF.PI / count / 2;
        canvas.Translate(width / 2, height / 2);
        for (var i = 0; i < count; i++)
        {
            var angle = i * MathF.Tau / count;
            var reach = width / 2 * (i % 2 == 0 ? 1 : 0.86f);
            Vector2 left = End(angle - halfAngle, reach), right = End(angle + halfAngle, reach);
            canvas.Path($"M0 0 L{left.X} {left.Y} L{right.X} {right.Y} Z",
                Brush.Radial(0, 0, reach, tone.Light with { W = 0.59f }, tone.Light with { W = 0.29f }, tone.Light with { W = 0 }));
        }

        static Vector2 End(float angle, float reach) => new(MathF.Cos(angle) * reach, MathF.Sin(angle) * reach);
    }

    /// <summary>Light that rises from an object and widens.</summary>
    private static void PaintBeam(SKCanvas canvas, float width, float height, Tone tone)
    {
        var rising = Brush.Vertical(0, height, tone.Light with { W = 0 }, tone.Light with { W = 0.35f }, Colours.Hex("#FFF6C8") with { W = 0.75f });
        foreach (var inset in (ReadOnlySpan<float>)[0.02f, 0.12f])
        {
            float lowerLeft = width * (0.28f + inset / 2), lowerRight = width * (0.72f - inset / 2);
            canvas.Path($"M{width * inset} 0 L{width * (1 - inset)} 0 L{lowerRight} {height} L{lowerLeft} {height} Z", rising);
        }
    }

    /// <summary>Light round a box that is ready, chosen or next.</summary>
    private static void PaintGlow(SKCanvas canvas, float width, float height, Tone tone) =>
        canvas.Box(-8, -8, width + 16, height + 16, MathF.Min(40, width * 0.17f + 8), Brush.Flat(tone.Light, strength: 0.9f).Blurred(9));

    /// <summary>A soft light behind a golden button that lies on a picture.</summary>
    private static void PaintBreath(SKCanvas canvas, float width, float height, Tone tone) =>
        canvas.Box(-24, -18, width + 48, height + 40, radius: 90, Brush.Flat(tone.Light, strength: 0.51f).Blurred(30));

    /// <summary>The background of plain pages: dark blue with a faint pattern of diamonds.</summary>
    private static void PaintNight(SKCanvas canvas, float width, float height, Tone tone)
    {
        canvas.Box(0, 0, width, height, radius: 0, Brush.Vertical(0, height, Colours.Hex("#5566D6"), Colours.Hex("#3A3F96"), Colours.Hex("#272A66")));
        const int rows = 17, distance = 60, size = 44;
        for (var row = 0; row < rows; row++)
        {
            // The diamonds get fainter from row to row, and every second row is shifted.
            var white = Brush.Flat(Colours.White, (rows - 1 - row) / 255f);
            var y = row * distance;
            for (float x = row % 2 * distance; x < width + distance; x += 2 * distance)
                canvas.Path($"M{x} {y - size} L{x + size} {y} L{x} {y + size} L{x - size} {y} Z", white);
        }
    }
}
