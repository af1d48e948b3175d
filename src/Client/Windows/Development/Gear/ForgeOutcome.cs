namespace Client;

/// <summary>How a piece of work at the forge ends.</summary>
/// <param name="Sound">That is heard meanwhile.</param>
/// <param name="Won">What the player gets.</param>
/// <param name="Comfort">Key of a text for a failure, else empty.</param>
public sealed record ForgeOutcome(string Sound, IReadOnlyList<Reward> Won, string Comfort = "");
