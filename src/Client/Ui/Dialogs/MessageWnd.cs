/*
 * Callers set a text and a button style, and may set an action for each button; both click
 * handlers end in Answer, which runs the matching action and then closes the window.
 */
namespace Client;

/// <summary>Shows a message or a question with one or two buttons.</summary>
public sealed class MessageWnd : WindowComponent
{
    public UIText TextTitle = null!, TextContent = null!;
    public UIButton ButtonConfirm = null!, ButtonCancel = null!;

    private Action? actionConfirm, actionCancel;

    public Action? ActionConfirm { set => actionConfirm = value; }

    public Action? ActionCancle { set => actionCancel = value; }

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public void SetMessage(string content) => SetMessage(content, EMessageStyle.OK_CANCEL);

    public void SetMessage(string content, EMessageStyle style)
    {
        TextContent.Text = content;
        SetWindowStyle(style);
    }

    public void SetWindowStyle(EMessageStyle style)
    {
        // Only OK_CANCEL counts as a question. OK, for example, gives the title "ui.notice" and a
        // single button with "ui.ok", since each button is hidden just by the style that names the
        // other.
        var isQuestion = style == EMessageStyle.OK_CANCEL;
        TextTitle.Key = isQuestion ? "ui.message" : "ui.notice";
        ButtonConfirm.Get<UIText>()!.Key = isQuestion ? "ui.yes" : "ui.ok";
        ButtonConfirm.SetActive(style != EMessageStyle.CANCLE);
        ButtonCancel.SetActive(style != EMessageStyle.OK);
    }

    public void OnClickButtonCancel() => Answer(ref actionCancel);

    private void OnClickButtonConfirm() => Answer(ref actionConfirm);

    /// <summary>
    /// Takes the action by ref, so that OneShot.Run works on the window's own field and not on a
    /// copy.
    /// </summary>
    private static void Answer(ref Action? action)
    {
        OneShot.Run(ref action);
        Window<MessageWnd>.Close();
    }
}
