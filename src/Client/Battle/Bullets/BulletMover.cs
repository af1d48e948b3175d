namespace Client;

/// <summary>Moves a bullet in every fixed step. Each kind of flight has its own subclass.</summary>
public abstract class BulletMover : IObjPooled, IUpdatable
{
    protected Bullet Bullet { get; private set; } = null!;

    protected BulletConfig Definition => Bullet.Definition;

    protected Transform Transform => Bullet.Transform;

    /// <summary>Never null during the flight: a bullet ends when its caster has left the scene.</summary>
    protected BattleEntity Caster => Bullet.GetParent()!;

    /// <summary>The first offset of the definition. Many flights read their parameters from it.</summary>
    protected BulletOffset FirstOffset => Definition.Offsets[0];

    /// <summary>
    /// Takes the mover for a definition from its pool. Null when the definition lacks the offsets that the flight needs. Some types have misleading names:
    /// Follow, for example, bounces off the edges of the screen.
    /// </summary>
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

    /// <summary>Begins the flight. The bullet is already at its start position.</summary>
    public virtual void Init(Bullet bullet) => Bullet = bullet;

    public abstract void Tick(float step);

    /// <summary>Moves the bullet, notes its old position for the collision with walls, and turns it in the direction of the move.</summary>
    /// <param name="offset">Distance and direction of the move.</param>
    /// <param name="upright">Whether the bullet stays level instead of pointing up or down.</param>
    protected void Move(Vector3 offset, bool upright = true)
    {
        var position = Transform.Position;
        Bullet.LastPosition = position;
        Transform.Position = position + offset;
        if (offset != default) Transform.Rotation = Transform.LookRotation(upright ? offset with { Y = 0 } : offset);
    }

    /// <summary>Moves the bullet straight ahead, then turns it towards <paramref name="direction"/> by a share of the angle between the two.</summary>
    protected void Steer(Vector3 direction, float share, float step)
    {
        var forward = Transform.Forward;
        Transform.SetPose(Transform.Position + forward * (Definition.Speed * step), Transform.LookRotation(Turn(forward, direction, Num.Clamp01(share))));
    }

    private static Vector3 Turn(Vector3 from, Vector3 to, float share)
    {
        var axis = Vector3.Cross(from, to);
        var sine = axis.Length();
        var cosine = Vector3.Dot(from, to);
        // Towards a point exactly behind, the cross product gives no axis: the bullet turns about the vertical axis.
        axis = sine > Num.Epsilon ? axis / sine : Vector3.UnitY;
        return Vector3.Transform(from, Quaternion.CreateFromAxisAngle(axis, MathF.Atan2(sine, cosine) * share));
    }
}
