namespace Engine;

/// <summary>The connection to the game's server.</summary>
public sealed class RealtimeClient
{
    internal static void Pump() { }

    internal static void Reset() { }
}
