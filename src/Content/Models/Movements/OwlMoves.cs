namespace Content;

/// <summary>Movements of the storm owl, which fights from the air.</summary>
public static class OwlMoves
{
    public static Pose Hover(Pose p, float t)
    {
        float beat = Sin(t * 0.7f), lateBeat = Sin(t * 0.7f - 0.12f);
        p[Bone.Root].Offset = Up(0.30f - beat * 0.10f);
        p[Bone.Body].Angles = Turned(forward: 4 + beat * 3);
        p[Bone.Head].Angles = Turned(forward: -12 - beat * 3, left: Sin(t * 0.14f) * 26, leanRight: Sin(t * 0.14f) * 12);
        p[Bone.WingL].Angles = Turned(left: 6, leanRight: 4 + lateBeat * 20);
        p[Bone.WingR].Angles = Turned(right: 6, leanRight: -4 - lateBeat * 20);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = Swung(back: 18 + beat * 8);
        p[Bone.Tail].Angles = Turned(forward: beat * -8);
        return p;
    }

    /// <summary>Rises with the wings over the head and the claws out, then lands on both feet, wings flat.</summary>
    public static Pose Slam(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = Up(0.30f + 0.55f * windUp - 0.30f * hit);
        p[Bone.Body].Scale = Squash(-0.05f * windUp + 0.12f * hit);
        p[Bone.Body].Angles = Turned(forward: -18 * windUp + 8 * hit);
        p[Bone.Head].Angles = Turned(forward: 8 * windUp - 20 * hit);
        p[Bone.WingL].Angles = Turned(leanRight: 56 * windUp - 22 * hit);
        p[Bone.WingR].Angles = Turned(leanRight: -56 * windUp + 22 * hit);
        p[Bone.LegL].Angles = Swung(forward: 56 * windUp, left: 8);
        p[Bone.LegR].Angles = Swung(forward: 56 * windUp, right: 8);
        p[Bone.Tail].Angles = Turned(forward: -20 * windUp + 24 * hit);
        return p;
    }

    /// <summary>Turns away with one wing far back, then sweeps it across the whole front.</summary>
    public static Pose Sweep(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = Up(0.25f);
        p[Bone.Body].Angles = Turned(left: -44 * windUp + 42 * hit, leanRight: -16 * windUp + 10 * hit);
        p[Bone.Head].Angles = Turned(back: 12, left: 40 * windUp - 34 * hit);
        p[Bone.WingR].Angles = Turned(left: -30 * windUp + 52 * hit, leanRight: -26 * windUp + 8 * hit);
        p[Bone.WingL].Angles = Turned(left: 20 * windUp + 34 * hit, leanRight: -14 * windUp + 20 * hit);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = Swung(back: 20);
        p[Bone.Tail].Angles = Turned(left: 24 * windUp - 30 * hit);
        return p;
    }

    /// <summary>Folds the wings back and lowers the head, then dives, beak first.</summary>
    public static Pose Charge(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = Up(0.30f - 0.25f * windUp + 0.35f * hit).Ahead(-0.30f * windUp + 0.10f * hit);
        p[Bone.Body].Angles = Turned(forward: 22 * windUp + 62 * hit, leanRight: windUp * Sin(progress * 16) * 3);
        p[Bone.Head].Angles = Turned(forward: -30 * windUp - 52 * hit);
        p[Bone.WingL].Angles = Turned(left: 62 * windUp + 38 * hit, leanRight: 22 * windUp - 8 * hit);
        p[Bone.WingR].Angles = Turned(left: -62 * windUp - 38 * hit, leanRight: -22 * windUp + 8 * hit);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = Swung(back: 10 * windUp + 50 * hit);
        return p;
    }
}
