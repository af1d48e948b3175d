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
            var seen = camera.WorldToViewport(Transform.Position);
            TurnBack(seen.X, camera.Transform.Right);
            TurnBack(seen.Y, camera.Transform.Up);
        }
        Move(Bullet.Velocity * step);
    }

    /// <summary>Reflects a bullet that flies out of the screen. One that already flies back is left alone, even if the camera moves away.</summary>
    /// <param name="place">Position on one axis of the screen; from 0 to 1 it is visible.</param>
    /// <param name="direction">World direction in which that position grows.</param>
    private void TurnBack(float place, Vector3 direction)
    {
        if (place is >= 0 and <= 1) return;
        var outward = Num.Direction(direction with { Y = 0 }) * (place < 0 ? -1 : 1);
        if (Vector3.Dot(Bullet.Velocity, outward) > 0) Bullet.Velocity = Vector3.Reflect(Bullet.Velocity, outward);
    }
}
