namespace Content;

/// <summary>Movements of Volt, who fights with two blades: a lunge with the right blade, a lunge with the left, then both after a turn in the air.</summary>
public sealed class Bladedancer : Fighter
{
    protected override bool HoldsWeaponAhead => true;
    protected override bool HasTwoWeapons => true;

    protected override void HoldWeapons(Pose p, float t, bool isRunning) => p[Bone.HandR].Angles = p[Bone.HandL].Angles = Swung(forward: 30);

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.HandR].Angles = Swung(forward: 62, left: 24);
        p[Bone.HandL].Angles = Swung(forward: 62, right: 24);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, from: 0, full: 0.3f, fall: 0.38f, to: 0.55f), hit = Plateau(progress, from: 0.38f, full: 0.55f, fall: 0.75f, to: 1);
        p[Bone.Cape].Angles = Turned(forward: 20 + 25 * hit);
        p[Bone.Hair].Angles = Turned(forward: windUp * -10 + hit * 14);
        if (step == 2) return CrossBlades(p, share: Ease(progress, from: 0.14f, to: 0.50f), height: 0.45f * Arc(progress, from: 0.14f, to: 0.50f), windUp, hit);

        // One blade ahead, one behind; the second lunge mirrors the first.
        var side = step == 0 ? 1 : -1;
        var (frontArm, frontHand, backArm, backHand) = step == 0 ? (Bone.ArmR, Bone.Tool, Bone.ArmL, Bone.HandL)
            : (Bone.ArmL, Bone.HandL, Bone.ArmR, Bone.Tool);
        p[Bone.Body].Angles = Turned(forward: 18 * hit, left: side * (40 * hit - 25 * windUp));
        p[Bone.Head].Angles = Turned(back: 22, left: side * (-36 * hit + 20 * windUp));
        p.Reach(frontArm, Left(side * -0.5f).Down(0.1f).Back(0.6f), windUp)
            .Reach(frontArm, Left(side * 0.1f).Ahead(1), hit)
            .Aim(frontHand, Turned(forward: 10, left: side * -20), windUp)
            .Aim(frontHand, Turned(forward: 4, left: side * 6), hit);
        p.Reach(backArm, Left(side * 0.6f).Up(0.1f).Ahead(0.7f), windUp)
            .Reach(backArm, Left(side * 0.8f).Down(0.2f).Back(0.6f), hit)
            .Aim(backHand, Turned(left: side * 30), windUp)
            .Aim(backHand, Turned(forward: 10, left: side * 130), hit);
        return p.RotateTo(step == 0 ? Bone.LegL : Bone.LegR, Turned(back: 34, leanRight: side * 8), hit)
            .RotateTo(step == 0 ? Bone.LegR : Bone.LegL, Turned(forward: 32, leanRight: side * -8), hit);
    }

    /// <summary>Turns around in the air while the share of the turn goes from 0 to 1, then strikes with both blades crossed.</summary>
    private static Pose CrossBlades(Pose p, float share, float height, float windUp, float hit)
    {
        var open = MathF.Sin(share * MathF.PI);
        p[Bone.Root].Angles.Y -= 360 * share;
        p[Bone.Root].Offset += Up(height).Ahead(0.16f * hit);
        p.Reach(Bone.ArmR, Right(0.9f).Up(0.35f).Ahead(0.1f), windUp)
            .Reach(Bone.ArmL, Left(0.9f).Up(0.35f).Ahead(0.1f), windUp)
            .Aim(Bone.Tool, Turned(back: 20, right: 70), windUp)
            .Aim(Bone.HandL, Turned(back: 20, left: 70), windUp);
        p.Twist(Turned(forward: 20), hit)
            .Reach(Bone.ArmR, Left(0.2f).Down(0.1f).Ahead(0.95f), hit)
            .Reach(Bone.ArmL, Right(0.2f).Down(0.1f).Ahead(0.95f), hit)
            .Aim(Bone.Tool, Turned(forward: 10, left: 38), hit)
            .Aim(Bone.HandL, Turned(forward: 10, right: 38), hit);
        return p.RotateTo(Bone.LegL, Swung(forward: 56, left: 10), open)
            .RotateTo(Bone.FootL, Swung(back: 70), open)
            .RotateTo(Bone.LegR, Swung(back: 30, right: 8), open)
            .RotateTo(Bone.LegL, Swung(forward: 30, left: 10), hit)
            .RotateTo(Bone.LegR, Swung(back: 28, right: 10), hit);
    }

    /// <summary>Crouches, leaps, crosses both blades over his head to call the lightning, and brings it down with them.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float crouch = Plateau(progress, from: 0, full: 0.12f, fall: 0.16f, to: 0.26f),
            call = Plateau(progress, from: 0.16f, full: 0.28f, fall: 0.50f, to: 0.60f), hit = Plateau(progress, from: 0.50f, full: 0.60f, fall: 0.82f, to: 1),
            jump = Arc(progress, from: 0.18f, to: 0.62f);
        p[Bone.Root].Offset += Left(0.010f * Sin(progress * 30) * call).Up(0.60f * jump - 0.08f * crouch - 0.06f * hit);
        p.Twist(Turned(forward: 28), crouch).Twist(Turned(back: 14), call).Twist(Turned(forward: 28), hit);
        p.Reach(Bone.ArmR, Right(0.25f).Up(0.95f).Ahead(0.1f), call)
            .Reach(Bone.ArmL, Left(0.25f).Up(0.95f).Ahead(0.1f), call)
            .Aim(Bone.Tool, Turned(back: 84, leanLeft: 34), call)
            .Aim(Bone.HandL, Turned(back: 84, leanRight: 34), call);
        p.Reach(Bone.ArmR, Right(0.55f).Down(0.35f).Ahead(0.75f), hit)
            .Reach(Bone.ArmL, Left(0.55f).Down(0.35f).Ahead(0.75f), hit)
            .Aim(Bone.Tool, Turned(forward: 26, right: 22), hit)
            .Aim(Bone.HandL, Turned(forward: 26, left: 22), hit);
        p.RotateTo(Bone.LegL, Swung(forward: 60, left: 10), jump)
            .RotateTo(Bone.FootL, Swung(back: 74), jump)
            .RotateTo(Bone.LegR, Swung(back: 20, right: 8), jump)
            .RotateTo(Bone.LegL, Swung(forward: 44, left: 16), hit)
            .RotateTo(Bone.LegR, Swung(back: 36, right: 14), hit);
        return p.RotateTo(Bone.Cape, Turned(forward: 60), jump).RotateTo(Bone.Hair, Turned(back: 18), call).RotateTo(Bone.Hair, Turned(forward: 18), hit);
    }
}
