namespace Client;

/// <summary>A code that somebody gave the player, and the gift for it.</summary>
public sealed class GiftCodeWnd : WindowComponent
{
    public UIInput InputFieldName = null!;

    public override void Init()
    {
        base.Init();
        InputFieldName.Focus();
    }

    /// <summary>Closes in any case: a refusal is only told.</summary>
    private void OnClickButtonConfirm()
    {
        if (InputFieldName.Text == "")
        {
            InputFieldName.Focus();
            return;
        }
        Ask(EOpCode.RequestGiftCodeCmd, new GiftCodeRequest(InputFieldName.Text), reply =>
        {
            UIHelper.TakeRewards(reply.Get<List<Reward>>() ?? []);
            OnClickButtonClose();
        }, error =>
        {
            Tip(error);
            OnClickButtonClose();
        });
    }
}
