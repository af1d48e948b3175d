namespace Server;

/// <summary>The game's server. It stores the players of this machine and decides about all lasting changes; battles run in the client alone.</summary>
public sealed class GameServer : IDisposable
{
    /// <summary>Milliseconds between two backups.</summary>
    private const long BackupInterval = TimeSpan.MillisecondsPerHour;

    private readonly Listener listener;
    private readonly GameService gameService;
    private int today;
    private long lastSecond, lastBackup = TimeHelper.ServerTime;

    private GameServer(Listener listener, PlayerFile file)
    {
        this.listener = listener;
        File = file;
        Accounts = new Accounts(file);
        Orders = new Orders(file);
        Profiles = new ProfileService(this);
        gameService = new GameService(this);
        listener.Accepted = Accept;
        StartDay();
    }

    public int Port => listener.Port;

    /// <summary>Generator for everything that the server decides by chance. Tests replace it by one with a fixed seed.</summary>
    public Rand Random { get; set; } = new(Rand.Shared.Range(0, int.MaxValue));

    internal PlayerFile File { get; }

    internal Accounts Accounts { get; }

    internal Orders Orders { get; }

    /// <summary>By player id, the times (in milliseconds) at which the player has lately entered a wrong gift code.</summary>
    internal Dictionary<int, List<long>> WrongCodes { get; } = [];

    internal Keys Keys { get; } = new();

    internal ProfileService Profiles { get; }

    /// <summary>Starts the server; null when another program already listens on this port, or when the host is no address of this machine.</summary>
    /// <param name="host">Address of this machine, as clients know it.</param>
    /// <param name="port">Port to listen on; 0 for any free one.</param>
    /// <param name="folder">Folder in which players are stored; null to keep them only until the program ends.</param>
    /// <exception cref="InvalidDataException">A data table is damaged. With such tables, players would lose rewards.</exception>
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

    /// <summary>Handles the messages that have arrived. Once a second it also applies what changes with time.</summary>
    public void Poll()
    {
        listener.Poll();
        var now = TimeHelper.ServerTime;
        var second = now / TimeSpan.MillisecondsPerSecond;
        if (second == lastSecond) return;
        lastSecond = second;
        if (Rollover.Today != today) StartDay();
        gameService.Tick();
        // Copying the file halts the game for a moment. Players are not connected during battles, so the copy is made only while a player is connected.
        if (Math.Abs(now - lastBackup) < BackupInterval || !gameService.HasPlayers) return;
        lastBackup = now;
        File.MakeBackup();
    }

    public void Dispose()
    {
        listener.Dispose();
        File.Dispose();
    }

    /// <summary>Opens and closes events according to the new date.</summary>
    private void StartDay()
    {
        today = Rollover.Today;
        EventCalendar.Update();
    }

    private void Accept(Connection connection)
    {
        if (connection.Service == Connection.Game) gameService.Accept(connection);
        else if (connection.Service == Connection.Profiles) Profiles.Accept(connection);
        else connection.Close();
    }
}
