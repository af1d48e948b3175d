namespace Client;

/// <summary>One of the events' small games: everything that moves in its scene. The level gives it time and keeps its score.</summary>
public abstract class MiniGame
{
    protected MiniGameLevel Level { get; private set; } = null!;

    public void Enter(MiniGameLevel level)
    {
        Level = level;
        OnEnter();
    }

    /// <summary>The scene is there, and nothing moves yet.</summary>
    protected abstract void OnEnter();

    /// <summary>The player may begin.</summary>
    public virtual void OnStart() { }

    public virtual void OnUpdate(float delta) { }

    public virtual void OnFixedUpdate(float step) { }

    /// <summary>A fallen player goes on where he was.</summary>
    public virtual void OnRevive() { }

    public virtual void OnLeave() { }
}
