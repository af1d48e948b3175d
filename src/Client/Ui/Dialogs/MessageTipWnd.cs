namespace Client;

/// <summary>A tip of the whole game. It stays for the next one, unseen.</summary>
public sealed class MessageTipWnd : TipWnd
{
    public override EWindowOrder OrderLayer => EWindowOrder.Error;

    public void BindMessage(string message)
    {
        AudioPoolManager.Instance.PlaySound("snd/tip");
        Float(message, Window<MessageTipWnd>.Hide);
        Window<MessageTipWnd>.Show();
    }
}
