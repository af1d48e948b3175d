namespace Content;

/// <summary>Movements of the spider queen. Her four pairs of legs are the bones Arm, Wing, Leg and Foot, from front to back.</summary>
public static class SpiderMoves
{
    public static Pose Idle(Pose p, float t)
    {
        var breath = Sin(t * 0.45f);
        p[Bone.Body].Offset = new(0, breath * 0.04f, 0);
        p[Bone.Head].Angles = new(-16 + breath * 3, Sin(t * 0.2f) * 14, Sin(t * 0.3f) * 5);
        p[Bone.Tail].Angles = new(breath * 4, 0, Sin(t * 0.3f) * 4);
        p[Bone.ArmL].Angles = new(-10 - breath * 5, 0, 8 + breath * 5);
        p[Bone.ArmR].Angles = new(-10 + breath * 5, 0, -8 + breath * 5);
        return p;
    }

    public static Pose Walk(Pose p, float t)
    {
        float step = Sin(t * 1.5f), lift = Sin(t * 1.5f + 0.25f);
        p[Bone.Body].Offset = new(0, MathF.Abs(step) * 0.06f, 0);
        p[Bone.Body].Angles = new(0, step * 4, step * 3);
        p[Bone.Head].Angles = new(-10, step * -5, 0);
        p[Bone.Tail].Angles = new(0, 0, lift * 6);
        p[Bone.ArmL].Angles = p[Bone.LegL].Angles = new(0, step * 16, MathF.Max(lift, 0) * 14);
        p[Bone.WingL].Angles = new(0, -step * 16, MathF.Max(-lift, 0) * 14);
        p[Bone.FootL].Angles = new(0, -step * 30, MathF.Max(-lift, 0) * 14);
        p[Bone.ArmR].Angles = p[Bone.LegR].Angles = new(0, step * 16, -MathF.Max(-lift, 0) * 14);
        p[Bone.WingR].Angles = new(0, -step * 16, -MathF.Max(lift, 0) * 14);
        p[Bone.FootR].Angles = new(0, -step * 30, -MathF.Max(lift, 0) * 14);
        return p;
    }

    /// <summary>Rises with both front legs high, then stabs them into the ground.</summary>
    public static Pose Slam(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Offset = new(0, 0.30f * windUp - 0.16f * hit, 0.14f * hit);
        p[Bone.Body].Angles = new(-30 * windUp + 16 * hit, 0, 0);
        p[Bone.Head].Angles = new(10 * windUp - 26 * hit, 0, 0);
        p[Bone.Tail].Angles = new(24 * windUp - 30 * hit, 0, 0);
        p[Bone.ArmL].Angles = new(-58 * windUp + 6 * hit, -14 * hit, 46 * windUp);
        p[Bone.ArmR].Angles = new(-58 * windUp + 6 * hit, 14 * hit, -46 * windUp);
        p[Bone.HandL].Angles = new(-40 * windUp + 12 * hit, 0, 0);
        p[Bone.HandR].Angles = new(-40 * windUp + 12 * hit, 0, 0);
        p[Bone.WingL].Angles = new(0, 0, 16 * windUp);
        p[Bone.WingR].Angles = new(0, 0, -16 * windUp);
        return p;
    }

    /// <summary>Turns away and lifts the right front leg like a scythe, then sweeps from right to left.</summary>
    public static Pose Sweep(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Offset = new(0, 0.10f * windUp, 0);
        p[Bone.Body].Angles = new(0, -46 * windUp + 48 * hit, -10 * windUp + 8 * hit);
        p[Bone.Head].Angles = new(-10, 40 * windUp - 36 * hit, 0);
        p[Bone.Tail].Angles = new(0, 30 * windUp - 34 * hit, 0);
        p[Bone.ArmR].Angles = new(-20 * windUp, -46 * windUp + 56 * hit, -50 * windUp - 26 * hit);
        p[Bone.HandR].Angles = new(0, 0, -50 * (windUp + hit));
        p[Bone.ArmL].Angles = new(0, 26 * hit, 12 * windUp + 20 * hit);
        return p;
    }

    /// <summary>Ducks flat on the ground, then leaps with the front legs stretched ahead.</summary>
    public static Pose Charge(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = new(0, 0.42f * hit, -0.26f * windUp + 0.30f * hit);
        p[Bone.Body].Offset = new(0, -0.42f * windUp, 0);
        p[Bone.Body].Angles = new(8 * windUp - 10 * hit, 0, windUp * Sin(progress * 16) * 3);
        p[Bone.Head].Angles = new(-16 * windUp - 4 * hit, 0, 0);
        p[Bone.Tail].Angles = new(-26 * windUp + 30 * hit, 0, 0);
        p[Bone.ArmL].Angles = new(-50 * hit, -18 * hit, 20 * windUp);
        p[Bone.ArmR].Angles = new(-50 * hit, 18 * hit, -20 * windUp);
        p[Bone.HandL].Angles = new(-46 * hit, 0, 0);
        p[Bone.HandR].Angles = new(-46 * hit, 0, 0);
        p[Bone.WingL].Angles = new(0, -34 * hit, 22 * windUp + 10 * hit);
        p[Bone.WingR].Angles = new(0, 34 * hit, -22 * windUp - 10 * hit);
        p[Bone.LegL].Angles = new(0, 34 * hit, -16 * hit);
        p[Bone.LegR].Angles = new(0, -34 * hit, 16 * hit);
        return p;
    }
}
