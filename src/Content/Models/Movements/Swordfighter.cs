namespace Content;

/// <summary>Movements of Ember, who fights with a broad sword in one hand: a wide swing, a swing back, then a leap that brings the sword down.</summary>
public sealed class Swordfighter : Fighter
{
    protected override bool HoldsWeaponAhead => true;

    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        p[Bone.HandR].Angles = new(-20, 0, 0);
        p[Bone.Tool].Angles = isRunning ? new(20, -150, 0) : new(-8, -38, 0); // behind the hero when she runs, beside her feet when she stands
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.HandR].Angles = new(-80, 0, 0);
        p[Bone.Tool].Angles = new(0, 0, 22);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, 0, 0.3f, 0.38f, 0.55f), hit = Plateau(progress, 0.38f, 0.55f, 0.75f, 1), side = step == 0 ? 1 : -1;
        p[Bone.Cape].Angles = new(20 + 25 * hit, 0, 0);
        p[Bone.Hair].Angles = new(windUp * -10 + hit * 14, 0, 0);
        if (step == 2) return Leap(p, progress, windUp, hit);
        p[Bone.Body].Angles = new(12 * hit, side * (-50 * windUp + 45 * hit), 0);
        p[Bone.Head].Angles = new(-26, side * (40 * windUp - 30 * hit), 0);
        p[Bone.ArmR].Angles = new(-75, side * (-50 * windUp + 40 * hit), 0);
        p[Bone.HandR].Angles = default;
        p[Bone.Tool].Angles = new(75, side * (-70 * windUp + 20 * hit), 0);
        p[Bone.LegL].Angles = new(side * -28 * hit, 0, 8);
        p[Bone.LegR].Angles = new(side * 26 * hit, 0, -8);
        return p;
    }

    private static Pose Leap(Pose p, float progress, float windUp, float hit)
    {
        var jump = Arc(progress, 0.16f, 0.52f);
        p[Bone.Root].Offset += new Vector3(0, 0.38f * jump, 0.20f * hit);
        p.Twist(-16, 0, 0, windUp).Twist(26, 0, 0, hit);
        p.Reach(Bone.ArmR, -0.35f, 0.95f, 0.1f, windUp).Reach(Bone.ArmR, -0.25f, -0.15f, 0.95f, hit).Aim(Bone.Tool, -70, -10, 0, windUp)
            .Aim(Bone.Tool, 14, 6, 0, hit);
        p.Reach(Bone.ArmL, 0.8f, 0.4f, 0.3f, windUp).Reach(Bone.ArmL, 0.85f, 0.1f, -0.45f, hit);
        return p.RotateTo(Bone.LegL, -50, 0, 8, jump).RotateTo(Bone.LegR, 36, 0, -8, jump).RotateTo(Bone.FootR, 50, 0, 0, jump).RotateTo(Bone.LegL, -34, 0, 8, hit)
            .RotateTo(Bone.LegR, 30, 0, -8, hit);
    }

    /// <summary>Lifts the sword to the sky until it burns, then drives it into the ground before her: a ring of fire.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float call = Plateau(progress, 0, 0.22f, 0.48f, 0.60f), hit = Plateau(progress, 0.50f, 0.60f, 0.84f, 1), jump = Arc(progress, 0.40f, 0.62f);
        p[Bone.Root].Offset += new Vector3(0.008f * Sin(progress * 26) * call, 0.08f * call + 0.26f * jump - 0.07f * hit, 0);
        p.Twist(-12, 0, 0, call).Twist(22, 0, 0, hit);
        p.Reach(Bone.ArmR, -0.30f, 0.95f, 0.1f, call).Reach(Bone.ArmR, -0.20f, 0.05f, 0.95f, hit).Aim(Bone.Tool, -84, 0, 8, call)
            .Aim(Bone.Tool, 78, 0, 0, hit);
        p.Reach(Bone.ArmL, 0.75f, 0.35f, 0.3f, call).Reach(Bone.ArmL, 0.30f, 0.05f, 0.95f, hit);
        p.RotateTo(Bone.LegL, -48, 0, 14, hit).RotateTo(Bone.FootL, 44, 0, 0, hit).RotateTo(Bone.LegR, 34, 0, -12, hit).RotateTo(Bone.FootR, 30, 0, 0, hit);
        return p.RotateTo(Bone.Cape, 62, 0, 0, hit).RotateTo(Bone.CapeEnd, 24, 0, 0, hit).RotateTo(Bone.Hair, -14, 0, 0, jump);
    }
}
