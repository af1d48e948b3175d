namespace Content;

/// <summary>
/// Movements of elites and bosses. The player must recognise each blow from above before it lands: for a slam the whole body goes up, for a sweep it turns
/// away, for a charge it ducks. All blows have the same timing (see <see cref="Motion.BlowTiming"/>): the giant winds up, then it hits. For both there is a key
/// pose, which says how far the bones turn until then.
/// </summary>
public static class GiantMoves
{
    /// <summary>At rest: the giant breathes heavily and holds its arms away from the body.</summary>
    public static Pose Idle(Pose p, float t)
    {
        var breath = Wave(turns: t * 0.4f);
        p[Bone.Body].Scale = new(1 + breath * 0.012f, 1 + breath * 0.022f, 1 + breath * 0.012f);
        p[Bone.Body].Angles = Turned(back: 3 - breath * 2);
        p[Bone.Head].Angles = Turned(back: 12 - breath * 3, left: Wave(turns: t * 0.15f) * 10);
        p[Bone.ArmL].Angles = Swung(forward: 14 + breath * 4, left: 10 + breath * 4);
        p[Bone.ArmR].Angles = Swung(forward: 14 - breath * 4, right: 10 + breath * 4);
        p[Bone.Tail].Angles = Turned(left: breath * 10);
        return p;
    }

    /// <summary>The drake at rest: head up, wings spread, claws out.</summary>
    public static Pose DrakeIdle(Pose p, float t)
    {
        var breath = Wave(turns: t * 0.4f);
        p[Bone.Body].Angles = Turned(back: 4 - breath * 2);
        p[Bone.Head].Angles = Turned(back: 14 - breath * 4, leanRight: breath * 3);
        p[Bone.ArmL].Angles = Swung(forward: 22, left: 16 + breath * 5);
        p[Bone.ArmR].Angles = Swung(forward: 22, right: 16 + breath * 5);
        p[Bone.WingL].Angles = Turned(right: 4, leanRight: 4 + breath * 8);
        p[Bone.WingR].Angles = Turned(left: 4, leanLeft: 4 + breath * 8);
        p[Bone.Tail].Angles = Turned(left: breath * 10);
        return p;
    }

    /// <summary>Walks: every step squashes the heavy body a little.</summary>
    public static Pose Walk(Pose p, float t)
    {
        var step = Wave(turns: t * 0.9f);
        var land = MathF.Pow(MathF.Abs(Wave(turns: t * 0.9f + 0.25f)), 6); // the power keeps it near 0, except when a foot lands
        p[Bone.Root].Offset = Up(MathF.Abs(step) * 0.10f);
        p[Bone.Body].Angles = Turned(forward: 7, left: step * 9, leanRight: step * 7);
        p[Bone.Body].Scale = Squash(land * 0.05f);
        p[Bone.Head].Angles = Turned(back: 16, right: step * 8, leanLeft: step * 5);
        p[Bone.LegL].Angles = Swung(back: step * 36);
        p[Bone.LegR].Angles = Swung(forward: step * 36);
        p[Bone.ArmL].Angles = Swung(forward: 12 + step * 26, left: 14);
        p[Bone.ArmR].Angles = Swung(forward: 12 - step * 26, right: 14);
        p[Bone.Tail].Angles = Turned(left: step * 14);
        return p;
    }

    /// <summary>Raises both fists over the head, then hits the ground ahead.</summary>
    public static Pose Slam(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = Squash(0.12f * hit - 0.06f * windUp);
        return p.Combine((LegsApart, 1), (FistsRaised, windUp), (FistsDown, hit), (Shaking, windUp * Wave(turns: progress * 16)));
    }

    /// <summary>Turns away and stretches the right arm far back, then swings it forward in a half circle.</summary>
    public static Pose Sweep(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        return p.Combine((SweepStance, 1), (TurnedAway, windUp), (SwungAround, hit), (ArmLifted, windUp + hit), (Shaking, windUp * Wave(turns: progress * 16)));
    }

    /// <summary>Ducks with the arms back, then rushes ahead, the right shoulder first.</summary>
    public static Pose Charge(Pose p, float progress) => Rush(p, progress, Ducked, RightShoulderAhead);

