namespace Data;

/// <summary>Where an effect of a bullet appears.</summary>
public enum ELogicEffectBindMode
{
    /// <summary>At the bullet.</summary>
    SELF = 1,

    /// <summary>Where the bullet has hit a unit.</summary>
    HIT_POINT = 2,

    /// <summary>Where the bullet has hit a wall.</summary>
    HIT_COLLIDER_POINT = 3,

    /// <summary>At the unit that the event is about, such as the one that was hit.</summary>
    TARGET = 4,
}

/// <summary>Where a sound of a bullet comes from.</summary>
public enum ELogicSoundBindMode
{
    /// <summary>The bullet.</summary>
    SELF = 1,

    /// <summary>Where the bullet has hit a unit.</summary>
    HIT_POINT = 2,

    /// <summary>Where the bullet has hit a wall.</summary>
    HIT_COLLIDER_POINT = 3,
}

/// <summary>The kinds of conditions for getting a buff.</summary>
public enum ELogicTriggerConditionBuffType
{
    Probability = 1,
}

/// <summary>The kinds of events that trigger the rules of a buff. They happen to the unit that has it.</summary>
public enum ELogicBuffEventType
{
    /// <summary>The unit has got the buff.</summary>
    Create = 1,

    /// <summary>The buff has ended.</summary>
    Destroy = 2,

    /// <summary>An interval of the buff has passed.</summary>
    Trigger = 3,

    /// <summary>Never happens in the game.</summary>
    Custom = 4,

    /// <summary>The unit has killed another one.</summary>
    Killer = 5,
    Dead = 6,

    /// <summary>The unit has hit another one, but not hurt it yet.</summary>
    BeforeGiveDamage = 7,

    /// <summary>The unit has hurt another one.</summary>
    AfterGiveDamage = 8,

    /// <summary>Another unit has hit this one, but not hurt it yet.</summary>
    BeforeTakeDamage = 9,

    /// <summary>Another unit has hurt this one.</summary>
    AfterTakeDamage = 10,

    /// <summary>The buff was given again, mostly at its next level.</summary>
    LayerChange = 11,
    Revive = 12,
    ChangeLevel = 13,
    AfterGiveDamageCritical = 14,

    /// <summary>The unit has begun to walk, or stopped.</summary>
    ChangeActionState = 15,

    /// <summary>The unit has used a skill, not its normal attack.</summary>
    UseSkill = 16,
    Pickup = 17,

    /// <summary>The unit has begun to dash.</summary>
    Sprint = 18,
    Dodge = 19,

    /// <summary>A time has passed that the rule itself sets, whatever the interval of the buff is.</summary>
    Timer = 20,
    AddShield = 21,
    AfterTakeDamageCritical = 22,
}

/// <summary>The kinds of conditions in the rules of a buff.</summary>
public enum ELogicConditionBuffType
{
    /// <summary>Whether the unit moves.</summary>
    MoveState = 1,
    Probability = 2,

    /// <summary>The level of another buff that the unit has.</summary>
    CheckBuff = 3,

    /// <summary>Whether the event belongs to a normal attack, a skill or a dash.</summary>
    AttackType = 4,

    /// <summary>The event has happened a number of times. The count then starts again.</summary>
    TriggerCount = 5,

    /// <summary>Whether a unit suffers from something such as burning, see <see cref="EBuffEffectType"/>.</summary>
    CheckBuffSpecialType = 6,

    /// <summary>Whether a certain bullet has hit.</summary>
    CheckBulletIdent = 7,

    /// <summary>The health that the unit has left, in per cent.</summary>
    CheckHealth = 8,
}

/// <summary>The kinds of actions in the rules of a buff.</summary>
public enum ELogicBuffActionType
{
    AddBuff = 1,

    /// <summary>Gives a buff to all units around one.</summary>
    AddRangeBuff = 2,
    PlayEffect = 3,
    PlaySound = 4,
    SummonBullet = 5,
    RemoveBuff = 6,

    /// <summary>Triggers the rules for custom events of the unit's bullets.</summary>
    SendBulletEvent = 7,
    SummonEntity = 8,
    RemoveBullet = 9,
}

/// <summary>The kinds of events that trigger the rules of a bullet.</summary>
public enum ELogicEventType
{
    /// <summary>The bullet is in its place and begins to fly.</summary>
    Create = 1,

    /// <summary>The bullet has ended.</summary>
    Destroy = 2,

    /// <summary>The bullet has hit a unit.</summary>
    Hit = 3,

    /// <summary>The bullet has hit a wall.</summary>
    HitCollider = 4,

    /// <summary>A rule of a buff has triggered the event, see <see cref="ELogicBuffActionType.SendBulletEvent"/>.</summary>
    Custom = 5,

    /// <summary>A time has passed that the rule sets.</summary>
    Timer = 6,

    /// <summary>The bullet was fired, but waits for its delay to end.</summary>
    Init = 7,

    /// <summary>The delay is over, but the bullet is not in its place yet.</summary>
    Start = 8,
}

/// <summary>The kinds of conditions in the rules of a bullet.</summary>
public enum ELogicConditionBulletType
{
    /// <summary>The level of a buff that the caster has.</summary>
    Buff = 1,
    Probability = 2,

    /// <summary>Whether a unit suffers from something such as burning, see <see cref="EBuffEffectType"/>.</summary>
    CheckBuffSpecialType = 3,

    /// <summary>Whether the unit looks like a certain one. With a skin, heroes look like another unit.</summary>
    Skin = 4,

    /// <summary>Whether the unit is of a certain kind, whatever it looks like.</summary>
    Unit = 5,

    /// <summary>The level of a skill that a hero of the unit's player has reached.</summary>
    SkillStar = 6,
}

/// <summary>The kinds of conditions for firing a bullet.</summary>
public enum ELogicTriggerConditionBulletType
{
    Buff = 1,
    Probability = 2,

    /// <summary>The hero has enough stars.</summary>
    Refine = 3,
}

/// <summary>The kinds of actions in the rules of a bullet.</summary>
public enum ELogicActionType
{
    AddBuff = 1,
    PlayEffect = 2,
    PlaySound = 3,
    SummonBullet = 4,

    /// <summary>Turns the bullet into another one.</summary>
    ChangeBullet = 5,

    /// <summary>Starts the bullet at a random enemy.</summary>
    RandomTarget = 6,

    /// <summary>Turns the bullet to a random enemy before it starts.</summary>
    FaceRadomTarget = 7,

    /// <summary>Turns the bullet in any direction before it starts.</summary>
    RandomRotation = 8,

    /// <summary>Starts the bullet somewhere around its place.</summary>
    RandomPosition = 9,
    Shake = 10,
    WarningSphere = 11,

    /// <summary>Starts the bullet after a random time.</summary>
    RandomDelay = 12,

    /// <summary>Sends an event to the behaviour tree of the unit that was hit.</summary>
    SendBehaviorTreeEvent = 13,
    SummonEntity = 14,

    /// <summary>Starts the bullet at its caster.</summary>
    RelativePosition = 15,

    /// <summary>Shows the beam of a laser, with an effect at each end.</summary>
    PlayLaserEffect = 16,
}
