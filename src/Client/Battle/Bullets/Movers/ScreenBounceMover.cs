namespace Client;

/// <summary>Flies in a random direction and bounces off the edges of the screen.</summary>
public sealed class ScreenBounceMover : BulletMover
{
    public override void Recycle() => ZObjectPool<ScreenBounceMover>.Shared.Recycle(this);

    public override void Init(Bullet bullet)
    {
        base.Init(bullet);
        bullet.Velocity = Vector3.Transform(Vector3.UnitZ * Definition.Speed, BattleLogic.RandomYaw());
    }

    public override void Tick(float step)
    {
        if (SceneCamera.Main is { } camera)
        {
            var viewport = camera.WorldToViewport(Transform.Position);
            TurnBack(viewport.X, camera.Transform.Right);
            TurnBack(viewport.Y, camera.Transform.Up);
        }
        Move(Bullet.Velocity * step);
    }

    /// <summary>Reflects the bullet when it flies out of the screen. If it already flies back, it keeps its direction, even if the camera moves away.</summary>
    /// <param name="position">The bullet's position on one axis of the screen, where it is visible from 0 to 1.</param>
    /// <param name="direction">Direction in the world in which that position increases.</param>
    private void TurnBack(float position, Vector3 direction)
    {
        if (position is >= 0 and <= 1) return;
        // The bullet keeps its height, so it bounces off the edge as if that were a vertical wall.
        var outward = Num.Direction(direction with { Y = 0 }) * (position < 0 ? -1 : 1);
        if (Vector3.Dot(Bullet.Velocity, outward) > 0) Bullet.Velocity = Vector3.Reflect(Bullet.Velocity, outward);
    }
}
