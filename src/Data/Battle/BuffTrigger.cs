/*
 * Describes the events that can start a buff rule, as protobuf messages with one sealed type per
 * event. Each subtype passes its kind to the base constructor, and the base type lists it under an
 * include number that equals the kind's enum value, such as 20 for Timer. On reading, that number
 * selects the subtype to create, then the kind is reset to its default, then the stored members
 * are filled in. Include numbers are part of the stored format, so changing one makes existing
 * data load as another type or not at all.
 */
using System.ComponentModel;

namespace Data;

/// <summary>An event that triggers a rule of a buff. The game does not use the ids and names below.</summary>
[ProtoContract]
[ProtoInclude(1, typeof(BuffCreateTrigger))]
[ProtoInclude(2, typeof(BuffDestroyTrigger))]
[ProtoInclude(3, typeof(BuffTriggerTrigger))]
[ProtoInclude(4, typeof(BuffCustomTrigger))]
[ProtoInclude(5, typeof(BuffKillerTrigger))]
[ProtoInclude(6, typeof(BuffDeadTrigger))]
[ProtoInclude(7, typeof(BuffBeforeGiveDamageTrigger))]
[ProtoInclude(8, typeof(BuffAfterGiveDamageTrigger))]
[ProtoInclude(9, typeof(BuffBeforeTakeDamageTrigger))]
[ProtoInclude(10, typeof(BuffAfterTakeDamageTrigger))]
[ProtoInclude(11, typeof(BuffLayerChangeTrigger))]
[ProtoInclude(12, typeof(BuffReviveTrigger))]
[ProtoInclude(13, typeof(BuffChangeLevelTrigger))]
[ProtoInclude(14, typeof(BuffAfterGiveDamageCriticalTrigger))]
[ProtoInclude(15, typeof(BuffChangeActionStateTrigger))]
[ProtoInclude(16, typeof(BuffUseSkillTrigger))]
[ProtoInclude(17, typeof(BuffPickupTrigger))]
[ProtoInclude(18, typeof(BuffSprintTrigger))]
[ProtoInclude(19, typeof(BuffDodgeTrigger))]
[ProtoInclude(20, typeof(BuffTimerTrigger))]
[ProtoInclude(21, typeof(BuffAddShieldTrigger))]
[ProtoInclude(22, typeof(BuffAfterTakeDamageCriticalTrigger))]
public class BuffTrigger
{
    public BuffTrigger() { }

    /// <summary>
    /// Runs after the property initializer, so the subtype's kind replaces Create: a new
    /// BuffTimerTrigger starts with Timer.
    /// </summary>
    protected BuffTrigger(ELogicBuffEventType kind) => EventType = kind;

    /// <summary>
    /// Number 1000 keeps clear of the include numbers 1 to 22, which share the base type's field
    /// numbers. The DefaultValue, the initializer and ResetKind must name the same kind, or a kind
    /// left out of the data would be read as a different one.
    /// </summary>
    [ProtoMember(1000), DefaultValue(ELogicBuffEventType.Create)] public ELogicBuffEventType EventType { get; set; } = ELogicBuffEventType.Create;

    /// <summary>Files leave the kind out where it is the default value. So the default replaces the kind of the constructor before a file is read.</summary>
    [ProtoBeforeDeserialization]
    private void ResetKind() => EventType = ELogicBuffEventType.Create;
}

[ProtoContract]
public sealed class BuffCreateTrigger() : BuffTrigger(ELogicBuffEventType.Create)
{
    /// <summary>
    /// Number 1 does not clash with include number 1 of the base type, because a subtype's members
    /// are stored in a nested message of their own.
    /// </summary>
    [ProtoMember(1)] public int EventId { get; set; }
}

[ProtoContract]
public sealed class BuffDestroyTrigger() : BuffTrigger(ELogicBuffEventType.Destroy)
{
    [ProtoMember(1)] public int EventId { get; set; }
}

