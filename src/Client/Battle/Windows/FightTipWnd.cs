namespace Client;

/// <summary>A tip of the battle.</summary>
public sealed class FightTipWnd : TipWnd
{
    public void SetMessage(string message) => Float(message, () => Window<FightTipWnd>.Close(true));
}
