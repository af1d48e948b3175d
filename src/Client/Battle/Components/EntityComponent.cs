namespace Client;

/// <summary>One ability of a unit. It is made with the unit's class and serves each unit that uses the object, one after the other.</summary>
public abstract class EntityComponent
{
    /// <summary>None while the unit waits in its pool.</summary>
    protected BattleEntity? Owner { get; private set; }

    public virtual void Detach() => Owner = null;

    /// <summary>The unit's rows, place and flags are set; components after this one may not be attached yet.</summary>
    public virtual void Attach(BattleEntity owner) => Owner = owner;

    public virtual void OnModelChanged() { }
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
