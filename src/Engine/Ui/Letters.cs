using SkiaSharp;

namespace Engine;

/// <summary>
/// The letters of a font in one size with one outline. Capitals are a whole number of pixels high and letters stand at quarters of a
/// pixel, so text is sharp at every size. An outline is a second, hollow letter, so that fading text does not turn grey.
/// </summary>
internal sealed class Letters
{
    private const int Places = 4;

    private static readonly Dictionary<(string Font, string Next, float Size, float Edge), Letters> Known = [];

    private readonly Dictionary<int, Letter> letters = [];
    private readonly Font font;
    private readonly string next;
    private readonly float edge;

    private Letters(Font font, string next, float size, float edge)
    {
        (this.font, this.next, this.edge) = (font, next, edge);
        Caps = MathF.Max(1, MathF.Round(font.Caps * size));
        Size = Caps / font.Caps;
    }

    /// <summary>Height of capitals, in pixels.</summary>
    public float Caps { get; }

    /// <summary>The font's size, moved by a hair for them.</summary>
    public float Size { get; }

    /// <summary>Outlines need a little air.</summary>
    public float Spacing => edge * 0.35f;

    /// <param name="font">Such as "title".</param>
    /// <param name="size">In pixels.</param>
    /// <param name="edge">Width of the outline in pixels; 0 for none.</param>
    public static Letters Get(string font, float size, float edge)
    {
        // Sizes that differ by less than one sees share their letters.
        var key = (font, Next: UI.FontOfLanguage(), Size: MathF.Round(size * 8) / 8, Edge: MathF.Round(edge * 8) / 8);
        return Known.TryGetValue(key, out var known) ? known : Known[key] = new Letters(Font.Get(font), key.Next, key.Size, key.Edge);
    }

    public Letter this[int code]
    {
        get
        {
            if (letters.TryGetValue(code, out var known)) return known;
            var owner = font.Having(code, next);
            return letters[code] = new Letter(owner, owner.InSize(Size), code, edge);
        }
    }

    /// <summary>A letter in its own font, painted at those quarters of a pixel where it was needed.</summary>
    internal sealed class Letter
    {
        private readonly Stamp[] shapes = new Stamp[Places], outlines = new Stamp[Places];
        private readonly Font owner;
        private readonly SKFont font;
        private readonly ushort glyph;
        private readonly float edge;

        public Letter(Font owner, SKFont font, int code, float edge)
        {
            (this.owner, this.font, this.edge) = (owner, font, edge);
            glyph = font.GetGlyph(code);
            Advance = font.GetGlyphWidths([glyph])[0];
        }

        /// <summary>In pixels, like all of this.</summary>
        public float Advance { get; }

        public float KerningTo(Letter next) => owner == next.owner ? owner.Kerning(glyph, next.glyph) * font.Size : 0;

        /// <param name="part">Where its left end stands in its pixel, 0 to 1.</param>
        public Stamp Shape(float part) => Find(shapes, (int)(part * Places), 0);

        public Stamp Outline(float part) => Find(outlines, (int)(part * Places), edge);

        private Stamp Find(Stamp[] stamps, int place, float line)
        {
            var stamp = stamps[place];
            return stamp.IsKnown && stamp.Painted is not { IsGone: true } ? stamp : stamps[place] = Paint(place, line);
        }

        private Stamp Paint(int place, float line)
        {
            using var path = font.GetGlyphPath(glyph);
            if (path is null || path.IsEmpty) return new Stamp { IsKnown = true };
            path.Offset((float)place / Places, 0);
            var box = path.TightBounds;
            box.Inflate(line + 1, line + 1);
            int x = (int)MathF.Floor(box.Left), y = (int)MathF.Floor(box.Top);
            var key = (this, place, line);
            var painted = Atlas.Get(key, (int)MathF.Ceiling(box.Right) - x, (int)MathF.Ceiling(box.Bottom) - y, 0, canvas =>
            {
                canvas.Translate(-x, -y);
                if (line == 0)
                {
                    canvas.Path(path, Brush.Flat(Colours.White));
                    return;
                }
                canvas.Path(path, Brush.Flat(Colours.White).Line(2 * line));
                canvas.Path(path, Brush.Cut());
                canvas.Path(path, Brush.Flat(Colours.White).Line(1.5f));
            });
            return new Stamp { IsKnown = true, Painted = painted, X = x, Y = y };
        }
    }

    /// <summary>A painted letter and where it begins from its place on the base line, y downwards. Blanks have no painting.</summary>
    internal struct Stamp
    {
        public bool IsKnown;
        public Painted? Painted;
        public int X, Y;
    }
}
