namespace Content;

/// <summary>
/// Movements of Pepper, who throws fire with a pan: from the right, from the left, then during a turn. A pepper mill is in the left hand. The hat is the bone
/// Hair, and the bow of the apron the bone Cape.
/// </summary>
public sealed class Cook : Fighter
{
    public const Bone Hat = Bone.Hair, ApronBow = Bone.Cape;

    protected override bool HoldsWeaponAhead => true;

    /// <summary>Holds the pan level, and tosses it a little with each breath.</summary>
    protected override Pose Idle(Pose p, float t)
    {
        float breath = Wave(turns: t * 0.6f), toss = MathF.Max(Wave(turns: t * 0.6f + 0.1f), 0);
        p[Bone.Body].Scale = Scaled(width: 1 + breath * 0.012f, height: 1 + breath * 0.025f);
        p[Bone.Body].Angles = Turned(left: 6, leanRight: breath * 2);
        p[Bone.Head].Angles = Turned(back: 18 - breath * 2, right: 6 - Wave(turns: t * 0.2f) * 6, leanRight: 3);
        p[Bone.ArmR].Angles = Swung(forward: 44 + toss * 8, right: 6);
        p[Bone.HandR].Angles = Swung(back: 10);
        p[Bone.Tool].Angles = Turned(forward: 30 + toss * 10, right: 42);
        p[Bone.ArmL].Angles = Swung(forward: 30, left: 4 + breath * 4);
        p[Bone.LegL].Angles = Swung(left: 6);
        p[Bone.LegR].Angles = Swung(right: 6);
        p[ApronBow].Angles = Turned(forward: 4 + breath * 5);
        p[Hat].Angles = Turned(forward: Wave(turns: t * 0.6f - 0.15f) * 3, leanRight: Wave(turns: t * 0.6f - 0.1f) * 2);
        return p;
    }

