namespace Content;

/// <summary>
/// Movements of elites and bosses. The player must recognise each blow from above before it lands: for a slam the whole body goes up,
/// for a sweep it turns away, for a charge it ducks. All blows have the same timing (see <see cref="Motion.BlowTiming"/>).
/// </summary>
public static class GiantMoves
{
    /// <summary>At rest: the giant breathes heavily and holds its arms away from the body.</summary>
    public static Pose Idle(Pose p, float t)
    {
        var breath = Sin(t * 0.4f);
        p[Bone.Body].Scale = new(1 + breath * 0.012f, 1 + breath * 0.022f, 1 + breath * 0.012f);
        p[Bone.Body].Angles = new(-3 + breath * 2, 0, 0);
        p[Bone.Head].Angles = new(-12 + breath * 3, Sin(t * 0.15f) * 10, 0);
        p[Bone.ArmL].Angles = new(-14 - breath * 4, 0, 10 + breath * 4);
        p[Bone.ArmR].Angles = new(-14 + breath * 4, 0, -10 - breath * 4);
        p[Bone.Tail].Angles = new(0, breath * 10, 0);
        return p;
    }

    /// <summary>Walks: every step squashes the heavy body a little.</summary>
    public static Pose Walk(Pose p, float t)
    {
        float step = Sin(t * 0.9f), land = MathF.Pow(MathF.Abs(Sin(t * 0.9f + 0.25f)), 6);
        p[Bone.Root].Offset = new(0, MathF.Abs(step) * 0.10f, 0);
        p[Bone.Body].Angles = new(7, step * 9, step * 7);
        p[Bone.Body].Scale = Squash(land * 0.05f);
        p[Bone.Head].Angles = new(-16, step * -8, step * -5);
        p[Bone.LegL].Angles = new(step * 36, 0, 0);
        p[Bone.LegR].Angles = new(-step * 36, 0, 0);
        p[Bone.ArmL].Angles = new(-12 - step * 26, 0, 14);
        p[Bone.ArmR].Angles = new(-12 + step * 26, 0, -14);
        p[Bone.Tail].Angles = new(0, step * 14, 0);
        return p;
    }

    /// <summary>Angles of a loose part on the head (the hammer of an alarm clock, a tassel), which shakes before a blow.</summary>
    private static Vector3 ShakeAngles(float progress, float windUp) => new(0, 0, windUp * Sin(progress * 16) * 30);

    /// <summary>Raises both fists over the head, then hits the ground ahead.</summary>
    public static Pose Slam(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = new(0, 0.30f * windUp, -0.10f * windUp + 0.10f * hit);
        p[Bone.Body].Angles = new(-16 * windUp + 24 * hit, 0, 0);
        p[Bone.Body].Scale = Squash(-0.06f * windUp + 0.12f * hit);
        p[Bone.Head].Angles = new(-10 * windUp - 30 * hit, 0, 0);
        p[Bone.ArmL].Angles = new(-165 * windUp - 62 * hit, 0, 16 * windUp - 10 * hit);
        p[Bone.ArmR].Angles = new(-165 * windUp - 62 * hit, 0, -16 * windUp + 10 * hit);
        p[Bone.LegL].Angles = new(-14 * windUp, 0, 8);
        p[Bone.LegR].Angles = new(18 * windUp, 0, -8);
        p[Bone.Tail].Angles = new(-20 * windUp + 30 * hit, 0, 0);
        p[Bone.WingL].Angles = new(0, 0, 24 * windUp - 20 * hit);
        p[Bone.WingR].Angles = new(0, 0, -24 * windUp + 20 * hit);
        p[Bone.Hair].Angles = ShakeAngles(progress, windUp);
        return p;
    }

