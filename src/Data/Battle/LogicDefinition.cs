using System.ComponentModel;

namespace Data;

/// <summary>What one level of a buff does besides its numbers.</summary>
[ProtoContract]
public sealed class LogicDefinition
{
    [ProtoMember(1)] public int BuffIdent { get; set; }
    [ProtoMember(2), DefaultValue(1)] public int Level { get; set; } = 1;
    [ProtoMember(3)] public string Desc { get; set; } = "";
    [ProtoMember(4)] public string Name { get; set; } = "";
    /// <summary>Checked before a unit gets the buff at all.</summary>
    [ProtoMember(12)] public List<BuffTriggerCondition> TriggerConditions { get; set; } = [];
    [ProtoMember(13)] public List<LogicGroup> Groups { get; set; } = [];
}

/// <summary>When one of the triggers comes and all conditions hold, all actions run.</summary>
[ProtoContract]
public sealed class LogicGroup
{
    [ProtoMember(1)] public List<BuffTrigger> Triggers { get; set; } = [];
    [ProtoMember(2)] public List<BuffActionParams> Actions { get; set; } = [];
    [ProtoMember(3)] public List<BuffCondition> Conditions { get; set; } = [];
}

/// <summary>Whether a unit gets the buff.</summary>
[ProtoContract]
[ProtoInclude(1, typeof(ProbabilityTriggerCondition))]
public class BuffTriggerCondition
{
    public BuffTriggerCondition() { }

    protected BuffTriggerCondition(ELogicTriggerConditionBuffType kind) => Kind = kind;

    /// <summary>What is asked.</summary>
    [ProtoMember(1000), DefaultValue(ELogicTriggerConditionBuffType.Probability)]
    public ELogicTriggerConditionBuffType Kind { get; set; } = ELogicTriggerConditionBuffType.Probability;

    /// <summary>A kind that was not written is the first one, whatever record holds it.</summary>
    [ProtoBeforeDeserialization]
    private void Forget() => Kind = ELogicTriggerConditionBuffType.Probability;
}

[ProtoContract]
public sealed class ProbabilityTriggerCondition() : BuffTriggerCondition(ELogicTriggerConditionBuffType.Probability)
{
    /// <summary>Chance per mille.</summary>
    [ProtoMember(1)] public int Value { get; set; }
}
