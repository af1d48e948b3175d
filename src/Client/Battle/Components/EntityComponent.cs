namespace Client;

/// <summary>One ability of a unit. It is made with the unit's class and serves each unit that uses the object, one after the other.</summary>
public abstract class EntityComponent
{
    private readonly List<(EntityEvent Id, IEventHandler Handler)> handlers = [];

    /// <summary>None while the unit waits in its pool.</summary>
    protected BattleEntity? Owner { get; private set; }

    /// <summary>The last thing that a component does for its unit.</summary>
    public virtual void Detach()
    {
        foreach (var (id, handler) in handlers) Owner?.Unsubscribe(id, handler);
        Owner = null;
    }

    /// <summary>The unit's rows, place and flags are set; components after this one may not be attached yet.</summary>
    public virtual void Attach(BattleEntity owner)
    {
        Owner = owner;
        foreach (var (id, handler) in handlers) owner.Subscribe(id, handler);
    }

    public virtual void OnModelChanged() { }

    /// <summary>Said once, in the constructor: every unit's event of that kind is answered from now on.</summary>
    protected void Hear(EntityEvent id, Action answer) => Hear(id, new EventHandler(answer));

    protected void Hear(EntityEvent id, IEventHandler handler) => handlers.Add((id, handler));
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