    /// <summary>Stretches the right arm far back, then swings it forward in a half circle.</summary>
    public static Pose Sweep(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Angles = new(4 * windUp + 10 * hit, -52 * windUp + 50 * hit, -8 * windUp + 6 * hit);
        p[Bone.Head].Angles = new(-14, 44 * windUp - 34 * hit, 0);
        p[Bone.ArmR].Angles = new(0, -26 * windUp + 62 * hit, -84 * (windUp + hit));
        p[Bone.ArmL].Angles = new(-30 * windUp + 30 * hit, 0, 22 * windUp + 34 * hit);
        p[Bone.LegL].Angles = new(-16 * windUp + 10 * hit, 0, 6);
        p[Bone.LegR].Angles = new(14 * windUp - 18 * hit, 0, -6);
        p[Bone.Tail].Angles = new(0, 36 * windUp - 36 * hit, 0);
        p[Bone.Hair].Angles = ShakeAngles(progress, windUp);
        return p;
    }

    /// <summary>Ducks with the arms back, then rushes ahead, one shoulder first.</summary>
    public static Pose Charge(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = new(0, -0.05f * windUp + 0.12f * hit, -0.22f * windUp + 0.30f * hit);
        p[Bone.Body].Angles = new(26 * windUp + 34 * hit, 26 * hit, windUp * Sin(progress * 16) * 3);
        p[Bone.Body].Scale = Squash(0.12f * windUp - 0.06f * hit);
        p[Bone.Head].Angles = new(-34 * windUp - 36 * hit, -22 * hit, 0);
        p[Bone.ArmL].Angles = new(52 * windUp + 44 * hit, 0, 30 * windUp + 16 * hit);
        p[Bone.ArmR].Angles = new(52 * windUp - 60 * hit, 0, -30 * windUp + 20 * hit);
        p[Bone.LegL].Angles = new(-24 * windUp + 46 * hit, 0, 8);
        p[Bone.LegR].Angles = new(20 * windUp - 50 * hit, 0, -8);
        p[Bone.Tail].Angles = new(-24 * hit, 0, 0);
        p[Bone.WingL].Angles = new(0, 40 * (windUp + hit), 0);
        p[Bone.WingR].Angles = new(0, -40 * (windUp + hit), 0);
        p[Bone.Hair].Angles = ShakeAngles(progress, windUp);
        return p;
    }

    /// <summary>
    /// Adds a heavy weapon in the right hand to a movement: it points ahead at rest, lengthens the arm in a sweep,
    /// hits the ground in a slam and trails in a charge.
    /// </summary>
    public static Movement WithWeapon(Movement movement) => (p, progress) =>
    {
        var (windUp, hit) = BlowTiming(progress);
        movement(p, progress);
        p[Bone.Tool].Angles = new(4, -26, 0);
        if (movement == Slam) p[Bone.Tool].Angles = new(70 * hit, 0, 0);
        if (movement == Sweep) p[Bone.Tool].Angles = new(78 * (windUp + hit), 0, 0);
        if (movement != Charge) return p;
        p[Bone.Tool].Angles = new(-30 * windUp - 40 * hit, 0, 0);
        // The left shoulder goes first, so that the weapon can trail behind.
        p[Bone.Body].Angles.Y = -26 * hit;
        p[Bone.Head].Angles.Y = 22 * hit;
        p[Bone.ArmL].Angles = new(52 * windUp - 58 * hit, 0, 30 * windUp - 6 * hit);
        p[Bone.ArmR].Angles = new(52 * windUp + 46 * hit, 0, -30 * windUp - 20 * hit);
        return p;
    };

    /// <summary>The drake at rest: head up, wings spread, claws out.</summary>
    public static Pose DrakeIdle(Pose p, float t)
    {
        var breath = Sin(t * 0.4f);
        p[Bone.Body].Angles = new(-4 + breath * 2, 0, 0);
        p[Bone.Head].Angles = new(-14 + breath * 4, 0, breath * 3);
        p[Bone.ArmL].Angles = new(-22, 0, 16 + breath * 5);
        p[Bone.ArmR].Angles = new(-22, 0, -16 - breath * 5);
        p[Bone.WingL].Angles = new(0, -4, 4 + breath * 8);
        p[Bone.WingR].Angles = new(0, 4, -4 - breath * 8);
        p[Bone.Tail].Angles = new(0, breath * 10, 0);
        return p;
    }
}
