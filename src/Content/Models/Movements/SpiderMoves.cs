namespace Content;

/// <summary>
/// Movements of the spider queen. Her four pairs of legs are the bones Arm, Wing, Leg and Foot, from front to back. Below the knee, the front legs are
/// Hand. Each blow has a wind-up and a hit, whose key poses follow it.
/// </summary>
public static class SpiderMoves
{
    public const Bone Abdomen = Bone.Tail;

    /// <summary>Looks around, and moves her front legs in turn.</summary>
    public static Pose Idle(Pose p, float t)
    {
        var breath = Wave(turns: t * 0.45f);
        p[Bone.Body].Offset = Up(breath * 0.04f);
        p[Bone.Head].Angles = Turned(back: 16 - breath * 3, left: Wave(turns: t * 0.2f) * 14, leanRight: Wave(turns: t * 0.3f) * 5);
        p[Abdomen].Angles = Turned(forward: breath * 4, leanRight: Wave(turns: t * 0.3f) * 4);
        p[Bone.ArmL].Angles = Swung(forward: 10 + breath * 5, left: 8 + breath * 5);
        p[Bone.ArmR].Angles = Swung(forward: 10 - breath * 5, right: 8 - breath * 5);
        return p;
    }

    /// <summary>Four legs step while the other four stand: neighbours and opposites take turns.</summary>
    public static Pose Walk(Pose p, float t)
    {
        float step = Wave(turns: t * 1.5f), lift = Wave(turns: t * 1.5f + 0.25f);
        float first = MathF.Max(lift, 0) * 14, second = MathF.Max(-lift, 0) * 14; // degrees by which the legs of both groups are raised
        p[Bone.Body].Offset = Up(MathF.Abs(step) * 0.06f);
        p[Bone.Body].Angles = Turned(left: step * 4, leanRight: step * 3);
        p[Bone.Head].Angles = Turned(back: 10, left: step * -5);
        p[Abdomen].Angles = Turned(leanRight: lift * 6);

        p[Bone.ArmL].Angles = p[Bone.LegL].Angles = Turned(left: step * 16, leanRight: first);
        p[Bone.WingL].Angles = Turned(right: step * 16, leanRight: second);
        p[Bone.FootL].Angles = Turned(right: step * 30, leanRight: second);

        p[Bone.ArmR].Angles = p[Bone.LegR].Angles = Turned(left: step * 16, leanLeft: second);
        p[Bone.WingR].Angles = Turned(right: step * 16, leanLeft: first);
        p[Bone.FootR].Angles = Turned(right: step * 30, leanLeft: first);
        return p;
    }

    /// <summary>Rises with both front legs high, then stabs them into the ground.</summary>
    public static Pose Slam(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Offset = Up(0.30f * windUp - 0.16f * hit).Ahead(0.14f * hit); // the legs stay where they are
        return p.Combine((SlamWindUp, windUp), (SlamHit, hit));
    }

    private static readonly KeyPose SlamWindUp = new()
    {
        Body = Turned(back: 30),
        Head = Turned(forward: 10),
        Tail = Turned(forward: 24),
        ArmL = Turned(back: 58, leanRight: 46),
        ArmR = Turned(back: 58, leanLeft: 46),
        HandL = Swung(forward: 40),
        HandR = Swung(forward: 40),
        WingL = Turned(leanRight: 16),
        WingR = Turned(leanLeft: 16),
    };

    private static readonly KeyPose SlamHit = new()
    {
        Body = Turned(forward: 16),
        Head = Turned(back: 26),
        Tail = Turned(back: 30),
        ArmL = Turned(forward: 6, right: 14),
        ArmR = Turned(forward: 6, left: 14),
        HandL = Swung(back: 12),
        HandR = Swung(back: 12),
    };

    /// <summary>Turns away and lifts the right front leg like a scythe, then sweeps from right to left.</summary>
    public static Pose Sweep(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Offset = Up(0.10f * windUp);
        return p.Combine((new() { Head = Turned(back: 10) }, 1), (SweepWindUp, windUp), (SweepHit, hit));
    }

    private static readonly KeyPose SweepWindUp = new()
    {
        Body = Turned(right: 46, leanLeft: 10),
        Head = Turned(left: 40),
        Tail = Turned(left: 30),
        ArmL = Turned(leanRight: 12),
        ArmR = Turned(back: 20, right: 46, leanLeft: 50),
        HandR = Swung(right: 50),
    };

    private static readonly KeyPose SweepHit = new()
    {
        Body = Turned(left: 48, leanRight: 8),
        Head = Turned(right: 36),
        Tail = Turned(right: 34),
        ArmL = Turned(left: 26, leanRight: 20),
        ArmR = Turned(left: 56, leanLeft: 26),
        HandR = Swung(right: 50),
    };

    /// <summary>Ducks flat on the ground and trembles, then leaps with the front legs stretched ahead.</summary>
    public static Pose Charge(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Offset = Down(0.42f * windUp);
        p.Combine((ChargeWindUp, windUp), (ChargeHit, hit));
        p[Bone.Body].Angles.Z = windUp * Wave(turns: progress * 16) * 3; // trembles from side to side
        return p;
    }

    private static readonly KeyPose ChargeWindUp = new()
    {
        Offset = Back(0.26f),
        Body = Turned(forward: 8),
        Head = Turned(back: 16),
        Tail = Turned(back: 26),
        ArmL = Turned(leanRight: 20),
        ArmR = Turned(leanLeft: 20),
        WingL = Turned(leanRight: 22),
        WingR = Turned(leanLeft: 22),
    };

    private static readonly KeyPose ChargeHit = new()
    {
        Offset = Up(0.42f).Ahead(0.30f),
        Body = Turned(back: 10),
        Head = Turned(back: 4),
        Tail = Turned(forward: 30),
        ArmL = Turned(back: 50, right: 18),
        ArmR = Turned(back: 50, left: 18),
        HandL = Swung(forward: 46),
        HandR = Swung(forward: 46),
        WingL = Turned(right: 34, leanRight: 10),
        WingR = Turned(left: 34, leanLeft: 10),
        LegL = Turned(left: 34, leanLeft: 16),
        LegR = Turned(right: 34, leanRight: 16),
    };
}
