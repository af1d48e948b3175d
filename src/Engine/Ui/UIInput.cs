namespace Engine;

/// <summary>A field for one line of text. It does not read tags in what players write. While it is empty, it shows the text of its layout.</summary>
public sealed class UIInput : UIControl
{
    /// <summary>Share of each second for which a blinking caret is visible.</summary>
    private const float BlinkShare = 0.6f;

    /// <summary>The field that gets what the player types, and the one that got it last.</summary>
    private static UIInput? focused, lastFocused;

    /// <summary>Index in the text before which the next character is inserted; now and in the last frame.</summary>
    private int caret, lastCaret;

    /// <summary>Time at which the caret last started to blink, in seconds. It blinks from then on.</summary>
    private float blinkStart;

    [Copied]
    private string text = "";

    [Copied]
    private UIElement? caretImage;

    [Copied]
    private UIEvent change = new(), end = new(), submit = new();

    /// <summary>Largest number of characters.</summary>
    [Copied]
    public int Limit = 64;

    /// <summary>Raised when the text changes, whether by typing or by code.</summary>
    public UIEvent Change => change;

    /// <summary>Raised when the player leaves the field.</summary>
    public UIEvent End => end;

    /// <summary>Raised when the player presses Enter in the field.</summary>
    public UIEvent Submit => submit;

    public string Text
    {
        get => text;
        set
        {
            value = Clean(value ?? "", Limit);
            if (text == value) return;
            text = value;
            caret = value.Length;
            Show();
            change.Raise(Object);
        }
    }

    /// <summary>Whether keys are used for typing at the moment, and not for the hero.</summary>
    public static bool IsTyping => focused.OrNull() is not null;

    public bool IsFocused => focused.OrNull() == this;

    /// <summary>Makes this the field that gets what the player types.</summary>
    public void Focus()
    {
        if (IsFocused || !IsUsable) return;
        Leave();
        focused = lastFocused = this;
        caret = text.Length;
    }

    /// <summary>Adds text to the field that was used last. The input method had still held it back when the player left the field.</summary>
    public static void Finish(string word)
    {
        if (lastFocused.OrNull() is { IsUsable: true } line) line.Add(word);
    }

    /// <summary>Ends typing, whichever field it was in.</summary>
    internal static void Leave()
    {
        var left = focused.OrNull();
        focused = null;
        left?.end.Raise(left.Object);
    }

    protected internal override void WhenRead(TemplateReader reader)
    {
        if (Styles.Has("input-caret")) caretImage = (UIElement)reader.AddPart(Object, "Image", "Caret", "input-caret").Transform;
        Element.Blocks = true;
        ShowState();
    }

    protected internal override void WhenClicked(PointerEvent press) => Focus();

    protected internal override void WhenDisabled()
    {
        if (IsFocused) Leave();
    }

    protected internal override void WhenFrame(float delta)
    {
        if (IsFocused) Type();
        ShowCaret();
    }

    /// <summary>Puts a text on one line, and cuts it where there is no more room.</summary>
    private static string Clean(string text, int maxLength)
    {
        text = text.Replace("\r", "").Replace('\n', ' ').Replace('\t', ' ');
        if (text.Length <= maxLength) return text;
        return maxLength > 0 && char.IsHighSurrogate(text[maxLength - 1]) ? text[..(maxLength - 1)] : text[..Math.Max(0, maxLength)];
    }

    private void Type()
    {
        Add(Device.TypedText);
        if (Device.IsTyped(Key.Backspace) && caret > 0) Put(text.Remove(Before(caret), caret - Before(caret)), Before(caret));
        if (Device.IsTyped(Key.Delete) && caret < text.Length) Put(text.Remove(caret, After(caret) - caret), caret);
        if (Device.IsTyped(Key.Left)) caret = Before(caret);
        if (Device.IsTyped(Key.Right)) caret = After(caret);
        if (Device.IsTyped(Key.Home)) caret = 0;
        if (Device.IsTyped(Key.End)) caret = text.Length;
        if (!Device.IsPressed(Key.Enter)) return;
        Leave();
        submit.Raise(Object);
    }

    private void Add(string newText)
    {
        if (Clean(newText, Limit - text.Length) is { Length: > 0 } typed) Put(text.Insert(caret, typed), caret + typed.Length);
    }

    private void Put(string newText, int index)
    {
        Text = newText;
        caret = Math.Clamp(index, 0, text.Length);
    }

    /// <summary>Returns the index of the letter before this index. Some letters take two characters of the string.</summary>
    private int Before(int index) => index <= 0 ? 0 : index > 1 && char.IsLowSurrogate(text[index - 1]) ? index - 2 : index - 1;

    /// <summary>Returns the index after the letter that begins at this index.</summary>
    private int After(int index) => index >= text.Length ? text.Length : index + 1 < text.Length && char.IsHighSurrogate(text[index]) ? index + 2 : index + 1;

    private int CountLettersBeforeCaret()
    {
        var count = 0;
        for (var index = 0; index < caret; index = After(index)) count++;
        return count;
    }

    protected override void ShowState() => Element.State = !Interactable ? "off" : text == "" ? "empty" : "";

    private void Show()
    {
        ShowState();
        if (Element.Text is not { } line) return;
        if (text == "") line.ShowKey();
        else line.Literal(text);
    }

    /// <summary>Shows the caret where the player types. It blinks, but never while it moves.</summary>
    private void ShowCaret()
    {
        if (caretImage is null) return;
        if (!IsFocused || caret != lastCaret)
        {
            lastCaret = caret;
            blinkStart = Clock.Unscaled;
        }
        var isShown = IsFocused && (Clock.Unscaled - blinkStart) % 1 < BlinkShare;
        if (caretImage.Object.Active != isShown) caretImage.Object.Active = isShown;
        if (!isShown || Element.Text is not { } line) return;
        // In an empty field the caret keeps a distance from the text of the layout.
        caretImage.At = caretImage.At with { X = line.PositionOf(CountLettersBeforeCaret()) - caretImage.SizeDelta.X * (text.Length == 0 ? 2 : 0.5f) };
    }
}
