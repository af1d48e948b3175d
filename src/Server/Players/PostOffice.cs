namespace Server;

/// <summary>Sends, lists and deletes mails. Their titles and contents are keys of texts.</summary>
internal static class PostOffice
{
    private const int MaxMails = 50;

    public static void Send(Account account, string title, string content, IEnumerable<GoodsEntry> attachments, params List<string> arguments)
    {
        var mail = new MailData
        {
            Id = ++account.LastMailId,
            SendTime = TimeHelper.LocalSecond,
            Title = title,
            Content = content,
            Attachments = [.. attachments],
            Params = arguments,
        };
        account.Mail.Mails[mail.Id] = mail;
    }

    /// <summary>Returns the oldest mails, as many as fit into the list.</summary>
    public static MailBox List(Account account)
    {
        var box = new MailBox { UserId = account.Id };
        foreach (var mail in account.Mail.Mails.Values.Take(MaxMails)) box.Mails[mail.Id] = mail;
        return box;
    }

    /// <summary>Deletes old mails, but never those with something that was paid for.</summary>
    public static void StartDay(Account account)
    {
        var oldest = TimeHelper.LocalSecond - Limits.MailDays * TimeSpan.SecondsPerDay;
        var old = account.Mail.Mails.Values.Where(mail => mail.SendTime < oldest && !IsPaid(mail)).ToList();
        foreach (var mail in old) account.Mail.Mails.Remove(mail.Id);
    }

    private static bool IsPaid(MailData mail) => RechargeConfigTable.Instance.GetAll().Exists(offer => offer.MailTitle == mail.Title);
}
