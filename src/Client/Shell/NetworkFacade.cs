namespace Client;

/// <summary>What the rest of the game may ask and tell the connection, and the clock of the battle.</summary>
public static class NetworkFacade
{
    /// <summary>Where all rooms are made.</summary>
    public const string Lobby = "battles";

    /// <summary>Milliseconds of the running level, 0 without one. It stands still in a pause.</summary>
    public static int NowMs => BaseLevel.Instance is { } level ? (int)MathF.Floor(level.GetElapsedTime() * 1000) : 0;

    public static Room? GetCurrentRoom() => RealtimeClient.CurrentRoom;

    public static void Disconnect() => RealtimeClient.Disconnect();

    /// <summary>The time there and back, in milliseconds.</summary>
    public static int GetPing() => RealtimeClient.Ping;

    public static bool IsOfflineMode() => RealtimeClient.OfflineMode;

    public static void SetOfflineMode(bool on) => RealtimeClient.OfflineMode = on;

    public static bool IsConnectedAndReady() => RealtimeClient.IsConnectedAndReady;

    public static bool IsDisconnected() => RealtimeClient.State == RealtimeState.Disconnected;

    /// <summary>While it is off everything that comes in waits, in order.</summary>
    public static void SetMessageQueueRunning(bool running) => RealtimeClient.PumpRunning = running;
}
