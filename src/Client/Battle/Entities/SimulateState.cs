namespace Client;

/// <summary>How fast time runs for one unit.</summary>
public enum SimulateState
{
    Normal,

    /// <summary>Thinks on, but stands still.</summary>
    Frozen,

    /// <summary>The short stop that makes a hit felt.</summary>
    HitStop,
    SlowMotion,
}
