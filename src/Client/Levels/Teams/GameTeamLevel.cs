namespace Client;

/// <summary>
/// Base of modes in which heroes fight each other, after a countdown. Six seats are filled with players chosen by the server and with bots as strong as the
/// player. Revived heroes return to a spawn point of their side.
/// </summary>
public abstract class GameTeamLevel : GameLevel
{
    private const int Seats = 6;

    private readonly List<RankInfo> ranking = [];
    private List<SceneObject> blueSpawnPoints = [], redSpawnPoints = [];
    private bool isTimeUp;

    public static new GameTeamLevel? Instance => BaseLevel.Instance as GameTeamLevel;

    /// <summary>All heroes, in the order of their seats.</summary>
    public List<RankInfo> Heroes { get; } = [];

    /// <summary>All heroes, the best one first. Updated every second.</summary>
    public IReadOnlyList<RankInfo> Ranking => ranking;

    /// <summary>Timers in the battle's own time, which stops in a pause.</summary>
    protected LevelTimers Timers { get; } = new(TweenClock.Manual);

    /// <summary>Whether the player has lost when the time is up.</summary>
    protected abstract bool IsLost { get; }

    public override void StartGame()
    {
        base.StartGame();
        if (BattleUI.ShowStartCountdown is not { } countDown) return;
        // Nothing is updated in the pause, but names and arrows should already show who stands where.
        SceneUnitPoolManager.Instance.UpdateVisible();
        ScenePools.LateUpdate();
        SetPaused(true);
        countDown();
    }

    public override void OnUnitDead(BattleEntity unit)
    {
        base.OnUnitDead(unit);
        if (State != ELevelState.End && unit.IsPlayerUnit && LocalPlayerManager.Instance.IsLocalPlayerUnit(unit)) BattleUI.ShowReviveCountdown?.Invoke();
    }

    public override void OnUnitRevived(BattleEntity unit)
    {
        base.OnUnitRevived(unit);
        // A hero who appears for the first time is already at his spawn point.
        if (unit is not PlayerUnit { SceneUnit.Index: var seat } || !Heroes.Exists(hero => hero.ServerIdent == unit.ServerIdent)) return;
        var spawnPoint = SpawnPointOf(seat).Transform;
        unit.SetPosition(NavMeshUtil.SamplePosition(spawnPoint.Position));
        unit.FaceDirection(spawnPoint.Forward);
    }

    /// <summary>Returns the score of a side: the sum of its heroes' scores.</summary>
    public int SumOf(ETeam team)
    {
        var sum = 0;
        foreach (var hero in Heroes) sum += hero.Team == team ? hero.Fraction : 0;
        return sum;
    }

    /// <summary>
    /// Updates the scores and sorts the heroes by them. When the time is up the scores are final: until the result is shown, heroes can still fall or collect
    /// something.
    /// </summary>
    public IReadOnlyList<RankInfo> Rank()
    {
        if (isTimeUp) return ranking;
        ranking.Clear();
        foreach (var hero in Heroes)
        {
            hero.UpdateScore(Traits.Score);
            ranking.Add(hero);
        }
        // Sorted by hand, since List.Sort would put heroes with equal scores in another order.
        for (var i = 0; i < ranking.Count; i++)
        {
            for (var j = i + 1; j < ranking.Count; j++)
            {
                if (ranking[i].Fraction < ranking[j].Fraction) (ranking[i], ranking[j]) = (ranking[j], ranking[i]);
            }
        }
        return ranking;
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        // In a free-for-all every hero may start at any spawn point.
        blueSpawnPoints = Scenes.Tagged(Traits.IsFreeForAll ? "BrawlSpawn" : "BlueSpawn");
        redSpawnPoints = Traits.IsFreeForAll ? blueSpawnPoints : Scenes.Tagged("RedSpawn");
    }

    protected override void OnStart()
    {
        base.OnStart();
        // The camera of boss fights stands higher, so that more of the arena can be seen.
        CameraManager.Instance.SetCameraType(ECameraType.NormalBoss);
        ChooseSide();
        SpawnHeroes();
        BattleUI.Open?.Invoke();
        Timers.Every(1, OnSecond);
    }

    protected override void StopTimers()
    {
        Timers.Stop();
        base.StopTimers();
    }

    protected virtual void SpawnHeroes()
    {
        var own = PlayerManager.Instance.PlayerData;
        List<PlayerData> players = [.. LevelContext.TeamPlayers ?? [own]];
        while (players.Count < Seats) players.Add(HeroAttributeCalc.MakeMirrorBot(own, Rand.Shared, players));
        var offset = RandomUtil.Range(0, Seats);
        for (var seat = 0; seat < Seats; seat++)
        {
            // Every hero starts at a spawn point of his own. Seats alternate between the sides, so seat / 2 numbers the heroes of a side.
            var spawnPoints = SpawnPointsOf(SideOf(seat));
            var spawnPoint = spawnPoints[(offset + (Traits.IsFreeForAll ? seat : seat / 2)) % spawnPoints.Count];
            SpawnHero(players[seat], spawnPoint, SideOf(seat), seat);
        }
    }

    protected void SpawnHero(PlayerData player, SceneObject spawnPoint, ETeam team, int index)
    {
        if (SpawnAt(spawnPoint, player.UserAttributes.HeroId, parent: 0, team, index, player) is not { } unit) return;
        Heroes.Add(new RankInfo(player, team, unit.ServerIdent));
    }

    /// <summary>Returns a random spawn point of the seat's side.</summary>
    protected SceneObject SpawnPointOf(int seat) => RandomUtil.PickAny(SpawnPointsOf(SideOf(seat)));

    protected List<SceneObject> SpawnPointsOf(ETeam team) => team == ETeam.Blue ? blueSpawnPoints : redSpawnPoints;

    protected virtual void OnSecond()
    {
        ElapsedSeconds++;
        Rank();
        if (GetRemainingSeconds() > 0) return;
        isTimeUp = true;
        IsGameOver = true;
        Timers.Stop();
        EndBattle(IsLost ? ELevelResult.Lose : ELevelResult.Win);
    }

    private static ETeam SideOf(int seat) => seat % 2 == 0 ? ETeam.Blue : ETeam.Red;
}
