namespace Client;

/// <summary>Gives the rest of the game access to the connection, and to the clock of the battle.</summary>
public static class NetworkFacade
{
    /// <summary>Name of the lobby in which all rooms are created.</summary>
    public const string Lobby = "battles";

    /// <summary>Milliseconds since the running level started, pauses excluded; 0 without a level.</summary>
    public static int NowMs => BaseLevel.Instance is { } level ? (int)MathF.Floor(level.GetElapsedTime() * 1000) : 0;

    public static Room? GetCurrentRoom() => RealtimeClient.CurrentRoom;

    public static void Disconnect() => RealtimeClient.Disconnect();

    /// <summary>Time in milliseconds that a message takes to the server and back.</summary>
    public static int GetPing() => RealtimeClient.Ping;

    public static bool IsOfflineMode() => RealtimeClient.OfflineMode;

    public static void SetOfflineMode(bool on) => RealtimeClient.OfflineMode = on;

    public static bool IsConnectedAndReady() => RealtimeClient.IsConnectedAndReady;

    public static bool IsDisconnected() => RealtimeClient.State == RealtimeState.Disconnected;

    /// <summary>Starts or stops the handling of messages. Those that come in while it is stopped wait in order.</summary>
    public static void SetMessageQueueRunning(bool running) => RealtimeClient.PumpRunning = running;
}
