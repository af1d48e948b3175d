namespace Data;

/// <summary>The kinds of events during an action.</summary>
public enum EEvent
{
    EventPlayEffect = 1,
    EventPlaySound = 2,
    EventStatusOn = 3,
    EventStatusOff = 4,
    EventFindTarget = 5,
    EventFaceTarget = 6,
    EventJumpTarget = 7,
    EventRemoveEntity = 8,
    EventSummonEntity = 9,
    EventWarningLine = 10,
    EventWarningSphere = 11,
    EventStraightTime = 13,
    EventShake = 14,
    EventWarningClear = 15,
    EventKillMyself = 16,
    ClearHitDefinition = 17,
    EventWarningPie = 18,
    EventActionLevel = 19,
    EventAddRangeBuff = 21,
    EventAddBuff = 22,
    EventAddParentBuff = 23,
}

/// <summary>
/// What an action can allow a unit to do. The game checks only CanMove, CanRotate, CanHurt (whether others can hit the unit), CanAttack, CanDash,
/// PositionCurve and CheckCollider.
/// </summary>
public enum EStatusName
{
    CanMove = 1,
    CanRotate = 2,
    CanHurt = 3,
    CanAttack = 4,
    CanJump = 5,
    CanSkill = 6,
    CanDash = 7,
    CanGravity = 8,
    PositionCurve = 9,
    RotationCurve = 10,
    CanChangeHero = 11,
    CheckCollider = 12,
    CanCombo = 13,
}

/// <summary>When a transition to the next action is possible: at any time, or from a certain time on.</summary>
public enum EConnectType
{
    ECT_NOW = 1,
    ECT_TIME = 2,
}

/// <summary>What a transition compares. Not used by the game.</summary>
public enum EVariableType
{
    EVI_Custom = 1,
}

/// <summary>Keys that a transition can test.</summary>
public enum EInputKey
{
    None = 0,
    Skill = 2,
}

/// <summary>The state of the key that a transition waits for.</summary>
public enum EInputType
{
    Click = 1,

    /// <summary>The key is held.</summary>
    Press = 3,

    /// <summary>The key is not held.</summary>
    Release = 4,
}

/// <summary>The direction to which a unit turns: its target, or where the player moves or dashes. Other units turn at random.</summary>
public enum EAIFace
{
    EAIF_TARGET = 1,
    EAIF_MOVE = 2,
    EAIF_DASH = 3,
}

/// <summary>Where on the unit an effect of an action appears. With SUB it moves along with the unit.</summary>
public enum EEffectBindMode
{
    ROOT = 1,
    ROOT_SUB = 2,
    BONE = 3,
    BONE_SUB = 4,
    FIRE = 5,
    CASE = 6,
    SPINE = 7,
}

/// <summary>Whether an effect of a buff stays where it has appeared (ROOT) or moves along with the unit (SUB).</summary>
public enum EEffectBindType
{
    ROOT = 1,
    SUB = 2,
}

/// <summary>A unit in relation to the one that has the buff.</summary>
public enum EBuffOwnerType
{
    SELF = 1,

    /// <summary>The unit that gave the buff.</summary>
    SOURCE = 2,

    /// <summary>The unit that summoned the owner of the buff.</summary>
    PARENT = 3,

    /// <summary>The unit that the owner of the buff has killed last.</summary>
    KILLER = 4,

    /// <summary>The unit that has hit the owner of the buff last.</summary>
    ATTACKER = 5,

    /// <summary>The unit that the owner of the buff has hit last.</summary>
    GIVE = 6,

    /// <summary>The unit that is hitting the owner of the buff right now.</summary>
    TAKE = 7,
}

/// <summary>Whom a bullet hits.</summary>
public enum ERace
{
    ENEMY = 1,
    FRIEND = 2,

    /// <summary>Does not work: such a bullet hits nobody.</summary>
    SELF = 3,
    BOTH = 4,

    /// <summary>Units that the caster has summoned.</summary>
    SUMMON = 5,
}

/// <summary>How a bullet flies.</summary>
public enum EAttackDefType
{
    /// <summary>Flies straight ahead, or moves along with its caster.</summary>
    Linear = 1,

