namespace Content;

/// <summary>Movements of Frost and Viper, who fight with a long staff: a swing from above, a thrust ahead, then a whole turn with the staff held out.</summary>
public sealed class Mage : Fighter
{
    /// <summary>The staff stands beside the head, and leans out a little.</summary>
    protected override void AdjustStance(Pose p, float t, bool isRunning)
    {
        p[Bone.HandR].Angles = Swung(forward: 25);
        p[Bone.Tool].Angles = Turned(forward: 38, leanRight: 18);
        if (isRunning) p[Bone.Hair].Angles += Turned(forward: 14); // long hair streams behind
    }

    /// <summary>In portraits, the staff leans out, away from the head.</summary>
    protected override void AdjustPortrait(Pose p, float t) => p[Bone.Tool].Angles = Turned(forward: 48, leanRight: 14);

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var windUp = Plateau(progress, from: 0, full: 0.3f, fall: 0.38f, to: 0.55f);
        var hit = Plateau(progress, from: 0.38f, full: 0.55f, fall: 0.75f, to: 1);
        SwingCape(p, windUp, hit);
        p[Bone.LegL].Angles = Swung(forward: 28 * hit, left: 8);
        p[Bone.LegR].Angles = Swung(back: 26 * hit, right: 8);
        if (step == 0) return p.Combine((SwingStance, 1), (SwingWindUp, windUp), (Swing, hit));
        if (step == 1) return p.Blend((ThrustWindUp, windUp), (Thrust, hit));

        // Once around on the toes.
        var turn = Ease(progress, from: 0.14f, to: 0.60f);
        p[Bone.Root].Angles += Turned(left: 360 * turn);
        p[Bone.Root].Offset += Up(0.22f * Arc(progress, from: 0.14f, to: 0.58f));
        return p.Blend((StaffOut, Arc(turn)));
    }

    // First blow: the staff is raised high, then swung at the enemy. Wind-up and hit are added to the stance.

    private static readonly KeyPose SwingStance = new()
    {
        Head = Turned(back: 24),
        ArmR = Turned(right: 20),
        ArmL = Swung(left: 30),
        Tool = Turned(leanRight: 25),
    };

    private static readonly KeyPose SwingWindUp = new()
    {
        Body = Turned(back: 12),
        ArmR = Swung(forward: 120),
        ArmL = Swung(forward: 30),
        Tool = Turned(forward: 70),
    };

    private static readonly KeyPose Swing = new()
    {
        Body = Turned(forward: 14, left: 28),
        Head = Turned(right: 20),
        ArmR = Swung(forward: 70, right: 25),
        ArmL = Swung(forward: 40),
        Tool = Turned(forward: 100),
    };

    // Second blow: the staff is drawn back beside the body, then thrust ahead with a long step.

    private static readonly KeyPose ThrustWindUp = new()
    {
        Offset = Back(0.06f),
        Body = Turned(back: 4, right: 34),
        ReachR = Right(0.75f).Up(0.05f).Back(0.6f),
        ReachL = Left(0.35f).Up(0.1f).Ahead(0.95f),
        AimR = Turned(forward: 62),
    };

    private static readonly KeyPose Thrust = new()
    {
        Offset = Ahead(0.16f),
        Body = Turned(forward: 14, left: 32),
        ReachR = Right(0.15f).Up(0.05f).Ahead(1),
        ReachL = Left(0.85f).Up(0.2f).Back(0.5f),
        AimR = Turned(forward: 84),
    };

    // Third blow: a whole turn with the staff held far out.

    private static readonly KeyPose StaffOut = new()
    {
        ReachR = Right(0.95f).Up(0.15f).Ahead(0.2f),
        ReachL = Left(0.95f).Up(0.25f),
        AimR = Turned(forward: 40, leanRight: 62),
        LegL = Swung(forward: 46, left: 10),
        FootL = Swung(back: 60),
        Cape = Turned(forward: 48),
        Hair = Turned(forward: 22),
    };

    /// <summary>Turns with the staff over her head while the cold gathers, then drives it into the floor, where ice breaks out.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        p[Bone.Root].Angles += Turned(left: 360 * Ease(progress, from: 0.10f, to: 0.52f));
        return p.Blend(
            (StaffUp, Plateau(progress, from: 0, full: 0.16f, fall: 0.50f, to: 0.60f)),
            (StaffDown, Plateau(progress, from: 0.50f, full: 0.60f, fall: 0.84f, to: 1)));
    }

    /// <summary>Both arms are up, and the left knee is bent.</summary>
    private static readonly KeyPose StaffUp = new()
    {
        Offset = Up(0.20f),
        Body = Turned(back: 10),
        ReachR = Right(0.45f).Up(0.9f).Ahead(0.1f),
        ReachL = Left(0.45f).Up(0.9f).Ahead(0.1f),
        AimR = Turned(leanRight: 12),
        LegL = Swung(forward: 40, left: 10),
        FootL = Swung(back: 56),
        Hair = Turned(forward: 20),
    };

    private static readonly KeyPose StaffDown = new()
    {
        Offset = Down(0.05f),
        Body = Turned(forward: 20),
        ReachR = Right(0.35f).Down(0.1f).Ahead(0.9f),
        ReachL = Left(0.85f).Up(0.25f).Ahead(0.35f),
        AimR = Turned(forward: 10, leanRight: 6),
        LegL = Swung(forward: 30, left: 12),
        LegR = Swung(back: 28, right: 12),
        Cape = Turned(forward: 50),
        Hair = Turned(back: 12),
    };
}
