using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>How a text is written: its font, size, outline and line spacing. Size and outline are in pixels.</summary>
internal readonly record struct TextForm(string Font, float Size, float Edge, float Leading, float PixelsPerUnit);

/// <summary>A letter and its position in a line. Line breaks and blanks count as letters.</summary>
internal record struct PlacedLetter(Letters Letters, Letters.Letter Letter, float X, Vector4? Colour, int Link);

/// <param name="From">Index of the first letter.</param>
/// <param name="To">Index after the last letter.</param>
/// <param name="Width">Width without the blanks at the end.</param>
/// <param name="Height">Distance down to the next line.</param>
internal record struct TextLine(int From, int To, float Width, float Height);

/// <summary>A text that is broken into lines. It keeps its memory for the next text.</summary>
internal sealed class TextBlock
{
    /// <summary>Largest size in tags, in canvas units. Notices may ask for any size, and letters too large for the memory would end the game.</summary>
    private const float MaxSize = 1000;

    private const string Stops = "、。，．！？…・", NeverFirst = Stops + "）」』】》〉：；ー％)!?,.:;%\"'”’]}", NeverLast = "（「『【《〈([{“‘";

    /// <summary>Tags that are still open, each with its first letter and the settings from before it.</summary>
    private readonly List<(char Kind, Vector4? Colour, Letters Font, int Link)> openTags = [];
    private readonly List<string> links = [];
    private PlacedLetter[] letters = [];
    private TextLine[] lines = [];

    private TextForm form;

    /// <summary>Font, size and outline of the next letters.</summary>
    private Letters font = null!;
    private Vector4? colour;
    private int link, lineStart, lastCode;

    /// <summary>Last indices at which the current line may break: between words, else beside a foreign word, else between any two letters.</summary>
    private int wordBreak, foreignBreak, letterBreak;
    private float x, lineHeight;
    private bool isJapanese;

    /// <summary>Number of letters, without tags.</summary>
    public int Count { get; private set; }

    public int LineCount { get; private set; }

    /// <summary>Number of line breaks inside words, which were too long for one line.</summary>
    public int TornWords { get; private set; }

    public float Width { get; private set; }

    public float Height { get; private set; }

    public ReadOnlySpan<PlacedLetter> LettersOf(TextLine line) => letters.AsSpan(line.From, line.To - line.From);

    public ReadOnlySpan<TextLine> Lines => lines.AsSpan(0, LineCount);

    public string LinkOf(PlacedLetter letter) => links[letter.Link];

