namespace Client;

/// <summary>Hosts a small game: its view, its time and its score. A game has no heroes and no sticks of the battle.</summary>
public abstract class MiniGameLevel : GameLevel
{
    private const float Step = 0.02f;

    /// <summary>Frames a second, whatever the player has chosen for battles: a fast wheel turns several degrees in a slow frame.</summary>
    private const int FrameRate = 60;

    private MiniGame? game;

    public int Score { get; private set; }

    /// <summary>Told with the new score.</summary>
    public event Action<int>? ScoreChanged;

    protected abstract ECameraType View { get; }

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
        Clock.FixedStep = Step;
        game!.OnStart();
    }

    public override void SetPaused(bool paused)
    {
        base.SetPaused(paused);
        // In the pause the player may have chosen another one.
        if (!paused) Device.TargetFrameRate = FrameRate;
    }

    protected abstract MiniGame CreateGame();

    protected override void OnStart()
    {
        base.OnStart();
        CameraManager.Instance.SetCameraType(View);
        game = CreateGame();
        game.Enter(this);
        BattleScreens.Open?.Invoke();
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
}
