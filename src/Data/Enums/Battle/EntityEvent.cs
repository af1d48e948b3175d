namespace Data;

/// <summary>Events of a unit, to which its components and buffs subscribe.</summary>
public enum EntityEvent
{
    /// <summary>The attributes were calculated anew.</summary>
    ActionOnChangeAttributes = 1,

    /// <summary>The unit was harmed, by a hit or by something else such as burning.</summary>
    ActionOnStruck = 2,

    /// <summary>A bullet has harmed the unit, and its model is to flash.</summary>
    ActionOnHurt = 3,

    /// <summary>A hit was strong enough to interrupt the unit's action.</summary>
    ActionOnHit = 4,
    ActionOnDead = 5,
    ActionOnRevive = 6,

    /// <summary>The unit was moved at once, instead of walking.</summary>
    ActionOnTeleport = 7,

    /// <summary>The unit has got or lost a buff.</summary>
    ActionOnChangeBuff = 8,

    /// <summary>The unit has got into or out of a state such as burning.</summary>
    ActionOnChangeBuffEffectType = 9,

    /// <summary>The unit has begun to walk, or stopped.</summary>
    ActionOnChangeActionState = 10,

    /// <summary>The player has called another hero.</summary>
    ActionOnChangeHero = 11,
    ActionChangeLevel = 12,
    ActionChangeCamp = 13,
    ActionChangeHealth = 14,
    ActionChangeExp = 15,

    /// <summary>The unit has got a card, or its next level.</summary>
    ActionAddMagic = 16,

    /// <summary>The unit has killed another one. Raised after ActionOnKiller, and without details.</summary>
    ActionAddKiller = 17,
    ActionChangeShield = 18,
    ActionOnSkill = 19,
    ActionOnSprint = 20,
    ActionOnJump = 21,
    ActionOnLand = 22,
    ActionOnPickup = 23,
    ActionOnDodge = 24,

    /// <summary>The unit has regained health by a hit.</summary>
    ActionOnVampire = 25,

    /// <summary>Never raised by the game.</summary>
    ActionOnRebound = 26,

    /// <summary>The unit has blinded another one.</summary>
    ActionOnBlind = 27,

    /// <summary>The unit has weakened another one.</summary>
    ActionOnWeak = 28,

    /// <summary>The unit has set another one on fire.</summary>
    ActionOnBurn = 29,

    /// <summary>The unit has frozen another one.</summary>
    ActionOnFreeze = 30,

    /// <summary>The unit has killed another one. Handlers get the victim, the kind of attack and the bullet.</summary>
    ActionOnKiller = 31,

    /// <summary>The unit has got a shield.</summary>
    ActionOnShield = 32,

    /// <summary>A hit by the unit is about to be calculated. Handlers can change its damage, as with the next three.</summary>
    ActionOnBeforeGiveDamage = 33,

    /// <summary>A hit by the unit has done its damage.</summary>
    ActionOnAfterGiveDamage = 34,

    /// <summary>A hit on the unit is about to be calculated.</summary>
    ActionOnBeforeTakeDamage = 35,

    /// <summary>A hit on the unit has done its damage.</summary>
    ActionOnAfterTakeDamage = 36,
    ActionOnChangePause = 37,

    /// <summary>Time passes faster or more slowly for the unit.</summary>
    ActionOnChangeSimulateSpeed = 38,

    /// <summary>The unit has helped to kill another one.</summary>
    ActionAddAssists = 39,
    ActionChangeElementShield = 40,

    /// <summary>The unit has slowed another one down.</summary>
    ActionOnSlowDown = 41,
}
