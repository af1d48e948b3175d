namespace Content;

/// <summary>Movements of Zephyr, who fights with two fans: each blow is a step of a dance, the third a whole turn on the toes.</summary>
public sealed class Dancer : Fighter
{
    protected override bool HoldsWeaponAhead => true;
    protected override bool HasTwoWeapons => true;

    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        var sway = Sin(t * (isRunning ? 0.95f : 0.55f));
        if (!isRunning) p[Bone.Body].Angles = new(0, 0, 3 * sway);
        p.Reach(Bone.ArmL, 0.9f, -0.15f + 0.08f * sway, isRunning ? -0.3f : 0.2f)
            .Reach(Bone.ArmR, -0.9f, -0.15f - 0.08f * sway, isRunning ? -0.3f : 0.2f);
        p.Aim(Bone.HandL, isRunning ? 0 : 18, 58, 0).Aim(Bone.Tool, isRunning ? 0 : 18, -58, 0);
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, 0.85f, -0.45f, 0.3f).Reach(Bone.ArmR, -0.85f, -0.1f, 0.3f);
        p.Aim(Bone.HandL, -30, 90, -90).Aim(Bone.Tool, -44, -90, -90);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, 0, 0.24f, 0.38f, 0.5f), hit = Plateau(progress, 0.26f, 0.42f, 0.60f, 1);
        switch (step)
        {
            case 0: // the right fan, from across the chest outwards
                p.Twist(4, 30, 4, windUp).Twist(4, -30, -6, hit).Reach(Bone.ArmR, 0.5f, 0.15f, 0.85f, windUp).Reach(Bone.ArmR, -0.75f, 0.15f, 0.65f, hit)
                    .Reach(Bone.ArmL, 0.9f, 0.3f, -0.3f, hit);
                return p.Aim(Bone.Tool, 0, 60, 0, windUp).Aim(Bone.Tool, 8, -34, 0, hit).Aim(Bone.HandL, 0, 96, 0, hit);
            case 1: // the left fan
                p.Twist(4, -30, -4, windUp).Twist(4, 30, 6, hit).Reach(Bone.ArmL, -0.5f, 0.15f, 0.85f, windUp).Reach(Bone.ArmL, 0.75f, 0.15f, 0.65f, hit)
                    .Reach(Bone.ArmR, -0.9f, 0.3f, -0.3f, hit);
                return p.Aim(Bone.HandL, 0, -60, 0, windUp).Aim(Bone.HandL, 8, 34, 0, hit).Aim(Bone.Tool, 0, -96, 0, hit);
            default: return Spin(p, progress, 0.12f, 0.62f, 1);
        }
    }

    /// <summary>Whirls on one leg, with both fans spread out.</summary>
    private Pose Spin(Pose p, float progress, float from, float to, int turns)
    {
        float spin = Ease(progress, from, to), open = Plateau(progress, 0, from, to, 1);
        p[Bone.Root].Angles.Y += 360 * turns * spin;
        p[Bone.Root].Offset.Y += 0.16f * open;
        p.Twist(0, -14, 0, open).Reach(Bone.ArmL, 1, 0.2f, 0, open).Reach(Bone.ArmR, -1, 0.2f, 0, open).Aim(Bone.HandL, 0, 80, -6, open)
            .Aim(Bone.Tool, 0, -80, 6, open);
        return p.RotateTo(Bone.LegL, -64, 0, 10, open).RotateTo(Bone.FootL, 70, 0, 0, open).RotateTo(Bone.LegR, 0, 0, 0, open).RotateTo(Bone.Tail, 14, 0, 0, open)
            .RotateTo(Bone.TailEnd, 26, -30, 0, open);
    }

    protected override Pose Cast(Pose p, float progress)
    {
        var lift = Plateau(progress, 0.56f, 0.66f, 0.80f, 1);
        Spin(p, progress, 0.08f, 0.58f, 3);
        p.Twist(-14, 0, 0, lift).Reach(Bone.ArmL, 0.45f, 0.9f, 0.3f, lift).Reach(Bone.ArmR, -0.45f, 0.9f, 0.3f, lift);
        return p.Aim(Bone.HandL, -118, 0, -34, lift).Aim(Bone.Tool, -118, 0, 34, lift);
    }
}
