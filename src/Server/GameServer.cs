namespace Server;

/// <summary>The game's server. It keeps the players of this machine and decides what lasts; battles are fought by the game alone.</summary>
public sealed class GameServer : IDisposable
{
    private const int Second = 1000, CopyInterval = 3_600_000;

    private readonly Listener listener;
    private readonly GameDesk games;
    private int today;
    private long lastTick, lastCopy = TimeHelper.ServerTime;

    private GameServer(Listener listener, PlayerFile file)
    {
        (this.listener, File) = (listener, file);
        (Accounts, Orders, Profiles, games) = (new Accounts(file), new Orders(file), new ProfileDesk(this), new GameDesk(this));
        listener.Accepted = Welcome;
        StartDay();
    }

    public int Port => listener.Port;

    /// <summary>Whatever the server draws. Tests put a seeded one here.</summary>
    public Rand Chance { get; set; } = new(Rand.Shared.Range(0, int.MaxValue));

    internal PlayerFile File { get; }

    internal Accounts Accounts { get; }

    internal Orders Orders { get; }

    /// <summary>When a player's gift codes were wrong, in milliseconds.</summary>
    internal Dictionary<int, List<long>> WrongCodes { get; } = [];

    internal Keys Keys { get; } = new();

    internal ProfileDesk Profiles { get; }

    /// <summary>Starts the server; null when another program already listens on this port.</summary>
    /// <param name="host">The machine's own address, as clients know it.</param>
    /// <param name="port">0 for any free one.</param>
    /// <param name="folder">Where the players are kept; without one they end with the program.</param>
    /// <exception cref="InvalidDataException">A table is damaged: rewards would be lost on their way.</exception>
    public static GameServer? Start(string host, int port, string? folder)
    {
        if (Transport.Current.Listen(host, port) is not { } listener) return null;
        try
        {
            if (TableFiles.FindDamaged() is { } table) throw new InvalidDataException($"The table {table} is damaged: the game has to be installed again.");
            return new GameServer(listener, PlayerFile.Open(folder));
        }
        catch
        {
            listener.Dispose();
            throw;
        }
    }

    /// <summary>Answers what has come in since the last time.</summary>
    public void Poll()
    {
        listener.Poll();
        var now = TimeHelper.ServerTime;
        if (now / Second == lastTick) return;
        lastTick = now / Second;
        if (Rollover.Today != today) StartDay();
        games.Tick();
        // Copying the file halts the game for a moment. Players are not connected during battles, so the copy is made only while somebody is.
        if (Math.Abs(now - lastCopy) < CopyInterval || !games.HasPlayers) return;
        lastCopy = now;
        File.Copy();
    }

    public void Dispose()
    {
        listener.Dispose();
        File.Dispose();
    }

    /// <summary>Events open and close by the calendar.</summary>
    private void StartDay()
    {
        today = Rollover.Today;
        EventCalendar.Update();
    }

    private void Welcome(Connection connection)
    {
        if (connection.Service == Connection.Game) games.Welcome(connection);
        else if (connection.Service == Connection.Profiles) Profiles.Welcome(connection);
        else connection.Close();
    }
}
