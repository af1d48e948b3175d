namespace Client;

/// <summary>Base of all levels. Each scene has one, which runs its clock, pauses it and makes enemies stronger as time goes by.</summary>
public abstract class BaseLevel : Component
{
    /// <summary>Speeds of the game clock: in the hub, in battles and mini-games, and in battles that the player has sped up.</summary>
    private const float DefaultTimeScale = 1, BattleTimeScale = 1.1f, SpeedUpTimeScale = 1.9f;

    /// <summary>Growth rate of the enemies for each point of <see cref="LevelGenConfig.Growth"/>.</summary>
    private const float RatePerGrowth = 0.0506f;

    /// <summary>Growth factor at the start of a battle, and increase of that factor with which new enemies gain a level.</summary>
    private const float FirstGrowthFactor = 1.15f, GrowthPerLevel = 0.33f;

    /// <summary>Used by levels without a <see cref="LevelGenConfig"/>: no enemies spawn by themselves, and none grow stronger.</summary>
    private static readonly LevelGenConfig NoGrowth = new() { LevelScale = 1 };

    private static BaseLevel? instance;

    private float elapsedTime, resumedAt;
    private bool isRunning;

    /// <summary>The level of the open scene.</summary>
    public static BaseLevel? Instance => instance.OrNull();

    public ELevelState State { get; private set; }

    /// <summary>
    /// Speed of the battle's clock, cooldowns and timers; 1 is normal. While the player aims a dash they are slowed down as much as the units: otherwise his
    /// cooldowns would end sooner, and too many enemies would appear.
    /// </summary>
    public static float Pace => LocalPlayerManager.Instance.IsAimingDash ? BattleEntity.SlowMotion : 1;

    private static LevelGenConfig GenConfig => LevelContext.GenConfig ?? NoGrowth;

    /// <summary>Whole seconds that count towards the time limit. The modes count them, as some stop the count during a boss fight or a revival.</summary>
    public int ElapsedSeconds { get; protected set; }

    /// <summary>The part of <see cref="ElapsedSeconds"/> that was skipped, because the run began at a later wave.</summary>
    public int SkippedSeconds { get; protected set; }

    /// <summary>Current wave, from 1. Modes that can begin at a later wave count the waves that are over instead, from 0.</summary>
    public int Wave { get; protected set; } = 1;

    public bool IsPaused { get; private set; }

    /// <summary>
    /// Whether the battle's time passes. During the countdown it does not, and a dash or a hero whom the player has called then waits. At time 0 they would have
    /// no cooldown, because a cooldown that starts at 0 counts as none.
    /// </summary>
    public bool IsClockRunning => !IsPaused && NetworkFacade.NowMs > 0;

    public bool IsSpeedUp { get; private set; }

    public float GetElapsedTime() => elapsedTime;

    /// <summary>Seconds since the last pause ended.</summary>
    public float GetUnbrokenTime() => elapsedTime - resumedAt;

    public int GetRemainingSeconds() => Math.Max(0, (LevelContext.StageConfig?.TimeLimit ?? 0) - ElapsedSeconds);

    /// <summary>Share of its initial value by which <see cref="GetGrowthFactor"/> rises each minute.</summary>
    public float GetGrowthRate() => GenConfig.Growth * RatePerGrowth;

    /// <summary>Determines the level and the number of new enemies. Rises with time.</summary>
    public float GetGrowthFactor() => (GetGrowthRate() * (ElapsedSeconds / 60f) + 1) * FirstGrowthFactor;

    /// <summary>Level of the enemies that spawn now.</summary>
    public int GetSpawnLevel() => (int)MathF.Floor((GetGrowthFactor() - 1) / GrowthPerLevel) + GenConfig.MonsterLevel;

    /// <summary>Number of regular monsters that may spawn in a second.</summary>
    public float GetSpawnRate() => GenConfig.SpawnRate * (GetGrowthFactor() + 1);

    /// <summary>Factor by which this stage raises the gold and gems that monsters drop.</summary>
    public float GetLevelScale() => GenConfig.LevelScale;

    /// <summary>Starts the clock. Called when the scene has loaded and the loading window has closed.</summary>
    public virtual void StartGame()
    {
        // A mini-game, which uses shorter steps, may have been played before.
        Clock.FixedStep = Clock.DefaultStep;
        // A fog effect of the last battle may have left the screen's edges dark.
        CameraManager.Instance.SetVignette(false);
        CameraManager.Instance.ApplyCameraSetting(LevelContext.SetupConfig?.CameraSettingId ?? LevelSetupConfig.NoWeather);
        if (GameLevel.Instance is not null) ApplySpeed();
        else Clock.TimeScale = DefaultTimeScale;
        isRunning = true;
        State = ELevelState.Gameing;
    }

    public virtual void Win() => End(ELevelState.End);

    public virtual void Lose() => End(ELevelState.End);

    public virtual void Clear() => End(ELevelState.Clear);

    /// <summary>Pauses or resumes everything in the level. Windows and the connection keep running.</summary>
    public virtual void SetPaused(bool paused)
    {
        if (IsPaused && !paused) resumedAt = elapsedTime;
        IsPaused = paused;
        Physics.Running = !paused;
        GameSettings.SetPauseAudio(paused);
        CameraManager.Instance.SetRunning(!paused);
        foreach (var entity in EntityManager.Instance.Entities) entity.SetPaused(paused);
    }

    public void SetSpeedUp(bool on)
    {
        IsSpeedUp = on;
        ApplySpeed();
    }

    /// <summary>Lets time pass at the speed of the battle again, after a slow motion or a pause of the whole game.</summary>
    public void ApplySpeed()
    {
        // The clock is stopped while a video is shown. This method is called again when the video has closed.
        if (!AdManager.Instance.IsShowingAd) Clock.TimeScale = IsSpeedUp ? SpeedUpTimeScale : BattleTimeScale;
    }

    public virtual void OnUnitSpawned(BattleEntity unit) { }

    public virtual void OnUnitDead(BattleEntity unit) { }

    public virtual void OnUnitRevived(BattleEntity unit) { }

    public virtual void OnUnitRecycled(BattleEntity unit) { }

    protected virtual void OnAwake() { }

    protected virtual void OnStart() { }

    protected virtual void OnUpdate(float delta) { }

    protected virtual void OnFixedUpdate(float step) { }

    protected virtual void OnLateUpdate(float delta) { }

    protected virtual void OnDestroyed() { }

    protected sealed override void WhenCreated()
    {
        instance = this;
        OnAwake();
    }

    protected sealed override void WhenStarted() => OnStart();

    protected sealed override void WhenFrame(float delta)
    {
        Clock.EffectScale = Pace;
        if (IsPaused || !isRunning) return;
        elapsedTime += delta * Pace;
        OnUpdate(delta);
    }

    protected sealed override void WhenFixed(float step)
    {
        if (!IsPaused && isRunning) OnFixedUpdate(step);
    }

    protected sealed override void WhenLate(float delta)
    {
        if (!IsPaused && isRunning) OnLateUpdate(delta);
    }

    protected sealed override void WhenDestroyed() => OnDestroyed();

    private void End(ELevelState state)
    {
        if (State == ELevelState.End) return;
        State = state;
        StopAllRoutines();
    }
}
