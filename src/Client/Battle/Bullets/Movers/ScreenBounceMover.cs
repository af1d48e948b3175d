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
        if (SceneCamera.Main?.WorldToViewport(Transform.Position) is { } seen)
        {
            if (seen.X is < 0 or > 1) Bullet.Velocity *= new Vector3(-1, 1, 1);
            if (seen.Y is < 0 or > 1) Bullet.Velocity *= new Vector3(1, 1, -1);
        }
        Move(Bullet.Velocity * step);
    }
}
