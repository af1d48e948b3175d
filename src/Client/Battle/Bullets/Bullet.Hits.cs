namespace Client;

/// <summary>Finds the units that the bullet hits, and lets it bounce off walls and victims.</summary>
public abstract partial class Bullet
{
    /// <summary>Share of its speed that a bullet keeps when it bounces off a wall.</summary>
    private const float BounceDamping = 0.95f;

    /// <summary>Units near the bullet that is looking for victims right now.</summary>
    private static readonly List<BattleEntity> Near = [];

    // Number of hits on each unit, and milliseconds of flight at the last one. The key is the ServerIdent and not the object, which may come back from its pool as another unit.
    private readonly Dictionary<int, int> hitCounts = new(32), lastHitTimes = new(32);

    /// <summary>Number of hits after which the bullet hits nobody else; -1 for any number, 0 for a bullet that never hits.</summary>
    private int hitLimit;
    private int hitCount, wavesDone;

    /// <summary>Number of times that the bullet can still bounce off walls.</summary>
    private int bouncesLeft;

    /// <summary>Number of times that the bullet can still rebound: off victims, and off walls when no bounces are left.</summary>
    private int reboundsLeft;

    private Collider? lastWall;

    /// <summary>Whether the bullet has hit a wall that it could not bounce off.</summary>
    public bool HasHitWall { get; private set; }

    /// <summary>Position of the bullet at its last hit.</summary>
    public Vector3 HitPoint { get; private set; }

    public Vector3 WallHitPoint { get; private set; }

    /// <summary>Centre of the hit shape.</summary>
    protected virtual Vector3 Centre => Transform.Position;

    /// <summary>Radius around <see cref="Centre"/> on the ground that contains the whole hit shape.</summary>
    protected abstract float Reach { get; }

    /// <summary>Current scale of the hit shape, which may grow or shrink while the bullet lives.</summary>
    protected Vector3 ShapeScale { get; private set; }

    /// <summary>Milliseconds of flight. In slow motion they pass as slowly as the bullet flies, so that it does not hit more often on its way.</summary>
    private int FlightTime => (int)(Elapsed * 1000);

    private bool IsUsedUp =>
        (Definition.EndOnHitCount && hitLimit >= 1 && hitCount >= hitLimit) || (Definition.EndOnWall && HasHitWall);

    /// <summary>Whether to look for victims again. The <see cref="BulletConfig.HitTimes"/> waves of hits are spread evenly over the bullet's life.</summary>
    private bool IsWaveDue =>
        (hitLimit == -1 || hitCount < hitLimit) && Lifetime * wavesDone / Definition.HitTimes < Elapsed;

    /// <summary>Dimensions of the hit shape, all 0 when the definition holds another kind of shape.</summary>
    protected TShape Shape<TShape>() where TShape : HitShapeParams, new() => Definition.HitShape as TShape ?? new TShape();

    protected static float YawOf(Transform transform) => transform.EulerAngles.Y * (MathF.PI / 180);

    /// <summary>Whether the hit shape touches the body of a unit.</summary>
    /// <param name="target">Position and rotation of the body.</param>
    /// <param name="size">Size of the body.</param>
    protected abstract bool HitTest(Transform target, Vector3 size);

    /// <param name="life">Share of the bullet's life that has passed, 0 to 1.</param>
    protected virtual void UpdateShape(float life) => ShapeScale = ScaleAt(life);

    private void SetLimits()
    {
        hitLimit = Definition.HitCount;
        bouncesLeft = Definition.BounceCount;
        reboundsLeft = Definition.ReboundCount;
        if (Definition.AttackType != EAttackType.Attack) return;
        // Despite its name, the attribute counts additional rebounds.
        reboundsLeft += GetAttribute(EPA.BulletLaunchCount);
        if (Definition is { HitCount: > 0, HitCountPerTarget: > 0 }) hitLimit += GetAttribute(EPA.BulletPassCount);
    }

    private Vector3 ScaleAt(float life)
    {
        var keys = Definition.Offsets;
        for (var i = 1; i < keys.Count; i++)
        {
            var from = keys[i - 1];
            var to = keys[i];
            // Further offsets without a time are parameters of the flight. They do not change the scale.
            if (to.Time == 0) return from.Scale;
            if (life < to.Time) return Vector3.Lerp(from.Scale, to.Scale, Num.Clamp01((life - from.Time) / (to.Time - from.Time)));
        }
        return keys.Count == 0 ? Vector3.One : keys[^1].Scale;
    }

    private void Strike(BattleEntity caster)
    {
        UpdateShape(Elapsed / Lifetime);
        EntityManager.Instance.FindNear(Centre, Reach, Near);
        foreach (var other in Near)
        {
            if (!IsValidTarget(caster, other) || !CanHit(other) || !HitTest(other.Transform, other.ActionControl!.BodySize)) continue;
            // After a rebound the bullet has already looked for victims again, which has changed this list.
            if (Hit(caster, other)) break;
        }
        wavesDone++;
    }

    private bool IsValidTarget(BattleEntity caster, BattleEntity other)
    {
        if (Definition.Race == ERace.FRIEND) return EntityManager.Instance.MatchesCamp(caster, other, EUnitCamp.FRIEND);
        if (other == caster || other.ActionControl is not { CanHurt: true } || other == caster.GetParent()) return false;
        return Definition.Race switch
        {
            ERace.ENEMY => EntityManager.Instance.MatchesCamp(caster, other, EUnitCamp.ENEMY),
            ERace.BOTH => EntityManager.Instance.MatchesCamp(caster, other, EUnitCamp.BOTH),
            ERace.SUMMON => other.GetParent() == caster,
            _ => false,
        };
    }

