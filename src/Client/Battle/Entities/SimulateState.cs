namespace Client;

/// <summary>How fast time runs for one unit.</summary>
public enum SimulateState
{
    Normal,

    /// <summary>The unit cannot move, but its buffs and its behaviour tree go on.</summary>
    Frozen,

    /// <summary>The short stop that makes a hit felt.</summary>
    HitStop,
    SlowMotion,
}
