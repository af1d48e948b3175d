namespace Server;

/// <summary>Lists the player's mails and gives what is attached to them.</summary>
internal static class MailOperations
{
    public static void AddTo(OperationTable table)
    {
        table.AddChange<MailBoxRequest>(List);
        table.AddChange<PickMailRequest>((session, request) => Pick(session.Account, mail => mail.Id == request.Ident));

        // Takes only mails that the player has seen in the list. Newer ones stay.
        table.AddChange<PickAllMailRequest>((session, _) => Pick(session.Account, mail => mail.Id <= session.Account.LastListedMailId));
    }

    private static Answer List(Session session, MailBoxRequest request)
    {
        var box = PostOffice.List(session.Account);
        if (box.Mails.Count > 0) session.Account.LastListedMailId = box.Mails.Keys.Max();
        return Answer.With(box);
    }

    private static Answer Pick(Account account, Func<MailData, bool> isChosen)
    {
        var picked = account.Mail.Mails.Values.Where(isChosen).ToList();
        if (picked.Count == 0) return Refusal.Claimed;
        foreach (var mail in picked)
        {
            ResourceRules.ApplyRewards(account.Player, mail.Attachments);
            account.Mail.Mails.Remove(mail.Id);
        }
        return Answer.Done;
    }
}
