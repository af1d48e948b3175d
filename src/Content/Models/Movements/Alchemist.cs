namespace Content;

/// <summary>
/// Movements of Rime, who throws flasks: over the shoulder, from the hip, and a big flask with both hands. Then a new flask grows in the hand.
/// Each throw passes through the key poses further below. Times go from 0, when the movement starts, to 1, when it ends.
/// </summary>
public sealed class Alchemist : Fighter
{
    /// <summary>Holds the flask away from the body and sways it a little.</summary>
    protected override void AdjustStance(Pose p, float t, bool isRunning) => p
        .Reach(Bone.ArmR, Right(0.85f).Down(0.35f).Ahead(0.4f))
        .Aim(Bone.Tool, Turned(forward: 8 * Wave(turns: t * 0.55f), leanRight: 10 + 6 * Wave(turns: t * 0.8f)));

    protected override void AdjustPortrait(Pose p, float t) => p.Reach(Bone.ArmR, Right(0.8f).Ahead(0.5f)).Aim(Bone.Tool, Turned(leanRight: 14));

    protected override Pose Strike(Pose p, float progress, int step) => step switch
    {
        0 => ThrowSmall(p, progress, ShoulderWindUp, ShoulderThrow),
        1 => ThrowSmall(p, progress, HipWindUp, HipThrow),
        _ => ThrowBig(p, progress, size: 1.5f, lifted: 0.28f, thrown: 0.40f),
    };

    /// <summary>Shakes the flask until it is more than twice as large, then throws it.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        var shake = Plateau(progress, from: 0.08f, full: 0.16f, fall: 0.40f, to: 0.48f);
        var swing = Wave(turns: progress * 12); // 12 times to and fro during the whole movement
        p.Twist(Turned(leanRight: 9 * swing), shake);
        p[Bone.Root].Offset += Left(0.03f * swing * shake);
        return ThrowBig(p, progress, size: 2.4f, lifted: 0.34f, thrown: 0.60f);
    }

    protected override Pose Death(Pose p, float progress) => SitDown(p, progress);

    /// <summary>Winds up and throws. The flask leaves the hand at 0.42, while one pose blends into the other.</summary>
    private static Pose ThrowSmall(Pose p, float progress, KeyPose windUp, KeyPose hit)
    {
        ReplaceFlask(p, progress, thrown: 0.42f, next: 0.72f);
        return p.Blend(
            (windUp, Plateau(progress, from: 0, full: 0.28f, fall: 0.40f, to: 0.5f)),
            (hit, Plateau(progress, from: 0.30f, full: 0.42f, fall: 0.58f, to: 0.9f)));
    }

    /// <summary>Throws a heavy flask with the whole body, feet off the ground.</summary>
    /// <param name="size">Factor by which the flask grows while it is lifted.</param>
    /// <param name="lifted">Progress at which the flask is up.</param>
    /// <param name="thrown">Progress at which the flask leaves the hand.</param>
    private static Pose ThrowBig(Pose p, float progress, float size, float lifted, float thrown)
    {
        var windUp = Plateau(progress, from: 0, full: lifted, fall: thrown, to: thrown + 0.1f);
        ReplaceFlask(p, progress, thrown, next: 0.8f, size: float.Lerp(1, size, windUp));
        return p.Blend(
            (BigWindUp, windUp),
            (BigThrow, Plateau(progress, from: thrown - 0.1f, full: thrown + 0.02f, fall: thrown + 0.2f, to: 1)),
            (BigHop, Arc(progress, from: thrown - 0.14f, to: thrown + 0.12f)));
    }

    /// <summary>Hides the flask from the progress <paramref name="thrown"/> on, and lets a new flask grow from <paramref name="next"/> on.</summary>
    private static void ReplaceFlask(Pose p, float progress, float thrown, float next, float size = 1) =>
        p[Bone.Tool].Scale = new(progress < thrown ? size : MathF.Max(0.01f, Ease(progress, next, 1)));

    // Both small throws move the flask (AimR), the crate on the back (Tail) and the hat (Hair) in the same way.

    private static readonly KeyPose WindUp = new() { AimR = Turned(back: 30), Tail = Turned(back: 6), Hair = Turned(back: 8) };
    private static readonly KeyPose Throw = new() { AimR = Turned(forward: 70), Tail = Turned(forward: 8), Hair = Turned(forward: 10) };

    /// <summary>The flask is behind the head. The left arm and the left leg point ahead.</summary>
    private static readonly KeyPose ShoulderWindUp = WindUp with
    {
        Body = Turned(back: 14, right: 30),
        ReachR = Right(0.5f).Up(0.75f).Back(0.6f),
        ReachL = Left(0.4f).Up(0.35f).Ahead(0.9f),
        LegL = Swung(forward: 44, left: 6),
    };

    /// <summary>The body swings forward onto the left leg, and the arms change places.</summary>
    private static readonly KeyPose ShoulderThrow = Throw with
    {
        Body = Turned(forward: 20, left: 26),
        ReachR = Left(0.05f).Down(0.1f).Ahead(1),
        ReachL = Left(0.8f).Down(0.4f).Back(0.5f),
        LegL = Swung(forward: 24, left: 6),
        LegR = Swung(back: 28, right: 6),
    };

    /// <summary>The flask is low behind the back.</summary>
    private static readonly KeyPose HipWindUp = WindUp with
    {
        Body = Turned(forward: 10, right: 24),
        ReachR = Right(0.55f).Down(0.6f).Back(0.7f),
        ReachL = Left(0.7f).Up(0.1f).Ahead(0.6f),
        LegL = Swung(forward: 26, left: 6),
    };

    /// <summary>The body straightens up, and the right arm swings ahead from below.</summary>
    private static readonly KeyPose HipThrow = Throw with
    {
        Body = Turned(back: 4, left: 20),
        ReachR = Right(0.5f).Up(0.2f).Ahead(0.85f),
        LegL = Swung(forward: 26, left: 6),
        LegR = Swung(back: 22, right: 6),
    };

    /// <summary>The right arm lifts the big flask, and the body leans back under its weight.</summary>
    private static readonly KeyPose BigWindUp = new()
    {
        Body = Turned(back: 18, right: 16, leanLeft: 9),
        ReachR = Right(0.85f).Up(0.45f).Ahead(0.1f),
        ReachL = Left(0.8f).Down(0.1f).Ahead(0.4f),
        AimR = Turned(back: 10, leanRight: 12),
        Tail = Turned(back: 8),
    };

    /// <summary>The body bends forward, and both arms point straight ahead.</summary>
    private static readonly KeyPose BigThrow = new()
    {
        Body = Turned(forward: 30),
        ReachR = Right(0.12f).Ahead(1),
        ReachL = Left(0.12f).Ahead(1),
    };

    /// <summary>In the middle of the big throw, the figure is in the air, both legs behind the body.</summary>
    private static readonly KeyPose BigHop = new()
    {
        Offset = Up(0.16f),
        LegL = Swung(back: 20, left: 8),
        LegR = Swung(back: 34, right: 8),
        Tail = Turned(forward: 14),
        Hair = Turned(back: 14),
    };
}
