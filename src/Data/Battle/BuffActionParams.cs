using System.ComponentModel;

namespace Data;

/// <summary>Parameters of an action in a rule of a buff, with a type for each kind of action.</summary>
[ProtoContract]
[ProtoInclude(1, typeof(AddBuffActionParams))]
[ProtoInclude(2, typeof(AddRangeBuffActionParams))]
[ProtoInclude(3, typeof(PlayEffectActionParams))]
[ProtoInclude(4, typeof(PlaySoundActionParams))]
[ProtoInclude(5, typeof(SummonBulletActionParams))]
[ProtoInclude(6, typeof(RemoveBuffActionParams))]
[ProtoInclude(7, typeof(SendBulletEventActionParams))]
[ProtoInclude(8, typeof(SummonEntityActionParams))]
[ProtoInclude(9, typeof(RemoveBulletActionParams))]
public class BuffActionParams
{
    public BuffActionParams() { }

    protected BuffActionParams(ELogicBuffActionType kind) => ActionType = kind;

    /// <summary>Only part of the files. The game goes by the type of the object.</summary>
    [ProtoMember(1000), DefaultValue(ELogicBuffActionType.AddBuff)] public ELogicBuffActionType ActionType { get; set; } = ELogicBuffActionType.AddBuff;

    /// <summary>Files leave the kind out where it is the default value. So the default replaces the kind of the constructor before a file is read.</summary>
    [ProtoBeforeDeserialization]
    private void ResetKind() => ActionType = ELogicBuffActionType.AddBuff;
}

[ProtoContract]
public sealed class AddBuffActionParams() : BuffActionParams(ELogicBuffActionType.AddBuff)
{
    [ProtoMember(1)] public int BuffIdent { get; set; }
    [ProtoMember(2), DefaultValue(1)] public int Level { get; set; } = 1;
    /// <summary>The unit that gets the buff.</summary>
    [ProtoMember(3), DefaultValue(EBuffOwnerType.SELF)] public EBuffOwnerType OwnerType { get; set; } = EBuffOwnerType.SELF;
    /// <summary>The unit that counts as the giver of the buff.</summary>
    [ProtoMember(4), DefaultValue(EBuffOwnerType.SOURCE)] public EBuffOwnerType SourceType { get; set; } = EBuffOwnerType.SOURCE;
}

[ProtoContract]
public sealed class AddRangeBuffActionParams() : BuffActionParams(ELogicBuffActionType.AddRangeBuff)
{
    [ProtoMember(1)] public int BuffIdent { get; set; }
    [ProtoMember(2), DefaultValue(1)] public int Level { get; set; } = 1;
    [ProtoMember(3)] public float Radius { get; set; }
    [ProtoMember(4), DefaultValue(EUnitCamp.FRIEND)] public EUnitCamp Camp { get; set; } = EUnitCamp.FRIEND;
    /// <summary>The unit in the centre of the circle.</summary>
    [ProtoMember(5), DefaultValue(EBuffOwnerType.SELF)] public EBuffOwnerType OwnerType { get; set; } = EBuffOwnerType.SELF;
    /// <summary>The unit that counts as the giver of the buff, and whose friends or enemies get it.</summary>
    [ProtoMember(6), DefaultValue(EBuffOwnerType.SOURCE)] public EBuffOwnerType SourceType { get; set; } = EBuffOwnerType.SOURCE;
}

[ProtoContract]
public sealed class PlayEffectActionParams() : BuffActionParams(ELogicBuffActionType.PlayEffect)
{
    [ProtoMember(1)] public string EffectName { get; set; } = "";
    [ProtoMember(2)] public Vec3Record Offset { get; set; } = new();
    [ProtoMember(3), DefaultValue(EEffectBindType.ROOT)] public EEffectBindType BindType { get; set; } = EEffectBindType.ROOT;
    [ProtoMember(4)] public EDummySlotType DummySlot { get; set; }
    [ProtoMember(5), DefaultValue(EEffectStopMode.TIME)] public EEffectStopMode StopMode { get; set; } = EEffectStopMode.TIME;
    /// <summary>Milliseconds.</summary>
    [ProtoMember(6), DefaultValue(3000)] public int EffectDuration { get; set; } = 3000;
}

[ProtoContract]
public sealed class PlaySoundActionParams() : BuffActionParams(ELogicBuffActionType.PlaySound)
{
    [ProtoMember(1)] public string SoundName { get; set; } = "";
    /// <summary>Not used by the game, like DummySlot and FollowType: the sound stays at the point where the unit was when it began.</summary>
    [ProtoMember(2), DefaultValue(EEffectBindType.ROOT)] public EEffectBindType BindType { get; set; } = EEffectBindType.ROOT;
    [ProtoMember(3)] public EDummySlotType DummySlot { get; set; }
    [ProtoMember(4), DefaultValue(EAudioFollowType.Once)] public EAudioFollowType FollowType { get; set; } = EAudioFollowType.Once;
}

[ProtoContract]
public sealed class SummonBulletActionParams() : BuffActionParams(ELogicBuffActionType.SummonBullet)
{
    [ProtoMember(1)] public int BulletIdent { get; set; }
    /// <summary>The unit at which the bullet appears.</summary>
    [ProtoMember(2), DefaultValue(EBuffOwnerType.SELF)] public EBuffOwnerType OwnerType { get; set; } = EBuffOwnerType.SELF;
}

[ProtoContract]
public sealed class RemoveBuffActionParams() : BuffActionParams(ELogicBuffActionType.RemoveBuff)
{
    [ProtoMember(1)] public int BuffIdent { get; set; }
    /// <summary>Not used by the game: the buff is removed at any level.</summary>
    [ProtoMember(2), DefaultValue(1)] public int Level { get; set; } = 1;
    /// <summary>The unit that loses the buff.</summary>
    [ProtoMember(3), DefaultValue(EBuffOwnerType.SELF)] public EBuffOwnerType OwnerType { get; set; } = EBuffOwnerType.SELF;
}

[ProtoContract]
public sealed class SendBulletEventActionParams() : BuffActionParams(ELogicBuffActionType.SendBulletEvent)
{
    /// <summary>Id of the custom event, which is raised on all bullets of the unit.</summary>
    [ProtoMember(1)] public int EventId { get; set; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(2)] public float EventValue { get; set; }
}

[ProtoContract]
public sealed class SummonEntityActionParams() : BuffActionParams(ELogicBuffActionType.SummonEntity)
{
    [ProtoMember(1)] public int UnitIdent { get; set; }
    /// <summary>How many such units the summoner may have at once; 0 for any number.</summary>
    [ProtoMember(2)] public int MaxCount { get; set; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(3)] public Vec3Record Offset { get; set; } = new();
}

[ProtoContract]
public sealed class RemoveBulletActionParams() : BuffActionParams(ELogicBuffActionType.RemoveBullet)
{
    [ProtoMember(1)] public int BulletIdent { get; set; }
}
