namespace Content;

/// <summary>
/// How ordinary monsters stand, move, get hurt and die; those that move alike share a movement. <see cref="MonsterBlows"/> contains their attacks. Bones that a
/// model lacks are ignored.
/// </summary>
public static class MonsterMoves
{
    // What some monsters carry on bones with other names. Their recipes use the same names.

    public const Bone Saw = Bone.Cape; // the brim of a spinning top
    public const Bone BoxLid = Bone.Cape, CapHorns = Bone.Hair; // of a jack-in-the-box
    public const Bone CrabShell = Bone.Cape, ToyKey = Bone.Cape;

    // For all monsters.

    /// <summary>Hurt: the monster is thrown back and squashed for a moment. This is added to the given pose.</summary>
    public static Pose Hurt(Pose p, float progress)
    {
        var jolt = Arc(progress) * (1 - progress) * 1.7f; // about 1 at its highest, which is early
        p[Bone.Root].Angles += Turned(back: 24 * jolt, leanRight: 10 * jolt);
        p[Bone.Root].Scale *= Squash(0.28f * jolt);
        p[Bone.Head].Angles += Turned(back: 18 * jolt, leanLeft: 14 * jolt);
        return p;
    }

    /// <summary>Dizzy: the body circles over the feet, the head follows a little later. Both turn further than in the given pose; the arms hang.</summary>
    public static Pose Dizzy(Pose p, float t)
    {
        p[Bone.Body].Angles += Turned(forward: Wave(turns: t * 0.8f) * 11, left: Wave(turns: t * 0.4f) * 12, leanRight: Wave(turns: t * 0.8f + 0.25f) * 13);
        p[Bone.Head].Angles += Turned(back: 14 - Wave(turns: t * 0.8f - 0.2f) * 12, leanRight: Wave(turns: t * 0.8f) * 16);
        p[Bone.ArmL].Angles = Swung(back: 20, right: 18 - Wave(turns: t * 0.8f) * 12);
        p[Bone.ArmR].Angles = Swung(back: 20, left: 18 + Wave(turns: t * 0.8f) * 12);
        return p;
    }

    /// <summary>Death: the monster hops, falls on its back, bounces once and shrinks to nothing.</summary>
    public static Pose Death(Pose p, float progress)
    {
        float fall = Ease(progress, from: 0, to: 0.42f), bounce = Arc(progress, from: 0.42f, to: 0.62f), vanish = Ease(progress, from: 0.78f, to: 1);
        p[Bone.Root].Angles = Turned(back: 96 * fall, left: 60 * fall);
        p[Bone.Root].Offset = Up(Arc(fall) * 0.55f + 0.10f * bounce + 0.22f * fall);
        p[Bone.Root].Scale = Squash(0.15f * bounce) * (1 - vanish);
        p[Bone.Head].Angles += Turned(back: 14 * fall);
        p[Bone.ArmL].Angles = Swung(forward: 60 * fall, left: 40 * fall);
        p[Bone.ArmR].Angles = Swung(forward: 60 * fall, right: 40 * fall);
        p[Bone.LegL].Angles = Swung(forward: 50 * fall);
        p[Bone.LegR].Angles = Swung(forward: 20 * fall);
        return p;
    }

    // Standing.

    /// <summary>At rest: the monster breathes, looks around and leans from side to side.</summary>
    public static Pose Idle(Pose p, float t)
    {
        var breath = Wave(turns: t * 0.8f);
        p[Bone.Body].Scale = new(1 + breath * 0.015f, 1 + breath * 0.03f, 1 + breath * 0.015f);
        p[Bone.Body].Angles = Turned(leanRight: Wave(turns: t * 0.4f) * 3);
        p[Bone.Head].Angles = Turned(back: 8, left: Wave(turns: t * 0.23f) * 14, leanLeft: Wave(turns: t * 0.4f) * 3);
        p[Bone.Hair].Angles = Turned(forward: breath * 6);
        p[Bone.Tail].Angles = Turned(left: Wave(turns: t * 0.5f) * 16);
        p[Bone.ArmL].Angles = Swung(back: breath * 4);
        p[Bone.ArmR].Angles = Swung(forward: breath * 4);
        return p;
    }

