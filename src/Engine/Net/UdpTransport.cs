using System.Net;
using LiteNetLib;
using LiteNetLib.Utils;

namespace Engine;

/// <summary>Connects clients and servers over the network (UDP). Both ends have to be polled, or the connection is lost.</summary>
public sealed class UdpTransport : Transport
{
    /// <summary>Minimum size in bytes of the fragments in which long messages are sent.</summary>
    private const int MinFragmentSize = 400;

    /// <summary>Milliseconds between two attempts to connect.</summary>
    private const int AttemptInterval = 250;

    /// <summary>Seconds without any message after which the other end counts as lost.</summary>
    public float SilenceSeconds { get; set; } = 10;

    /// <summary>Seconds for which a client tries to connect.</summary>
    public float ConnectSeconds { get; set; } = 5;

    static UdpTransport() => NetDebug.Logger = new NetLog();

    public override Connection Connect(string host, int port, string service, byte[] ticket)
    {
        var events = new UdpEvents();
        var manager = CreateManager(events);
        var connection = new UdpConnection(service, ticket, new UdpSocket(manager, events), isClient: true);
        if (port == InvalidPort) return connection;
        try
        {
            var greeting = new NetMessage(0) { Text = service, Values = { [NetMessage.Ticket] = ticket } };
            // If the server is on this machine, the client listens on the loopback address only, so that no other machine reaches it.
            var server = NetUtils.MakeEndPoint(host, port);
            manager.StartInManualMode(IPAddress.IsLoopback(server.Address) ? server.Address : IPAddress.Any, IPAddress.IPv6Any, 0);
            connection.Attach(manager.Connect(server, greeting.Write()));
        }
        catch (Exception exception) when (exception is ArgumentException or InvalidOperationException or System.Net.Sockets.SocketException)
        {
            Log.Warning($"Cannot connect to {host}:{port}: {exception.Message}");
        }
        return connection;
    }

    public override Listener? Listen(string host, int port)
    {
        var events = new UdpEvents();
        var manager = CreateManager(events);
        try
        {
            return manager.StartInManualMode(NetUtils.ResolveAddress(host), IPAddress.IPv6Any, port)
                ? new UdpListener(new UdpSocket(manager, events), events)
                : null;
        }
        catch (Exception exception) when (exception is ArgumentException or System.Net.Sockets.SocketException)
        {
            Log.Warning($"Cannot listen at {host}: {exception.Message}");
            return null;
        }
    }

    private LiteNetManager CreateManager(UdpEvents events) => new(events)
    {
        IPv6Enabled = false,
        AutoRecycle = true,
        MtuDiscovery = true,
        DisconnectOnUnreachable = true,
        MaxFragmentsCount = NetMessage.MaxBytes / MinFragmentSize,
        PingInterval = (int)(SilenceSeconds * 100), // milliseconds: ten pings before the other end counts as lost
        DisconnectTimeout = (int)(SilenceSeconds * 1000),
        ReconnectDelay = AttemptInterval,
        MaxConnectAttempts = Math.Max(1, (int)(ConnectSeconds * 1000 / AttemptInterval)),
    };

    private sealed class NetLog : INetLogger
    {
        /// <summary>Logs the first line only: for a port that is in use, the library would add a whole stack trace.</summary>
        public void WriteNet(NetLogLevel level, string text, params object[] values) =>
            Log.Debug($"Network: {(values.Length > 0 ? string.Format(text, values) : text).Split('\n')[0]}");
    }
}
