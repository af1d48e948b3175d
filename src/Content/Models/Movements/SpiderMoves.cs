namespace Content;

/// <summary>Movements of the spider queen. Her four pairs of legs are the bones Arm, Wing, Leg and Foot, from front to back.</summary>
public static class SpiderMoves
{
    public static Pose Idle(Pose p, float t)
    {
        var breath = Sin(t * 0.45f);
        p[Bone.Body].Offset = Up(breath * 0.04f);
        p[Bone.Head].Angles = Turned(forward: -16 + breath * 3, left: Sin(t * 0.2f) * 14, leanRight: Sin(t * 0.3f) * 5);
        p[Bone.Tail].Angles = Turned(forward: breath * 4, leanRight: Sin(t * 0.3f) * 4);
        p[Bone.ArmL].Angles = Swung(back: -10 - breath * 5, left: 8 + breath * 5);
        p[Bone.ArmR].Angles = Swung(back: -10 + breath * 5, left: -8 + breath * 5);
        return p;
    }

    public static Pose Walk(Pose p, float t)
    {
        float step = Sin(t * 1.5f), lift = Sin(t * 1.5f + 0.25f);
        p[Bone.Body].Offset = Up(MathF.Abs(step) * 0.06f);
        p[Bone.Body].Angles = Turned(left: step * 4, leanRight: step * 3);
        p[Bone.Head].Angles = Turned(back: 10, left: step * -5);
        p[Bone.Tail].Angles = Turned(leanRight: lift * 6);
        p[Bone.ArmL].Angles = p[Bone.LegL].Angles = Turned(left: step * 16, leanRight: MathF.Max(lift, 0) * 14);
        p[Bone.WingL].Angles = Turned(right: step * 16, leanRight: MathF.Max(-lift, 0) * 14);
        p[Bone.FootL].Angles = Turned(right: step * 30, leanRight: MathF.Max(-lift, 0) * 14);
        p[Bone.ArmR].Angles = p[Bone.LegR].Angles = Turned(left: step * 16, leanLeft: MathF.Max(-lift, 0) * 14);
        p[Bone.WingR].Angles = Turned(right: step * 16, leanLeft: MathF.Max(lift, 0) * 14);
        p[Bone.FootR].Angles = Turned(right: step * 30, leanLeft: MathF.Max(lift, 0) * 14);
        return p;
    }

    /// <summary>Rises with both front legs high, then stabs them into the ground.</summary>
    public static Pose Slam(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Offset = Up(0.30f * windUp - 0.16f * hit).Ahead(0.14f * hit);
        p[Bone.Body].Angles = Turned(forward: -30 * windUp + 16 * hit);
        p[Bone.Head].Angles = Turned(forward: 10 * windUp - 26 * hit);
        p[Bone.Tail].Angles = Turned(forward: 24 * windUp - 30 * hit);
        p[Bone.ArmL].Angles = Turned(forward: -58 * windUp + 6 * hit, right: 14 * hit, leanRight: 46 * windUp);
        p[Bone.ArmR].Angles = Turned(forward: -58 * windUp + 6 * hit, left: 14 * hit, leanLeft: 46 * windUp);
        p[Bone.HandL].Angles = Swung(back: -40 * windUp + 12 * hit);
        p[Bone.HandR].Angles = Swung(back: -40 * windUp + 12 * hit);
        p[Bone.WingL].Angles = Turned(leanRight: 16 * windUp);
        p[Bone.WingR].Angles = Turned(leanLeft: 16 * windUp);
        return p;
    }

    /// <summary>Turns away and lifts the right front leg like a scythe, then sweeps from right to left.</summary>
    public static Pose Sweep(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Offset = Up(0.10f * windUp);
        p[Bone.Body].Angles = Turned(left: -46 * windUp + 48 * hit, leanRight: -10 * windUp + 8 * hit);
        p[Bone.Head].Angles = Turned(back: 10, left: 40 * windUp - 36 * hit);
        p[Bone.Tail].Angles = Turned(left: 30 * windUp - 34 * hit);
        p[Bone.ArmR].Angles = Turned(back: 20 * windUp, left: -46 * windUp + 56 * hit, leanRight: -50 * windUp - 26 * hit);
        p[Bone.HandR].Angles = Swung(right: 50 * (windUp + hit));
        p[Bone.ArmL].Angles = Turned(left: 26 * hit, leanRight: 12 * windUp + 20 * hit);
        return p;
    }

    /// <summary>Ducks flat on the ground, then leaps with the front legs stretched ahead.</summary>
    public static Pose Charge(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = Up(0.42f * hit).Ahead(-0.26f * windUp + 0.30f * hit);
        p[Bone.Body].Offset = Down(0.42f * windUp);
        p[Bone.Body].Angles = Turned(forward: 8 * windUp - 10 * hit, leanRight: windUp * Sin(progress * 16) * 3);
        p[Bone.Head].Angles = Turned(forward: -16 * windUp - 4 * hit);
        p[Bone.Tail].Angles = Turned(forward: -26 * windUp + 30 * hit);
        p[Bone.ArmL].Angles = Turned(back: 50 * hit, right: 18 * hit, leanRight: 20 * windUp);
        p[Bone.ArmR].Angles = Turned(back: 50 * hit, left: 18 * hit, leanLeft: 20 * windUp);
        p[Bone.HandL].Angles = Swung(forward: 46 * hit);
        p[Bone.HandR].Angles = Swung(forward: 46 * hit);
        p[Bone.WingL].Angles = Turned(right: 34 * hit, leanRight: 22 * windUp + 10 * hit);
        p[Bone.WingR].Angles = Turned(left: 34 * hit, leanRight: -22 * windUp - 10 * hit);
        p[Bone.LegL].Angles = Turned(left: 34 * hit, leanLeft: 16 * hit);
        p[Bone.LegR].Angles = Turned(right: 34 * hit, leanRight: 16 * hit);
        return p;
    }
}
