namespace Content;

/// <summary>Movements of Briar, who fights with a long staff that ends in a biting plant. The blows are slow and wide.</summary>
public sealed class Druid : Fighter
{
    /// <summary>The staff stands upright beside the head, and sways a little.</summary>
    protected override void AdjustStance(Pose p, float t, bool isRunning)
    {
        if (isRunning) p.Reach(Bone.ArmR, Right(0.8f).Down(0.45f).Ahead(0.35f + 0.12f * Wave(turns: t * Pace)));
        p.Aim(Bone.Tool, Turned(forward: isRunning ? 24 : 0, leanRight: 16 + 2 * Wave(turns: t * 0.55f)));
    }

    /// <summary>In portraits, the left hand is held out.</summary>
    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, Left(0.7f).Down(0.1f).Ahead(0.6f));
        p.Aim(Bone.Tool, Turned(leanRight: 16));
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var windUp = Plateau(progress, from: 0, full: 0.28f, fall: 0.42f, to: 0.52f);
        var hit = Plateau(progress, from: 0.28f, full: 0.42f, fall: 0.60f, to: 1);
        if (step == 1) return p.Blend((SweepWindUp, windUp), (Sweep, hit));
        if (step == 2) return p.Blend((StaffUp, windUp), (StaffDown, hit));
        var snap = Peak(progress, from: 0.34f, top: 0.42f, to: 0.55f); // the plant nods as it bites
        return p.Blend((BiteWindUp, windUp), (Bite with { AimR = Turned(forward: 80 + 16 * snap, left: 4) }, hit));
    }

    // First blow: the plant at the end of the staff darts at the enemy and bites.

    private static readonly KeyPose BiteWindUp = new()
    {
        Body = Turned(back: 6, right: 20),
        ReachR = Right(0.8f).Up(0.2f).Back(0.45f),
        ReachL = Left(0.8f).Up(0.1f).Ahead(0.5f),
        AimR = Turned(back: 24, leanRight: 30),
    };

    private static readonly KeyPose Bite = new()
    {
        Body = Turned(forward: 14, left: 26),
        ReachR = Right(0.2f).Ahead(1),
        ReachL = Left(0.9f).Back(0.4f),
    };

    // Second blow: a wide sweep from left to right.

    private static readonly KeyPose SweepWindUp = new()
    {
        Body = Turned(left: 34, leanLeft: 5),
        ReachR = Left(0.6f).Up(0.15f).Ahead(0.8f),
        ReachL = Left(0.6f).Up(0.1f).Ahead(0.8f),
        AimR = Turned(forward: 50, left: 60),
    };

    private static readonly KeyPose Sweep = new()
    {
        Body = Turned(forward: 8, right: 30, leanRight: 6),
        ReachR = Right(0.9f).Ahead(0.5f),
        ReachL = Left(0.8f).Up(0.2f).Ahead(0.2f),
        AimR = Turned(forward: 78, right: 58),
    };

    // Third blow: the staff is driven into the ground, so that thorns come up.

    private static readonly KeyPose StaffUp = new()
    {
        Offset = Up(0.10f),
        Body = Turned(back: 12),
        ReachR = Right(0.85f).Up(0.55f).Ahead(0.2f),
        ReachL = Left(0.8f).Up(0.3f).Ahead(0.2f),
        AimR = Turned(),
        LegL = Swung(forward: 40, left: 8),
        FootL = Swung(back: 40),
    };

    private static readonly KeyPose StaffDown = new()
    {
        Body = Turned(forward: 20),
        ReachR = Right(0.65f).Down(0.35f).Ahead(0.65f),
        ReachL = Left(0.8f).Up(0.1f).Ahead(0.6f),
        AimR = Turned(forward: 8),
    };

    /// <summary>Bows to the ground, then rises with both arms wide to make plants grow.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        var bow = Plateau(progress, from: 0, full: 0.25f, fall: 0.42f, to: 0.60f);
        var rise = Plateau(progress, from: 0.42f, full: 0.62f, fall: 0.80f, to: 1);
        var sway = Wave(turns: progress * 3) * rise;
        var swaying = Rise with { Body = Turned(back: 14, leanRight: 6 * sway), AimR = Turned(leanRight: 18 + 8 * sway) };
        return p.Blend((Bow, bow), (swaying, rise));
    }

    private static readonly KeyPose Bow = new()
    {
        Offset = Down(0.05f),
        Body = Turned(forward: 34),
        ReachL = Left(0.3f).Down(0.7f).Ahead(0.7f),
        ReachR = Right(0.3f).Down(0.5f).Ahead(0.8f),
        AimR = Turned(forward: 60, left: 20),
    };

    private static readonly KeyPose Rise = new()
    {
        Offset = Up(0.16f),
        ReachL = Left(0.8f).Up(0.65f).Ahead(0.2f),
        ReachR = Right(0.8f).Up(0.65f).Ahead(0.2f),
        Cape = Turned(forward: 60),
        CapeEnd = Turned(forward: 30),
    };
}
