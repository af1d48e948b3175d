namespace Server;

/// <summary>The server inside the game. It starts when the game first connects to this machine, unless another program keeps the player's folder.</summary>
public static class LocalServer
{
    /// <summary>None as long as another program's server is used.</summary>
    public static GameServer? Running { get; private set; }

    /// <summary>From now on the game has a server wherever it needs one.</summary>
    /// <param name="isAlone">It joins nobody else's, and nobody finds it.</param>
    public static void Use(bool isAlone = false)
    {
        RealtimeClient.StartServer = (host, port) => Start(host, isAlone ? 0 : port);
        Host.Inbox = () => Running?.Poll();
    }

    public static void Stop()
    {
        Running?.Dispose();
        Running = null;
    }

    private static int Start(string host, int port)
    {
        var folder = FolderOf(Device.DataFolder);
        try
        {
            Running ??= GameServer.Start(host, port, folder);
            RealtimeClient.StartFault = "";
            // Somebody has the port: the server of this player's folder, or somebody else who plays at this computer.
            if (Running is null && PlayerFile.IsHeld(folder)) return port;
            Running ??= GameServer.Start(host, 0, folder);
        }
        catch (Exception fault)
        {
            // The game tells why it cannot connect, and tries again.
            Log.Fault(fault, "Server");
            RealtimeClient.StartFault = StorageFault.NameOf(fault);
            return Transport.Nowhere;
        }
        return Running?.Port ?? Transport.Nowhere;
    }

    internal static string? FolderOf(string? data) => data is null ? null : Path.Combine(data, "players");
}
