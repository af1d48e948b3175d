/*
 * Models a beam that starts at the bullet's position and runs along its forward axis. UpdateShape
 * sets the current length, from which the centre, size, reach and hit test derive. PlayLaserEffect
 * starts up to three effects, which FixedTick lays along the beam and OnRecycle gives back.
 */
namespace Client;

/// <summary>A beam that ends at the first wall.</summary>
public sealed class LaserBullet : Bullet
{
    private float length;
    private FxItem? line, muzzle, end;

    /// <summary>
    /// The transform marks the start of the beam, so a length of 10 puts the middle 5 units ahead.
    /// </summary>
    protected override Vector3 Centre => Transform.Position + Transform.Forward * (length / 2);

    protected override float Reach => Size.Length() / 2;

    private Vector3 Size => new(Shape<LaserShapeParams>().Width, 0, length);

    /// <summary>
    /// A pooled bullet is used again, so no length or effect may carry over.
    /// </summary>
    public override void OnRecycle()
    {
        length = 0;
        Despawn(ref line);
        Despawn(ref muzzle);
        Despawn(ref end);
        base.OnRecycle();
    }

    public override void Recycle() => ZObjectPool<LaserBullet>.Shared.Recycle(this);

    public override void FixedTick(float step)
    {
        base.FixedTick(step);
        if (line is null && muzzle is null && end is null) return;
        var from = Transform.Position;
        var to = Transform.Position + Transform.Forward * length;
        line?.SetLinePosition(from, to);
        muzzle?.SetPositionAndRotation(from, Transform.Rotation);
        end?.SetPositionAndRotation(to, Transform.Rotation);
    }

    protected override void UpdateShape(float life)
    {
        base.UpdateShape(life);
        length = Shape<LaserShapeParams>().Length * ShapeScale.Z;
        // The scaled length limits the ray; a wall at 4 cuts a beam of 10 to 4.
        if (Physics.Raycast(Transform.Position, Transform.Forward, length, Definition.WallMask, out var wall)) length = wall.Distance;
    }

    protected override bool HitTest(Transform target, Vector3 size) =>
        FastTrig.RectOverlapsRect(Centre, YawOf(Transform), Size, target.Position, YawOf(target), size);

    protected override void PlayLaserEffect(BulletPlayLaserEffectParams effect)
    {
        Begin(ref line, effect.LineEffect);
        Begin(ref muzzle, effect.StartEffect);
        Begin(ref end, effect.EndEffect);
    }

    /// <summary>Starts an effect of the beam, out of sight: the next step moves it to its position.</summary>
    private static void Begin(ref FxItem? effect, string address)
    {
        // An empty address leaves a running effect alone; any other replaces it.
        if (address.Length == 0) return;
        Despawn(ref effect);
        effect = FxPoolManager.Instance.Spawn(address, owner: null, Parking.Position, Quaternion.Identity, isShot: true);
    }

    private static void Despawn(ref FxItem? effect)
    {
        if (effect is not null) FxPoolManager.Instance.Despawn(effect);
        effect = null;
    }
}
