namespace Content;

/// <summary>Movements of Kite, who stands low and sideways: a cut across, a cut back, then a whole turn in the air.</summary>
public sealed class Duelist : Fighter
{
    protected override bool HoldsWeaponAhead => true;

    protected override Pose Idle(Pose p, float t)
    {
        var breath = Wave(turns: t * 0.6f);
        p.Combine((Stance, 1), (Breath, breath));
        p[Bone.Body].Scale = Scaled(width: 1 + breath * 0.01f, height: 1 + breath * 0.022f);
        p[Bone.Head].Angles += Turned(left: Wave(turns: t * 0.17f) * 6);
        Flutter(p, t, speed: 0.5f, degrees: 6);
        return p;
    }

    /// <summary>The right shoulder is ahead, and the blade points at the enemy. The left arm is behind the back.</summary>
    private static readonly KeyPose Stance = new()
    {
        Body = Turned(forward: 6, right: 22),
        Head = Turned(back: 21, left: 18),
        ArmR = Swung(forward: 34, right: 8).Turned(left: 6),
        HandR = Swung(forward: 10),
        Tool = Turned(forward: 26, right: 30),
        ArmL = Swung(back: 34, left: 18),
        LegL = Swung(forward: 14, left: 10),
        LegR = Swung(back: 16, right: 10),
    };

    private static readonly KeyPose Breath = new() { Head = Turned(forward: 2), ArmR = Swung(right: 3), ArmL = Swung(left: 3) };

    /// <summary>Makes both ends of the scarf (Cape and Tail) flutter, one a little later than the other, and the hair with them.</summary>
    private static void Flutter(Pose p, float t, float speed, float degrees)
    {
        p[Bone.Cape].Angles = Turned(forward: degrees * Wave(turns: t * speed), left: degrees * Wave(turns: t * speed + 0.3f));
        p[Bone.CapeEnd].Angles = Turned(forward: 2 * degrees * Wave(turns: t * speed - 0.2f), left: degrees * Wave(turns: t * speed));
        p[Bone.Tail].Angles = Turned(forward: degrees * Wave(turns: t * speed - 0.15f), left: degrees * Wave(turns: t * speed + 0.15f));
        p[Bone.TailEnd].Angles = Turned(forward: 2 * degrees * Wave(turns: t * speed - 0.35f), left: degrees * Wave(turns: t * speed - 0.15f));
        p[Bone.Hair].Angles = Turned(forward: degrees * 0.6f * Wave(turns: t * speed - 0.1f), leanRight: degrees * 0.5f * Wave(turns: t * speed + 0.2f));
    }

