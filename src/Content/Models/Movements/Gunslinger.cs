namespace Content;

/// <summary>Movements of Blaze, who shoots with two pistols: right, left, both. Each shot kicks the pistol up.</summary>
public sealed class Gunslinger : Fighter
{
    protected override bool HoldsWeaponAhead => true;
    protected override bool HasTwoWeapons => true;

    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        var step = isRunning ? Sin(t * 1.9f) : 0;
        p.Reach(Bone.ArmL, Left(0.8f).Down(0.55f).Ahead(0.35f - 0.2f * step)).Reach(Bone.ArmR, Right(0.8f).Down(0.55f).Ahead(0.35f + 0.2f * step));
        p.Aim(Bone.HandL, Turned(forward: isRunning ? -20 : 10, left: 34)).Aim(Bone.Tool, Turned(forward: isRunning ? -20 : 10, right: 34));
        if (isRunning) p[Bone.Hair].Angles = Turned(forward: -30 + 8 * MathF.Abs(step), leanRight: -32 + 10 * step); // the plait streams behind
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, Left(0.75f).Down(0.5f).Ahead(0.4f)).Reach(Bone.ArmR, Right(0.8f).Up(0.1f).Ahead(0.5f));
        p.Aim(Bone.HandL, Turned(forward: 34, left: 62)).Aim(Bone.Tool, Turned(back: 78, right: 10, leanRight: 20));
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float aim = Plateau(progress, from: 0, full: 0.28f, fall: 0.70f, to: 1), kick = Plateau(progress, from: 0.38f, full: 0.44f, fall: 0.46f, to: 0.75f);
        bool left = step != 0, right = step != 1;
        p.Twist(Turned(forward: 6, left: left && right ? 0 : left ? -30 : 30), aim).Twist(Turned(back: 12, left: left && right ? 0 : left ? 12 : -12), kick);
        p[Bone.Root].Offset.Z -= (left && right ? 0.12f : 0.05f) * kick;
        if (right) p.Reach(Bone.ArmR, Right(0.40f).Up(-0.05f + 0.30f * kick).Ahead(1), aim)
            .Aim(Bone.Tool, Turned(forward: 4 - 40 * kick, right: 6 * kick), aim);
        if (left) p.Reach(Bone.ArmL, Left(0.40f).Up(-0.05f + 0.30f * kick).Ahead(1), aim).Aim(Bone.HandL, Turned(forward: 4 - 40 * kick, left: 6 * kick), aim);
        return p.RotateTo(Bone.Hair, Turned(back: 16), kick);
    }

    /// <summary>Leaps, turns twice in the air and fires in all directions.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float crouch = Plateau(progress, from: 0, full: 0.14f, fall: 0.18f, to: 0.3f), open = Plateau(progress, from: 0.14f, full: 0.28f, fall: 0.78f, to: 1),
            jump = Arc(progress, from: 0.18f, to: 0.78f),
            shots = MathF.Max(0, Sin(progress * 10)) * open;
        p[Bone.Root].Angles.Y += 720 * Ease(progress, from: 0.18f, to: 0.80f);
        p[Bone.Root].Offset.Y += 0.55f * jump - 0.08f * crouch;
        p.Twist(Turned(forward: 26), crouch)
            .Reach(Bone.ArmL, Left(1).Up(0.1f).Ahead(0.15f), open)
            .Reach(Bone.ArmR, Right(1).Up(0.1f).Ahead(0.15f), open)
            .Aim(Bone.HandL, Turned(back: 12 * shots, left: 86), open)
            .Aim(Bone.Tool, Turned(back: 12 * shots, right: 86), open);
        return p.RotateTo(Bone.LegL, Swung(forward: 50, left: 10), jump)
            .RotateTo(Bone.FootL, Swung(back: 60), jump)
            .RotateTo(Bone.LegR, Swung(back: 24, right: 8), jump)
            .RotateTo(Bone.FootR, Swung(back: 40), jump)
            .RotateTo(Bone.Cape, Turned(forward: 70), jump)
            .RotateTo(Bone.CapeEnd, Turned(forward: 20), jump)
            .RotateTo(Bone.Hair, Turned(back: 10), jump);
    }
}
