namespace Client;

/// <summary>Circles around the caster. The speed is in degrees per second, and the rotation of the first offset is the angle at the start.</summary>
public abstract class CirclingMover : BulletMover
{
    private Vector3 outward;

    public override void Init(Bullet bullet)
    {
        base.Init(bullet);
        outward = Vector3.Transform(Vector3.UnitZ, Transform.ToRotation(FirstOffset.Rotation));
    }

    protected void Circle(Vector3 centreOffset, float radius, float step)
    {
        var stepRotation = Transform.ToRotation(new Vector3(0, Definition.Speed * step, 0));
        outward = Vector3.Transform(outward, stepRotation);
        var rotation = Definition.FollowRotation ? Transform.LookRotation(outward) : stepRotation * Transform.Rotation;
        Transform.SetPose(Caster.Transform.Position + centreOffset + outward * radius, rotation);
    }
}

/// <summary>Circles at a fixed distance. The first offset holds x and y of the centre relative to the caster, and the radius as z.</summary>
public sealed class OrbitMover : CirclingMover
{
    public override void Recycle() => ZObjectPool<OrbitMover>.Shared.Recycle(this);

    public override void Tick(float step)
    {
        var measures = FirstOffset.Position;
        Circle(new Vector3(measures.X, measures.Y, 0), measures.Z, step);
    }
}

/// <summary>
/// Circles at a distance that grows for a second, then shrinks for a second. The first offset holds the smallest distance (x), the height (y) and the
/// largest distance (z).
/// </summary>
public sealed class PulsingOrbitMover : CirclingMover
{
    private const float HalfPeriod = 1;

    /// <summary>Seconds since the distance began to grow or to shrink.</summary>
    private float phase;
    private bool isShrinking;

    public override void Recycle() => ZObjectPool<PulsingOrbitMover>.Shared.Recycle(this);

    public override void Init(Bullet bullet)
    {
        base.Init(bullet);
        phase = 0;
        isShrinking = false;
    }

    public override void Tick(float step)
    {
        var measures = FirstOffset.Position;
        var share = isShrinking ? 1 - phase / HalfPeriod : phase / HalfPeriod;
        // The radius changes slowly near its smallest and its largest value.
        var eased = Ease.InOutQuad.At(share);
        if (phase >= HalfPeriod)
        {
            phase = 0;
            isShrinking = !isShrinking;
        }
        else phase += step;
        Circle(new Vector3(0, measures.Y, 0), float.Lerp(measures.X, measures.Z, eased), step);
    }
}
