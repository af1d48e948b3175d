namespace Client;

/// <summary>
/// Base of the mini-games of events: their rules, and everything that moves in their scenes. <see cref="MiniGameLevel"/> updates the game and keeps its score.
/// </summary>
public abstract class MiniGame
{
    /// <summary>Notes of a scale, which rise with every success in a row.</summary>
    protected static readonly string[] Notes =
        ["snd/note-1", "snd/note-2", "snd/note-3", "snd/note-4", "snd/note-5", "snd/note-6", "snd/note-7", "snd/note-8"];

    protected MiniGameLevel Level { get; private set; } = null!;

    public void Enter(MiniGameLevel level)
    {
        Level = level;
        OnEnter();
    }

    /// <summary>Called when the scene has loaded, behind the loading window.</summary>
    protected abstract void OnEnter();

    /// <summary>Called when the player may begin.</summary>
    public virtual void OnStart() { }

    public virtual void OnUpdate(float delta) { }

    public virtual void OnFixedUpdate(float step) { }

    /// <summary>Called when the player goes on after a failure.</summary>
    public virtual void OnRevive() { }

    public virtual void OnLeave() { }

    /// <summary>Ends the game after a failure. Once in a run, the game first offers the player to go on.</summary>
    protected void Fail()
    {
        if (LevelContext.ReviveCount > 0 || BattleUI.OfferRevive is not { } offer) Level.Lose();
        else offer(OnRevive, Level.Lose);
    }
}
