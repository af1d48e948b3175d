namespace Data;

/// <summary>Why the server refuses something: keys of texts for the player.</summary>
public static class Refusal
{
    /// <summary>The feature does not exist yet.</summary>
    public const string NotOpen = "srv.not_open";

    public const string Login = "srv.login", Version = "srv.version", BadRequest = "srv.bad_request";

    /// <summary>A thing is missing; a condition is; an event is over or a step not reached.</summary>
    public const string NotOwned = "srv.not_owned", Locked = "srv.locked", Closed = "srv.closed";

    /// <summary>Attempts, levels or places are used up.</summary>
    public const string Limit = "srv.limit";

    /// <summary>The same at the world boss.</summary>
    public const string GiantsRest = "boss.none";

    public const string SoldOut = "srv.sold_out", Claimed = "srv.claimed", BagFull = "srv.bag_full", NotPaid = "srv.not_paid";

    public const string NameBad = "srv.name_bad", NameUsed = "srv.name_used", GiftUnknown = "gift.unknown", GiftUsed = "gift.used";

    /// <summary>Too many tries; the player's state could not be saved.</summary>
    public const string Busy = "srv.busy", Storage = "srv.storage";

    /// <summary>Why it could not: there is no room, or nobody may write there.</summary>
    public const string DiskFull = "srv.disk_full", ReadOnly = "srv.read_only";

    /// <summary>Another program on this machine keeps the same players.</summary>
    public const string Running = "srv.running";

    /// <summary>What the game is made of has suffered, and no server starts.</summary>
    public const string Damaged = "srv.damaged";

    /// <summary>The fault lies with a machine: no other version of the game would help.</summary>
    public static bool IsLocal(string refusal) => refusal is Storage or DiskFull or ReadOnly or Running or Damaged;
}
