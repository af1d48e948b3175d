using Data;
using Engine;
using static Content.BulletPart;

namespace Content;

// Strikes that fly. The look is the last part of the addresses of their effects: an element, "steel" or "foe".
internal sealed partial class Strike
{
    /// <summary>Radius of most shots, in units.</summary>
    private const float ShotRadius = 0.3f;

    /// <summary>A shot that flies straight ahead until it hits a unit or a wall.</summary>
    public static Strike Shot(string look, float speed = 14, float seconds = 0.9f, string body = "shot") =>
        Fly(look, EAttackDefType.Linear, speed, seconds, body: body);

    /// <summary>An orb that homes in on the nearest enemy.</summary>
    public static Strike Orb(string look) => Fly(look, EAttackDefType.Path, speed: 8, seconds: 2.5f, turnRate: 4);

    /// <summary>A missile that first rises, then homes in on the nearest enemy. It turns slowly, so that the enemy can escape.</summary>
    public static Strike Missile(string look) => Fly(look, EAttackDefType.Missile, speed: 7, seconds: 3, turnRate: 2);

    /// <summary>A wisp that flies ahead in a wavy line and passes through all units that it hits.</summary>
    public static Strike Wisp(string look) => Fly(look, EAttackDefType.Snake, speed: 8, seconds: 1.5f, turnRate: 1.5f).HitsAgain(0.5f);

    /// <summary>A spark that flies across the screen and bounces off its edges.</summary>
    public static Strike Spark(string look) => Fly(look, EAttackDefType.Follow, speed: 9, seconds: 3).HitsAgain(0.5f);

    /// <summary>A shot that flies in a curve to a random enemy on the screen.</summary>
    public static Strike Curve(string look) => Fly(look, EAttackDefType.Cross, speed: 0, seconds: 0.6f)
        // It flies 40 degrees beside and 20 above the straight line to the enemy. Without one, it flies 8 units far.
        .HasOffsets((0, 0, 0), (40, 20, 0), (0, 0, 8)).Sounds(look);

    /// <summary>A blade that flies out, passes through all units that it hits, and returns to its caster.</summary>
    public static Strike Boomerang(string look) =>
        Fly(look, EAttackDefType.PingPong, speed: 16, seconds: 3, turnRate: 20, body: "crescent", radius: 0.8f)
            .HasOffsets((0, 0, 0)).HitsAgain(0.3f).Sounds(look);

    /// <summary>A ball that circles around its caster.</summary>
    /// <param name="look">Last part of the addresses of its effects.</param>
    /// <param name="yaw">Degrees on the circle at which it begins, so that several balls can share one circle.</param>
    public static Strike Satellite(string look, float yaw) =>
        Fly(look, EAttackDefType.RotateAround, speed: 180, seconds: 5, radius: 0.6f).HasOffsets((0, 0.7f, 2)).Yaw(yaw).HitsAgain(0.4f);

    /// <summary>A ball that circles around its caster at a distance that grows and shrinks.</summary>
    public static Strike Swarm(string look, float yaw) =>
        Fly(look, EAttackDefType.RotateAroundDistance, speed: 180, seconds: 5, radius: 0.6f).HasOffsets((1, 0.7f, 4)).Yaw(yaw).HitsAgain(0.4f);

    /// <summary>A ball that darts in random directions near its caster.</summary>
    public static Strike Spirit(string look) => Fly(look, EAttackDefType.FollowTarget, speed: 12, seconds: 5, radius: 0.6f).HitsAgain(0.4f);

    /// <summary>A ball that chases an enemy in wide curves, and returns to its caster when that enemy is dead.</summary>
    public static Strike Hound(string look) => Fly(look, EAttackDefType.MoveTarget, speed: 8, seconds: 5, turnRate: 6, radius: 0.6f).HitsAgain(0.4f);

    /// <summary>A flask that is thrown in a high arc and lands at a random point near the target.</summary>
    public static Strike Flask(string look) => Throw(look, angle: 45, seconds: 1.6f).HasOffsets((0, 0, 0), (-0.5f, 0, -0.5f), (0.5f, 0, 0.5f));

