using Data;
using Engine;
using static Content.BulletPart;

namespace Content;

// Strikes that do not fly. Their distance is that from the caster to the middle of the strike.
internal sealed partial class Strike
{
    /// <summary>Seconds that most of these strikes last.</summary>
    private const float DefaultLifeTime = 0.2f;

    /// <summary>
    /// Width of most units. Rings and pools also hurt units whose middle is up to this distance outside them, so their effects are drawn larger: rings by half
    /// of the width, which is where the bodies of these units begin, pools by all of it.
    /// </summary>
    private const float BodyWidth = 1;

    /// <summary>Reach of each effect in its original size, as a distance in units. For strikes with another reach the effect is resized.</summary>
    private static readonly Dictionary<string, float> EffectReaches = new()
    {
        ["slash"] = 1.8f, ["blast"] = 3, ["ring"] = 4, ["breath"] = 4, ["sweep"] = 5.6f, ["sweep/wide"] = 5.6f, ["row"] = 6, ["pool"] = 1.5f,
        ["trail"] = 1.4f, ["reach"] = 4,
    };

    /// <summary>A cut with a blade. It moves and turns with its caster.</summary>
    /// <param name="look">Last part of the addresses of its effects.</param>
    /// <param name="reach">Distance from the middle of the caster to the end of the cut.</param>
    public static Strike Slash(string look, float reach = 2.5f) =>
        Stand(look, new CubeShapeParams { Width = 2, Height = 2, Length = reach }, reach / 2)
            .With(bullet => (bullet.FollowPosition, bullet.FollowRotation, bullet.HitStopTime) = (true, true, 40))
            // Places the arc of the effect so that it ends where the cut ends.
            .When(new BulletCreateEvent(), Show($"fx/slash/{look}", offset: new(0, 0, reach / 2 - EffectReaches["slash"])));

    /// <summary>A charge that hits everybody who is in the way of the caster's body, but nobody behind the middle of it.</summary>
    public static Strike Ram(string look, float width, float seconds)
    {
        var length = width / 2 + 0.5f; // up to half a unit ahead of the body
        var ram = Stand(look, new CubeShapeParams { Width = width, Height = 2, Length = length }, length / 2)
            .With(bullet => (bullet.FollowPosition, bullet.FollowRotation) = (true, true)).Lasts(seconds);
        return ram.When(new BulletCreateEvent(), Carry(ram.Sized("trail", look, width)));
    }

    /// <summary>An explosion that grows to its full radius.</summary>
    public static Strike Blast(string look, float radius, float distance = 0)
    {
        var blast = Stand(look, new SphereShapeParams { Radius = radius }, distance).Lasts(DefaultLifeTime).Shakes();
        var start = blast.Bullet.Offsets[0];
        start.Scale = RadiusScale(0.5f);
        foreach (var (time, share) in new[] { (0.5f, 0.8f), (1f, 1f) })
            blast.Bullet.Offsets.Add(new BulletOffset { Time = time, Position = start.Position, Scale = RadiusScale(share) });
        return blast.Shows("blast", look, radius).When(new BulletCreateEvent(), Play(look == FoeLook ? "snd/hit-heavy" : $"snd/{look}-hit"));

        // The radius of a sphere follows the scale along z.
        static Vec3Record RadiusScale(float share) => new(1, 1, share);
    }

    /// <summary>A shock wave over the ground, all around the caster.</summary>
    /// <param name="look">Last part of the addresses of its effects.</param>
    /// <param name="radius">Radius in units.</param>
    /// <param name="effectRadius">Radius of the effect, if it is smaller.</param>
    public static Strike Ring(string look, float radius = 4, float? effectRadius = null) =>
        Stand(look, Circle(radius), 0).Shakes().Shows("ring", look, effectRadius ?? radius + BodyWidth / 2).Sounds(look);

    /// <summary>A push for the units that a ring has hit. It has no effect of its own.</summary>
    public static Strike Shove(float radius = 4) => new Strike(new BulletConfig
    {
        LifeTime = Ms(DefaultLifeTime), HitTimes = 1, HitCountPerTarget = 1, HitFrame = EHitDefnitionFrame.Ring, HitShape = Circle(radius),
    }).Harmless();

    /// <summary>A strike on everybody in a sector around the caster, like a breath of fire or a sweep of a wing.</summary>
    /// <param name="look">Last part of the addresses of its effects.</param>
    /// <param name="radius">Radius in units.</param>
    /// <param name="angle">Degrees from its middle to each side.</param>
    /// <param name="effect">Name of its effect.</param>
    public static Strike Sweep(string look, float radius = 3, float angle = 45, string effect = "breath") =>
        Stand(look, new FanShapeParams { Radius = radius, Height = 2, StartAngle = -angle, EndAngle = angle }, 0).Shows(effect, look, radius);

