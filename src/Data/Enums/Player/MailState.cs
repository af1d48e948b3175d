namespace Data;

/// <summary>What the player has done with a mail.</summary>
public enum MailState
{
    NewMail = 0,
    MarkRead = 1,
    MarkPick = 2,
}
