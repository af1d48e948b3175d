namespace Content;

/// <summary>Movements of Floe, who is dressed as a whale and calls rain with a drum in the left hand: two beats, then a beat with a leap.</summary>
public sealed class Shaman : Fighter
{
    protected override bool HoldsWeaponAhead => true;
    protected override bool HasTwoWeapons => true;

    /// <summary>The drum lies flat in the left hand, and the stick is ready in the right one.</summary>
    protected override void AdjustStance(Pose p, float t, bool isRunning)
    {
        p.Reach(Bone.ArmL, Left(0.75f).Down(0.35f).Ahead(0.55f)).Reach(Bone.ArmR, Right(0.8f).Down(0.4f).Ahead(0.45f));
        p.Aim(Bone.HandL, Turned(forward: 14, leanLeft: 6)).Aim(Bone.Tool, Turned(back: 30, right: 30));
        p[Bone.Root].Scale = new(0.9f); // He is the smallest hero. This is set here because his other movements begin with this pose.
    }

    /// <summary>In portraits, the drum faces the viewer, and the stick is raised.</summary>
    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, Left(0.8f).Down(0.3f).Ahead(0.5f)).Reach(Bone.ArmR, Right(0.8f).Up(0.2f).Ahead(0.5f));
        p.Aim(Bone.HandL, Turned(forward: 64, leanLeft: 10)).Aim(Bone.Tool, Turned(back: 70, leanRight: 10));
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var raise = Plateau(progress, from: 0, full: 0.26f, fall: 0.36f, to: 0.46f);
        var hit = Plateau(progress, from: 0.32f, full: 0.41f, fall: 0.52f, to: 1);
        if (step == 0) p.Blend((FootUp, raise), (Stamp, hit));
        else if (step == 1) p.Blend((FootUp.Mirrored(), raise), (Stamp.Mirrored(), hit));
        else p.Blend((Leap, Arc(progress, from: 0.10f, to: 0.41f)), (BendBack, raise), (BendForward, hit));
        return Beat(p, raise, hit);
    }

    // First blow: the left foot goes up with the stick, and down with the beat. In the second one, it is the right foot.

    private static readonly KeyPose FootUp = new()
    {
        Body = Turned(back: 8, left: 10, leanRight: 8),
        LegL = Swung(forward: 46, left: 10),
        FootL = Swung(back: 50),
    };

    private static readonly KeyPose Stamp = new() { Body = Turned(forward: 18, leanLeft: 4) };

    // Third blow: a leap with both knees up.

    private static readonly KeyPose Leap = new()
    {
        Offset = Up(0.34f),
        LegL = Swung(forward: 50, left: 22),
        LegR = Swung(forward: 50, right: 22),
        FootL = Swung(back: 70),
        FootR = Swung(back: 70),
    };

    private static readonly KeyPose BendBack = new() { Body = Turned(back: 8) };
    private static readonly KeyPose BendForward = new() { Body = Turned(forward: 18) };

    /// <summary>Raises the stick and beats the drum, which the left hand holds ahead. The weights go from 0 to 1.</summary>
    private static Pose Beat(Pose p, float raise, float hit) => p.Blend(
        (DrumAhead with { AimL = Turned(forward: 18 + 8 * hit) }, MathF.Max(raise, hit)), // the beat tips the drum
        (StickUp, raise),
        (StickDown, hit));

    private static readonly KeyPose DrumAhead = new() { ReachL = Right(0.1f).Ahead(0.95f) };

    private static readonly KeyPose StickUp = new()
    {
        ReachR = Right(0.9f).Up(0.5f).Ahead(0.1f),
        AimR = Turned(back: 60, right: 60),
        Hair = Turned(), // as at rest
        Tail = Turned(forward: 10),
    };

    /// <summary>The stick is on the drum, and the whale's tail flaps.</summary>
    private static readonly KeyPose StickDown = new()
    {
        ReachR = Left(0.45f).Up(0.1f).Ahead(0.85f),
        AimR = Turned(forward: 24, left: 75),
        Tail = Turned(back: 12),
        TailEnd = Turned(back: 20),
    };

    /// <summary>A dance: four quick beats from foot to foot, then the drum goes up and the rain comes down.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        var dance = Plateau(progress, from: 0, full: 0.06f, fall: 0.46f, to: 0.54f);
        float beat = Wave(turns: progress * 8), foot = Wave(turns: progress * 4), lift = MathF.Abs(foot);
        p[Bone.Root].Offset += Up(0.10f * lift * dance + 0.20f * Arc(progress, from: 0.50f, to: 0.70f));
        p.Twist(Turned(forward: 8, leanRight: 12 * foot), dance)
            .RotateTo(foot > 0 ? Bone.LegL : Bone.LegR, Swung(forward: 56 * lift), dance)
            .RotateTo(foot > 0 ? Bone.FootL : Bone.FootR, Swung(back: 60 * lift), dance);
        Beat(p, raise: MathF.Max(0, beat) * dance, hit: MathF.Max(0, -beat) * dance);
        return p.Blend((DrumToSky, Plateau(progress, from: 0.48f, full: 0.60f, fall: 0.82f, to: 1)));
    }

    private static readonly KeyPose DrumToSky = new()
    {
        Body = Turned(back: 16),
        ReachL = Left(0.5f).Up(0.85f).Ahead(0.3f),
        ReachR = Right(0.6f).Up(0.8f).Ahead(0.3f),
        AimL = Turned(forward: 10),
        AimR = Turned(back: 70, right: 20),
        Tail = Turned(forward: 20),
    };
}
