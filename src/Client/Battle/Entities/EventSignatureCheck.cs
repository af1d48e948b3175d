/*
 * Maps each event id to the handler class that its arguments need; the hub asks it at every
 * subscription.
 */
namespace Client;

/// <summary>Checks that a handler takes the arguments of its event.</summary>
public static class EventSignatureCheck
{
    /// <summary>
    /// The ranges depend on the order of the enum: a member inserted inside one takes on its
    /// handler class. A null handler gives false, but an id beyond either end throws.
    /// </summary>
    public static bool IsValid(EntityEvent id, IEventHandler? handler) => id switch
    {
        < EntityEvent.ActionOnChangeAttributes or > EntityEvent.ActionOnSlowDown => throw new ArgumentException($"There is no entity event {(int)id}"),
        EntityEvent.ActionOnKiller => handler is EventHandler3,
        EntityEvent.ActionOnChangePause => handler is EventHandler1<bool>,
        >= EntityEvent.ActionOnBeforeGiveDamage and <= EntityEvent.ActionOnAfterTakeDamage => handler is EventHandlerRef,
        >= EntityEvent.ActionOnVampire and <= EntityEvent.ActionOnFreeze or EntityEvent.ActionOnShield or EntityEvent.ActionOnSlowDown =>
            handler is EventHandler1<BattleEntity>,
        _ => handler is EventHandler,
    };
}
