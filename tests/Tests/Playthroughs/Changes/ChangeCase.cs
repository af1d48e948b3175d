using Data;

namespace Tests;

/// <summary>A request that changes the player, and how a player comes to send it.</summary>
/// <param name="Code">Command of the request.</param>
/// <param name="Prepare">Gives the player what he needs, and opens the window.</param>
/// <param name="Press">Presses the button that sends the request.</param>
/// <param name="Variant">Tells apart several cases with the same command.</param>
internal sealed record ChangeCase(EOpCode Code, Action<GameRun> Prepare, Action<GameRun> Press, string Variant = "")
{
    public string Name => Variant == "" ? $"{Code}" : $"{Code}, {Variant}";
}
