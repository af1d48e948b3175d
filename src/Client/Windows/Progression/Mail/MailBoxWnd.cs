namespace Client;

/// <summary>Lists the player's mails.</summary>
public sealed class MailBoxWnd : WindowComponent
{
    public UIElement Root = null!;

    /// <summary>Shown when there are no mails, and when there are some.</summary>
    public UIElement RootNull = null!, RootMail = null!;
    public MailBoxItem MailBoxItem = null!;

    /// <summary>The list of the server, without the mails whose attachments were taken since.</summary>
    [NotCopied] public MailBox MailBox { get; private set; } = new();

    public override void Init()
    {
        base.Init();
        LoadData<MailBox>(Root, EOpCode.RequestMailBoxCmd, new MailBoxRequest(), answer =>
        {
            MailBox = answer;
            ShowList();
        });
    }

    public override void UnInit()
    {
        RedPointManager.Instance.Request();
        base.UnInit();
    }

    /// <summary>Removes a mail whose attachments were taken.</summary>
    public void Remove(MailData mail)
    {
        MailBox.Mails.Remove(mail.Id);
        ShowRest();
    }

    /// <summary>Shows the mails that are left. The server lists only the oldest ones, so others may follow when all of these were taken.</summary>
    private void ShowRest()
    {
        ShowList();
        if (MailBox.Mails.Count == 0) ReloadData();
    }

    private void ShowList()
    {
        RootNull.SetActive(MailBox.Mails.Count == 0);
        RootMail.SetActive(MailBox.Mails.Count > 0);
        MailBoxItem.Fill(MailBox.Mails.Values, static (row, mail) => row.Bind(mail));
    }

    private void OnClickButtonMailBox(MailBoxItem row)
    {
        if (row.MailData is { } mail) OpenInPlace<MailBoxInfoWnd>(window => window.Bind(mail));
    }

    private void OnClickButtonAutoClaim()
    {
        List<Reward> rewards = [.. MailBox.Mails.Values.SelectMany(mail => mail.Attachments).Select(goods => new Reward(goods))];
        ChangePlayer(EOpCode.RequestPickAllMailCmd, new PickAllMailRequest(), player => ResourceRules.ApplyRewards(player, rewards), () =>
        {
            ShowRewards(rewards);
            MailBox.Mails.Clear();
            if (!IsDestroyed) ShowRest();
        });
    }
}
