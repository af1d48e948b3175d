namespace Client;

/// <summary>Rises in a random direction and then homes in on the nearest enemy. Without an enemy it flies on in its first direction.</summary>
/// <param name="straightTime">Seconds before the homing begins.</param>
public abstract class HomingMover(float straightTime) : BulletMover
{
    private Vector3 direction;
    private EntityLink target;

    public override void Init(Bullet bullet)
    {
        base.Init(bullet);
        direction = Vector3.Transform(Vector3.Normalize(Vector3.One), BattleLogic.RandomYaw());
    }

    public override void OnRecycle()
    {
        target = default;
        base.OnRecycle();
    }

    public override void Tick(float step)
    {
        if (Bullet.Elapsed > straightTime && FindTarget() is { } enemy)
        {
            Bullet.LastPosition = Transform.Position;
            Steer(enemy.Transform.Position - Transform.Position, Definition.TurnRate * step, step);
        }
        else
        {
            Move(direction * (Definition.Speed * step), upright: false);
        }
    }

    private BattleEntity? FindTarget()
    {
        if (target.Entity is not { IsDead: false })
            target = EntityManager.Instance.FindTarget(Caster, EAITraget.EATT_ENEMY, EntityManager.AnyRange, onlyInView: false);
        return target.Entity;
    }
}

public sealed class MissileMover() : HomingMover(straightTime: 0.2f)
{
    public override void Recycle() => ZObjectPool<MissileMover>.Shared.Recycle(this);
}

/// <summary>Homes in on the enemy from its second step on.</summary>
public sealed class PathMover() : HomingMover(straightTime: 0)
{
    public override void Recycle() => ZObjectPool<PathMover>.Shared.Recycle(this);
}
