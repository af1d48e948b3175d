using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Server;

/// <summary>Translates errors of the storage into refusals, which are keys of texts for the player.</summary>
internal static class StorageFault
{
    /// <summary>Error codes for a full disk and for a read-only disk on Linux and macOS, and for a full disk on Windows.</summary>
    private const int NoSpace = 28, ReadOnlyDisk = 30, WindowsDiskFull = unchecked((int)0x80070070);

    public static string RefusalOf(Exception exception) => exception switch
    {
        SqliteException { SqliteErrorCode: raw.SQLITE_BUSY } => Refusal.Running,
        SqliteException { SqliteErrorCode: raw.SQLITE_FULL } or IOException { HResult: NoSpace or WindowsDiskFull } => Refusal.DiskFull,
        SqliteException { SqliteErrorCode: raw.SQLITE_READONLY or raw.SQLITE_CANTOPEN or raw.SQLITE_PERM } => Refusal.ReadOnly,
        UnauthorizedAccessException or IOException { HResult: ReadOnlyDisk } => Refusal.ReadOnly,
        InvalidDataException => Refusal.Damaged,
        NewerPlayersException => Refusal.Version,
        _ => Refusal.Storage,
    };
}

/// <summary>The players were saved by a newer version of the game. This version would lose the data that it does not know.</summary>
internal sealed class NewerPlayersException() : Exception("A newer version of the game has kept these players. Please update this one.");
