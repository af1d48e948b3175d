using System.ComponentModel;

namespace Data;

/// <summary>One kind of bullet: how it flies, whom it hits, and what that does.</summary>
[ProtoContract]
public sealed class BulletConfig
{
    [ProtoMember(1)] public int Ident { get; set; }
    /// <summary>Only part of the file, like ReservedFlag and ReservedCount: the game uses none of them.</summary>
    [ProtoMember(2), DefaultValue(1)] public int ReservedInt { get; set; } = 1;
    /// <summary>Note for the people who edit the file. The game does not use it.</summary>
    [ProtoMember(61)] public string Remark { get; set; } = "";
    [ProtoMember(3)] public string Name { get; set; } = "";
    /// <summary>Milliseconds.</summary>
    [ProtoMember(4)] public int LifeTime { get; set; }
    /// <summary>Milliseconds between the creation of the bullet and its start.</summary>
    [ProtoMember(5)] public int Delay { get; set; }
    /// <summary>Number of times that the bullet looks for targets, spread evenly over its life.</summary>
    [ProtoMember(6)] public int HitTimes { get; set; }
    /// <summary>Maximum number of hits on each target; below 1 for any number.</summary>
    [ProtoMember(7), DefaultValue(-1)] public int HitCountPerTarget { get; set; } = -1;
    /// <summary>Minimum number of milliseconds between two hits on one target.</summary>
    [ProtoMember(63), DefaultValue(-1)] public int HitInterval { get; set; } = -1;
    /// <summary>Maximum number of hits in all; -1 for any number.</summary>
    [ProtoMember(8), DefaultValue(-1)] public int HitCount { get; set; } = -1;
    /// <summary>Whether the bullet ends with its last hit.</summary>
    [ProtoMember(9), DefaultValue(true)] public bool EndOnHitCount { get; set; } = true;
    /// <summary>Whether the bullet ends at a wall when it has neither bounces nor rebounds left.</summary>
    [ProtoMember(10)] public bool EndOnWall { get; set; }
    /// <summary>Physics layers that count as walls.</summary>
    [ProtoMember(11)] public int WallMask { get; set; }
    /// <summary>Whom the bullet hits.</summary>
    [ProtoMember(12), DefaultValue(ERace.ENEMY)] public ERace Race { get; set; } = ERace.ENEMY;
    [ProtoMember(13), DefaultValue(EHitDefnitionFrame.Cube)] public EHitDefnitionFrame HitFrame { get; set; } = EHitDefnitionFrame.Cube;
    [ProtoMember(14)] public HitShapeParams? HitShape { get; set; }
    /// <summary>Whether obstacles protect targets from the bullet. Only spheres can do this.</summary>
    [ProtoMember(15)] public bool CheckBlock { get; set; }
    /// <summary>How the bullet flies.</summary>
    [ProtoMember(16), DefaultValue(EAttackDefType.Linear)] public EAttackDefType AttackDefType { get; set; } = EAttackDefType.Linear;
    /// <summary>Whether the bullet moves along with its caster. A thrown bullet lands at the caster instead.</summary>
    [ProtoMember(17)] public bool FollowPosition { get; set; }
    /// <summary>Whether the bullet turns along with its caster. A circling bullet points away from the caster instead.</summary>
    [ProtoMember(18)] public bool FollowRotation { get; set; }
    [ProtoMember(19)] public bool ReservedFlag { get; set; }
    /// <summary>Whether the bullet's rotation is fixed in the world while it moves along with its caster.</summary>
    [ProtoMember(20)] public bool WorldRotation { get; set; }
    /// <summary>Whether the start of the bullet is moved down or up to the ground.</summary>
    [ProtoMember(21)] public bool SnapToGround { get; set; }
    /// <summary>Number of times that the bullet bounces off walls.</summary>
    [ProtoMember(22)] public int BounceCount { get; set; }
    /// <summary>Number of times that the bullet is thrown back by targets, or by walls when it has no bounces left.</summary>
    [ProtoMember(23)] public int ReboundCount { get; set; }
    [ProtoMember(24)] public int ReservedCount { get; set; }
    /// <summary>Units per second. Circling bullets read it as degrees per second, thrown ones as their launch angle in degrees.</summary>
    [ProtoMember(25)] public float Speed { get; set; }
    /// <summary>How fast homing bullets turn and boomerangs slow down, and how wide and close the bends of snakes are.</summary>
    [ProtoMember(26)] public float TurnRate { get; set; }
    /// <summary>The point of the caster's body at which the bullet starts.</summary>
    [ProtoMember(27)] public EDummySlotType DummySlot { get; set; }
    /// <summary>
    /// The first entry says where the bullet starts, later ones how its size changes. Some kinds of flight use them otherwise, for example circling bullets for
    /// the radius of their circle: see the client's class for that flight.
    /// </summary>
    [ProtoMember(28)] public List<BulletOffset> Offsets { get; set; } = [];
    [ProtoMember(29), DefaultValue(EHitResult.Hurt)] public EHitResult HitResult { get; set; } = EHitResult.Hurt;
    [ProtoMember(62)] public EAttackType AttackType { get; set; }
    /// <summary>Per mille.</summary>
    [ProtoMember(30), DefaultValue(1000)] public int DamageRatio { get; set; } = 1000;
    /// <summary>Added to the caster's damage.</summary>
    [ProtoMember(31)] public int ExtraDamage { get; set; }
    /// <summary>The highest <see cref="ActionDefinition.ActionLevel"/> that a hit interrupts.</summary>
    [ProtoMember(32)] public int BreakLevel { get; set; }
    /// <summary>Whether a target whose action is interrupted turns towards the hit.</summary>
    [ProtoMember(33)] public bool FaceAttacker { get; set; }
    /// <summary>Whether the bullet also pushes and stuns targets whose action it cannot interrupt.</summary>
    [ProtoMember(34)] public bool ForceHitReaction { get; set; }
    /// <summary>Whether the bullet pushes targets away from itself and not from its caster.</summary>
    [ProtoMember(64)] public bool HitFromBullet { get; set; }
    /// <summary>Milliseconds over which the caster moves with the attack.</summary>
    [ProtoMember(35)] public int CasterMoveTime { get; set; }
    /// <summary>Velocity of this movement in units per second, seen from the caster: Z is forward.</summary>
    [ProtoMember(36)] public Vec3Record CasterMoveOffset { get; set; } = new();
    /// <summary>Milliseconds for which the caster stops on each hit.</summary>
    [ProtoMember(37)] public int HitStopTime { get; set; }
    /// <summary>Milliseconds.</summary>
    [ProtoMember(38)] public int KnockBackTime { get; set; }
    /// <summary>Velocity of the push in units per second. Z points from the target towards the hit, so below 0 it pushes away.</summary>
    [ProtoMember(39)] public Vec3Record KnockBackOffset { get; set; } = new();
    /// <summary>Milliseconds.</summary>
    [ProtoMember(40)] public int StunTime { get; set; }
    /// <summary>Other pushes and stuns for targets on the ground, low in the air and high in the air.</summary>
    [ProtoMember(41)] public HitReactionOverride GroundReaction { get; set; } = new();
    [ProtoMember(42)] public HitReactionOverride LowAirReaction { get; set; } = new();
    [ProtoMember(43)] public HitReactionOverride HighAirReaction { get; set; } = new();
    [ProtoMember(44)] public EElementType ElementType { get; set; }
    /// <summary>Per mille.</summary>
    [ProtoMember(45), DefaultValue(1000)] public int ElementRatio { get; set; } = 1000;
    /// <summary>Conditions under which a unit can fire the bullet during an action. All must hold.</summary>
    [ProtoMember(60)] public List<BulletTriggerCondition> TriggerConditions { get; set; } = [];
    [ProtoMember(59)] public List<BulletLogicItem> LogicItems { get; set; } = [];

