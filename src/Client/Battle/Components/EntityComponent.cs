namespace Client;

/// <summary>Base class of the components of an entity. A component is created once with the entity and reused with it from the pool.</summary>
public abstract class EntityComponent
{
    private readonly List<(EntityEvent Id, IEventHandler Handler)> handlers = [];

    /// <summary>Null while the entity waits in its pool.</summary>
    protected BattleEntity? Owner { get; private set; }

    /// <summary>Called when the entity leaves the scene. Overrides reset their state and then call the base, which clears <see cref="Owner"/>.</summary>
    public virtual void Detach()
    {
        foreach (var (id, handler) in handlers) Owner?.Unsubscribe(id, handler);
        Owner = null;
    }

    /// <summary>Called when the entity enters the scene. Its data and position are set, but components added after this one are not attached yet.</summary>
    public virtual void Attach(BattleEntity owner)
    {
        Owner = owner;
        foreach (var (id, handler) in handlers) owner.Subscribe(id, handler);
    }

    public virtual void OnModelChanged() { }

    /// <summary>Subscribes to an event of the entity whenever the component is attached. Called once, in the constructor.</summary>
    protected void Subscribe(EntityEvent id, Action action) => Subscribe(id, new EventHandler(action));

    protected void Subscribe(EntityEvent id, IEventHandler handler) => handlers.Add((id, handler));
}

/// <summary>Ticked on every fixed step.</summary>
public interface IUpdatable
{
    void Tick(float step);
}

/// <summary>Ticked once in every frame.</summary>
public interface FrameTickable
{
    void Tick(float delta);
}
