namespace Content;

/// <summary>Movements of the storm owl, which fights from the air.</summary>
public static class OwlMoves
{
    public static Pose Hover(Pose p, float t)
    {
        float beat = Sin(t * 0.7f), lateBeat = Sin(t * 0.7f - 0.12f);
        p[Bone.Root].Offset = new(0, 0.30f - beat * 0.10f, 0);
        p[Bone.Body].Angles = new(4 + beat * 3, 0, 0);
        p[Bone.Head].Angles = new(-12 - beat * 3, Sin(t * 0.14f) * 26, Sin(t * 0.14f) * 12);
        p[Bone.WingL].Angles = new(0, 6, 4 + lateBeat * 20);
        p[Bone.WingR].Angles = new(0, -6, -4 - lateBeat * 20);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = new(18 + beat * 8, 0, 0);
        p[Bone.Tail].Angles = new(beat * -8, 0, 0);
        return p;
    }

    /// <summary>Rises with the wings over the head and the claws out, then lands on both feet, wings flat.</summary>
    public static Pose Slam(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = new(0, 0.30f + 0.55f * windUp - 0.30f * hit, 0);
        p[Bone.Body].Scale = Squash(-0.05f * windUp + 0.12f * hit);
        p[Bone.Body].Angles = new(-18 * windUp + 8 * hit, 0, 0);
        p[Bone.Head].Angles = new(8 * windUp - 20 * hit, 0, 0);
        p[Bone.WingL].Angles = new(0, 0, 56 * windUp - 22 * hit);
        p[Bone.WingR].Angles = new(0, 0, -56 * windUp + 22 * hit);
        p[Bone.LegL].Angles = new(-56 * windUp, 0, 8);
        p[Bone.LegR].Angles = new(-56 * windUp, 0, -8);
        p[Bone.Tail].Angles = new(-20 * windUp + 24 * hit, 0, 0);
        return p;
    }

    /// <summary>Turns away with one wing far back, then sweeps it across the whole front.</summary>
    public static Pose Sweep(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = new(0, 0.25f, 0);
        p[Bone.Body].Angles = new(0, -44 * windUp + 42 * hit, -16 * windUp + 10 * hit);
        p[Bone.Head].Angles = new(-12, 40 * windUp - 34 * hit, 0);
        p[Bone.WingR].Angles = new(0, -30 * windUp + 52 * hit, -26 * windUp + 8 * hit);
        p[Bone.WingL].Angles = new(0, 20 * windUp + 34 * hit, -14 * windUp + 20 * hit);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = new(20, 0, 0);
        p[Bone.Tail].Angles = new(0, 24 * windUp - 30 * hit, 0);
        return p;
    }

    /// <summary>Folds the wings back and lowers the head, then dives, beak first.</summary>
    public static Pose Charge(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = new(0, 0.30f - 0.25f * windUp + 0.35f * hit, -0.30f * windUp + 0.10f * hit);
        p[Bone.Body].Angles = new(22 * windUp + 62 * hit, 0, windUp * Sin(progress * 16) * 3);
        p[Bone.Head].Angles = new(-30 * windUp - 52 * hit, 0, 0);
        p[Bone.WingL].Angles = new(0, 62 * windUp + 38 * hit, 22 * windUp - 8 * hit);
        p[Bone.WingR].Angles = new(0, -62 * windUp - 38 * hit, -22 * windUp + 8 * hit);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = new(10 * windUp + 50 * hit, 0, 0);
        return p;
    }
}
