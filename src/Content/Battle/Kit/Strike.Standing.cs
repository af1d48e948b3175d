using Data;
using Engine;
using static Content.BulletPart;

namespace Content;

// What strikes on the spot. "Ahead" is how far in front of its caster its middle lies.
internal sealed partial class Strike
{
    private const float Moment = 0.2f;

    /// <summary>How wide most are. Rings also hurt whoever stands half a body beside them, pools a whole one.</summary>
    private const float Body = 1;

    /// <summary>How far the effects of strikes are seen. Whoever strikes further, or less far, has them in his size.</summary>
    private static readonly Dictionary<string, float> Reaches = new()
    {
        ["slash"] = 1.8f, ["blast"] = 3, ["ring"] = 4, ["breath"] = 4, ["sweep"] = 5.6f, ["sweep/wide"] = 5.6f, ["row"] = 6, ["pool"] = 1.5f,
        ["trail"] = 1.4f, ["reach"] = 4,
    };

    /// <summary>A cut of a blade, which goes along with whoever holds it.</summary>
    /// <param name="look">Of its effects.</param>
    /// <param name="reach">How far in front of the middle of its caster.</param>
    public static Strike Slash(string look, float reach = 2.5f) =>
        Stand(look, new CubeShapeParams { Width = 2, Height = 2, Length = reach }, reach / 2)
            .With(bullet => (bullet.FollowPosition, bullet.FollowRotation, bullet.HitStopTime) = (true, true, 40))
            // Its arc ends where the cut does.
            .When(new BulletCreateEvent(), Show($"fx/slash/{look}", place: new(0, 0, reach / 2 - Reaches["slash"])));

    /// <summary>The body itself: whoever is in the way of a charge.</summary>
    public static Strike Ram(string look, float width, float seconds)
    {
        var ram = Stand(look, new CubeShapeParams { Width = width, Height = 2, Length = width }, 0.5f)
            .With(bullet => (bullet.FollowPosition, bullet.FollowRotation) = (true, true)).Lasts(seconds);
        return ram.When(new BulletCreateEvent(), Carry(ram.Sized("trail", look, width)));
    }

    /// <summary>Bursts, and grows while it does.</summary>
    public static Strike Blast(string look, float radius, float ahead = 0)
    {
        var blast = Stand(look, new SphereShapeParams { Radius = radius }, ahead).Lasts(Moment).Shakes();
        var start = blast.Bullet.Offsets[0];
        start.Scale = new(1, 1, 0.5f);
        foreach (var (time, size) in new[] { (0.5f, 0.8f), (1f, 1f) })
            blast.Bullet.Offsets.Add(new BulletOffset { Time = time, Position = start.Position, Scale = new(1, 1, size) });
        return blast.Shows("blast", look, radius).When(new BulletCreateEvent(), Play(look == "foe" ? "snd/hit-heavy" : $"snd/{look}-hit"));
    }

    /// <summary>Runs outwards over the ground, all round.</summary>
    /// <param name="look">Of its effects.</param>
    /// <param name="radius">How far it reaches.</param>
    /// <param name="seen">How far one sees it, when that is not as far.</param>
    public static Strike Ring(string look, float radius = 4, float? seen = null) =>
        Stand(look, Circle(radius), 0).Shakes().Shows("ring", look, seen ?? radius + Body / 2).Sounds(look);

    /// <summary>Moves those whom a ring has struck: all that one sees of it is how they fly.</summary>
    public static Strike Shove(float radius = 4) => new Strike(new BulletConfig
    {
        LifeTime = Ms(Moment), HitTimes = 1, HitCountPerTarget = 1, HitFrame = EHitDefnitionFrame.Ring, HitShape = Circle(radius),
    }).Harmless();

