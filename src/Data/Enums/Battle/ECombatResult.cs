namespace Data;

/// <summary>What has happened to a unit: a kind of damage, healing or buff. It decides which number or word appears above the unit.</summary>
public enum ECombatResult
{
    NONE = 0,
    DAMAGE = 1,
    RECOVERY = 2,
    CRITICAL = 3,

    /// <summary>The unit could not be hurt.</summary>
    GOD = 4,

    /// <summary>The unit has dodged a hit.</summary>
    DODGE = 5,

    /// <summary>Not used by the game: an attack that misses counts as dodged.</summary>
    MISS = 6,
    BURN = 7,
    POISON = 8,

    /// <summary>The unit has healed itself by hurting another one.</summary>
    VAMPIRE = 9,

    /// <summary>Lightning has struck the unit. It comes from cards, not from a hit with that element.</summary>
    LIGHTNING = 10,
    SHIELD = 11,
    KILL = 12,
    ELEMENT_FIRE = 20,
    ELEMENT_ICE = 21,
    ELEMENT_LIGHTNING = 22,
    ELEMENT_POISON = 23,
    ELEMENT_WIND = 24,

    // Buffs that the unit has just got. BURN and POISON above are the damage that two of them do.
    SlowDown = 30,
    Burn = 31,
    Poison = 32,
    Blind = 33,
    Weak = 34,
    Dizzy = 35,
    Freeze = 36,
    Max = 37,
}
