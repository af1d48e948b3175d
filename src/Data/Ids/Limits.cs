namespace Data;

/// <summary>Limits that the windows show and the server enforces.</summary>
public static class Limits
{
    /// <summary>Entries in the bag. With more than these, chests with equipment cannot be opened.</summary>
    public const int Bag = 1000;

    /// <summary>Maximum number of chests that can be opened at once, with keys or for gems.</summary>
    public const int Keys = 30;

    /// <summary>Days for which mails are kept.</summary>
    public const int MailDays = 30;
}
