using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>What a text is written with: lengths are pixels.</summary>
internal readonly record struct TextForm(string Font, float Size, float Edge, float Leading, float PixelsPerUnit);

/// <summary>A letter at its place in a line. Breaks and blanks have one too.</summary>
internal record struct PlacedLetter(Letters Letters, Letters.Letter Letter, float X, Vector4? Colour, int Link);

/// <param name="From">Its first letter.</param>
/// <param name="To">The first that is not in it any more.</param>
/// <param name="Width">Without blanks at its end.</param>
/// <param name="Height">Down to the next line.</param>
internal record struct TextLine(int From, int To, float Width, float Height);

/// <summary>A text broken into lines. Arranged again and again, it needs no new memory.</summary>
internal sealed class TextBlock
{
    /// <summary>In canvas units. Notices come from elsewhere: letters that no memory can hold would end the game.</summary>
    private const float LargestSize = 1000;

    private const string Stops = "、。，．！？…・", NeverFirst = Stops + "）」』】》〉：；ー％)!?,.:;%\"'”’]}", NeverLast = "（「『【《〈([{“‘";

    /// <summary>Tags that are still open, each with what was before it.</summary>
    private readonly List<(char Kind, Vector4? Colour, Letters Cut, int Link)> before = [];
    private readonly List<string> links = [];
    private PlacedLetter[] letters = [];
    private TextLine[] lines = [];

    private TextForm form;
    private Letters cut = null!;
    private Vector4? colour;
    private int link, lineStart, breakAt, foreignAt, gapAt, lastCode;
    private float x, lineHeight;
    private bool isJapanese;

    /// <summary>How many letters it has: tags are none.</summary>
    public int Count { get; private set; }

    public int LineCount { get; private set; }

    /// <summary>How many words had no room in one line.</summary>
    public int TornWords { get; private set; }

    public float Width { get; private set; }

    public float Height { get; private set; }

    public ReadOnlySpan<PlacedLetter> LettersOf(TextLine line) => letters.AsSpan(line.From, line.To - line.From);

    public ReadOnlySpan<TextLine> Lines => lines.AsSpan(0, LineCount);

    public string LinkOf(PlacedLetter letter) => links[letter.Link];

