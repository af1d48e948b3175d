namespace Engine;

/// <summary>
/// Text with markup: &lt;color=#RRGGBB&gt;, &lt;size=n&gt; and &lt;link=id&gt;, each closed by &lt;/...&gt;. A line that is too long for its
/// element gets smaller and is cut with dots at last; styles with "wrap" break it instead.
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
    private int visible = int.MaxValue;

    /// <summary>A language key. What code writes takes its place.</summary>
    [Authored("text")]
    public string? Key
    {
        get => key;
        set
        {
            (key, written, translated, isLiteral) = (value, null, null, false);
            Changed();
        }
    }

    [Authored("content")]
    public string Text
    {
        get => written ?? Translated;
        set
        {
            if (written == value && !isLiteral) return;
            (written, isLiteral) = (value ?? "", false);
            Changed();
        }
    }

    /// <summary>Its end is missing, since there is no room for it.</summary>
    public bool IsCut { get; private set; }

    /// <summary>Of the whole text; that of its style where nothing was set.</summary>
    [Authored("own-colour")]
    public Vector4 Colour
    {
        get => colour ?? Element.Look.Top;
        set => colour = value;
    }

    /// <summary>1 where it can be seen completely.</summary>
    [Copied]
    public float Alpha = 1;

    /// <summary>In canvas units; that of its style where nothing was set.</summary>
    [Authored("own-size")]
    public float FontSize
    {
        get => fontSize ?? Element.Look.FontSize;
        set
        {
            if (fontSize == value) return;
            fontSize = value;
            Changed();
        }
    }

    /// <summary>Room at its left, top, right and bottom; two numbers for the sides and for top and bottom.</summary>
    public Vector4 Padding
    {
        get => padding;
        set
        {
            padding = value;
            Changed();
        }
    }

    /// <summary>An icon before the text: its address, or a symbol with or without a tone ("house:gold").</summary>
    public string? Picture
    {
        get => picture;
        set
        {
            (picture, sprite) = (value, null);
            Changed();
        }
    }

    /// <summary>The icon itself.</summary>
    public Sprite? Sprite
    {
        get => sprite ??= picture is null ? null : UI.FindSprite(picture);
        set
        {
            (picture, sprite) = (null, value);
            Changed();
        }
    }

    /// <summary>Only the first so many are shown, as if typed.</summary>
    public int VisibleCharacters
    {
        get => visible;
        set => visible = value;
    }

    /// <summary>Blanks count, tags do not.</summary>
    public int CharacterCount
    {
        get
        {
            Arrange(Element.Density, WidthFor(Element.Size));
            return block.Count;
        }
    }

    /// <summary>The room that the text needs: at the element's width where it wraps.</summary>
    public Vector2 PreferredSize => Natural(Element.Size, !Element.Look.Wraps);

    private UIElement Element => (UIElement)Transform;

    /// <summary>Shows a text as it is written, tags too: names and everything else that players write.</summary>
    public void Literal(string text)
    {
        if (written == text && isLiteral) return;
        (written, isLiteral) = (text ?? "", true);
        Changed();
    }

    /// <summary>The id of the link that is shown at a point of the screen, as a camera sees it.</summary>
    public string? LinkAt(Vector2 point, SceneCamera? camera)
    {
        if (!UI.ScreenToLocal(Element, point, camera, out var place)) return null;
        var density = Element.Density;
        Arrange(density, WidthFor(Element.Size));
        place *= density;
        var box = Element.Rect * density;
        var top = TopOf(box, density, 1);
        foreach (var line in block.Lines)
        {
            var left = LeftOf(line, box, density, 1);
            foreach (var letter in block.LettersOf(line))
            {
                if (letter.Link < 0 || place.Y > top || place.Y < top - line.Height) continue;
                if (place.X >= left + letter.X && place.X <= left + letter.X + letter.Letter.Advance) return block.LinkOf(letter);
            }
            top -= line.Height;
        }
        return null;
    }

    /// <summary>How far from the element's left edge a letter begins, or the text ends.</summary>
    internal float PlaceOf(int index)
    {
        var density = Element.Density;
        Arrange(density, WidthFor(Element.Size));
        var line = block.Lines[0];
        var letters = block.LettersOf(line);
        var x = index < letters.Length ? letters[index].X : letters.Length == 0 ? 0 : letters[^1].X + letters[^1].Letter.Advance;
        return (LeftOf(line, Element.Rect * density, density, 1) + x) / density - Element.Rect.Left;
    }

    private void Changed()
    {
        if (Object is not null && (Element.FitsWidth || Element.FitsHeight)) Element.Unsettle();
    }
}
