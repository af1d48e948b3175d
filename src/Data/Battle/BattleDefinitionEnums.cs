namespace Data;

/// <summary>The kinds of events during an action.</summary>
public enum EEvent
{
    EventPlayEffect = 1,
    EventPlaySound = 2,

    /// <summary>Allows the unit something, see <see cref="EStatusName"/>.</summary>
    EventStatusOn = 3,

    /// <summary>Forbids the unit something, see <see cref="EStatusName"/>.</summary>
    EventStatusOff = 4,

    /// <summary>Chooses the unit's target.</summary>
    EventFindTarget = 5,

    /// <summary>Turns the unit, see <see cref="EAIFace"/>.</summary>
    EventFaceTarget = 6,

    /// <summary>Moves the unit to its target, or as near to it as the jump reaches.</summary>
    EventJumpTarget = 7,

    /// <summary>Removes the unit without a death.</summary>
    EventRemoveEntity = 8,

    /// <summary>Adds another unit, which belongs to this one.</summary>
    EventSummonEntity = 9,

    /// <summary>Marks the ground where a blow will hit: a strip.</summary>
    EventWarningLine = 10,

    /// <summary>Marks the ground where a blow will hit: a disc.</summary>
    EventWarningSphere = 11,

    /// <summary>Pushes the unit in one direction for a while.</summary>
    EventStraightTime = 13,

    /// <summary>Shakes the camera, but only for the player's own hero.</summary>
    EventShake = 14,

    /// <summary>Removes all warnings of the unit.</summary>
    EventWarningClear = 15,

    /// <summary>Kills the unit.</summary>
    EventKillMyself = 16,

    /// <summary>Removes the unit's bullets, and ends its sounds.</summary>
    ClearHitDefinition = 17,

    /// <summary>Marks the ground where a blow will hit: a sector.</summary>
    EventWarningPie = 18,

    /// <summary>Changes how strong a hit must be to interrupt the action.</summary>
    EventActionLevel = 19,

    /// <summary>Gives a buff to the units around this one.</summary>
    EventAddRangeBuff = 21,

    /// <summary>Gives a buff to the unit itself.</summary>
    EventAddBuff = 22,

    /// <summary>Gives a buff to the unit that has summoned this one.</summary>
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

    /// <summary>Others can hit the unit, and find it as a target.</summary>
    CanHurt = 3,
    CanAttack = 4,
    CanJump = 5,
    CanSkill = 6,
    CanDash = 7,
    CanGravity = 8,

    /// <summary>The unit moves along the curve of the action.</summary>
    PositionCurve = 9,
    RotationCurve = 10,
    CanChangeHero = 11,

    /// <summary>The unit stops in front of enemies.</summary>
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
    /// <summary>On the ground, where the unit stands.</summary>
    ROOT = 1,
    ROOT_SUB = 2,

    /// <summary>At the part of the model that the event names.</summary>
    BONE = 3,
    BONE_SUB = 4,

    /// <summary>In front of the unit, where its shots start.</summary>
    FIRE = 5,

    /// <summary>Beside the unit, at the height of its shots.</summary>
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
    /// <summary>Where the bullet starts.</summary>
    Self = 0,

    /// <summary>Where the bullet is aimed.</summary>
    Target = 1,
}
