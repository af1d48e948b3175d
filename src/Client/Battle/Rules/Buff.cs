namespace Client;

/// <summary>A buff that a unit has.</summary>
public sealed class Buff
{
    public BuffConfig Config { get; private set; } = null!;
}
