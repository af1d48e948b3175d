/*
 * Keeps one slot of handlers per event id, created at the first subscription, and calls them in
 * the order in which they subscribed. Subscribe checks the handler's class against the event, and
 * the Raise overloads rely on that when they cast. A caller must therefore pick the overload whose
 * arguments fit the event, or the cast throws once a handler is present.
 */
namespace Client;

/// <summary>Calls the handlers that are subscribed to the events of one entity. An event without handlers takes almost no time.</summary>
public sealed class EntityEventHub
{
    /// <summary>
    /// The ids serve as array indices, so ActionOnSlowDown must stay the highest.
    /// </summary>
    private const int EventCount = (int)EntityEvent.ActionOnSlowDown + 1;

    private readonly EventSlot?[] slots = new EventSlot?[EventCount];

    public void Clear()
    {
        foreach (var slot in slots) slot?.Clear();
    }

    public void Subscribe(EntityEvent id, IEventHandler handler)
    {
        if (!EventSignatureCheck.IsValid(id, handler)) throw new ArgumentException($"{id} takes another kind of handler");
        (slots[(int)id] ??= new EventSlot()).Add(handler);
    }

    public void Unsubscribe(EntityEvent id, IEventHandler handler) => slots[(int)id]?.Remove(handler);

    public void Raise(EntityEvent id)
    {
        if (HandlersOf(id) is not { } slot) return;
        using var _ = slot.BeginRaising();
        for (var i = 0; i < slot.Count; i++) ((EventHandler?)slot[i])?.Invoke();
    }

    /// <summary>
    /// T must be exactly the handler's type argument: a variable declared as PlayerUnit infers a T
    /// other than BattleEntity, and the cast fails.
    /// </summary>
    public void Raise<T>(EntityEvent id, T value)
    {
        if (HandlersOf(id) is not { } slot) return;
        using var _ = slot.BeginRaising();
        for (var i = 0; i < slot.Count; i++) ((EventHandler1<T>?)slot[i])?.Invoke(value);
    }

    public void Raise(EntityEvent id, BattleEntity victim, EAttackType type, int bulletIdent)
    {
        if (HandlersOf(id) is not { } slot) return;
        using var _ = slot.BeginRaising();
        for (var i = 0; i < slot.Count; i++) ((EventHandler3?)slot[i])?.Invoke(victim, type, bulletIdent);
    }

    /// <summary>
    /// The handlers share both refs, so each gets the value and result as the previous one left
    /// them.
    /// </summary>
    public void Raise(EntityEvent id, ref int value, ref ECombatResult result, EAttackType type, int bulletIdent, BattleEntity other)
    {
        if (HandlersOf(id) is not { } slot) return;
        using var _ = slot.BeginRaising();
        for (var i = 0; i < slot.Count; i++) ((EventHandlerRef?)slot[i])?.Invoke(ref value, ref result, type, bulletIdent, other);
    }

    /// <summary>Returns the handlers of an event, or null when there are none.</summary>
    private EventSlot? HandlersOf(EntityEvent id)
    {
        // Comes before the check for handlers, so that events without listeners are reported too.
        BattleLogic.ReportToTests?.Invoke(id);
        return slots[(int)id] is { Count: > 0 } slot ? slot : null;
    }
}
