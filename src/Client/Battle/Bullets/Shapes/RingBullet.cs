namespace Client;

/// <summary>Hits a ring. Units in the hole in its middle are safe.</summary>
public sealed class RingBullet : Bullet
{
    protected override float Reach => Shape<RingShapeParams>().OuterRadius;

    public override void Recycle() => ZObjectPool<RingBullet>.Shared.Recycle(this);

    protected override bool HitTest(Transform target, Vector3 size)
    {
        var shape = Shape<RingShapeParams>();
        return FastTrig.RingOverlapsBox(Transform.Position, shape.InnerRadius, shape.OuterRadius, shape.RingHeight, target.Position, size);
    }
}
