namespace Content;

/// <summary>Movements of pets. Those with four feet move the front ones with the bones of the arms.</summary>
public static class PetMoves
{
    /// <summary>At rest: the head tilts, the tail wags, now and then a little hop.</summary>
    public static Pose Idle(Pose p, float t)
    {
        var breath = Wave(turns: t * 0.8f);
        var hop = MathF.Max(0, Wave(turns: t * 0.25f) - 0.9f) * 10; // above 0 only for a moment, every four seconds
        p[Bone.Root].Offset = Up(MathF.Abs(Wave(turns: t * 1.5f)) * hop * 0.12f);
        p[Bone.Body].Scale = new(1 + breath * 0.015f, 1 + breath * 0.03f, 1 + breath * 0.015f);
        p[Bone.Head].Angles = Turned(back: 16, left: Wave(turns: t * 0.19f) * 12, leanRight: Wave(turns: t * 0.31f) * 10);
        p[Bone.Hair].Angles = Turned(forward: breath * 5);
        p[Bone.Tail].Angles = Turned(back: 6, left: Wave(turns: t * 1.1f) * 14);
        p[Bone.WingL].Angles = Turned(leanRight: 8 + breath * 6);
        p[Bone.WingR].Angles = Turned(leanLeft: 8 + breath * 6);
        return p;
    }

    /// <summary>Runs on four feet, or on two: the same swing fits both.</summary>
    public static Pose Trot(Pose p, float t)
    {
        var step = Wave(turns: t * 2.2f);
        p[Bone.Root].Offset = Up(MathF.Abs(step) * 0.08f);
        p[Bone.Body].Angles = Turned(forward: step * 4);
        p[Bone.Head].Angles = Turned(back: 12 + step * 4, leanRight: step * 3);
        p[Bone.LegL].Angles = p[Bone.ArmR].Angles = Swung(back: step * 40);
        p[Bone.LegR].Angles = p[Bone.ArmL].Angles = Swung(forward: step * 40);
        p[Bone.WingL].Angles = Turned(leanRight: 30 + step * 20);
        p[Bone.WingR].Angles = Turned(leanLeft: 30 + step * 20);
        p[Bone.Tail].Angles = Turned(back: 10, left: step * 14);
        return p;
    }

    /// <summary>Hares and squirrels hop with both feet at once; ears and tail follow a little later.</summary>
    public static Pose Bound(Pose p, float t)
    {
        var swing = Wave(turns: t * 1.6f);
        float jump = MathF.Max(swing, 0), squash = MathF.Max(-swing, 0); // in the air for one half of the time, on the ground for the other
        var lateSwing = Wave(turns: t * 1.6f - 0.15f);
        p[Bone.Root].Offset = Up(jump * 0.24f);
        p[Bone.Body].Scale = Squash(squash * 0.14f - jump * 0.08f);
        p[Bone.Body].Angles = Turned(forward: 12 - jump * 16);
        p[Bone.Head].Angles = Turned(back: 18 - jump * 8);
        p[Bone.Hair].Angles = Turned(back: lateSwing * 20 + 8);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = Swung(back: jump * 50 - squash * 8);
        p[Bone.ArmL].Angles = p[Bone.ArmR].Angles = Swung(forward: jump * 36);
        p[Bone.Tail].Angles = Turned(back: lateSwing * 16);
        return p;
    }

    /// <summary>Snakes: the neck sways, and the tail follows to the other side. Wings beat quickly.</summary>
    public static Pose Slither(Pose p, float t)
    {
        float wave = Wave(turns: t * 0.9f), lateWave = Wave(turns: t * 0.9f - 0.2f), beat = Wave(turns: t * 2.4f);
        p[Bone.Body].Angles = Turned(forward: 4, leanRight: wave * 7);
        p[Bone.Body].Offset = Left(wave * 0.04f);
        p[Bone.Head].Angles = Turned(back: 14, left: lateWave * 10, leanLeft: lateWave * 9);
        p[Bone.Tail].Angles = Turned(right: lateWave * 20);
        p[Bone.WingL].Angles = Turned(leanRight: 12 + beat * 26);
        p[Bone.WingR].Angles = Turned(leanLeft: 12 + beat * 26);
        return p;
    }

    /// <summary>Attack: crouches with a trembling head and tail, then leaps, head first.</summary>
    public static Pose Pounce(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = Squash(0.24f * windUp - 0.10f * hit);
        p.Combine((Crouch, windUp), (Leap, hit));
        p[Bone.Head].Angles.Z = windUp * Wave(turns: progress * 12) * 6; // leans from side to side
        p[Bone.Tail].Angles.Y = windUp * Wave(turns: progress * 10) * 20; // turns from side to side
        return p;
    }

    /// <summary>The pet crouches a little further back, with its head raised and its tail lowered.</summary>
    private static readonly KeyPose Crouch = new()
    {
        Offset = Back(0.16f),
        Body = Turned(forward: 10),
        Head = Turned(back: 20),
        Hair = Turned(forward: 20),
        WingL = Turned(leanLeft: 20),
        WingR = Turned(leanRight: 20),
        Tail = Turned(back: 30),
    };

    /// <summary>The pet is in the air, stretched, with its wings spread.</summary>
    private static readonly KeyPose Leap = new()
    {
        Offset = Up(0.26f).Ahead(0.30f),
        Body = Turned(back: 20),
        Head = Turned(forward: 4),
        Hair = Turned(back: 34),
        ArmL = Swung(forward: 70),
        ArmR = Swung(forward: 70),
        LegL = Swung(back: 60),
        LegR = Swung(back: 60),
        WingL = Turned(leanRight: 60),
        WingR = Turned(leanLeft: 60),
        Tail = Turned(forward: 10),
    };

    /// <summary>Joy, for victories and for the window in which pets are fed: jumps, and turns round every 2.2 seconds.</summary>
    public static Pose Cheer(Pose p, float t)
    {
        var jump = MathF.Abs(Wave(turns: t * 0.9f));
        p[Bone.Root].Offset = Up(jump * 0.30f);
        p[Bone.Root].Angles = Turned(left: Ease(t % 2.2f, from: 1.1f, to: 1.66f) * 360);
        p[Bone.Body].Scale = Squash(0.12f * (1 - jump) - 0.06f * jump);
        p[Bone.Head].Angles = Turned(back: 22, leanRight: Wave(turns: t * 0.9f) * 10);
        p[Bone.ArmL].Angles = Swung(forward: 60 * jump, left: 40 * jump);
        p[Bone.ArmR].Angles = Swung(forward: 60 * jump, right: 40 * jump);
        p[Bone.WingL].Angles = Turned(leanRight: 60 * jump);
        p[Bone.WingR].Angles = Turned(leanLeft: 60 * jump);
        p[Bone.Tail].Angles = Turned(back: 10, left: Wave(turns: t * 2.6f) * 26);
        return p;
    }
}
