namespace Content;

/// <summary>Movements of Ember, who fights with a broad sword in one hand: a wide swing, a swing back, then a leap that brings the sword down.</summary>
public sealed class Swordfighter : Fighter
{
    protected override bool HoldsWeaponAhead => true;

    /// <summary>The sword points to the right, and backwards during a run.</summary>
    protected override void AdjustStance(Pose p, float t, bool isRunning)
    {
        p[Bone.HandR].Angles = Swung(forward: 20);
        p[Bone.Tool].Angles = isRunning ? Turned(forward: 20, right: 150) : Turned(back: 8, right: 38);
    }

    /// <summary>In portraits, the sword points up beside the head.</summary>
    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.HandR].Angles = Swung(forward: 80);
        p[Bone.Tool].Angles = Turned(leanRight: 22);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var windUp = Plateau(progress, from: 0, full: 0.3f, fall: 0.38f, to: 0.55f);
        var hit = Plateau(progress, from: 0.38f, full: 0.55f, fall: 0.75f, to: 1);
        SwingCape(p, windUp, hit);
        if (step == 2) return p.Blend((SwordHigh, windUp), (Leap, Arc(progress, from: 0.16f, to: 0.52f)), (SwordDown, hit));

        p.Combine((SwingStance, 1), (SwingWindUp, windUp), (Swing, hit));
        if (step == 1) p.TurnOtherWay(Bone.Body, Bone.Head, Bone.ArmR, Bone.Tool);
        var side = step == 0 ? 1 : -1; // one leg steps ahead, then the other
        p[Bone.LegL].Angles = Swung(forward: side * 28 * hit, left: 8);
        p[Bone.LegR].Angles = Swung(back: side * 26 * hit, right: 8);
        return p;
    }

    // First blow: a wide swing from right to left. The second one swings back. Wind-up and hit are added to the stance.

    private static readonly KeyPose SwingStance = new()
    {
        Head = Turned(back: 26),
        ArmR = Swung(forward: 75),
        HandR = Turned(),
        Tool = Turned(forward: 75),
    };

    private static readonly KeyPose SwingWindUp = new()
    {
        Body = Turned(right: 50),
        Head = Turned(left: 40),
        ArmR = Turned(right: 50),
        Tool = Turned(right: 70),
    };

    private static readonly KeyPose Swing = new()
    {
        Body = Turned(forward: 12, left: 45),
        Head = Turned(right: 30),
        ArmR = Turned(left: 40),
        Tool = Turned(left: 20),
    };

    // Third blow: a leap that brings the sword down.

    private static readonly KeyPose SwordHigh = new()
    {
        Body = Turned(back: 16),
        ReachR = Right(0.35f).Up(0.95f).Ahead(0.1f),
        ReachL = Left(0.8f).Up(0.4f).Ahead(0.3f),
        AimR = Turned(back: 70, right: 10),
    };

    private static readonly KeyPose Leap = new()
    {
        Offset = Up(0.38f),
        LegL = Swung(forward: 50, left: 8),
        LegR = Swung(back: 36, right: 8),
        FootR = Swung(back: 50),
    };

    private static readonly KeyPose SwordDown = new()
    {
        Offset = Ahead(0.20f),
        Body = Turned(forward: 26),
        ReachR = Right(0.25f).Down(0.15f).Ahead(0.95f),
        ReachL = Left(0.85f).Up(0.1f).Back(0.45f),
        AimR = Turned(forward: 14, left: 6),
        LegL = Swung(forward: 34, left: 8),
        LegR = Swung(back: 30, right: 8),
    };

    /// <summary>Lifts the sword to the sky until it burns, then drives it into the ground before her: a ring of fire.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        var call = Plateau(progress, from: 0, full: 0.22f, fall: 0.48f, to: 0.60f);
        var hit = Plateau(progress, from: 0.50f, full: 0.60f, fall: 0.84f, to: 1);
        p[Bone.Root].Offset += Left(0.008f * Wave(turns: progress * 26) * call); // trembles
        return p.Blend((SwordToSky, call), (Hop, Arc(progress, from: 0.40f, to: 0.62f)), (SwordInGround, hit));
    }

    private static readonly KeyPose SwordToSky = new()
    {
        Offset = Up(0.08f),
        Body = Turned(back: 12),
        ReachR = Right(0.30f).Up(0.95f).Ahead(0.1f),
        ReachL = Left(0.75f).Up(0.35f).Ahead(0.3f),
        AimR = Turned(back: 84, leanRight: 8),
    };

    private static readonly KeyPose Hop = new() { Offset = Up(0.26f), Hair = Turned(back: 14) };

    /// <summary>Both hands hold the sword, which points straight down. The left knee is bent.</summary>
    private static readonly KeyPose SwordInGround = new()
    {
        Offset = Down(0.07f),
        Body = Turned(forward: 22),
        ReachR = Right(0.20f).Up(0.05f).Ahead(0.95f),
        ReachL = Left(0.30f).Up(0.05f).Ahead(0.95f),
        AimR = Turned(forward: 78),
        LegL = Swung(forward: 48, left: 14),
        FootL = Swung(back: 44),
        LegR = Swung(back: 34, right: 12),
        FootR = Swung(back: 30),
        Cape = Turned(forward: 62),
        CapeEnd = Turned(forward: 24),
    };
}
