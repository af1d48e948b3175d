namespace Content;

/// <summary>Movements of friends who do not fight, but wave, and throw things that help the heroes. Some have a backpack (Cape) and an animal's tail.</summary>
public sealed class Helper : Fighter
{
    /// <summary>Backpack and tail sway.</summary>
    protected override void AdjustStance(Pose p, float t, bool isRunning)
    {
        if (isRunning)
        {
            var step = Wave(turns: t * Pace);
            p[Bone.Tail].Angles = Turned(back: 14, left: step * 18);
            p[Bone.Cape].Angles = Turned(forward: 16 + MathF.Abs(step) * 12, left: step * 6); // backpacks sway instead of fluttering like capes
        }
        else
        {
            p[Bone.Tail].Angles = Turned(forward: Wave(turns: t * 0.5f) * 5, left: Wave(turns: t * 0.4f) * 16);
            p[Bone.Tool].Angles = Turned(forward: 10 + Wave(turns: t * 0.6f) * 5, right: 18);
        }
    }

    /// <summary>Throws something with the right hand, such as a flask from the pack. All three blows look the same.</summary>
    protected override Pose Strike(Pose p, float progress, int step)
    {
        var (windUp, hit) = BlowTiming(progress);
        return p.Combine((ThrowStance, 1), (ThrowWindUp, windUp), (Throw, hit));
    }

    // Wind-up and throw are added to the stance.

    private static readonly KeyPose ThrowStance = new()
    {
        Head = Turned(back: 20),
        ArmR = Turned(right: 10),
        ArmL = Swung(left: 24),
        LegL = Swung(left: 6),
        LegR = Swung(right: 6),
    };

    /// <summary>The right hand is behind the shoulder, and the left arm points ahead.</summary>
    private static readonly KeyPose ThrowWindUp = new()
    {
        Body = Turned(back: 12, right: 34),
        Head = Turned(left: 28),
        ArmR = Swung(forward: 60, right: 78),
        ArmL = Swung(forward: 50),
        Tail = Turned(left: 20),
    };

    private static readonly KeyPose Throw = new()
    {
        Body = Turned(forward: 16, left: 30),
        Head = Turned(right: 22),
        ArmR = Swung(forward: 74),
        ArmL = Swung(back: 30),
        Tool = Turned(forward: 40),
        LegL = Swung(forward: 24),
        LegR = Swung(back: 20),
        Tail = Turned(right: 26),
    };

    /// <summary>Calls and waves with the right hand.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        p[Bone.Body].Angles = Turned(back: 4, leanRight: 4);
        p[Bone.Head].Angles += Turned(leanRight: 7);
        p[Bone.ArmR].Angles = Swung(forward: 24, right: 84 - Wave(turns: progress * 3) * 14);
        p[Bone.HandR].Angles = Swung(left: Wave(turns: progress * 3 - 0.1f) * 24);
        return p;
    }
}