    /// <summary>In portraits, the blade points up beside the head.</summary>
    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.Head].Angles = Turned(back: 2, left: 20, leanRight: 4);
        p[Bone.ArmR].Angles = Swung(forward: 20, right: 10);
        p[Bone.HandR].Angles = Swung(forward: 70);
        p[Bone.Tool].Angles = Turned(leanRight: 24);
    }

    /// <summary>Leans far forward, arms behind, and runs with long, light steps.</summary>
    protected override Pose Run(Pose p, float t)
    {
        var step = Stride(p, t, legAngle: 62, bounce: 0.12f);
        p[Bone.Body].Angles = Turned(forward: 30, left: step * 8);
        p[Bone.Head].Angles = Turned(back: 36, right: step * 6);
        p[Bone.ArmL].Angles = Swung(back: 62, left: 22 + step * 5);
        p[Bone.ArmR].Angles = Swung(back: 58, right: 22 - step * 5);
        p[Bone.HandR].Angles = Swung(back: 10);
        p[Bone.Tool].Angles = Turned(forward: 20, right: 172);
        Flutter(p, t, speed: Pace, degrees: 7);
        p[Bone.Cape].Angles += Turned(back: 22);
        p[Bone.Tail].Angles += Turned(back: 20);
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var windUp = Plateau(progress, from: 0, full: 0.26f, fall: 0.34f, to: 0.48f);
        var hit = Plateau(progress, from: 0.34f, full: 0.48f, fall: 0.74f, to: 1);
        Flutter(p, progress, speed: 1, degrees: 16);
        if (step == 0) return p.Combine((CutStance, 1), (CutWindUp, windUp), (Cut, hit));
        if (step == 1) return p.Combine((CutBackStance, 1), (CutBackWindUp, windUp), (CutBack, hit));

        // Up, once around, and down. The landing squashes the figure.
        var landing = Peak(progress, from: 0.58f, top: 0.64f, to: 0.80f);
        p[Bone.Root].Scale = Scaled(width: 1 + 0.07f * landing, height: 1 - 0.12f * landing);
        return Whirl(p, Ease(progress, from: 0.18f, to: 0.62f), turns: 1, height: 0.55f * Peak(progress, from: 0.12f, top: 0.36f, to: 0.60f));
    }

    // Wind-up and hit are added to the stance: they say how far each part turns from there.

    // First blow: a cut across, with a long step.

    private static readonly KeyPose CutStance = new()
    {
        Body = Turned(forward: 8),
        Head = Turned(back: 28),
        ArmR = Swung(forward: 78),
        Tool = Turned(forward: 78),
        ArmL = Swung(left: 20),
        LegL = Swung(left: 8),
        LegR = Swung(right: 8),
    };

    private static readonly KeyPose CutWindUp = new()
    {
        Offset = Back(0.05f),
        Body = Turned(right: 60),
        Head = Turned(left: 50),
        ArmR = Turned(right: 46),
        Tool = Turned(right: 80),
    };

    private static readonly KeyPose Cut = new()
    {
        Offset = Ahead(0.22f),
        Body = Turned(forward: 12, left: 48),
        Head = Turned(right: 38),
        ArmR = Turned(left: 38),
        Tool = Turned(left: 26),
        ArmL = Swung(back: 46, left: 40),
        LegL = Swung(forward: 44),
        LegR = Swung(back: 40),
    };

    // Second blow: a cut back, from below.

    private static readonly KeyPose CutBackStance = new()
    {
        Head = Turned(back: 28),
        Tool = Turned(forward: 70),
        ArmL = Swung(left: 30),
        LegL = Swung(left: 8),
        LegR = Swung(right: 8),
    };

    private static readonly KeyPose CutBackWindUp = new()
    {
        Body = Turned(forward: 16, left: 54),
        Head = Turned(right: 42),
        ArmR = Swung(forward: 60).Turned(left: 52),
        Tool = Turned(left: 60),
        ArmL = Swung(forward: 30),
    };

    private static readonly KeyPose CutBack = new()
    {
        Offset = Up(0.04f).Ahead(0.16f),
        Body = Turned(back: 6, right: 58),
        Head = Turned(left: 46),
        ArmR = Swung(forward: 96).Turned(right: 50),
        Tool = Turned(right: 60),
        ArmL = Swung(back: 30, left: 30),
        LegL = Swung(back: 34),
        LegR = Swung(forward: 40),
    };

    /// <summary>Turns around this often while the share of the turn goes from 0 to 1. Arms and legs are spread widest halfway.</summary>
    private static Pose Whirl(Pose p, float share, int turns, float height)
    {
        p.Combine((Stance, 1), (Spread, Arc(share)));
        p[Bone.Root].Offset = Up(height);
        p[Bone.Root].Angles = Turned(right: 360 * turns * share);
        return p;
    }

    private static readonly KeyPose Spread = new()
    {
        Body = Turned(leanRight: 10),
        ArmR = Swung(forward: 30, right: 64),
        Tool = Turned(forward: 40, right: 40),
        ArmL = Swung(forward: 30, left: 60),
        LegL = Swung(forward: 50),
        LegR = Swung(back: 30),
        Cape = Turned(back: 20, left: 50),
        Tail = Turned(back: 20, left: 50),
    };

    /// <summary>Spins three times, arms wide, a little above the ground.</summary>
    protected override Pose Cast(Pose p, float progress) => Whirl(p, Ease(progress, from: 0.12f, to: 0.88f), turns: 3,
        height: 0.35f * Plateau(progress, from: 0.1f, full: 0.3f, fall: 0.75f, to: 0.9f));
}
