using static Data.StageIds;

namespace Client;

// Hints for new players in the first stages. Each is shown once, at a moment when it helps.
public sealed partial class GamePveSurvivalLevel
{
    /// <summary>Change of a cooldown, in milliseconds, that ends even the longest: the player can try at once what a hint explains.</summary>
    private const int EndsCooldown = -999_999;

    /// <summary>Seconds after the start at which the other heroes and the higher speed are explained.</summary>
    private const int HeroesAfter = 10, SpeedAfter = 20;

    /// <summary>Seconds: between two checks whether a hint can be shown, and from the arrival of a boss to its hint.</summary>
    private const float CheckInterval = 0.1f, BossDelay = 2;

    /// <summary>Seconds after a boss's arrival at which the dash is explained even if it does not attack: some bosses die before their next attack.</summary>
    private const float StrikeDelay = 6;

    /// <summary>For each stage the hint at its start, and the one before its last swarm.</summary>
    private static readonly Dictionary<int, (int Start, int Swarm)> Hints = new()
    {
        [OnMap(1, 1)] = (HintIds.Walk, HintIds.LastSwarm),
        [OnMap(1, 2)] = (HintIds.Cards, HintIds.MainSkill),
        [OnMap(1, 3)] = (HintIds.Chargers, HintIds.Magnet),
        [OnMap(1, 4)] = (HintIds.Callers, HintIds.Hearts),
        [OnMap(1, 5)] = (HintIds.Bombers, HintIds.Shields),
    };

    /// <summary>Whether the player could switch on the higher speed, but has not done so.</summary>
    private static bool CanSpeedUp => FeatureUnlock.IsOpen(FeatureIds.SpeedUp, PlayerManager.Instance.PlayerData) && !PromptFlags.IsSpeedUpOn;

    private static void ShowHint(int hint) => BattleUI.ShowHint?.Invoke(hint);

    private void BeginHints()
    {
        var stage = LevelContext.StageId;
        if (Hints.TryGetValue(stage, out var hints)) ShowHint(hints.Start);
        if (stage is FirstStage or SecondStage)
        {
            var hint = stage == FirstStage ? HintIds.Heroes : HintIds.OtherElement;
            Start(ShowHintWhen(hint, () => ElapsedSeconds >= HeroesAfter, hero => hero.HeroSwitch?.ShiftSwitchTimes(EndsCooldown)));
        }
        if (stage == SecondStage) Start(ShowHintWhen(HintIds.Speed, () => ElapsedSeconds >= SpeedAfter && CanSpeedUp));
    }

    private void ShowBossHint(BattleEntity boss)
    {
        var stage = LevelContext.StageId;
        if (stage is not (FirstStage or SecondStage)) return;
        var spawnTime = Clock.Unscaled;
        Start(ShowHintWhen(stage == FirstStage ? HintIds.Boss : HintIds.Webs, () => Clock.Unscaled >= spawnTime + BossDelay));
        if (stage == FirstStage)
        {
            Start(ShowHintWhen(
                HintIds.Dash,
                () => PromptFlags.IsLocalGuideDone(HintIds.Boss) && boss is { IsAlive: true, IsDead: false }
                    && (Clock.Unscaled >= spawnTime + StrikeDelay || boss.ActorState?.Machine.CurrentState == EActorState.ActorStateSkill),
                hero => hero.Sprint?.ShiftSprintTime(EndsCooldown)));
        }
    }

    private void ShowSwarmHint()
    {
        if (Hints.TryGetValue(LevelContext.StageId, out var hints)) Start(ShowHintWhen(hints.Swarm, static () => true));
    }

    /// <summary>Shows a hint when its condition is met, the hero is alive, no window is open and the player had time to try out the last hint.</summary>
    private IEnumerator<WaitFor?> ShowHintWhen(int hint, Func<bool> condition, Action<PlayerUnit>? prepare = null)
    {
        if (PromptFlags.IsLocalGuideDone(hint)) yield break;
        PlayerUnit? hero;
        do
        {
            yield return WaitFor.RealSeconds(CheckInterval);
            hero = LocalPlayerManager.Instance.LocalPlayer;
        }
        while (hero is not { IsAlive: true, IsDead: false } || WindowManager.IsOpening || BattleUI.MustStayPaused?.Invoke() == true
            || GetUnbrokenTime() < GuideManager.TryTime || !condition());
        prepare?.Invoke(hero);
        ShowHint(hint);
    }
}
