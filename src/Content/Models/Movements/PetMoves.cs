namespace Content;

/// <summary>Movements of pets.</summary>
public static class PetMoves
{
    /// <summary>At rest: the head tilts, the tail wags, now and then a little hop.</summary>
    public static Pose Idle(Pose p, float t)
    {
        float breath = Sin(t * 0.8f), hop = MathF.Max(0, Sin(t * 0.25f) - 0.9f) * 10;
        p[Bone.Root].Offset = new(0, MathF.Abs(Sin(t * 1.5f)) * hop * 0.12f, 0);
        p[Bone.Body].Scale = new(1 + breath * 0.015f, 1 + breath * 0.03f, 1 + breath * 0.015f);
        p[Bone.Head].Angles = new(-16, Sin(t * 0.19f) * 12, Sin(t * 0.31f) * 10);
        p[Bone.Hair].Angles = new(breath * 5, 0, 0);
        p[Bone.Tail].Angles = new(-6, Sin(t * 1.1f) * 14, 0);
        p[Bone.WingL].Angles = new(0, 0, 8 + breath * 6);
        p[Bone.WingR].Angles = new(0, 0, -8 - breath * 6);
        return p;
    }

    /// <summary>Runs on four feet, or on two: the same swing fits both.</summary>
    public static Pose Trot(Pose p, float t)
    {
        var step = Sin(t * 2.2f);
        p[Bone.Root].Offset = new(0, MathF.Abs(step) * 0.08f, 0);
        p[Bone.Body].Angles = new(step * 4, 0, 0);
        p[Bone.Head].Angles = new(-12 - step * 4, 0, step * 3);
        p[Bone.LegL].Angles = p[Bone.ArmR].Angles = new(step * 40, 0, 0);
        p[Bone.LegR].Angles = p[Bone.ArmL].Angles = new(-step * 40, 0, 0);
        p[Bone.WingL].Angles = new(0, 0, 30 + step * 20);
        p[Bone.WingR].Angles = new(0, 0, -30 - step * 20);
        p[Bone.Tail].Angles = new(-10, step * 14, 0);
        return p;
    }

    /// <summary>Hares and squirrels hop with both feet at once; the ears follow a little later.</summary>
    public static Pose Bound(Pose p, float t)
    {
        float jump = MathF.Max(Sin(t * 1.6f), 0), squash = MathF.Max(-Sin(t * 1.6f), 0), lateSwing = Sin(t * 1.6f - 0.15f);
        p[Bone.Root].Offset = new(0, jump * 0.24f, 0);
        p[Bone.Body].Scale = Squash(squash * 0.14f - jump * 0.08f);
        p[Bone.Body].Angles = new(12 - jump * 16, 0, 0);
        p[Bone.Head].Angles = new(-18 + jump * 8, 0, 0);
        p[Bone.Hair].Angles = new(-lateSwing * 20 - 8, 0, 0);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = new(jump * 50 - squash * 8, 0, 0);
        p[Bone.ArmL].Angles = p[Bone.ArmR].Angles = new(-jump * 36, 0, 0);
        p[Bone.Tail].Angles = new(-lateSwing * 16, 0, 0);
        return p;
    }

    /// <summary>Snakes: the neck sways, and the tail follows to the other side.</summary>
    public static Pose Slither(Pose p, float t)
    {
        float wave = Sin(t * 0.9f), lateWave = Sin(t * 0.9f - 0.2f);
        p[Bone.Body].Angles = new(4, 0, wave * 7);
        p[Bone.Body].Offset = new(wave * 0.04f, 0, 0);
        p[Bone.Head].Angles = new(-14, lateWave * 10, -lateWave * 9);
        p[Bone.Tail].Angles = new(0, -lateWave * 20, 0);
        p[Bone.WingL].Angles = new(0, 0, 12 + Sin(t * 2.4f) * 26);
        p[Bone.WingR].Angles = new(0, 0, -12 - Sin(t * 2.4f) * 26);
        return p;
    }

    /// <summary>Attack: crouches, then leaps, head first.</summary>
    public static Pose Pounce(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = new(0, 0.26f * hit, -0.16f * windUp + 0.30f * hit);
        p[Bone.Body].Scale = Squash(0.24f * windUp - 0.10f * hit);
        p[Bone.Body].Angles = new(10 * windUp - 20 * hit, 0, 0);
        p[Bone.Head].Angles = new(-20 * windUp + 4 * hit, 0, windUp * Sin(progress * 12) * 6);
        p[Bone.Hair].Angles = new(20 * windUp - 34 * hit, 0, 0);
        p[Bone.ArmL].Angles = p[Bone.ArmR].Angles = new(-70 * hit, 0, 0);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = new(60 * hit, 0, 0);
        p[Bone.WingL].Angles = new(0, 0, -20 * windUp + 60 * hit);
        p[Bone.WingR].Angles = new(0, 0, 20 * windUp - 60 * hit);
        p[Bone.Tail].Angles = new(-30 * windUp + 10 * hit, windUp * Sin(progress * 10) * 20, 0);
        return p;
    }

    /// <summary>Joy, for victories and for the window in which pets are fed: jumps and turns round.</summary>
    public static Pose Cheer(Pose p, float t)
    {
        float jump = MathF.Abs(Sin(t * 0.9f));
        p[Bone.Root].Offset = new(0, jump * 0.30f, 0);
        p[Bone.Root].Angles = new(0, Ease(t % 2.2f, 1.1f, 1.66f) * 360, 0);
        p[Bone.Body].Scale = Squash(0.12f * (1 - jump) - 0.06f * jump);
        p[Bone.Head].Angles = new(-22, 0, Sin(t * 0.9f) * 10);
        p[Bone.ArmL].Angles = new(-60 * jump, 0, 40 * jump);
        p[Bone.ArmR].Angles = new(-60 * jump, 0, -40 * jump);
        p[Bone.WingL].Angles = new(0, 0, 60 * jump);
        p[Bone.WingR].Angles = new(0, 0, -60 * jump);
        p[Bone.Tail].Angles = new(-10, Sin(t * 2.6f) * 26, 0);
        return p;
    }
}
