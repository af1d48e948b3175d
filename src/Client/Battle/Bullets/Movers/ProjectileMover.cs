namespace Client;

/// <summary>Flies to the target point in an arc, like something that is thrown.</summary>
public sealed class ProjectileMover : BulletMover
{
    /// <summary>Distance in units to which a bullet without a target point flies.</summary>
    private const float DefaultDistance = 3;

    public override void Recycle() => ZObjectPool<ProjectileMover>.Shared.Recycle(this);

    public override void Init(Bullet bullet)
    {
        base.Init(bullet);
        // A thrown bullet cannot move along with its caster. FollowPosition aims it at the caster instead.
        if (Definition.FollowPosition && bullet.GetParent() is { } caster) bullet.TargetPoint = caster.Transform.Position;
        if (bullet.TargetPoint == default) bullet.TargetPoint = Transform.Position + Transform.Forward * DefaultDistance;
        Scatter();
        var offset = bullet.TargetPoint - Transform.Position;
        bullet.Velocity = ThrowByAngle(offset) is { } thrown && float.IsFinite(thrown.Y) ? thrown : ThrowByTime(offset);
    }

    public override void Tick(float step)
    {
        Bullet.Velocity += Physics.Gravity * step;
        Move(Bullet.Velocity * step, upright: false);
    }

    /// <summary>Moves the target point by the second offset, or by a random value between the second and the third one.</summary>
    private void Scatter()
    {
        switch (Definition.Offsets)
        {
            case [_, { Position: var offset }]:
                Bullet.TargetPoint += Transform.TransformDirection(offset);
                break;
            case [_, { Position: var from }, { Position: var to }]:
                var randomOffset = new Vector3(RandomUtil.Range(from.X, to.X), RandomUtil.Range(from.Y, to.Y), RandomUtil.Range(from.Z, to.Z));
                Bullet.TargetPoint = NavMeshUtil.SamplePosition(Bullet.TargetPoint + Transform.TransformDirection(randomOffset));
                break;
        }
    }

    /// <summary>
    /// Returns the velocity of a throw that starts at a fixed angle and hits the target. The definition's Speed is that angle, in degrees. Null without an
    /// angle; NaN if the target is too high for it.
    /// </summary>
    private Vector3? ThrowByAngle(Vector3 direction)
    {
        if (Definition.Speed <= 0) return null;
        var horizontal = direction with { Y = 0 };
        var distance = horizontal.Length();
        var slope = MathF.Tan(Definition.Speed * (MathF.PI / 180));
        var speed = MathF.Sqrt(Physics.Gravity.Y * distance / (2 * (direction.Y / distance - slope)));
        return horizontal / distance * speed + new Vector3(0, slope * speed, 0);
    }

    /// <summary>Returns the velocity of a throw that hits the target at the end of the bullet's life.</summary>
    private Vector3 ThrowByTime(Vector3 offset) => offset / Bullet.Lifetime - Physics.Gravity * (Bullet.Lifetime / 2);
}
