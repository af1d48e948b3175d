namespace Server;

/// <summary>A client's connection, and the player it belongs to once somebody has logged in.</summary>
internal sealed class Session(GameServer server, Connection connection)
{
    private bool hasReported;

    public GameServer Server { get; } = server;

    public Connection Connection { get; } = connection;

    /// <summary>0 before the login.</summary>
    public int PlayerId { get; set; }

    /// <summary>Milliseconds.</summary>
    public long LastRequest { get; set; }

    public long LastPush { get; set; }

    /// <summary>Time has changed something that the client does not know yet.</summary>
    public bool IsBehind { get; set; }

    /// <summary>A day has begun since the client last took the whole player.</summary>
    public bool HasNewDay { get; set; }

    public Account Account => Server.Accounts.Get(PlayerId) ?? throw new InvalidOperationException($"Player {PlayerId} has no record.");

    public PlayerData Player => Account.Player;

    public Rand Chance => Server.Chance;

    /// <summary>Every battle ends on a connection of its own: a second report on the same one is a repetition, and false.</summary>
    public bool BeginReport()
    {
        var isFirst = !hasReported;
        hasReported = true;
        return isFirst;
    }

    public void Push(EOpCode code) => Connection.Send(new NetMessage((byte)code));

    public void Push<T>(EOpCode code, T record) =>
        Connection.Send(new NetMessage((byte)code) { Values = { [(byte)EOpCodeKey.Data] = SerializeHelper.Serialize(record) } });
}