    /// <summary>A row of ice, rock or the like that breaks out of the ground in front of the caster.</summary>
    public static Strike Row(string look, float width, float length) =>
        Stand(look, new CubeShapeParams { Width = width, Height = 2, Length = length }, length / 2)
            .Shakes().Shows("row", look, length, -length / 2).Sounds(look);

    /// <summary>A beam that goes through everybody up to the next wall, and hits each of them four times.</summary>
    public static Strike Beam(string look, float length = 12) => Stand(look, new LaserShapeParams { Width = 0.5f, Height = 1, Length = length }, 0)
        .With(bullet => (bullet.WallMask, bullet.DummySlot) = (LayerMasks.Walls, EDummySlotType.Fire)).Lasts(0.4f).Ticks(4)
        .When(new BulletStartEvent(), new BulletPlayLaserEffectParams
        {
            LineEffect = $"fx/beam/line/{look}", StartEffect = $"fx/beam/start/{look}", EndEffect = $"fx/beam/end/{look}",
        });

    /// <summary>A pool that stays on the ground and hurts everybody who stands in it, twice a second.</summary>
    public static Strike Pool(string look, float radius, float seconds)
    {
        // Pools of monsters are spheres: those hurt only heroes who stand where the player sees the pool.
        var isOfMonster = look == FoeLook;
        HitShapeParams shape = isOfMonster ? new SphereShapeParams { Radius = radius } : new CylinderShapeParams { Radius = radius, Height = 1 };
        var pool = Stand(look, shape, 0).With(bullet => bullet.SnapToGround = true).Lasts(seconds).Ticks((int)(seconds * 2));
        return pool.When(new BulletCreateEvent(), Carry(pool.Sized("pool", look, isOfMonster ? radius : radius + BodyWidth))).Sounds(look);
    }

    /// <summary>An effect with a sound that follows its caster and hits nobody.</summary>
    public static Strike EffectOnly(string effect, string sound) => new Strike(new BulletConfig { LifeTime = 1500, FollowPosition = true })
        .When(new BulletCreateEvent(), Carry(effect), new BulletPlaySoundParams { SoundName = sound, FollowType = EAudioFollowType.Pos });

    /// <summary>An effect that shows the reach of something that hits nobody, for example a buff for all units around.</summary>
    public static Strike RangeMarker(string look, float radius) =>
        new Strike(new BulletConfig { LifeTime = Ms(DefaultLifeTime) }).Shows("reach", look, radius).Sounds(look);

    private static Strike Stand(string look, HitShapeParams shape, float distance) => new Strike(new BulletConfig
    {
        LifeTime = Ms(DefaultLifeTime),
        HitTimes = 1,
        HitCountPerTarget = 1,
        HitFrame = FrameOf(shape),
        HitShape = shape,
        Offsets = [new BulletOffset { Position = new(0, 0, distance) }],
    }).When(new BulletHitEvent(), Show($"fx/hit/{look}", ELogicEffectBindMode.TARGET, new(0, 0.7f, 0)), Play("snd/hit-light", ELogicSoundBindMode.HIT_POINT));

    private static RingShapeParams Circle(float radius) => new() { InnerRadius = 0, RingHeight = 1, OuterRadius = radius };

    private static EHitDefnitionFrame FrameOf(HitShapeParams shape) => shape switch
    {
        CubeShapeParams => EHitDefnitionFrame.Cube,
        SphereShapeParams => EHitDefnitionFrame.Sphere,
        FanShapeParams => EHitDefnitionFrame.Fan,
        LaserShapeParams => EHitDefnitionFrame.Laser,
        CylinderShapeParams => EHitDefnitionFrame.Cylinder,
        _ => EHitDefnitionFrame.Ring,
    };

    /// <summary>Shows an effect in the size of the strike.</summary>
    /// <param name="effect">Name of the effect.</param>
    /// <param name="look">Last part of its address.</param>
    /// <param name="reach">Reach of the strike, in units.</param>
    /// <param name="distance">Distance ahead of the middle of the strike.</param>
    private Strike Shows(string effect, string look, float reach, float distance = 0) =>
        When(new BulletCreateEvent(), Show(Sized(effect, look, reach), offset: new(0, 0, distance)));

    private string Sized(string effect, string look, float reach)
    {
        var usual = $"fx/{effect}/{look}";
        var percent = (int)MathF.Round(100 * reach / EffectReaches[effect]);
        if (percent == 100) return usual;
        ResizedEffects[$"{usual}/{percent}"] = (usual, percent);
        return $"{usual}/{percent}";
    }

    private Strike Shakes() => When(new BulletCreateEvent(), Shake());
}