    /// <summary>Is thrown in an arc.</summary>
    Projectile = 2,

    /// <summary>Flies about and bounces off the edges of the screen.</summary>
    Follow = 3,

    /// <summary>Starts in any direction, then chases the nearest enemy.</summary>
    Missile = 4,

    /// <summary>Circles its caster.</summary>
    RotateAround = 5,

    /// <summary>Comes back to its caster like a boomerang.</summary>
    PingPong = 6,

    /// <summary>Chases the nearest enemy from the start.</summary>
    Path = 7,

    /// <summary>Darts about near its caster.</summary>
    FollowTarget = 8,

    /// <summary>Chases an enemy over the ground, then returns to its caster.</summary>
    MoveTarget = 9,

    /// <summary>Circles its caster, now nearer and now farther away.</summary>
    RotateAroundDistance = 10,

    /// <summary>Flies to an enemy in a curve.</summary>
    Cross = 11,

    /// <summary>Winds from side to side along a straight line.</summary>
    Snake = 12,
}

/// <summary>Where a bullet shows its warning.</summary>
public enum EBulletPosType
{
    Self = 0,
    Target = 1,
}

/// <summary>Where an effect of a bullet appears.</summary>
public enum ELogicEffectBindMode
{
    SELF = 1,
    HIT_POINT = 2,
    HIT_COLLIDER_POINT = 3,
    TARGET = 4,
}

/// <summary>Where a sound of a bullet comes from.</summary>
public enum ELogicSoundBindMode
{
    SELF = 1,
    HIT_POINT = 2,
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
    Create = 1,
    Destroy = 2,

    /// <summary>An interval of the buff has passed.</summary>
    Trigger = 3,

    /// <summary>Never happens in the game.</summary>
    Custom = 4,

    /// <summary>The unit has killed another one.</summary>
    Killer = 5,
    Dead = 6,
    BeforeGiveDamage = 7,
    AfterGiveDamage = 8,
    BeforeTakeDamage = 9,
    AfterTakeDamage = 10,

    /// <summary>The buff was given again, mostly at its next level.</summary>
    LayerChange = 11,
    Revive = 12,
    ChangeLevel = 13,
    AfterGiveDamageCritical = 14,
    ChangeActionState = 15,
    UseSkill = 16,
    Pickup = 17,
    Sprint = 18,
    Dodge = 19,
    Timer = 20,
    AddShield = 21,
    AfterTakeDamageCritical = 22,
}

/// <summary>The kinds of conditions in the rules of a buff.</summary>
public enum ELogicConditionBuffType
{
    MoveState = 1,
    Probability = 2,
    CheckBuff = 3,
    AttackType = 4,
    TriggerCount = 5,
    CheckBuffSpecialType = 6,
    CheckBulletIdent = 7,
    CheckHealth = 8,
}

/// <summary>The kinds of actions in the rules of a buff.</summary>
public enum ELogicBuffActionType
{
    AddBuff = 1,
    AddRangeBuff = 2,
    PlayEffect = 3,
    PlaySound = 4,
    SummonBullet = 5,
    RemoveBuff = 6,
    SendBulletEvent = 7,
    SummonEntity = 8,
    RemoveBullet = 9,
}

/// <summary>The kinds of events that trigger the rules of a bullet.</summary>
public enum ELogicEventType
{
    Create = 1,
    Destroy = 2,
    Hit = 3,
    HitCollider = 4,
    Custom = 5,
    Timer = 6,
    Init = 7,
    Start = 8,
}

/// <summary>The kinds of conditions in the rules of a bullet.</summary>
public enum ELogicConditionBulletType
{
    Buff = 1,
    Probability = 2,
    CheckBuffSpecialType = 3,
    Skin = 4,
    Unit = 5,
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
    ChangeBullet = 5,
    RandomTarget = 6,
    FaceRadomTarget = 7,
    RandomRotation = 8,
    RandomPosition = 9,
    Shake = 10,
    WarningSphere = 11,
    RandomDelay = 12,
    SendBehaviorTreeEvent = 13,
    SummonEntity = 14,
    RelativePosition = 15,
    PlayLaserEffect = 16,
}
