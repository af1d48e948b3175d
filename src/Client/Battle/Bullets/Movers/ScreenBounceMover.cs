namespace Client;

/// <summary>Flies about and is thrown back by the edges of the screen.</summary>
public sealed class ScreenBounceMover : BulletMover
{
    public override void Recycle() => ZObjectPool<ScreenBounceMover>.Shared.Recycle(this);

    public override void Init(Bullet bullet)
    {
        base.Init(bullet);
        bullet.Velocity = Vector3.Transform(Vector3.UnitZ * Definition.Speed, BattleLogic.AnyTurn());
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

    /// <summary>One that is on its way back goes on: the picture moves with the hero, and it may take a while to catch up.</summary>
    /// <param name="place">On the screen, from 0 to 1.</param>
    /// <param name="way">Where it grows.</param>
    private void TurnBack(float place, Vector3 way)
    {
        if (place is >= 0 and <= 1) return;
        var outward = Num.Direction(way with { Y = 0 }) * (place < 0 ? -1 : 1);
        if (Vector3.Dot(Bullet.Velocity, outward) > 0) Bullet.Velocity = Vector3.Reflect(Bullet.Velocity, outward);
    }
}
