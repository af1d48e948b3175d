namespace Engine;

// A text is arranged again only when something has changed that affects it. While its size is animated, the letters that are already painted are scaled.
public sealed partial class UIText
{
    /// <summary>Usual font sizes of the styles. A text that is too long takes the next smaller one that fits.</summary>
    private static readonly float[] Sizes = [120, 88, 64, 48, 40, 32];

    /// <summary>Smallest gap between icon and text, and by how much the gap exceeds the outline of the letters; in canvas units.</summary>
    private const float MinIconGap = 10, IconGapBesideOutline = 4;

    /// <summary>Pixels by which a line may be longer than its room, because widths are rounded.</summary>
    private const float Tolerance = 0.5f;

    private readonly TextBlock block = new();
    private Arrangement arranged;

    /// <summary>Font size in which the letters are painted, and font size in the last frame.</summary>
    private float paintedSize, lastSize;

    /// <summary>Frame in which the font size changed last.</summary>
    private int changedFrame;
    private int translatedVersion;
    private string? translated;
    private AtlasImage? icon;
    private (Sprite Sprite, Tone Tone, int Size) iconFor;

    private readonly record struct Arrangement(string Text, bool IsLiteral, Look Look, float Size, float Density, float Width, int LanguageVersion);

    private string Translated
    {
        get
        {
            if (key is null) return "";
            if (translated is not null && translatedVersion == UI.LanguageVersion) return translated;
            translatedVersion = UI.LanguageVersion;
            return translated = UI.Localise(key);
        }
    }

    /// <summary>Width of the icon and of the gap after it.</summary>
    private float IconRoom => Sprite is null ? 0 : IconSize + (Text.Length == 0 ? 0 : MathF.Max(MinIconGap, IconGapBesideOutline + Element.Look.Outline));

    private float IconSize => MathF.Round(FontSize * Element.Look.PictureSize);

    /// <summary>Returns the size that the text needs.</summary>
    /// <param name="room">Size of the element without regard to the text.</param>
    /// <param name="fitsWidth">Whether the text also decides the width.</param>
    internal Vector2 NaturalSize(Vector2 room, bool fitsWidth)
    {
        var density = Element.Density;
        Arrange(density, fitsWidth ? float.PositiveInfinity : room.X);
        var scale = FontSize / paintedSize / density;
        var height = MathF.Max(Text.Length == 0 ? 0 : block.Height * scale, Sprite is null ? 0 : IconSize);
        return new Vector2(MathF.Ceiling(block.Width * scale + IconRoom), height) + new Vector2(padding.X + padding.Z, padding.Y + padding.W);
    }

    internal void Draw(UIBatch batch, Look look)
    {
        var previousSize = paintedSize;
        Arrange(batch.Density, WidthFor(Element.Area));
        // The animation of the size has ended. Letters painted in the right size need slightly more or less room than scaled ones.
        if (paintedSize != previousSize) InvalidateSize();
        var scale = FontSize / paintedSize;
        var box = batch.Box;
        if (Sprite is not null) DrawIcon(batch, look, new Vector2(LeftOf(block.Lines[0], box, batch.Density, scale), TopOf(box, batch.Density, scale)), scale);
        if (block.Count == 0) return;
        Vector4 top = colour ?? look.Top, bottom = colour ?? look.Bottom;
        (top.W, bottom.W) = (top.W * Alpha, bottom.W * Alpha);
        if (look.Outline > 0)
        {
            var dark = look.OutlineColour with { W = look.OutlineColour.W * top.W };
            var drop = MathF.Round(look.Drop * batch.Density) * scale;
            if (drop > 0) DrawLetters(batch, box with { Y = box.Y - drop }, scale, isOutline: true, dark, dark);
            DrawLetters(batch, box, scale, isOutline: true, dark, dark);
        }
        DrawLetters(batch, box, scale, isOutline: false, top, bottom);
    }

    /// <summary>Returns the width at which lines end: none as long as the element still grows with its text.</summary>
    private float WidthFor(Vector2 size) =>
        Element.FitsWidth && (Element.MaxWidth <= 0 || size.X < Element.MaxWidth) ? float.PositiveInfinity : size.X;

    /// <summary>Breaks the text into lines, unless it is up to date.</summary>
    private void Arrange(float density, float width)
    {
        var look = Element.Look;
        UpdatePaintedSize();
        var wanted = new Arrangement(Text, isLiteral, look, paintedSize, density, width, UI.LanguageVersion);
        if (wanted == arranged) return;
        arranged = wanted;
        IsCut = false;
        var room = (width - padding.X - padding.Z - IconRoom) * density;
        ArrangeIn(look.Wraps ? room + Tolerance : float.PositiveInfinity, paintedSize);
        if (look.Wraps) Balance(room);
        else if (block.Width > room + Tolerance) Shrink(room);
    }

    private void ArrangeIn(float width, float size)
    {
        var look = arranged.Look;
        var density = arranged.Density;
        var form = new TextForm(look.Font, size * density, look.Outline * density * size / look.FontSize, look.Leading, density);
        block.Arrange(arranged.Text, isLiteral, form, width);
    }

