namespace Data;

/// <summary>What takes part in a battle: living units, and bullets by their shape.</summary>
public enum EUnitType
{
    NONE = 0,
    PLAYER = 1,
    MONSTER = 2,
    PET = 3,
    NPC = 4,
    BULLET_CUBE = 10,
    BULLET_FAN = 11,
    BULLET_LASER = 12,
    BULLET_SPHERE = 13,
    BULLET_CYLINDER = 14,
    BULLET_RING = 15,
}
