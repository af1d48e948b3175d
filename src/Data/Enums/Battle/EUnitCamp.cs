namespace Data;

/// <summary>Whom something concerns, seen from the player.</summary>
public enum EUnitCamp
{
    FRIEND = 1,
    ENEMY = 2,
    BOTH = 3,
}
