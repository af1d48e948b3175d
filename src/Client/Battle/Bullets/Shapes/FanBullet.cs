namespace Client;

/// <summary>Hits a sector of a circle: a sweep, a breath of fire.</summary>
public sealed class FanBullet : Bullet
{
    protected override float Reach => Shape<FanShapeParams>().Radius;

    public override void Recycle() => ZObjectPool<FanBullet>.Shared.Recycle(this);

    protected override bool HitTest(Transform target, Vector3 size)
    {
        var shape = Shape<FanShapeParams>();
        return FastTrig.FanOverlapsBox(Transform.Position, YawOf(Transform), shape.Radius, shape.StartAngle, shape.EndAngle, target.Position, size);
    }
}
