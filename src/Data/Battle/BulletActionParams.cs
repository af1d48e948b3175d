/*
 * Describes, as protobuf messages, what the rules of a bullet do: BulletLogicItem.Actions holds a
 * list of the base type, and each derived class adds the settings of one kind of action. When a
 * file is read, the ProtoInclude number selects the derived class; constructors and initialisers
 * run first, then ResetKind, then the fields present in the file are set. A field missing from the
 * file therefore keeps its initial value. The serializer leaves out a value equal to its
 * DefaultValue, so attribute and initialiser must agree. The numbers are the file format: changing
 * or reusing one makes existing files read wrongly.
 */
using System.ComponentModel;

namespace Data;

/// <summary>Parameters of an action in a rule of a bullet, with a type for each kind of action.</summary>
[ProtoContract]
[ProtoInclude(1, typeof(BulletAddBuffParams))]
[ProtoInclude(2, typeof(BulletPlayEffectParams))]
[ProtoInclude(3, typeof(BulletPlaySoundParams))]
[ProtoInclude(4, typeof(BulletSummonBulletParams))]
[ProtoInclude(5, typeof(BulletChangeBulletParams))]
[ProtoInclude(6, typeof(BulletRandomTargetParams))]
[ProtoInclude(7, typeof(BulletFaceRandomTargetParams))]
[ProtoInclude(8, typeof(BulletRandomRotationParams))]
[ProtoInclude(9, typeof(BulletRandomPositionParams))]
[ProtoInclude(10, typeof(BulletShakeParams))]
[ProtoInclude(11, typeof(BulletWarningSphereParams))]
[ProtoInclude(12, typeof(BulletRandomDelayParams))]
[ProtoInclude(13, typeof(BulletSendEventParams))]
[ProtoInclude(14, typeof(BulletSummonEntityParams))]
[ProtoInclude(15, typeof(BulletRelativePositionParams))]
[ProtoInclude(16, typeof(BulletPlayLaserEffectParams))]
public class BulletActionParams
{
    public BulletActionParams() { }

    /// <summary>
    /// The kind set here lasts only for objects built in code, since ResetKind overwrites it during
    /// reading. It must match the derived type, because it is what gets written as field 1000.
    /// </summary>
    protected BulletActionParams(ELogicActionType kind) => ActionType = kind;

    /// <summary>Only part of the files. The game goes by the type of the object.</summary>
    [ProtoMember(1000), DefaultValue(ELogicActionType.AddBuff)] public ELogicActionType ActionType { get; set; } = ELogicActionType.AddBuff;

    /// <summary>Files leave the kind out where it is the default value. So the default replaces the kind of the constructor before a file is read.</summary>
    [ProtoBeforeDeserialization]
    private void ResetKind() => ActionType = ELogicActionType.AddBuff;
}

/// <summary>
/// The kind equals the default here, so field 1000 is not written and only include number 1
/// identifies the action.
/// </summary>
[ProtoContract]
public sealed class BulletAddBuffParams() : BulletActionParams(ELogicActionType.AddBuff)
{
    [ProtoMember(1)] public int BuffIdent { get; set; }
    [ProtoMember(2)] public int Level { get; set; }
}

[ProtoContract]
public sealed class BulletPlayEffectParams() : BulletActionParams(ELogicActionType.PlayEffect)
{
    /// <summary>
    /// Starts empty so that a file without a name gives an empty string and not null.
    /// </summary>
    [ProtoMember(1)] public string EffectName { get; set; } = "";
    /// <summary>
    /// Must not be set to null: the implicit conversion to Vector3 calls a method on the record.
    /// </summary>
    [ProtoMember(2)] public Vec3Record Offset { get; set; } = new();
    [ProtoMember(3), DefaultValue(ELogicEffectBindMode.SELF)] public ELogicEffectBindMode BindMode { get; set; } = ELogicEffectBindMode.SELF;
    /// <summary>
    /// ACTION makes IsShot true; the default TIME leaves it false.
    /// </summary>
    [ProtoMember(4), DefaultValue(EEffectStopMode.TIME)] public EEffectStopMode StopMode { get; set; } = EEffectStopMode.TIME;
    /// <summary>Milliseconds.</summary>
    [ProtoMember(5), DefaultValue(3000)] public int StopTime { get; set; } = 3000;
    [ProtoMember(6), DefaultValue(EEffectFollowType.PosAndRot)] public EEffectFollowType FollowType { get; set; } = EEffectFollowType.PosAndRot;

    /// <summary>Whether the effect ends with the bullet. It is then its visible body, and shown even when the player has switched effects off.</summary>
    public bool IsShot => StopMode == EEffectStopMode.ACTION;
}

