namespace Content;

/// <summary>Movements of Zephyr, who fights with two fans: each blow is a step of a dance, the third a whole turn on the toes.</summary>
public sealed class Dancer : Fighter
{
    protected override bool HoldsWeaponAhead => true;
    protected override bool HasTwoWeapons => true;

    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        var sway = Sin(t * (isRunning ? 0.95f : 0.55f));
        if (!isRunning) p[Bone.Body].Angles = Turned(leanRight: 3 * sway);
        p.Reach(Bone.ArmL, Left(0.9f).Up(-0.15f + 0.08f * sway).Ahead(isRunning ? -0.3f : 0.2f))
            .Reach(Bone.ArmR, Right(0.9f).Up(-0.15f - 0.08f * sway).Ahead(isRunning ? -0.3f : 0.2f));
        p.Aim(Bone.HandL, Turned(forward: isRunning ? 0 : 18, left: 58)).Aim(Bone.Tool, Turned(forward: isRunning ? 0 : 18, right: 58));
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, Left(0.85f).Down(0.45f).Ahead(0.3f)).Reach(Bone.ArmR, Right(0.85f).Down(0.1f).Ahead(0.3f));
        p.Aim(Bone.HandL, Turned(back: 30, left: 90, leanLeft: 90)).Aim(Bone.Tool, Turned(back: 44, right: 90, leanLeft: 90));
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, from: 0, full: 0.24f, fall: 0.38f, to: 0.5f), hit = Plateau(progress, from: 0.26f, full: 0.42f, fall: 0.60f, to: 1);
        switch (step)
        {
            case 0: // the right fan, from across the chest outwards
                p.Twist(4, 30, 4, windUp).Twist(4, -30, -6, hit).Reach(Bone.ArmR, 0.5f, 0.15f, 0.85f, windUp).Reach(Bone.ArmR, -0.75f, 0.15f, 0.65f, hit)
                    .Reach(Bone.ArmL, 0.9f, 0.3f, -0.3f, hit);
                return p.Aim(Bone.Tool, Turned(left: 60), windUp).Aim(Bone.Tool, Turned(forward: 8, right: 34), hit).Aim(Bone.HandL, Turned(left: 96), hit);
            case 1: // the left fan
                p.Twist(4, -30, -4, windUp).Twist(4, 30, 6, hit).Reach(Bone.ArmL, -0.5f, 0.15f, 0.85f, windUp).Reach(Bone.ArmL, 0.75f, 0.15f, 0.65f, hit)
                    .Reach(Bone.ArmR, -0.9f, 0.3f, -0.3f, hit);
                return p.Aim(Bone.HandL, Turned(right: 60), windUp).Aim(Bone.HandL, Turned(forward: 8, left: 34), hit).Aim(Bone.Tool, Turned(right: 96), hit);
            default: return Spin(p, progress, from: 0.12f, to: 0.62f, turns: 1);
        }
    }

    /// <summary>Whirls on one leg, with both fans spread out.</summary>
    private Pose Spin(Pose p, float progress, float from, float to, int turns)
    {
        float spin = Ease(progress, from, to), open = Plateau(progress, from: 0, full: from, fall: to, to: 1);
        p[Bone.Root].Angles.Y += 360 * turns * spin;
        p[Bone.Root].Offset.Y += 0.16f * open;
        p.Twist(Turned(right: 14), open)
            .Reach(Bone.ArmL, Left(1).Up(0.2f), open)
            .Reach(Bone.ArmR, Right(1).Up(0.2f), open)
            .Aim(Bone.HandL, Turned(left: 80, leanLeft: 6), open)
            .Aim(Bone.Tool, Turned(right: 80, leanRight: 6), open);
        return p.RotateTo(Bone.LegL, Swung(forward: 64, left: 10), open)
            .RotateTo(Bone.FootL, Swung(back: 70), open)
            .RotateTo(Bone.LegR, Turned(), open)
            .RotateTo(Bone.Tail, Turned(forward: 14), open)
            .RotateTo(Bone.TailEnd, Turned(forward: 26, right: 30), open);
    }

    protected override Pose Cast(Pose p, float progress)
    {
        var lift = Plateau(progress, from: 0.56f, full: 0.66f, fall: 0.80f, to: 1);
        Spin(p, progress, from: 0.08f, to: 0.58f, turns: 3);
        p.Twist(Turned(back: 14), lift).Reach(Bone.ArmL, Left(0.45f).Up(0.9f).Ahead(0.3f), lift).Reach(Bone.ArmR, Right(0.45f).Up(0.9f).Ahead(0.3f), lift);
        return p.Aim(Bone.HandL, Turned(back: 118, leanLeft: 34), lift).Aim(Bone.Tool, Turned(back: 118, leanRight: 34), lift);
    }
}
