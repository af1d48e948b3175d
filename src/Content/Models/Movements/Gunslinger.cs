namespace Content;

/// <summary>Movements of Blaze, who shoots with two pistols: right, left, both. Each shot kicks the pistol up.</summary>
public sealed class Gunslinger : Fighter
{
    protected override bool HoldsWeaponAhead => true;
    protected override bool HasTwoWeapons => true;

    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        var step = isRunning ? Sin(t * 1.9f) : 0;
        p.Reach(Bone.ArmL, 0.8f, -0.55f, 0.35f - 0.2f * step).Reach(Bone.ArmR, -0.8f, -0.55f, 0.35f + 0.2f * step);
        p.Aim(Bone.HandL, isRunning ? -20 : 10, 34, 0).Aim(Bone.Tool, isRunning ? -20 : 10, -34, 0);
        if (isRunning) p[Bone.Hair].Angles = new(-30 + 8 * MathF.Abs(step), 0, -32 + 10 * step); // the plait streams behind
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, 0.75f, -0.5f, 0.4f).Reach(Bone.ArmR, -0.8f, 0.1f, 0.5f);
        p.Aim(Bone.HandL, 34, 62, 0).Aim(Bone.Tool, -78, -10, 20);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float aim = Plateau(progress, 0, 0.28f, 0.70f, 1), kick = Plateau(progress, 0.38f, 0.44f, 0.46f, 0.75f);
        bool left = step != 0, right = step != 1;
        p.Twist(6, left && right ? 0 : left ? -30 : 30, 0, aim).Twist(-12, left && right ? 0 : left ? 12 : -12, 0, kick);
        p[Bone.Root].Offset.Z -= (left && right ? 0.12f : 0.05f) * kick;
        if (right) p.Reach(Bone.ArmR, -0.40f, -0.05f + 0.30f * kick, 1, aim).Aim(Bone.Tool, 4 - 40 * kick, -6 * kick, 0, aim);
        if (left) p.Reach(Bone.ArmL, 0.40f, -0.05f + 0.30f * kick, 1, aim).Aim(Bone.HandL, 4 - 40 * kick, 6 * kick, 0, aim);
        return p.RotateTo(Bone.Hair, -16, 0, 0, kick);
    }

    /// <summary>Leaps, turns twice in the air and fires in all directions.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float crouch = Plateau(progress, 0, 0.14f, 0.18f, 0.3f), open = Plateau(progress, 0.14f, 0.28f, 0.78f, 1), jump = Arc(progress, 0.18f, 0.78f),
            shots = MathF.Max(0, Sin(progress * 10)) * open;
        p[Bone.Root].Angles.Y += 720 * Ease(progress, 0.18f, 0.80f);
        p[Bone.Root].Offset.Y += 0.55f * jump - 0.08f * crouch;
        p.Twist(26, 0, 0, crouch).Reach(Bone.ArmL, 1, 0.1f, 0.15f, open).Reach(Bone.ArmR, -1, 0.1f, 0.15f, open)
            .Aim(Bone.HandL, -12 * shots, 86, 0, open).Aim(Bone.Tool, -12 * shots, -86, 0, open);
        return p.RotateTo(Bone.LegL, -50, 0, 10, jump).RotateTo(Bone.FootL, 60, 0, 0, jump).RotateTo(Bone.LegR, 24, 0, -8, jump).RotateTo(Bone.FootR, 40, 0, 0, jump)
            .RotateTo(Bone.Cape, 70, 0, 0, jump).RotateTo(Bone.CapeEnd, 20, 0, 0, jump).RotateTo(Bone.Hair, -10, 0, 0, jump);
    }
}
