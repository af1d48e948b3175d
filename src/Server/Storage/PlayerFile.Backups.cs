using System.Security.Cryptography;
using Microsoft.Data.Sqlite;

namespace Server;

// Protects the players against failing disks, deleted files and power cuts: every record has a checksum, and two copies of the file lie beside it.
internal sealed partial class PlayerFile
{
    /// <summary>Players whose record is damaged here and in every copy.</summary>
    private readonly HashSet<int> lost = [];

    /// <summary>Paths of the copies, the newest first.</summary>
    private string[] BackupPaths => path is null ? [] : [$"{path}.copy", $"{path}.copy-before"];

    /// <summary>Returns the record of a player. If it is damaged, the one from a copy is used.</summary>
    public byte[]? Load(int player)
    {
        if (lost.Contains(player) || Find(player) is not { } row) return null;
        if (row.IsIntact) return row.Record;
        RestorePlayers(BackupPaths);
        if (Find(player) is { IsIntact: true } older) return older.Record;
        lost.Add(player);
        LogHelper.LogErrorFormat("The record of player {0} is damaged in the file and in its copies.", player);
        return null;
    }

    /// <summary>Makes a new copy of the file. Errors, for instance a full disk, are only logged, so that everybody can go on playing.</summary>
    public void MakeBackup()
    {
        if (BackupPaths is not [var copy, var before]) return;
        var unfinished = $"{copy}.new";
        try
        {
            Run("PRAGMA wal_checkpoint(TRUNCATE)");
            File.Delete(unfinished);
            Run("VACUUM INTO $1", unfinished);
            if (FindIntact(copy).Except(FindIntact(unfinished)).Any())
                throw new InvalidDataException("A player who is undamaged in the last copy is damaged now.");
            if (File.Exists(copy)) File.Move(copy, before, overwrite: true);
            File.Move(unfinished, copy, overwrite: true);
        }
        catch (Exception exception)
        {
            Log.Fault(exception, "Copy of the players");
            Delete(unfinished);
        }
    }

    /// <summary>Includes the number of the player, so that a record found under another number counts as damaged.</summary>
    private static long ChecksumOf(int player, byte[] record) => BitConverter.ToInt64(SHA256.HashData(record)) + player;

    /// <summary>SQLITE_ERROR counts as damage: our statements are known to be right, so it is the file that has changed.</summary>
    private static bool IsDamage(Exception exception) => exception is InvalidDataException
        or SqliteException { SqliteErrorCode: SQLitePCL.raw.SQLITE_CORRUPT or SQLitePCL.raw.SQLITE_NOTADB or SQLitePCL.raw.SQLITE_ERROR };

    /// <summary>Renames a damaged file, and its journal with it, which may contain the newest records.</summary>
    private static void Rename(string path, string newPath)
    {
        File.Move(path, newPath);
        if (File.Exists($"{path}-wal")) File.Move($"{path}-wal", $"{newPath}-wal");
        File.Delete($"{path}-shm");
    }

    /// <summary>Adds the time to the name of a damaged file, if there is one. It is kept, but no longer searched for players.</summary>
    private static void PutAway(string damaged) => TryTo(() =>
    {
        if (File.Exists(damaged)) Rename(damaged, $"{damaged}-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}");
    }, damaged);

    private static void Delete(string path) => TryTo(() => File.Delete(path), path);

    private static void TryTo(Action change, string path)
    {
        try
        {
            change();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            LogHelper.LogWarningFormat("{0} is left over: {1}", path, exception.Message);
        }
    }

    /// <summary>Restores players who are damaged or missing. Each is taken from the first of these files in which the record is undamaged.</summary>
    private void RestorePlayers(string[] sources)
    {
        var intact = new HashSet<int>();
        // All players are read first: a row that is changed meanwhile might be read again.
        foreach (var player in ReadPlayers(connection).Where(player => player.IsIntact).ToList())
        {
            intact.Add(player.Id);
            if (player.Checksum is null) Run("UPDATE players SET checksum = $1 WHERE id = $2", player.ActualChecksum, player.Id);
        }
        foreach (var source in sources.Where(File.Exists))
        {
            var restored = new List<int>();
            ReadFrom(source, other =>
            {
                foreach (var player in ReadPlayers(other))
                {
                    if (!player.IsIntact || !intact.Add(player.Id)) continue;
                    Put(player);
                    restored.Add(player.Id);
                    LogHelper.LogWarningFormat("Player {0} was damaged and comes from {1}.", player.Id, Path.GetFileName(source));
                }
            });
            // Orders can often be read although some of the players are damaged.
            ReadFrom(source, other =>
            {
                restored.ForEach(player => RepeatDeliveries(other, player));
                RestoreOrders(other);
            });
        }
    }

