namespace Client;

/// <summary>Says what went wrong.</summary>
public sealed class ErrorWnd : WindowComponent
{
    /// <summary>Texts about the connection end with what is safe.</summary>
    private const string Connection = "net.", Safe = "ui.error.safe";

    public UIText TextTitle = null!, TextContent = null!;

    private Action? actionConfirm;

    public Action? ActionConfirm { set => actionConfirm = value; }

    public override EWindowOrder OrderLayer => EWindowOrder.Error;

    /// <summary>Whoever waited for an answer has it now.</summary>
    public override void Init()
    {
        base.Init();
        UIHelper.HideRequestIndicator();
        AudioPoolManager.Instance.PlaySound("snd/error");
    }

    public void SetMessage(string key)
    {
        var texts = LanguageManager.Instance;
        TextContent.Text = texts.GetValue(key) + (key.StartsWith(Connection) ? "\n" + texts.GetValue(Safe) : "");
    }

    public void OnClickButtonConfirm()
    {
        OneShot.Run(ref actionConfirm);
        Window<ErrorWnd>.Close(true);
    }
}
