using System.ComponentModel;

namespace Data;

/// <summary>What a level of a buff does besides changing attributes.</summary>
[ProtoContract]
public sealed class LogicDefinition
{
    [ProtoMember(1)] public int BuffIdent { get; set; }
    [ProtoMember(2), DefaultValue(1)] public int Level { get; set; } = 1;
    [ProtoMember(3)] public string Desc { get; set; } = "";
    [ProtoMember(4)] public string Name { get; set; } = "";
    /// <summary>Conditions under which a unit gets the buff. All must hold.</summary>
    [ProtoMember(12)] public List<BuffTriggerCondition> TriggerConditions { get; set; } = [];
    [ProtoMember(13)] public List<LogicGroup> Groups { get; set; } = [];
}

/// <summary>A rule of a buff: when one of the triggers happens and all conditions hold, all actions run.</summary>
[ProtoContract]
public sealed class LogicGroup
{
    [ProtoMember(1)] public List<BuffTrigger> Triggers { get; set; } = [];
    [ProtoMember(2)] public List<BuffActionParams> Actions { get; set; } = [];
    [ProtoMember(3)] public List<BuffCondition> Conditions { get; set; } = [];
}

/// <summary>A condition for getting a buff.</summary>
[ProtoContract]
[ProtoInclude(1, typeof(ProbabilityTriggerCondition))]
public class BuffTriggerCondition
{
    public BuffTriggerCondition() { }

    protected BuffTriggerCondition(ELogicTriggerConditionBuffType kind) => Kind = kind;

    /// <summary>Only part of the files. The game goes by the type of the object.</summary>
    [ProtoMember(1000), DefaultValue(ELogicTriggerConditionBuffType.Probability)]
    public ELogicTriggerConditionBuffType Kind { get; set; } = ELogicTriggerConditionBuffType.Probability;

    /// <summary>Files leave the kind out where it is the default value. So the default replaces the kind of the constructor before a file is read.</summary>
    [ProtoBeforeDeserialization]
    private void ResetKind() => Kind = ELogicTriggerConditionBuffType.Probability;
}

[ProtoContract]
public sealed class ProbabilityTriggerCondition() : BuffTriggerCondition(ELogicTriggerConditionBuffType.Probability)
{
    /// <summary>Chance per mille.</summary>
    [ProtoMember(1)] public int Value { get; set; }
}
