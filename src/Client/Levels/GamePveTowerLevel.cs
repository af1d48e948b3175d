namespace Client;

/// <summary>A floor of the tower: all enemies must die before the time is up. Each floor has conditions that help the hero or his enemies.</summary>
[LevelKind(ELevelType.PveTower)]
public sealed class GamePveTowerLevel : GamePveQuotaLevel
{
    /// <summary>Counts the time. Unlike the spawner's timers it keeps running while the hero is dead.</summary>
    private readonly LevelTimers clock = new(TweenClock.Manual);

    public static new GamePveTowerLevel? Instance => BaseLevel.Instance as GamePveTowerLevel;

    /// <summary>Conditions of this floor: each gives a buff to all units of one side.</summary>
    public List<LevelChallengeConfig> Conditions { get; private set; } = [];

    /// <summary>Also true while only bodies are left: the player would choose a card that his hero cannot use any more.</summary>
    public override bool IsGameOver
    {
        get => base.IsGameOver || AreAllDown;
        set => base.IsGameOver = value;
    }

    protected override PveRules Rules { get; } = new() { ResultAfterTimeUp = ELevelResult.Lose, KillsAllAtEnd = false, PausesWhileHeroDead = true };

    protected override void GiveConditions(BattleEntity unit)
    {
        base.GiveConditions(unit);
        foreach (var condition in Conditions)
        {
            if (unit.Camp == (condition.Side == LevelChallengeConfig.Friends ? EUnitCamp.FRIEND : EUnitCamp.ENEMY)) GiveCondition(unit, condition.BuffId);
        }
    }

    protected override void OnStart()
    {
        if (LevelContext.StageConfig is { } stage)
        {
            var (first, second) = TowerRules.ConditionsOf(ActivityDataManager.Instance.ChallengeMagic, stage);
            Conditions = [.. first, .. second];
        }
        base.OnStart();
        StartClock(clock);
        if (LevelContext.GenConfig is { } gen) StartSpawning(gen);
    }

    protected override void OnSecond()
    {
        // The floor is won only when the last body has gone. In the last second the clock waits for that if all enemies have fallen.
        if (GetRemainingSeconds() == 0 && AreAllDown) ElapsedSeconds--;
        if (GetRemainingSeconds() == 0) OnTimeUp();
        else CheckCleared();
    }

    protected override void OnDestroyed()
    {
        clock.Stop();
        base.OnDestroyed();
    }
}
