using Data;
using Engine;
using static Content.BulletPart;

namespace Content;

// What flies. The look is the last part of the addresses of its effects: an element, "steel" or "foe".
internal sealed partial class Strike
{
    private const float Slim = 0.3f;

    /// <summary>Straight ahead, until it meets somebody or a wall.</summary>
    public static Strike Shot(string look, float speed = 14, float seconds = 0.9f, string body = "shot") =>
        Fly(look, EAttackDefType.Linear, speed, seconds, body: body);

    /// <summary>Finds its own way to the nearest foe.</summary>
    public static Strike Orb(string look) => Fly(look, EAttackDefType.Path, 8, 2.5f, turn: 4);

    /// <summary>Rises before it begins to hunt, and turns slowly: one can run away from it.</summary>
    public static Strike Missile(string look) => Fly(look, EAttackDefType.Missile, 7, 3, turn: 2);

    /// <summary>Winds its way ahead and passes through everybody.</summary>
    public static Strike Wisp(string look) => Fly(look, EAttackDefType.Snake, 8, 1.5f, turn: 1.5f).HitsAgain(0.5f);

    /// <summary>Darts all over the screen.</summary>
    public static Strike Spark(string look) => Fly(look, EAttackDefType.Follow, 9, 3).HitsAgain(0.5f);

    /// <summary>Bends its way to any foe on the screen.</summary>
    public static Strike Curve(string look) =>
        Fly(look, EAttackDefType.Cross, 0, 0.6f).Places((0, 0, 0), (40, 20, 0), (0, 0, 8)).Sounds(look);

    /// <summary>Flies out, cuts through everybody and comes back.</summary>
    public static Strike Boomerang(string look) =>
        Fly(look, EAttackDefType.PingPong, 16, 3, turn: 20, body: "crescent", size: 0.8f).Places((0, 0, 0)).HitsAgain(0.3f).Sounds(look);

    /// <summary>Circles round its caster.</summary>
    /// <param name="look">Of its effects.</param>
    /// <param name="yaw">Where it begins: several share the circle.</param>
    public static Strike Satellite(string look, float yaw) =>
        Fly(look, EAttackDefType.RotateAround, 180, 5, size: 0.6f).Places((0, 0.7f, 2)).Yaw(yaw).HitsAgain(0.4f);

    /// <summary>Circles round its caster, now near, now far.</summary>
    public static Strike Swarm(string look, float yaw) =>
        Fly(look, EAttackDefType.RotateAroundDistance, 180, 5, size: 0.6f).Places((1, 0.7f, 4)).Yaw(yaw).HitsAgain(0.4f);

    /// <summary>Darts about near its caster.</summary>
    public static Strike Spirit(string look) => Fly(look, EAttackDefType.FollowTarget, 12, 5, size: 0.6f).HitsAgain(0.4f);

    /// <summary>Runs in wide curves after a foe, and back to its caster.</summary>
    public static Strike Hound(string look) => Fly(look, EAttackDefType.MoveTarget, 8, 5, turn: 6, size: 0.6f).HitsAgain(0.4f);

    /// <summary>Thrown in a high arc; it lands somewhere near the target.</summary>
    public static Strike Flask(string look) => Throw(look, 45, 1.6f).Places((0, 0, 0), (-0.5f, 0, -0.5f), (0.5f, 0, 0.5f));

    /// <summary>Comes down exactly there and then.</summary>
    public static Strike Lob(string look, float seconds) => Throw(look, 0, seconds);

    /// <summary>Falls out of the sky onto anybody in reach.</summary>
    /// <param name="look">Of its effects.</param>
    /// <param name="within">Seconds in which a whole shower comes down.</param>
    public static Strike Hail(string look, float within) => Throw(look, 14, 0.6f)
        .With(bullet => bullet.AttackDefType = EAttackDefType.Linear)
        // Its way ahead leads down, so it begins eight units behind.
        .Places((0, 0, -8)).With(bullet => bullet.Offsets[0].Rotation = new(90, 0, 0))
        .When(new BulletInitEvent(),
            new BulletRandomTargetParams { Range = 10 },
            new BulletRandomPositionParams { MinDistance = 0, Spread = 0.7f },
            new BulletRandomDelayParams { MinDelay = 0, MaxDelay = Ms(within) });

    private static Strike Throw(string look, float angle, float seconds) => Fly(look, EAttackDefType.Projectile, angle, seconds)
        // It hurts nobody on its way, and ends on the ground.
        .With(bullet => (bullet.HitTimes, bullet.EndOnWall, bullet.WallMask) = (0, true, LayerMasks.GroundOrObstacle)).Harmless();

    private static Strike Fly(
        string look, EAttackDefType path, float speed, float seconds, float turn = 0, string body = "shot", float size = Slim)
    {
        var bullet = new BulletConfig
        {
            AttackDefType = path,
            Speed = speed,
            TurnRate = turn,
            LifeTime = Ms(seconds),

            // It looks for victims in every step.
            HitTimes = Ms(seconds) / 40,
            HitCount = 1,
            HitCountPerTarget = 1,
            HitFrame = EHitDefnitionFrame.Sphere,
            HitShape = new SphereShapeParams { Radius = size },
            HitFromBullet = true,
            DummySlot = EDummySlotType.Fire,
        };
        if (path is EAttackDefType.Linear or EAttackDefType.Path or EAttackDefType.Missile) (bullet.EndOnWall, bullet.WallMask) = (true, LayerMasks.Walls);
        return new Strike(bullet)
            .When(new BulletCreateEvent(), Carry($"fx/{body}/{look}"))
            .When(new BulletHitEvent(), Show($"fx/hit/{look}", ELogicEffectBindMode.HIT_POINT), Play("snd/hit-light", ELogicSoundBindMode.HIT_POINT))
            .When(new BulletHitColliderEvent(), Show("fx/wall-hit", ELogicEffectBindMode.HIT_COLLIDER_POINT));
    }

    /// <summary>Where it begins, and the measures of its flight.</summary>
    private Strike Places(params ReadOnlySpan<(float X, float Y, float Z)> places)
    {
        foreach (var (x, y, z) in places) Bullet.Offsets.Add(new BulletOffset { Position = new(x, y, z) });
        return this;
    }

    private Strike Yaw(float degrees) => With(bullet => bullet.Offsets[0].Rotation = new(0, degrees, 0));
}