    // Moving.

    /// <summary>Mushrooms hop: long in the air, flat on landing. The cap follows a little later.</summary>
    public static Pose Hop(Pose p, float t)
    {
        float jump = MathF.Max(Wave(turns: t * 1.3f), 0), squash = MathF.Max(-Wave(turns: t * 1.3f), 0);
        p[Bone.Root].Offset = Up(jump * 0.26f);
        p[Bone.Body].Scale = new(1 - jump * 0.10f + squash * 0.14f, 1 + jump * 0.16f - squash * 0.20f, 1 - jump * 0.10f + squash * 0.14f);
        p[Bone.Body].Angles = Turned(forward: jump * 8);
        p[Bone.Head].Angles = Turned(back: Wave(turns: t * 1.3f - 0.15f) * 9);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = Swung(back: jump * 35);
        return p;
    }

    /// <summary>Imps waddle, arms up.</summary>
    public static Pose Waddle(Pose p, float t)
    {
        var step = Wave(turns: t * 1.6f);
        p[Bone.Root].Offset = Up(MathF.Abs(step) * 0.07f);
        p[Bone.Body].Angles = Turned(forward: 4, left: step * 9, leanRight: step * 11);
        p[Bone.LegL].Angles = Swung(back: step * 45);
        p[Bone.LegR].Angles = Swung(forward: step * 45);
        p[Bone.ArmL].Angles = Swung(forward: 50 + step * 25, left: 50);
        p[Bone.ArmR].Angles = Swung(forward: 50 - step * 25, right: 50);
        p[Bone.Tail].Angles = Turned(back: 10, left: step * 25);
        return p;
    }

    /// <summary>Fliers beat their wings all the time; the body hangs below and swings.</summary>
    public static Pose Flap(Pose p, float t)
    {
        var beat = Wave(turns: t * 2.6f);
        p[Bone.Root].Offset = Down(beat * 0.07f);
        p[Bone.Body].Angles = Turned(forward: 8 + beat * 5, leanRight: Wave(turns: t * 0.7f) * 8);
        p[Bone.WingL].Angles = Turned(leanRight: 8 + beat * 34);
        p[Bone.WingR].Angles = Turned(leanLeft: 8 + beat * 34);
        return p;
    }

    /// <summary>Walks on two short legs with quick steps; the body rolls from side to side.</summary>
    public static Pose March(Pose p, float t)
    {
        float step = Wave(turns: t * 1.9f), lift = MathF.Abs(step);
        p[Bone.Root].Offset = Up(lift * 0.08f);
        p[Bone.Body].Angles = Turned(forward: 9, left: step * 7, leanRight: step * 7);
        p[Bone.Head].Angles = Turned(back: 12, right: step * 7, leanLeft: step * 5);
        p[Bone.Hair].Angles = Turned(back: 14 - lift * 18);
        p[Bone.LegL].Angles = Swung(back: step * 50);
        p[Bone.LegR].Angles = Swung(forward: step * 50);
        p[Bone.ArmL].Angles = Swung(back: step * 8);
        p[Bone.ArmR].Angles = Swung(back: step * 8);
        p[Bone.Tail].Angles = Turned(back: 12 - lift * 14, left: step * 18);
        p[Bone.Cape].Angles = Turned(forward: lift * 9, left: step * 8);
        return p;
    }

    /// <summary>Runs on four legs at full speed: front and hind legs alternate, and the body rocks.</summary>
    public static Pose Gallop(Pose p, float t)
    {
        float step = Wave(turns: t * 2.1f), lateStep = Wave(turns: t * 2.1f - 0.12f);
        p[Bone.Root].Offset = Up(0.05f + step * 0.07f);
        p[Bone.Body].Angles = Turned(forward: step * 9);
        p[Bone.Head].Angles = Turned(back: lateStep * 12);
        p[Bone.ArmL].Angles = Swung(forward: step * 58);
        p[Bone.ArmR].Angles = Swung(forward: lateStep * 58);
        p[Bone.LegL].Angles = Swung(back: step * 58);
        p[Bone.LegR].Angles = Swung(back: lateStep * 58);
        p[Bone.Tail].Angles = Turned(back: 20 + step * 20);
        return p;
    }

