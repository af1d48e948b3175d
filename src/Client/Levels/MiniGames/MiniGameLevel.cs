namespace Client;

/// <summary>Runs a mini-game: sets its camera, updates it and keeps its score. Unlike battles it spawns no units.</summary>
public abstract class MiniGameLevel : GameLevel
{
    /// <summary>Seconds between two fixed updates.</summary>
    private const float FixedStep = 0.02f;

    /// <summary>Frames a second, whatever the player has chosen for battles: at lower rates a fast wheel turns by several degrees in each frame.</summary>
    private const int FrameRate = 60;

    /// <summary>Seconds that a player needs to get his finger from a closed window back to the game.</summary>
    private const float ResumeDelay = 0.6f;

    private MiniGame? game;

    public int Score { get; private set; }

    /// <summary>Raised with the new score.</summary>
    public event Action<int>? ScoreChanged;

    protected abstract ECameraType View { get; }

    /// <summary>Whether the player would soon lose now if he did not steer.</summary>
    protected virtual bool NeedsSteering => false;

    public T Game<T>() where T : MiniGame => (T)game!;

    public void AddScore(int points)
    {
        Score += points;
        ScoreChanged?.Invoke(Score);
    }

    public override void StartGame()
    {
        base.StartGame();
        SetPaused(false);
        Clock.FixedStep = FixedStep;
        game!.OnStart();
    }

    public override void SetPaused(bool paused)
    {
        base.SetPaused(paused);
        // The player may have changed the frame rate in the pause.
        if (!paused) Device.TargetFrameRate = FrameRate;
    }

    /// <summary>Resumes a game that has to be steered only after a moment, because until then the player could not do so.</summary>
    public override void Resume()
    {
        // The player may have paused once more while the game was still waiting for him.
        RealTimeTimers.Stop();
        if (NeedsSteering) RealTimeTimers.After(ResumeDelay, GoOn);
        else GoOn();
    }

    protected abstract MiniGame CreateGame();

    protected override void OnStart()
    {
        base.OnStart();
        CameraManager.Instance.SetCameraType(View);
        game = CreateGame();
        game.Enter(this);
        BattleUI.Open?.Invoke();
    }

    protected override void OnUpdate(float delta)
    {
        base.OnUpdate(delta);
        if (State == ELevelState.Gameing) game!.OnUpdate(delta);
    }

    protected override void OnFixedUpdate(float step)
    {
        base.OnFixedUpdate(step);
        if (State == ELevelState.Gameing) game!.OnFixedUpdate(step);
    }

    protected override void OnDestroyed()
    {
        game?.OnLeave();
        base.OnDestroyed();
        GameSettings.ApplyFrameRate();
    }

    private void GoOn()
    {
        if (!BattlePause.IsHeld) SetPaused(false);
    }
}