    /// <summary>Makes the lines of centred text about equally long: takes the smallest width that adds no line and breaks no further word.</summary>
    private void Balance(float room)
    {
        if (block.LineCount < 2 || float.IsInfinity(room) || Alignment.X != 0.5f) return;
        var lines = block.LineCount;
        var tornWords = block.TornWords;
        const float minShare = 0.4f, precision = 4;
        float min = room * minShare, max = room + Tolerance;
        while (max - min > precision)
        {
            var middle = (min + max) / 2;
            ArrangeIn(middle, paintedSize);
            if (block.LineCount > lines || block.TornWords > tornWords || block.Width > middle) min = middle;
            else max = middle;
        }
        ArrangeIn(max, paintedSize);
    }

    private void Shrink(float room)
    {
        if (room <= 0) return;
        var fitting = paintedSize * room / block.Width;
        var size = MathF.Min(paintedSize, Sizes[^1]);
        foreach (var candidate in Sizes)
        {
            if (candidate > fitting || candidate > paintedSize) continue;
            size = candidate;
            break;
        }
        ArrangeIn(float.PositiveInfinity, size);
        if (block.Width <= room + Tolerance) return;
        block.CutTo(room);
        IsCut = true;
    }

    /// <summary>Paints the letters in the font size from now on, if that has stopped changing.</summary>
    private void UpdatePaintedSize()
    {
        var size = FontSize;
        if (size != lastSize)
        {
            lastSize = size;
            changedFrame = Clock.Frame;
        }
        if (paintedSize <= 0 || Clock.Frame - changedFrame > 1) paintedSize = MathF.Max(1, size);
    }

    private Vector2 Alignment => (Element.Look.Align ?? Anchor.Centre).AttachmentPoint();

    /// <summary>Returns the upper edge of the first line. On a button, labels are centred in the visible part above the lip.</summary>
    private float TopOf(Rect box, float density, float scale)
    {
        var lip = (Element.Look.Surface?.Lip ?? 0) * density;
        var free = box.Height - lip - (padding.Y + padding.W) * density - block.Height * scale;
        return box.Top - padding.Y * density - free * (1 - Alignment.Y);
    }

    /// <summary>Returns where the letters of a line begin. The icon stands on their left.</summary>
    private float LeftOf(TextLine line, Rect box, float density, float scale)
    {
        var iconWidth = IconRoom * density;
        var free = box.Width - (padding.X + padding.Z) * density - iconWidth - line.Width * scale;
        return box.Left + padding.X * density + iconWidth + free * Alignment.X;
    }

    private void DrawLetters(UIBatch batch, Rect box, float scale, bool isOutline, Vector4 top, Vector4 bottom)
    {
        var lineTop = TopOf(box, batch.Density, scale);
        var remaining = visibleCharacters;
        foreach (var line in block.Lines)
        {
            var lineLeft = LeftOf(line, box, batch.Density, scale);
            foreach (ref readonly var letter in block.LettersOf(line))
            {
                if (remaining-- <= 0) return;
                var capHeight = letter.Letters.CapHeight * scale;
                var baseline = batch.SnapY(lineTop - (line.Height * scale + capHeight) / 2);
                var x = lineLeft + letter.X * scale;
                var fraction = scale == 1 ? batch.FractionOfPixel(x) : 0;
                var letterImage = isOutline ? letter.Letter.Outline(fraction) : letter.Letter.Shape(fraction);
                if (letterImage.Image is not { } pixels) continue;
                var height = pixels.Height * scale;
                var target = new Rect(x - fraction + letterImage.X * scale, baseline - letterImage.Y * scale - height, pixels.Width * scale, height);
                Vector4 upper = top, lower = bottom;
                if (!isOutline && letter.Colour is { } tagColour) upper = lower = tagColour with { W = tagColour.W * top.W };
                if (upper != lower)
                {
                    // The gradient runs over the height of capital letters, whatever the height of this one.
                    upper = Shade(top, bottom, (target.Top - baseline) / capHeight);
                    lower = Shade(top, bottom, (target.Bottom - baseline) / capHeight);
                }
                batch.Draw(pixels, new Rect(0, 0, pixels.Width, pixels.Height), target, upper, lower);
            }
            lineTop -= line.Height * scale;
        }
    }

    /// <summary>Returns the colour at a height above the base line, where 1 is the height of capitals.</summary>
    private static Vector4 Shade(Vector4 top, Vector4 bottom, float height) => Vector4.Lerp(bottom, top, Num.Clamp01(height));

    private void DrawIcon(UIBatch batch, Look look, Vector2 position, float scale)
    {
        var shown = Sprite!;
        var pixels = (int)MathF.Round(IconSize / scale * batch.Density);
        var tone = shown.TakesTone ? look.PictureTone ?? look.Tone : Tone.None;
        var wanted = (shown, tone, pixels);
        if (icon is null or { IsFreed: true } || iconFor != wanted)
        {
            icon = UIImage.Paint(shown, tone, pixels, pixels, batch.Density);
            iconFor = wanted;
        }
        var size = pixels * scale;
        var corner = batch.Snap(new Vector2(position.X - IconRoom * batch.Density, position.Y - (block.Lines[0].Height * scale + size) / 2));
        batch.Draw(icon, new Rect(corner.X, corner.Y, size, size), Colours.White with { W = (colour?.W ?? 1) * Alpha });
    }
}
