namespace Data;

/// <summary>How far a level is.</summary>
public enum ELevelState
{
    Init = 0,
    Gameing = 1,
    Clear = 2,
    End = 3,
}
