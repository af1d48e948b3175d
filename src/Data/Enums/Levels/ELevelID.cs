namespace Data;

/// <summary>The levels without a battle.</summary>
public enum ELevelID
{
    STARTUP = 1000,
    LOGIN = 2000,
    MAIN = 3000,
}
