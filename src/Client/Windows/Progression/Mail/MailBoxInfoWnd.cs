/*
 * Shows the mail given to Bind and lets the player take its attachments. Bind must come first:
 * until then, a click on the pick button does nothing.
 */
namespace Client;

/// <summary>Shows a mail and its attachments.</summary>
public sealed class MailBoxInfoWnd : WindowComponent
{
    public UIText TextTitle = null!, TextBody = null!;
    public UIElement StateInit = null!, StatePick = null!;
    public RewardItem RewardItem = null!;

    private MailData? mail;

    public void Bind(MailData data)
    {
        mail = data;
        TextTitle.Key = data.Title;
        TextBody.Text = MailBoxItem.BodyOf(data);
        StateInit.SetActive(data.State != MailState.MarkPick);
        StatePick.SetActive(data.State == MailState.MarkPick);
        RewardItem.Fill(data.Attachments);
    }

    private void OnClickButtonPick()
    {
        if (mail is not { } picked) return;
        // The rewards are built from the mail itself, and the same list is applied to the player
        // and shown.
        List<Reward> rewards = [.. picked.Attachments.Select(goods => new Reward(goods))];
        ChangePlayer(EOpCode.RequestPickMailCmd, new PickMailRequest(picked.Id), player => ResourceRules.ApplyRewards(player, rewards), () =>
        {
            // The mail list may be closed by now. If it is open, removing its last mail makes it
            // reload.
            Window<MailBoxWnd>.Instance?.Remove(picked);
            ShowRewards(rewards);
            OnClickButtonClose();
        });
    }
}
