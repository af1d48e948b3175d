namespace Client;

/// <summary>
/// The stages of the map: the hero must survive until the time is up. Each wave has its own mix of monsters. Elites and bosses appear at fixed seconds, and
/// random events happen in between. After the last wave comes a swarm of monsters that are all of one kind.
/// </summary>
[LevelKind(ELevelType.PveSurvival)]
public sealed partial class GamePveSurvivalLevel : GamePveLevel
{
    /// <summary>Chance per mille that the swarm after the last wave consists of the rare kind.</summary>
    private const int RareSwarmChance = 100;

    /// <summary>Seconds between two monsters of a group, and radius of the boss arena in units.</summary>
    private const float GroupInterval = 0.1f, BossArenaRadius = 5;

    /// <summary>From this stage on, a defeat makes the hub show one of its offers again.</summary>
    private static readonly int FirstHardStage = StageIds.OnMap(1, 10);

    private SceneObject? bossArena;

    public static new GamePveSurvivalLevel? Instance => BaseLevel.Instance as GamePveSurvivalLevel;

    // Other monsters keep coming until half of the stage's bosses are there at once. Of up to three bosses, the first one already stops them.
    protected override PveRules Rules { get; } = new() { BossesToPauseSpawning = LevelContext.GenConfig?.BossList.Count / 2 ?? 1 };

    public override void StartGame()
    {
        ScatterGifts();
        ShowNewCards();
        base.StartGame();
    }

    public override void Lose()
    {
        base.Lose();
        if (LevelContext.StageId >= FirstHardStage && StageIds.IsIn(LevelContext.StageId, StageIds.OfMap)) PromptFlags.ResetRandomOfferPrompt();
    }

    protected override void OnStart()
    {
        base.OnStart();
        bossArena = AssetLoader.Instance.InstantiateSync("pool/boss-arena", parent: null);
        bossArena.SetActive(false);
        if (LevelContext.GenConfig is not { } gen) return;
        StartClock(Spawner.Timers);
        Spawner.StartEarningCredit();
        foreach (var quota in gen.QuotaList.Skip(1)) Spawner.Timers.After(quota.Time, () => Spawner.Quota = quota.Value);
        foreach (var second in gen.WaveSeconds) Spawner.Timers.After(second, () => BeginNextWave(gen));
        foreach (var second in gen.EventDelays) Spawner.Timers.After(second, () => StartRandomEvent(gen));
        Spawner.Start();
        Spawner.Schedule(gen.EliteList);
        Spawner.Schedule(gen.BossList);
    }

    protected override void OnSecond()
    {
        // A hero who lies on the ground has not survived the stage. The last second lasts until he is revived.
        if (GetRemainingSeconds() == 0 && LocalPlayerManager.Instance.LocalPlayer is { IsDead: true }) ElapsedSeconds--;
        base.OnSecond();
    }

    protected override void OnBossSpawned(BattleEntity boss)
    {
        base.OnBossSpawned(boss);
        ShowBossHint(boss);
        if (AliveBosses == 1 && LocalPlayerManager.Instance.LocalPlayer is { IsAlive: true } hero)
            bossArena?.Transform.Position = MoveOffWalls(Vector3.Lerp(hero.Transform.Position, boss.Transform.Position, 0.5f) with { Y = 0 });
        bossArena.SetActive(true);
    }

    protected override void OnBossesGone()
    {
        base.OnBossesGone();
        bossArena.SetActive(false);
    }

    protected override void AfterBossDeath()
    {
        base.AfterBossDeath();
        if (LevelContext.GenConfig is not { } gen || Wave < gen.WaveSeconds.Count) return;
        // From the last wave on, monsters return in full number at once.
        Spawner.Credit = Spawner.Quota;
        ShowSwarmHint();
    }

    /// <summary>Moves the centre of the boss arena away from walls, so that its ring does not reach over them.</summary>
    private static Vector3 MoveOffWalls(Vector3 position)
    {
        foreach (var direction in (ReadOnlySpan<Vector3>)[Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ])
        {
            if (Physics.Raycast(position + Vector3.UnitY, direction, BossArenaRadius, Layers.Mask(Layers.Wall), out var wall))
                position -= direction * (BossArenaRadius - wall.Distance);
        }
        return position;
    }

    private static void StartWeather(EFightWarning warning, params ReadOnlySpan<int> buffs)
    {
        if (LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true, IsDead: false } hero) return;
        BattleUI.ShowWarning?.Invoke(warning);
        foreach (var buff in buffs) CombatRules.AddBuff(hero.ServerIdent, buff, level: 1, hero.ServerIdent, skipDead: false);
    }

    private void ShowNewCards()
    {
        var stage = LevelContext.StageId;
        var cards = MagicConfigTable.Instance.GetAll().Where(card => card is { IsOffered: true, Level: <= 1 } && card.UnlockStage == stage).ToList();
        if (BattleUI.ShowNewCards is not { } show || PromptFlags.IsNewMagicShown(stage) || cards.Count == 0)
        {
            BeginHints();
            return;
        }
        PromptFlags.MarkNewMagicShown(stage);
        show(cards, BeginHints);
    }

    /// <summary>Begins the next wave; after the last one the swarm, which consists of one kind of monster.</summary>
    private void BeginNextWave(LevelGenConfig gen)
    {
        Wave++;
        if (Wave <= gen.WaveSeconds.Count || gen.FinalWaveMonsters is not [var usual, var rare, ..]) return;
        // In some stages both kinds are the same.
        var isRare = BattleLogic.Roll(RareSwarmChance) && rare != usual;
        Spawner.Kind = isRare ? rare : usual;
        Spawner.IgnoresCredit = true;
        BattleUI.ShowWarning?.Invoke(isRare ? EFightWarning.RareSwarm : EFightWarning.Swarm);
        // The spawner already runs. Started once more, it lets monsters come twice as fast.
        Spawner.Start();
    }

    private void StartRandomEvent(LevelGenConfig gen)
    {
        switch (RandomUtil.Range(0, 4))
        {
            case 0 when gen.MonsterGroups.Count > 0:
                BattleUI.ShowWarning?.Invoke(EFightWarning.Group);
                var group = RandomUtil.PickAny(gen.MonsterGroups);
                Spawner.Timers.After(GroupInterval, () => SpawnEnemyInView(group.UnitId)).Loops(group.Count);
                break;
            case 1:
                DropGiant();
                break;
            case 2:
                StartWeather(EFightWarning.Fog, BuffIds.Fog);
                break;
            case 3:
                StartWeather(EFightWarning.Blizzard, BuffIds.Snow, BuffIds.Blizzard);
                break;
        }
    }
}
