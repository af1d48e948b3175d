namespace Client;

/// <summary>One of the events' small games: everything that moves in its scene. The level gives it time and keeps its score.</summary>
public abstract class MiniGame
{
    /// <summary>What succeeds again and again climbs the scale.</summary>
    protected static readonly string[] Notes =
        ["snd/note-1", "snd/note-2", "snd/note-3", "snd/note-4", "snd/note-5", "snd/note-6", "snd/note-7", "snd/note-8"];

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

    /// <summary>The player has failed. Once in a run he can go on.</summary>
    protected void Fail()
    {
        if (LevelContext.ReviveCount > 0 || BattleScreens.OfferRevive is not { } offer) Level.Lose();
        else offer(OnRevive, Level.Lose);
    }
}
