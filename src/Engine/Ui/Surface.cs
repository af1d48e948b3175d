using SkiaSharp;

namespace Engine;

/// <summary>
/// The surface of an element: outline, lip (the thickness seen below a button), face, rim, gloss and soft shadow; or one of the
/// <see cref="Shapes"/>. Lengths are canvas units; those of gloss and shadow were tuned by eye.
/// </summary>
internal sealed record Surface
{
    /// <summary>Boxes up to this height are painted once for each height and stretched sideways. Higher ones are stretched in both directions.</summary>
    public const float MaxExactHeight = 320;

    /// <summary>Name of one of the <see cref="Shapes"/>; null for a box.</summary>
    public string? Shape;

    public float Radius = 32;

    /// <summary>Colours of the face at its top and at its bottom.</summary>
    public Vector4 Top, Bottom;

    /// <summary>Width of the outline.</summary>
    public float Edge;

    public Vector4 EdgeColour = Tone.Ink;

    public float Lip;

    public Vector4 LipColour;

    /// <summary>Width of a lighter frame inside the outline.</summary>
    public float Rim;

    public Vector4 RimTop, RimBottom;

    /// <summary>Strength of the white shine on the upper part, 0 to 1.</summary>
    public float Gloss;

    /// <summary>Strength of the shadow inside the upper edge, 0 to 1.</summary>
    public float Sunk;

    /// <summary>How far the soft shadow falls below the box.</summary>
    public float Shadow;

    /// <summary>Tone from which the shapes mix their colours.</summary>
    public Tone Tone = Tone.None;

    /// <summary>Margin on each side, for shadow and light.</summary>
    public float Bleed => Shape is null ? Shadow * 3 : Shapes.BleedOf(Shape);

    /// <summary>Size of the corners, which are never stretched, with a small margin for gloss and shadow.</summary>
    public float Corner => Radius + Edge + Rim + Lip + 8;

    public void Paint(SKCanvas canvas, float width, float height)
    {
        if (Shadow > 0) canvas.Box(4, Shadow, width - 8, height, Radius, Brush.Flat(Tone.Ink, strength: 0.43f).Blurred(Shadow * 0.7f));
        if (Edge > 0) canvas.Box(0, 0, width, height, Radius, Brush.Flat(EdgeColour));
        float inset = Edge, innerWidth = width - 2 * Edge, innerHeight = height - 2 * Edge, radius = Radius - Edge;
        if (Lip > 0)
        {
            canvas.Box(inset, inset, innerWidth, innerHeight, radius, Brush.Flat(LipColour));
            innerHeight -= Lip;
        }
        if (Rim > 0)
        {
            canvas.Box(inset, inset, innerWidth, innerHeight, radius, Brush.Vertical(inset, inset + innerHeight, RimTop, RimBottom));
            inset += Rim;
            innerWidth -= 2 * Rim;
            innerHeight -= 2 * Rim;
            radius -= Rim;
        }
        canvas.Box(inset, inset, innerWidth, innerHeight, radius, Brush.Vertical(inset, inset + innerHeight, Top, Bottom));
        if (Gloss <= 0 && Sunk <= 0) return;
        canvas.Save();
        canvas.ClipBox(inset, inset, innerWidth, innerHeight, radius);
        if (Gloss > 0) PaintGloss(canvas, inset, innerWidth, innerHeight, radius);
        if (Sunk > 0) canvas.Box(inset - 12, inset - 12, innerWidth + 24, innerHeight + 60, radius + 12, Brush.Flat(Tone.Ink, Sunk).Line(36).Blurred(8));
        canvas.Restore();
    }

    private void PaintGloss(SKCanvas canvas, float inset, float width, float height, float radius)
    {
        var white = Colours.White;
        canvas.Box(inset + 6, inset + 6, width - 12, height * 0.42f, MathF.Max(radius - 6, 4),
            Brush.Vertical(inset, inset + height * 0.5f, white with { W = Gloss }, white with { W = Gloss * 0.35f }));
        canvas.Box(inset + 1.5f, inset + 1.5f, width - 3, height + 40, radius, Brush.Flat(white, MathF.Min(1, Gloss * 1.8f)).Line(3));
    }
}
