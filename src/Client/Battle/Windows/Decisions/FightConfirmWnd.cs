namespace Client;

/// <summary>A question during a battle. Watching a video also confirms it.</summary>
public sealed class FightConfirmWnd : AnswerWnd
{
    protected override void Close() => Window<FightConfirmWnd>.Close(true);

    private void OnClickButtonConfirm() => Confirm();

    private void OnClickButtonAd() => AdManager.Instance.ShowRewardedAd(Confirm);
}
