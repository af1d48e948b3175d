namespace Server;

/// <summary>The server inside the game. It starts when the game first connects to this machine, unless another program uses the player's folder.</summary>
public static class LocalServer
{
    /// <summary>The server of this program. Null until it starts, and while the server of another program is used.</summary>
    public static GameServer? Running { get; private set; }

    /// <summary>Lets the game start this server when it connects to this machine.</summary>
    /// <param name="isAlone">Whether to use a free port, so that the game neither finds other servers nor is found.</param>
    public static void Use(bool isAlone = false)
    {
        RealtimeClient.StartServer = (host, port) => Start(host, isAlone ? 0 : port);
        Host.BeforeMessages = () => Running?.Poll();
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
            // Null means that the port is in use. If this folder is locked, its server uses the port, and the game connects to that server.
            // Otherwise the port belongs to another user of this computer, and a free one is chosen.
            if (Running is null && PlayerFile.IsLocked(folder)) return port;
            Running ??= GameServer.Start(host, port: 0, folder);
        }
        catch (Exception exception)
        {
            // The game shows the reason and tries again.
            Log.Fault(exception, "Server");
            RealtimeClient.StartFault = StorageFault.RefusalOf(exception);
            return Transport.InvalidPort;
        }
        return Running?.Port ?? Transport.InvalidPort;
    }

    internal static string? FolderOf(string? data) => data is null ? null : Path.Combine(data, "players");
}
