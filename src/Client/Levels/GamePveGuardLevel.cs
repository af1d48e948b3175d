namespace Client;

/// <summary>
/// The hero and his companions protect a crystal heart against endless waves. The battle is lost when the heart breaks or the hero dies for good, and won when
/// the player ends it in the pause window.
/// </summary>
[LevelKind(ELevelType.PveGuard)]
public sealed class GamePveGuardLevel : GamePveWaveLevel
{
    /// <summary>Seconds: before the first wave, and for which the broken heart is shown.</summary>
    private const float IntroTime = 3, BreakTime = 5;

    private const int HeartLevel = 1;

    private BattleEntity? heart;

    /// <summary>Health of the crystal heart in percent. Rounded up, so that 0 is only shown when it is broken.</summary>
    public int HeartHealth => heart is { IsAlive: true }
        ? (int)MathF.Ceiling(100f * heart.GetAttribute(EPA.CurrentHealth) / Math.Max(1, heart.GetAttribute(EPA.Health)))
        : 0;

    protected override PveRules Rules { get; } = new() { ResultAfterTimeUp = ELevelResult.None, PausesWhileHeroDead = true };

    protected override ECameraType UsualView => ECameraType.NormalBoss;

    protected override bool BeginsAtOnce => false;

    public override void StartGame()
    {
        base.StartGame();
        BattleUI.ShowMessage?.Invoke(LanguageManager.Instance.GetValue("guard.intro"));
        Spawner.Timers.After(IntroTime, () =>
        {
            Begin();
            ShowWave();
        });
    }

    public override void OnUnitDead(BattleEntity unit)
    {
        base.OnUnitDead(unit);
        if (unit != heart) return;
        OnResultCertain();
        ShowDeath(unit, BreakTime, () =>
        {
            ApplySpeed();
            EndBattle(ELevelResult.Lose);
        });
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        SkipWaves();
    }

    protected override void OnStart()
    {
        base.OnStart();
        heart = CombatRules.SpawnUnit(UnitIds.CrystalHeart, parentIdent: 0, position: default, yaw: 0, ETeam.Blue, index: HeartLevel)?.Entity;
        SpawnCompanions();
    }

    protected override void BeginNextWave()
    {
        base.BeginNextWave();
        ShowWave();
    }

    /// <summary>Announces the wave that begins. <see cref="BaseLevel.Wave"/> counts those that are over.</summary>
    private void ShowWave() => BattleUI.ShowMessage?.Invoke(LanguageManager.Instance.LanguageFormat("guard.wave", Wave + 1));
}
