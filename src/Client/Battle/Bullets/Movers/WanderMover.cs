namespace Client;

/// <summary>Darts about near its caster, in leaps that slow down to a stop.</summary>
public sealed class WanderMover : BulletMover
{
    /// <summary>Distance from the caster beyond which the bullet leaps back towards it, in units.</summary>
    private const float Leash = 10;

    private bool isMoving;

    public override void Recycle() => ZObjectPool<WanderMover>.Shared.Recycle(this);

    public override void Init(Bullet bullet)
    {
        base.Init(bullet);
        isMoving = false;
    }

    public override void Tick(float step)
    {
        if (isMoving)
        {
            Move(Bullet.Velocity * step);
            Bullet.Velocity = RandomUtil.MoveTowards(Bullet.Velocity, 2 * Definition.Speed, step, default);
            isMoving = Bullet.Velocity != default;
            return;
        }
        var home = Caster.Transform.Position - Transform.Position;
        var heading = home.Length() > Leash ? Transform.LookRotation(home with { Y = 0 }) : BattleLogic.RandomYaw();
        Bullet.Velocity = Vector3.Transform(Vector3.UnitZ * Definition.Speed, heading);
        isMoving = true;
    }
}
