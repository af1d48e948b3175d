using System.ComponentModel;

namespace Data;

/// <summary>One kind of bullet: how it flies, whom it hits, and what that does.</summary>
[ProtoContract]
public sealed class BulletConfig
{
    [ProtoMember(1)] public int Ident { get; set; }
    [ProtoMember(2), DefaultValue(1)] public int ReservedInt { get; set; } = 1;
    [ProtoMember(61)] public string Remark { get; set; } = "";
    [ProtoMember(3)] public string Name { get; set; } = "";
    /// <summary>Milliseconds.</summary>
    [ProtoMember(4)] public int LifeTime { get; set; }
    /// <summary>Milliseconds between its coming and its start.</summary>
    [ProtoMember(5)] public int Delay { get; set; }
    /// <summary>How often it looks for victims, spread over its life.</summary>
    [ProtoMember(6)] public int HitTimes { get; set; }
    /// <summary>Below 1 as often as it likes.</summary>
    [ProtoMember(7), DefaultValue(-1)] public int HitCountPerTarget { get; set; } = -1;
    /// <summary>Least milliseconds between two hits on one target.</summary>
    [ProtoMember(63), DefaultValue(-1)] public int HitInterval { get; set; } = -1;
    /// <summary>Hits in all; -1 for any number.</summary>
    [ProtoMember(8), DefaultValue(-1)] public int HitCount { get; set; } = -1;
    /// <summary>Ends with its last hit.</summary>
    [ProtoMember(9), DefaultValue(true)] public bool EndOnHitCount { get; set; } = true;
    /// <summary>Ends at a wall that it cannot bounce off.</summary>
    [ProtoMember(10)] public bool EndOnWall { get; set; }
    /// <summary>Layers that are walls to it.</summary>
    [ProtoMember(11)] public int WallMask { get; set; }
    [ProtoMember(12), DefaultValue(ERace.ENEMY)] public ERace Race { get; set; } = ERace.ENEMY;
    [ProtoMember(13), DefaultValue(EHitDefnitionFrame.Cube)] public EHitDefnitionFrame HitFrame { get; set; } = EHitDefnitionFrame.Cube;
    [ProtoMember(14)] public HitShapeParams? HitShape { get; set; }
    /// <summary>Hits only what nothing hides from it.</summary>
    [ProtoMember(15)] public bool CheckBlock { get; set; }
    /// <summary>How it flies.</summary>
    [ProtoMember(16), DefaultValue(EAttackDefType.Linear)] public EAttackDefType AttackDefType { get; set; } = EAttackDefType.Linear;
    /// <summary>Stays with its caster.</summary>
    [ProtoMember(17)] public bool FollowPosition { get; set; }
    /// <summary>Turns with its caster.</summary>
    [ProtoMember(18)] public bool FollowRotation { get; set; }
    [ProtoMember(19)] public bool ReservedFlag { get; set; }
    /// <summary>Its turn is not that of the caster.</summary>
    [ProtoMember(20)] public bool WorldRotation { get; set; }
    /// <summary>Begins on the ground below.</summary>
    [ProtoMember(21)] public bool SnapToGround { get; set; }
    /// <summary>Walls it bounces off.</summary>
    [ProtoMember(22)] public int BounceCount { get; set; }
    /// <summary>Victims and walls it is thrown back by.</summary>
    [ProtoMember(23)] public int ReboundCount { get; set; }
    [ProtoMember(24)] public int ReservedCount { get; set; }
    /// <summary>Units a second; some flights read it otherwise.</summary>
    [ProtoMember(25)] public float Speed { get; set; }
    /// <summary>A second number of the flight.</summary>
    [ProtoMember(26)] public float TurnRate { get; set; }
    /// <summary>Where it leaves the caster.</summary>
    [ProtoMember(27)] public EDummySlotType DummySlot { get; set; }
    /// <summary>Where it begins, how it grows, and what its flight needs.</summary>
    [ProtoMember(28)] public List<BulletOffset> Offsets { get; set; } = [];
    [ProtoMember(29), DefaultValue(EHitResult.Hurt)] public EHitResult HitResult { get; set; } = EHitResult.Hurt;
    [ProtoMember(62)] public EAttackType AttackType { get; set; }
    /// <summary>Per mille.</summary>
    [ProtoMember(30), DefaultValue(1000)] public int DamageRatio { get; set; } = 1000;
    /// <summary>Added to the damage of its caster.</summary>
    [ProtoMember(31)] public int ExtraDamage { get; set; }
    /// <summary>Interrupts actions up to this level.</summary>
    [ProtoMember(32)] public int BreakLevel { get; set; }
    /// <summary>Turns its victim round.</summary>
    [ProtoMember(33)] public bool FaceAttacker { get; set; }
    /// <summary>Interrupts every action.</summary>
    [ProtoMember(34)] public bool ForceHitReaction { get; set; }
    /// <summary>Pushes away from itself, not from its caster.</summary>
    [ProtoMember(64)] public bool HitFromBullet { get; set; }
    /// <summary>Milliseconds over which the caster moves with the attack.</summary>
    [ProtoMember(35)] public int CasterMoveTime { get; set; }
    [ProtoMember(36)] public Vec3Record CasterMoveOffset { get; set; } = new();
    /// <summary>Milliseconds for which the caster stops on each hit.</summary>
    [ProtoMember(37)] public int HitStopTime { get; set; }
    /// <summary>Milliseconds.</summary>
    [ProtoMember(38)] public int KnockBackTime { get; set; }
    /// <summary>Seen from the victim toward the blow.</summary>
    [ProtoMember(39)] public Vec3Record KnockBackOffset { get; set; } = new();
    /// <summary>Milliseconds.</summary>
    [ProtoMember(40)] public int StunTime { get; set; }
    /// <summary>Takes the place of push and stun for victims on the ground, and so on.</summary>
    [ProtoMember(41)] public HitReactionOverride GroundReaction { get; set; } = new();
    [ProtoMember(42)] public HitReactionOverride LowAirReaction { get; set; } = new();
    [ProtoMember(43)] public HitReactionOverride HighAirReaction { get; set; } = new();
    [ProtoMember(44)] public EElementType ElementType { get; set; }
    /// <summary>Per mille.</summary>
    [ProtoMember(45), DefaultValue(1000)] public int ElementRatio { get; set; } = 1000;
    /// <summary>Checked before it is fired.</summary>
    [ProtoMember(60)] public List<BulletTriggerCondition> TriggerConditions { get; set; } = [];
    [ProtoMember(59)] public List<BulletLogicItem> LogicItems { get; set; } = [];

    /// <summary>The kind of unit for its shape; none for an unknown one.</summary>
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

/// <summary>A place in the life of a bullet.</summary>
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

/// <summary>Another push and stun for victims at one height.</summary>
[ProtoContract]
public sealed class HitReactionOverride
{
    [ProtoMember(1)] public bool Enabled { get; set; }
    [ProtoMember(2)] public int KnockBackTime { get; set; }
    [ProtoMember(3)] public Vec3Record KnockBackOffset { get; set; } = new();
    [ProtoMember(4)] public int StunTime { get; set; }
}
