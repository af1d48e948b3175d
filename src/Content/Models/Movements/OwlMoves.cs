namespace Content;

/// <summary>Movements of the storm owl, which fights from the air.</summary>
public static class OwlMoves
{
    public static Pose Hover(Pose p, float t)
    {
        float beat = Sin(t * 0.7f), lateBeat = Sin(t * 0.7f - 0.12f);
        p[Bone.Root].Shift = new(0, 0.30f - beat * 0.10f, 0);
        p[Bone.Body].Turn = new(4 + beat * 3, 0, 0);
        p[Bone.Head].Turn = new(-12 - beat * 3, Sin(t * 0.14f) * 26, Sin(t * 0.14f) * 12);
        p[Bone.WingL].Turn = new(0, 6, 4 + lateBeat * 20);
        p[Bone.WingR].Turn = new(0, -6, -4 - lateBeat * 20);
        p[Bone.LegL].Turn = p[Bone.LegR].Turn = new(18 + beat * 8, 0, 0);
        p[Bone.Tail].Turn = new(beat * -8, 0, 0);
        return p;
    }

    /// <summary>Up with wings over the head and claws out; lands with both feet, wings flat.</summary>
    public static Pose Slam(Pose p, float progress)
    {
        var (windUp, hit) = Blow(progress);
        p[Bone.Root].Shift = new(0, 0.30f + 0.55f * windUp - 0.30f * hit, 0);
        p[Bone.Body].Size = Squash(-0.05f * windUp + 0.12f * hit);
        p[Bone.Body].Turn = new(-18 * windUp + 8 * hit, 0, 0);
        p[Bone.Head].Turn = new(8 * windUp - 20 * hit, 0, 0);
        p[Bone.WingL].Turn = new(0, 0, 56 * windUp - 22 * hit);
        p[Bone.WingR].Turn = new(0, 0, -56 * windUp + 22 * hit);
        p[Bone.LegL].Turn = new(-56 * windUp, 0, 8);
        p[Bone.LegR].Turn = new(-56 * windUp, 0, -8);
        p[Bone.Tail].Turn = new(-20 * windUp + 24 * hit, 0, 0);
        return p;
    }

    /// <summary>One wing far back, the body with it; then a gust across the whole front.</summary>
    public static Pose Sweep(Pose p, float progress)
    {
        var (windUp, hit) = Blow(progress);
        p[Bone.Root].Shift = new(0, 0.25f, 0);
        p[Bone.Body].Turn = new(0, -44 * windUp + 42 * hit, -16 * windUp + 10 * hit);
        p[Bone.Head].Turn = new(-12, 40 * windUp - 34 * hit, 0);
        p[Bone.WingR].Turn = new(0, -30 * windUp + 52 * hit, -26 * windUp + 8 * hit);
        p[Bone.WingL].Turn = new(0, 20 * windUp + 34 * hit, -14 * windUp + 20 * hit);
        p[Bone.LegL].Turn = p[Bone.LegR].Turn = new(20, 0, 0);
        p[Bone.Tail].Turn = new(0, 24 * windUp - 30 * hit, 0);
        return p;
    }

    /// <summary>Wings folded back, head low; then a dive, beak first.</summary>
    public static Pose Charge(Pose p, float progress)
    {
        var (windUp, hit) = Blow(progress);
        p[Bone.Root].Shift = new(0, 0.30f - 0.25f * windUp + 0.35f * hit, -0.30f * windUp + 0.10f * hit);
        p[Bone.Body].Turn = new(22 * windUp + 62 * hit, 0, windUp * Sin(progress * 16) * 3);
        p[Bone.Head].Turn = new(-30 * windUp - 52 * hit, 0, 0);
        p[Bone.WingL].Turn = new(0, 62 * windUp + 38 * hit, 22 * windUp - 8 * hit);
        p[Bone.WingR].Turn = new(0, -62 * windUp - 38 * hit, -22 * windUp + 8 * hit);
        p[Bone.LegL].Turn = p[Bone.LegR].Turn = new(10 * windUp + 50 * hit, 0, 0);
        return p;
    }
}
