namespace Client;

/// <summary>Slows down, turns round and comes back to its caster, where it ends.</summary>
public sealed class BoomerangMover : BulletMover
{
    /// <summary>Distance from the caster at which the returning bullet ends, in units.</summary>
    private const float CatchDistance = 3;

    private bool isOutbound;

    public override void Recycle() => ZObjectPool<BoomerangMover>.Shared.Recycle(this);

    public override void Init(Bullet bullet)
    {
        base.Init(bullet);
        isOutbound = true;
        if (Definition.Speed != 0) bullet.Velocity = Transform.Forward * Definition.Speed;
    }

    public override void Tick(float step)
    {
        if (isOutbound && !Bullet.HasHitWall)
        {
            Fly(step);
            AccelerateTo(default, step);
            isOutbound = Bullet.Velocity != default;
            return;
        }
        var offset = Caster.Transform.Position + FirstOffset.Position - Transform.Position;
        if (offset.Length() <= CatchDistance)
        {
            Bullet.Expire();
            return;
        }
        AccelerateTo(Num.Direction(offset) * Definition.Speed, step);
        Fly(step);
    }

    /// <summary>Changes the velocity towards another one. The turn rate of the definition is the acceleration here.</summary>
    private void AccelerateTo(Vector3 velocity, float step) =>
        Bullet.Velocity = RandomUtil.MoveTowards(Bullet.Velocity, Definition.TurnRate, step, velocity);

    /// <summary>Moves the bullet without turning it in the direction of flight: it comes back with its rear in front.</summary>
    private void Fly(float step)
    {
        Bullet.LastPosition = Transform.Position;
        Transform.Position += Bullet.Velocity * step;
    }
}
