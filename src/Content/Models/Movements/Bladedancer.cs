namespace Content;

/// <summary>Movements of Volt, who fights with two blades: a lunge with the right blade, a lunge with the left, then both after a turn in the air.</summary>
public sealed class Bladedancer : Fighter
{
    protected override bool HoldsWeaponAhead => true;
    protected override bool HasTwoWeapons => true;

    protected override void HoldWeapons(Pose p, float t, bool isRunning) => p[Bone.HandR].Angles = p[Bone.HandL].Angles = new(-30, 0, 0);

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.HandR].Angles = new(-62, 0, 24);
        p[Bone.HandL].Angles = new(-62, 0, -24);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, 0, 0.3f, 0.38f, 0.55f), hit = Plateau(progress, 0.38f, 0.55f, 0.75f, 1);
        p[Bone.Cape].Angles = new(20 + 25 * hit, 0, 0);
        p[Bone.Hair].Angles = new(windUp * -10 + hit * 14, 0, 0);
        if (step == 2) return CrossBlades(p, Ease(progress, 0.14f, 0.50f), 0.45f * Arc(progress, 0.14f, 0.50f), windUp, hit);

        // One blade ahead, one behind; the second lunge mirrors the first.
        var side = step == 0 ? 1 : -1;
        var (frontArm, frontHand, backArm, backHand) = step == 0 ? (Bone.ArmR, Bone.Tool, Bone.ArmL, Bone.HandL)
            : (Bone.ArmL, Bone.HandL, Bone.ArmR, Bone.Tool);
        p[Bone.Body].Angles = new(18 * hit, side * (40 * hit - 25 * windUp), 0);
        p[Bone.Head].Angles = new(-22, side * (-36 * hit + 20 * windUp), 0);
        p.Reach(frontArm, side * -0.5f, -0.1f, -0.6f, windUp).Reach(frontArm, side * 0.1f, 0, 1, hit).Aim(frontHand, 10, side * -20, 0, windUp)
            .Aim(frontHand, 4, side * 6, 0, hit);
        p.Reach(backArm, side * 0.6f, 0.1f, 0.7f, windUp).Reach(backArm, side * 0.8f, -0.2f, -0.6f, hit).Aim(backHand, 0, side * 30, 0, windUp)
            .Aim(backHand, 10, side * 130, 0, hit);
        return p.RotateTo(step == 0 ? Bone.LegL : Bone.LegR, -34, 0, side * 8, hit).RotateTo(step == 0 ? Bone.LegR : Bone.LegL, 32, 0, side * -8, hit);
    }

    /// <summary>Turns around in the air while the share of the turn goes from 0 to 1, then strikes with both blades crossed.</summary>
    private static Pose CrossBlades(Pose p, float share, float height, float windUp, float hit)
    {
        var open = MathF.Sin(share * MathF.PI);
        p[Bone.Root].Angles.Y -= 360 * share;
        p[Bone.Root].Offset += new Vector3(0, height, 0.16f * hit);
        p.Reach(Bone.ArmR, -0.9f, 0.35f, 0.1f, windUp).Reach(Bone.ArmL, 0.9f, 0.35f, 0.1f, windUp).Aim(Bone.Tool, -20, -70, 0, windUp)
            .Aim(Bone.HandL, -20, 70, 0, windUp);
        p.Twist(20, 0, 0, hit).Reach(Bone.ArmR, 0.2f, -0.1f, 0.95f, hit).Reach(Bone.ArmL, -0.2f, -0.1f, 0.95f, hit).Aim(Bone.Tool, 10, 38, 0, hit)
            .Aim(Bone.HandL, 10, -38, 0, hit);
        return p.RotateTo(Bone.LegL, -56, 0, 10, open).RotateTo(Bone.FootL, 70, 0, 0, open).RotateTo(Bone.LegR, 30, 0, -8, open).RotateTo(Bone.LegL, -30, 0, 10, hit)
            .RotateTo(Bone.LegR, 28, 0, -10, hit);
    }

    /// <summary>Crouches, leaps, crosses both blades over his head to call the lightning, and brings it down with them.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float crouch = Plateau(progress, 0, 0.12f, 0.16f, 0.26f), call = Plateau(progress, 0.16f, 0.28f, 0.50f, 0.60f), hit = Plateau(progress, 0.50f, 0.60f, 0.82f, 1),
            jump = Arc(progress, 0.18f, 0.62f);
        p[Bone.Root].Offset += new Vector3(0.010f * Sin(progress * 30) * call, 0.60f * jump - 0.08f * crouch - 0.06f * hit, 0);
        p.Twist(28, 0, 0, crouch).Twist(-14, 0, 0, call).Twist(28, 0, 0, hit);
        p.Reach(Bone.ArmR, -0.25f, 0.95f, 0.1f, call).Reach(Bone.ArmL, 0.25f, 0.95f, 0.1f, call).Aim(Bone.Tool, -84, 0, -34, call)
            .Aim(Bone.HandL, -84, 0, 34, call);
        p.Reach(Bone.ArmR, -0.55f, -0.35f, 0.75f, hit).Reach(Bone.ArmL, 0.55f, -0.35f, 0.75f, hit).Aim(Bone.Tool, 26, -22, 0, hit)
            .Aim(Bone.HandL, 26, 22, 0, hit);
        p.RotateTo(Bone.LegL, -60, 0, 10, jump).RotateTo(Bone.FootL, 74, 0, 0, jump).RotateTo(Bone.LegR, 20, 0, -8, jump).RotateTo(Bone.LegL, -44, 0, 16, hit)
            .RotateTo(Bone.LegR, 36, 0, -14, hit);
        return p.RotateTo(Bone.Cape, 60, 0, 0, jump).RotateTo(Bone.Hair, -18, 0, 0, call).RotateTo(Bone.Hair, 18, 0, 0, hit);
    }
}
