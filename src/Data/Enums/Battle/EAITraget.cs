namespace Data;

/// <summary>The unit that another unit looks for.</summary>
public enum EAITraget
{
    EATT_SELF = 1,
    EATT_ENEMY = 2,
    EATT_FRIEND = 3,

    /// <summary>The unit that summoned the searching unit.</summary>
    EATT_PARENT = 4,

    /// <summary>The nearest unit on the player's side.</summary>
    EATT_LOCAL = 5,

    /// <summary>Any unit on the player's side.</summary>
    EATT_LOCAL_RANDOM = 6,
}
