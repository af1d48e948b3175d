namespace Engine;

/// <summary>Connects clients and servers: over the network, or inside the program.</summary>
public abstract class Transport
{
    /// <summary>Port that stands for a server that could not be started. A connection to it fails at once.</summary>
    public const int InvalidPort = 0;

    /// <summary>The transport that the game uses. Tests may put a <see cref="MemoryTransport"/> here.</summary>
    public static Transport Current { get; set; } = new UdpTransport();

    /// <summary>Starts to connect. The connection's callbacks report how that ends, inside <see cref="Connection.Poll"/>.</summary>
    /// <param name="host">Name or IP address of the server.</param>
    /// <param name="port">The port it listens on.</param>
    /// <param name="service">Name of the service that the client wants to use, such as <see cref="Connection.Game"/>.</param>
    /// <param name="ticket">Proves who the client is; empty before the first login.</param>
    public abstract Connection Connect(string host, int port, string service, byte[] ticket);

    /// <summary>Starts to listen for clients. Returns null when the port is in use, or the address does not belong to this machine.</summary>
    public abstract Listener? Listen(string host, int port);
}

/// <summary>Accepts the server's clients. All callbacks run inside <see cref="Poll"/>.</summary>
public abstract class Listener : IDisposable
{
    /// <summary>Called for each client that has connected. Its service and ticket are known by then, and callbacks can be attached.</summary>
    public Action<Connection>? Accepted { get; set; }

    public abstract int Port { get; }

    public abstract void Poll();

    /// <summary>Closes all connections and frees the port.</summary>
    public abstract void Dispose();
}
