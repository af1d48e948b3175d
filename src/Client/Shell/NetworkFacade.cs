namespace Client;

/// <summary>What the rest of the game may ask and tell the connection, and the clock of the battle.</summary>
public static class NetworkFacade
{
    /// <summary>Milliseconds of the running level, 0 without one. It stands still in a pause.</summary>
    public static int NowMs => BaseLevel.Instance is { } level ? (int)MathF.Floor(level.GetElapsedTime() * 1000) : 0;

    public static Room? GetCurrentRoom() => RealtimeClient.CurrentRoom;
}
