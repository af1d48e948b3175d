using System.ComponentModel;

namespace Data;

/// <summary>Parameters of an event of an action, with a type for each kind of event. Some numbers below differ from those of <see cref="EEvent"/>.</summary>
[ProtoContract]
[ProtoInclude(1, typeof(PlayEffectEventParams))]
[ProtoInclude(2, typeof(PlaySoundEventParams))]
[ProtoInclude(3, typeof(StatusOnEventParams))]
[ProtoInclude(4, typeof(StatusOffEventParams))]
[ProtoInclude(5, typeof(FindTargetEventParams))]
[ProtoInclude(6, typeof(FaceTargetEventParams))]
[ProtoInclude(7, typeof(JumpTargetEventParams))]
[ProtoInclude(8, typeof(RemoveEntityEventParams))]
[ProtoInclude(9, typeof(SummonEntityEventParams))]
[ProtoInclude(10, typeof(WarningLineEventParams))]
[ProtoInclude(11, typeof(WarningSphereEventParams))]
[ProtoInclude(12, typeof(WarningPieEventParams))]
[ProtoInclude(13, typeof(WarningClearEventParams))]
[ProtoInclude(15, typeof(StraightTimeEventParams))]
[ProtoInclude(16, typeof(ShakeEventParams))]
[ProtoInclude(17, typeof(KillMyselfEventParams))]
[ProtoInclude(18, typeof(ClearHitDefinitionEventParams))]
[ProtoInclude(19, typeof(ActionLevelEventParams))]
[ProtoInclude(21, typeof(AddRangeBuffEventParams))]
[ProtoInclude(22, typeof(AddBuffEventParams))]
[ProtoInclude(23, typeof(AddParentBuffEventParams))]
public class ActionEventParams
{
    public ActionEventParams() { }

    protected ActionEventParams(EEvent kind) => EventKind = kind;

    /// <summary>The kind of event that the parameters belong to.</summary>
    public EEvent EventKind { get; }
}

[ProtoContract]
public sealed class PlayEffectEventParams() : ActionEventParams(EEvent.EventPlayEffect)
{
    [ProtoMember(1)] public string EffectName { get; set; } = "";
    [ProtoMember(2)] public Vec3Record Offset { get; set; } = new();
    [ProtoMember(3), DefaultValue(EEffectBindMode.ROOT)] public EEffectBindMode BindMode { get; set; } = EEffectBindMode.ROOT;
    [ProtoMember(4), DefaultValue(EEffectStopMode.TIME)] public EEffectStopMode StopMode { get; set; } = EEffectStopMode.TIME;
    [ProtoMember(5)] public string BoneName { get; set; } = "";
    /// <summary>Milliseconds.</summary>
    [ProtoMember(6), DefaultValue(3000)] public int EffectDuration { get; set; } = 3000;
}

[ProtoContract]
public sealed class PlaySoundEventParams() : ActionEventParams(EEvent.EventPlaySound)
{
    [ProtoMember(1)] public string SoundName { get; set; } = "";
    [ProtoMember(2), DefaultValue(EAudioFollowType.Once)] public EAudioFollowType FollowType { get; set; } = EAudioFollowType.Once;
}

[ProtoContract]
public sealed class StatusOnEventParams() : ActionEventParams(EEvent.EventStatusOn)
{
    [ProtoMember(1), DefaultValue(EStatusName.CanMove)] public EStatusName Status { get; set; } = EStatusName.CanMove;
}

[ProtoContract]
public sealed class StatusOffEventParams() : ActionEventParams(EEvent.EventStatusOff)
{
    [ProtoMember(1), DefaultValue(EStatusName.CanMove)] public EStatusName Status { get; set; } = EStatusName.CanMove;
}

