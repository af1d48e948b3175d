namespace Client;

/// <summary>Shows an error that the player has to confirm.</summary>
public sealed class ErrorWnd : WindowComponent
{
    /// <summary>Keys of connection errors begin like this; their texts are followed by a line that says that nothing is lost.</summary>
    private const string Connection = "net.", Safe = "ui.error.safe";

    public UIText TextTitle = null!, TextContent = null!;

    private Action? actionConfirm;

    public Action? ActionConfirm { set => actionConfirm = value; }

    public override EWindowOrder OrderLayer => EWindowOrder.Error;

    /// <summary>An error ends the waiting for an answer: the mask over the screen would cover its button.</summary>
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
