namespace Client;

/// <summary>Lets the player type a gift code, and gives him the rewards for it.</summary>
public sealed class GiftCodeWnd : WindowComponent
{
    public UIInput InputFieldName = null!;

    public override void Init()
    {
        base.Init();
        InputFieldName.Focus();
    }

    /// <summary>Redeems the code. The window also closes if the code is refused, with a message that says why.</summary>
    private void OnClickButtonConfirm()
    {
        if (InputFieldName.Text == "")
        {
            InputFieldName.Focus();
            return;
        }
        ChangePlayer<List<Reward>>(EOpCode.RequestGiftCodeCmd, new GiftCodeRequest(InputFieldName.Text), ResourceRules.ApplyRewards, rewards =>
        {
            ShowRewards(rewards);
            OnClickButtonClose();
        }, refused: error =>
        {
            Tip(error);
            OnClickButtonClose();
        });
    }
}
