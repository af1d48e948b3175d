namespace Client;

/// <summary>A listener's side of an entity event. The object itself is the registration: whoever subscribed it unsubscribes the same one.</summary>
public interface IEventHandler;

public sealed class EventHandler(Action? action) : IEventHandler
{
    public void Invoke() => action?.Invoke();
}

public sealed class EventHandler1<T>(Action<T>? action) : IEventHandler
{
    public void Invoke(T value) => action?.Invoke(value);
}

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

/// <summary>For the kill of a victim, with what and by which bullet.</summary>
public sealed class EventHandler3(Action<BattleEntity, EAttackType, int>? action) : IEventHandler
{
    public void Invoke(BattleEntity victim, EAttackType type, int bulletIdent) => action?.Invoke(victim, type, bulletIdent);
}

/// <summary>A damage event: value and result are the raiser's own and may be changed.</summary>
public delegate void ActionRef(ref int value, ref ECombatResult result, EAttackType type, int bulletIdent, BattleEntity other);

public sealed class EventHandlerRef(ActionRef? action) : IEventHandler
{
    public void Invoke(ref int value, ref ECombatResult result, EAttackType type, int bulletIdent, BattleEntity other) =>
        action?.Invoke(ref value, ref result, type, bulletIdent, other);
}
