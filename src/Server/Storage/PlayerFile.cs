using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>
/// The file with everything that lasts. A change that was committed survives the end of the program and of the machine;
/// a copy lies beside it, in case the file itself is damaged.
/// </summary>
internal sealed class PlayerFile : IDisposable
{
    /// <summary>Raised when records change so that older ones must be rewritten.</summary>
    private const int Format = 1;

    private readonly SqliteConnection file;
    private readonly string? copyPath;
    private readonly SqliteCommand begin, commit, save;

    /// <param name="path">Nothing keeps the players in memory alone.</param>
    private PlayerFile(string? path)
    {
        copyPath = path is null ? null : CopyOf(path);
        file = Connect(path ?? ":memory:");
        try
        {
            Run("PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL");
            Run("""
                CREATE TABLE IF NOT EXISTS players (
                    id INTEGER PRIMARY KEY, profile TEXT NOT NULL UNIQUE, record BLOB NOT NULL, version INTEGER NOT NULL, updated INTEGER NOT NULL);
                CREATE TABLE IF NOT EXISTS orders (
                    id TEXT PRIMARY KEY, player INTEGER NOT NULL, product TEXT NOT NULL, state INTEGER NOT NULL, created INTEGER NOT NULL, answer BLOB)
                """);
            if (Read("PRAGMA quick_check") is not "ok") throw new InvalidDataException("The players' file is damaged.");
        }
        catch
        {
            file.Dispose();
            throw;
        }
        begin = Command("BEGIN IMMEDIATE");
        commit = Command("COMMIT");
        save = Command("UPDATE players SET record = $1, version = $2, updated = $3 WHERE id = $4", null, Format, 0L, 0);
        if (path is not null) KeepOldFormat(path);
        Copy();
    }

    /// <summary>Opens the players of a folder that only its owner can read. Without a folder they end with the program.</summary>
    public static PlayerFile Open(string? folder)
    {
        if (folder is null) return new PlayerFile(null);
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        var path = Path.Combine(folder, "players.db");
        for (var tries = 0; ; tries++)
        {
            try
            {
                return new PlayerFile(path);
            }
            catch (Exception fault) when (tries < 2 && IsDamage(fault))
            {
                LogHelper.LogErrorFormat("The players' file is damaged and was put aside: {0}", fault.Message);
                PutAside(path);
                if (tries == 0 && File.Exists(CopyOf(path))) File.Copy(CopyOf(path), path);
            }
        }
    }

    public void Dispose() => file.Dispose();

    /// <summary>Everything that the action writes is kept together when it answers true, or not at all.</summary>
    public void Together(Func<bool> action)
    {
        begin.ExecuteNonQuery();
        var isKept = false;
        try
        {
            isKept = action();
            if (isKept) commit.ExecuteNonQuery();
        }
        catch
        {
            isKept = false;
            throw;
        }
        finally
        {
            // A failed write may have ended the transaction by itself.
            if (!isKept && SQLitePCL.raw.sqlite3_get_autocommit(file.Handle) == 0) Run("ROLLBACK");
        }
    }

    public int Add(string profile)
    {
        Run("INSERT INTO players (profile, record, version, updated) VALUES ($1, x'', $2, 0)", profile, Format);
        return FindPlayer(profile);
    }

    public void Save(int player, byte[] record)
    {
        save.Parameters[0].Value = record;
        save.Parameters[2].Value = TimeHelper.ServerTime;
        save.Parameters[3].Value = player;
        save.ExecuteNonQuery();
    }

    /// <summary>The player's number; 0 when the profile never played.</summary>
    public int FindPlayer(string profile) => Convert.ToInt32(Read("SELECT id FROM players WHERE profile = $1", profile));

    public List<(int Player, string Profile)> GetPlayers() =>
        ReadAll("SELECT id, profile FROM players ORDER BY id", row => (row.GetInt32(0), row.GetString(1)));

    /// <summary>The record, read by the given function; where it is damaged, the one of the copy.</summary>
    public T? Load<T>(int player, Func<byte[], T> read) where T : class
    {
        const string query = "SELECT record FROM players WHERE id = $1";
        if (Read(query, player) is not byte[] record) return null;
        try
        {
            return read(record);
        }
        catch (Exception fault) when (copyPath is not null && File.Exists(copyPath))
        {
            LogHelper.LogErrorFormat("The record of player {0} is damaged and comes from the copy: {1}", player, fault.Message);
            using var copy = Connect(copyPath);
            using var command = Command(copy, query, player);
            return command.ExecuteScalar() is byte[] older ? read(older) : null;
        }
    }

    /// <summary>Writes the copy anew.</summary>
    public void Copy()
    {
        if (copyPath is null) return;
        var unfinished = $"{copyPath}.new";
        File.Delete(unfinished);
        Run("VACUUM INTO $1", unfinished);
        File.Move(unfinished, copyPath, overwrite: true);
    }

    /// <summary>Runs a statement. Values stand in the places $1, $2 and so on.</summary>
    /// <returns>How many rows it changed.</returns>
    public int Run(string statement, params object?[] values)
    {
        using var command = Command(statement, values);
        return command.ExecuteNonQuery();
    }

    /// <summary>The first value that a query finds.</summary>
    public object? Read(string query, params object?[] values)
    {
        using var command = Command(query, values);
        return command.ExecuteScalar();
    }

    public List<T> ReadAll<T>(string query, Func<SqliteDataReader, T> read, params object?[] values)
    {
        using var command = Command(query, values);
        using var rows = command.ExecuteReader();
        var all = new List<T>();
        while (rows.Read()) all.Add(read(rows));
        return all;
    }

    private static string CopyOf(string path) => $"{path}.copy";

    private static bool IsDamage(Exception fault) =>
        fault is InvalidDataException || fault is SqliteException { SqliteErrorCode: SQLitePCL.raw.SQLITE_CORRUPT or SQLitePCL.raw.SQLITE_NOTADB };

    private static void PutAside(string path)
    {
        File.Move(path, $"{path}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}");
        File.Delete($"{path}-wal");
        File.Delete($"{path}-shm");
    }

    private static SqliteConnection Connect(string path)
    {
        // Without pooling the file is free again at once, and a second server hears of the first one within a second.
        var connection = new SqliteConnection($"Data Source={path};Pooling=False;Default Timeout=1");
        connection.Open();
        return connection;
    }

    private static SqliteCommand Command(SqliteConnection connection, string text, params object?[] values)
    {
        var command = connection.CreateCommand();
        command.CommandText = text;
        for (var i = 0; i < values.Length; i++) command.Parameters.AddWithValue($"${i + 1}", values[i] ?? DBNull.Value);
        return command;
    }

    private SqliteCommand Command(string text, params object?[] values) => Command(file, text, values);

    /// <summary>Before records of an older format are rewritten, they are copied to a file that stays.</summary>
    private void KeepOldFormat(string path)
    {
        var oldest = Convert.ToInt32(Read("SELECT ifnull(min(version), $1) FROM players", Format));
        if (oldest >= Format) return;
        var kept = $"{path}.format-{oldest}";
        if (!File.Exists(kept)) Run("VACUUM INTO $1", kept);
    }
}
