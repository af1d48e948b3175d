namespace Client;

/// <summary>Letters to the player, and what was put into them.</summary>
public sealed class MailBoxWnd : WindowComponent
{
    public UIElement Root = null!, RootNull = null!, RootMail = null!;
    public MailBoxItem MailBoxItem = null!;

    /// <summary>As the server listed it, without the letters that were taken since.</summary>
    [NotCopied] public MailBox MailBox { get; private set; } = new();

    public override void Init()
    {
        base.Init();
        AskFirst<MailBox>(Root, EOpCode.RequestMailBoxCmd, new MailBoxRequest(), answer =>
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

    /// <summary>A letter was taken out of the box.</summary>
    public void Remove(MailData mail)
    {
        MailBox.Mails.Remove(mail.Id);
        ShowList();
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

    private void OnClickButtonAutoClaim() => Ask(EOpCode.RequestPickAllMailCmd, new PickAllMailRequest(), _ =>
    {
        UIHelper.ShowRewards([.. MailBox.Mails.Values.SelectMany(mail => ResourceRules.ApplyRewards(Player, mail.Attachments))]);
        MailBox.Mails.Clear();
        if (!IsDestroyed) ShowList();
    });
}
