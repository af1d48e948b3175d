using Engine;
using Xunit;

namespace Tests;

/// <summary>A simple server for one test, over the network or inside the program, with methods that run the frames which both sides need.</summary>
internal sealed class TestServer : IDisposable
{
    private readonly Listener listener;

    public readonly List<Connection> Clients = [];
    public readonly List<NetMessage> Received = [];

    /// <summary>Called for each message that arrives, to answer it.</summary>
    public Action<Connection, NetMessage> Answer = (_, _) => { };

    public TestServer(Transport transport)
    {
        Transport.Current = transport;
        listener = transport.Listen("127.0.0.1", 0)!;
        listener.Accepted = Accept;
        RealtimeClient.ServerPort = listener.Port;
        Host.BeforeMessages = listener.Poll;
    }

    public static Transport CreateTransport(string transport) =>
        transport == "memory" ? new MemoryTransport() : new UdpTransport { SilenceSeconds = 1 };

    public static void RunUntil(Func<bool> condition, string description)
    {
        var end = DateTime.UtcNow.AddSeconds(30);
        while (!condition())
        {
            Assert.True(DateTime.UtcNow < end, $"Waited in vain for: {description}");
            Host.Step(1 / 60f);
            if (Transport.Current is UdpTransport) Thread.Sleep(1);
        }
    }

    public static void Connect()
    {
        RealtimeClient.Connect();
        RunUntil(() => RealtimeClient.IsConnectedAndReady, "the connection");
    }

    public void Dispose() => listener.Dispose();

    private void Accept(Connection client)
    {
        Clients.Add(client);
        client.Received = message =>
        {
            Received.Add(message);
            Answer(client, message);
        };
    }
}
