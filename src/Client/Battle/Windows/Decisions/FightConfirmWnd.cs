namespace Client;

/// <summary>Asks a question during a battle. The player can also confirm by watching a video. Not used by the game.</summary>
public sealed class FightConfirmWnd : AnswerWnd
{
    protected override void Close() => Window<FightConfirmWnd>.Close();

    private void OnClickButtonConfirm() => Confirm();

    private void OnClickButtonAd() => AdManager.Instance.ShowRewardedAd(Confirm);
}
