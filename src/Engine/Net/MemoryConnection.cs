namespace Engine;

/// <summary>One end of a connection inside the program, without a network.</summary>
internal sealed class MemoryConnection(MemoryTransport net, string service, byte[] ticket) : Connection(service, ticket)
{
    private readonly Queue<(float Due, Action Callback)> incoming = new();

    internal MemoryConnection? Other;

    public override int Ping => (int)(2 * net.Delay * 1000);

    public override void Poll()
    {
        while (!IsClosed && incoming.TryPeek(out var next) && next.Due <= Clock.Unscaled) incoming.Dequeue().Callback();
    }

    /// <summary>Queues something that arrives at this end after the delay.</summary>
    internal void QueueIncoming(Action callback) => incoming.Enqueue((Clock.Unscaled + net.Delay, callback));

    /// <summary>Breaks the connection: messages under way never arrive, and both ends report a timeout.</summary>
    internal void Break()
    {
        foreach (var end in new[] { this, Other })
        {
            end?.incoming.Clear();
            end?.QueueIncoming(() => end.RaiseClosed("timeout", []));
        }
    }

    protected override bool SendBytes(byte[] bytes)
    {
        if (Other is null) return false;
        Other.QueueIncoming(() => Other.RaiseReceived(bytes));
        net.Sent?.Invoke(NetMessage.Read(bytes)!);
        return true;
    }

    protected override void CloseWith(byte[] parting) => Other?.QueueIncoming(() => Other.RaiseClosed("closed", parting));
}
