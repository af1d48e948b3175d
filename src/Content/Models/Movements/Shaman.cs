namespace Content;

/// <summary>Movements of Floe, who calls rain with a drum in the left hand: two beats, then a beat with a leap.</summary>
public sealed class Shaman : Fighter
{
    protected override bool HoldsWeaponAhead => true;
    protected override bool HasTwoWeapons => true;

    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        p.Reach(Bone.ArmL, 0.75f, -0.35f, 0.55f).Reach(Bone.ArmR, -0.8f, -0.4f, 0.45f);
        p.Aim(Bone.HandL, 14, 0, -6).Aim(Bone.Tool, -30, -30, 0);
        p[Bone.Root].Scale = new(0.9f); // the smallest hero
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, 0.8f, -0.3f, 0.5f).Reach(Bone.ArmR, -0.8f, 0.2f, 0.5f);
        p.Aim(Bone.HandL, 64, 0, -10).Aim(Bone.Tool, -70, 0, 10);
    }

    /// <summary>A beat of the drum: the right arm goes up, then down on the drum.</summary>
    private static void Beat(Pose p, float raise, float hit)
    {
        p.Reach(Bone.ArmL, 0.35f, 0, 0.95f, MathF.Max(raise, hit)).Aim(Bone.HandL, 18 + 8 * hit, 0, 0, MathF.Max(raise, hit));
        p.Reach(Bone.ArmR, -0.9f, 0.5f, 0.1f, raise).Reach(Bone.ArmR, 0.1f, 0.2f, 0.95f, hit).Aim(Bone.Tool, -60, -60, 0, raise)
            .Aim(Bone.Tool, 24, 40, 0, hit);
        p.RotateTo(Bone.Hair, 0, 0, 0, raise).RotateTo(Bone.Tail, 10, 0, 0, raise).RotateTo(Bone.Tail, -12, 0, 0, hit).RotateTo(Bone.TailEnd, -20, 0, 0, hit);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float raise = Plateau(progress, 0, 0.26f, 0.36f, 0.46f), hit = Plateau(progress, 0.32f, 0.41f, 0.52f, 1), side = step == 0 ? 1 : -1;
        if (step == 2)
        {
            var jump = Arc(progress, 0.10f, 0.41f);
            p[Bone.Root].Offset.Y += 0.34f * jump;
            p.RotateTo(Bone.LegL, -50, 0, 22, jump).RotateTo(Bone.LegR, -50, 0, -22, jump).RotateTo(Bone.FootL, 70, 0, 0, jump).RotateTo(Bone.FootR, 70, 0, 0, jump);
            side = 0;
        }
        else p.RotateTo(side > 0 ? Bone.LegL : Bone.LegR, -46, 0, side * 10, raise).RotateTo(side > 0 ? Bone.FootL : Bone.FootR, 50, 0, 0, raise);
        p.Twist(-8, 10 * side, 8 * side, raise).Twist(18, 0, -4 * side, hit);
        Beat(p, raise, hit);
        return p;
    }

    /// <summary>A dance: four quick beats from foot to foot, then the drum goes up and the rain comes down.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float dance = Plateau(progress, 0, 0.06f, 0.46f, 0.54f), beat = Sin(progress * 8), foot = Sin(progress * 4), call = Plateau(progress, 0.48f, 0.60f, 0.82f, 1);
        p[Bone.Root].Offset.Y += 0.10f * MathF.Abs(foot) * dance + 0.20f * Arc(progress, 0.50f, 0.70f);
        p.Twist(8, 0, 12 * foot, dance).RotateTo(foot > 0 ? Bone.LegL : Bone.LegR, -56 * MathF.Abs(foot), 0, 0, dance)
            .RotateTo(foot > 0 ? Bone.FootL : Bone.FootR, 60 * MathF.Abs(foot), 0, 0, dance);
        Beat(p, MathF.Max(0, beat) * dance, MathF.Max(0, -beat) * dance);
        p.Twist(-16, 0, 0, call).Reach(Bone.ArmL, 0.5f, 0.85f, 0.3f, call).Reach(Bone.ArmR, -0.6f, 0.8f, 0.3f, call);
        return p.Aim(Bone.HandL, 10, 0, 0, call).Aim(Bone.Tool, -70, -20, 0, call).RotateTo(Bone.Tail, 20, 0, 0, call);
    }
}
