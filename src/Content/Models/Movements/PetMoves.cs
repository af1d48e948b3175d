namespace Content;

/// <summary>Movements of pets.</summary>
public static class PetMoves
{
    /// <summary>At rest: the head tilts, the tail wags, now and then a little hop.</summary>
    public static Pose Idle(Pose p, float t)
    {
        float breath = Sin(t * 0.8f), hop = MathF.Max(0, Sin(t * 0.25f) - 0.9f) * 10;
        p[Bone.Root].Offset = Up(MathF.Abs(Sin(t * 1.5f)) * hop * 0.12f);
        p[Bone.Body].Scale = new(1 + breath * 0.015f, 1 + breath * 0.03f, 1 + breath * 0.015f);
        p[Bone.Head].Angles = Turned(back: 16, left: Sin(t * 0.19f) * 12, leanRight: Sin(t * 0.31f) * 10);
        p[Bone.Hair].Angles = Turned(forward: breath * 5);
        p[Bone.Tail].Angles = Turned(back: 6, left: Sin(t * 1.1f) * 14);
        p[Bone.WingL].Angles = Turned(leanRight: 8 + breath * 6);
        p[Bone.WingR].Angles = Turned(leanRight: -8 - breath * 6);
        return p;
    }

    /// <summary>Runs on four feet, or on two: the same swing fits both.</summary>
    public static Pose Trot(Pose p, float t)
    {
        var step = Sin(t * 2.2f);
        p[Bone.Root].Offset = Up(MathF.Abs(step) * 0.08f);
        p[Bone.Body].Angles = Turned(forward: step * 4);
        p[Bone.Head].Angles = Turned(forward: -12 - step * 4, leanRight: step * 3);
        p[Bone.LegL].Angles = p[Bone.ArmR].Angles = Swung(back: step * 40);
        p[Bone.LegR].Angles = p[Bone.ArmL].Angles = Swung(forward: step * 40);
        p[Bone.WingL].Angles = Turned(leanRight: 30 + step * 20);
        p[Bone.WingR].Angles = Turned(leanRight: -30 - step * 20);
        p[Bone.Tail].Angles = Turned(back: 10, left: step * 14);
        return p;
    }

    /// <summary>Hares and squirrels hop with both feet at once; the ears follow a little later.</summary>
    public static Pose Bound(Pose p, float t)
    {
        float jump = MathF.Max(Sin(t * 1.6f), 0), squash = MathF.Max(-Sin(t * 1.6f), 0), lateSwing = Sin(t * 1.6f - 0.15f);
        p[Bone.Root].Offset = Up(jump * 0.24f);
        p[Bone.Body].Scale = Squash(squash * 0.14f - jump * 0.08f);
        p[Bone.Body].Angles = Turned(forward: 12 - jump * 16);
        p[Bone.Head].Angles = Turned(forward: -18 + jump * 8);
        p[Bone.Hair].Angles = Turned(forward: -lateSwing * 20 - 8);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = Swung(back: jump * 50 - squash * 8);
        p[Bone.ArmL].Angles = p[Bone.ArmR].Angles = Swung(forward: jump * 36);
        p[Bone.Tail].Angles = Turned(back: lateSwing * 16);
        return p;
    }

    /// <summary>Snakes: the neck sways, and the tail follows to the other side.</summary>
    public static Pose Slither(Pose p, float t)
    {
        float wave = Sin(t * 0.9f), lateWave = Sin(t * 0.9f - 0.2f);
        p[Bone.Body].Angles = Turned(forward: 4, leanRight: wave * 7);
        p[Bone.Body].Offset = Left(wave * 0.04f);
        p[Bone.Head].Angles = Turned(back: 14, left: lateWave * 10, leanLeft: lateWave * 9);
        p[Bone.Tail].Angles = Turned(right: lateWave * 20);
        p[Bone.WingL].Angles = Turned(leanRight: 12 + Sin(t * 2.4f) * 26);
        p[Bone.WingR].Angles = Turned(leanRight: -12 - Sin(t * 2.4f) * 26);
        return p;
    }

    /// <summary>Attack: crouches, then leaps, head first.</summary>
    public static Pose Pounce(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = Up(0.26f * hit).Ahead(-0.16f * windUp + 0.30f * hit);
        p[Bone.Body].Scale = Squash(0.24f * windUp - 0.10f * hit);
        p[Bone.Body].Angles = Turned(forward: 10 * windUp - 20 * hit);
        p[Bone.Head].Angles = Turned(forward: -20 * windUp + 4 * hit, leanRight: windUp * Sin(progress * 12) * 6);
        p[Bone.Hair].Angles = Turned(forward: 20 * windUp - 34 * hit);
        p[Bone.ArmL].Angles = p[Bone.ArmR].Angles = Swung(forward: 70 * hit);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = Swung(back: 60 * hit);
        p[Bone.WingL].Angles = Turned(leanRight: -20 * windUp + 60 * hit);
        p[Bone.WingR].Angles = Turned(leanRight: 20 * windUp - 60 * hit);
        p[Bone.Tail].Angles = Turned(forward: -30 * windUp + 10 * hit, left: windUp * Sin(progress * 10) * 20);
        return p;
    }

    /// <summary>Joy, for victories and for the window in which pets are fed: jumps and turns round.</summary>
    public static Pose Cheer(Pose p, float t)
    {
        float jump = MathF.Abs(Sin(t * 0.9f));
        p[Bone.Root].Offset = Up(jump * 0.30f);
        p[Bone.Root].Angles = Turned(left: Ease(t % 2.2f, from: 1.1f, to: 1.66f) * 360);
        p[Bone.Body].Scale = Squash(0.12f * (1 - jump) - 0.06f * jump);
        p[Bone.Head].Angles = Turned(back: 22, leanRight: Sin(t * 0.9f) * 10);
        p[Bone.ArmL].Angles = Swung(forward: 60 * jump, left: 40 * jump);
        p[Bone.ArmR].Angles = Swung(forward: 60 * jump, right: 40 * jump);
        p[Bone.WingL].Angles = Turned(leanRight: 60 * jump);
        p[Bone.WingR].Angles = Turned(leanLeft: 60 * jump);
        p[Bone.Tail].Angles = Turned(back: 10, left: Sin(t * 2.6f) * 26);
        return p;
    }
}
