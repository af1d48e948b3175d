namespace Data;

/// <summary>Whom a decision of a unit looks at.</summary>
public enum EAITraget
{
    EATT_SELF = 1,
    EATT_ENEMY = 2,
    EATT_FRIEND = 3,
    EATT_PARENT = 4,
    EATT_LOCAL = 5,
    EATT_LOCAL_RANDOM = 6,
}