[ProtoContract]
public sealed class BuffTriggerTrigger() : BuffTrigger(ELogicBuffEventType.Trigger)
{
    [ProtoMember(1)] public int EventId { get; set; }
}

[ProtoContract]
public sealed class BuffCustomTrigger() : BuffTrigger(ELogicBuffEventType.Custom)
{
    [ProtoMember(1)] public int EventId { get; set; }
    [ProtoMember(2)] public string EventName { get; set; } = "";
}

/// <summary>
/// Has no members of its own: the include number alone, here 5, tells a reader which event is
/// meant.
/// </summary>
[ProtoContract]
public sealed class BuffKillerTrigger() : BuffTrigger(ELogicBuffEventType.Killer);

[ProtoContract]
public sealed class BuffDeadTrigger() : BuffTrigger(ELogicBuffEventType.Dead);

[ProtoContract]
public sealed class BuffBeforeGiveDamageTrigger() : BuffTrigger(ELogicBuffEventType.BeforeGiveDamage);

[ProtoContract]
public sealed class BuffAfterGiveDamageTrigger() : BuffTrigger(ELogicBuffEventType.AfterGiveDamage);

[ProtoContract]
public sealed class BuffBeforeTakeDamageTrigger() : BuffTrigger(ELogicBuffEventType.BeforeTakeDamage);

[ProtoContract]
public sealed class BuffAfterTakeDamageTrigger() : BuffTrigger(ELogicBuffEventType.AfterTakeDamage);

[ProtoContract]
public sealed class BuffLayerChangeTrigger() : BuffTrigger(ELogicBuffEventType.LayerChange);

[ProtoContract]
public sealed class BuffReviveTrigger() : BuffTrigger(ELogicBuffEventType.Revive);

[ProtoContract]
public sealed class BuffChangeLevelTrigger() : BuffTrigger(ELogicBuffEventType.ChangeLevel);

/// <summary>
/// Derives from BuffTrigger directly, so a type test for BuffAfterGiveDamageTrigger does not match
/// it.
/// </summary>
[ProtoContract]
public sealed class BuffAfterGiveDamageCriticalTrigger() : BuffTrigger(ELogicBuffEventType.AfterGiveDamageCritical);

[ProtoContract]
public sealed class BuffChangeActionStateTrigger() : BuffTrigger(ELogicBuffEventType.ChangeActionState);

[ProtoContract]
public sealed class BuffUseSkillTrigger() : BuffTrigger(ELogicBuffEventType.UseSkill);

[ProtoContract]
public sealed class BuffPickupTrigger() : BuffTrigger(ELogicBuffEventType.Pickup);

[ProtoContract]
public sealed class BuffSprintTrigger() : BuffTrigger(ELogicBuffEventType.Sprint);

[ProtoContract]
public sealed class BuffDodgeTrigger() : BuffTrigger(ELogicBuffEventType.Dodge);

/// <summary>
/// Where the data gives no Loops, the value stays 0 and the rule runs once.
/// </summary>
[ProtoContract]
public sealed class BuffTimerTrigger() : BuffTrigger(ELogicBuffEventType.Timer)
{
    /// <summary>Milliseconds.</summary>
    [ProtoMember(1)] public int Interval { get; set; }
    /// <summary>Number of runs: 0 counts as 1, below 0 is endless.</summary>
    [ProtoMember(2)] public int Loops { get; set; }
    [ProtoMember(3)] public int Delay { get; set; }
}

[ProtoContract]
public sealed class BuffAddShieldTrigger() : BuffTrigger(ELogicBuffEventType.AddShield);

/// <summary>
/// Like the other critical trigger, this is a separate type and not a special case of
/// BuffAfterTakeDamageTrigger.
/// </summary>
[ProtoContract]
public sealed class BuffAfterTakeDamageCriticalTrigger() : BuffTrigger(ELogicBuffEventType.AfterTakeDamageCritical);
