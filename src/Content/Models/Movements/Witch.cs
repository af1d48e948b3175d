namespace Content;

/// <summary>
/// Movements of Thistle, who casts with a short wand: a quick swing to the side, a swing back, then a throw from over the head. Her hat is the bone Hair.
/// </summary>
public sealed class Witch : Fighter
{
    public const Bone Hat = Bone.Hair;

    /// <summary>The wand stands upright in the right hand, which is held out during a run.</summary>
    protected override void AdjustStance(Pose p, float t, bool isRunning)
    {
        if (isRunning) p.Reach(Bone.ArmR, Right(0.75f).Down(0.35f).Ahead(0.45f + 0.1f * Wave(turns: t * Pace)));
        p.Aim(Bone.Tool, isRunning ? Turned(forward: 14, leanRight: 22) : Turned(back: 4, leanRight: 22));
    }

    /// <summary>In portraits, the right hand holds the wand beside the hat, and the left one is a fist on the hip.</summary>
    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, Left(0.8f).Down(0.35f).Ahead(0.1f)).RotateTo(Bone.HandL, Swung(right: 70));
        p.Aim(Bone.Tool, Turned(forward: 4, leanRight: 16));
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var windUp = Plateau(progress, from: 0, full: 0.24f, fall: 0.40f, to: 0.5f);
        var hit = Plateau(progress, from: 0.28f, full: 0.42f, fall: 0.58f, to: 1);
        if (step == 0) return p.Blend((WandAcross, windUp), (SwingOut, hit));
        if (step == 1) return p.Blend((WandOut, windUp), (SwingBack, hit));
        p[Bone.Root].Offset += Up(0.22f * Arc(progress, from: 0.12f, to: 0.46f));
        return p.Blend((WandBehindHat, windUp), (ThrowDown, hit));
    }

    // First blow: a quick swing to the right.

    /// <summary>The right arm reaches across the chest.</summary>
    private static readonly KeyPose WandAcross = new()
    {
        Body = Turned(forward: 4, left: 22),
        ReachR = Left(0.35f).Up(0.05f).Ahead(0.9f),
        AimR = Turned(forward: 20, leanLeft: 50),
        Hair = Turned(leanLeft: 8),
    };

    private static readonly KeyPose SwingOut = new()
    {
        Body = Turned(forward: 4, right: 24, leanLeft: 4),
        ReachR = Right(0.7f).Up(0.15f).Ahead(0.75f),
        AimR = Turned(forward: 72, right: 28),
        Hair = Turned(leanRight: 9),
    };

    // Second blow: a swing back to the left.

    private static readonly KeyPose WandOut = new()
    {
        Body = Turned(right: 26),
        ReachR = Right(0.95f).Up(0.25f).Back(0.15f),
        AimR = Turned(back: 10, leanRight: 60),
        Hair = Turned(leanRight: 8),
    };

    private static readonly KeyPose SwingBack = new()
    {
        Body = Turned(forward: 6, left: 24, leanRight: 4),
        ReachR = Left(0.15f).Up(0.1f).Ahead(0.95f),
        AimR = Turned(forward: 76, left: 24),
        Hair = Turned(leanLeft: 9),
    };

    // Third blow: a throw from over the head, with a hop.

    private static readonly KeyPose WandBehindHat = new()
    {
        Body = Turned(back: 16),
        ReachR = Right(0.45f).Up(0.95f).Back(0.2f),
        ReachL = Left(0.8f).Up(0.4f).Ahead(0.3f),
        AimR = Turned(back: 50, leanRight: 10),
        LegL = Swung(back: 30, left: 6),
        LegR = Swung(back: 40, right: 6),
        Hair = Turned(back: 10),
    };

    private static readonly KeyPose ThrowDown = new()
    {
        Body = Turned(forward: 22),
        ReachR = Right(0.25f).Down(0.05f).Ahead(1),
        ReachL = Left(0.8f).Down(0.2f).Back(0.5f),
        AimR = Turned(forward: 92),
        Hair = Turned(forward: 12),
    };

    /// <summary>Stirs the air over her hat, faster and faster, then throws the brew on the ground.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        var stir = Plateau(progress, from: 0, full: 0.12f, fall: 0.52f, to: 0.62f);
        var hit = Plateau(progress, from: 0.50f, full: 0.60f, fall: 0.78f, to: 1);
        p[Bone.Root].Offset += Up(0.22f * Arc(progress, from: 0.42f, to: 0.60f));
        return p.Blend((Stir(turns: progress * progress * 9), stir), (ThrowBrew, hit));
    }

    /// <summary>The wand circles over the hat. Body and hat circle with it.</summary>
    private static KeyPose Stir(float turns)
    {
        float x = Wave(turns: turns + 0.25f), z = Wave(turns); // a quarter of a turn apart, they go around a circle
        return new()
        {
            Offset = Up(0.06f),
            Body = Turned(forward: 7 * z - 6, leanRight: 7 * x),
            ReachR = Right(0.5f - 0.3f * x).Up(0.9f).Ahead(0.15f + 0.3f * z),
            ReachL = Left(0.9f).Up(0.2f).Ahead(0.3f),
            AimR = Turned(forward: 16 * z, leanRight: 20 * x),
            Hair = Turned(forward: 8 * z, leanRight: 8 * x),
        };
    }

    private static readonly KeyPose ThrowBrew = new()
    {
        Body = Turned(forward: 30, left: 12),
        ReachR = Right(0.25f).Down(0.6f).Ahead(0.8f),
        ReachL = Left(0.8f).Up(0.3f).Back(0.5f),
        AimR = Turned(forward: 120),
        Hair = Turned(forward: 14),
    };

    /// <summary>Sits down with a bump, and the hat slips over her face.</summary>
    protected override Pose Death(Pose p, float progress)
    {
        SitDown(p, progress);
        var drop = Ease(progress, from: 0.55f, to: 0.78f);
        p[Hat].Offset = Down(0.30f * drop * drop).Ahead(0.20f * drop);
        var headSize = 1 - 0.25f * drop; // smaller, so that the hat fits over it
        p[Bone.Head].Scale = new(headSize);
        p[Hat].Scale = new(1 / headSize); // the hat hangs on the head, but keeps its size
        return p.RotateTo(Hat, Turned(forward: 34, leanRight: 8), drop * drop).CloseEyes(progress > 0.3f);
    }
}
