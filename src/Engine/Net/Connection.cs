namespace Engine;

/// <summary>One end of a connection between client and server. Its callbacks run in the order of events, and only inside <see cref="Poll"/>.</summary>
public abstract class Connection(string service, byte[] ticket)
{
    /// <summary>Names of the server's services: the game itself, and the list of players who have a profile there.</summary>
    public const string Game = "game", Profiles = "profiles";

    public string Service { get; } = service;

    public byte[] Ticket { get; } = ticket;

    /// <summary>Called at the client's end when the server has accepted the connection.</summary>
    public Action? Opened { get; set; }

    public Action<NetMessage>? Received { get; set; }

    /// <summary>Called with the reason when the other end has closed the connection or is lost. Not called after <see cref="Close"/> at this end.</summary>
    public Action<string>? Closed { get; set; }

    public bool IsClosed { get; private set; }

    /// <summary>Milliseconds that a message takes to the other end and back.</summary>
    public abstract int Ping { get; }

    /// <summary>Runs the callbacks for everything that has happened since the last call. On the server, the <see cref="Listener"/> does this.</summary>
    public abstract void Poll();

    /// <summary>Sends a message, which arrives in order and is not lost. Returns false when the connection is closed or the message is too long.</summary>
    public bool Send(NetMessage message)
    {
        if (IsClosed) return false;
        var bytes = message.Write();
        if (bytes.Length <= NetMessage.MaxBytes) return SendBytes(bytes);
        Log.Error($"Message {message.Code} is too long: {bytes.Length} bytes");
        return false;
    }

    /// <summary>Closes the connection. Unlike a message that is sent just before, the parting message is certain to reach the other end.</summary>
    public void Close(NetMessage? parting = null)
    {
        if (IsClosed) return;
        IsClosed = true;
        CloseWith(parting?.Write() ?? []);
    }

    protected abstract bool SendBytes(byte[] bytes);

    protected abstract void CloseWith(byte[] parting);

    internal void RaiseOpened() => Host.RunSafely(Opened, "Opened connection");

    internal void RaiseReceived(byte[] bytes)
    {
        if (IsClosed) return;
        if (NetMessage.Read(bytes) is { } message)
        {
            Host.RunSafely(() => Received?.Invoke(message), $"Message {message.Code}");
            return;
        }
        Close();
        Host.RunSafely(() => Closed?.Invoke("broken message"), "Closed connection");
    }

    internal void RaiseClosed(string cause, byte[] parting)
    {
        if (parting.Length > 0) RaiseReceived(parting);
        if (IsClosed) return;
        Close();
        Host.RunSafely(() => Closed?.Invoke(cause), "Closed connection");
    }
}
