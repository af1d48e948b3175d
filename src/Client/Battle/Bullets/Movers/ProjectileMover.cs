namespace Client;

/// <summary>Flies in the arc of a throw to the target point.</summary>
public sealed class ProjectileMover : BulletMover
{
    private const float DefaultDistance = 3, Fall = -30;

    public override void Recycle() => ZObjectPool<ProjectileMover>.Shared.Recycle(this);

    public override void Init(Bullet bullet)
    {
        base.Init(bullet);
        if (Definition.FollowPosition && bullet.GetParent() is { } caster) bullet.TargetPoint = caster.Transform.Position;
        if (bullet.TargetPoint == default) bullet.TargetPoint = Transform.Position + Transform.Forward * DefaultDistance;
        Scatter();
        var offset = bullet.TargetPoint - Transform.Position;
        bullet.Velocity = ThrowByAngle(offset) is { } thrown && float.IsFinite(thrown.Y) ? thrown : ThrowByTime(offset);
    }

    public override void Tick(float step)
    {
        Bullet.Velocity += new Vector3(0, Fall * step, 0);
        Move(Bullet.Velocity * step, upright: false);
    }

    /// <summary>Moves the target point by the second offset, or by a random value between the second and the third one.</summary>
    private void Scatter()
    {
        switch (Definition.Offsets)
        {
            case [_, { Position: var exact }]:
                Bullet.TargetPoint += Transform.TransformDirection(exact);
                break;
            case [_, { Position: var from }, { Position: var to }]:
                var anywhere = new Vector3(RandomUtil.Range(from.X, to.X), RandomUtil.Range(from.Y, to.Y), RandomUtil.Range(from.Z, to.Z));
                Bullet.TargetPoint = NavMeshUtil.SamplePosition(Bullet.TargetPoint + Transform.TransformDirection(anywhere));
                break;
        }
    }

    /// <summary>Velocity of a throw at a fixed angle: the definition's speed, in degrees. Null at 0, NaN for a target above that line.</summary>
    private Vector3? ThrowByAngle(Vector3 direction)
    {
        if (Definition.Speed <= 0) return null;
        var horizontal = direction with { Y = 0 };
        var distance = horizontal.Length();
        var slope = MathF.Tan(Definition.Speed * (MathF.PI / 180));
        var speed = MathF.Sqrt(Physics.Gravity.Y * distance / (2 * (direction.Y / distance - slope)));
        return horizontal / distance * speed + new Vector3(0, slope * speed, 0);
    }

    private Vector3 ThrowByTime(Vector3 offset) => offset / Bullet.Lifetime - Physics.Gravity with { X = 0, Z = 0 } * (Bullet.Lifetime / 2);
}