/// <summary>
/// Example of the kind's path: the constructor sets PlaySound, ResetKind sets AddBuff, and field
/// 1000 restores PlaySound. Without that field the object is still a BulletPlaySoundParams, but its
/// ActionType stays AddBuff.
/// </summary>
[ProtoContract]
public sealed class BulletPlaySoundParams() : BulletActionParams(ELogicActionType.PlaySound)
{
    [ProtoMember(1)] public string SoundName { get; set; } = "";
    [ProtoMember(2), DefaultValue(ELogicSoundBindMode.SELF)] public ELogicSoundBindMode BindMode { get; set; } = ELogicSoundBindMode.SELF;
    [ProtoMember(3), DefaultValue(EAudioFollowType.Once)] public EAudioFollowType FollowType { get; set; } = EAudioFollowType.Once;
}

[ProtoContract]
public sealed class BulletSummonBulletParams() : BulletActionParams(ELogicActionType.SummonBullet)
{
    [ProtoMember(1)] public int BulletIdent { get; set; }
    /// <summary>Where the new bullet starts: 1 at the caster, 2 at this bullet, 3 at the unit of the event, 0 at this bullet without its rotation.</summary>
    [ProtoMember(2)] public int PosMode { get; set; }
}

[ProtoContract]
public sealed class BulletChangeBulletParams() : BulletActionParams(ELogicActionType.ChangeBullet)
{
    [ProtoMember(1)] public int BulletIdent { get; set; }
}

[ProtoContract]
public sealed class BulletRandomTargetParams() : BulletActionParams(ELogicActionType.RandomTarget)
{
    [ProtoMember(1)] public float Range { get; set; }
}

/// <summary>
/// Has the same field as BulletRandomTargetParams but needs its own type, because the type decides
/// which action runs.
/// </summary>
[ProtoContract]
public sealed class BulletFaceRandomTargetParams() : BulletActionParams(ELogicActionType.FaceRadomTarget)
{
    [ProtoMember(1)] public float Range { get; set; }
}

/// <summary>
/// Has no settings: the include number alone carries the whole action.
/// </summary>
[ProtoContract]
public sealed class BulletRandomRotationParams() : BulletActionParams(ELogicActionType.RandomRotation);

[ProtoContract]
public sealed class BulletRandomPositionParams() : BulletActionParams(ELogicActionType.RandomPosition)
{
    [ProtoMember(1)] public float MinDistance { get; set; }
    [ProtoMember(2)] public float Spread { get; set; }
}

[ProtoContract]
public sealed class BulletShakeParams() : BulletActionParams(ELogicActionType.Shake)
{
    /// <summary>Milliseconds.</summary>
    [ProtoMember(1)] public int Duration { get; set; }
    /// <summary>
    /// As the default is 1, an amplitude of 0 differs from it and is written out, so it survives
    /// saving and loading.
    /// </summary>
    [ProtoMember(2), DefaultValue(1)] public float Amplitude { get; set; } = 1;
}

[ProtoContract]
public sealed class BulletWarningSphereParams() : BulletActionParams(ELogicActionType.WarningSphere)
{
    [ProtoMember(1), DefaultValue(1)] public float Radius { get; set; } = 1;
    [ProtoMember(2)] public EBulletPosType PosType { get; set; }
    /// <summary>Milliseconds.</summary>
    [ProtoMember(3), DefaultValue(1000)] public int Duration { get; set; } = 1000;
    /// <summary>
    /// Declares no default, so a missing field gives the enum's zero value, unlike FollowType in
    /// BulletPlayEffectParams, which falls back to PosAndRot.
    /// </summary>
    [ProtoMember(4)] public EEffectFollowType FollowType { get; set; }
}

[ProtoContract]
public sealed class BulletRandomDelayParams() : BulletActionParams(ELogicActionType.RandomDelay)
{
    [ProtoMember(1)] public int MinDelay { get; set; }
    [ProtoMember(2)] public int MaxDelay { get; set; }
}

[ProtoContract]
public sealed class BulletSendEventParams() : BulletActionParams(ELogicActionType.SendBehaviorTreeEvent)
{
    [ProtoMember(1)] public string EventName { get; set; } = "";
}

[ProtoContract]
public sealed class BulletSummonEntityParams() : BulletActionParams(ELogicActionType.SummonEntity)
{
    [ProtoMember(1)] public int UnitIdent { get; set; }
    [ProtoMember(2)] public int MaxCount { get; set; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(3)] public Vec3Record Offset { get; set; } = new();
}

/// <summary>
/// Needs no settings, but must stay registered on the base class, or the serializer could not write
/// or recognise it.
/// </summary>
[ProtoContract]
public sealed class BulletRelativePositionParams() : BulletActionParams(ELogicActionType.RelativePosition);

[ProtoContract]
public sealed class BulletPlayLaserEffectParams() : BulletActionParams(ELogicActionType.PlayLaserEffect)
{
    /// <summary>
    /// The three names are independent fields; each one missing from a file reads as an empty
    /// string.
    /// </summary>
    [ProtoMember(1)] public string LineEffect { get; set; } = "";
    [ProtoMember(2)] public string StartEffect { get; set; } = "";
    [ProtoMember(3)] public string EndEffect { get; set; } = "";
}
