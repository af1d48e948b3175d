namespace Client;

/// <summary>Darts about near its caster, in leaps that slow down to a stop.</summary>
public sealed class WanderMover : BulletMover
{
    /// <summary>Distance from the caster beyond which the bullet leaps back towards it, in units.</summary>
    private const float MaxCasterDistance = 10;

    /// <summary>Seconds in which a leap slows down to a stop.</summary>
    private const float LeapTime = 0.5f;

    private bool isLeaping;

    public override void Recycle() => ZObjectPool<WanderMover>.Shared.Recycle(this);

    public override void Init(Bullet bullet)
    {
        base.Init(bullet);
        isLeaping = false;
    }

    public override void Tick(float step)
    {
        if (isLeaping)
        {
            Move(Bullet.Velocity * step);
            Bullet.Velocity = RandomUtil.MoveTowards(Bullet.Velocity, Definition.Speed / LeapTime, step, default);
            isLeaping = Bullet.Velocity != default;
            return;
        }
        var offsetToCaster = Caster.Transform.Position - Transform.Position;
        var rotation = offsetToCaster.Length() > MaxCasterDistance ? Transform.LookRotation(offsetToCaster with { Y = 0 }) : BattleLogic.RandomYaw();
        Bullet.Velocity = Vector3.Transform(Vector3.UnitZ * Definition.Speed, rotation);
        isLeaping = true;
    }
}
