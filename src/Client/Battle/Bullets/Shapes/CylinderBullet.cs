namespace Client;

/// <summary>Hits a circle on the ground, at any height.</summary>
public sealed class CylinderBullet : Bullet
{
    // The hit test also counts bodies in the corners of the square around the circle.
    protected override float Reach => Shape<CylinderShapeParams>().Radius * MathF.Sqrt(2);

    public override void Recycle() => ZObjectPool<CylinderBullet>.Shared.Recycle(this);

    protected override bool HitTest(Transform target, Vector3 size) =>
        FastTrig.CylinderOverlapsBox(Transform.Position, Shape<CylinderShapeParams>().Radius, target.Position, YawOf(target), size);
}
