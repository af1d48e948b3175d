using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Server;

/// <summary>The database with all players and orders. Committed changes survive a crash of the program and of the machine.</summary>
internal sealed partial class PlayerFile : IDisposable
{
    /// <summary>Version of the records. It has to be raised when older records must be rewritten.</summary>
    private const int Format = 1;

    private readonly SqliteConnection connection;
    private readonly string? path;
    private readonly SqliteCommand begin, commit;

    /// <param name="path">Path of the file; null to keep the players in memory only.</param>
    /// <param name="damaged">A damaged file, if it exists. It is searched for players before the copies.</param>
    private PlayerFile(string? path, params string[] damaged)
    {
        this.path = path;
        connection = Connect(path ?? ":memory:");
        try
        {
            Prepare();
            RestorePlayers([.. damaged, .. BackupPaths]);
            KeepOldFormat();
            begin = Command("BEGIN IMMEDIATE");
            commit = Command("COMMIT");
        }
        catch
        {
            connection.Dispose();
            throw;
        }
        MakeBackup();
    }

    /// <summary>Opens the file in a folder that only its owner can read. Without a folder, players exist only until the program ends.</summary>
    public static PlayerFile Open(string? folder)
    {
        if (folder is null) return new PlayerFile(null);
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        var path = PathIn(folder);
        // A damaged file has this name until all players are restored from it. If that is interrupted, the next start goes on.
        var damaged = $"{path}.damaged";
        PlayerFile file;
        try
        {
            file = new PlayerFile(path, damaged);
        }
        catch (Exception exception) when (IsDamage(exception))
        {
            LogHelper.LogErrorFormat("The players' file is damaged and was put aside: {0}", exception.Message);
            PutAway(damaged);
            Rename(path, damaged);
            file = new PlayerFile(path, damaged);
        }
        PutAway(damaged);
        return file;
    }

    /// <summary>Whether another server has locked the file in this folder. Unlike <see cref="Open"/> it does not wait for the file.</summary>
    public static bool IsLocked(string? folder)
    {
        if (folder is null || !File.Exists(PathIn(folder))) return false;
        using var connection = Connect(PathIn(folder));
        return raw.sqlite3_exec(connection.Handle, "SELECT 1 FROM sqlite_master") == raw.SQLITE_BUSY;
    }

    public void Dispose() => connection.Dispose();

    /// <summary>Runs an action in a transaction. Its changes are committed when it returns true, and otherwise undone.</summary>
    public void RunInTransaction(Func<bool> action)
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
            if (!isKept && raw.sqlite3_get_autocommit(connection.Handle) == 0) Run("ROLLBACK");
        }
    }

    /// <summary>Adds a player with an empty record, which has to be saved in the same transaction. Returns the player's id.</summary>
    public int Add(string profile)
    {
        Run("INSERT INTO players (profile, record, version, updated, checksum) VALUES ($1, x'', $2, 0, 0)", profile, Format);
        return FindPlayer(profile);
    }

    public void Save(int player, byte[] record) => Run(
        "UPDATE players SET record = $1, version = $2, updated = $3, checksum = $4 WHERE id = $5",
        record, Format, TimeHelper.ServerTime, ChecksumOf(player, record), player);

    /// <summary>Returns the id of the profile's player; 0 when the profile has never played.</summary>
    public int FindPlayer(string profile) => Convert.ToInt32(Read("SELECT id FROM players WHERE profile = $1", profile));

    public List<(int Player, string Profile)> GetPlayers() =>
        ReadAll("SELECT id, profile FROM players ORDER BY id", row => (row.GetInt32(0), row.GetString(1)));

    /// <summary>Runs an SQL statement. The values replace $1, $2 and so on.</summary>
    /// <returns>Number of rows that were changed.</returns>
    public int Run(string statement, params object?[] values)
    {
        using var command = Command(statement, values);
        return command.ExecuteNonQuery();
    }

    /// <summary>Returns the first value in the result of a query, or null.</summary>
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

    /// <summary>Locks the file, and creates or updates its tables. Throws when it is damaged, or when a newer version of the game has saved it.</summary>
    private void Prepare()
    {
        Run("PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL");
        Run("""
            CREATE TABLE IF NOT EXISTS players (
                id INTEGER PRIMARY KEY, profile TEXT NOT NULL UNIQUE, record BLOB NOT NULL, version INTEGER NOT NULL, updated INTEGER NOT NULL);
            CREATE TABLE IF NOT EXISTS orders (
                id TEXT PRIMARY KEY, player INTEGER NOT NULL, product TEXT NOT NULL, state INTEGER NOT NULL, created INTEGER NOT NULL, answer BLOB)
            """);
        if (ReadPlayers(connection, "WHERE version > $1", Format).Any(player => player.IsIntact)) throw new NewerPlayersException();
        // Older files have no checksums yet.
        if (Read("SELECT 1 FROM pragma_table_info('players') WHERE name = 'checksum'") is null) Run("ALTER TABLE players ADD COLUMN checksum INTEGER");
        if (ColumnsOf("players") is not "id,profile,record,version,updated,checksum" || ColumnsOf("orders") is not "id,player,product,state,created,answer")
            throw new InvalidDataException("Its tables have other columns.");
        if (Read("PRAGMA integrity_check") is not "ok") throw new InvalidDataException("The integrity check of SQLite has failed.");
    }

    private object? ColumnsOf(string table) => Read("SELECT group_concat(name) FROM pragma_table_info($1)", table);

    private static string PathIn(string folder) => Path.Combine(folder, "players.db");

    private static SqliteConnection Connect(string path)
    {
        // Without pooling, the file is unlocked as soon as it is closed. The timeout lets a second server notice within a second that the file is locked.
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 1 }.ToString());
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

    private SqliteCommand Command(string text, params object?[] values) => Command(connection, text, values);
}
