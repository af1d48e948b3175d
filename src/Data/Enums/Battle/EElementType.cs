namespace Data;

/// <summary>The elements of heroes, cards and damage.</summary>
public enum EElementType
{
    NONE = 0,
    FIRE = 1,
    ICE = 2,
    LIGHTNING = 3,
    POISON = 4,
    WIND = 5,
}
