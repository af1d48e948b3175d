namespace Data;

/// <summary>The two sides of a battle. The player's hero is on the blue one.</summary>
public enum ETeam
{
    None = 0,
    Blue = 1,
    Red = 2,
}
