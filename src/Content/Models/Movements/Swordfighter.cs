namespace Content;

/// <summary>Movements of Ember, who fights with a broad sword in one hand: a wide swing, a swing back, then a leap that brings the sword down.</summary>
public sealed class Swordfighter : Fighter
{
    protected override bool HoldsWeaponAhead => true;

    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        p[Bone.HandR].Angles = Swung(forward: 20);
        p[Bone.Tool].Angles = isRunning ? new(20, -150, 0) : new(-8, -38, 0); // behind the hero when she runs, beside her feet when she stands
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.HandR].Angles = Swung(forward: 80);
        p[Bone.Tool].Angles = Turned(leanRight: 22);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, from: 0, full: 0.3f, fall: 0.38f, to: 0.55f), hit = Plateau(progress, from: 0.38f, full: 0.55f, fall: 0.75f, to: 1),
            side = step == 0 ? 1 : -1;
        p[Bone.Cape].Angles = Turned(forward: 20 + 25 * hit);
        p[Bone.Hair].Angles = Turned(forward: windUp * -10 + hit * 14);
        if (step == 2) return Leap(p, progress, windUp, hit);
        p[Bone.Body].Angles = Turned(forward: 12 * hit, left: side * (-50 * windUp + 45 * hit));
        p[Bone.Head].Angles = Turned(back: 26, left: side * (40 * windUp - 30 * hit));
        p[Bone.ArmR].Angles = Turned(back: 75, left: side * (-50 * windUp + 40 * hit));
        p[Bone.HandR].Angles = default;
        p[Bone.Tool].Angles = Turned(forward: 75, left: side * (-70 * windUp + 20 * hit));
        p[Bone.LegL].Angles = Swung(back: side * -28 * hit, left: 8);
        p[Bone.LegR].Angles = Swung(back: side * 26 * hit, right: 8);
        return p;
    }

    private static Pose Leap(Pose p, float progress, float windUp, float hit)
    {
        var jump = Arc(progress, from: 0.16f, to: 0.52f);
        p[Bone.Root].Offset += Up(0.38f * jump).Ahead(0.20f * hit);
        p.Twist(Turned(back: 16), windUp).Twist(Turned(forward: 26), hit);
        p.Reach(Bone.ArmR, Right(0.35f).Up(0.95f).Ahead(0.1f), windUp)
            .Reach(Bone.ArmR, Right(0.25f).Down(0.15f).Ahead(0.95f), hit)
            .Aim(Bone.Tool, Turned(back: 70, right: 10), windUp)
            .Aim(Bone.Tool, Turned(forward: 14, left: 6), hit);
        p.Reach(Bone.ArmL, Left(0.8f).Up(0.4f).Ahead(0.3f), windUp).Reach(Bone.ArmL, Left(0.85f).Up(0.1f).Back(0.45f), hit);
        return p.RotateTo(Bone.LegL, Swung(forward: 50, left: 8), jump)
            .RotateTo(Bone.LegR, Swung(back: 36, right: 8), jump)
            .RotateTo(Bone.FootR, Swung(back: 50), jump)
            .RotateTo(Bone.LegL, Swung(forward: 34, left: 8), hit)
            .RotateTo(Bone.LegR, Swung(back: 30, right: 8), hit);
    }

    /// <summary>Lifts the sword to the sky until it burns, then drives it into the ground before her: a ring of fire.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float call = Plateau(progress, from: 0, full: 0.22f, fall: 0.48f, to: 0.60f), hit = Plateau(progress, from: 0.50f, full: 0.60f, fall: 0.84f, to: 1),
            jump = Arc(progress, from: 0.40f, to: 0.62f);
        p[Bone.Root].Offset += Left(0.008f * Sin(progress * 26) * call).Up(0.08f * call + 0.26f * jump - 0.07f * hit);
        p.Twist(Turned(back: 12), call).Twist(Turned(forward: 22), hit);
        p.Reach(Bone.ArmR, Right(0.30f).Up(0.95f).Ahead(0.1f), call)
            .Reach(Bone.ArmR, Right(0.20f).Up(0.05f).Ahead(0.95f), hit)
            .Aim(Bone.Tool, Turned(back: 84, leanRight: 8), call)
            .Aim(Bone.Tool, Turned(forward: 78), hit);
        p.Reach(Bone.ArmL, Left(0.75f).Up(0.35f).Ahead(0.3f), call).Reach(Bone.ArmL, Left(0.30f).Up(0.05f).Ahead(0.95f), hit);
        p.RotateTo(Bone.LegL, Swung(forward: 48, left: 14), hit)
            .RotateTo(Bone.FootL, Swung(back: 44), hit)
            .RotateTo(Bone.LegR, Swung(back: 34, right: 12), hit)
            .RotateTo(Bone.FootR, Swung(back: 30), hit);
        return p.RotateTo(Bone.Cape, Turned(forward: 62), hit).RotateTo(Bone.CapeEnd, Turned(forward: 24), hit).RotateTo(Bone.Hair, Turned(back: 14), jump);
    }
}
