namespace Client;

/// <summary>A handler for an entity event. To unsubscribe, pass the same object that was subscribed.</summary>
public interface IEventHandler;

public sealed class EventHandler(Action? action) : IEventHandler
{
    public void Invoke() => action?.Invoke();
}

public sealed class EventHandler1<T>(Action<T>? action) : IEventHandler
{
    public void Invoke(T value) => action?.Invoke(value);
}

/// <summary>Not used by the game, like the next two classes: no event of an entity passes these arguments.</summary>
public sealed class EventHandler2<T1, T2>(Action<T1, T2>? action) : IEventHandler
{
    public void Invoke(T1 first, T2 second) => action?.Invoke(first, second);
}

public sealed class EventHandler4<T1, T2, T3, T4>(Action<T1, T2, T3, T4>? action) : IEventHandler
{
    public void Invoke(T1 first, T2 second, T3 third, T4 fourth) => action?.Invoke(first, second, third, fourth);
}

public sealed class EventHandler5<T1, T2, T3, T4, T5>(Action<T1, T2, T3, T4, T5>? action) : IEventHandler
{
    public void Invoke(T1 first, T2 second, T3 third, T4 fourth, T5 fifth) => action?.Invoke(first, second, third, fourth, fifth);
}

/// <summary>A handler for kills. It gets the victim, the kind of attack and the id of the bullet.</summary>
public sealed class EventHandler3(Action<BattleEntity, EAttackType, int>? action) : IEventHandler
{
    public void Invoke(BattleEntity victim, EAttackType type, int bulletIdent) => action?.Invoke(victim, type, bulletIdent);
}

/// <summary>
/// Handles an event before or after a unit takes damage. Value and result can be changed: before the damage this changes the hit, afterwards only
/// what <see cref="BattleEntity.OnStruck"/> reports.
/// </summary>
public delegate void ActionRef(ref int value, ref ECombatResult result, EAttackType type, int bulletIdent, BattleEntity other);

public sealed class EventHandlerRef(ActionRef? action) : IEventHandler
{
    public void Invoke(ref int value, ref ECombatResult result, EAttackType type, int bulletIdent, BattleEntity other) =>
        action?.Invoke(ref value, ref result, type, bulletIdent, other);
}
