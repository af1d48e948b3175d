/*
 * Tests targets against a flat rectangle centred on the bullet and turned by its yaw.
 */
namespace Client;

/// <summary>Hits a rectangle on the ground: a cut, a thrust.</summary>
public sealed class CubeBullet : Bullet
{
    private Vector3 Size => new(Shape<CubeShapeParams>().Width, 0, Shape<CubeShapeParams>().Length);

    /// <summary>
    /// Half the diagonal: a 6 by 8 rectangle gives 5, reaching its corners.
    /// </summary>
    protected override float Reach => Size.Length() / 2;

    public override void Recycle() => ZObjectPool<CubeBullet>.Shared.Recycle(this);

    protected override bool HitTest(Transform target, Vector3 size) =>
        FastTrig.RectOverlapsRect(Transform.Position, YawOf(Transform), Size, target.Position, YawOf(target), size);
}
