using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Server;

/// <summary>What keeps the server from storing or starting, as the key of a text for the player.</summary>
internal static class StorageFault
{
    /// <summary>How Linux and macOS number a full disk and one that nobody may write to, and Windows a full one.</summary>
    private const int NoSpace = 28, ReadOnlyDisk = 30, WindowsDiskFull = unchecked((int)0x80070070);

    public static string NameOf(Exception fault) => fault switch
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

/// <summary>An older game would lose what it does not know of them.</summary>
internal sealed class NewerPlayersException() : Exception("A newer version of the game has kept these players. Please update this one.");