[ProtoContract]
public sealed class FindTargetEventParams() : ActionEventParams(EEvent.EventFindTarget)
{
    [ProtoMember(1), DefaultValue(EAITraget.EATT_ENEMY)] public EAITraget TargetType { get; set; } = EAITraget.EATT_ENEMY;
    /// <summary>Largest distance to the target; below 0 for any distance.</summary>
    [ProtoMember(2), DefaultValue(-1)] public float Range { get; set; } = -1;
    [ProtoMember(3)] public bool VisibleOnly { get; set; }
}

[ProtoContract]
public sealed class FaceTargetEventParams() : ActionEventParams(EEvent.EventFaceTarget)
{
    [ProtoMember(1), DefaultValue(EAIFace.EAIF_TARGET)] public EAIFace FaceMode { get; set; } = EAIFace.EAIF_TARGET;
}

[ProtoContract]
public sealed class JumpTargetEventParams() : ActionEventParams(EEvent.EventJumpTarget)
{
    [ProtoMember(1), DefaultValue(EAIFace.EAIF_TARGET)] public EAIFace FaceMode { get; set; } = EAIFace.EAIF_TARGET;
    /// <summary>Not used by the game.</summary>
    [ProtoMember(2), DefaultValue(5)] public float JumpHeight { get; set; } = 5;
    [ProtoMember(3), DefaultValue(10)] public float MaxDistance { get; set; } = 10;
    /// <summary>Whether to land around the target: at least <see cref="AroundDistance"/> away, and at most <see cref="AroundRadius"/> farther.</summary>
    [ProtoMember(4)] public bool RandomAround { get; set; }
    [ProtoMember(5)] public float AroundDistance { get; set; }
    [ProtoMember(6)] public float AroundRadius { get; set; }
    /// <summary>Not used by the game, like the next one.</summary>
    [ProtoMember(7)] public bool JumpFlag { get; set; }
    [ProtoMember(8), DefaultValue(1)] public float JumpScale { get; set; } = 1;
    /// <summary>Milliseconds.</summary>
    [ProtoMember(9), DefaultValue(1000)] public int JumpMillis { get; set; } = 1000;
    /// <summary>Not used by the game.</summary>
    [ProtoMember(10), DefaultValue(0.5f)] public float JumpFactor { get; set; } = 0.5f;
}

[ProtoContract]
public sealed class RemoveEntityEventParams() : ActionEventParams(EEvent.EventRemoveEntity)
{
    /// <summary>Not used by the game, like the next one: the unit is always removed at once.</summary>
    [ProtoMember(1)] public int RemoveDelay { get; set; }
    [ProtoMember(2), DefaultValue(true)] public bool RemoveFlag { get; set; } = true;
}

[ProtoContract]
public sealed class SummonEntityEventParams() : ActionEventParams(EEvent.EventSummonEntity)
{
    [ProtoMember(1)] public int UnitIdent { get; set; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(2)] public Vec3Record Offset { get; set; } = new();
    /// <summary>Maximum number of units of this kind that the owner may have at once; 0 for any number.</summary>
    [ProtoMember(3)] public int MaxCount { get; set; }
    /// <summary>The new unit appears at least this far away, and at most <see cref="SpreadRadius"/> farther.</summary>
    [ProtoMember(4), DefaultValue(1)] public float MinDistance { get; set; } = 1;
    [ProtoMember(5), DefaultValue(2)] public float SpreadRadius { get; set; } = 2;
    /// <summary>Number of levels that the new unit is above its owner.</summary>
    [ProtoMember(6)] public int LevelBonus { get; set; }
    /// <summary>Whether the new unit gets no owner.</summary>
    [ProtoMember(7)] public bool Independent { get; set; }
}

[ProtoContract]
public sealed class WarningLineEventParams() : ActionEventParams(EEvent.EventWarningLine)
{
    [ProtoMember(1)] public float Distance { get; set; }
    [ProtoMember(2)] public float Width { get; set; }
    [ProtoMember(3)] public Vec3Record Offset { get; set; } = new();
    [ProtoMember(4)] public Vec3Record RotationOffset { get; set; } = new();
    /// <summary>Milliseconds.</summary>
    [ProtoMember(5), DefaultValue(1000)] public int WarningDuration { get; set; } = 1000;
    [ProtoMember(6)] public EWarningFollowType FollowType { get; set; }
}

