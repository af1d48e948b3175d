namespace Engine;

/// <summary>One end of a connection. Everything that happens on it is told in order, and only while it is polled.</summary>
public abstract class Connection(string service, byte[] ticket)
{
    /// <summary>The services of a server: everything that players do in the game, and who plays here at all.</summary>
    public const string Game = "game", Profiles = "profiles";

    public string Service { get; } = service;

    public byte[] Ticket { get; } = ticket;

    /// <summary>The server has answered; told to the client's end.</summary>
    public Action? Opened { get; set; }

    public Action<NetMessage>? Received { get; set; }

    /// <summary>The other end has left or is lost; the text says how. Not told for one's own <see cref="Close"/>.</summary>
    public Action<string>? Closed { get; set; }

    public bool IsClosed { get; private set; }

    /// <summary>The time there and back, in milliseconds.</summary>
    public abstract int Ping { get; }

    /// <summary>Tells what has happened; the connections of a server are polled by its <see cref="Listener"/>.</summary>
    public abstract void Poll();

    /// <summary>Sends in order and without loss; false when it is closed or the message is too long.</summary>
    public bool Send(NetMessage message)
    {
        if (IsClosed) return false;
        var bytes = message.Write();
        if (bytes.Length <= NetMessage.MaxBytes) return SendBytes(bytes);
        Log.Error($"Message {message.Code} is too long: {bytes.Length} bytes");
        return false;
    }

    /// <summary>Ends the connection. The parting word reaches the other end for certain, unlike a message sent just before.</summary>
    public void Close(NetMessage? parting = null)
    {
        if (IsClosed) return;
        IsClosed = true;
        CloseWith(parting?.Write() ?? []);
    }

    protected abstract bool SendBytes(byte[] bytes);

    protected abstract void CloseWith(byte[] parting);

    internal void TellOpened() => Host.Guard(Opened, "Opened connection");

    internal void TellReceived(byte[] bytes)
    {
        if (IsClosed) return;
        if (NetMessage.Read(bytes) is { } message)
        {
            Host.Guard(() => Received?.Invoke(message), $"Message {message.Code}");
            return;
        }
        Close();
        Host.Guard(() => Closed?.Invoke("broken message"), "Closed connection");
    }

    internal void TellClosed(string cause, byte[] parting)
    {
        if (parting.Length > 0) TellReceived(parting);
        if (IsClosed) return;
        Close();
        Host.Guard(() => Closed?.Invoke(cause), "Closed connection");
    }
}