    /// <summary>Floats up and down, while arms and tail sway.</summary>
    public static Pose Float(Pose p, float t)
    {
        var wave = Wave(turns: t * 0.6f);
        p[Bone.Root].Offset = Up(0.10f + wave * 0.05f);
        p[Bone.Body].Angles = Turned(forward: 6 + wave * 3, leanRight: Wave(turns: t * 0.37f) * 5);
        p[Bone.Head].Angles = Turned(back: 8 + wave * 3, left: Wave(turns: t * 0.3f) * 10);
        p[Bone.Hair].Scale = new(1 + Wave(turns: t * 3.1f) * 0.05f, 1 + Wave(turns: t * 2.3f) * 0.12f, 1);
        p[Bone.ArmL].Angles = Swung(back: wave * 6, right: 8 + wave * 6);
        p[Bone.ArmR].Angles = Swung(back: wave * 6, left: 8 + wave * 6);
        p[Bone.Tail].Angles = Turned(left: Wave(turns: t * 0.9f) * 20);
        p[Bone.Extra].Angles = Turned(left: t * 70 % 360);
        return p;
    }

    /// <summary>Crabs hurry along on many legs; the shell on their back sways a little later.</summary>
    public static Pose CrabWalk(Pose p, float t)
    {
        var step = Wave(turns: t * 3.2f);
        p[Bone.Root].Offset = Up(MathF.Abs(step) * 0.04f);
        p[Bone.Body].Angles = Turned(left: step * 5, leanRight: step * 4);
        p[CrabShell].Angles = Turned(leanRight: Wave(turns: t * 3.2f - 0.2f) * 7);
        p[Bone.LegL].Angles = Turned(left: step * 24);
        p[Bone.LegR].Angles = Turned(left: step * 24);
        p[Bone.ArmL].Angles = Swung(forward: step * 10, left: 8);
        p[Bone.ArmR].Angles = Swung(back: step * 10, right: 8);
        return p;
    }

    /// <summary>Spinning tops: the brim spins, and the whole toy wobbles on its tip.</summary>
    public static Pose Spin(Pose p, float t)
    {
        p[Bone.Body].Angles = Turned(forward: Wave(turns: t * 0.9f) * 9, leanRight: Wave(turns: t * 0.9f + 0.25f) * 9);
        p[Bone.Head].Angles = Turned(back: 8 + Wave(turns: t * 0.9f) * 7, left: Wave(turns: t * 0.3f) * 10, leanLeft: Wave(turns: t * 0.9f + 0.25f) * 7);
        p[Saw].Angles = Turned(right: t * 620 % 360);
        return p;
    }

    /// <summary>Jack-in-the-box: hops in its box, and the head, which is on a spring, follows a little later.</summary>
    public static Pose Bounce(Pose p, float t)
    {
        float jump = MathF.Max(Wave(turns: t * 1.4f), 0), squash = MathF.Max(-Wave(turns: t * 1.4f), 0), lateSwing = Wave(turns: t * 1.4f - 0.18f);
        p[Bone.Root].Offset = Up(jump * 0.24f);
        p[Bone.Body].Scale = Squash(squash * 0.12f - jump * 0.05f);
        p[Bone.Body].Angles = Turned(forward: jump * 6);
        p[Bone.Head].Offset = Down(lateSwing * 0.09f);
        p[Bone.Head].Angles = Turned(back: 10 + lateSwing * 9, leanRight: Wave(turns: t * 0.7f) * 10);
        p[BoxLid].Angles = Turned(back: lateSwing * 10);
        return p;
    }

    /// <summary>Adds the turning key of a clockwork toy to a movement.</summary>
    public static Movement WithKey(Movement movement) => (p, t) =>
    {
        movement(p, t);
        p[ToyKey].Angles = Turned(leanRight: t * 150 % 360);
        return p;
    };
}