    /// <summary>
    /// Opens a file that may be damaged, and reads it until it ends or an error occurs. Only a full disk is reported to the caller: the players from this file
    /// cannot be stored then.
    /// </summary>
    private static void ReadFrom(string source, Action<SqliteConnection> read)
    {
        try
        {
            using var other = Connect(source);
            read(other);
        }
        catch (SqliteException fault) when (fault.SqliteErrorCode != SQLitePCL.raw.SQLITE_FULL)
        {
            LogHelper.LogWarningFormat("{0} cannot be read to its end: {1}", Path.GetFileName(source), fault.Message);
        }
    }

    private void Put(StoredPlayer player) => Run(
        "INSERT OR REPLACE INTO players (id, profile, record, version, updated, checksum) VALUES ($1, $2, $3, $4, $5, $6)",
        player.Id, player.Profile, player.Record, player.Version, player.Updated, player.ActualChecksum);

    /// <summary>Lets orders be delivered again whose goods the restored player does not have, because they were delivered after this copy was made.</summary>
    private void RepeatDeliveries(SqliteConnection copy, int player)
    {
        const int paid = (int)Orders.State.Paid, delivered = (int)Orders.State.Delivered;
        using var command = Command(copy, "SELECT group_concat(id) FROM orders WHERE player = $1 AND state = $2", player, delivered);
        var kept = command.ExecuteScalar() as string ?? "";
        Run("UPDATE orders SET state = $1, answer = NULL WHERE player = $2 AND state = $3 AND instr($4, id) = 0", paid, player, delivered, kept);
    }

    /// <summary>Adds missing orders that were paid for. Those with a damaged id are recognised by player and time, and not added twice.</summary>
    private void RestoreOrders(SqliteConnection other)
    {
        using var command = Command(other, "SELECT * FROM orders WHERE state > $1", (int)Orders.State.Open);
        using var rows = command.ExecuteReader();
        var values = new object[6];
        while (rows.Read())
        {
            rows.GetValues(values);
            Run("""
                INSERT OR IGNORE INTO orders (id, player, product, state, created, answer)
                SELECT $1, $2, $3, $4, $5, $6 WHERE NOT EXISTS (SELECT 1 FROM orders WHERE player = $2 AND created = $5)
                """, values);
        }
    }

    /// <summary>Returns the ids of all undamaged players in a file.</summary>
    private static int[] FindIntact(string path)
    {
        if (!File.Exists(path)) return [];
        using var copy = Connect(path);
        try
        {
            return [.. ReadPlayers(copy).Where(player => player.IsIntact).Select(player => player.Id)];
        }
        catch (SqliteException fault) when (IsDamage(fault))
        {
            return [];
        }
    }

    private StoredPlayer? Find(int player) => ReadPlayers(connection, "WHERE id = $1", player).FirstOrDefault();

    private static IEnumerable<StoredPlayer> ReadPlayers(SqliteConnection connection, string condition = "", params object[] values)
    {
        // The checksum is the last column, if there is one.
        using var command = Command(connection, $"SELECT * FROM players {condition}", values);
        using var rows = command.ExecuteReader();
        while (rows.Read())
        {
            if (ReadPlayer(rows) is { } player) yield return player;
        }
    }

    /// <summary>Returns the player in a row, or null when values have the wrong type.</summary>
    private static StoredPlayer? ReadPlayer(SqliteDataReader row)
    {
        try
        {
            long? checksum = row.FieldCount > 5 && !row.IsDBNull(5) ? row.GetInt64(5) : null;
            return new StoredPlayer(row.GetInt32(0), row.GetString(1), row.GetFieldValue<byte[]>(2), row.GetInt32(3), row.GetInt64(4), checksum);
        }
        catch (Exception exception) when (exception is InvalidCastException or InvalidOperationException or OverflowException or FormatException)
        {
            return null;
        }
    }

    /// <summary>Copies the file before records of an older format are rewritten. This copy is never deleted.</summary>
    private void KeepOldFormat()
    {
        var oldest = Convert.ToInt32(Read("SELECT ifnull(min(version), $1) FROM players", Format));
        if (path is null || oldest >= Format) return;
        var kept = $"{path}.format-{oldest}";
        if (File.Exists(kept)) return;
        // Renamed when it is complete, so that half a copy never has the final name.
        var unfinished = $"{kept}.new";
        File.Delete(unfinished);
        Run("VACUUM INTO $1", unfinished);
        File.Move(unfinished, kept);
    }

    /// <summary>A row of the table of players.</summary>
    private sealed record StoredPlayer(int Id, string Profile, byte[] Record, int Version, long Updated, long? Checksum)
    {
        public long ActualChecksum => ChecksumOf(Id, Record);

        /// <summary>Whether the record is undamaged. Without a checksum it is enough that the record can be read.</summary>
        public bool IsIntact => Profile.All(char.IsAsciiHexDigitLower) && (Checksum is null ? IsReadable() : Checksum == ActualChecksum);

        private bool IsReadable()
        {
            try
            {
                return SerializeHelper.Deserialize<Account>(Record).Id == Id;
            }
            catch (Exception)
            {
                // Broken bytes end in exceptions of several unrelated types.
                return false;
            }
        }
    }
}
