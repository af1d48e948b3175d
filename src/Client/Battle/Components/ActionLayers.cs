namespace Client;

/// <summary>The animation layers of a unit. The action on the highest one that is not empty decides what the unit may do.</summary>
public static class ActionLayers
{
    /// <summary>Walking and standing.</summary>
    public const int Legs = 0;

    /// <summary>Attacks, skills and dashes.</summary>
    public const int Action = 1;

    /// <summary>Reactions to hits.</summary>
    public const int Hit = 2;

    /// <summary>Conditions that keep the unit from acting.</summary>
    public const int Status = 3;

    public const int Death = 4;

    public const int Count = 5;
}
