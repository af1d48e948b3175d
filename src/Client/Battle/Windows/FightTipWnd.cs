namespace Client;

/// <summary>A short message during a battle.</summary>
public sealed class FightTipWnd : TipWnd
{
    public void SetMessage(string message) => ShowText(message, () => Window<FightTipWnd>.Close());
}
