namespace Client;

// Chooses where enemies appear: just outside the screen, or at the edge of the arena.
public partial class GamePveLevel
{
    /// <summary>Number of attempts to find a position outside the screen, and of drops of experience at the start of a battle.</summary>
    private const int MaxAttempts = 10, GiftCount = 10;

    /// <summary>Experience lies between this distance and twice as far from the hero, in units.</summary>
    private const float GiftDistance = 3.5f;

    protected MonsterSpawner Spawner { get; }

    public void PauseSpawnTweens() => Spawner.Timers.Pause();

    /// <summary>Returns a position just outside the screen, with room for a unit of this radius; near the arena's middle if none was found.</summary>
    public Vector3 FindOffscreenSpawnPoint(float radius)
    {
        for (var i = 0; i < MaxAttempts && SceneCamera.Main is { } camera; i++)
        {
            // The screen reaches from 0 to 1. The point lies left or right of it, and at most half a screen away.
            var margin = RandomUtil.Range(1, 6) * 0.1f;
            var x = RandomUtil.Range(0, 2) == 0 ? -margin : 1 + margin;
            var y = RandomUtil.Range(-5, 11) * 0.1f;
            var (origin, direction) = camera.ViewportRay(new Vector2(x, y));
            if (Physics.Raycast(origin, direction, camera.Far, LayerMasks.GroundOnly, out var ground) && NavMeshUtil.IsOnNavMesh(ground.Point))
                return NavMeshUtil.SamplePosition(ground.Point, radius);
        }
        return NavMeshUtil.SamplePosition(default, radius);
    }

    /// <summary>Drops some experience in a ring around the hero, at the start of a battle.</summary>
    protected static void ScatterGifts()
    {
        if (LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true } hero) return;
        for (var i = 0; i < GiftCount; i++)
        {
            var position = RandomUtil.RingPoint(hero.Transform.Position, GiftDistance, GiftDistance);
            CombatRules.SpawnDrop(ItemIds.Experience, amount: 1, NavMeshUtil.SamplePosition(position));
        }
    }

    /// <summary>Spawns an enemy where enemies of this mode usually appear.</summary>
    protected virtual void SpawnEnemy(int unitId) => SpawnEnemyInView(unitId);

    /// <summary>Spawns an enemy just outside the screen, from where he soon walks into view. He faces the hero.</summary>
    protected void SpawnEnemyInView(int unitId)
    {
        var position = FindOffscreenSpawnPoint(UnitConfigTable.Instance.Get(unitId)?.Radius ?? 0);
        var hero = LocalPlayerManager.Instance.LocalPlayer is { IsAlive: true } player ? player.Transform : CameraManager.Instance.TargetGroup;
        var target = hero?.Position ?? default;
        var yaw = MathF.Atan2(target.X - position.X, target.Z - position.Z) * (180 / MathF.PI);
        CombatRules.SpawnUnit(unitId, parentIdent: 0, position, yaw, ETeam.Red, GetSpawnLevel());
    }

    /// <summary>Spawns two enemies of a kind at a random spawn point at the arena's edge.</summary>
    protected void SpawnEnemyAtPoint(int unitId)
    {
        if (monsterSpawnPoints.Count == 0) return;
        var spawnPoint = RandomUtil.PickAny(monsterSpawnPoints);
        for (var i = 0; i < 2; i++) SpawnAt(spawnPoint, unitId, parent: 0, ETeam.Red, GetSpawnLevel());
    }
}
