namespace Engine;

/// <summary>One end of a connection inside the program, without a network.</summary>
internal sealed class MemoryConnection(MemoryTransport net, string service, byte[] ticket) : Connection(service, ticket)
{
    private readonly Queue<(float Due, Action Tell)> expected = new();

    internal MemoryConnection? Other;

    public override int Ping => (int)(net.Delay * 2000);

    public override void Poll()
    {
        while (!IsClosed && expected.TryPeek(out var next) && next.Due <= Clock.Unscaled) expected.Dequeue().Tell();
    }

    /// <summary>Queues something that arrives at this end after the delay.</summary>
    internal void Expect(Action tell) => expected.Enqueue((Clock.Unscaled + net.Delay, tell));

    /// <summary>Breaks the connection: messages under way never arrive, and both ends report a timeout.</summary>
    internal void Break()
    {
        foreach (var end in new[] { this, Other })
        {
            end?.expected.Clear();
            end?.Expect(() => end.TellClosed("timeout", []));
        }
    }

    protected override bool SendBytes(byte[] bytes)
    {
        if (Other is null) return false;
        Other.Expect(() => Other.TellReceived(bytes));
        return true;
    }

    protected override void CloseWith(byte[] parting) => Other?.Expect(() => Other.TellClosed("closed", parting));
}