    /// <summary>A breath of fire, a sweep of a wing: half a circle or less.</summary>
    /// <param name="look">Of its effects.</param>
    /// <param name="radius">How far it reaches.</param>
    /// <param name="angle">Degrees from its middle to each side.</param>
    /// <param name="effect">Its picture.</param>
    public static Strike Sweep(string look, float radius = 3, float angle = 45, string effect = "breath") =>
        Stand(look, new FanShapeParams { Radius = radius, Height = 2, StartAngle = -angle, EndAngle = angle }, 0).Shows(effect, look, radius);

    /// <summary>A row of something that breaks out of the ground.</summary>
    public static Strike Row(string look, float width, float length) =>
        Stand(look, new CubeShapeParams { Width = width, Height = 2, Length = length }, length / 2)
            .Shakes().Shows("row", look, length, -length / 2).Sounds(look);

    /// <summary>Goes through everybody up to the next wall, several times.</summary>
    public static Strike Beam(string look, float length = 12) => Stand(look, new LaserShapeParams { Width = 0.5f, Height = 1, Length = length }, 0)
        .With(bullet => (bullet.WallMask, bullet.DummySlot) = (LayerMasks.Walls, EDummySlotType.Fire)).Lasts(0.4f).Ticks(4)
        .When(new BulletStartEvent(), new BulletPlayLaserEffectParams
        {
            LineEffect = $"fx/beam/line/{look}", StartEffect = $"fx/beam/start/{look}", EndEffect = $"fx/beam/end/{look}",
        });

    /// <summary>Stays on the ground and hurts whoever stands in it, twice a second.</summary>
    public static Strike Pool(string look, float radius, float seconds)
    {
        // Foes have to be fair: a ball hurts nobody beside it.
        var isFair = look == "foe";
        HitShapeParams shape = isFair ? new SphereShapeParams { Radius = radius } : new CylinderShapeParams { Radius = radius, Height = 1 };
        var pool = Stand(look, shape, 0).With(bullet => bullet.SnapToGround = true).Lasts(seconds).Ticks((int)(seconds * 2));
        return pool.When(new BulletCreateEvent(), Carry(pool.Sized("pool", look, isFair ? radius : radius + Body))).Sounds(look);
    }

    /// <summary>Seen by all, felt by nobody.</summary>
    public static Strike Sight(string effect, string sound) => new Strike(new BulletConfig { LifeTime = 1500, FollowPosition = true })
        .When(new BulletCreateEvent(), Carry(effect), new BulletPlaySoundParams { SoundName = sound, FollowType = EAudioFollowType.Pos });

    /// <summary>Shows how far something reaches that is no blow.</summary>
    public static Strike Reach(string look, float radius) =>
        new Strike(new BulletConfig { LifeTime = Ms(Moment) }).Shows("reach", look, radius).Sounds(look);

    private static Strike Stand(string look, HitShapeParams shape, float ahead) => new Strike(new BulletConfig
    {
        LifeTime = Ms(Moment),
        HitTimes = 1,
        HitCountPerTarget = 1,
        HitFrame = FrameOf(shape),
        HitShape = shape,
        Offsets = [new BulletOffset { Position = new(0, 0, ahead) }],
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

    /// <summary>An effect as large as the strike.</summary>
    /// <param name="effect">Its shape.</param>
    /// <param name="look">See above.</param>
    /// <param name="reach">How far the strike reaches.</param>
    /// <param name="ahead">From the middle of the strike.</param>
    private Strike Shows(string effect, string look, float reach, float ahead = 0) =>
        When(new BulletCreateEvent(), Show(Sized(effect, look, reach), place: new(0, 0, ahead)));

    private string Sized(string effect, string look, float reach)
    {
        var (usual, size) = ($"fx/{effect}/{look}", (int)MathF.Round(100 * reach / Reaches[effect]));
        if (size == 100) return usual;
        Pictures[$"{usual}/{size}"] = (usual, size);
        return $"{usual}/{size}";
    }

    private Strike Shakes() => When(new BulletCreateEvent(), Shake());
}
