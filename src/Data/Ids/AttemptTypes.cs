namespace Data;

/// <summary>Modes in which further attempts are for sale, by their numbers in a <see cref="TimeCostRequest"/>.</summary>
public static class AttemptTypes
{
    public const int Endless = 1, Gold = 2, Brawl = 3, Arena = 4;
}