    /// <param name="text">With markup, unless it is literal.</param>
    /// <param name="isLiteral">Shows tags as they are written.</param>
    /// <param name="form">What it is written with.</param>
    /// <param name="width">Where lines end; infinite for a single one.</param>
    public void Arrange(string text, bool isLiteral, in TextForm form, float width)
    {
        (Count, LineCount, Width, Height, colour, link, lineStart, x, lineHeight) = (0, 0, 0, 0, null, -1, 0, 0, 0);
        (breakAt, foreignAt, gapAt, TornWords, isJapanese) = (0, 0, 0, 0, text.AsSpan().ContainsAnyInRange('\u3041', '\u30FA'));
        before.Clear();
        links.Clear();
        this.form = form;
        cut = Letters.Get(form.Font, form.Size, form.Edge);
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

    /// <summary>Ends the only line with dots, so that it is no wider than that.</summary>
    public void CutTo(float width)
    {
        var dot = cut['.'];
        var room = width - 3 * (dot.Advance + cut.Spacing);
        var last = lines[0].To;
        while (last > 1 && letters[last - 1].X + letters[last - 1].Letter.Advance > room) last--;
        while (last > 1 && letters[last - 1].Letter == cut[' ']) last--;
        (Count, lineStart, LineCount, Width, Height, x) = (last, 0, 0, 0, 0, letters[last - 1].X + letters[last - 1].Letter.Advance + cut.Spacing);
        for (var i = 0; i < 3; i++) Add('.', float.PositiveInfinity);
        EndLine(Count);
    }

    private void Add(int code, float width)
    {
        if (Count == letters.Length) Array.Resize(ref letters, Math.Max(8, Count * 2));
        var letter = cut[code == '\n' ? ' ' : code];
        lineHeight = MathF.Max(lineHeight, cut.Size * form.Leading);
        if (Count > lineStart && letters[Count - 1] is { } left && left.Letters == cut) x += left.Letter.KerningTo(letter);
        LookForBreakBefore(code);
        letters[Count++] = new PlacedLetter(cut, letter, x, colour, link);
        x += letter.Advance + cut.Spacing;
        if (code == '\n') EndLine(Count);
        else if (code == ' ') breakAt = Count;
        else if (x - cut.Spacing > width && Count - 1 > lineStart) EndLine(WhereWordsEnd());
        lastCode = code;
    }

    /// <summary>A word that is too long for a line is torn.</summary>
    private int WhereWordsEnd()
    {
        if (breakAt > lineStart) return breakAt;
        if (foreignAt > lineStart) return foreignAt;
        TornWords++;
        return gapAt > lineStart ? gapAt : Count - 1;
    }

    private void LookForBreakBefore(int code)
    {
        if (Count == lineStart || NeverFirst.Contains((char)code) || NeverLast.Contains((char)lastCode)) return;
        var gapBefore = gapAt;
        gapAt = Count;
        // Japanese has no blanks, but most of its words end in hiragana, and hardly any begins with it.
        var mayBreak = isJapanese
            ? Stops.Contains((char)lastCode) || IsHiragana(lastCode) && !IsHiragana(code)
            : IsIdeograph(code) || IsIdeograph(lastCode);
        // "お" and "ご" only make the next word polite, and belong to it.
        if (mayBreak) breakAt = isJapanese && lastCode is 'お' or 'ご' ? Math.Max(breakAt, gapBefore) : Count;
        else if (isJapanese && !IsHiragana(code) && IsKatakana(lastCode) != IsKatakana(code)) foreignAt = Count;
    }

    private static bool IsHiragana(int code) => code is >= 0x3041 and <= 0x309F;

    /// <summary>Foreign words are written so. Where nothing better comes, a line ends before or behind one.</summary>
    private static bool IsKatakana(int code) => code is >= 0x30A1 and <= 0x30FF;

    /// <summary>Chinese and Japanese letters, between which lines may break. Korean words stay whole.</summary>
    private static bool IsIdeograph(int code) => code is >= 0x2E80 and <= 0x9FFF or >= 0xF900 and <= 0xFAFF or >= 0xFF00 and <= 0xFFEF or >= 0x20000;

    /// <summary>Ends the line before that letter. Those behind it move into the next one.</summary>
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
        var height = lineHeight > 0 ? lineHeight : cut.Size * form.Leading;
        lines[LineCount++] = new TextLine(lineStart, to, width, height);
        Width = MathF.Max(Width, width);
        Height += height;
        var shift = to < Count ? letters[to].X : x;
        for (var i = to; i < Count; i++) letters[i].X -= shift;
        x -= shift;
        (lineStart, breakAt, lineHeight) = (to, to, to < Count ? cut.Size * form.Leading : 0);
    }

    /// <summary>Takes a tag at the start of the text. Returns its length; 0 when it is none, and then it is shown.</summary>
    private int ReadTag(ReadOnlySpan<char> text)
    {
        var end = text.IndexOf('>');
        if (end < 0) return 0;
        var tag = text[1..end];
        var value = tag[(tag.IndexOf('=') + 1)..];
        if (tag is "/color" or "/size" or "/link")
        {
            Close(tag[1]);
        }
        else if (tag.StartsWith("color=") && Colours.TryParse(value, out var written))
        {
            before.Add(('c', colour, cut, link));
            colour = written;
        }
        else if (tag.StartsWith("size=") && float.TryParse(value, CultureInfo.InvariantCulture, out var size) && size is > 0 and <= LargestSize)
        {
            before.Add(('s', colour, cut, link));
            var pixels = size * form.PixelsPerUnit;
            cut = Letters.Get(form.Font, pixels, form.Edge * pixels / form.Size);
        }
        else if (tag.StartsWith("link="))
        {
            before.Add(('l', colour, cut, link));
            link = links.Count;
            links.Add(value.ToString());
        }
        else
        {
            return 0;
        }
        return end + 1;
    }

    /// <summary>What a tag changed is again as it was before it.</summary>
    private void Close(char kind)
    {
        for (var i = before.Count - 1; i >= 0; i--)
        {
            if (before[i].Kind != kind) continue;
            if (kind == 'c') colour = before[i].Colour;
            else if (kind == 's') cut = before[i].Cut;
            else link = before[i].Link;
            before.RemoveAt(i);
            return;
        }
    }
}
