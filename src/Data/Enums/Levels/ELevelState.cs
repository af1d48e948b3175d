namespace Data;

/// <summary>The state of a level.</summary>
public enum ELevelState
{
    Init = 0,
    Gameing = 1,

    /// <summary>The player has left the level before its end.</summary>
    Clear = 2,

    /// <summary>Won or lost.</summary>
    End = 3,
}
