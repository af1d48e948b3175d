namespace Client;

/// <summary>Shows tips that lie over everything. Between two tips the window is only hidden, not closed.</summary>
public sealed class MessageTipWnd : TipWnd
{
    public override EWindowOrder OrderLayer => EWindowOrder.Error;

    public void BindMessage(string message)
    {
        AudioPoolManager.Instance.PlaySound("snd/tip");
        ShowText(message, Window<MessageTipWnd>.Hide);
        Window<MessageTipWnd>.Show();
    }
}