    /// <param name="text">Text with markup, unless it is literal.</param>
    /// <param name="isLiteral">Whether tags are shown as they are written.</param>
    /// <param name="form">Font, size, outline and line spacing.</param>
    /// <param name="width">Width at which lines end; infinite for a single line.</param>
    public void Arrange(string text, bool isLiteral, in TextForm form, float width)
    {
        Count = 0;
        LineCount = 0;
        Width = 0;
        Height = 0;
        colour = null;
        link = -1;
        lineStart = 0;
        x = 0;
        lineHeight = 0;
        wordBreak = 0;
        foreignBreak = 0;
        letterBreak = 0;
        TornWords = 0;
        // Only Japanese uses these letters: hiragana and katakana.
        isJapanese = text.AsSpan().ContainsAnyInRange('\u3041', '\u30FA');
        openTags.Clear();
        links.Clear();
        this.form = form;
        font = Letters.Get(form.Font, form.Size, form.Edge);
        for (var i = 0; i < text.Length;)
        {
            if (!isLiteral && text[i] == '<' && ReadTag(text.AsSpan(i)) is > 0 and var length)
            {
                i += length;
                continue;
            }
            Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out var used);
            Add(rune.Value, width);
            i += used;
        }
        EndLine(Count);
    }

    /// <summary>Shortens the only line and ends it with dots, so that it fits into a width.</summary>
    public void CutTo(float width)
    {
        var dot = font['.'];
        var room = width - 3 * (dot.Advance + font.Spacing);
        var last = lines[0].To;
        while (last > 1 && letters[last - 1].X + letters[last - 1].Letter.Advance > room) last--;
        while (last > 1 && letters[last - 1].Letter == font[' ']) last--;
        Count = last;
        lineStart = 0;
        LineCount = 0;
        Width = 0;
        Height = 0;
        x = letters[last - 1].X + letters[last - 1].Letter.Advance + font.Spacing;
        for (var i = 0; i < 3; i++) Add('.', float.PositiveInfinity);
        EndLine(Count);
    }

    private void Add(int code, float width)
    {
        if (Count == letters.Length) Array.Resize(ref letters, Math.Max(8, Count * 2));
        var letter = font[code == '\n' ? ' ' : code];
        lineHeight = MathF.Max(lineHeight, font.Size * form.Leading);
        if (Count > lineStart && letters[Count - 1] is { } previous && previous.Letters == font) x += previous.Letter.KerningTo(letter);
        LookForBreakBefore(code);
        letters[Count++] = new PlacedLetter(font, letter, x, colour, link);
        x += letter.Advance + font.Spacing;
        if (code == '\n') EndLine(Count);
        else if (code == ' ') wordBreak = Count;
        else if (x - font.Spacing > width && Count - 1 > lineStart) EndLine(FindLineBreak());
        lastCode = code;
    }

    /// <summary>Returns the index at which the line breaks. A word that is too long for a whole line is broken inside.</summary>
    private int FindLineBreak()
    {
        if (wordBreak > lineStart) return wordBreak;
        if (foreignBreak > lineStart) return foreignBreak;
        TornWords++;
        return letterBreak > lineStart ? letterBreak : Count - 1;
    }

    private void LookForBreakBefore(int code)
    {
        if (Count == lineStart || NeverFirst.Contains((char)code) || NeverLast.Contains((char)lastCode)) return;
        var previousBreak = letterBreak;
        letterBreak = Count;
        // Japanese has no blanks, but most of its words end in hiragana, and hardly any begins with it: lines may break after hiragana.
        var mayBreak = isJapanese
            ? Stops.Contains((char)lastCode) || IsHiragana(lastCode) && !IsHiragana(code)
            : IsIdeograph(code) || IsIdeograph(lastCode);
        // "お" and "ご" are polite prefixes of the next word, so the line breaks before them.
        if (mayBreak) wordBreak = isJapanese && lastCode is 'お' or 'ご' ? Math.Max(wordBreak, previousBreak) : Count;
        else if (isJapanese && !IsHiragana(code) && IsKatakana(lastCode) != IsKatakana(code)) foreignBreak = Count;
    }

    private static bool IsHiragana(int code) => code is >= 0x3041 and <= 0x309F;

    /// <summary>Katakana is used for foreign words. If there is no better place, a line breaks before or after such a word.</summary>
    private static bool IsKatakana(int code) => code is >= 0x30A1 and <= 0x30FF;

    /// <summary>Whether the letter is Chinese or Japanese: lines may break between those. Korean words stay whole.</summary>
    private static bool IsIdeograph(int code) => code is >= 0x2E80 and <= 0x9FFF or >= 0xF900 and <= 0xFAFF or >= 0xFF00 and <= 0xFFEF or >= 0x20000;

    /// <summary>Ends the line before the letter at an index. The letters from there on move into the next line.</summary>
    private void EndLine(int to)
    {
        if (LineCount == lines.Length) Array.Resize(ref lines, Math.Max(1, LineCount * 2));
        var width = 0f;
        for (var i = to - 1; i >= lineStart; i--)
        {
            if (letters[i].Letter == letters[i].Letters[' ']) continue;
            width = letters[i].X + letters[i].Letter.Advance;
            break;
        }
        var height = lineHeight > 0 ? lineHeight : font.Size * form.Leading;
        lines[LineCount++] = new TextLine(lineStart, to, width, height);
        Width = MathF.Max(Width, width);
        Height += height;
        var shift = to < Count ? letters[to].X : x;
        for (var i = to; i < Count; i++) letters[i].X -= shift;
        x -= shift;
        lineStart = to;
        wordBreak = to;
        lineHeight = to < Count ? font.Size * form.Leading : 0;
    }

    /// <summary>Reads a tag at the start of the text. Returns its length, or 0 if it is no known tag and is shown as text.</summary>
    private int ReadTag(ReadOnlySpan<char> text)
    {
        var end = text.IndexOf('>');
        if (end < 0) return 0;
        var tag = text[1..end];
        var value = tag[(tag.IndexOf('=') + 1)..];
        if (tag is "/color" or "/size" or "/link")
        {
            Close(kind: tag[1]);
        }
        else if (tag.StartsWith("color=") && Colours.TryParse(value, out var written))
        {
            openTags.Add(('c', colour, font, link));
            colour = written;
        }
        else if (tag.StartsWith("size=") && float.TryParse(value, CultureInfo.InvariantCulture, out var size) && size is > 0 and <= MaxSize)
        {
            openTags.Add(('s', colour, font, link));
            var pixels = size * form.PixelsPerUnit;
            font = Letters.Get(form.Font, pixels, form.Edge * pixels / form.Size);
        }
        else if (tag.StartsWith("link="))
        {
            openTags.Add(('l', colour, font, link));
            link = links.Count;
            links.Add(value.ToString());
        }
        else
        {
            return 0;
        }
        return end + 1;
    }

    /// <summary>Restores what the last open tag of a kind has changed.</summary>
    private void Close(char kind)
    {
        for (var i = openTags.Count - 1; i >= 0; i--)
        {
            if (openTags[i].Kind != kind) continue;
            if (kind == 'c') colour = openTags[i].Colour;
            else if (kind == 's') font = openTags[i].Font;
            else link = openTags[i].Link;
            openTags.RemoveAt(i);
            return;
        }
    }
}
