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

    /// <summary>Only part of the files. The game goes by the type of the object.</summary>
    [ProtoMember(1000), DefaultValue(ELogicTriggerConditionBulletType.Buff)]
    public ELogicTriggerConditionBulletType Kind { get; set; } = ELogicTriggerConditionBulletType.Buff;

    /// <summary>Files leave the kind out where it is the default value. So the default replaces the kind of the constructor before a file is read.</summary>
    [ProtoBeforeDeserialization]
    private void ResetKind() => Kind = ELogicTriggerConditionBulletType.Buff;
}

/// <summary>Compares the level at which the caster has a buff. Without the buff the level is 0.</summary>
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
    /// <summary>Number of stars that the hero needs. Stars are what refining gives.</summary>
    [ProtoMember(2)] public int MinRefine { get; set; }
}
