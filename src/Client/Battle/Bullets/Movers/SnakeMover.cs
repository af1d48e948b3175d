namespace Client;

/// <summary>Winds like a snake along its first direction. A higher turn rate makes the bends wider and more frequent.</summary>
public sealed class SnakeMover : BulletMover
{
    private float distance;

    public override void Recycle() => ZObjectPool<SnakeMover>.Shared.Recycle(this);

    public override void Init(Bullet bullet)
    {
        base.Init(bullet);
        distance = 0;
    }

    public override void Tick(float step)
    {
        Bullet.LastPosition = Transform.Position;
        distance += Definition.Speed * step;
        var offset = Definition.TurnRate * MathF.Sin(distance * Definition.TurnRate);
        Transform.Position = Bullet.SpawnPosition + Vector3.Transform(new Vector3(offset, 0, distance), Bullet.SpawnRotation);
    }
}
