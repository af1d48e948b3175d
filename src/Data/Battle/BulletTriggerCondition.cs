using System.ComponentModel;
using Core;

namespace Data;

/// <summary>Whether the bullet is fired at all.</summary>
[ProtoContract]
[ProtoInclude(1, typeof(TriggerBuffCondition))]
[ProtoInclude(2, typeof(TriggerProbabilityCondition))]
[ProtoInclude(3, typeof(RefineCondition))]
public class BulletTriggerCondition
{
    public BulletTriggerCondition() { }

    protected BulletTriggerCondition(ELogicTriggerConditionBulletType kind) => Kind = kind;

    /// <summary>What is asked.</summary>
    [ProtoMember(1000), DefaultValue(ELogicTriggerConditionBulletType.Buff)] public ELogicTriggerConditionBulletType Kind { get; set; } = ELogicTriggerConditionBulletType.Buff;

    /// <summary>A kind that was not written is the first one, whatever record holds it.</summary>
    [ProtoBeforeDeserialization]
    private void Forget() => Kind = ELogicTriggerConditionBulletType.Buff;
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

[ProtoContract]
public sealed class RefineCondition() : BulletTriggerCondition(ELogicTriggerConditionBulletType.Refine)
{
    [ProtoMember(1)] public int ItemIdent { get; set; }
    [ProtoMember(2)] public int MinRefine { get; set; }
}
