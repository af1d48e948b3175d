namespace Client;

/// <summary>A tip of the battle.</summary>
public sealed class FightTipWnd : TipWnd
{
    public override EWindowOrder OrderLayer => EWindowOrder.UI2;

    public void SetMessage(string message) => Float(message, () => Window<FightTipWnd>.Close(true));
}
