using System.ComponentModel;
using Core;

namespace Data;

/// <summary>A condition in a rule of a buff.</summary>
[ProtoContract]
[ProtoInclude(1, typeof(MoveStateCondition))]
[ProtoInclude(2, typeof(ProbabilityCondition))]
[ProtoInclude(3, typeof(CheckBuffCondition))]
[ProtoInclude(4, typeof(AttackTypeCondition))]
[ProtoInclude(5, typeof(TriggerCountCondition))]
[ProtoInclude(6, typeof(CheckBuffSpecialTypeCondition))]
[ProtoInclude(7, typeof(CheckBulletIdentCondition))]
[ProtoInclude(8, typeof(CheckHealthCondition))]
public class BuffCondition
{
    public BuffCondition() { }

    protected BuffCondition(ELogicConditionBuffType kind) => ConditionType = kind;

    /// <summary>Only part of the files. The game goes by the type of the object.</summary>
    [ProtoMember(1000), DefaultValue(ELogicConditionBuffType.MoveState)]
    public ELogicConditionBuffType ConditionType { get; set; } = ELogicConditionBuffType.MoveState;

    /// <summary>Files leave the kind out where it is the default value. So the default replaces the kind of the constructor before a file is read.</summary>
    [ProtoBeforeDeserialization]
    private void ResetKind() => ConditionType = ELogicConditionBuffType.MoveState;
}

[ProtoContract]
public sealed class MoveStateCondition() : BuffCondition(ELogicConditionBuffType.MoveState)
{
    [ProtoMember(1)] public bool Moving { get; set; }
}

[ProtoContract]
public sealed class ProbabilityCondition() : BuffCondition(ELogicConditionBuffType.Probability)
{
    /// <summary>Chance per mille.</summary>
    [ProtoMember(1)] public int Value { get; set; }
}

/// <summary>Holds when the unit has a buff, at a level that compares like this with the given one.</summary>
[ProtoContract]
public sealed class CheckBuffCondition() : BuffCondition(ELogicConditionBuffType.CheckBuff)
{
    [ProtoMember(1)] public int BuffIdent { get; set; }
    [ProtoMember(2), DefaultValue(1)] public int Level { get; set; } = 1;
    [ProtoMember(3), DefaultValue(ECompareType.ECT_EQUAL)] public ECompareType CompareType { get; set; } = ECompareType.ECT_EQUAL;
}

[ProtoContract]
public sealed class AttackTypeCondition() : BuffCondition(ELogicConditionBuffType.AttackType)
{
    [ProtoMember(1)] public EAttackType AttackType { get; set; }
}

[ProtoContract]
public sealed class TriggerCountCondition() : BuffCondition(ELogicConditionBuffType.TriggerCount)
{
    /// <summary>Number of times that the event must happen until the rule runs once.</summary>
    [ProtoMember(1)] public int Count { get; set; }
}

/// <summary>Holds when a unit suffers from something, such as burning.</summary>
[ProtoContract]
public sealed class CheckBuffSpecialTypeCondition() : BuffCondition(ELogicConditionBuffType.CheckBuffSpecialType)
{
    [ProtoMember(1), DefaultValue(EBuffOwnerType.SELF)] public EBuffOwnerType OwnerType { get; set; } = EBuffOwnerType.SELF;
    [ProtoMember(2)] public EBuffEffectType EffectType { get; set; }
}

[ProtoContract]
public sealed class CheckBulletIdentCondition() : BuffCondition(ELogicConditionBuffType.CheckBulletIdent)
{
    [ProtoMember(1)] public int BulletIdent { get; set; }
}

[ProtoContract]
public sealed class CheckHealthCondition() : BuffCondition(ELogicConditionBuffType.CheckHealth)
{
    /// <summary>Percent of the unit's full health.</summary>
    [ProtoMember(1)] public int Value { get; set; }
    [ProtoMember(2), DefaultValue(ECompareType.ECT_EQUAL)] public ECompareType CompareType { get; set; } = ECompareType.ECT_EQUAL;
}
