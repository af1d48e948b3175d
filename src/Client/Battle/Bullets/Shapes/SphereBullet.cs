namespace Client;

/// <summary>Hits a sphere: most shots, and explosions from which obstacles can protect.</summary>
public sealed class SphereBullet : Bullet
{
    protected override float Reach => Shape<SphereShapeParams>().Radius * ShapeScale.Z;

    public override void Recycle() => ZObjectPool<SphereBullet>.Shared.Recycle(this);

    protected override bool HitTest(Transform target, Vector3 size) =>
        FastTrig.SphereOverlapsBox(Transform.Position, Reach, target.Position, target.Rotation, size / 2)
        && !(Definition.CheckBlock && PhysicsQuery.LinecastNearest(Transform.Position, target.Position, LayerMasks.ObstacleOnly, out _));
}
