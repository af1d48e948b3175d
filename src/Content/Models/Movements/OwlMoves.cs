namespace Content;

/// <summary>
/// Movements of the storm owl, which fights from the air. Each blow passes through two key poses, a wind-up and a hit. They are added to a stance in the air:
/// they say how far each part moves from there.
/// </summary>
public static class OwlMoves
{
    /// <summary>Rises and sinks with each beat of the wings, and looks around. The wings bend a little later than the body.</summary>
    public static Pose Hover(Pose p, float t)
    {
        float beat = Wave(turns: t * 0.7f), lateBeat = Wave(turns: t * 0.7f - 0.12f), look = Wave(turns: t * 0.14f);
        p[Bone.Root].Offset = Up(0.30f - beat * 0.10f);
        p[Bone.Body].Angles = Turned(forward: 4 + beat * 3);
        p[Bone.Head].Angles = Turned(back: 12 + beat * 3, left: look * 26, leanRight: look * 12);
        p[Bone.WingL].Angles = Turned(left: 6, leanRight: 4 + lateBeat * 20);
        p[Bone.WingR].Angles = Turned(right: 6, leanLeft: 4 + lateBeat * 20);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = Swung(back: 18 + beat * 8);
        p[Bone.Tail].Angles = Turned(forward: beat * -8);
        return p;
    }

    /// <summary>Rises high, then lands on both feet.</summary>
    public static Pose Slam(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = Squash(-0.05f * windUp + 0.12f * hit);
        return p.Combine((InTheAir with { LegL = Swung(left: 8), LegR = Swung(right: 8) }, 1), (SlamWindUp, windUp), (SlamHit, hit));
    }

    /// <summary>The wings are over the head, and the claws point ahead.</summary>
    private static readonly KeyPose SlamWindUp = new()
    {
        Offset = Up(0.55f),
        Body = Turned(back: 18),
        Head = Turned(forward: 8),
        WingL = Turned(leanRight: 56),
        WingR = Turned(leanLeft: 56),
        LegL = Swung(forward: 56),
        LegR = Swung(forward: 56),
        Tail = Turned(back: 20),
    };

    /// <summary>The owl is on the ground, with its wings flat.</summary>
    private static readonly KeyPose SlamHit = new()
    {
        Offset = Down(0.30f),
        Body = Turned(forward: 8),
        Head = Turned(back: 20),
        WingL = Turned(leanLeft: 22),
        WingR = Turned(leanRight: 22),
        Tail = Turned(forward: 24),
    };

    /// <summary>Turns away, then sweeps the right wing across the whole front.</summary>
    public static Pose Sweep(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        return p.Combine((SweepStance, 1), (SweepWindUp, windUp), (SweepHit, hit));
    }

    /// <summary>The owl is in the air, with its legs back.</summary>
    private static readonly KeyPose SweepStance = new()
    {
        Offset = Up(0.25f),
        Head = Turned(back: 12),
        LegL = Swung(back: 20),
        LegR = Swung(back: 20),
    };

    /// <summary>The body is turned to the right, with the right wing far back. The head still looks ahead.</summary>
    private static readonly KeyPose SweepWindUp = new()
    {
        Body = Turned(right: 44, leanLeft: 16),
        Head = Turned(left: 40),
        WingL = Turned(left: 20, leanLeft: 14),
        WingR = Turned(right: 30, leanLeft: 26),
        Tail = Turned(left: 24),
    };

    /// <summary>The body is turned to the left, with the right wing ahead.</summary>
    private static readonly KeyPose SweepHit = new()
    {
        Body = Turned(left: 42, leanRight: 10),
        Head = Turned(right: 34),
        WingL = Turned(left: 34, leanRight: 20),
        WingR = Turned(left: 52, leanRight: 8),
        Tail = Turned(right: 30),
    };

    /// <summary>Trembles with folded wings, then dives, beak first.</summary>
    public static Pose Charge(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p.Combine((InTheAir, 1), (ChargeWindUp, windUp), (ChargeHit, hit));
        p[Bone.Body].Angles.Z = windUp * Wave(turns: progress * 16) * 3; // trembles from side to side
        return p;
    }

    /// <summary>The owl is close to the ground and a little back, with its wings folded back.</summary>
    private static readonly KeyPose ChargeWindUp = new()
    {
        Offset = Down(0.25f).Back(0.30f),
        Body = Turned(forward: 22),
        Head = Turned(back: 30),
        WingL = Turned(left: 62, leanRight: 22),
        WingR = Turned(right: 62, leanLeft: 22),
        LegL = Swung(back: 10),
        LegR = Swung(back: 10),
    };

    /// <summary>The body lies in the air, and the beak points ahead.</summary>
    private static readonly KeyPose ChargeHit = new()
    {
        Offset = Up(0.35f).Ahead(0.10f),
        Body = Turned(forward: 62),
        Head = Turned(back: 52),
        WingL = Turned(left: 38, leanLeft: 8),
        WingR = Turned(right: 38, leanRight: 8),
        LegL = Swung(back: 50),
        LegR = Swung(back: 50),
    };

    /// <summary>The height at which the owl hovers.</summary>
    private static readonly KeyPose InTheAir = new() { Offset = Up(0.30f) };
}
