namespace Engine;

/// <summary>Accounts, purchases and advertisements of the channel that the game is sold on.</summary>
public sealed class ChannelSdk
{
    internal static void Deliver() { }

    internal static void Reset() { }
}
