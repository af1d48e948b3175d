namespace Client;

/// <summary>A mail in the list: its title, text, age and first attachments.</summary>
public sealed class MailBoxItem : TapCell
{
    /// <summary>Number of attachments for which there is room.</summary>
    private const int MaxAttachments = 2;

    public UIText TextTitle = null!, TextBody = null!, TextTime = null!;
    public RewardItem RewardItem = null!;

    [NotCopied] public MailData? MailData { get; private set; }

    public void Bind(MailData mail)
    {
        MailData = mail;
        TextTitle.Key = mail.Title;
        TextBody.Text = BodyOf(mail);
        var age = TimeHelper.ServerDateTime - TimeHelper.UnixTimeStamp(mail.SendTime);
        TextTime.Text = WriteAge(age) ?? "";
        RewardItem.Fill(mail.Attachments.Take(MaxAttachments));
    }

    /// <summary>Returns the text of a mail, with its parameters filled in.</summary>
    public static string BodyOf(MailData mail) => mail.Params.Count > 0
        ? LanguageManager.Instance.LanguageFormat(mail.Content, [.. mail.Params])
        : UI.Unescape(LanguageManager.Instance.GetValue(mail.Content));

    /// <summary>Returns the age in its largest unit, or null for less than a second.</summary>
    private static string? WriteAge(TimeSpan age) => (age.Days, age.Hours, age.Minutes, age.Seconds) switch
    {
        ( >= 1, _, _, _) => Ago("days", age.Days),
        (_, >= 1, _, _) => Ago("hours", age.Hours),
        (_, _, >= 1, _) => Ago("minutes", age.Minutes),
        (_, _, _, >= 1) => Ago("seconds", age.Seconds),
        _ => null,
    };

    private static string Ago(string unit, int count) => LanguageManager.Instance.LanguageFormat($"mail.{unit}", count);
}
