namespace Client;

/// <summary>
/// Base of the modes in which the player's hero fights monsters. A mode sets its rules in <see cref="Rules"/>, starts the timers that it needs, and adds
/// what is special about it.
/// </summary>
public partial class GamePveLevel : GameLevel
{
    public static new GamePveLevel? Instance => BaseLevel.Instance as GamePveLevel;

    private List<SceneObject> heroSpawnPoints = [], monsterSpawnPoints = [];
    private int firstSpawnPoint;

    // Ids of the units, which stay here when the bodies have been removed.
    private readonly HashSet<int> defeatedElites = [], defeatedBosses = [];

    public GamePveLevel() => Spawner = new MonsterSpawner(this, CountRivals, SpawnEnemy);

    /// <summary>Number of enemies that have left the battle, whether killed or removed.</summary>
    public int KillCount { get; protected set; }

    /// <summary>
    /// Number of elites whom a boss has driven away, or who have died and not risen again. The dead count at once: the player may end the battle before their bodies
    /// are removed.
    /// </summary>
    public int EliteKillCount => defeatedElites.Count;

    /// <summary>Number of bosses who have died and not risen again.</summary>
    public int BossKillCount => defeatedBosses.Count;

    /// <summary>Damage dealt by the player's hero and his pet, in modes where it is the score.</summary>
    public long TotalDamage { get; protected set; }

    /// <summary>Unit ids of the heroes who fight beside the player's hero.</summary>
    public List<int> Companions { get; } = [];

    public int AliveMonsters { get; private set; }

    public int AliveBosses { get; private set; }

    protected virtual PveRules Rules { get; } = new();

    public override void StartGame()
    {
        base.StartGame();
        // The first frame, which often takes long, already shows the pets beside their hero, and the boxes over all heads.
        ScenePools.Update(0);
        if (BattleUI.MustStayPaused?.Invoke() != true) SetPaused(false);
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
        if (unit.IsElite) defeatedElites.Add(unit.ServerIdent);
        if (unit.IsBoss) defeatedBosses.Add(unit.ServerIdent);
        if (unit.IsPlayerUnit && LocalPlayerManager.Instance.IsLocalPlayerUnit(unit)) OnHeroDied(unit);
        // Bosses that another unit has summoned die like any other monster.
        else if (unit is { IsBoss: true, SceneUnit.ParanIdent: 0 }) OnBossDied(unit);
    }

    public override void OnUnitRevived(BattleEntity unit)
    {
        base.OnUnitRevived(unit);
        defeatedElites.Remove(unit.ServerIdent);
        defeatedBosses.Remove(unit.ServerIdent);
    }

    public override void OnUnitRecycled(BattleEntity unit)
    {
        base.OnUnitRecycled(unit);
        if (!unit.IsMonster) return;
        AliveMonsters--;
        if (CountsAsKill(unit)) KillCount++;
        if (unit.IsElite) defeatedElites.Add(unit.ServerIdent);
        if (!unit.IsBoss) return;
        // When the player leaves the level all units are removed. That is no victory over the bosses.
        if (--AliveBosses == 0 && State == ELevelState.Gameing) OnBossesGone();
    }

    /// <summary>Number of living units that count towards the spawner's quota.</summary>
    protected virtual int CountRivals() => AliveMonsters;

    /// <summary>Whether the monster is counted as a defeated foe when it leaves the battle. Monsters that have fought for the hero are not.</summary>
    protected virtual bool CountsAsKill(BattleEntity monster) => monster.Camp != EUnitCamp.FRIEND;

    protected override void OnAwake()
    {
        heroSpawnPoints = Scenes.Tagged("HeroSpawn");
        monsterSpawnPoints = Scenes.Tagged("MonsterSpawn");
        firstSpawnPoint = RandomUtil.Range(0, heroSpawnPoints.Count);
        base.OnAwake();
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (LevelContext.GenConfig is { QuotaList: [var first, ..] }) Spawner.Quota = first.Value;
        CameraManager.Instance.SetCameraType(UsualView);
        ChooseSide();
        SpawnHeroes();
        BattleUI.Open?.Invoke();
    }

    protected override void StopTimers()
    {
        Spawner.Timers.Stop();
        base.StopTimers();
    }

    protected virtual void SpawnHeroes()
    {
        if (PlayerManager.Instance.HasPlayer) SpawnHero(PlayerManager.Instance.PlayerData, leader: null);
    }

    /// <summary>Fills up the player's party with bots, who get heroes from his own bag and follow his hero.</summary>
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
        if (heroSpawnPoints.Count == 0) return;
        // Every hero starts at a spawn point of his own: each companion at the one after the last.
        var spawnPoint = heroSpawnPoints[(firstSpawnPoint + Companions.Count) % heroSpawnPoints.Count];
        SpawnAt(spawnPoint, player.UserAttributes.HeroId, leader?.ServerIdent ?? 0, ETeam.Blue, index: 0, player);
    }
}
