namespace Client;

/// <summary>
/// The player's hero fights monsters that come from all sides. A mode says in <see cref="Course"/> what it makes of that, starts those of the
/// timers here that it wants, and adds what is its own.
/// </summary>
public partial class GamePveLevel : GameLevel
{
    public static new GamePveLevel? Instance => BaseLevel.Instance as GamePveLevel;

    private List<SceneObject> heroPlaces = [], monsterPlaces = [];

    public GamePveLevel() => Spawner = new MonsterSpawner(this, CountRivals, Bring);

    /// <summary>Monsters that have left the battle, however they went.</summary>
    public int KillCount { get; protected set; }

    public int EliteKillCount { get; protected set; }

    public int BossKillCount { get; protected set; }

    /// <summary>Dealt to bosses, where that is what counts.</summary>
    public long TotalDamage { get; protected set; }

    /// <summary>Heroes who fight beside the player's.</summary>
    public List<int> Companions { get; } = [];

    public int AliveMonsters { get; private set; }

    public int AliveBosses { get; private set; }

    protected virtual BattleCourse Course { get; } = new();

    public override void StartGame()
    {
        base.StartGame();
        if (BattleScreens.HoldBattle?.Invoke() != true) SetPaused(false);
    }

    public override void OnUnitSpawned(BattleEntity unit)
    {
        base.OnUnitSpawned(unit);
        if (!unit.IsMonster) return;
        AliveMonsters++;
        if (!unit.IsBoss) return;
        AliveBosses++;
        OnBossSpawned(unit);
    }

    public override void OnUnitDead(BattleEntity unit)
    {
        base.OnUnitDead(unit);
        if (unit.IsPlayerUnit && LocalPlayerManager.Instance.IsLocalPlayerUnit(unit)) OnHeroFallen(unit);
        else if (unit is { IsBoss: true, SceneUnit.ParanIdent: 0 }) OnBossFallen(unit);
    }

    public override void OnUnitRecycled(BattleEntity unit)
    {
        base.OnUnitRecycled(unit);
        if (!unit.IsMonster) return;
        AliveMonsters--;
        if (CountsAsKill(unit)) KillCount++;
        if (unit.IsElite) EliteKillCount++;
        if (!unit.IsBoss) return;
        BossKillCount++;
        // Whoever leaves takes all units away: that is no victory over them.
        if (--AliveBosses == 0 && State == ELevelState.Gameing) OnBossesGone();
    }

    /// <summary>Those who take up the room of others that would come.</summary>
    protected virtual int CountRivals() => AliveMonsters;

    protected virtual bool CountsAsKill(BattleEntity monster) => true;

    protected override void OnAwake()
    {
        heroPlaces = Scenes.Tagged("HeroSpawn");
        monsterPlaces = Scenes.Tagged("MonsterSpawn");
        base.OnAwake();
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (LevelContext.GenConfig is { QuotaList: [var first, ..] }) Spawner.Quota = first.Value;
        CameraManager.Instance.SetCameraType(UsualView);
        CameraManager.Instance.SetYaw(Traits.Yaw ?? 90 * RandomUtil.Range(-2, 3));
        SpawnHeroes();
        BattleScreens.Open?.Invoke();
    }

    protected override void StopTimers()
    {
        Spawner.Timers.Stop();
        base.StopTimers();
    }

    protected virtual void SpawnHeroes()
    {
        if (PlayerManager.Instance.HasPlayer) SpawnHero(PlayerManager.Instance.PlayerData, null);
    }

    /// <summary>Others of the player's party, made from his own bag. They stand by his hero.</summary>
    protected void SpawnCompanions()
    {
        List<PlayerData> party = [PlayerManager.Instance.PlayerData];
        while (party.Count < LevelContext.StageConfig?.PartySize)
        {
            var companion = HeroAttributeCalc.MakeBotPlayerFromBag(party[0], Rand.Shared, party);
            party.Add(companion);
            Companions.Add(companion.UserAttributes.HeroId);
            SpawnHero(companion, LocalPlayerManager.Instance.LocalPlayer);
        }
    }

    private void SpawnHero(PlayerData player, BattleEntity? leader)
    {
        if (heroPlaces.Count == 0) return;
        SpawnAt(RandomUtil.Any(heroPlaces), player.UserAttributes.HeroId, leader?.ServerIdent ?? 0, ETeam.Blue, 0, player);
    }
}
