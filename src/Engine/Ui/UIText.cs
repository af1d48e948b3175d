namespace Engine;

/// <summary>
/// Text with markup: &lt;color=#RRGGBB&gt;, &lt;size=n&gt; and &lt;link=id&gt;, each closed by &lt;/...&gt;. A line that is too long for its element
/// gets smaller, and in the end is cut and closed with dots. Styles with "wrap" break it into several lines instead.
/// </summary>
public sealed partial class UIText : Component
{
    [Copied]
    private string? key, written, picture;

    [Copied]
    private bool isLiteral;

    [Copied]
    private Vector4? colour;

    [Copied]
    private float? fontSize;

    [Copied]
    private Vector4 padding;

    [Copied]
    private Sprite? sprite;

    [Copied]
    private int visibleCharacters = int.MaxValue;

    /// <summary>Language key of the text. It is replaced by what code writes into <see cref="Text"/>.</summary>
    [TemplateName("text")]
    public string? Key
    {
        get => key;
        set
        {
            key = value;
            ShowKey();
        }
    }

    [TemplateName("content")]
    public string Text
    {
        get => written ?? Translated;
        set
        {
            if (written == value && !isLiteral) return;
            written = value ?? "";
            isLiteral = false;
            InvalidateSize();
        }
    }

    /// <summary>Whether the end of the text is missing because there was no room for it.</summary>
    public bool IsCut { get; private set; }

    /// <summary>Colour of the whole text; that of its style unless it was set.</summary>
    [TemplateName("own-colour")]
    public Vector4 Colour
    {
        get => colour ?? Element.Look.Top;
        set => colour = value;
    }

    /// <summary>Opacity, 0 to 1.</summary>
    [Copied]
    public float Alpha = 1;

    /// <summary>Font size in canvas units; that of its style unless it was set.</summary>
    [TemplateName("own-size")]
    public float FontSize
    {
        get => fontSize ?? Element.Look.FontSize;
        set
        {
            if (fontSize == value) return;
            fontSize = value;
            InvalidateSize();
        }
    }

    /// <summary>Space at the left, top, right and bottom. Layouts may give two numbers: one for the sides, one for top and bottom.</summary>
    public Vector4 Padding
    {
        get => padding;
        set
        {
            padding = value;
            InvalidateSize();
        }
    }

    /// <summary>Icon before the text: the address of a picture, or a symbol with or without a tone ("house:gold").</summary>
    public string? Picture
    {
        get => picture;
        set
        {
            picture = value;
            sprite = null;
            InvalidateSize();
        }
    }

    /// <summary>The icon as a sprite.</summary>
    public Sprite? Sprite
    {
        get => sprite ??= picture is null ? null : UI.FindSprite(picture);
        set
        {
            picture = null;
            sprite = value;
            InvalidateSize();
        }
    }

    /// <summary>Number of letters that are shown, for text that appears letter by letter.</summary>
    public int VisibleCharacters
    {
        get => visibleCharacters;
        set => visibleCharacters = value;
    }

    /// <summary>Number of letters. Blanks count, tags do not.</summary>
    public int CharacterCount
    {
        get
        {
            Arrange(Element.Density, WidthFor(Element.Size));
            return block.Count;
        }
    }

    /// <summary>Size that the text needs. A text that wraps keeps the width of its element.</summary>
    public Vector2 PreferredSize => NaturalSize(Element.Size, !Element.Look.Wraps);

    private UIElement Element => (UIElement)Transform;

    /// <summary>Shows the text of the key again, instead of what code has written.</summary>
    public void ShowKey()
    {
        written = null;
        translated = null;
        isLiteral = false;
        InvalidateSize();
    }

    /// <summary>Shows a text exactly as it is written, including tags: for names and everything else that players write.</summary>
    public void Literal(string text)
    {
        if (written == text && isLiteral) return;
        written = text ?? "";
        isLiteral = true;
        InvalidateSize();
    }

    /// <summary>Returns the id of the link at a point of the screen, or null.</summary>
    public string? LinkAt(Vector2 point, SceneCamera? camera)
    {
        if (!UI.ScreenToLocal(Element, point, camera, out var position)) return null;
        var density = Element.Density;
        Arrange(density, WidthFor(Element.Size));
        position *= density;
        var box = Element.Rect * density;
        var top = TopOf(box, density, scale: 1);
        foreach (var line in block.Lines)
        {
            var left = LeftOf(line, box, density, scale: 1);
            foreach (var letter in block.LettersOf(line))
            {
                if (letter.Link < 0 || position.Y > top || position.Y < top - line.Height) continue;
                if (position.X >= left + letter.X && position.X <= left + letter.X + letter.Letter.Advance) return block.LinkOf(letter);
            }
            top -= line.Height;
        }
        return null;
    }

    /// <summary>Distance from the element's left edge to the start of a letter, or to the end of the text if the index is beyond it.</summary>
    internal float PositionOf(int index)
    {
        var density = Element.Density;
        Arrange(density, WidthFor(Element.Size));
        var line = block.Lines[0];
        var letters = block.LettersOf(line);
        var x = index < letters.Length ? letters[index].X : letters.Length == 0 ? 0 : letters[^1].X + letters[^1].Letter.Advance;
        return (LeftOf(line, Element.Rect * density, density, scale: 1) + x) / density - Element.Rect.Left;
    }

    /// <summary>Has the element laid out again if it is sized by this text.</summary>
    private void InvalidateSize()
    {
        if (Object is not null && (Element.FitsWidth || Element.FitsHeight)) Element.InvalidateLayout();
    }
}
