using System.Security.Cryptography;
using Microsoft.Data.Sqlite;

namespace Server;

// A disk that fails, a clean-up or a power cut must not end anybody's game: every record has a checksum,
// and two copies lie beside the file.
internal sealed partial class PlayerFile
{
    /// <summary>Players whose record is damaged here and in every copy.</summary>
    private readonly HashSet<int> lost = [];

    /// <summary>The newest first.</summary>
    private string[] Copies => path is null ? [] : [$"{path}.copy", $"{path}.copy-before"];

    /// <summary>The player's record; where it is damaged, the one of a copy.</summary>
    public byte[]? Load(int player)
    {
        if (lost.Contains(player) || Find(player) is not { } row) return null;
        if (row.IsWhole) return row.Record;
        Mend(Copies);
        if (Find(player) is { IsWhole: true } older) return older.Record;
        lost.Add(player);
        LogHelper.LogErrorFormat("The record of player {0} is damaged everywhere.", player);
        return null;
    }

    /// <summary>Writes the copy anew. That it fails, on a full disk for instance, keeps nobody from playing.</summary>
    public void Copy()
    {
        if (Copies is not [var copy, var before]) return;
        var unfinished = $"{copy}.new";
        try
        {
            Run("PRAGMA wal_checkpoint(TRUNCATE)");
            File.Delete(unfinished);
            Run("VACUUM INTO $1", unfinished);
            if (CountWhole(unfinished) < CountWhole(copy)) throw new InvalidDataException("It would have fewer players than the one before.");
            if (File.Exists(copy)) File.Move(copy, before, overwrite: true);
            File.Move(unfinished, copy, overwrite: true);
        }
        catch (Exception fault)
        {
            Log.Fault(fault, "Copy of the players");
            Delete(unfinished);
        }
    }

    /// <summary>Includes the number of the player, so that a record found under another number counts as damaged.</summary>
    private static long ChecksumOf(int player, byte[] record) => BitConverter.ToInt64(SHA256.HashData(record)) + player;

    /// <summary>SQLITE_ERROR counts as damage: our statements are known to be right, so it is the file that has changed.</summary>
    private static bool IsDamage(Exception fault) => fault is InvalidDataException
        or SqliteException { SqliteErrorCode: SQLitePCL.raw.SQLITE_CORRUPT or SQLitePCL.raw.SQLITE_NOTADB or SQLitePCL.raw.SQLITE_ERROR };

    /// <summary>With its journal, which may hold the newest records.</summary>
    private static string PutAside(string path)
    {
        var aside = $"{path}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}";
        File.Move(path, aside);
        if (File.Exists($"{path}-wal")) File.Move($"{path}-wal", $"{aside}-wal");
        File.Delete($"{path}-shm");
        return aside;
    }

    private static void Delete(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            LogHelper.LogWarningFormat("{0} is left over: {1}", path, fault.Message);
        }
    }

    /// <summary>Players who are damaged or missing here come from the first of these files that has them whole.</summary>
    private void Mend(string[] sources)
    {
        var whole = new HashSet<int>();
        foreach (var player in ReadPlayers(file).ToList().Where(player => player.IsWhole))
        {
            whole.Add(player.Id);
            if (player.Checksum is null) Run("UPDATE players SET checksum = $1 WHERE id = $2", player.Sum, player.Id);
        }
        foreach (var source in sources.Where(File.Exists))
        {
            try
            {
                using var other = Connect(source);
                foreach (var player in ReadPlayers(other).Where(player => player.IsWhole && whole.Add(player.Id)))
                {
                    Put(player);
                    LogHelper.LogWarningFormat("Player {0} was damaged and comes from {1}.", player.Id, Path.GetFileName(source));
                }
                TakeOrders(other);
            }
            catch (SqliteException fault)
            {
                LogHelper.LogWarningFormat("{0} cannot be read to its end: {1}", Path.GetFileName(source), fault.Message);
            }
        }
    }

    private void Put(StoredPlayer player) => Run(
        "INSERT OR REPLACE INTO players (id, profile, record, version, updated, checksum) VALUES ($1, $2, $3, $4, $5, $6)",
        player.Id, player.Profile, player.Record, player.Version, player.Updated, player.Sum);

    /// <summary>Nobody pays for something that is forgotten. An order whose id is damaged here is known by its player and time: it would come twice.</summary>
    private void TakeOrders(SqliteConnection other)
    {
        using var command = Command(other, "SELECT * FROM orders");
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

    private static int CountWhole(string path)
    {
        if (!File.Exists(path)) return 0;
        using var copy = Connect(path);
        try
        {
            return ReadPlayers(copy).Count(player => player.IsWhole);
        }
        catch (SqliteException fault) when (IsDamage(fault))
        {
            return 0;
        }
    }

    private StoredPlayer? Find(int player) => ReadPlayers(file, "WHERE id = $1", player).FirstOrDefault();

    private static IEnumerable<StoredPlayer> ReadPlayers(SqliteConnection file, string condition = "", params object[] values)
    {
        // The checksum is the last column, if there is one.
        using var command = Command(file, $"SELECT * FROM players {condition}", values);
        using var rows = command.ExecuteReader();
        while (rows.Read())
        {
            if (ReadPlayer(rows) is { } player) yield return player;
        }
    }

    /// <summary>None where even the kinds of its values are wrong.</summary>
    private static StoredPlayer? ReadPlayer(SqliteDataReader row)
    {
        try
        {
            long? checksum = row.FieldCount > 5 && !row.IsDBNull(5) ? row.GetInt64(5) : null;
            return new StoredPlayer(row.GetInt32(0), row.GetString(1), row.GetFieldValue<byte[]>(2), row.GetInt32(3), row.GetInt64(4), checksum);
        }
        catch (Exception fault) when (fault is InvalidCastException or InvalidOperationException or OverflowException or FormatException)
        {
            return null;
        }
    }

    /// <summary>Before records of an older format are rewritten, they are copied to a file that stays.</summary>
    private void KeepOldFormat()
    {
        var oldest = Convert.ToInt32(Read("SELECT ifnull(min(version), $1) FROM players", Format));
        if (path is null || oldest >= Format) return;
        var kept = $"{path}.format-{oldest}";
        if (File.Exists(kept)) return;
        // Half a copy must not pass for one when the next start looks for it.
        var unfinished = $"{kept}.new";
        File.Delete(unfinished);
        Run("VACUUM INTO $1", unfinished);
        File.Move(unfinished, kept);
    }

    /// <summary>A row of the file.</summary>
    private sealed record StoredPlayer(int Id, string Profile, byte[] Record, int Version, long Updated, long? Checksum)
    {
        public long Sum => ChecksumOf(Id, Record);

        /// <summary>As it was written. Without a checksum it counts that it can be read.</summary>
        public bool IsWhole => Profile.All(char.IsAsciiHexDigitLower) && (Checksum is null ? IsReadable() : Checksum == Sum);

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
