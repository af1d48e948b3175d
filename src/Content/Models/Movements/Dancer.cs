namespace Content;

/// <summary>Movements of Zephyr, who fights with two fans: each blow is a step of a dance, the third a whole turn on the toes.</summary>
public sealed class Dancer : Fighter
{
    protected override bool HoldsWeaponAhead => true;
    protected override bool HasTwoWeapons => true;

    /// <summary>Both fans are spread out at her sides, and sway with her.</summary>
    protected override void AdjustStance(Pose p, float t, bool isRunning)
    {
        var sway = Wave(turns: t * (isRunning ? 0.95f : 0.55f));
        if (!isRunning) p[Bone.Body].Angles = Turned(leanRight: 3 * sway);
        p.Reach(Bone.ArmL, Left(0.9f).Up(-0.15f + 0.08f * sway).Ahead(isRunning ? -0.3f : 0.2f))
            .Reach(Bone.ArmR, Right(0.9f).Up(-0.15f - 0.08f * sway).Ahead(isRunning ? -0.3f : 0.2f));
        p.Aim(Bone.HandL, Turned(forward: isRunning ? 0 : 18, left: 58)).Aim(Bone.Tool, Turned(forward: isRunning ? 0 : 18, right: 58));
    }

    /// <summary>In portraits, both fans face the viewer.</summary>
    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, Left(0.85f).Down(0.45f).Ahead(0.3f)).Reach(Bone.ArmR, Right(0.85f).Down(0.1f).Ahead(0.3f));
        p.Aim(Bone.HandL, Turned(back: 30, left: 90, leanLeft: 90)).Aim(Bone.Tool, Turned(back: 44, right: 90, leanLeft: 90));
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var windUp = Plateau(progress, from: 0, full: 0.24f, fall: 0.38f, to: 0.5f);
        var hit = Plateau(progress, from: 0.26f, full: 0.42f, fall: 0.60f, to: 1);
        return step switch
        {
            0 => p.Blend((FanAcross, windUp), (FanOut, hit)),
            1 => p.Blend((FanAcross.Mirrored(), windUp), (FanOut.Mirrored(), hit)),
            _ => Spin(p, progress, from: 0.12f, to: 0.62f, turns: 1),
        };
    }

    // First blow: the right fan, from across the chest outwards. The second one mirrors it.

    private static readonly KeyPose FanAcross = new()
    {
        Body = Turned(forward: 4, left: 30, leanRight: 4),
        ReachR = Left(0.5f).Up(0.15f).Ahead(0.85f),
        AimR = Turned(left: 60),
    };

    private static readonly KeyPose FanOut = new()
    {
        Body = Turned(forward: 4, right: 30, leanLeft: 6),
        ReachR = Right(0.75f).Up(0.15f).Ahead(0.65f),
        ReachL = Left(0.9f).Up(0.3f).Back(0.3f),
        AimR = Turned(forward: 8, right: 34),
        AimL = Turned(left: 96),
    };

    /// <summary>Whirls on one leg, with both fans spread out.</summary>
    private static Pose Spin(Pose p, float progress, float from, float to, int turns)
    {
        p[Bone.Root].Angles += Turned(left: 360 * turns * Ease(progress, from, to));
        return p.Blend((Pirouette, Plateau(progress, from: 0, full: from, fall: to, to: 1)));
    }

    /// <summary>She stands on the toes of the right foot, and the ribbon (Tail) flies behind her.</summary>
    private static readonly KeyPose Pirouette = new()
    {
        Offset = Up(0.16f),
        Body = Turned(right: 14),
        ReachL = Left(1).Up(0.2f),
        ReachR = Right(1).Up(0.2f),
        AimL = Turned(left: 80, leanLeft: 6),
        AimR = Turned(right: 80, leanRight: 6),
        LegL = Swung(forward: 64, left: 10),
        FootL = Swung(back: 70),
        LegR = Swung(),
        Tail = Turned(forward: 14),
        TailEnd = Turned(forward: 26, right: 30),
    };

    /// <summary>Whirls three times, then throws the storm with both fans up.</summary>
    protected override Pose Cast(Pose p, float progress) => Spin(p, progress, from: 0.08f, to: 0.58f, turns: 3)
        .Blend((FansUp, Plateau(progress, from: 0.56f, full: 0.66f, fall: 0.80f, to: 1)));

    private static readonly KeyPose FansUp = new()
    {
        Body = Turned(back: 14),
        ReachL = Left(0.45f).Up(0.9f).Ahead(0.3f),
        ReachR = Right(0.45f).Up(0.9f).Ahead(0.3f),
        AimL = Turned(back: 118, leanLeft: 34),
        AimR = Turned(back: 118, leanRight: 34),
    };
}
