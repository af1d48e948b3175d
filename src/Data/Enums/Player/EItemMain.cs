namespace Data;

/// <summary>The kinds of items.</summary>
public enum EItemMain
{
    NONE = 0,
    EQUIP = 1,
    MATERIAL = 2,
    HERO = 3,
    PET = 4,

    /// <summary>Items that unlock portraits or frames.</summary>
    AVATAR_FRAME = 5,
    SKIN = 6,
    RUNE = 7,

    /// <summary>The player chooses what it becomes.</summary>
    FREE = 8,
}
