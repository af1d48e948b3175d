namespace Client;

/// <summary>The player fights monsters that come from all sides.</summary>
public class GamePveLevel : GameLevel
{
    private const int Attempts = 10;

    /// <summary>Id of all tweens that bring enemies.</summary>
    protected readonly object SpawnTweens = new();

    public override bool IsPveLevel => true;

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
}
