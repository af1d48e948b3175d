namespace Data;

/// <summary>The side on which a unit fights; BOTH makes it everybody's enemy. In searches: which units are meant, seen from the one that searches.</summary>
public enum EUnitCamp
{
    FRIEND = 1,
    ENEMY = 2,
    BOTH = 3,
}
