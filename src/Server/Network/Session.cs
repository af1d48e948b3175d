namespace Server;

/// <summary>The connection of a client, and its player after the login.</summary>
internal sealed class Session(GameServer server, Connection connection)
{
    private bool hasReported;

    public GameServer Server { get; } = server;

    public Connection Connection { get; } = connection;

    /// <summary>Id of the player; 0 before the login.</summary>
    public int PlayerId { get; set; }

    /// <summary>Server time of the last request, in milliseconds.</summary>
    public long LastRequest { get; set; }

    /// <summary>Server time of the last push of attributes, in milliseconds.</summary>
    public long LastPush { get; set; }

    /// <summary>Whether time has changed the player's attributes, such as the energy, since the client last received them.</summary>
    public bool HasUnsentAttributes { get; set; }

    /// <summary>Whether the client still has to be notified that a new day has begun.</summary>
    public bool HasNewDay { get; set; }

    /// <summary>Whether the client still has times that a wrong clock has put into the future.</summary>
    public bool HasWrongTimes { get; set; }

    public Account Account => Server.Accounts.Get(PlayerId) ?? throw new InvalidOperationException($"Player {PlayerId} has no record.");

    public PlayerData Player => Account.Player;

    public Rand Random => Server.Random;

    /// <summary>
    /// Returns true for the first battle report on this connection. Every battle is reported on a new connection, so a second report repeats the first and must
    /// not count again.
    /// </summary>
    public bool TryBeginReport()
    {
        var isFirst = !hasReported;
        hasReported = true;
        return isFirst;
    }

    public void Push(EOpCode code) => Connection.Send(new NetMessage((byte)code));

    public void Push<T>(EOpCode code, T record) =>
        Connection.Send(new NetMessage((byte)code) { Values = { [(byte)EOpCodeKey.Data] = SerializeHelper.Serialize(record) } });
}