    /// <summary>A bomb that is thrown so that it lands exactly on the target, after this time.</summary>
    public static Strike Lob(string look, float seconds) => Throw(look, angle: 0, seconds);

    /// <summary>A stone that falls from the sky onto a random enemy within 10 units.</summary>
    /// <param name="look">Last part of the addresses of its effects.</param>
    /// <param name="maxDelay">Longest random delay in seconds, so that several stones do not fall at the same moment.</param>
    public static Strike Hail(string look, float maxDelay) => Throw(look, angle: 0, seconds: 0.6f)
        // The stone falls in a straight line instead of an arc.
        .With(bullet => (bullet.AttackDefType, bullet.Speed) = (EAttackDefType.Linear, 14))
        // It is turned so that it flies straight down. "Behind" is then above, so it begins eight units up.
        .HasOffsets((0, 0, -8)).With(bullet => bullet.Offsets[0].Rotation = new(90, 0, 0))
        .When(new BulletInitEvent(),
            new BulletRandomTargetParams { Range = 10 },
            new BulletRandomPositionParams { MinDistance = 0, Spread = 0.7f },
            new BulletRandomDelayParams { MinDelay = 0, MaxDelay = Ms(maxDelay) });

    /// <param name="look">Last part of the addresses of its effects.</param>
    /// <param name="angle">Angle of the throw in degrees; 0 for the one at which the flight takes exactly the given time.</param>
    /// <param name="seconds">Longest time in the air.</param>
    private static Strike Throw(string look, float angle, float seconds) => Fly(look, EAttackDefType.Projectile, angle, seconds)
        // A thrown strike hits nobody in flight and ends on the ground. The strike that it leaves there does the damage.
        .With(bullet => (bullet.HitTimes, bullet.EndOnWall, bullet.WallMask) = (0, true, LayerMasks.GroundOrObstacle)).Harmless();

    private static Strike Fly(
        string look, EAttackDefType path, float speed, float seconds, float turnRate = 0, string body = "shot", float radius = ShotRadius)
    {
        var bullet = new BulletConfig
        {
            AttackDefType = path,
            Speed = speed, // units per second; for circles degrees per second, for throws their angle in degrees
            TurnRate = turnRate,
            LifeTime = Ms(seconds),

            // The bullet looks for victims in every fixed step.
            HitTimes = Ms(seconds) / StepTime,
            HitCount = 1,
            HitCountPerTarget = 1,
            HitFrame = EHitDefnitionFrame.Sphere,
            HitShape = new SphereShapeParams { Radius = radius },
            HitFromBullet = true,
            DummySlot = EDummySlotType.Fire,
        };
        if (path is EAttackDefType.Linear or EAttackDefType.Path or EAttackDefType.Missile)
        {
            bullet.EndOnWall = true;
            bullet.WallMask = LayerMasks.Walls;
        }
        return new Strike(bullet)
            .When(new BulletCreateEvent(), Carry($"fx/{body}/{look}"))
            .When(new BulletHitEvent(), Show($"fx/hit/{look}", ELogicEffectBindMode.HIT_POINT), Play("snd/hit-light", ELogicSoundBindMode.HIT_POINT))
            .When(new BulletHitColliderEvent(), Show("fx/wall-hit", ELogicEffectBindMode.HIT_COLLIDER_POINT));
    }

    /// <summary>
    /// Sets the offsets. Their meaning depends on the kind of flight: for most, the first is the start position; for circles it holds the radius. See the
    /// client's class for that flight, for example <c>ArcMover</c>.
    /// </summary>
    private Strike HasOffsets(params ReadOnlySpan<(float X, float Y, float Z)> offsets)
    {
        foreach (var (x, y, z) in offsets) Bullet.Offsets.Add(new BulletOffset { Position = new(x, y, z) });
        return this;
    }

    private Strike Yaw(float degrees) => With(bullet => bullet.Offsets[0].Rotation = new(0, degrees, 0));
}
