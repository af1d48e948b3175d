namespace Client;

// Places where enemies appear: just outside the screen, or at the edge of the arena.
public partial class GamePveLevel
{
    private const int Attempts = 10, Gifts = 10;
    private const float GiftDistance = 3.5f;

    protected MonsterSpawner Spawner { get; }

    public void PauseSpawnTweens() => Spawner.Timers.Pause();

    /// <summary>Returns a position just outside the screen, with room for a unit of this radius.</summary>
    public Vector3 FindOffscreenSpawnPoint(float radius)
    {
        for (var i = 0; i < Attempts && SceneCamera.Main is { } camera; i++)
        {
            // Left or right of the screen, at most half a screen away.
            var beside = RandomUtil.Range(1, 6) * 0.1f;
            var point = new Vector2(RandomUtil.Range(0, 2) == 0 ? -beside : 1 + beside, RandomUtil.Range(-5, 11) * 0.1f);
            var (from, direction) = camera.ViewportRay(point);
            if (Physics.Raycast(from, direction, camera.Far, LayerMasks.GroundOnly, out var ground) && NavMeshUtil.IsOnNavMesh(ground.Point))
                return NavMeshUtil.SamplePosition(ground.Point, radius);
        }
        return NavMeshUtil.SamplePosition(default, radius);
    }

    /// <summary>Drops some experience in a ring around the hero, at the start of a battle.</summary>
    protected static void ScatterGifts()
    {
        if (LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true } hero) return;
        for (var i = 0; i < Gifts; i++)
            CombatRules.SpawnDrop(ItemIds.Experience, 1, NavMeshUtil.SamplePosition(RandomUtil.RingPoint(hero.Transform.Position, GiftDistance, GiftDistance)));
    }

    /// <summary>Spawns an enemy the way that is usual in this mode.</summary>
    protected virtual void SpawnEnemy(int unitId) => SpawnEnemyInView(unitId);

    /// <summary>Spawns an enemy just outside the screen, facing the hero.</summary>
    protected void SpawnEnemyInView(int unitId)
    {
        var position = FindOffscreenSpawnPoint(UnitConfigTable.Instance.Get(unitId)?.Radius ?? 0);
        var aim = (LocalPlayerManager.Instance.LocalPlayer is { IsAlive: true } hero ? hero.Transform : CameraManager.Instance.TargetGroup)?.Position ?? default;
        var yaw = MathF.Atan2(aim.X - position.X, aim.Z - position.Z) * (180 / MathF.PI);
        CombatRules.SpawnUnit(unitId, 0, position, yaw, ETeam.Red, GetSpawnLevel(), null);
    }

    /// <summary>Spawns two enemies of a kind at a random spawn point at the arena's edge.</summary>
    protected void SpawnEnemyAtPoint(int unitId)
    {
        if (monsterSpawnPoints.Count == 0) return;
        var spawnPoint = RandomUtil.PickAny(monsterSpawnPoints);
        for (var i = 0; i < 2; i++) SpawnAt(spawnPoint, unitId, 0, ETeam.Red, GetSpawnLevel(), null);
    }
}
