namespace Data;

/// <summary>The state of a level.</summary>
public enum ELevelState
{
    Init = 0,
    Gameing = 1,
    Clear = 2,
    End = 3,
}
