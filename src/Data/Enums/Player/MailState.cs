namespace Data;

/// <summary>What the player has done with a mail. All mails in the list are new: the server deletes a mail when the player takes its attachments.</summary>
public enum MailState
{
    NewMail = 0,
    MarkRead = 1,
    MarkPick = 2,
}
