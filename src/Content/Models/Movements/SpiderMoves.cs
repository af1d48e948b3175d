namespace Content;

/// <summary>Movements of the spider queen. Her four pairs of legs are the bones Arm, Wing, Leg and Foot, from front to back.</summary>
public static class SpiderMoves
{
    public static Pose Weave(Pose p, float t)
    {
        var breath = Sin(t * 0.45f);
        p[Bone.Body].Shift = new(0, breath * 0.04f, 0);
        p[Bone.Head].Turn = new(-16 + breath * 3, Sin(t * 0.2f) * 14, Sin(t * 0.3f) * 5);
        p[Bone.Tail].Turn = new(breath * 4, 0, Sin(t * 0.3f) * 4);
        p[Bone.ArmL].Turn = new(-10 - breath * 5, 0, 8 + breath * 5);
        p[Bone.ArmR].Turn = new(-10 + breath * 5, 0, -8 + breath * 5);
        return p;
    }

    public static Pose Crawl(Pose p, float t)
    {
        float step = Sin(t * 1.5f), lift = Sin(t * 1.5f + 0.25f);
        p[Bone.Body].Shift = new(0, MathF.Abs(step) * 0.06f, 0);
        p[Bone.Body].Turn = new(0, step * 4, step * 3);
        p[Bone.Head].Turn = new(-10, step * -5, 0);
        p[Bone.Tail].Turn = new(0, 0, lift * 6);
        p[Bone.ArmL].Turn = p[Bone.LegL].Turn = new(0, step * 16, MathF.Max(lift, 0) * 14);
        p[Bone.WingL].Turn = new(0, -step * 16, MathF.Max(-lift, 0) * 14);
        p[Bone.FootL].Turn = new(0, -step * 30, MathF.Max(-lift, 0) * 14);
        p[Bone.ArmR].Turn = p[Bone.LegR].Turn = new(0, step * 16, -MathF.Max(-lift, 0) * 14);
        p[Bone.WingR].Turn = new(0, -step * 16, -MathF.Max(lift, 0) * 14);
        p[Bone.FootR].Turn = new(0, -step * 30, -MathF.Max(lift, 0) * 14);
        return p;
    }

    /// <summary>Rears up, front legs high; stabs both into the ground.</summary>
    public static Pose Slam(Pose p, float progress)
    {
        var (windUp, hit) = Blow(progress);
        p[Bone.Body].Shift = new(0, 0.30f * windUp - 0.16f * hit, 0.14f * hit);
        p[Bone.Body].Turn = new(-30 * windUp + 16 * hit, 0, 0);
        p[Bone.Head].Turn = new(10 * windUp - 26 * hit, 0, 0);
        p[Bone.Tail].Turn = new(24 * windUp - 30 * hit, 0, 0);
        p[Bone.ArmL].Turn = new(-58 * windUp + 6 * hit, -14 * hit, 46 * windUp);
        p[Bone.ArmR].Turn = new(-58 * windUp + 6 * hit, 14 * hit, -46 * windUp);
        p[Bone.HandL].Turn = new(-40 * windUp + 12 * hit, 0, 0);
        p[Bone.HandR].Turn = new(-40 * windUp + 12 * hit, 0, 0);
        p[Bone.WingL].Turn = new(0, 0, 16 * windUp);
        p[Bone.WingR].Turn = new(0, 0, -16 * windUp);
        return p;
    }

    /// <summary>Turns away and lifts the right front leg like a scythe, then sweeps from right to left.</summary>
    public static Pose Sweep(Pose p, float progress)
    {
        var (windUp, hit) = Blow(progress);
        p[Bone.Body].Shift = new(0, 0.10f * windUp, 0);
        p[Bone.Body].Turn = new(0, -46 * windUp + 48 * hit, -10 * windUp + 8 * hit);
        p[Bone.Head].Turn = new(-10, 40 * windUp - 36 * hit, 0);
        p[Bone.Tail].Turn = new(0, 30 * windUp - 34 * hit, 0);
        p[Bone.ArmR].Turn = new(-20 * windUp, -46 * windUp + 56 * hit, -50 * windUp - 26 * hit);
        p[Bone.HandR].Turn = new(0, 0, -50 * (windUp + hit));
        p[Bone.ArmL].Turn = new(0, 26 * hit, 12 * windUp + 20 * hit);
        return p;
    }

    /// <summary>Ducks flat on the ground, then leaps with all front legs ahead.</summary>
    public static Pose Charge(Pose p, float progress)
    {
        var (windUp, hit) = Blow(progress);
        p[Bone.Root].Shift = new(0, 0.42f * hit, -0.26f * windUp + 0.30f * hit);
        p[Bone.Body].Shift = new(0, -0.42f * windUp, 0);
        p[Bone.Body].Turn = new(8 * windUp - 10 * hit, 0, windUp * Sin(progress * 16) * 3);
        p[Bone.Head].Turn = new(-16 * windUp - 4 * hit, 0, 0);
        p[Bone.Tail].Turn = new(-26 * windUp + 30 * hit, 0, 0);
        p[Bone.ArmL].Turn = new(-50 * hit, -18 * hit, 20 * windUp);
        p[Bone.ArmR].Turn = new(-50 * hit, 18 * hit, -20 * windUp);
        p[Bone.HandL].Turn = new(-46 * hit, 0, 0);
        p[Bone.HandR].Turn = new(-46 * hit, 0, 0);
        p[Bone.WingL].Turn = new(0, -34 * hit, 22 * windUp + 10 * hit);
        p[Bone.WingR].Turn = new(0, 34 * hit, -22 * windUp - 10 * hit);
        p[Bone.LegL].Turn = new(0, 34 * hit, -16 * hit);
        p[Bone.LegR].Turn = new(0, -34 * hit, 16 * hit);
        return p;
    }
}