    /// <summary>The unit type for the shape of the bullet; <see cref="EUnitType.NONE"/> for an unknown one.</summary>
    public EUnitType UnitType => HitFrame switch
    {
        EHitDefnitionFrame.Cube => EUnitType.BULLET_CUBE,
        EHitDefnitionFrame.Sphere => EUnitType.BULLET_SPHERE,
        EHitDefnitionFrame.Fan => EUnitType.BULLET_FAN,
        EHitDefnitionFrame.Laser => EUnitType.BULLET_LASER,
        EHitDefnitionFrame.Cylinder => EUnitType.BULLET_CYLINDER,
        EHitDefnitionFrame.Ring => EUnitType.BULLET_RING,
        _ => EUnitType.NONE,
    };
}

/// <summary>Position, rotation and size of a bullet at a moment of its life.</summary>
[ProtoContract]
public sealed class BulletOffset
{
    /// <summary>Share of its life, 0 to 1.</summary>
    [ProtoMember(1)] public float Time { get; set; }
    [ProtoMember(2)] public Vec3Record Position { get; set; } = new();
    /// <summary>Degrees.</summary>
    [ProtoMember(3)] public Vec3Record Rotation { get; set; } = new();
    [ProtoMember(4)] public Vec3Record Scale { get; set; } = new(1, 1, 1);
}

/// <summary>Push and stun for targets at a certain height, in place of the bullet's usual ones.</summary>
[ProtoContract]
public sealed class HitReactionOverride
{
    [ProtoMember(1)] public bool Enabled { get; set; }
    [ProtoMember(2)] public int KnockBackTime { get; set; }
    [ProtoMember(3)] public Vec3Record KnockBackOffset { get; set; } = new();
    [ProtoMember(4)] public int StunTime { get; set; }
}
