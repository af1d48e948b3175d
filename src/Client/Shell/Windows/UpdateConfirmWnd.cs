namespace Client;

/// <summary>Shows a message about the update, with a single button.</summary>
public sealed class UpdateConfirmWnd : WindowComponent
{
    public UIText TextContent = null!;
    public UIButton ButtonUpdate = null!;

    private Action? actionConfirm;

    /// <summary>Runs once, when the player has answered.</summary>
    public Action? ActionConfirm { set => actionConfirm = value; }

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public void SetMessage(string text) => TextContent.Text = text;

    private void OnClickButtonUpdate()
    {
        OneShot.Run(ref actionConfirm);
        Window<UpdateConfirmWnd>.Close();
    }
}
