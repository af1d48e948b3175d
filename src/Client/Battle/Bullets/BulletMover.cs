namespace Client;

/// <summary>The way of a bullet: moves it by one step after the other.</summary>
public abstract class BulletMover : IObjPooled, IUpdatable
{
    protected Bullet Bullet { get; private set; } = null!;

    protected BulletConfig Definition => Bullet.Definition;

    protected Transform Transform => Bullet.Transform;

    /// <summary>There in every step: a bullet ends without its caster.</summary>
    protected BattleEntity Caster => Bullet.GetParent()!;

    /// <summary>The first offset, from which many ways take their measures.</summary>
    protected BulletOffset Measures => Definition.Offsets[0];

    /// <summary>The kind that a definition asks for; none where it lacks the offsets for it.</summary>
    public static BulletMover? Rent(BulletConfig definition) => definition.AttackDefType switch
    {
        EAttackDefType.RotateAround or EAttackDefType.RotateAroundDistance or EAttackDefType.PingPong when definition.Offsets.Count == 0 => null,
        EAttackDefType.Cross when definition.Offsets.Count != 3 => null,
        EAttackDefType.Linear => ZObjectPool<LinearMover>.Shared.Rent(),
        EAttackDefType.Projectile => ZObjectPool<ProjectileMover>.Shared.Rent(),
        EAttackDefType.Follow => ZObjectPool<ScreenBounceMover>.Shared.Rent(),
        EAttackDefType.Missile => ZObjectPool<MissileMover>.Shared.Rent(),
        EAttackDefType.RotateAround => ZObjectPool<OrbitMover>.Shared.Rent(),
        EAttackDefType.PingPong => ZObjectPool<BoomerangMover>.Shared.Rent(),
        EAttackDefType.Path => ZObjectPool<PathMover>.Shared.Rent(),
        EAttackDefType.FollowTarget => ZObjectPool<WanderMover>.Shared.Rent(),
        EAttackDefType.MoveTarget => ZObjectPool<SeekMover>.Shared.Rent(),
        EAttackDefType.RotateAroundDistance => ZObjectPool<PulsingOrbitMover>.Shared.Rent(),
        EAttackDefType.Cross => ZObjectPool<ArcMover>.Shared.Rent(),
        EAttackDefType.Snake => ZObjectPool<SnakeMover>.Shared.Rent(),
        _ => null,
    };

    public void OnRent() { }

    public virtual void OnRecycle() => Bullet = null!;

    public abstract void Recycle();

    /// <summary>The bullet is in its place: the flight begins.</summary>
    public virtual void Init(Bullet bullet) => Bullet = bullet;

    public abstract void Tick(float step);

    /// <summary>Moves the bullet on, so that walls on this way count, and lets it look where it goes.</summary>
    /// <param name="way">From here.</param>
    /// <param name="upright">It only turns on the ground.</param>
    protected void Move(Vector3 way, bool upright = true)
    {
        var place = Transform.Position;
        Bullet.LastPosition = place;
        Transform.Position = place + way;
        if (way != default) Transform.Rotation = Transform.Looking(upright ? way with { Y = 0 } : way);
    }

    /// <summary>Flies ahead and turns by a share of the angle toward where another way leads.</summary>
    protected void Steer(Vector3 way, float share, float step)
    {
        var ahead = Transform.Forward;
        Transform.SetPose(Transform.Position + ahead * (Definition.Speed * step), Transform.Looking(Turn(ahead, way, Num.Clamp01(share))));
    }

    private static Vector3 Turn(Vector3 from, Vector3 to, float share)
    {
        var axis = Vector3.Cross(from, to);
        var (sine, cosine) = (axis.Length(), Vector3.Dot(from, to));
        // Whoever is right behind is reached by a turn on the ground.
        axis = sine > Num.Epsilon ? axis / sine : Vector3.UnitY;
        return Vector3.Transform(from, Quaternion.CreateFromAxisAngle(axis, MathF.Atan2(sine, cosine) * share));
    }
}
