namespace Data;

/// <summary>Reasons why the server refuses a request, as keys of the texts that the player sees.</summary>
public static class Refusal
{
    /// <summary>Nothing is refused: the request has succeeded, or would succeed.</summary>
    public const string None = "";

    /// <summary>The feature does not exist yet.</summary>
    public const string NotOpen = "srv.not_open";

    public const string Login = "srv.login", Version = "srv.version", BadRequest = "srv.bad_request";

    /// <summary>The player does not own the item.</summary>
    public const string NotOwned = "srv.not_owned";

    /// <summary>A condition is not met.</summary>
    public const string Locked = "srv.locked";

    /// <summary>An event is over, or a step is not reached yet.</summary>
    public const string Closed = "srv.closed";

    /// <summary>Attempts, levels or places are used up.</summary>
    public const string Limit = "srv.limit";

    /// <summary>No attempts are left against the world boss.</summary>
    public const string NoBossAttempts = "boss.none";

    public const string SoldOut = "srv.sold_out", Claimed = "srv.claimed", BagFull = "srv.bag_full", NotPaid = "srv.not_paid";

    /// <summary>The player has already paid for this, but does not have it yet.</summary>
    public const string OnItsWay = "pay.late";

    public const string NameBad = "srv.name_bad", NameUsed = "srv.name_used", GiftUnknown = "gift.unknown", GiftUsed = "gift.used";

    /// <summary>The player has tried too often in a short time.</summary>
    public const string Busy = "srv.busy";

    /// <summary>The player could not be saved.</summary>
    public const string Storage = "srv.storage";

    /// <summary>Why saving failed: the disk is full, or the folder is write-protected.</summary>
    public const string DiskFull = "srv.disk_full", ReadOnly = "srv.read_only";

    /// <summary>Another program on this machine already uses the same player data.</summary>
    public const string Running = "srv.running";

    /// <summary>Files of the game are damaged, so the server cannot start.</summary>
    public const string Damaged = "srv.damaged";

    /// <summary>Whether the cause lies in the machine, so that updating the game would not help.</summary>
    public static bool IsLocal(string refusal) => refusal is Storage or DiskFull or ReadOnly or Running or Damaged;
}
