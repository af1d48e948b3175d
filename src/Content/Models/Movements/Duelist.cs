namespace Content;

/// <summary>Movements of Kite, who stands low and sideways: a cut across, a cut back, then a whole turn in the air.</summary>
public sealed class Duelist : Fighter
{
    protected override bool HoldsWeaponAhead => true;

    protected override Pose Idle(Pose p, float t)
    {
        var breath = Sin(t * 0.6f);
        p[Bone.Body].Scale = new(1 + breath * 0.01f, 1 + breath * 0.022f, 1 + breath * 0.01f);
        p[Bone.Body].Angles = new(6, -22, 0);
        p[Bone.Head].Angles = new(-21 + breath * 2, 18 + Sin(t * 0.17f) * 6, 0);
        p[Bone.ArmR].Angles = new(-34, 6, -8 - breath * 3);
        p[Bone.HandR].Angles = new(-10, 0, 0);
        p[Bone.Tool].Angles = new(26, -30, 0);
        p[Bone.ArmL].Angles = new(34, 0, 18 + breath * 3);
        p[Bone.LegL].Angles = new(-14, 0, 10);
        p[Bone.LegR].Angles = new(16, 0, -10);
        Flutter(p, t, 0.5f, 6);
        return p;
    }

    /// <summary>Makes both ends of the scarf flutter, one a little later than the other, and the hair with them.</summary>
    private static void Flutter(Pose p, float t, float speed, float degrees)
    {
        p[Bone.Cape].Angles = new(degrees * Sin(t * speed), degrees * Sin(t * speed + 0.3f), 0);
        p[Bone.CapeEnd].Angles = new(2 * degrees * Sin(t * speed - 0.2f), degrees * Sin(t * speed), 0);
        p[Bone.Tail].Angles = new(degrees * Sin(t * speed - 0.15f), degrees * Sin(t * speed + 0.15f), 0);
        p[Bone.TailEnd].Angles = new(2 * degrees * Sin(t * speed - 0.35f), degrees * Sin(t * speed - 0.15f), 0);
        p[Bone.Hair].Angles = new(degrees * 0.6f * Sin(t * speed - 0.1f), 0, degrees * 0.5f * Sin(t * speed + 0.2f));
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.Head].Angles = new(-2, 20, 4);
        p[Bone.ArmR].Angles = new(-20, 0, -10);
        p[Bone.HandR].Angles = new(-70, 0, 0);
        p[Bone.Tool].Angles = new(0, 0, 24);
    }

    /// <summary>Leans far forward, arms behind, and runs with long, light steps.</summary>
    protected override Pose Run(Pose p, float t)
    {
        var step = Stride(p, t, 62, 0.12f);
        p[Bone.Body].Angles = new(30, step * 8, 0);
        p[Bone.Head].Angles = new(-36, step * -6, 0);
        p[Bone.ArmL].Angles = new(62, 0, 22 + step * 5);
        p[Bone.ArmR].Angles = new(58, 0, -22 + step * 5);
        p[Bone.HandR].Angles = new(10, 0, 0);
        p[Bone.Tool].Angles = new(20, -172, 0);
        Flutter(p, t, 1.9f, 7);
        p[Bone.Cape].Angles.X -= 22;
        p[Bone.Tail].Angles.X -= 20;
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var windUp = Plateau(progress, from: 0, full: 0.26f, fall: 0.34f, to: 0.48f);
        var hit = Plateau(progress, from: 0.34f, full: 0.48f, fall: 0.74f, to: 1);
        Flutter(p, progress, 1, 16);
        if (step == 0) return p.Combine((CutStance, 1), (CutWindUp, windUp), (Cut, hit));
        if (step == 1) return p.Combine((CutBackStance, 1), (CutBackWindUp, windUp), (CutBack, hit));

        // Up, once around, and down.
        Whirl(p, Ease(progress, 0.18f, 0.62f), 360, 0.55f * Peak(progress, from: 0.12f, top: 0.36f, to: 0.60f));
        p[Bone.Root].Scale = Vector3.One - new Vector3(-0.07f, 0.12f, -0.07f) * Peak(progress, from: 0.58f, top: 0.64f, to: 0.80f);
        return p;
    }

    // First blow: a cut across, with a long step.

    private static readonly KeyPose CutStance = new()
    {
        Body = Turned(forward: 8),
        Head = Turned(back: 28),
        ArmR = Turned(back: 78),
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
        ArmR = Turned(back: 60, left: 52),
        Tool = Turned(left: 60),
        ArmL = Swung(forward: 30),
    };

    private static readonly KeyPose CutBack = new()
    {
        Offset = Up(0.04f).Ahead(0.16f),
        Body = Turned(back: 6, right: 58),
        Head = Turned(left: 46),
        ArmR = Turned(back: 96, right: 50),
        Tool = Turned(right: 60),
        ArmL = Swung(back: 30, left: 30),
        LegL = Swung(back: 34),
        LegR = Swung(forward: 40),
    };

    /// <summary>Turns around by these degrees while the share of the turn goes from 0 to 1. Arms and legs are spread widest halfway.</summary>
    private static void Whirl(Pose p, float share, float degrees, float height)
    {
        var open = MathF.Sin(share * MathF.PI);
        p[Bone.Root].Offset = new(0, height, 0);
        p[Bone.Root].Angles = new(0, -degrees * share, 0);
        p[Bone.Body].Angles = new(6, -22, 10 * open);
        p[Bone.ArmR].Angles = new(-34 - 30 * open, 6, -8 - 64 * open);
        p[Bone.Tool].Angles = new(26 + 40 * open, -30 - 40 * open, 0);
        p[Bone.ArmL].Angles = new(34 - 30 * open, 0, 18 + 60 * open);
        p[Bone.LegL].Angles = new(-50 * open - 14, 0, 10);
        p[Bone.LegR].Angles = new(30 * open + 16, 0, -10);
        p[Bone.Cape].Angles = new(-20 * open, 50 * open, 0);
        p[Bone.Tail].Angles = new(-20 * open, 50 * open, 0);
    }

    /// <summary>Spins three times, arms wide, a little above the ground.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        Whirl(p, Ease(progress, 0.12f, 0.88f), 1080, 0.35f * Plateau(progress, 0.1f, 0.3f, 0.75f, 0.9f));
        return p;
    }
}
