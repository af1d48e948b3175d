namespace Content;

/// <summary>
/// Movements of Basil, who is slow and always holds his shield towards the enemy: a blow down, a blow across, then a leap behind the shield.
/// <see cref="Knight"/> and <see cref="Flail"/> are based on them.
/// </summary>
public class Guardian : Fighter
{
    protected override bool HoldsWeaponAhead => true;

    /// <summary>Stands behind the shield. The weapon is ready at the right side.</summary>
    protected override Pose Idle(Pose p, float t)
    {
        var breath = Wave(turns: t * 0.45f);
        p[Bone.Body].Scale = Scaled(width: 1 + breath * 0.015f, height: 1 + breath * 0.02f);
        p[Bone.Body].Angles = Turned(forward: 2, left: 8);
        p[Bone.Head].Angles = Turned(back: 18 - breath * 2, right: 4 - Wave(turns: t * 0.13f) * 8);
        p[Bone.ArmL].Angles = Swung(forward: 46 - breath * 3, left: 6).Turned(right: 12);
        p[Bone.HandL].Angles = Swung(back: 8);
        p[Bone.ArmR].Angles = Swung(forward: 18, left: 4 - breath * 3);
        p[Bone.HandR].Angles = Swung(forward: 20);
        p[Bone.Tool].Angles = Turned(back: 14, right: 34);
        p[Bone.LegL].Angles = Swung(forward: 6, left: 9);
        p[Bone.LegR].Angles = Swung(back: 6, right: 9);
        p[Bone.Cape].Angles = Turned(forward: 8 + breath * 3);
        p[Bone.CapeEnd].Angles = Turned(forward: 8 + Wave(turns: t * 0.45f - 0.2f) * 6);
        p[Bone.Hair].Angles = Turned(forward: Wave(turns: t * 0.45f - 0.15f) * 3);
        return p;
    }

