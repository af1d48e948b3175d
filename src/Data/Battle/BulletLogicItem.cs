using System.ComponentModel;
using Core;

namespace Data;

/// <summary>A rule of a bullet: when one of the events happens and all conditions hold, all actions run.</summary>
[ProtoContract]
public sealed class BulletLogicItem
{
    [ProtoMember(1)] public List<BulletLogicEvent> Events { get; set; } = [];
    [ProtoMember(2)] public List<BulletActionParams> Actions { get; set; } = [];
    [ProtoMember(3)] public List<BulletLogicCondition> Conditions { get; set; } = [];
}

/// <summary>An event that triggers a rule of a bullet. Of the ids and names below, the game uses only the id of custom events.</summary>
[ProtoContract]
[ProtoInclude(1, typeof(BulletCreateEvent))]
[ProtoInclude(2, typeof(BulletDestroyEvent))]
[ProtoInclude(3, typeof(BulletHitEvent))]
[ProtoInclude(4, typeof(BulletCustomEvent))]
[ProtoInclude(5, typeof(BulletHitColliderEvent))]
[ProtoInclude(6, typeof(BulletTimerEvent))]
[ProtoInclude(7, typeof(BulletInitEvent))]
[ProtoInclude(8, typeof(BulletStartEvent))]
public class BulletLogicEvent
{
    public BulletLogicEvent() { }

    protected BulletLogicEvent(ELogicEventType kind) => EventType = kind;

    [ProtoMember(1000), DefaultValue(ELogicEventType.Create)] public ELogicEventType EventType { get; set; } = ELogicEventType.Create;

    /// <summary>Files leave the kind out where it is the default value. So the default replaces the kind of the constructor before a file is read.</summary>
    [ProtoBeforeDeserialization]
    private void ResetKind() => EventType = ELogicEventType.Create;
}

[ProtoContract]
public sealed class BulletCreateEvent() : BulletLogicEvent(ELogicEventType.Create)
{
    [ProtoMember(1)] public int EventId { get; set; }
}

[ProtoContract]
public sealed class BulletDestroyEvent() : BulletLogicEvent(ELogicEventType.Destroy)
{
    [ProtoMember(1)] public int EventId { get; set; }
}

[ProtoContract]
public sealed class BulletHitEvent() : BulletLogicEvent(ELogicEventType.Hit)
{
    [ProtoMember(1)] public int EventId { get; set; }
}

[ProtoContract]
public sealed class BulletCustomEvent() : BulletLogicEvent(ELogicEventType.Custom)
{
    [ProtoMember(1)] public int EventId { get; set; }
    [ProtoMember(2)] public string EventName { get; set; } = "";
}

[ProtoContract]
public sealed class BulletHitColliderEvent() : BulletLogicEvent(ELogicEventType.HitCollider)
{
    [ProtoMember(1)] public int EventId { get; set; }
}

[ProtoContract]
public sealed class BulletTimerEvent() : BulletLogicEvent(ELogicEventType.Timer)
{
    /// <summary>Milliseconds.</summary>
    [ProtoMember(1)] public int Interval { get; set; }
    /// <summary>Number of runs: 0 counts as 1, below 0 is endless.</summary>
    [ProtoMember(2)] public int Loops { get; set; }
    [ProtoMember(3)] public int Delay { get; set; }
}

[ProtoContract]
public sealed class BulletInitEvent() : BulletLogicEvent(ELogicEventType.Init)
{
    [ProtoMember(1)] public int EventId { get; set; }
}

[ProtoContract]
public sealed class BulletStartEvent() : BulletLogicEvent(ELogicEventType.Start)
{
    [ProtoMember(1)] public int EventId { get; set; }
}

/// <summary>A condition in a rule of a bullet.</summary>
[ProtoContract]
[ProtoInclude(1, typeof(BulletBuffCondition))]
[ProtoInclude(2, typeof(BulletProbabilityCondition))]
[ProtoInclude(3, typeof(BulletBuffSpecialTypeCondition))]
[ProtoInclude(4, typeof(SkinCondition))]
[ProtoInclude(5, typeof(UnitCondition))]
[ProtoInclude(6, typeof(SkillStarCondition))]
public class BulletLogicCondition
{
    public BulletLogicCondition() { }

    protected BulletLogicCondition(ELogicConditionBulletType kind) => ConditionType = kind;

    /// <summary>Only part of the files. The game goes by the type of the object.</summary>
    [ProtoMember(1000), DefaultValue(ELogicConditionBulletType.Buff)]
    public ELogicConditionBulletType ConditionType { get; set; } = ELogicConditionBulletType.Buff;

    /// <summary>Files leave the kind out where it is the default value. So the default replaces the kind of the constructor before a file is read.</summary>
    [ProtoBeforeDeserialization]
    private void ResetKind() => ConditionType = ELogicConditionBulletType.Buff;
}

[ProtoContract]
public sealed class BulletBuffCondition() : BulletLogicCondition(ELogicConditionBulletType.Buff)
{
    [ProtoMember(1)] public int BuffIdent { get; set; }
    [ProtoMember(2), DefaultValue(1)] public int Level { get; set; } = 1;
    [ProtoMember(3), DefaultValue(ECompareType.ECT_EQUAL)] public ECompareType CompareType { get; set; } = ECompareType.ECT_EQUAL;
}

[ProtoContract]
public sealed class BulletProbabilityCondition() : BulletLogicCondition(ELogicConditionBulletType.Probability)
{
    /// <summary>Chance per mille.</summary>
    [ProtoMember(1)] public int Value { get; set; }
}

[ProtoContract]
public sealed class BulletBuffSpecialTypeCondition() : BulletLogicCondition(ELogicConditionBulletType.CheckBuffSpecialType)
{
    [ProtoMember(1), DefaultValue(EBuffOwnerType.SELF)] public EBuffOwnerType OwnerType { get; set; } = EBuffOwnerType.SELF;
    [ProtoMember(2)] public EBuffEffectType EffectType { get; set; }
}

[ProtoContract]
public sealed class SkinCondition() : BulletLogicCondition(ELogicConditionBulletType.Skin)
{
    [ProtoMember(1)] public int SkinUnitIdent { get; set; }
}

[ProtoContract]
public sealed class UnitCondition() : BulletLogicCondition(ELogicConditionBulletType.Unit)
{
    [ProtoMember(1)] public int UnitIdent { get; set; }
}

[ProtoContract]
public sealed class SkillStarCondition() : BulletLogicCondition(ELogicConditionBulletType.SkillStar)
{
    [ProtoMember(1)] public int HeroItemIdent { get; set; }
    [ProtoMember(2)] public int SkillIdent { get; set; }
    /// <summary>The level that the skill must have exactly.</summary>
    [ProtoMember(3)] public int Count { get; set; }
}
