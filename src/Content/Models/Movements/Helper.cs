namespace Content;

/// <summary>Movements of friends without weapons, who wave, and throw things that help the heroes.</summary>
public sealed class Helper : Fighter
{
    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        var step = Sin(t * 1.9f);
        p[Bone.Tail].Angles = isRunning ? new(-14, step * 18, 0) : new(Sin(t * 0.5f) * 5, Sin(t * 0.4f) * 16, 0);
        if (isRunning) p[Bone.Cape].Angles = Turned(forward: 16 + MathF.Abs(step) * 12, left: step * 6); // backpacks sway instead of fluttering like capes
        else p[Bone.Tool].Angles = Turned(forward: 10 + Sin(t * 0.6f) * 5, right: 18);
    }

    /// <summary>Throws something with the right hand, such as a flask from the pack. All three blows look the same.</summary>
    protected override Pose Strike(Pose p, float progress, int step)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Angles = Turned(forward: -12 * windUp + 16 * hit, left: -34 * windUp + 30 * hit);
        p[Bone.Head].Angles = Turned(back: 20, left: 28 * windUp - 22 * hit);
        p[Bone.ArmR].Angles = Turned(forward: -60 * windUp - 74 * hit, right: 10, leanLeft: 78 * windUp);
        p[Bone.ArmL].Angles = Swung(back: -50 * windUp + 30 * hit, left: 24);
        p[Bone.Tool].Angles = Turned(forward: 40 * hit);
        p[Bone.LegL].Angles = Swung(forward: 24 * hit, left: 6);
        p[Bone.LegR].Angles = Swung(back: 20 * hit, right: 6);
        p[Bone.Tail].Angles = Turned(left: 20 * windUp - 26 * hit);
        return p;
    }

    /// <summary>Calls and waves with the right hand.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        p[Bone.Body].Angles = Turned(back: 4, leanRight: 4);
        p[Bone.ArmR].Angles = Swung(forward: 24, left: -84 + Sin(progress * 3) * 14);
        p[Bone.HandR].Angles = Swung(left: Sin(progress * 3 - 0.1f) * 24);
        p[Bone.Head].Angles.Z += 7;
        return p;
    }
}
