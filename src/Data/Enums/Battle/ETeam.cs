namespace Data;

/// <summary>The two sides of a team battle.</summary>
public enum ETeam
{
    None = 0,
    Blue = 1,
    Red = 2,
}
