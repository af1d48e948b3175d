namespace Content;

/// <summary>Movements of Blaze, who shoots with two pistols: right, left, both. Each shot kicks the pistol up.</summary>
public sealed class Gunslinger : Fighter
{
    protected override bool HoldsWeaponAhead => true;
    protected override bool HasTwoWeapons => true;

    /// <summary>Both pistols point ahead and outwards: a little down, or a little up during a run.</summary>
    protected override void AdjustStance(Pose p, float t, bool isRunning)
    {
        var step = isRunning ? Wave(turns: t * Pace) : 0;
        var down = isRunning ? -20 : 10; // degrees by which the pistols point at the ground
        p.Reach(Bone.ArmL, Left(0.8f).Down(0.55f).Ahead(0.35f - 0.2f * step)).Reach(Bone.ArmR, Right(0.8f).Down(0.55f).Ahead(0.35f + 0.2f * step));
        p.Aim(Bone.HandL, Turned(forward: down, left: 34)).Aim(Bone.Tool, Turned(forward: down, right: 34));
        if (isRunning) p[Bone.Hair].Angles = Turned(back: 30 - 8 * MathF.Abs(step), leanLeft: 32 - 10 * step); // the plait streams behind
    }

    /// <summary>In portraits, the right pistol points up, the left one to the ground.</summary>
    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, Left(0.75f).Down(0.5f).Ahead(0.4f)).Reach(Bone.ArmR, Right(0.8f).Up(0.1f).Ahead(0.5f));
        p.Aim(Bone.HandL, Turned(forward: 34, left: 62)).Aim(Bone.Tool, Turned(back: 78, right: 10, leanRight: 20));
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var aim = Plateau(progress, from: 0, full: 0.28f, fall: 0.70f, to: 1);
        var kick = Plateau(progress, from: 0.38f, full: 0.44f, fall: 0.46f, to: 0.75f);
        KeyPose right = Shot(kick), left = right.Mirrored();
        return step switch
        {
            0 => p.Blend((TurnLeft, aim), (Recoil, kick), (right, aim)),
            1 => p.Blend((TurnLeft.Mirrored(), aim), (Recoil.Mirrored(), kick), (left, aim)),
            _ => p.Blend((LeanForward, aim), (BothRecoil, kick), (right, aim), (left, aim)),
        };
    }

    /// <summary>The right arm points ahead. While the kick goes from 0 to 1, the shot throws arm and pistol up.</summary>
    private static KeyPose Shot(float kick) => new()
    {
        ReachR = Right(0.40f).Up(0.30f * kick - 0.05f).Ahead(1),
        AimR = Turned(forward: 4 - 40 * kick, right: 6 * kick),
    };

    // The right shoulder turns to the enemy, and back after the shot. A shot with the left pistol mirrors that, and one with both keeps the body straight.

    private static readonly KeyPose TurnLeft = new() { Body = Turned(forward: 6, left: 30) };
    private static readonly KeyPose Recoil = new() { Offset = Back(0.05f), Body = Turned(back: 12, right: 12), Hair = Turned(back: 16) };
    private static readonly KeyPose LeanForward = new() { Body = Turned(forward: 6) };
    private static readonly KeyPose BothRecoil = new() { Offset = Back(0.12f), Body = Turned(back: 12), Hair = Turned(back: 16) };

    /// <summary>Leaps, turns twice in the air and fires in all directions.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        var crouch = Plateau(progress, from: 0, full: 0.14f, fall: 0.18f, to: 0.3f);
        var open = Plateau(progress, from: 0.14f, full: 0.28f, fall: 0.78f, to: 1);
        var shots = MathF.Max(0, Wave(turns: progress * 10)) * open;
        var pistols = ArmsOut with { AimL = Turned(back: 12 * shots, left: 86), AimR = Turned(back: 12 * shots, right: 86) };
        p[Bone.Root].Angles += Turned(left: 720 * Ease(progress, from: 0.18f, to: 0.80f));
        return p.Blend((Crouch, crouch), (pistols, open), (Leap, Arc(progress, from: 0.18f, to: 0.78f)));
    }

    private static readonly KeyPose Crouch = new() { Offset = Down(0.08f), Body = Turned(forward: 26) };
    private static readonly KeyPose ArmsOut = new() { ReachL = Left(1).Up(0.1f).Ahead(0.15f), ReachR = Right(1).Up(0.1f).Ahead(0.15f) };

    private static readonly KeyPose Leap = new()
    {
        Offset = Up(0.55f),
        LegL = Swung(forward: 50, left: 10),
        FootL = Swung(back: 60),
        LegR = Swung(back: 24, right: 8),
        FootR = Swung(back: 40),
        Cape = Turned(forward: 70),
        CapeEnd = Turned(forward: 20),
        Hair = Turned(back: 10),
    };
}
