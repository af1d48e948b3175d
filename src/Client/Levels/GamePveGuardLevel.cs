namespace Client;

/// <summary>
/// Hero and companions protect a crystal heart against waves without an end. It is lost when the heart breaks or the hero has fallen for good, and
/// won when the player says that it is enough.
/// </summary>
[LevelKind(ELevelType.PveGuard)]
public sealed class GamePveGuardLevel : GamePveWaveLevel
{
    private const float Introduction = 3, BreakTime = 5;

    private BattleEntity? heart;

    /// <summary>Of its health, in percent. Somebody far away wants to know, too; as long as it stands, there is something left.</summary>
    public int HeartHealth => heart is { IsAlive: true } ? (int)MathF.Ceiling(100f * heart.GetAttribute(EPA.CurrentHealth) / Math.Max(1, heart.GetAttribute(EPA.Health))) : 0;

    protected override BattleCourse Course { get; } = new() { AfterTime = ELevelResult.None, WaitsForHero = true };

    protected override ECameraType UsualView => ECameraType.NormalBoss;

    protected override bool BeginsAtOnce => false;

    public override void StartGame()
    {
        base.StartGame();
        BattleScreens.Say?.Invoke(LanguageManager.Instance.GetValue("guard.intro"));
        Moments.After(Introduction, () =>
        {
            Begin();
            TellWave();
        });
    }

    public override void OnUnitDead(BattleEntity unit)
    {
        base.OnUnitDead(unit);
        if (unit != heart) return;
        Settle();
        ShowFall(unit, BreakTime, () =>
        {
            SetSpeedUp(IsSpeedUp);
            Decide(ELevelResult.Lose);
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
        heart = CombatRules.SpawnUnit(UnitIds.CrystalHeart, 0, default, 0, ETeam.Blue, 1, null)?.Entity;
        SpawnCompanions();
    }

    protected override void BeginNextWave()
    {
        base.BeginNextWave();
        TellWave();
    }

    private void TellWave() => BattleScreens.Say?.Invoke(LanguageManager.Instance.LanguageFormat("guard.wave", Wave + 1));
}
