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
        p[Bone.Body].Angles = Turned(forward: -3 + breath * 2);
        p[Bone.Head].Angles = Turned(forward: -12 + breath * 3, left: Sin(t * 0.15f) * 10);
        p[Bone.ArmL].Angles = Swung(back: -14 - breath * 4, left: 10 + breath * 4);
        p[Bone.ArmR].Angles = Swung(back: -14 + breath * 4, left: -10 - breath * 4);
        p[Bone.Tail].Angles = Turned(left: breath * 10);
        return p;
    }

    /// <summary>Walks: every step squashes the heavy body a little.</summary>
    public static Pose Walk(Pose p, float t)
    {
        float step = Sin(t * 0.9f), land = MathF.Pow(MathF.Abs(Sin(t * 0.9f + 0.25f)), 6);
        p[Bone.Root].Offset = Up(MathF.Abs(step) * 0.10f);
        p[Bone.Body].Angles = Turned(forward: 7, left: step * 9, leanRight: step * 7);
        p[Bone.Body].Scale = Squash(land * 0.05f);
        p[Bone.Head].Angles = Turned(back: 16, left: step * -8, leanRight: step * -5);
        p[Bone.LegL].Angles = Swung(back: step * 36);
        p[Bone.LegR].Angles = Swung(forward: step * 36);
        p[Bone.ArmL].Angles = Swung(back: -12 - step * 26, left: 14);
        p[Bone.ArmR].Angles = Swung(back: -12 + step * 26, right: 14);
        p[Bone.Tail].Angles = Turned(left: step * 14);
        return p;
    }

    /// <summary>Angles of a loose part on the head (the hammer of an alarm clock, a tassel), which shakes before a blow.</summary>
    private static Vector3 ShakeAngles(float progress, float windUp) => new(0, 0, windUp * Sin(progress * 16) * 30);

    /// <summary>Raises both fists over the head, then hits the ground ahead.</summary>
    public static Pose Slam(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = Up(0.30f * windUp).Ahead(-0.10f * windUp + 0.10f * hit);
        p[Bone.Body].Angles = Turned(forward: -16 * windUp + 24 * hit);
        p[Bone.Body].Scale = Squash(-0.06f * windUp + 0.12f * hit);
        p[Bone.Head].Angles = Turned(forward: -10 * windUp - 30 * hit);
        p[Bone.ArmL].Angles = Swung(back: -165 * windUp - 62 * hit, left: 16 * windUp - 10 * hit);
        p[Bone.ArmR].Angles = Swung(back: -165 * windUp - 62 * hit, left: -16 * windUp + 10 * hit);
        p[Bone.LegL].Angles = Swung(forward: 14 * windUp, left: 8);
        p[Bone.LegR].Angles = Swung(back: 18 * windUp, right: 8);
        p[Bone.Tail].Angles = Turned(forward: -20 * windUp + 30 * hit);
        p[Bone.WingL].Angles = Turned(leanRight: 24 * windUp - 20 * hit);
        p[Bone.WingR].Angles = Turned(leanRight: -24 * windUp + 20 * hit);
        p[Bone.Hair].Angles = ShakeAngles(progress, windUp);
        return p;
    }

    /// <summary>Stretches the right arm far back, then swings it forward in a half circle.</summary>
    public static Pose Sweep(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Angles = Turned(forward: 4 * windUp + 10 * hit, left: -52 * windUp + 50 * hit, leanRight: -8 * windUp + 6 * hit);
        p[Bone.Head].Angles = Turned(back: 14, left: 44 * windUp - 34 * hit);
        p[Bone.ArmR].Angles = Turned(left: -26 * windUp + 62 * hit, leanLeft: 84 * (windUp + hit));
        p[Bone.ArmL].Angles = Swung(back: -30 * windUp + 30 * hit, left: 22 * windUp + 34 * hit);
        p[Bone.LegL].Angles = Swung(back: -16 * windUp + 10 * hit, left: 6);
        p[Bone.LegR].Angles = Swung(back: 14 * windUp - 18 * hit, right: 6);
        p[Bone.Tail].Angles = Turned(left: 36 * windUp - 36 * hit);
        p[Bone.Hair].Angles = ShakeAngles(progress, windUp);
        return p;
    }

    /// <summary>Ducks with the arms back, then rushes ahead, one shoulder first.</summary>
    public static Pose Charge(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = Up(-0.05f * windUp + 0.12f * hit).Ahead(-0.22f * windUp + 0.30f * hit);
        p[Bone.Body].Angles = Turned(forward: 26 * windUp + 34 * hit, left: 26 * hit, leanRight: windUp * Sin(progress * 16) * 3);
        p[Bone.Body].Scale = Squash(0.12f * windUp - 0.06f * hit);
        p[Bone.Head].Angles = Turned(forward: -34 * windUp - 36 * hit, right: 22 * hit);
        p[Bone.ArmL].Angles = Swung(back: 52 * windUp + 44 * hit, left: 30 * windUp + 16 * hit);
        p[Bone.ArmR].Angles = Swung(back: 52 * windUp - 60 * hit, left: -30 * windUp + 20 * hit);
        p[Bone.LegL].Angles = Swung(back: -24 * windUp + 46 * hit, left: 8);
        p[Bone.LegR].Angles = Swung(back: 20 * windUp - 50 * hit, right: 8);
        p[Bone.Tail].Angles = Turned(back: 24 * hit);
        p[Bone.WingL].Angles = Turned(left: 40 * (windUp + hit));
        p[Bone.WingR].Angles = Turned(right: 40 * (windUp + hit));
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
        p[Bone.Tool].Angles = Turned(forward: 4, right: 26);
        if (movement == Slam) p[Bone.Tool].Angles = Turned(forward: 70 * hit);
        if (movement == Sweep) p[Bone.Tool].Angles = Turned(forward: 78 * (windUp + hit));
        if (movement != Charge) return p;
        p[Bone.Tool].Angles = Turned(forward: -30 * windUp - 40 * hit);
        // The left shoulder goes first, so that the weapon can trail behind.
        p[Bone.Body].Angles.Y = -26 * hit;
        p[Bone.Head].Angles.Y = 22 * hit;
        p[Bone.ArmL].Angles = Swung(back: 52 * windUp - 58 * hit, left: 30 * windUp - 6 * hit);
        p[Bone.ArmR].Angles = Swung(back: 52 * windUp + 46 * hit, left: -30 * windUp - 20 * hit);
        return p;
    };

    /// <summary>The drake at rest: head up, wings spread, claws out.</summary>
    public static Pose DrakeIdle(Pose p, float t)
    {
        var breath = Sin(t * 0.4f);
        p[Bone.Body].Angles = Turned(forward: -4 + breath * 2);
        p[Bone.Head].Angles = Turned(forward: -14 + breath * 4, leanRight: breath * 3);
        p[Bone.ArmL].Angles = Swung(forward: 22, left: 16 + breath * 5);
        p[Bone.ArmR].Angles = Swung(forward: 22, left: -16 - breath * 5);
        p[Bone.WingL].Angles = Turned(right: 4, leanRight: 4 + breath * 8);
        p[Bone.WingR].Angles = Turned(left: 4, leanRight: -4 - breath * 8);
        p[Bone.Tail].Angles = Turned(left: breath * 10);
        return p;
    }
}
