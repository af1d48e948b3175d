using System.ComponentModel;
using Core;

namespace Data;

/// <summary>A condition for firing a bullet.</summary>
[ProtoContract]
[ProtoInclude(1, typeof(TriggerBuffCondition))]
[ProtoInclude(2, typeof(TriggerProbabilityCondition))]
[ProtoInclude(3, typeof(RefineCondition))]
public class BulletTriggerCondition
{
    public BulletTriggerCondition() { }

    protected BulletTriggerCondition(ELogicTriggerConditionBulletType kind) => Kind = kind;

    [ProtoMember(1000), DefaultValue(ELogicTriggerConditionBulletType.Buff)] public ELogicTriggerConditionBulletType Kind { get; set; } = ELogicTriggerConditionBulletType.Buff;

    /// <summary>Sets the default kind before a file is read. Files leave the default out, but the constructor has set the kind of the class.</summary>
    [ProtoBeforeDeserialization]
    private void ResetKind() => Kind = ELogicTriggerConditionBulletType.Buff;
}

[ProtoContract]
public sealed class TriggerBuffCondition() : BulletTriggerCondition(ELogicTriggerConditionBulletType.Buff)
{
    [ProtoMember(1)] public int BuffIdent { get; set; }
    [ProtoMember(2)] public int Level { get; set; }
    [ProtoMember(3), DefaultValue(ECompareType.ECT_EQUAL)] public ECompareType CompareType { get; set; } = ECompareType.ECT_EQUAL;
}

[ProtoContract]
public sealed class TriggerProbabilityCondition() : BulletTriggerCondition(ELogicTriggerConditionBulletType.Probability)
{
    /// <summary>Chance per mille.</summary>
    [ProtoMember(1)] public int Value { get; set; }
}

/// <summary>Holds when a hero has enough stars.</summary>
[ProtoContract]
public sealed class RefineCondition() : BulletTriggerCondition(ELogicTriggerConditionBulletType.Refine)
{
    /// <summary>The hero, by his item id.</summary>
    [ProtoMember(1)] public int ItemIdent { get; set; }
    /// <summary>Minimum number of stars of the hero.</summary>
    [ProtoMember(2)] public int MinRefine { get; set; }
}
