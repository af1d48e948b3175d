namespace Engine;

/// <summary>
/// Connects client and server inside one program, for tests. Messages are converted to bytes as for a real network. Refusal, delay and loss can be simulated.
/// </summary>
public sealed class MemoryTransport : Transport
{
    internal readonly Dictionary<int, MemoryListener> Listeners = [];
    private readonly List<MemoryConnection> clients = [];

    /// <summary>Whether servers refuse every new connection.</summary>
    public bool Refuses { get; set; }

    /// <summary>Seconds that a message takes to arrive.</summary>
    public float Delay { get; set; }

    /// <summary>Called with each message that a client or the server has sent, before it arrives. It can still be lost with <see cref="Drop"/>.</summary>
    public Action<NetMessage>? Sent { get; set; }

    public override Connection Connect(string host, int port, string service, byte[] ticket)
    {
        var client = new MemoryConnection(this, service, ticket);
        clients.Add(client);
        if (Refuses) client.QueueIncoming(() => client.RaiseClosed("refused", []));
        else if (Listeners.TryGetValue(port, out var listener)) listener.QueueClient(client);
        else client.QueueIncoming(() => client.RaiseClosed("no answer", []));
        return client;
    }

    public override Listener? Listen(string host, int port)
    {
        if (port == 0) port = Listeners.Keys.DefaultIfEmpty().Max() + 1;
        return Listeners.ContainsKey(port) ? null : Listeners[port] = new MemoryListener(this, port);
    }

    /// <summary>Breaks every connection, as if a cable were pulled.</summary>
    public void Drop()
    {
        foreach (var client in clients) client.Break();
        clients.Clear();
    }
}