[ProtoContract]
public sealed class WarningSphereEventParams() : ActionEventParams(EEvent.EventWarningSphere)
{
    [ProtoMember(1), DefaultValue(1)] public float Radius { get; set; } = 1;
    [ProtoMember(2)] public Vec3Record Offset { get; set; } = new();
    /// <summary>Milliseconds.</summary>
    [ProtoMember(3), DefaultValue(1000)] public int WarningDuration { get; set; } = 1000;
    [ProtoMember(4)] public EEffectFollowType FollowType { get; set; }
}

[ProtoContract]
public sealed class WarningPieEventParams() : ActionEventParams(EEvent.EventWarningPie)
{
    [ProtoMember(1), DefaultValue(1)] public float Radius { get; set; } = 1;
    [ProtoMember(2)] public Vec3Record Offset { get; set; } = new();
    /// <summary>The sector in degrees: 0 is on the right of the unit, 90 in front of it.</summary>
    [ProtoMember(3), DefaultValue(30)] public float StartAngle { get; set; } = 30;
    [ProtoMember(4), DefaultValue(150)] public float EndAngle { get; set; } = 150;
    /// <summary>Milliseconds.</summary>
    [ProtoMember(5), DefaultValue(1000)] public int WarningDuration { get; set; } = 1000;
    [ProtoMember(6)] public EEffectFollowType FollowType { get; set; }
}

[ProtoContract]
public sealed class WarningClearEventParams() : ActionEventParams(EEvent.EventWarningClear);

[ProtoContract]
public sealed class StraightTimeEventParams() : ActionEventParams(EEvent.EventStraightTime)
{
    /// <summary>Velocity in units per second, seen from the unit: Z is forward.</summary>
    [ProtoMember(1)] public Vec3Record Displacement { get; set; } = new();
    [ProtoMember(2)] public int DurationMs { get; set; }
}

[ProtoContract]
public sealed class ShakeEventParams() : ActionEventParams(EEvent.EventShake)
{
    /// <summary>Duration of the shake in milliseconds.</summary>
    [ProtoMember(1)] public int ShakeIdent { get; set; }
    [ProtoMember(2), DefaultValue(1)] public float Strength { get; set; } = 1;
}

[ProtoContract]
public sealed class KillMyselfEventParams() : ActionEventParams(EEvent.EventKillMyself);

[ProtoContract]
public sealed class ClearHitDefinitionEventParams() : ActionEventParams(EEvent.ClearHitDefinition);

[ProtoContract]
public sealed class ActionLevelEventParams() : ActionEventParams(EEvent.EventActionLevel)
{
    [ProtoMember(1)] public int ActionLevel { get; set; }
}

[ProtoContract]
public sealed class AddRangeBuffEventParams() : ActionEventParams(EEvent.EventAddRangeBuff)
{
    [ProtoMember(1)] public int BuffIdent { get; set; }
    [ProtoMember(2), DefaultValue(1)] public int Level { get; set; } = 1;
    [ProtoMember(3), DefaultValue(EUnitCamp.FRIEND)] public EUnitCamp Camp { get; set; } = EUnitCamp.FRIEND;
    [ProtoMember(4)] public float Radius { get; set; }
    /// <summary>Whether units behind an obstacle get no buff.</summary>
    [ProtoMember(5)] public bool CheckObstacle { get; set; }
}

[ProtoContract]
public sealed class AddBuffEventParams() : ActionEventParams(EEvent.EventAddBuff)
{
    [ProtoMember(1)] public int BuffIdent { get; set; }
    [ProtoMember(2)] public int Level { get; set; }
}

[ProtoContract]
public sealed class AddParentBuffEventParams() : ActionEventParams(EEvent.EventAddParentBuff)
{
    [ProtoMember(1)] public int BuffIdent { get; set; }
    [ProtoMember(2)] public int Level { get; set; }
}
