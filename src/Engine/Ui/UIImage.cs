namespace Engine;

/// <summary>How a partly filled image grows.</summary>
public enum Fill
{
    None,
    Right,
    Left,
    Up,
    Down,

    /// <summary>A sector that ends at 12 o'clock and shrinks clockwise, like the dark part of a cooldown.</summary>
    Round,
}

/// <summary>Shows a picture on the surface of its element.</summary>
public sealed class UIImage : Component
{
    [Copied]
    private Sprite? sprite;

    [Copied]
    private string? picture;

    private ContentHandle<Sprite>? pendingSprite;
    private AtlasImage? painted;
    private (Sprite Sprite, Tone Tone, int Width, int Height) paintedFor;

    /// <summary>The picture. With null only the surface is shown.</summary>
    public Sprite? Sprite
    {
        get
        {
            if (pendingSprite is null) return sprite ??= picture is null ? null : UI.FindSprite(picture);
            pendingSprite.WaitNow();
            sprite = pendingSprite.Result;
            pendingSprite = null;
            return sprite;
        }
        set
        {
            sprite = value;
            picture = null;
            pendingSprite = null;
        }
    }

    /// <summary>Sets a picture that is still being loaded. The first code that needs it waits for it, because an empty space would flicker.</summary>
    public ContentHandle<Sprite>? PendingSprite
    {
        set
        {
            sprite = null;
            picture = null;
            pendingSprite = value;
        }
    }

    /// <summary>Address of the picture, or the name of a symbol with or without a tone: "house", "house:gold".</summary>
    public string? Picture
    {
        get => picture;
        set
        {
            sprite = null;
            picture = value;
            pendingSprite = null;
        }
    }

    /// <summary>Colour with which picture and surface are multiplied.</summary>
    [Copied, TemplateName("own-colour")]
    public Vector4 Colour = Colours.White;

    [Copied]
    public Fill Fill;

    [Copied]
    public float FillAmount = 1;

    /// <summary>Null for the usual material.</summary>
    [Copied]
    public Material? Material;

    /// <summary>Whether a picture of other proportions fills the element and is cut, instead of being fitted in. For backgrounds.</summary>
    [Copied]
    public bool Covers;

    /// <summary>
    /// Canvas units for each pixel of the picture, which then stands on the lower edge, however wide it is. Figures in a row are equally large in
    /// this way, whatever they hold in their hands. With 0 the picture is fitted into the element.
    /// </summary>
    [Copied]
    public float Pixel;

    /// <summary>Radius of the picture's corners, for faces in rounded frames.</summary>
    [Copied]
    public float Rounded;

    /// <summary>Share of the element that an icon takes, a little above the middle. Pictures always fill the element, so that cells can hold both.</summary>
    [Copied]
    public float IconSize = 1;

    internal void Draw(UIBatch batch, Look look)
    {
        if (Sprite is not { } shown) return;
        var box = batch.Box;
        if (IconSize < 1 && shown.IsIcon) box = IconBox(box);
        if (Pixel > 0) box = StandingBox(box, shown.Size * Pixel * batch.Density);
        int width = (int)MathF.Round(box.Width), height = (int)MathF.Round(box.Height);
        if (width < 1 || height < 1) return;
        var tone = shown.TakesTone ? look.PictureTone ?? look.Tone : Tone.None;
        var wanted = (shown, tone, width, height);
        if (painted is null or { IsFreed: true } || paintedFor != wanted)
        {
            painted = Paint(shown, tone, width, height, batch.Density, Covers, Rounded);
            paintedFor = wanted;
        }
        Draw(batch, painted, box, look.Top * Colour);
    }

    /// <summary>Draws the filled part of a painted image.</summary>
    internal void Draw(UIBatch batch, AtlasImage image, Rect box, Vector4 colour)
    {
        var amount = Fill == Fill.None ? 1 : Num.Clamp01(FillAmount);
        if (amount <= 0) return;
        if (amount >= 1) batch.Draw(image, box, colour);
        else if (Fill == Fill.Round) DrawRound(batch, image, box, amount, colour);
        else DrawPart(batch, image, box, amount, colour);
    }

    /// <summary>Shortens the box of a surface to its filled part. False if it has no room for its round ends.</summary>
    internal bool Cut(ref Rect box, float density)
    {
        var amount = Num.Clamp01(FillAmount);
        float width = MathF.Round(box.Width * amount), height = MathF.Round(box.Height * amount);
        box = Fill switch
        {
            Fill.Right => box with { Width = width },
            Fill.Left => box with { X = box.Right - width, Width = width },
            Fill.Up => box with { Height = height },
            Fill.Down => box with { Y = box.Top - height, Height = height },
            _ => box,
        };

        const float roundEnds = 12;
        return (Fill is Fill.Up or Fill.Down ? height : width) > roundEnds * density;
    }

    internal static AtlasImage Paint(Sprite sprite, Tone tone, int width, int height, float density, bool covers = false, float rounded = 0)
    {
        // Icons have outlines that reach a little beyond their box.
        const float outline = 12;
        var bleed = sprite.IsIcon ? (int)MathF.Ceiling(outline * density) : 0;
        return Atlas.Get((sprite, tone, width, height, covers, rounded), width, height, bleed, canvas =>
        {
            canvas.Scale(density);
            if (rounded > 0) canvas.ClipBox(0, 0, width / density, height / density, rounded);
            sprite.Paint(canvas, width / density, height / density, tone, covers);
        });
    }

    private Rect IconBox(Rect box)
    {
        const float rise = 0.035f;
        float width = MathF.Round(box.Width * IconSize), height = MathF.Round(box.Height * IconSize);
        return new Rect(MathF.Round(box.Centre.X - width / 2), MathF.Round(box.Centre.Y - height / 2 + box.Height * rise), width, height);
    }

    private static Rect StandingBox(Rect box, Vector2 size) => new(MathF.Round(box.Centre.X - size.X / 2), box.Y, size.X, size.Y);

    private void DrawPart(UIBatch batch, AtlasImage image, Rect box, float amount, Vector4 colour)
    {
        float width = image.Width - 2 * image.Bleed, height = image.Height - 2 * image.Bleed;
        // Part of the image that is shown, 0 to 1, and where it is drawn.
        Rect source, target;
        if (Fill is Fill.Right or Fill.Left)
        {
            var start = Fill == Fill.Left ? 1 - amount : 0;
            source = new Rect(start, 0, amount, 1);
            target = new Rect(box.X + start * box.Width, box.Y, box.Width * amount, box.Height);
        }
        else
        {
            var start = Fill == Fill.Down ? 0 : 1 - amount;
            source = new Rect(0, start, 1, amount);
            target = new Rect(box.X, box.Y + (1 - start - amount) * box.Height, box.Width, box.Height * amount);
        }
        var pixels = new Rect(image.Bleed + source.X * width, image.Bleed + source.Y * height, source.Width * width, source.Height * height);
        batch.Draw(image, pixels, target, colour, colour);
    }

    private static void DrawRound(UIBatch batch, AtlasImage image, Rect box, float amount, Vector4 colour)
    {
        const int steps = 48;
        for (var i = 0; i < steps; i++) batch.DrawFan(image, box, Edge(i), Edge(i + 1), colour);

        Vector2 Edge(int step)
        {
            var (sine, cosine) = MathF.SinCos(step * amount * MathF.Tau / steps);
            return new Vector2(-sine, cosine) / MathF.Max(MathF.Abs(sine), MathF.Abs(cosine));
        }
    }
}
