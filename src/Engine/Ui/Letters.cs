using SkiaSharp;

namespace Engine;

/// <summary>
/// The letters of a font in one size and with one width of outline. Capitals are a whole number of pixels high, and letters can start at each quarter
/// of a pixel, so text is sharp at every size. Outlines are separate, hollow letters, so that fading text does not turn grey.
/// </summary>
internal sealed class Letters
{
    /// <summary>Number of positions within a pixel for which letters are painted.</summary>
    private const int PositionsPerPixel = 4;

    private static readonly Dictionary<(string Font, string Next, float Size, float Edge), Letters> Cache = [];

    private readonly Dictionary<int, Letter> letters = [];
    private readonly Font font;

    /// <summary>Name of the font that is searched first for letters that this one lacks.</summary>
    private readonly string next;
    private readonly float edge;

    private Letters(Font font, string next, float size, float edge)
    {
        this.font = font;
        this.next = next;
        this.edge = edge;
        CapHeight = MathF.Max(1, MathF.Round(font.CapHeight * size));
        Size = CapHeight / font.CapHeight;
    }

    /// <summary>Height of capitals, in pixels.</summary>
    public float CapHeight { get; }

    /// <summary>Font size in pixels, adjusted slightly so that capitals are a whole number of pixels high.</summary>
    public float Size { get; }

    /// <summary>Additional space between letters, which outlines need.</summary>
    public float Spacing => edge * 0.35f;

    /// <param name="font">Name of the font, such as "title".</param>
    /// <param name="size">Font size in pixels.</param>
    /// <param name="edge">Width of the outline in pixels; 0 for none.</param>
    public static Letters Get(string font, float size, float edge)
    {
        // Sizes are rounded to eighths of a pixel: nobody sees the difference, and similar sizes share their letters.
        var key = (font, Next: UI.FontOfLanguage(), Size: MathF.Round(size * 8) / 8, Edge: MathF.Round(edge * 8) / 8);
        return Cache.TryGetValue(key, out var known) ? known : Cache[key] = new Letters(Font.Get(font), key.Next, key.Size, key.Edge);
    }

    public Letter this[int code]
    {
        get
        {
            if (letters.TryGetValue(code, out var known)) return known;
            var owner = font.FontFor(code, next);
            return letters[code] = new Letter(owner, owner.InSize(Size), code, edge);
        }
    }

    /// <summary>A letter in the font that has it. It is painted for each quarter of a pixel at which it is needed.</summary>
    internal sealed class Letter
    {
        private readonly LetterImage[] shapes = new LetterImage[PositionsPerPixel], outlines = new LetterImage[PositionsPerPixel];
        private readonly Font owner;
        private readonly SKFont font;
        private readonly ushort glyph;
        private readonly float edge;

        public Letter(Font owner, SKFont font, int code, float edge)
        {
            this.owner = owner;
            this.font = font;
            this.edge = edge;
            glyph = font.GetGlyph(code);
            Advance = font.GetGlyphWidths([glyph])[0];
        }

        /// <summary>Distance from this letter to the next, in pixels.</summary>
        public float Advance { get; }

        public float KerningTo(Letter next) => owner == next.owner ? owner.Kerning(glyph, next.glyph) * font.Size : 0;

        /// <param name="part">Position of the letter's left end within its pixel, 0 to 1.</param>
        public LetterImage Shape(float part) => Find(shapes, (int)(part * PositionsPerPixel), outline: 0);

        public LetterImage Outline(float part) => Find(outlines, (int)(part * PositionsPerPixel), edge);

        private LetterImage Find(LetterImage[] images, int index, float outline)
        {
            var image = images[index];
            return image.IsPainted && image.Image is not { IsFreed: true } ? image : images[index] = Paint(index, outline);
        }

        private LetterImage Paint(int index, float outline)
        {
            var path = font.GetGlyphPath(glyph);
            if (path is null || path.IsEmpty) return new LetterImage { IsPainted = true };
            path.Offset((float)index / PositionsPerPixel, 0);
            var box = path.TightBounds;
            box.Inflate(outline + 1, outline + 1);
            int x = (int)MathF.Floor(box.Left), y = (int)MathF.Floor(box.Top);
            var key = (this, index, outline);
            var painted = Atlas.Get(key, (int)MathF.Ceiling(box.Right) - x, (int)MathF.Ceiling(box.Bottom) - y, 0, canvas =>
            {
                using var shape = path;
                canvas.Translate(-x, -y);
                if (outline == 0)
                {
                    canvas.Path(shape, Brush.Flat(Colours.White));
                    return;
                }
                canvas.Path(shape, Brush.Flat(Colours.White).Line(2 * outline));
                canvas.Path(shape, Brush.Cut());
                // The outline also reaches a little under the letter, whose soft edge would otherwise show the background.
                canvas.Path(shape, Brush.Flat(Colours.White).Line(1.5f));
            });
            return new LetterImage { IsPainted = true, Image = painted, X = x, Y = y };
        }
    }

    /// <summary>Image of a letter, and where its upper left corner lies from the letter's start on the base line, y downwards. Null for blanks.</summary>
    internal struct LetterImage
    {
        /// <summary>Whether the letter was painted already. Only then does null mean that it is a blank.</summary>
        public bool IsPainted;

        public AtlasImage? Image;
        public int X, Y;
    }
}
