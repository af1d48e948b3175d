namespace Content;

/// <summary>Movements of friends without weapons, who wave, and throw things that help the heroes.</summary>
public sealed class Helper : Fighter
{
    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        var step = Sin(t * 1.9f);
        p[Bone.Tail].Angles = isRunning ? new(-14, step * 18, 0) : new(Sin(t * 0.5f) * 5, Sin(t * 0.4f) * 16, 0);
        if (isRunning) p[Bone.Cape].Angles = new(16 + MathF.Abs(step) * 12, step * 6, 0); // backpacks sway instead of fluttering like capes
        else p[Bone.Tool].Angles = new(10 + Sin(t * 0.6f) * 5, -18, 0);
    }

    /// <summary>Throws something with the right hand, such as a flask from the pack. All three blows look the same.</summary>
    protected override Pose Strike(Pose p, float progress, int step)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Angles = new(-12 * windUp + 16 * hit, -34 * windUp + 30 * hit, 0);
        p[Bone.Head].Angles = new(-20, 28 * windUp - 22 * hit, 0);
        p[Bone.ArmR].Angles = new(-60 * windUp - 74 * hit, -10, -78 * windUp);
        p[Bone.ArmL].Angles = new(-50 * windUp + 30 * hit, 0, 24);
        p[Bone.Tool].Angles = new(40 * hit, 0, 0);
        p[Bone.LegL].Angles = new(-24 * hit, 0, 6);
        p[Bone.LegR].Angles = new(20 * hit, 0, -6);
        p[Bone.Tail].Angles = new(0, 20 * windUp - 26 * hit, 0);
        return p;
    }

    /// <summary>Calls and waves with the right hand.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        p[Bone.Body].Angles = new(-4, 0, 4);
        p[Bone.ArmR].Angles = new(-24, 0, -84 + Sin(progress * 3) * 14);
        p[Bone.HandR].Angles = new(0, 0, Sin(progress * 3 - 0.1f) * 24);
        p[Bone.Head].Angles.Z += 7;
        return p;
    }
}