    private bool CanHit(BattleEntity other)
    {
        if (hitLimit > 0 && hitCount >= hitLimit) return false;
        if (Definition.HitCountPerTarget > 0 && hitCounts.GetValueOrDefault(other.ServerIdent) >= Definition.HitCountPerTarget) return false;
        return Definition.HitInterval <= 0
            || RandomUtil.IsIntervalElapsed(FlightTime, lastHitTimes.GetValueOrDefault(other.ServerIdent), Definition.HitInterval);
    }

    /// <summary>Hits a unit. Returns whether the bullet has rebounded off it.</summary>
    private bool Hit(BattleEntity caster, BattleEntity other)
    {
        var isStruck = DealDamage(caster, other);
        hitCount++;
        if (Definition.HitCountPerTarget > 0) hitCounts[other.ServerIdent] = hitCounts.GetValueOrDefault(other.ServerIdent) + 1;
        if (Definition.HitInterval > 0) lastHitTimes[other.ServerIdent] = FlightTime;
        caster.ActionControl?.SetHitStun(Definition.HitStopTime * 0.001f, scaled: false);
        var origin = Definition.HitFromBullet ? LastPosition ?? Transform.Position : caster.Transform.Position;
        if (isStruck) other.ActionControl!.ApplyHitReaction(caster, Definition, origin);
        var hasRebounded = reboundsLeft > 0 && Rebound(caster, other);
        HitPoint = Transform.Position;
        if (isStruck) Raise(ELogicEventType.Hit, other);
        return hasRebounded;
    }

    /// <summary>Returns false when the unit has dodged or cannot be hurt. Then nothing else that belongs to a hit happens to it either.</summary>
    private bool DealDamage(BattleEntity caster, BattleEntity other)
    {
        if (Definition is { DamageRatio: 0, ElementRatio: 0 }) return true;
        var damage = caster.GetAttribute(EPA.Damage) + Definition.ExtraDamage;
        var isStruck = CombatRules.ResolveHit(
            other.ServerIdent, caster.ServerIdent, damage, ECombatResult.DAMAGE, Definition.AttackType,
            Definition.ElementType, Definition.DamageRatio, Definition.ElementRatio, Definition.Ident);
        if (isStruck && damage > 0 && MakesFlash(caster, other)) other.RaiseHurt();
        return isStruck;
    }

    /// <summary>Whether the victim flashes: only after hits by or on the player's own hero, and in the idle battle after hits by any hero.</summary>
    private static bool MakesFlash(BattleEntity caster, BattleEntity other)
    {
        if (LevelTraits.Now.IsIdle) return caster.IsPlayerUnit;
        return LocalPlayerManager.Instance.IsLocalPlayerUnit(caster) || LocalPlayerManager.Instance.IsLocalPlayerUnit(other);
    }

    /// <summary>Lets the bullet rebound off a unit or obstacle ahead. It can then hit all units again, the victim once less than the others.</summary>
    private bool Rebound(BattleEntity caster, BattleEntity victim)
    {
        if (LastPosition is not { } from) return false;
        var offset = Transform.Position - from;
        // The hit shape touches the victim before the centre of the bullet gets there.
        var count = Physics.RaycastAll(from, offset, offset.Length() + Reach, LayerMasks.Rebound, PhysicsQuery.HitBuffer);
        foreach (var hit in PhysicsQuery.HitBuffer.AsSpan(0, count))
        {
            if (hit.Collider == caster.SceneUnit!.CapsuleCollider) continue;
            reboundsLeft--;
            hitCount = 0;
            hitCounts.Clear();
            hitCounts[victim.ServerIdent] = 1;
            Reflect(Velocity, hit.Normal with { Y = 0 });
            return true;
        }
        return false;
    }

    private void CheckWall()
    {
        if (LastPosition is not { } from || !(Definition.EndOnWall || (Definition.Speed != 0 && Definition.WallMask != 0))) return;
        if (!PhysicsQuery.LinecastNearest(from, Transform.Position, Definition.WallMask, out var hit))
        {
            lastWall = null;
            return;
        }
        if (hit.Collider == lastWall) return;
        lastWall = hit.Collider;
        WallHitPoint = hit.Point;
        if (bouncesLeft > 0)
        {
            bouncesLeft--;
            Reflect(Velocity * BounceDamping, hit.Normal);
        }
        else if (reboundsLeft > 0)
        {
            reboundsLeft--;
            Reflect(Velocity, hit.Normal with { Y = 0 });
        }
        else
        {
            HasHitWall = true;
        }
        Raise(ELogicEventType.HitCollider, eventUnit: null);
    }

    /// <summary>Reflects the flight off a surface and looks for victims at once, before the bullet moves on.</summary>
    private void Reflect(Vector3 velocity, Vector3 normal)
    {
        Velocity = Vector3.Reflect(velocity, normal);
        FixedTick(step: 0); // no time passes: the bullet stays where it is
    }

    private void ForgetHits()
    {
        hitCounts.Clear();
        lastHitTimes.Clear();
        hitCount = 0;
        wavesDone = 0;
        lastWall = null;
        HasHitWall = false;
        HitPoint = default;
        WallHitPoint = default;
    }
}
