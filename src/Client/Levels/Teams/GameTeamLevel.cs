namespace Client;

/// <summary>
/// Heroes fight heroes. The battle waits for a countdown; six seats are taken by the players whom the server has named, and the rest by bots as
/// strong as the player. Whoever comes back to life stands at his seat again. A mode says who comes besides and when it is lost.
/// </summary>
public abstract class GameTeamLevel : GameLevel
{
    private const int Seats = 6;

    private readonly List<RankInfo> ranking = [];
    private List<SceneObject> bluePlaces = [], redPlaces = [];

    public static new GameTeamLevel? Instance => BaseLevel.Instance as GameTeamLevel;

    /// <summary>In the order of their seats.</summary>
    public List<RankInfo> Heroes { get; } = [];

    /// <summary>The best first, as of the last second.</summary>
    public IReadOnlyList<RankInfo> Ranking => ranking;

    /// <summary>In the time of the battle.</summary>
    protected LevelTimers Timers { get; } = new(TweenClock.Manual);

    /// <summary>How it ends when the time is up.</summary>
    protected abstract bool IsLost { get; }

    public override void StartGame()
    {
        base.StartGame();
        if (BattleScreens.CountDown is not { } countDown) return;
        SetPaused(true);
        countDown();
    }

    public override void OnUnitDead(BattleEntity unit)
    {
        base.OnUnitDead(unit);
        if (State != ELevelState.End && unit.IsPlayerUnit && LocalPlayerManager.Instance.IsLocalPlayerUnit(unit)) BattleScreens.AwaitRevive?.Invoke();
    }

    public override void OnUnitRevived(BattleEntity unit)
    {
        base.OnUnitRevived(unit);
        // Whoever comes for the first time has his place already.
        if (unit is not PlayerUnit { SceneUnit.Index: var seat } || !Heroes.Exists(hero => hero.ServerIdent == unit.ServerIdent)) return;
        var place = PlaceOf(seat).Transform;
        unit.SetPosition(NavMeshUtil.SamplePosition(place.Position));
        unit.FaceDirection(place.Forward);
    }

    public int SumOf(ETeam team)
    {
        var sum = 0;
        foreach (var hero in Heroes) sum += hero.Team == team ? hero.Fraction : 0;
        return sum;
    }

    /// <summary>Counts anew.</summary>
    public IReadOnlyList<RankInfo> Rank()
    {
        ranking.Clear();
        foreach (var hero in Heroes)
        {
            hero.Count(Traits.Score);
            ranking.Add(hero);
        }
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
        // Where everybody fights everybody, everybody comes from everywhere.
        bluePlaces = Scenes.Tagged(Traits.IsFreeForAll ? "BrawlSpawn" : "BlueSpawn");
        redPlaces = Traits.IsFreeForAll ? bluePlaces : Scenes.Tagged("RedSpawn");
    }

    protected override void OnStart()
    {
        base.OnStart();
        CameraManager.Instance.SetCameraType(ECameraType.NormalBoss);
        CameraManager.Instance.SetYaw(Traits.Yaw ?? 90 * RandomUtil.Range(-2, 3));
        SpawnHeroes();
        BattleScreens.Open?.Invoke();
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
        var first = RandomUtil.Range(0, Seats);
        for (var seat = 0; seat < Seats; seat++)
        {
            // Nobody begins where another one stands.
            var places = PlacesOf(SideOf(seat));
            var place = places[(first + (Traits.IsFreeForAll ? seat : seat / 2)) % places.Count];
            SpawnHero(players[seat], place, SideOf(seat), seat);
        }
    }

    protected void SpawnHero(PlayerData player, SceneObject place, ETeam team, int index)
    {
        if (SpawnAt(place, player.UserAttributes.HeroId, 0, team, index, player) is { } unit) Heroes.Add(new RankInfo(player, team, unit.ServerIdent));
    }

    /// <summary>One of those from which the seat's side comes.</summary>
    protected SceneObject PlaceOf(int seat) => RandomUtil.Any(PlacesOf(SideOf(seat)));

    protected List<SceneObject> PlacesOf(ETeam team) => team == ETeam.Blue ? bluePlaces : redPlaces;

    protected virtual void OnSecond()
    {
        ElapsedSeconds++;
        Rank();
        if (GetRemainingSeconds() > 0) return;
        IsGameOver = true;
        Timers.Stop();
        Decide(IsLost ? ELevelResult.Lose : ELevelResult.Win);
    }

    private static ETeam SideOf(int seat) => seat % 2 == 0 ? ETeam.Blue : ETeam.Red;
}