    /// <summary>In portraits, the pan points at the viewer.</summary>
    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.Head].Angles = Turned(back: 2, left: 4, leanRight: 5);
        p[Bone.ArmR].Angles = Swung(forward: 40, right: 16);
        p[Bone.Tool].Angles = Turned(forward: 30, right: 14);
        p[Bone.ArmL].Angles = Swung(forward: 30, left: 20);
    }

    /// <summary>Runs with light steps and holds the pan high, so that nothing spills.</summary>
    protected override Pose Run(Pose p, float t)
    {
        var step = Stride(p, t, legAngle: 56, bounce: 0.11f);
        p[Bone.Body].Angles = Turned(forward: 12, left: step * 8, leanRight: step * 4);
        p[Bone.Head].Angles = Turned(back: 22, right: step * 6, leanLeft: step * 4);
        p[Bone.ArmR].Angles = Swung(forward: 70, right: 52);
        p[Bone.HandR].Angles = Swung(back: 20);
        p[Bone.Tool].Angles = Turned(forward: 50, right: 46, leanRight: 30);
        p[Bone.ArmL].Angles = Swung(back: step * 44, left: 24);
        p[ApronBow].Angles = Turned(forward: 20 + step * 10);
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var windUp = Plateau(progress, from: 0, full: 0.28f, fall: 0.36f, to: 0.50f);
        var hit = Plateau(progress, from: 0.36f, full: 0.50f, fall: 0.74f, to: 1);
        var side = step == 1 ? -1 : 1; // the second blow comes from the left
        p[Hat].Angles = Turned(forward: 16 * hit - 10 * windUp, leanRight: side * 8 * (windUp - hit));
        p[ApronBow].Angles = Turned(forward: 4 + 24 * hit);
        p[Bone.LegL].Angles = Swung(forward: side * 26 * hit, left: 8);
        p[Bone.LegR].Angles = Swung(back: side * 24 * hit, right: 8);
        if (step == 2) return Whirl(p, progress); // legs, hat and bow move as in the first blow
        p.Combine((PanLow, windUp), (PanHigh, hit), (Stance, 1));
        if (step == 1) p.TurnOtherWay(Bone.Body, Bone.Head, Bone.ArmR, Bone.Tool);
        p[Bone.Tool].Angles += Turned(right: 14 * hit);
        return p;
    }

    // First blow: the pan comes from the right. The second one turns the other way. Wind-up (PanLow) and hit (PanHigh) are added to the stance.

    private static readonly KeyPose Stance = new()
    {
        Head = Turned(back: 24),
        ArmR = Swung(forward: 30),
        Tool = Turned(forward: 10),
        ArmL = Swung(forward: 30),
    };

    /// <summary>The body turns away from the enemy, and the pan goes down low.</summary>
    private static readonly KeyPose PanLow = new()
    {
        Body = Turned(forward: 12, right: 42),
        Head = Turned(left: 34),
        ArmR = Swung(forward: 30).Turned(right: 30),
        Tool = Turned(forward: 50, right: 40),
    };

    /// <summary>The pan has come up beside the head, and throws the fire ahead.</summary>
    private static readonly KeyPose PanHigh = new()
    {
        Body = Turned(back: 4, left: 40),
        Head = Turned(right: 32),
        ArmR = Swung(forward: 62, right: 34).Turned(left: 12),
        Tool = Turned(forward: 36, left: 10),
        ArmL = Swung(back: 20, left: 30),
    };

    /// <summary>The third blow: a whole turn in the air, with both arms out.</summary>
    private static Pose Whirl(Pose p, float progress)
    {
        var turn = Ease(progress, from: 0.12f, to: 0.60f);
        p.Combine((WhirlStance, 1), (ArmsOut, Arc(turn)));
        p[Bone.Root].Angles = Turned(left: 360 * turn);
        p[Bone.Root].Offset = Up(0.22f * Peak(progress, from: 0.1f, top: 0.35f, to: 0.58f));
        return p;
    }

    private static readonly KeyPose WhirlStance = new() { ArmR = Swung(forward: 70), Tool = Turned(forward: 64), ArmL = Swung(forward: 20) };
    private static readonly KeyPose ArmsOut = new() { ArmR = Swung(right: 50), Tool = Turned(right: 60), ArmL = Swung(left: 60) };

    /// <summary>Grinds pepper into the pan, then leans back from it while the whole dish bursts into flames.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        var grind = Plateau(progress, from: 0.02f, full: 0.14f, fall: 0.44f, to: 0.54f);
        var burst = Plateau(progress, from: 0.54f, full: 0.62f, fall: 0.88f, to: 1);
        p.Combine((Grind, grind), (Burst, burst), (MillTurn, Wave(turns: progress * 8) * grind), (CookStance, 1));
        p[Bone.Root].Offset = Up(0.16f * Peak(progress, from: 0.54f, top: 0.64f, to: 0.78f)).Back(0.10f * burst);
        return p;
    }

    private static readonly KeyPose CookStance = new()
    {
        Head = Turned(back: 14),
        ArmR = Swung(forward: 30),
        Tool = Turned(forward: 10),
        ArmL = Swung(forward: 20),
    };

    /// <summary>The pan is in front of the body, and the pepper mill above it.</summary>
    private static readonly KeyPose Grind = new()
    {
        Body = Turned(forward: 10),
        ArmR = Swung(forward: 62).Turned(left: 34),
        Tool = Turned(forward: 64, left: 6),
        ArmL = Swung(forward: 96).Turned(right: 38),
        HandL = Turned(forward: 40),
        Hair = Turned(back: 8),
    };

    /// <summary>The mill turns to and fro, and the head with it.</summary>
    private static readonly KeyPose MillTurn = new() { Head = Turned(leanRight: 6), HandL = Turned(left: 24), Hair = Turned(leanRight: 5) };

    /// <summary>The body bends back, and both hands are up. The pan points away, to the right.</summary>
    private static readonly KeyPose Burst = new()
    {
        Body = Turned(back: 20),
        Head = Turned(back: 4),
        ArmR = Swung(forward: 120, right: 16),
        Tool = Turned(forward: 110),
        ArmL = Swung(forward: 90, left: 40),
        Hair = Turned(back: 18),
    };
}
