namespace Client;

/// <summary>The small print of a mode, a draw or an event.</summary>
public sealed class RuleWnd : WindowComponent
{
    public UIText TextTitle = null!, TextContent = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    /// <param name="key">Of the text, in which "\n" begins a line.</param>
    public void BindRule(string key)
    {
        TextTitle.Text = LanguageManager.Instance.GetValue("ui.rules");
        if (LanguageManager.Instance.GetValue(key) is { Length: > 0 } text) TextContent.Text = UI.Unescape(text);
    }

    public void BindMessage(string title, string content) => (TextTitle.Text, TextContent.Text) = (title, content);

    private void OnClickButtonClose() => Window<RuleWnd>.Close(true);
}