    /// <summary>In portraits, the shield is beside the body, and the weapon points up.</summary>
    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.Head].Angles = Turned(back: 2, left: 4, leanRight: 3);
        p[Bone.ArmL].Angles = Swung(forward: 22, left: 10).Turned(left: 10);
        p[Bone.ArmR].Angles = Swung(forward: 18, right: 8);
        p[Bone.HandR].Angles = Swung(forward: 76);
        p[Bone.Tool].Angles = Turned(right: 26);
    }

    /// <summary>A heavy trot that rolls from side to side.</summary>
    protected override Pose Run(Pose p, float t)
    {
        var step = Stride(p, t, legAngle: 44, bounce: 0.07f);
        p[Bone.Body].Angles = Turned(forward: 14, left: step * 6, leanRight: step * 7);
        p[Bone.Head].Angles = Turned(back: 24, right: step * 5, leanLeft: step * 5);
        p[Bone.ArmL].Angles = Swung(forward: 62 - step * 6, left: 10).Turned(right: 14);
        p[Bone.ArmR].Angles = Swung(forward: step * 30, right: 14);
        p[Bone.Tool].Angles = Turned(forward: 30, right: 140);
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var windUp = Plateau(progress, from: 0, full: 0.32f, fall: 0.40f, to: 0.52f);
        var hit = Plateau(progress, from: 0.40f, full: 0.52f, fall: 0.76f, to: 1);
        var thud = Peak(progress, from: 0.50f, top: 0.56f, to: 0.72f); // the blow squashes the body
        p[Bone.Cape].Angles = Turned(forward: 10 + 30 * hit);
        switch (step)
        {
            case 0:
                p[Bone.Body].Scale = Scaled(width: 1 + 0.06f * thud, height: 1 - 0.08f * thud + 0.05f * windUp);
                return p.Combine((BlowDownStance, 1), (BlowDownWindUp, windUp), (BlowDown, hit));
            case 1:
                return p.Combine((BlowAcrossStance, 1), (BlowAcrossWindUp, windUp), (BlowAcross, hit));
            default:
                p[Bone.Body].Scale = Scaled(width: 1 + 0.08f * thud, height: 1 - 0.10f * thud);
                return p.Combine((RamStance, 1), (RamWindUp, windUp), (Ram, hit), (RamLeap, Peak(progress, from: 0.30f, top: 0.44f, to: 0.54f)));
        }
    }

    // Wind-up and hit are added to the stance: they say how far each part turns from there.

    // First blow: from behind the shoulder down to the ground, with the whole body.

    private static readonly KeyPose BlowDownStance = new()
    {
        Head = Turned(back: 14),
        ArmL = Swung(forward: 40).Turned(right: 10),
        LegL = Swung(left: 8),
        LegR = Swung(right: 8),
    };

    private static readonly KeyPose BlowDownWindUp = new()
    {
        Offset = Up(0.10f),
        Body = Turned(back: 16, right: 10),
        Head = Turned(left: 8),
        ArmR = Swung(forward: 165, left: 14),
        HandR = Swung(forward: 10),
        Tool = Turned(back: 30),
        ArmL = Swung(left: 24),
    };

    private static readonly KeyPose BlowDown = new()
    {
        Offset = Ahead(0.14f),
        Body = Turned(forward: 24, left: 14),
        Head = Turned(back: 24, right: 10),
        ArmR = Swung(forward: 62).Turned(left: 10),
        Tool = Turned(forward: 70, left: 12),
        ArmL = Swung(left: 30),
        LegL = Swung(forward: 30),
        LegR = Swung(back: 26),
    };

    // Second blow: back across, from the left.

    private static readonly KeyPose BlowAcrossStance = new()
    {
        Head = Turned(back: 24),
        ArmR = Swung(forward: 78),
        HandR = Turned(),
        Tool = Turned(forward: 76),
        ArmL = Swung(left: 26),
        LegL = Swung(left: 8),
        LegR = Swung(right: 8),
    };

    private static readonly KeyPose BlowAcrossWindUp = new()
    {
        Body = Turned(left: 44),
        Head = Turned(right: 34),
        ArmR = Turned(left: 52),
        Tool = Turned(left: 60),
        ArmL = Swung(forward: 30),
    };

    private static readonly KeyPose BlowAcross = new()
    {
        Body = Turned(forward: 10, right: 46),
        Head = Turned(left: 36),
        ArmR = Turned(right: 52),
        Tool = Turned(right: 34),
        ArmL = Swung(back: 10),
        LegL = Swung(back: 20),
        LegR = Swung(forward: 26),
    };

    // Third blow: a leap at the enemy, behind the shield.

    private static readonly KeyPose RamStance = new()
    {
        Head = Turned(back: 26),
        ArmL = Swung(forward: 50, left: 4).Turned(right: 20),
        HandL = Swung(back: 8),
        LegL = Swung(left: 8),
        LegR = Swung(right: 8),
    };

    private static readonly KeyPose RamWindUp = new()
    {
        Offset = Down(0.04f).Back(0.08f),
        Body = Turned(forward: 12, right: 40),
        Head = Turned(left: 30),
        ArmR = Swung(forward: 20),
    };

    private static readonly KeyPose RamLeap = new() { Offset = Up(0.30f) };

    private static readonly KeyPose Ram = new()
    {
        Offset = Ahead(0.36f),
        Body = Turned(forward: 10, left: 24),
        Head = Turned(right: 20),
        ArmL = Swung(forward: 42).Turned(right: 14),
        HandL = Swung(back: 44),
        ArmR = Swung(back: 36, right: 30),
        LegL = Swung(forward: 46),
        LegR = Swung(back: 44),
    };

    /// <summary>Hops, plants the shield and roars behind it, to attract all enemies nearby.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        var hop = Peak(progress, from: 0, top: 0.26f, to: 0.40f);
        var roar = Plateau(progress, from: 0.30f, full: 0.42f, fall: 0.82f, to: 1);
        p[Bone.Body].Scale = Scaled(width: 1 + 0.12f * roar, height: 1 + 0.08f * hop - 0.04f * roar);
        p.Combine((RoarStance, 1), (RoarHop, hop), (Roar, roar), (RoarShake, Wave(turns: progress * 9) * roar));
        p[Bone.Root].Offset = Up(0.24f * Peak(progress, from: 0.10f, top: 0.28f, to: 0.40f));
        return p;
    }

    private static readonly KeyPose RoarStance = new()
    {
        Body = Turned(left: 8),
        Head = Turned(back: 14, right: 6),
        ArmL = Swung(forward: 46, left: 6).Turned(right: 12),
        HandL = Swung(back: 8),
        Tool = Turned(right: 34),
        LegL = Swung(left: 9),
        LegR = Swung(right: 9),
        Cape = Turned(forward: 8),
    };

    /// <summary>The shield goes up to the face, and the feet leave the ground.</summary>
    private static readonly KeyPose RoarHop = new()
    {
        Body = Turned(back: 10),
        ArmL = Swung(forward: 70),
        ArmR = Swung(forward: 60),
        LegL = Swung(forward: 24),
        LegR = Swung(forward: 24),
    };

    /// <summary>The shield is in front of the chest, and the weapon points behind.</summary>
    private static readonly KeyPose Roar = new()
    {
        Body = Turned(forward: 6),
        Head = Turned(back: 18),
        ArmL = Swung(forward: 22, right: 10),
        HandL = Swung(back: 30),
        ArmR = Swung(forward: 120, right: 24),
        Tool = Turned(back: 50, left: 34),
        LegL = Swung(left: 10),
        LegR = Swung(right: 10),
        Cape = Turned(forward: 34),
    };

    private static readonly KeyPose RoarShake = new() { Body = Turned(leanRight: 2), Head = Turned(leanRight: 3), Cape = Turned(forward: 4) };
}
