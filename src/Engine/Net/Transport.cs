namespace Engine;

/// <summary>The way that messages take between a client and a server.</summary>
public abstract class Transport
{
    /// <summary>The port of a server that could not start: whoever goes there learns at once that nobody answers.</summary>
    public const int Nowhere = 0;

    /// <summary>What the game connects and listens through; tests may put a <see cref="MemoryTransport"/> here.</summary>
    public static Transport Current { get; set; } = new UdpTransport();

    /// <summary>Begins to connect. How it ends is told by the connection's <see cref="Connection.Poll"/>.</summary>
    /// <param name="host">Name or number of the server's machine.</param>
    /// <param name="port">The port it listens on.</param>
    /// <param name="service">What the client wants to talk to there.</param>
    /// <param name="ticket">Proves who the client is; empty before the first login.</param>
    public abstract Connection Connect(string host, int port, string service, byte[] ticket);

    /// <summary>Waits for clients at this address; none when somebody else does so already, or when it is none of this machine.</summary>
    public abstract Listener? Listen(string host, int port);
}

/// <summary>Accepts the server's clients. All callbacks run inside <see cref="Poll"/>.</summary>
public abstract class Listener : IDisposable
{
    /// <summary>A client has connected. Its service and ticket can be read, and handlers be attached.</summary>
    public Action<Connection>? Accepted { get; set; }

    public abstract int Port { get; }

    public abstract void Poll();

    /// <summary>Ends all connections and gives the port back.</summary>
    public abstract void Dispose();
}
