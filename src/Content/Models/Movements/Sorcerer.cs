namespace Content;

/// <summary>Movements of Cinder: the right hand throws fire, the left hand guides the floating book (Extra). Instead of running, the figure floats.</summary>
public sealed class Sorcerer : Fighter
{
    public const Bone Book = Bone.Extra;

    /// <summary>The left hand is below the book. The right one trails behind while the figure floats ahead.</summary>
    protected override void AdjustStance(Pose p, float t, bool isRunning)
    {
        p.Reach(Bone.ArmL, Left(0.75f).Down(0.15f).Ahead(0.65f))
            .Reach(Bone.ArmR, isRunning ? Right(0.85f).Down(0.1f).Back(0.45f) : Right(0.85f).Down(0.5f).Ahead(0.4f));
        p[Book].Angles = Turned(forward: isRunning ? 10 : 4 * Wave(turns: t * 0.45f), leanRight: 3 * Wave(turns: t * 0.3f));
    }

    /// <summary>In portraits, the right hand is raised.</summary>
    protected override void AdjustPortrait(Pose p, float t) => p.Reach(Bone.ArmR, Right(0.8f).Up(0.25f).Ahead(0.5f));

    /// <summary>Floats above the ground, leans forward and lets the legs trail behind.</summary>
    protected override Pose Run(Pose p, float t)
    {
        base.Run(p, t);
        float sway = Wave(turns: t * 0.9f), kick = Wave(turns: t * 1.8f);
        p[Bone.Root].Offset = Up(0.16f + 0.05f * sway);
        p[Bone.Body].Angles = Turned(forward: 26, left: 6 * sway);
        p[Bone.Head].Angles = Turned(back: 30, right: 5 * sway);
        p[Bone.Hair].Angles = Turned(back: 14 - 5 * sway, leanRight: 24 + 6 * Wave(turns: t * 0.9f + 0.2f));
        p[Bone.LegL].Angles = Swung(back: 40 + 8 * kick, left: 4);
        p[Bone.LegR].Angles = Swung(back: 46 - 8 * kick, right: 4);
        p[Bone.FootL].Angles = p[Bone.FootR].Angles = Swung(back: 20);
        AdjustStance(p, t, isRunning: true); // once more: where the arms point depends on the body
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var windUp = Plateau(progress, from: 0, full: 0.26f, fall: 0.40f, to: 0.5f);
        var hit = Plateau(progress, from: 0.30f, full: 0.42f, fall: 0.60f, to: 1);
        p[Book].Scale = new(1 + 0.22f * hit);
        if (step == 1)
        {
            p[Book].Offset += Right(0.1f).Up(0.22f).Back(0.1f) * windUp + Right(0.15f).Up(0.05f).Ahead(0.35f) * hit;
            return p.Blend((PageWindUp, windUp), (PageThrow, hit));
        }
        p[Book].Offset += Up(0.12f) * windUp + Left(0.05f).Up(0.10f).Ahead(0.12f) * hit;
        return step == 0 ? p.Blend((FireWindUp, windUp), (FireThrow, hit)) : p.Blend((BothWindUp, windUp), (BothThrow, hit));
    }

    // First blow: the right hand throws a ball of fire.

    private static readonly KeyPose FireWindUp = new()
    {
        Body = Turned(back: 4, right: 26),
        ReachR = Right(0.6f).Up(0.2f).Back(0.6f),
        Extra = Turned(back: 14),
    };

    private static readonly KeyPose FireThrow = new()
    {
        Body = Turned(forward: 10, left: 24),
        ReachR = Right(0.1f).Up(0.15f).Ahead(1),
        Extra = Turned(forward: 18),
    };

    // Second blow: the left hand throws a page of the book, which follows the hand.

    private static readonly KeyPose PageWindUp = new()
    {
        Body = Turned(back: 4, left: 26),
        ReachL = Left(0.7f).Up(0.5f).Back(0.3f),
        Extra = Turned(back: 24),
    };

    private static readonly KeyPose PageThrow = new()
    {
        Body = Turned(forward: 10, right: 24),
        ReachL = Left(0.1f).Up(0.1f).Ahead(1),
        Extra = Turned(forward: 40),
    };

    // Third blow: both hands throw from over the head.

    private static readonly KeyPose BothWindUp = new()
    {
        Body = Turned(back: 16),
        ReachR = Right(0.6f).Up(0.9f),
        ReachL = Left(0.6f).Up(0.9f),
        Extra = Turned(back: 14),
    };

    private static readonly KeyPose BothThrow = new()
    {
        Body = Turned(forward: 18),
        ReachR = Right(0.25f).Up(0.05f).Ahead(1),
        ReachL = Left(0.25f).Up(0.05f).Ahead(1),
        Extra = Turned(forward: 18),
    };

    /// <summary>Rises with the book above him, arms spread, then brings arms and book down.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        var rise = Plateau(progress, from: 0, full: 0.32f, fall: 0.50f, to: 0.60f);
        var hit = Plateau(progress, from: 0.48f, full: 0.60f, fall: 0.80f, to: 1);
        p[Book].Offset += Right(0.72f).Up(1.05f).Back(0.05f) * rise + Right(0.72f).Down(0.48f).Ahead(0.50f) * hit; // to the middle, then to the ground
        p[Book].Scale = new(1 + 0.35f * rise + 0.5f * hit);
        return p.Blend((Rise, rise), (ArmsDown, hit));
    }

    private static readonly KeyPose Rise = new()
    {
        Offset = Up(0.40f),
        Body = Turned(back: 12),
        ReachR = Right(0.75f).Up(0.75f).Ahead(0.1f),
        ReachL = Left(0.75f).Up(0.75f).Ahead(0.1f),
        LegL = Swung(back: 24, left: 4),
        LegR = Swung(back: 30, right: 4),
        Extra = Turned(back: 20),
    };

    private static readonly KeyPose ArmsDown = new()
    {
        Body = Turned(forward: 24),
        ReachR = Right(0.5f).Down(0.35f).Ahead(0.8f),
        ReachL = Left(0.5f).Down(0.35f).Ahead(0.8f),
        Extra = Turned(forward: 10),
    };

    /// <summary>Dies: the robe sinks into a heap, the book drops beside it and bounces once.</summary>
    protected override Pose Death(Pose p, float progress)
    {
        SitDown(p, progress);
        float drop = Ease(progress, from: 0.25f, to: 0.55f), heap = Ease(progress, from: 0.5f, to: 0.85f);
        p[Book].Offset = Left(0.06f * drop).Up(-0.78f * drop * drop + 0.08f * Arc(progress, from: 0.55f, to: 0.70f)).Ahead(0.1f * drop);
        p[Book].Scale = Vector3.Lerp(Vector3.One, Scaled(height: 0.45f), heap);
        p[Bone.Body].Scale = Vector3.Lerp(Vector3.One, Scaled(width: 1.12f, height: 0.78f), heap);
        return p;
    }
}