    private static Pose Rush(Pose p, float progress, KeyPose ducked, KeyPose ahead)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = Squash(0.12f * windUp - 0.06f * hit);
        return p.Combine((LegsApart, 1), (ducked, windUp), (ahead, hit), (WingsBack, windUp + hit), (Trembling, windUp * Wave(turns: progress * 16)));
    }

    // The same with a heavy weapon (Tool) in the right hand.

    /// <summary>While the giant stands or walks, the weapon points ahead.</summary>
    public static Movement WithWeapon(Movement movement) => (p, t) =>
    {
        movement(p, t);
        p[Bone.Tool].Angles = Turned(forward: 4, right: 26);
        return p;
    };

    /// <summary>In portraits, the end of the weapon is raised. Otherwise it would point at the viewer, who could not tell what it is.</summary>
    public static Pose ShowWeapon(Pose p, float t)
    {
        Idle(p, t);
        p[Bone.Tool].Angles = Turned(back: 50, right: 44);
        return p;
    }

    /// <summary>The weapon hits the ground.</summary>
    public static Pose SlamWithWeapon(Pose p, float progress)
    {
        var (_, hit) = BlowTiming(progress);
        p[Bone.Tool].Angles = Turned(forward: 70 * hit);
        return Slam(p, progress);
    }

    /// <summary>The weapon lengthens the arm.</summary>
    public static Pose SweepWithWeapon(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Tool].Angles = Turned(forward: 78 * (windUp + hit));
        return Sweep(p, progress);
    }

    /// <summary>Here the left shoulder goes first, so that the weapon can trail behind.</summary>
    public static Pose ChargeWithWeapon(Pose p, float progress) => Rush(p, progress, DuckedWithWeapon, LeftShoulderAhead);

    /// <summary>During the wind-up, a loose part on the head shakes: the hammer of an alarm clock, a ribbon.</summary>
    private static readonly KeyPose Shaking = new() { Hair = Turned(leanRight: 30) };

    private static readonly KeyPose LegsApart = new() { LegL = Swung(left: 8), LegR = Swung(right: 8) };

    // Slam.

    /// <summary>The giant jumps up and leans back, both fists above the head.</summary>
    private static readonly KeyPose FistsRaised = new()
    {
        Offset = Up(0.30f).Back(0.10f),
        Body = Turned(back: 16),
        Head = Turned(back: 10),
        ArmL = Swung(forward: 165, left: 16),
        ArmR = Swung(forward: 165, right: 16),
        LegL = Swung(forward: 14),
        LegR = Swung(back: 18),
        Tail = Turned(back: 20),
        WingL = Turned(leanRight: 24),
        WingR = Turned(leanLeft: 24),
    };

    /// <summary>The giant bends forward, and its fists are on the ground. The face still looks ahead.</summary>
    private static readonly KeyPose FistsDown = new()
    {
        Offset = Ahead(0.10f),
        Body = Turned(forward: 24),
        Head = Turned(back: 30),
        ArmL = Swung(forward: 62, right: 10),
        ArmR = Swung(forward: 62, left: 10),
        Tail = Turned(forward: 30),
        WingL = Turned(leanLeft: 20),
        WingR = Turned(leanRight: 20),
    };

    // Sweep.

    private static readonly KeyPose SweepStance = new() { Head = Turned(back: 14), LegL = Swung(left: 6), LegR = Swung(right: 6) };

    /// <summary>The body turns to the right, away from the hero. The face still looks ahead.</summary>
    private static readonly KeyPose TurnedAway = new()
    {
        Body = Turned(forward: 4, right: 52, leanLeft: 8),
        Head = Turned(left: 44),
        ArmR = Turned(right: 26),
        ArmL = Swung(forward: 30, left: 22),
        LegL = Swung(forward: 16),
        LegR = Swung(back: 14),
        Tail = Turned(left: 36),
    };

    /// <summary>The body has turned to the left, and the right arm with it.</summary>
    private static readonly KeyPose SwungAround = new()
    {
        Body = Turned(forward: 10, left: 50, leanRight: 6),
        Head = Turned(right: 34),
        ArmR = Turned(left: 62),
        ArmL = Swung(back: 30, left: 34),
        LegL = Swung(back: 10),
        LegR = Swung(forward: 18),
        Tail = Turned(right: 36),
    };

    /// <summary>During the whole blow, the right arm is lifted to the height of the shoulder.</summary>
    private static readonly KeyPose ArmLifted = new() { ArmR = Turned(leanLeft: 84) };

    // Charge.

    /// <summary>The giant ducks, with both arms behind the body.</summary>
    private static readonly KeyPose Ducked = new()
    {
        Offset = Down(0.05f).Back(0.22f),
        Body = Turned(forward: 26),
        Head = Turned(back: 34),
        ArmL = Swung(back: 52, left: 30),
        ArmR = Swung(back: 52, right: 30),
        LegL = Swung(forward: 24),
        LegR = Swung(back: 20),
    };

    private static readonly KeyPose DuckedWithWeapon = Ducked with { Tool = Turned(back: 30) };

    /// <summary>The giant is in the middle of a long step. Its body is turned to the left, and the right arm points ahead.</summary>
    private static readonly KeyPose RightShoulderAhead = new()
    {
        Offset = Up(0.12f).Ahead(0.30f),
        Body = Turned(forward: 34, left: 26),
        Head = Turned(back: 36, right: 22),
        ArmL = Swung(back: 44, left: 16),
        ArmR = Swung(forward: 60, left: 20),
        LegL = Swung(back: 46),
        LegR = Swung(forward: 50),
        Tail = Turned(back: 24),
    };

    /// <summary>The same step with the body turned to the right: the left arm points ahead, the right one pulls the weapon.</summary>
    private static readonly KeyPose LeftShoulderAhead = RightShoulderAhead with
    {
        Body = Turned(forward: 34, right: 26),
        Head = Turned(back: 36, left: 22),
        ArmL = Swung(forward: 58, right: 6),
        ArmR = Swung(back: 46, right: 20),
        Tool = Turned(back: 40),
    };

    /// <summary>During the whole blow, the wings are swept back.</summary>
    private static readonly KeyPose WingsBack = new() { WingL = Turned(left: 40), WingR = Turned(right: 40) };

    /// <summary>During the wind-up, the whole giant trembles with the loose part on its head.</summary>
    private static readonly KeyPose Trembling = Shaking with { Body = Turned(leanRight: 3) };
}
