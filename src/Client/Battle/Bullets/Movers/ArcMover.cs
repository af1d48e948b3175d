namespace Client;

/// <summary>
/// Flies in an arc to a random enemy on the screen, or to the point at which the caster aims, and arrives at the end of its life. The second
/// of its three offsets holds the angles between its flight and the straight line to the target, in degrees: sideways (x) and upwards (y). Without a
/// target it flies as far as the first and the third offset are apart.
/// </summary>
public sealed class ArcMover : BulletMover
{
    private const float Radian = MathF.PI / 180, MinForwardShare = 0.1f;

    private Vec3Record Bend => Definition.Offsets[1].Position;

    public override void Recycle() => ZObjectPool<ArcMover>.Shared.Recycle(this);

    public override void Init(Bullet bullet)
    {
        base.Init(bullet);
        if (Caster.InView && bullet.PickEnemy(EntityManager.AnyRange, onlyInView: true) is { } enemy) bullet.TargetPoint = enemy.Transform.Position;
        var first = FirstOffset.Position.ToVector3();
        var last = Definition.Offsets[2].Position.ToVector3();
        var distance = Vector3.Distance(Transform.TransformPoint(first), bullet.TargetPoint);
        if (bullet.TargetPoint == default)
        {
            distance = Vector3.Distance(first, last);
            bullet.TargetPoint = Transform.Position + Transform.Forward * distance;
        }
        // The larger the angles, the faster the bullet must fly to arrive in time.
        var forwardShare = MathF.Cos(Bend.X * Radian) * MathF.Cos(Bend.Y * Radian);
        bullet.Velocity = Transform.Forward * (distance / bullet.Lifetime / MathF.Max(forwardShare, MinForwardShare));
    }

    public override void Tick(float step)
    {
        var offset = Bullet.TargetPoint - Transform.Position;
        var up = Quaternion.CreateFromAxisAngle(Num.Direction(Vector3.Cross(offset, Vector3.UnitY)), Bend.Y * Radian);
        var direction = Num.Direction(Vector3.Transform(offset, Transform.ToRotation(new Vector3(0, Bend.X, 0)) * up));
        Move(direction * (Bullet.Velocity.Length() * step), upright: false);
    }
}
