namespace Data;

/// <summary>Modes in which further attempts are for sale, as requests to buy one call them.</summary>
public static class AttemptTypes
{
    public const int Endless = 1, Gold = 2, Brawl = 3, Arena = 4;
}
