namespace Client;

/// <summary>The camp of the idle battle. The player sends his heroes out to fight from here, and they keep their wounds from one battle to the next.</summary>
[LevelKind(ELevelType.PveIdleBattle)]
public sealed class GamePveIdleBattlerLevel : GamePveQuotaLevel
{
    /// <summary>Checks for the end of a battle. Keeps running when the spawner's timers have stopped.</summary>
    private readonly LevelTimers endCheck = new(TweenClock.Manual);

    private readonly Dictionary<int, BattleEntity> fighters = [];
    private List<SceneObject> spawnPoints = [];

    public static new GamePveIdleBattlerLevel? Instance => BaseLevel.Instance as GamePveIdleBattlerLevel;

    public bool IsFighting { get; private set; }

    private static IdleBattleData IdleBattle => ActivityDataManager.Instance.IdleBattle;

    /// <summary>Starts the battle that is next on the march.</summary>
    public void StartStage(int stage)
    {
        IsFighting = true;
        LevelContext.StageConfig = LevelStageConfigTable.Instance.Get(stage);
        LevelContext.GenConfig = LevelGenConfigTable.Instance.Get(stage);
        ShowTeam();
        if (LevelContext.GenConfig is not { } gen) return;
        BattlePreloader.Instance.Add(gen);
        if (gen.QuotaList is [var first, ..]) Spawner.Quota = first.Value;
        StartSpawning(gen);
        endCheck.Every(1, CheckEnd);
    }

    /// <summary>Removes all units and drops, and shows the heroes: as fighters during a battle, resting in the camp otherwise.</summary>
    public void ShowTeam()
    {
        CameraManager.Instance.SetCameraType(IsFighting ? ECameraType.Normal : ECameraType.ThirdPerson);
        // Moves the heroes up to make room for the window of the march below them.
        CameraManager.Instance.SetLensShift(x: 0, y: IsFighting ? 0.08f : 0.2f);
        foreach (var unit in EntityManager.Instance.Entities) CombatRules.DespawnUnit(unit.ServerIdent);
        foreach (var drop in DropItemPoolManager.Instance.Items) CombatRules.DespawnDrop(drop);
        fighters.Clear();
        foreach (var (hero, spawnPoint) in IdleBattle.HeroIds.Zip(spawnPoints))
        {
            if (!IsFighting) SpawnResting(hero, spawnPoint.Transform);
            else if (!IsShownDead(hero)) SpawnFighter(hero, spawnPoint.Transform);
        }
    }

    public override bool IsShownDead(int unitId) => IdleBattleRules.HealthOf(IdleBattle, unitId) == 0;

    public override void Win() => Report(isWon: true);

    public override void Lose() => Report(isWon: false);

    public override void OnUnitSpawned(BattleEntity unit)
    {
        base.OnUnitSpawned(unit);
        if (unit is not PlayerUnit { PlayerData: { } player }) return;
        fighters[player.UserAttributes.HeroId] = unit;
        CameraManager.Instance.AddGroupTarget(unit.Transform);
    }

    public override void OnUnitRecycled(BattleEntity unit)
    {
        base.OnUnitRecycled(unit);
        if (unit.IsPlayerUnit) CameraManager.Instance.RemoveGroupTarget(unit.Transform);
    }

    /// <summary>Called whenever a unit appears or revives: sets the heroes' health back to what they had before the battle.</summary>
    public override void OnUnitRevived(BattleEntity unit)
    {
        base.OnUnitRevived(unit);
        RestoreWounds();
    }

    protected override void OnAwake()
    {
        LevelContext.Open(stageId: StageIds.IdleCamp, levelId: StageIds.IdleBattle);
        spawnPoints = Scenes.Tagged("HeroSpawn");
        base.OnAwake();
    }

    protected override void OnStart()
    {
        var cameras = CameraManager.Instance;
        if (cameras.TargetGroup is { } group) cameras.SetBattleCameraTarget(group);
        if (Scenes.Tagged("IdleTeam") is [var campfire, ..]) cameras.SetThirdPersonCameraTarget(campfire.Transform);
        base.OnStart();
    }

    protected override void SpawnHeroes() => ShowTeam();

    protected override void OnDestroyed()
    {
        endCheck.Stop();
        base.OnDestroyed();
    }

    /// <summary>Spawns a hero who fights by himself: without a user id he is not steered by the player.</summary>
    private static void SpawnFighter(int hero, Transform spawnPoint)
    {
        var player = SerializeHelper.DeepCopy(PlayerManager.Instance.PlayerData);
        player.UserId = 0;
        player.UserAttributes.HeroId = hero;
        CombatRules.SpawnUnit(hero, parentIdent: 0, NavMeshUtil.SamplePosition(spawnPoint.Position), spawnPoint.EulerAngles.Y, ETeam.Blue, index: 0, player);
    }

    private static void SpawnResting(int hero, Transform spawnPoint) => SceneUnitPoolManager.Instance.SpawnPreviewEntity(
        RandomUtil.NewUniqueId(), hero, NavMeshUtil.SamplePosition(spawnPoint.Position), spawnPoint.Rotation, Vector3.One, PlayerManager.Instance.PlayerData);

    private void RestoreWounds()
    {
        foreach (var (hero, fighter) in fighters)
        {
            if (!fighter.IsDead && IdleBattle.Health.TryGetValue(hero, out var health))
                fighter.SetCurrentHealth((int)Math.Ceiling(health * (double)fighter.GetAttribute(EPA.Health) / IdleBattleRules.FullHealth));
        }
    }

    /// <summary>Ends the battle when one side has fallen. If both have, it is won as soon as the bodies have gone, unless an enemy rises again.</summary>
    private void CheckEnd()
    {
        CheckCleared();
        if (!AreAllDown && fighters.Values.All(static fighter => fighter.IsDead)) Lose();
    }

    private void Report(bool isWon)
    {
        if (!IsFighting) return;
        IsFighting = false;
        endCheck.Stop();
        Spawner.Timers.Stop();
        var health = new OrderedDictionary<int, int>();
        foreach (var (hero, fighter) in fighters) health[hero] = fighter.IsDead ? 0 : HealthOf(fighter);
        var march = IdleBattle;
        UIHelper.ChangePlayer(
            EOpCode.RequestIdleBattleFinishCmd, new IdleBattleFinishRequest(isWon, health), player => IdleBattleRules.DoFight(player, march, isWon, health),
            ShowCamp, rewards: isWon ? IdleBattleRules.TargetOf(march)?.Rewards : null, refused: refusal =>
            {
                UIHelper.ShowError(refusal);
                ShowCamp();
            });
    }

    /// <summary>
    /// Returns the health that is left, per mille of the maximum and at least 1. It is rounded down here and up when it is restored, so that it stays the same
    /// after a battle in which nothing hit the hero.
    /// </summary>
    private static int HealthOf(BattleEntity fighter) =>
        Math.Max(1, (int)((long)fighter.GetAttribute(EPA.CurrentHealth) * IdleBattleRules.FullHealth / Math.Max(1, fighter.GetAttribute(EPA.Health))));

    /// <summary>Shows the camp again, unless the player has left it meanwhile.</summary>
    private void ShowCamp()
    {
        if (IsDestroyed) return;
        ShowTeam();
        WindowManager.RefreshSoon();
    }
}
