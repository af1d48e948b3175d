namespace Client;

// How enemies come: for a credit that grows with time, at their own seconds, beside the screen or from the rim of the arena.
public partial class GamePveLevel
{
    private const int Attempts = 10, Gifts = 10, Experience = 3;
    private const float GiftDistance = 3.5f;

    /// <summary>Id of all timers that bring enemies or count the seconds of the battle.</summary>
    protected readonly object SpawnTweens = new();

    private Func<LevelGenWeighted, int>? weightNow;

    /// <summary>Never more monsters than this come by themselves.</summary>
    protected int Quota { get; set; }

    /// <summary>How many may come now.</summary>
    protected float SpawnBudget { get; set; }

    protected bool HasRoom => AliveMonsters < Quota && SpawnBudget > 0;

    public void PauseSpawnTweens() => Tweens.Pause(SpawnTweens);

    /// <summary>A walkable place just beside what the player sees.</summary>
    public Vector3 FindOffscreenSpawnPoint()
    {
        for (var i = 0; i < Attempts && SceneCamera.Main is { } camera; i++)
        {
            // Left or right of the screen, at most half a screen away.
            var beside = RandomUtil.Range(1, 6) * 0.1f;
            var point = new Vector2(RandomUtil.Range(0, 2) == 0 ? -beside : 1 + beside, RandomUtil.Range(-5, 11) * 0.1f);
            var (from, way) = camera.ViewportRay(point);
            if (Physics.Raycast(from, way, camera.Far, Masks.GroundOnly, out var ground) && NavMeshUtil.IsOnNavMesh(ground.Point))
                return NavMeshUtil.SamplePosition(ground.Point);
        }
        return NavMeshUtil.SamplePosition(default);
    }

    protected static T Any<T>(List<T> list) => list[RandomUtil.Range(0, list.Count)];

    /// <summary>The first experience lies round the hero.</summary>
    protected static void ScatterGifts()
    {
        if (LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true } hero) return;
        for (var i = 0; i < Gifts; i++)
            CombatRules.SpawnDrop(Experience, 1, NavMeshUtil.SamplePosition(RandomUtil.RingPoint(hero.Transform.Position, GiftDistance, GiftDistance)));
    }

    /// <summary>After so many seconds of the battle. It waits with the spawning.</summary>
    protected Tween After(float seconds, Action action) => Tweens.Call(seconds, action).On(TweenClock.Manual).Id(SpawnTweens);

    protected Tween Every(float seconds, Action action) => After(seconds, action).Loops(-1);

    /// <summary>The clock of the battle runs, and with it the credit for enemies.</summary>
    protected void StartClock()
    {
        Every(1, CountSecond);
        Every(1, () => SpawnBudget += GetSpawnRate());
    }

    /// <summary>Brings one enemy after the other, as credit and quota allow. Twice started, they come twice as fast.</summary>
    protected void StartSpawning(float interval = 0.1f) => Every(interval, SpawnNext);

    protected virtual void SpawnNext()
    {
        if (!HasRoom || DrawMonster() is not (> 0 and var unit)) return;
        SpawnBudget--;
        Bring(unit);
    }

    /// <summary>The way on which enemies usually come.</summary>
    protected virtual void Bring(int unitId) => SpawnEnemyInView(unitId);

    /// <summary>One of the current wave's mix; 0 when nobody belongs to it.</summary>
    protected virtual int DrawMonster() =>
        LevelContext.GenConfig is { } gen ? RandomUtil.Pick(gen.MonsterList, weightNow ??= one => one.Wave == Wave ? one.Weight : 0)?.UnitId ?? 0 : 0;

    /// <summary>Each at its own second.</summary>
    protected void Schedule(List<LevelGenSpawn> spawns, Action<int> bring)
    {
        foreach (var one in spawns) After(one.Time, () => bring(one.UnitId));
    }

    /// <summary>Again and again after the first one's seconds, any of them.</summary>
    protected void ScheduleAgain(List<LevelGenSpawn> spawns, Action<int> bring)
    {
        if (spawns is [{ Time: > 0 and var period }, ..]) Every(period, () => bring(Any(spawns).UnitId));
    }

    protected void SpawnBoss(int unitId)
    {
        if (AliveBosses == 0) BattleScreens.Warn?.Invoke(EFightWarning.Boss);
        SpawnEnemyInView(unitId);
    }

    /// <summary>Comes into the picture from its side, looking at the hero.</summary>
    protected void SpawnEnemyInView(int unitId)
    {
        var place = FindOffscreenSpawnPoint();
        var aim = (LocalPlayerManager.Instance.LocalPlayer is { IsAlive: true } hero ? hero.Transform : CameraManager.Instance.TargetGroup)?.Position ?? default;
        var yaw = MathF.Atan2(aim.X - place.X, aim.Z - place.Z) * (180 / MathF.PI);
        CombatRules.SpawnUnit(unitId, 0, place, yaw, ETeam.Red, GetSpawnLevel(), null);
    }

    /// <summary>Two of them come from one of the places at the rim.</summary>
    protected void SpawnEnemyAtPoint(int unitId)
    {
        if (monsterPlaces.Count == 0) return;
        var place = Any(monsterPlaces);
        for (var i = 0; i < 2; i++) SpawnAt(place, unitId, 0, ETeam.Red, GetSpawnLevel(), null);
    }

    private void CountSecond()
    {
        ElapsedSeconds++;
        if (GetRemainingSeconds() == 0) OnTimeUp();
    }
}
