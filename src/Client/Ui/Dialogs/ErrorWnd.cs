namespace Client;

/// <summary>Shows an error that the player has to confirm.</summary>
public sealed class ErrorWnd : WindowComponent
{
    /// <summary>Beginning of the keys of connection errors, and key of the line that follows their texts: it says that nothing is lost.</summary>
    private const string ConnectionPrefix = "net.", NothingLostKey = "ui.error.safe";

    public UIText TextTitle = null!, TextContent = null!;

    private Action? actionConfirm;

    public Action? ActionConfirm { set => actionConfirm = value; }

    public override EWindowOrder OrderLayer => EWindowOrder.Error;

    /// <summary>Also ends the waiting for an answer, because the windows that block touches would cover the button of this one.</summary>
    public override void Init()
    {
        base.Init();
        UIHelper.HideRequestIndicator();
        Window<PaymentWnd>.Close();
        AudioPoolManager.Instance.PlaySound("snd/error");
    }

    public void SetMessage(string key)
    {
        var texts = LanguageManager.Instance;
        TextContent.Text = texts.GetValue(key) + (key.StartsWith(ConnectionPrefix) ? "\n" + texts.GetValue(NothingLostKey) : "");
    }

    public void OnClickButtonConfirm()
    {
        OneShot.Run(ref actionConfirm);
        Window<ErrorWnd>.Close();
    }
}
