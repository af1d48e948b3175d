namespace Client;

/// <summary>
/// Anything that an attack sends out: a shot, a blow, a beam, a cloud. While it lives, it flies along its path and looks repeatedly for
/// units that its hit shape touches. Its parent is the caster, the unit that fired it.
/// </summary>
public abstract partial class Bullet : BattleEntity
{
    /// <summary>Units above and below a bullet's start within which the ground is searched for it.</summary>
    private const float GroundSearch = 50;

    private BulletMover? mover;

    /// <summary>Seconds until the flight begins, in the caster's own time; not above 0 when the bullet does not wait.</summary>
    private float startDelay;
    private bool isFlying;

    public BulletConfig Definition { get; private set; } = null!;

    /// <summary>Position at which the flight begins. The bullet's rules may change it before the start.</summary>
    public Vector3 SpawnPosition { get; private set; }

    public Quaternion SpawnRotation { get; private set; }

    /// <summary>Point at which the bullet is aimed; zero for none.</summary>
    public Vector3 TargetPoint { get; set; }

    /// <summary>In units per second. A bounce reflects it, which has no effect if the bullet's mover does not read its direction.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Position before the last move. Null for flights that ignore walls.</summary>
    public Vector3? LastPosition { get; set; }

    /// <summary>Seconds of flight.</summary>
    public float Elapsed { get; private set; }

    /// <summary>Seconds of flight after which the bullet ends.</summary>
    public float Lifetime { get; private set; }

    /// <summary>Takes a bullet with the given hit shape from its pool. Null when the type is no bullet.</summary>
    public static Bullet? Rent(EUnitType type) => type switch
    {
        EUnitType.BULLET_CUBE => ZObjectPool<CubeBullet>.Shared.Rent(),
        EUnitType.BULLET_FAN => ZObjectPool<FanBullet>.Shared.Rent(),
        EUnitType.BULLET_LASER => ZObjectPool<LaserBullet>.Shared.Rent(),
        EUnitType.BULLET_SPHERE => ZObjectPool<SphereBullet>.Shared.Rent(),
        EUnitType.BULLET_CYLINDER => ZObjectPool<CylinderBullet>.Shared.Rent(),
        EUnitType.BULLET_RING => ZObjectPool<RingBullet>.Shared.Rent(),
        _ => null,
    };

    public override void Bind(SceneUnit unit)
    {
        base.Bind(unit);
        IsStarted = true;
    }

    public override void OnRecycle()
    {
        Tweens.Kill(this);
        mover?.Recycle();
        mover = null;
        startDelay = 0;
        isFlying = false;
        timerCount = 0;
        LastPosition = null;
        Velocity = default;
        Elapsed = 0;
        Lifetime = 0;
        ForgetHits();
        EndEffects();
        base.OnRecycle();
    }

    /// <summary>A bullet has the attributes of its caster.</summary>
    public override int GetAttribute(EPA attribute) => GetParent()?.GetAttribute(attribute) ?? 0;

    /// <summary>Turns this object into a bullet of the given definition, even in mid-flight. It starts at once or after its delay.</summary>
    public void Init(BulletConfig? definition, Vector3 position, Quaternion rotation, Vector3 target)
    {
        if (definition is null)
        {
            SceneUnit!.ShouldDespawn = true;
            return;
        }
        Definition = definition;
        SpawnPosition = position;
        SpawnRotation = rotation;
        TargetPoint = target;
        startDelay = definition.Delay * 0.001f;
        // Raise returns false if a rule has turned this object into another bullet, which has then started by itself.
        if (Raise(ELogicEventType.Init, GetParent()) && startDelay <= 0) Start();
    }

    public override void FixedTick(float step)
    {
        if (startDelay > 0)
        {
            startDelay -= step * (GetParent()?.UpdateSpeed ?? 1);
            if (startDelay <= 0) Start();
            return;
        }
        if (!isFlying) return;
        if (GetParent() is not { } caster || Elapsed >= Lifetime || IsUsedUp)
        {
            End();
            return;
        }
        step *= caster.UpdateSpeed;
        // Slow motion delays actions more than bullets. A blow that turns with its caster keeps pace with his action, so that a charge hurts to its end.
        if (Definition.FollowRotation) step *= caster.AnimSpeed;
        if (mover is not null)
        {
            mover.Tick(step);
            CheckWall();
        }
        Elapsed += step;
        if (IsWaveDue) Strike(caster);
    }

    /// <summary>Ends the bullet with its next step.</summary>
    public void Expire() => Elapsed = Lifetime;

    private void Start()
    {
        var caster = GetParent();
        if (!Raise(ELogicEventType.Start, caster)) return;
        Lifetime = Definition.LifeTime * 0.001f;
        SetLimits();
        MoveToStart();
        mover?.Recycle();
        mover = BulletMover.Rent(Definition);
        BattleLogic.ReportToTests?.Invoke(Definition);
        mover?.Init(this);
        if (!Raise(ELogicEventType.Create, caster)) return;
        StartTimers();
        isFlying = true;
        if (Definition.CasterMoveTime > 0 && caster is not null) MoveCaster(caster);
    }

    /// <summary>Moves the caster along with the attack, unless the player is steering the hero in another direction by now.</summary>
    private void MoveCaster(BattleEntity caster)
    {
        var velocity = caster.Transform.TransformDirection(Definition.CasterMoveOffset);
        var direction = LocalPlayerManager.Instance.IsLocalPlayerUnit(caster) ? Num.Direction(caster.Motor?.InputDirection ?? default) : default;
        if (direction != default && Vector3.Dot(direction, Num.Direction(velocity)) < AttackHabit.Ahead) return;
        caster.ActionControl?.AddDisplacement(velocity, Definition.CasterMoveTime * 0.001f, scaled: false);
    }

    private void MoveToStart()
    {
        var above = SpawnPosition + new Vector3(0, GroundSearch, 0);
        if (Definition.SnapToGround && Physics.Raycast(above, -Vector3.UnitY, 2 * GroundSearch, LayerMasks.GroundOrObstacle, out var ground))
        {
            SpawnPosition = ground.Point;
            SpawnRotation = Quaternion.Identity;
        }
        var position = SpawnPosition;
        var rotation = SpawnRotation;
        if (Definition.Offsets is [var first, ..])
        {
            rotation *= Transform.ToRotation(first.Rotation);
            position += Vector3.Transform(first.Position, rotation);
        }
        Transform.SetPose(position, rotation);
        LastPosition = null;
    }

    private void End()
    {
        isFlying = false;
        Raise(ELogicEventType.Destroy, eventUnit: null);
        SceneUnit!.ShouldDespawn = true;
    }
}
